import { nameTable } from '@/contract/names/nameTable';
import { FEE_TYPES } from '@/contract/topUps';
import { appStrings } from '@/core/appStrings';
import { envConfig } from '@/core/settings/envConfig';
import { createTexts } from '@/core/texts';

const texts = createTexts({
  TOP_UP_KAY_SHIPPER: ['Mag-top up sa rider', 'Top up with a rider'],
  QR_SUCCESSFULLY_SCANNED_MESSAGE: ['Na-scan na ang QR code', 'QR code scanned'],
  AMOUNT_LIMIT_EXCEEDED: ['Lampas na ito sa puwedeng i-top up', 'This is more than you can top up'],
  REQUESTING_TOPUP_MESSAGE: ['Nagre-request ng top-up…', 'Requesting your top-up…'],
  LOADING_MESSAGE_UNPLANNED_TOPUP: ['Tinitingnan ang top-up mo…', 'Checking your top-up…'],
  DEFAULT_DATABASE_FETCH_MESSAGE: ['Kinukuha ang detalye…', 'Getting the details…'],
  UNAVAILABLE_DATES_TITLE: ['Wala pang petsa', 'No dates yet'],
  UNAVAILBLE_DATES_SUB_TITLE: ['Subukan ulit bukas.', 'Please try again tomorrow.'],
  FETCH_TOPUP_REQUEST_MESSAGE: ['Kinukuha ang request mo…', 'Getting your request…'],
  CONVENIENCE_FEE: ['Convenience fee', 'Convenience fee'],

  TOPUP_INSTRUCTIONS_1: ['Piliin ang halaga at petsa.', 'Choose an amount and a date.'],
  TOPUP_INSTRUCTIONS_1_BOLD_TEXT: ['Nakasulat doon ang fee.', 'The fee stands there.'],
  TOPUP_INSTRUCTIONS_2: ['Ihanda ang cash sa araw ng delivery.', 'Have the cash ready on the day of delivery.'],
  TOPUP_INSTRUCTIONS_3: ['Iabot ito sa rider at hingin ang resibo.', 'Hand it to the rider and ask for a receipt.'],
  TOPUP_INSTRUCTIONS_4: ['Papasok ito sa wallet mo.', 'It arrives in your wallet.'],
  TOPUP_INSTRUCTIONS_TITLE_1: ['Mag-request', 'Request'],
  TOPUP_INSTRUCTIONS_TITLE_2: ['Magbayad', 'Pay'],
  TOPUP_INSTRUCTIONS_DESCRIPTION_2: ['Iabot ang cash sa rider.', 'Hand the cash to the rider.'],
  TOPUP_INSTRUCTIONS_TITLE_3: ['Tapos na', 'Done'],
  TOPUP_INSTRUCTIONS_DESCRIPTION_3: ['Nasa wallet mo na ito.', 'It is in your wallet.'],
  TOPUP_INSTRUCTIONS_NEW_TITLE_1: ['Hintayin ang rider', 'Wait for the rider'],
  TOPUP_INSTRUCTIONS_NEW_DESCRIPTION_1_1: ['Darating siya kasama ng order mo.', 'They come with your order.'],
  TOPUP_INSTRUCTIONS_NEW_DESCRIPTION_1_2: ['Sabihing gusto mong mag-top up.', 'Say that you want to top up.'],
  TOPUP_INSTRUCTIONS_NEW_TITLE_2: ['I-scan ang QR code niya', 'Scan their QR code'],
  TOPUP_INSTRUCTIONS_DESCRIPTION_NEW_2_1: ['Buksan ang', 'Open the'],
  TOPUP_INSTRUCTIONS_DESCRIPTION_NEW_2_2: ['Ilagay ang halaga.', 'Enter the amount.'],
  TOPUP_INSTRUCTIONS_NEW_TITLE_3: ['Iabot ang cash', 'Hand over the cash'],
  TOPUP_INSTRUCTIONS_DESCRIPTION_NEW_3_1: ['Bilangin ito kasama ng rider.', 'Count it together with the rider.'],
  TOPUP_INSTRUCTIONS_DESCRIPTION_NEW_3_2: ['Papasok agad ito sa wallet mo.', 'It arrives in your wallet right away.'],

  CANCEL_TOPUP_TITLE: ['Kanselahin ang top-up?', 'Cancel this top-up?'],
  CANCEL_TOPUP_SUBTITLE: ['Hindi na ito kukunin ng rider.', 'The rider will not collect it.'],
  RECENT_TOPUP_TITLE: ['May top-up ka nang {amount} sa {date}', 'You already have a top-up of {amount} on {date}'],
  RECENT_TOPUP_SUBTITLE: ['Puwede mo pa itong baguhin o kanselahin.', 'You can still change or cancel it.'],
  UNAVAILABLE_DATES_SUBTITLE: ['Walang rider sa mga petsang ito.', 'There is no rider on these dates.'],
  UNAVAILABLE_DATES_NOTE: ['Puwede ka ring mag-top up sa ibang paraan.', 'You can also top up in another way.'],
  UNAVAILABLE_DATES_SUBNOTE: ['May rider ulit sa {date}.', 'Riders come again on {date}.'],
  UPDATE_TOPUP_TITLE: ['Baguhin ang top-up?', 'Change this top-up?'],
  UPDATE_TOPUP_SUBTITLE: ['Papalitan nito ang dati mong request.', 'This replaces your earlier request.'],
  CANCEL_TOPUP_LOADING: ['Kinakansela…', 'Cancelling…'],
  CANCEL_TOPUP_REASON: ['Kinansela ng store', 'Cancelled by the store'],
  CANCEL_TOPUP_SUCCESS_MESSAGES: ['Nakansela na ang top-up mo.', 'Your top-up is cancelled.'],

  FREE_TITLE: ['Libre', 'Free'],
  FREE_SUBTITLE: ['Walang dagdag na fee', 'No extra fees'],
  FREE_EQUAL_GT_MIN_TITLE: ['Libre mula {minimumAmount}', 'Free from {minimumAmount}'],
  FREE_EQUAL_GT_MIN_SUBTITLE: ['Hindi puwede ang mas mababa', 'Lower amounts aren’t possible'],
  WITHFEE_NO_MIN_TITLE: ['May {fee} fee', 'With a fee of {fee}'],
  WITHFEE_NO_MIN_SUBTITLE: ['Anumang halaga', 'For any amount'],
  WITHFEE__LT_MIN_TITLE: ['May {fee} fee kapag wala pang {minimumAmount}', 'Below {minimumAmount} the fee is {fee}'],
  WITHFEE__LT_MIN_SUBTITLE: ['Libre kapag mas mataas', 'Free from there on'],
  WITHFEE_EQUAL_GT_MIN_TITLE: ['May {fee} fee mula {minimumAmount}', 'From {minimumAmount} the fee is {fee}'],
  WITHFEE_EQUAL_GT_MIN_SUBTITLE: ['Hindi puwede ang mas mababa', 'Lower amounts aren’t possible'],
  EMPTY_OPTIONS_FREE_TITLE: ['Walang libreng petsa ngayon', 'There are no free dates now'],
  EMPTY_OPTIONS_FEE_TITLE: ['Walang petsa ngayon', 'There are no dates now'],
  EMPTY_OPTIONS_FEE_SUBTITLE: ['Puwede ulit sa {date}.', 'You can choose one again on {date}.'],

  PROCEED_TOPUP: ['Itinutuloy ang top-up…', 'Going on with your top-up…'],
  FETCH_BANK_OTP_PAGE: ['Binubuksan ang page ng bangko…', "Opening your bank's page…"],
  FETCH_PARTNER_LOGIN: ['Binubuksan ang login ng partner…', "Opening the partner's login…"],
});

