import { screenNames } from '@/contract/names/screenNames';
import { AVAILABLE } from '@/contract/orders';

const minute = 60_000;

/** In pesos. Orders with at least this amount of goods are delivered for free. */
export const freeDeliveryMinAmount = 2500;
/** @public */
export const sameDayDeliveryFee = 70;
/** @public */
export const nextDayDeliveryFee = 60;
/** @public */
export const coolOffPeriod = 14;

// The latest time to order for the same day.
export const sameDayCutoffTime = '12:00 PM';
/** The latest time to order for the next day, unless the store's area has its own time. */
export const nextDayCutoffTime = '4:00 PM';

/** The default fields of a delivery date that isn't in the supplier's list. */
export const deliveryDateInfo = {
  __typename: 'DeliveryDates',
  status: AVAILABLE,
  with_existing_order: false,
} as const;

/** Small orders have a fee, larger orders have none, and the largest orders also earn coins. */
export const singleMissionDelivery = {
  minOrderForFreeDelivery: 1500,
  minOrderForCashback: 2000,
  cashbackAmount: 50,
  deliveryFee: 40,
} as const;

/** @public */
export const flexibleDeliveryDatesFee = { priorityDeliveryFee: 30, guaranteedDeliveryFee: 10 } as const;

/**
 * A delivery date stays reserved for `durationMs`. When only `urgentDurationMs` are left, the message about it turns
 * red. When only `showUrgencyModal` milliseconds are left, the app opens a warning.
 */
export const DELIVERY_DATE_RESERVATION_DATA = {
  timer: '30:00',
  durationMs: 30 * minute,
  urgentDurationMs: 10 * minute,
  showUrgencyModal: 5 * minute,
} as const;
export const DELIVERY_RESERVATION_NUDGE_MODES = { default: 'default', cart: 'cart' } as const;

// Screens that may show messages about a reserved date.
const { BuyLandingPage, SKUActivity, SearchBrandCategoryActivity, QuantitySelectionActivity } = screenNames;
const catalogScreens: readonly string[] = [
  BuyLandingPage,
  SKUActivity,
  SearchBrandCategoryActivity,
  QuantitySelectionActivity,
];
export const DELDATE_RESERVE_ALLOWED_SCREENS = catalogScreens;
export const DELDATE_URGENT_MARK_ALLOWED_SCREENS = catalogScreens;
export const DELDATE_RESERVATION_EXPIRED_ALLOWED_SCREENS: readonly string[] = [
  ...catalogScreens,
  screenNames.MyCart,
  screenNames.KartActivity,
  screenNames.ConfirmOrderActivity,
];
