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

/** The dates of an answer; a day without one can't be chosen. The first open one that is tomorrow may cost a fee of its own. */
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

/** A date of the list as the owner reads it. */
export const withWords = (date: DeliveryDate, index: number): DeliveryDate => ({
  ...date,
  isNextDay: isNextDay(date.date),
  formattedDate: formatDate(date.date, dateFormats.ddddMMMD),
  position: index + 1,
});

/** The dates as a list shows them. One that is reserved comes out chosen while it is still held and open. */
export const mapDeliveryDates = (dates: Dates, reservation?: DeliveryReservation | null): DeliveryDate[] => {
  const held = reservation && Date.now() < Number(reservation.endTime) && reservation.reservedDeliveryDate.date;
  const chosen = dates.find(({ date, status }) => date === held && isAvailable(status));
  return dates.map((date, index) => ({ ...withWords(date, index), selected: date === chosen }));
};

/**
 * The two soonest dates, offered as three ways to get the goods: first in line, on a sure day, or when it suits the
 * supplier. With one date there is nothing to choose between.
 */
export const getFlexibleDeliveryDates = (dates: Dates, canBeUnavailable = false): Dates => {
  const [first, second] = dates.filter(({ status }) => canBeUnavailable || isAvailable(status));
  if (!first) return [];
  if (!second) return dates;
  return [
    { ...first, isPriorityOption: true },
    { ...second, isGuaranteedOption: true },
    // The dates may have been offered before.
    { ...second, isGuaranteedOption: undefined, isFlexibleOption: true },
  ];
};

/** Whether a date may cost a priority fee: one of these, or any at all. */
export const isDeliveryPriorityFeeEnabled = (dates: Dates = [], ignoresDates = false) =>
  isFlagEnabled(featureFlagKeys.IS_PRIORITY_FEE_ENABLED) &&
  (ignoresDates || dates.some(({ priorityFee = 0 }) => priorityFee > 0));

/** The date that costs a fee of its own, while one can be chosen. */
export const getPremiumDeliveryDate = ({ availableDelDates }: { availableDelDates: Dates }) =>
  isDeliveryPriorityFeeEnabled(availableDelDates)
    ? availableDelDates.find(({ priorityFee = 0, status }) => priorityFee > 0 && isAvailable(status))?.date
    : undefined;
