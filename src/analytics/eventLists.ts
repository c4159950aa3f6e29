import { screenNames } from '@/contract/names/screenNames';
import { eventNames } from './eventNames';

type Names = ReadonlySet<string>;

/** The events that the marketing service MoEngage gets. */
export const MOENGAGE_EVENTS: Names = new Set([
  eventNames.VIEW_SCREEN,
  eventNames.ADD_TO_CART,
  eventNames.FINISH_ESERV_TRANSACTION,
  eventNames.PLACE_ORDER,
  eventNames.START_SIGN_UP,
  eventNames.FINISH_SIGNUP,
  eventNames.USE_PAYSUPPLIER,
]);

/** MoEngage gets the event `VIEW_SCREEN` only for these screens. */
export const MOENGAGE_VIEW_SCREEN_NAMES: Names = new Set([
  screenNames.MerchantSelection,
  screenNames.BuyLandingPage,
  screenNames.ConfirmNetworkActivity,
  screenNames.PayLanding,
  screenNames.AccountActivity,
  screenNames.SKUActivity,
  screenNames.DeliveryDateSelectionActivity,
  screenNames.PaymentActivity,
  screenNames.WalletSummaryActivity,
  screenNames.AcceptQRPayments.QRPaymentsOnboarding,
  screenNames.AcceptQRPayments.QRPHCodeActivity,
  screenNames.PayOutbound.PaySuppliersHome,
  screenNames.ServicesItemsActivity,
  screenNames.BillerCategories,
]);

/** Events that are sent with the data of the link that brought the owner to the app. */
export const GA_EVENTS_TO_SEND_DEEPLINK_DATA: Names = new Set([
  eventNames.ADD_TO_CART,
  eventNames.CHECKOUT_CART,
  eventNames.CLICK_FMCG_CATEGORY,
  eventNames.PLACE_ORDER,
  eventNames.FINISH_SIGNUP,
]);

/** The events that the link service Branch gets. They show whether a link has led to a sign-up or an order. */
export const BRANCH_EVENT_NAMES: Names = new Set([
  eventNames.CHECKOUT_CART,
  eventNames.PLACE_ORDER,
  eventNames.FINISH_SIGNUP,
]);
