import { createTexts } from '@/core/texts';

export const accountDetailsTexts = createTexts({
  ACCOUNT_ID: ['Account ID', 'Account ID'],
  USERNAME: ['Username', 'Username'],
  GSTIN: ['GSTIN', 'GSTIN'],
  APP_VERSION: ['Bersyon', 'Version'],
  VERIFICATION_TITLE: ['Paano ka namin nakikilala', 'Verification methods'],
  VERIFICATION_SUB_TITLE: ['Para sa mas mabilis na transactions', 'For faster transactions'],
  PASSWORD: ['Password', 'Password'],
  CHANGE_4DIGIT_PASSWORD: ['Palitan ang 4-digit password', 'Change 4-digit password'],
  CREATE_4DIGIT_PASSWORD: ['Gumawa ng 4-digit password', 'Create 4-digit password'],
  WE_WILL_CALL: ['Tatawagan ka namin para palitan ito', 'We will call you to change it'],
});
