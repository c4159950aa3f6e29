import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import { texts } from './texts';

/**
 * If the owner opens the list of all vouchers from one of these screens, the event about the list contains the number
 * of vouchers.
 */
export const SCREENS_WITH_ALL_VOUCHERS_COUNT: readonly string[] = [
  screenNames.OrderDashBoardActivity,
  screenNames.Vouchers.VoucherDetailsActivity,
  screenNames.MissionDetailsActivity,
];
/** The screens that lead to the list of all vouchers. @public */
export const SCREENS_TO_ALL_VOUCHERS: readonly string[] = [
  screenNames.ConfirmNetworkActivity,
  screenNames.MerchantSelection,
  ...SCREENS_WITH_ALL_VOUCHERS_COUNT,
];
/** The screens that lead to the deals that the cart has nearly earned. @public */
export const SCREENS_TO_NEAREST_VOUCHERS: readonly string[] = [screenNames.KartActivity, screenNames.MyCart];

/** The name for deals on services that the store sells to its customers. */
export const E_KALYO_SUPER_DEALS = `${appStrings.KALYO_PLUS} ${texts.SUPER_DEALS}`;

export const VOUCHER_HEADERS = {
  SULIT_MISSIONS: texts.SULIT_MISSIONS,
  DURIDU_SUPER_DEALS: E_KALYO_SUPER_DEALS,
  SUPER_DEALS: texts.SUPER_DEALS_FOR_YOU,
  DEALS_FOR_YOU: texts.DEALS_FOR_YOU,
} as const;

export const VOUCHERS_CAROUSEL_SUBHEADERS = { VUDARUR: appStrings.VUDARUR, E_KALYO: appStrings.KALYO_PLUS } as const;

/** Replaces the name of a supplier if the name is unknown. */
export const VOUCHER_LOCAL_MERCHANT = 'OSTREL';

/** The last entry in the list of products on a voucher's screen. */
export const VIEW_MORE_PRODUCTS_VOUCHER_DETAILS = { id: 'view-all-products', label: texts.VIEW_ALL_PRODUCTS } as const;
