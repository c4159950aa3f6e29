/*
 * Flattens an order, its chosen delivery date and the store's delivery switches into one record
 * for payment. Values from the context come first, and facts about the chosen date are laid over
 * them. Groups of optional fields then follow, depending on the switches. The amounts arrive
 * already worked out and are passed on without further arithmetic.
 */
import type { OrderContext } from '@/checkout/routes';
import { serviceTypes } from '@/checkout/rules/payment/paymentServiceConstants';
import type { CartData } from '@/contract/records/cart';
import type { MerchantRecord } from '@/contract/records/merchant';
import type { DeliveryDate } from '@/contract/records/order';
import type { PaymentInProgress } from '@/contract/records/payment';
import { envConfig } from '@/core/settings/envConfig';
import { isCurrentDay, isNextDay } from '@/core/values/dates';
import { singleMissionDelivery } from '@/goods/rules/deliveryDateConstants';
import type { DeliveryFeeModifiers } from './dateOffers';
import { getPremiumDeliveryDate } from './deliveryDates';

interface OrderToPay {
  context: OrderContext;
  merchant?: Partial<MerchantRecord>;
  /**
   * Searched for the premium date, and also handed on whole as `deliveryDatesData`.
   */
  dates: readonly DeliveryDate[];
  /**
   * Compared with the premium date by its `date` text and not as an object, so a copy of an entry
   * in `dates` works too.
   */
  selected: DeliveryDate;
  cart: CartData;
  modifiers: DeliveryFeeModifiers;
  /** True if the payment screen sent the owner back to choose another date. */
  isSecondChoice: boolean;
  /**
   * Passed on beside the total and not added to it: with a fee of 60 and `due` at 1480,
   * `totalAmount` is 1480. `tocDiscount` isn't subtracted here either.
   */
  deliveryFee: number;
  tocDiscount: number;
  /** The price of the order, without fees. */
  due: number;
}

/** Returns the purchase that the payment screens need for an order. Its delivery date is already chosen. */
export const orderPurchase = ({
  context,
  merchant,
  dates,
  selected,
  cart,
  modifiers,
  isSecondChoice,
  deliveryFee,
  tocDiscount,
  due,
}: OrderToPay): PaymentInProgress => {
  // A date without `with_existing_order` counts as false, so both existing-order fields below get
  // a plain false instead of undefined.
  const { date, day, position, with_existing_order: comesAlong = false } = selected;
  const { isPriorityDeliveryEnabled, isSameDayDeliveryEnabled, isNextDayDeliveryEnabled } = modifiers;
  // A cart that exactly equals the minimum has reached it. The cart's own amount is compared, not
  // `due`.
  const reachesMission = cart.amount >= singleMissionDelivery.minOrderForFreeDelivery;
  // The order of the spreads matters: `context` must stay first, or its older `hasExistingOrder`
  // would win over the chosen date's. A switch that is off spreads nothing, so its fields are
  // absent and not false.
  return {
    ...context,
    deliveryFee,
    tocDiscount,
    totalAmount: due,
    selectedDeliveryDate: date || '0000-00-00 00:00:00',
    selectedDeliveryDateDay: day || 'N/A',
    selectedDeliveryDatePosition: position,
    hasExistingOrder: comesAlong,
    dateHasExistingOrder: comesAlong,
    useCartData: cart,
    minOrderAmount: cart.minimumOrder,
    serviceType: serviceTypes.MERCHANTS,
    eService: envConfig.DB_MERCHANTS,
    deliveryDatesData: dates,
    service_name: merchant?.credit_service_key,
    billingStatus: 1,
    ...(isPriorityDeliveryEnabled && {
      isPriorityDeliveryDate: date === getPremiumDeliveryDate({ availableDelDates: dates }),
      priorityFee: selected.priorityFee ?? 0,
    }),
    ...(isSameDayDeliveryEnabled && { isSameDayDeliveryDate: isCurrentDay(date) }),
    ...(isNextDayDeliveryEnabled && { isNextDayDeliveryDate: isNextDay(date) }),
    ...((isSameDayDeliveryEnabled || isNextDayDeliveryEnabled) &&
      isSecondChoice && { paymentModeEventButtonName: true }),
    ...(modifiers.isSingleMissionDelivery && {
      [reachesMission ? 'isSingleMissionRewards' : 'isSingleMissionNoRewards']: true,
    }),
    ...(modifiers.isFlexibleDeliveryEnabled && {
      isPriorityDeliveryOption: selected.isPriorityOption ?? false,
      isGuaranteedDeliveryOption: selected.isGuaranteedOption ?? false,
      isFlexibleDeliveryOption: selected.isFlexibleOption ?? false,
    }),
    amountInfo: { totalAmount: due },
  };
};