const titled = (title: string, subtitle: string) => ({ title, subtitle });
const statuses = [
  'FAILED',
  'REQUESTED',
  'FAILED_UPDATE',
  'CANCEL_SUCCESS',
  'CANCEL_ERROR',
  'CANCELLED',
  'COMPLETED_ERROR',
] as const;

/** Texts for top-ups that the owner pays to a rider in cash. */
export const UNPLANNED_TOPUP = {
  HEADER_TITLE: texts.TOP_UP_KAY_SHIPPER,
  QR_SUCCESSFULLY_SCANNED_MESSAGE: texts.QR_SUCCESSFULLY_SCANNED_MESSAGE,
  AMOUNT_LIMIT_EXCEEDED: texts.AMOUNT_LIMIT_EXCEEDED,
  REQUESTING_TOPUP_MESSAGE: texts.REQUESTING_TOPUP_MESSAGE,
  LOADING_MESSAGE: texts.LOADING_MESSAGE_UNPLANNED_TOPUP,
  DEFAULT_DATABASE_FETCH_MESSAGE: texts.DEFAULT_DATABASE_FETCH_MESSAGE,
  UNAVAILABLE_DATES_TITLE: texts.UNAVAILABLE_DATES_TITLE,
  UNAVAILBLE_DATES_SUB_TITLE: texts.UNAVAILBLE_DATES_SUB_TITLE,
  FETCH_TOPUP_REQUEST_MESSAGE: texts.FETCH_TOPUP_REQUEST_MESSAGE,
  CONVENIENCE_FEE: texts.CONVENIENCE_FEE,
  /** The screen draws a line from each step to the next one. `noLine` marks the last step. */
  TOPUP_INSTRUCTIONS: [
    { normalText: texts.TOPUP_INSTRUCTIONS_1, boldText: texts.TOPUP_INSTRUCTIONS_1_BOLD_TEXT },
    { normalText: texts.TOPUP_INSTRUCTIONS_2 },
    { normalText: texts.TOPUP_INSTRUCTIONS_3 },
    { normalText: texts.TOPUP_INSTRUCTIONS_4, noLine: true },
  ],
  TOPUP_INSTRUCTIONS_PARAGRAPHS: [
    { title: texts.TOPUP_INSTRUCTIONS_TITLE_1, description: texts.TOPUP_INSTRUCTIONS_1 },
    { title: texts.TOPUP_INSTRUCTIONS_TITLE_2, description: texts.TOPUP_INSTRUCTIONS_DESCRIPTION_2 },
    { title: texts.TOPUP_INSTRUCTIONS_TITLE_3, description: texts.TOPUP_INSTRUCTIONS_DESCRIPTION_3, noLine: true },
  ],
  TOPUP_INSTRUCTIONS_PARAGRAPHS_NEW: [
    {
      title: texts.TOPUP_INSTRUCTIONS_NEW_TITLE_1,
      description1: texts.TOPUP_INSTRUCTIONS_NEW_DESCRIPTION_1_1,
      description2: texts.TOPUP_INSTRUCTIONS_NEW_DESCRIPTION_1_2,
    },
    {
      title: texts.TOPUP_INSTRUCTIONS_NEW_TITLE_2,
      description1: `${texts.TOPUP_INSTRUCTIONS_DESCRIPTION_NEW_2_1} ${envConfig.app} ${appStrings.APP}`,
      description2: texts.TOPUP_INSTRUCTIONS_DESCRIPTION_NEW_2_2,
    },
    {
      title: texts.TOPUP_INSTRUCTIONS_NEW_TITLE_3,
      description1: texts.TOPUP_INSTRUCTIONS_DESCRIPTION_NEW_3_1,
      description2: texts.TOPUP_INSTRUCTIONS_DESCRIPTION_NEW_3_2,
    },
  ],
  MODAL_ERROR_MESSAGES: {
    CANCEL_TOPUP: titled(texts.CANCEL_TOPUP_TITLE, texts.CANCEL_TOPUP_SUBTITLE),
    RECENT_TOPUP: titled(texts.RECENT_TOPUP_TITLE, texts.RECENT_TOPUP_SUBTITLE),
    UNAVAILABLE_DATES: {
      ...titled(texts.UNAVAILABLE_DATES_TITLE, texts.UNAVAILABLE_DATES_SUBTITLE),
      note: texts.UNAVAILABLE_DATES_NOTE,
      subNote: texts.UNAVAILABLE_DATES_SUBNOTE,
    },
    UPDATE_TOPUP: titled(texts.UPDATE_TOPUP_TITLE, texts.UPDATE_TOPUP_SUBTITLE),
  },
  FEE_TYPES,
  /** The titles above the days on which a rider can collect cash. Each key is one of `CHARGING_TYPES`. */
  COLLECTION_DATE_TITLE: {
    FREE: titled(texts.FREE_TITLE, texts.FREE_SUBTITLE),
    FREE_EQUAL_GT_MIN: titled(texts.FREE_EQUAL_GT_MIN_TITLE, texts.FREE_EQUAL_GT_MIN_SUBTITLE),
    WITHFEE_NO_MIN: titled(texts.WITHFEE_NO_MIN_TITLE, texts.WITHFEE_NO_MIN_SUBTITLE),
    WITHFEE__LT_MIN: titled(texts.WITHFEE__LT_MIN_TITLE, texts.WITHFEE__LT_MIN_SUBTITLE),
    WITHFEE_EQUAL_GT_MIN: titled(texts.WITHFEE_EQUAL_GT_MIN_TITLE, texts.WITHFEE_EQUAL_GT_MIN_SUBTITLE),
  },
  EMPTY_OPTIONS: {
    FREE: { title: texts.EMPTY_OPTIONS_FREE_TITLE },
    FEE: titled(texts.EMPTY_OPTIONS_FEE_TITLE, texts.EMPTY_OPTIONS_FEE_SUBTITLE),
  },
  COLLECTION_DATE_TYPE: { TYPE_A: 'Type A', TYPE_B: 'Type B' },
  UNPLANNED_TOPUP_STATUS: nameTable(statuses),
  CANCEL_TOPUP_REQUEST: {
    loading: texts.CANCEL_TOPUP_LOADING,
    reason: texts.CANCEL_TOPUP_REASON,
    success_messages: [texts.CANCEL_TOPUP_SUCCESS_MESSAGES],
  },
} as const;

export const TopUpTokara = {
  proceedTopup: texts.PROCEED_TOPUP,
  fetchBankOTPPage: texts.FETCH_BANK_OTP_PAGE,
  fetchPartnerLogin: texts.FETCH_PARTNER_LOGIN,
};
