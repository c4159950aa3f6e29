import { FBM_APP_STORE_ID, FBM_PACKAGE_NAME, VIBER_APP_STORE_ID } from '@/contract/messengers';
import { createTexts } from '@/core/texts';

const messenger = createTexts({
  FBM_BUTTON_TEXT: ['Magpatuloy sa Messenger', 'Continue to Messenger'],
  LINKING_BUTTON_TEXT: ['Buksan ang app', 'Open the app'],
});
export const FBM_CONSTANTS = { FBM_PACKAGE_NAME, FBM_APP_STORE_ID, VIBER_APP_STORE_ID, ...messenger };

export const NOT_QUALIFIED = createTexts({
  title: ['Hindi ka pa qualified para dito', "You don't qualify for this yet"],
});

export const NO_PHOTO_ACCESS = createTexts({
  title: ['Kailangan ang mga photo mo', 'Your photos are needed'],
  message: ['Payagan ito sa settings para ma-save ang picture.', 'Allow it in your settings to save the picture.'],
});
