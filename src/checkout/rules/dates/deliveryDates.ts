import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { storageKeys } from '@/contract/names/storageKeys';
import type { DeliveryReservation } from '@/contract/records/cart';
import type { DeliveryDate } from '@/contract/records/order';
import { keyValueStore } from '@/core/keyValueStore';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate, isNextDay } from '@/core/values/dates';
import { toNumber } from '@/core/values/numbers';
import { isAvailable } from '@/goods/rules/products/orders';

type Dates = readonly DeliveryDate[];

/**
 * Prepares the dates from the service's answer. Leaves out entries without a date, and adds the extra fee for a
 * delivery tomorrow.
 */
export const processGetDeliveryDatesResponse = (answer: Dates | null = []): DeliveryDate[] => {
  const fee = toNumber(keyValueStore.get(storageKeys.DELIVERY_PRIORITY_FEE));
  const known = (answer ?? []).filter(({ date }) => date);
  const dates = known.map((date) => ({ ...date, isNextDay: isNextDay(date.date) }));
  const hasPriority = fee > 0 && isFlagEnabled(featureFlagKeys.IS_PRIORITY_FEE_ENABLED);
  const priority = hasPriority && dates.find(({ status, isNextDay }) => isNextDay && isAvailable(status));
  return dates.map((date) => {
    const isPriorityDate = date === priority;
    return { ...date, isPriorityDate, priorityFee: isPriorityDate && !date.with_existing_order ? fee : 0 };
  });
};

/** Adds the text that the owner reads, and the position in the list. */
export const withDateText = (date: DeliveryDate, index: number): DeliveryDate => ({
  ...date,
  isNextDay: isNextDay(date.date),
  formattedDate: formatDate(date.date, dateFormats.ddddMMMD),
  position: index + 1,
});

/** The dates as a list shows them. The owner's reserved date is already chosen if it is still possible. */
export const mapDeliveryDates = (dates: Dates, reservation?: DeliveryReservation | null): DeliveryDate[] => {
  const held = reservation && Date.now() < Number(reservation.endTime) && reservation.reservedDeliveryDate.date;
  const chosen = dates.find(({ date, status }) => date === held && isAvailable(status));
  return dates.map((date, index) => ({ ...withDateText(date, index), selected: date === chosen }));
};

/**
 * Turns the two soonest dates into three offers: the first date with priority, the second date guaranteed, and the
 * second date with a possible delay. If there is only one date, the list stays as it is.
 */
export const getFlexibleDeliveryDates = (dates: Dates, canBeUnavailable = false): Dates => {
  const [first, second] = dates.filter(({ status }) => canBeUnavailable || isAvailable(status));
  if (!first) return [];
  if (!second) return dates;
  return [
    { ...first, isPriorityOption: true },
    { ...second, isGuaranteedOption: true },
    // An earlier call may have set `isGuaranteedOption` on this date, so clear it.
    { ...second, isGuaranteedOption: undefined, isFlexibleOption: true },
  ];
};

/** True if one of these dates costs a priority fee. With `ignoresDates`, only the feature flag counts. */
export const isDeliveryPriorityFeeEnabled = (dates: Dates = [], ignoresDates = false) =>
  isFlagEnabled(featureFlagKeys.IS_PRIORITY_FEE_ENABLED) &&
  (ignoresDates || dates.some(({ priorityFee = 0 }) => priorityFee > 0));

/** The date that costs an extra fee, if it can be chosen. */
export const getPremiumDeliveryDate = ({ availableDelDates }: { availableDelDates: Dates }) =>
  isDeliveryPriorityFeeEnabled(availableDelDates)
    ? availableDelDates.find(({ priorityFee = 0, status }) => priorityFee > 0 && isAvailable(status))?.date
    : undefined;
