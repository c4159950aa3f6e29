import { VOUCHER_TAB_KEYS } from '@/contract/promotions';
import { appStrings } from '@/core/appStrings';
import { createTexts } from '@/core/texts';

const texts = createTexts({
  AND: ['At', 'And'],
  OR: ['O', 'Or'],
  COMING_SOON: ['Malapit na', 'Coming soon'],
  FULLY_CLAIMED: ['Ubos na', 'Fully claimed'],
  COMPLETED: ['Kumpleto na', 'Completed'],

  TAB_VOUCHERS_EMPTY_MESSAGE: ['Wala pang voucher dito.', 'No vouchers here yet.'],
  TAB_VOUCHERS_EMPTY_ALL_HEADER: ['Wala ka pang voucher', 'You have no vouchers yet'],
  TAB_VOUCHERS_EMPTY_ALL_SUB_HEADER: ['Tingnan ulit bukas para sa mga bago.', 'Look again tomorrow for new ones.'],
  TAB_VOUCHERS_EMPTY_MESSAGE_PER_HEADER: ['Wala pang ganito ngayon.', 'None of these right now.'],

  ALL: ['Lahat', 'All'],
  MY_MISSIONS: ['Missions ko', 'My missions'],
  MY_MISSIONS_DESCRIPTION: ['Kumpletuhin para makakuha ng reward', 'Complete them for a reward'],
  CART_VOUCHERS: ['Para sa cart mo', 'For your cart'],
  CART_VOUCHERS_DESCRIPTION: ['Isa lang ang magagamit sa bawat order', 'One can be used for each order'],
  OTHER_VOUCHERS: ['Iba pang voucher', 'Other vouchers'],
  OTHER_VOUCHERS_DESCRIPTION: ['Kusang nababawas sa mga produkto', 'Taken off the products by themselves'],
  DURIDU_MISSIONS: ['Para sa load at bills', 'For load and bills'],
  DURIDU_MISSIONS_DESCRIPTION: ['Kumpletuhin gamit ang mga serbisyo', 'Complete them with services'],
});

/** The word between the rules of a promotion. With "AND", all of them must be met. */
export const CRPRulesOperator: Readonly<Record<string, string>> = { AND: texts.AND, OR: texts.OR };

export const MissionStatusLabels = {
  COMING_SOON: texts.COMING_SOON,
  FULLY_CLAIMED: texts.FULLY_CLAIMED,
  COMPLETED: texts.COMPLETED,
};

export const TAB_VOUCHERS_SCREEN = {
  EMPTY_MESSAGE: texts.TAB_VOUCHERS_EMPTY_MESSAGE,
  EMPTY_ALL_HEADER: texts.TAB_VOUCHERS_EMPTY_ALL_HEADER,
  EMPTY_ALL_SUB_HEADER: texts.TAB_VOUCHERS_EMPTY_ALL_SUB_HEADER,
  EMPTY_MESSAGE_PER_HEADER: texts.TAB_VOUCHERS_EMPTY_MESSAGE_PER_HEADER,
};

export const VOUCHERS_TABS = [
  { key: VOUCHER_TAB_KEYS.ALL, label: texts.ALL },
  { key: VOUCHER_TAB_KEYS.VUDARUR, label: appStrings.VUDARUR },
  { key: VOUCHER_TAB_KEYS.DURIDU, label: appStrings.KALYO_PLUS },
  { key: VOUCHER_TAB_KEYS.MY_MISSIONS, label: texts.MY_MISSIONS },
] as const;

const heading = (key: string, title: string, description: string) => ({ type: 'Heading', key, title, description });
/** Headings in the list of all vouchers. */
export const VOUCHERS_GROUPING = {
  MyMissions: heading(VOUCHER_TAB_KEYS.MY_MISSIONS, texts.MY_MISSIONS, texts.MY_MISSIONS_DESCRIPTION),
  CartVouchers: {
    ...heading(VOUCHER_TAB_KEYS.VUDARUR, texts.CART_VOUCHERS, texts.CART_VOUCHERS_DESCRIPTION),
    showSubHeading: true,
  },
  OtherVouchers: heading(VOUCHER_TAB_KEYS.VUDARUR, texts.OTHER_VOUCHERS, texts.OTHER_VOUCHERS_DESCRIPTION),
  DUriduMissions: heading(VOUCHER_TAB_KEYS.DURIDU, texts.DURIDU_MISSIONS, texts.DURIDU_MISSIONS_DESCRIPTION),
};
