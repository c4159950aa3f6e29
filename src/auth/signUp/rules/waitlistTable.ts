import { signUpTexts as texts } from '@/auth/signUpTexts';
import { iconNames } from '@/contract/names/iconNames';

export interface Supplier {
  /** Must be different for each supplier, because the owner's choice is stored by name. */
  name: string;
  /** The name of an icon. */
  icon: string;
}

/** The places where a store may buy its goods now. An owner who joins the waiting list chooses from them. */
export const waitlistItems: readonly Supplier[] = [
  { name: texts.PALENGKE, icon: 'fish' },
  { name: texts.GROCERY, icon: iconNames.CART_SHOPPING },
  { name: texts.WHOLESALER, icon: 'warehouse' },
  { name: texts.BRAND_AGENTS, icon: iconNames.USER_HEADSET },
  { name: texts.OTHER_STORES, icon: 'store' },
  { name: texts.ONLINE_SHOPS, icon: 'desktop' },
];

export const WAIT_LIST_HEADER = { header: texts.WAIT_LIST_TITLE, subHeader: texts.WAIT_LIST_SUB_TITLE } as const;
export const LIST_HEADER_PROPS = {
  listHeader: texts.WHERE_DO_YOU_BUY,
  listSubHeader: texts.SELECT_ALL_THE_APPLY,
} as const;
