import { createTexts } from '@/core/texts';

/** Texts for the forms of the e-services. */
export const formTexts = createTexts({
  INPUT_ERROR: ['Ilagay ang', 'Please enter the'],
  CHECK_ENTRY: ['Tingnan ulit kung tama ito.', 'Please check this entry.'],
  NUMBER_TOO_SHORT: ['Kulang ang number.', 'This number is too short.'],
  OWN_NUMBER_ERROR: ['Hindi puwede ang sarili mong number.', "It can't be your own number."],
  SCAN: ['I-scan', 'Scan'],
  SCAN_BILL: ['I-scan ang bill', 'Scan the bill'],
  WHERE_THE_CODE_IS: ['Nasa bill ng customer ang QR code.', "The QR code is on the customer's bill."],
  YOUR_CUSTOMERS: ['Mga suki mo', 'Your customers'],
  FILL_IN_ALL: ['Kumpletuhin muna ito para makapagpatuloy.', 'Fill in the rest to continue.'],
  CHECK_ENTRIES: ['Tingnan ulit ang inilagay mo para makapagpatuloy.', 'Check what you entered to continue.'],
});
