import { createTexts } from '@/core/texts';

/** Texts for cancelling an order, and for getting help with one. */
export const cancelTexts = createTexts({
  NEED_HELP: ['Kailangan ng tulong?', 'Need help?'],
  SEE_STATUS_OF_AN_ISSUE_CAPITAL: ['Tingnan ang ni-report ko', 'See what I reported'],
  CANCEL_ORDER: ['Kanselahin ang order', 'Cancel order'],
  ANO_ANG_DAHILAN_NG_PAG_CANCEL: ['Bakit mo kakanselahin?', 'Why do you want to cancel?'],
  REASONS_NOT_LOADED: ['Hindi makuha ang mga dahilan.', "The reasons couldn't be loaded."],
  CANCEL_MY_ORDER_SMALL: ['Kanselahin ang order ko', 'Cancel my order'],
  KEEP_MY_ORDER: ['Ituloy ang order', 'Keep my order'],
  NAGKA_PROBLEMA_SA_INYONG_REQUEST: ['Hindi nakansela ang order mo', "Your order wasn't cancelled"],
  PASENSYA_NA_PO_PWEDE_MONG_SUBUKAN_ULIT: [
    'Baka inihahanda na ito ng supplier. Kung puwede pang kanselahin, subukan ulit.',
    'The supplier may be preparing it already. If it can still be cancelled, please try again.',
  ],
  GO_BACK_TO_MY_ORDERS: ['Bumalik sa mga order ko', 'Go back to my orders'],
  NOT_KNOWN_YET: [
    'Hindi pa sigurado kung nakansela ang order mo.',
    "We don't know yet whether your order was cancelled.",
  ],
  ORDER_CANCELLED: ['Nakansela na ang order mo.', 'Your order was cancelled.'],
});
