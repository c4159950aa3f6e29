import { appStrings } from '@/core/appStrings';
import { createTexts } from '@/core/texts';

/** Texts for returning unsold items. */
export const returnTexts = createTexts({
  // These two texts directly follow the number of days, so they begin with a space.
  DAYS_LEFT_TO_RETURN: [' araw na lang para mag-return', ' days left to return unsold items'],
  DAY_LEFT_TO_RETURN: [' araw na lang para mag-return', ' day left to return unsold items'],

  RETURN_UNSOLD_ITEMS: ['I-return ang hindi nabenta', 'Return unsold items'],
  I_RETURN_ANG_ITEMS_NA_HINDI_NA_BENTA_WITHIN_14_DAYS: [
    'I-return ang items na hindi nabenta sa loob ng 14 na araw',
    'Return what you could not sell within 14 days',
  ],
  PILIIN_KUNG_ALIN_AT_ILAN: ['Piliin kung alin at ilan ang ibabalik', 'Choose which items to return, and how many'],
  TATAWAG_ANG_AMING_AHENTE: ['Tatawag ang aming ahente para mag-confirm', 'Our agent calls you to confirm'],
  KASABAY_NG_IBANG_ORDER: ['Ang pickup kasabay ng ibang order ay ', 'Pickup together with another order is '],
  ANG_PICKUP_KUNG_WALA_MAY_100_NA_PICK_UP_FEE: [
    `. Kung wala, may ${appStrings.PESOS}100 na pickup fee`,
    `. Without one there is a pickup fee of ${appStrings.PESOS}100`,
  ],
  PAPASOK_SA_BRIVO_WALLET: [
    `Papasok ang pera sa ${appStrings.BRIVO_WALLET} mo`,
    `The money goes into your ${appStrings.BRIVO_WALLET}`,
  ],
  START_RETURN: ['Simulan ang return', 'Start return'],

  ILAGAY_KUNG_ILAN_ANG_I_RE_RETURN: ['Ilagay kung ilan ang ire-return', 'Enter how many you return'],
  CONFIRM_RETURN: ['Kumpirmahin ang return', 'Confirm return'],
  ITEMS_NOT_LOADED: ['Hindi makuha ang mga item.', "The items couldn't be loaded."],
  NOTHING_TO_RETURN: ['Walang puwedeng i-return sa order na ito.', 'Nothing of this order can be returned.'],
  NOT_CONFIRMED: [
    'Hindi nakumpirma ang request mo. Subukan ulit.',
    "Your request couldn't be confirmed. Please try again.",
  ],

  WEVE_RECEIVED_YOUR_REQUEST: ['Natanggap na namin ang request mo', "We've received your request"],
  REQUESTED_REFUND_TOTAL: ['Kabuuang hinihinging refund', 'Requested refund total'],
  KOKONTAKIN_KA_NG_AMING_AGENT: [
    'Kokontakin ka ng aming agent para sa pickup at refund.',
    'Our agent will contact you about the pickup and refund.',
  ],
  ITEMS_TO_RETURN: ['Mga ire-return', 'Items to return'],
  ITEM: ['item', 'item'],
  ITEMS: ['item', 'items'],
  X_CAPITALIZE: ['X', 'X'],
  GO_BACK_TO_ORDERS: ['Bumalik sa mga order', 'Go back to orders'],

  WERE_PROCESSING_YOUR_RETURN_REQUEST: [
    'Pinoproseso na namin ang return request mo',
    "We're processing your return request",
  ],
  KOKONTAKIN_KA_NG_AMING_AGENT_PARA_I_CONFIRM: [
    'Kokontakin ka ng aming agent para kumpirmahin ito. May tanong? Tumawag sa',
    'Our agent will contact you to confirm it. Questions? Call',
  ],
});
