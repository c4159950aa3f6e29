import { createTexts } from '@/core/texts';

export const uiTexts = createTexts({
  CART: ['Cart', 'Cart'],
  CODE: ['OTP', 'Code'],
  MPIN: ['4-digit password', '4-digit password'],
  INCORRECT_PASSCODE: ['Hindi tama ang password. Subukan ulit.', 'That password is not right. Try again.'],
  PLEASE_CHECK: ['Subukan ito', 'Try this'],
  RECONNECTING_TO_WI_FI: ['Kumonekta ulit sa Wi-Fi.', 'Connect to Wi-Fi again.'],
  CHECK_YOU_MOBILE_DATA: ['I-check kung may data ka pa.', 'Check that you still have mobile data.'],
  ALLOW_CAMERA_OR_CHOOSE: [
    'Payagan ang camera sa settings ng browser mo, o pumili ng litrato.',
    'Allow the camera in your browser’s settings, or choose a photo.',
  ],
  CHOOSE_PHOTO: ['Pumili ng litrato', 'Choose a photo'],
  LESS: ['Bawasan', 'Less'],
  MORE: ['Dagdagan', 'More'],
  NO_DATA: ['Wala pang laman dito.', 'Nothing here yet.'],
  PHOTO_FAILED: ['Hindi nakuha ang litrato. Subukan ulit.', 'The photo was not taken. Try again.'],
  PHOTO_NOT_READ: ['Hindi mabuksan ang litrato. Pumili ng iba.', 'This photo can’t be opened. Choose another one.'],
  QUANTITY: ['Dami', 'Quantity'],
  REQUIRED: ['Kailangan ito.', 'This is required.'],
  SCAN_QR: ['I-scan', 'Scan QR'],
  SEARCH: ['Maghanap', 'Search'],
  SEARCH_ALL_PRODUCTS: ['Maghanap', 'Search'],
  ERASE: ['Burahin', 'Erase'],
  MORE_CAPITAL: ['Pa', 'More'],
  STEP_OF: [
    (step: number, count: number) => `Hakbang ${step} ng ${count}`,
    (step: number, count: number) => `Step ${step} of ${count}`,
  ],
  TAKE_AGAIN: ['Kumuha ulit', 'Take again'],
  USE_PHOTO: ['Gamitin', 'Use it'],
});
