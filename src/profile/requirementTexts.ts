import { createTexts } from '@/core/texts';
import { oxfordJoin } from '@/core/values/textHelpers';

/** Texts about the documents and data that a store still has to send. */
export const requirementTexts = createTexts({
  APPLY_FOR_LEDRA: ['Mag-apply para sa Ledra', 'Apply for Ledra'],
  APPLY_FOR_LEDRA_SUBHEADER: [
    'Ipadala ang mga ito. Titingnan namin sa loob ng isang araw.',
    'Send us these. We look at them within a day.',
  ],
  UPGRADE_YOUR_ACCOUNT: ['Kumpletuhin ang account mo', 'Complete your account'],
  UPGRADE_ACCOUNT_SUBHEADER: [
    'Mas marami kang magagawa kapag kilala namin ang tindahan mo.',
    'You can do more once we know your store.',
  ],
  COUNT_BEING_CHECKED: [(count: number) => `${count} TINITINGNAN PA`, (count: number) => `${count} BEING CHECKED`],
  DONE_OF: [
    (done: number, all: number) => `${done} SA ${all} TAPOS NA`,
    (done: number, all: number) => `${done} OF ${all} COMPLETED`,
  ],
  COMPLETED: ['Tapos na', 'Completed'],
  BEING_CHECKED: ['Tinitingnan namin', 'We are looking at it'],
  NOT_LOADED: ['Hindi makuha kung ano pa ang kulang.', "What is still missing couldn't be loaded."],

  GUSTO_KO_MUNA: ['Gusto ko munang tumingin', 'Look around first'],
  SAVE_AND_CONTINUE_LATER: ['Itutuloy ko mamaya', 'Continue later'],

  ACCOUNT_CREATED: ['May account ka na!', 'Your account is ready!'],
  ZENTARO_SIGNUP_SUCCESS_SUBHEADER: ['Puwede ka nang umorder at magbenta.', 'You can order and sell now.'],
  NEEDED_TO_ORDER: [
    (details: readonly string[]) => `Bago ang unang order mo, idagdag ang ${oxfordJoin(details, 'at ang')}.`,
    (details: readonly string[]) => `Before your first order, add the ${oxfordJoin(details, 'and the')}.`,
  ],

  // The page with more questions about the store
  OTHER_INFORMATION: ['Magkuwento tungkol sa tindahan mo', 'Tell us about your store'],
  OTHER_INFORMATION_HINT: ['Tatlong maikling tanong', 'Three short questions'],
  SAVED: ['Na-save na', 'Saved'],
  OTHER_INFORMATION_SAVED: ['Naipadala na ang mga sagot mo', 'Your answers are sent'],
});
