import { screenNames } from '@/contract/names/screenNames';
import { AVAILABLE } from '@/contract/orders';

const minute = 60_000;

/** Pesos of goods from which a delivery is free while small orders have a fee. */
export const freeDeliveryMinAmount = 2500;
/** @public */
export const sameDayDeliveryFee = 70;
/** @public */
export const nextDayDeliveryFee = 60;
/** @public */
export const coolOffPeriod = 14;

// Until these times, today and tomorrow are offered
export const sameDayCutoffTime = '12:00 PM';
/** Where the store's area has no time of its own. */
export const nextDayCutoffTime = '4:00 PM';

/** A date that the supplier doesn't list by itself. */
export const deliveryDateInfo = {
  __typename: 'DeliveryDates',
  status: AVAILABLE,
  with_existing_order: false,
} as const;

/** A fee for small orders, none for larger ones, and coins for the largest. */
export const singleMissionDelivery = {
  minOrderForFreeDelivery: 1500,
  minOrderForCashback: 2000,
  cashbackAmount: 50,
  deliveryFee: 40,
} as const;

/** @public */
export const flexibleDeliveryDatesFee = { priorityDeliveryFee: 30, guaranteedDeliveryFee: 10 } as const;

/** For how long a date is held, and when its end is near. */
export const DELIVERY_DATE_RESERVATION_DATA = {
  timer: '30:00',
  durationMs: 30 * minute,
  urgentDurationMs: 10 * minute,
  showUrgencyModal: 5 * minute,
} as const;
export const DELIVERY_RESERVATION_NUDGE_MODES = { default: 'default', cart: 'cart' } as const;

// Screens on which a held date may be spoken of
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
