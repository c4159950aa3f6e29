import { confirm_for_delivery } from '@/analytics/events/orders';
import { click_button } from '@/analytics/events/popups';
import { ttiComponentNames } from '@/analytics/timingNames';
import { type DeliveryFeeModifiers, getSoonOffers } from '@/checkout/rules/dates/dateOffers';
import { getPremiumDeliveryDate } from '@/checkout/rules/dates/deliveryDates';
import { useCases } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import type { DeliveryDate } from '@/contract/records/order';
import { formatDate, isCurrentDay, isNextDay } from '@/core/values/dates';
import { isAvailable } from '@/goods/rules/products/orders';

const current_screen_name = screenNames.DeliveryDateSelectionActivity;
const { with_priority_fee, free, normal } = ttiComponentNames.ORDER_DELIVERY;

/** The use case that events report. It depends on the kinds of delivery that are offered, such as delivery today. */
export const getDeliveryUseCase = (modifiers: DeliveryFeeModifiers) => {
  const { isTodayOffered, isTomorrowOffered } = getSoonOffers(modifiers);
  if (modifiers.isPriorityDeliveryEnabled) {
    if (isTodayOffered) return useCases.WITHSAMEANDPREMIUMDAY;
    return isTomorrowOffered ? useCases.WITHNEXTANDPREMIUMDAY : useCases.WITHPREMIUMDAY;
  }
  if (isTodayOffered) return useCases.WITHSAMEDAY;
  return isTomorrowOffered ? useCases.WITHNEXTDAY : '';
};

interface Choice {
  merchantId: string;
  dates: readonly DeliveryDate[];
  selected: DeliveryDate;
  modifiers: DeliveryFeeModifiers;
  /** True if the supplier still has to deliver an earlier order to the store. */
  hasExistingOrder: boolean;
}

const expressComponent = ({ dates, selected: { date }, modifiers }: Choice) => {
  if (modifiers.isSameDayDeliveryEnabled && isCurrentDay(date)) return '2';
  if (modifiers.isNextDayDeliveryEnabled && isNextDay(date)) return '3';
  return modifiers.isPriorityDeliveryEnabled && date === getPremiumDeliveryDate({ availableDelDates: dates })
    ? '1'
    : '0';
};

const flexibleComponent = ({ isPriorityOption, isGuaranteedOption }: DeliveryDate) => {
  if (isPriorityOption) return useCases.FIRST_SLOT_PRIORITY;
  return isGuaranteedOption ? useCases.SECOND_SLOT_GUARANTEED : useCases.THIRD_SLOT_FLEXIBLE;
};

/** Reports the date that the owner has confirmed. */
export const reportDeliveryDate = (choice: Choice) => {
  const { merchantId, dates, selected, modifiers, hasExistingOrder } = choice;
  const press = (button_name: string, component: string) =>
    click_button({ parameters: { current_screen_name, button_name, component } });
  if (modifiers.isExpressDelivery) press(ButtonNames.CONFIRM_DEL_DATE_BUTTON, expressComponent(choice));
  if (modifiers.isFlexibleDeliveryEnabled) {
    press(ButtonNames.CONFIRM_DELIVERY_DATE_BUTTON, flexibleComponent(selected));
  }
  const open = dates.filter(({ status }) => isAvailable(status));
  const withFee = (selected.priorityFee ?? 0) > 0 ? with_priority_fee : free;
  confirm_for_delivery({
    parameters: {
      'Selected Delivery Date': formatDate(selected.date),
      merchant_id: merchantId,
      available_delivery_dates: open.map(({ date }) => formatDate(date)).join('|'),
      current_screen_name,
      state: String((hasExistingOrder ? dates : open).indexOf(selected) + 1),
      component: modifiers.isPriorityDeliveryEnabled ? withFee : normal,
    },
  });
};
