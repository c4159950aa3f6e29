import { appStrings } from '@/core/appStrings';
import { productNames } from '@/core/productNames';
import { envConfig } from '@/core/settings/envConfig';
import { createTexts } from '@/core/texts';

const { Tokara, Ledra } = productNames;

const texts = createTexts({
  ONLY_YOU: [
    `Ikaw lang ang may access sa\niyong ${Tokara} at ${Ledra}`,
    `Only you can use\nyour ${Tokara} and ${Ledra}`,
  ],
  NO_WAIT: ['Hindi mo na kailangan\nmagantay ng OTP', 'No more waiting\nfor a code'],
  RECOVERY: [
    'Ma-rerecover mo ang account\nkung mawala ang phone',
    'You can recover your account\nif you lose your phone',
  ],
  CREATED_HINT: [
    `Para sa security ng iyong account, huwag ibahagi ito kahit kanino, kahit sa ${envConfig.app} employee.`,
    `To keep your account safe, don’t share it with anyone, not even ${envConfig.app} staff.`,
  ],
  FAILED_HINT: ['Maaaring subukan muli.', 'You can try again.'],
  NO_ANSWER: [
    'Walang sagot. Subukan muli para sigurado: baka ang bagong password na ang gumagana.',
    'We got no answer. Try again to be sure: your new password may already be in use.',
  ],
  CURRENT_HINT: [
    'Para mapatunayan na ikaw ang may ari ng account, ilagay ang current password',
    'To prove that the account is yours, enter your current password',
  ],
});

export const REMIND_MPIN_SETUP_BOTTOMSHEET_DATA = {
  title: 'Secure your account with\na 4-digit password!',
  subDetails: [texts.ONLY_YOU, texts.NO_WAIT, texts.RECOVERY],
  primaryCTA: { label: 'Create 4-digit password' },
  /** Events use the same name for the button in every language. */
  secondaryCTA: { label: appStrings.MAYBE_LATER, eventName: 'Mamaya na lang' },
  confirmationMesgs: {
    successTitle: 'Password Created!',
    successSubTitle: texts.CREATED_HINT,
    successButtonLabel: 'Back to Account & Security',
    failedTitle: 'Unable to \n create password',
    failedSubTitle: texts.FAILED_HINT,
    unknownSubTitle: texts.NO_ANSWER,
    failedButtonLabel: 'Try again',
  },
} as const;

/** Texts that ask for the current MPIN before it is changed. */
export const CHANGE_MPIN_DATA = {
  title: 'Enter current password',
  subTitle: texts.CURRENT_HINT,
} as const;
