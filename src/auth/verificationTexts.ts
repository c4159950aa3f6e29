import { createTexts } from '@/core/texts';

/** What the sheets say on which owners prove a payment. */
export const verificationTexts = createTexts({
  VERIFY_TO_CONTINUE: ['Patunayan na ikaw ito', 'Prove it is you'],
  GO_BACK_TO_HOME_SCREEN: ['Bumalik sa home', 'Go back home'],
});
