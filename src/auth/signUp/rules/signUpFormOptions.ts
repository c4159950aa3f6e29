import { signUpTexts as texts } from '@/auth/signUpTexts';
import type { FormatQuestion } from '@/contract/records/storeFormat';

const otherStoreFormatQuestionsList: FormatQuestion = {
  input_type: 'checkbox',
  question: texts.OTHER_STORE_FORMAT_QUESTION,
  description: texts.SELECT_ALL_THE_APPLY,
  options: [
    { value: 'Grocery Items', label: texts.GROCERY_ITEMS },
    { value: 'Oil, Flour, Asukal', label: texts.OIL_FLOUR_ASUKAL },
    { value: 'Bigas', label: texts.BIGAS },
    { value: 'Fresh: Gulay, Prutas, Itlog', label: texts.FRESH_GULAY_PRUTAS_ITLOG },
    { value: 'Frozen Goods: Ice cream, Meat, Seafood', label: texts.FROZEN_GOODS },
    { value: 'LPG', label: texts.LPG },
    { value: 'Gamot', label: texts.GAMOT },
    { value: 'Cooked Food', label: texts.COOKED_FOOD },
    { value: 'iba’t-ibang household Goods', label: texts.IBA_T_IBANG_HOUSEHOLD_GOODS },
    { value: 'Load/Bayad/Padala', label: texts.LOAD_BAYAD_PADALA },
  ],
};

/** Values for the sign-up step that asks for the type of business. */
export const signUpFormOptions = {
  SARI_SARI_STORE_TYPE: 'sari_sari_store',
  ONLINE_STORE: 'online_community_reseller',
  /** The option that opens a field for another answer. It is also a store type. */
  OTHERS: 'others',

  // Each type of business has one of these next steps in the sign-up: the address, some questions, or the end.
  NORMAL_FLOW: 'normal',
  INFORMATIONAL_FLOW: 'informational',
  NON_SERVICEABLE: 'non-serviceable',

  RETAIL_TYPE_OFFLINE: 'offline',
  RETAIL_TYPE_ONLINE: 'online',

  otherStoreFormatQuestionsList,

  /** One icon for each type of business, in the order in which the server lists the types. */
  storeFormatIcons: [
    'circle-minus',
    'store',
    'desktop',
    'utensils',
    'warehouse-full',
    'shop',
    'fish',
    'bagel',
    'wheat',
    'house-medical',
    'washing-machine',
    'hammer',
    'buildings',
  ],

  nonServiceable: {
    title: texts.NON_SERVICEABLE_TITLE,
    subTitle: texts.NON_SERVICEABLE_SUBTITLE,
    note: texts.NON_SERVICEABLE_NOTE,
  },
} as const;
