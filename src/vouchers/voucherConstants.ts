import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import { texts } from './texts';

const { ConfirmNetworkActivity, MerchantSelection, OrderDashBoardActivity, MissionDetailsActivity } = screenNames;
const { VoucherDetailsActivity } = screenNames.Vouchers;

// Screens that lead to lists of vouchers, by their names in events
export const SCREENS_TO_ALL_VOUCHERS = [
  ConfirmNetworkActivity,
  MerchantSelection,
  OrderDashBoardActivity,
  VoucherDetailsActivity,
  MissionDetailsActivity,
] as const;
export const SCREENS_TO_NEAREST_VOUCHERS = [screenNames.KartActivity, screenNames.MyCart] as const;
/** After these, the event of the list of all vouchers tells how many there are. */
export const SCREENS_WITH_ALL_VOUCHERS_COUNT = [
  OrderDashBoardActivity,
  VoucherDetailsActivity,
  MissionDetailsActivity,
] as const;

export const E_KALYO_SUPER_DEALS = `${appStrings.KALYO_PLUS} ${texts.SUPER_DEALS}`;

export const VOUCHER_HEADERS = {
  Missions: texts.MISSIONS,
  DURIDU_DEALS: `${appStrings.KALYO_PLUS} ${texts.DEALS}`,
  BONVERA_VOUCHERS: texts.BONVERA_VOUCHERS,
  SULIT_MISSIONS: texts.SULIT_MISSIONS,
  DURIDU_SUPER_DEALS: E_KALYO_SUPER_DEALS,
  SUPER_DEALS: texts.SUPER_DEALS_FOR_YOU,
  EVERY_DAY_DEALS: texts.EVERY_DAY_DEALS,
  DEALS_FOR_YOU: texts.DEALS_FOR_YOU,
} as const;

export const VOUCHERS_CAROUSEL_SUBHEADERS = {
  VUDARUR: appStrings.VUDARUR,
  E_KALYO: appStrings.KALYO_PLUS,
  EVERY_DAY_DEALS_SUB: texts.EVERY_DAY_DEALS_SUB,
} as const;

export const VOUCHER_CARD_APPLIED_STATUS_LABEL = {
  CRITERIA_MET: texts.HURRY_USE_NOW,
  FULLY_CLAIMED: texts.KAKAUBOS_LANG,
  COMPLETED: texts.COMPLETED,
} as const;

/** Stands for a supplier whose name isn't known. */
export const VOUCHER_LOCAL_MERCHANT = 'OSTREL';

/** Ends the products in a voucher's details. */
export const VIEW_MORE_PRODUCTS_VOUCHER_DETAILS = { id: 'view-all-products', label: texts.VIEW_ALL_PRODUCTS } as const;
