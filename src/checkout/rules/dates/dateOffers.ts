import { storageKeys } from '@/contract/names/storageKeys';
import type { DeliveryReservation } from '@/contract/records/cart';
import type { DeliveryDate } from '@/contract/records/order';
import { keyValueStore } from '@/core/keyValueStore';
import { serviceNow } from '@/core/serviceClock';
import { dateFormats } from '@/core/values/dateFormats';
import {
  change24to12,
  compareTimes,
  currentUtcDate,
  dateAddDays,
  formatDate,
  getDayOfTheWeek,
  isCurrentDay,
  isNextDay,
  toUtcDate,
} from '@/core/values/dates';
import { deliveryDateInfo, nextDayCutoffTime, sameDayCutoffTime } from '@/goods/rules/deliveryDateConstants';
import { isAvailable } from '@/goods/rules/products/orders';
import { getFlexibleDeliveryDates, mapDeliveryDates } from './deliveryDates';

type Dates = readonly DeliveryDate[];

/** The special kinds of delivery that are switched on. */
export interface DeliveryFeeModifiers {
  /** Until this time, delivery on the next day is offered. */
  finalNextDayCutoffTime: string;
  isPriorityDeliveryEnabled: boolean;
  isSameDayDeliveryEnabled: boolean;
  isNextDayDeliveryEnabled: boolean;
  isSingleMissionDelivery: boolean;
  isFlexibleDeliveryEnabled: boolean;
  /** True if priority, same-day or next-day delivery is on. */
  isExpressDelivery: boolean;
}

/** The time until which the owner can order for tomorrow. If the service sends "00:00", the usual time applies. */
export const getNextDayCutoffTime = (cutOffTime = '') =>
  (cutOffTime !== '00:00' && change24to12(cutOffTime)) || nextDayCutoffTime;

/** Today or tomorrow. The app can offer these dates even if the supplier doesn't list them. */
interface SoonDate {
  /** The storage key for the time at which the owner declined this date. */
  mark: string;
  cutOff: string;
  isThatDay: (date: string) => boolean;
  daysAhead: number;
}
const today: SoonDate = {
  mark: storageKeys.SAME_DAY_DELIVERY_DATE,
  cutOff: sameDayCutoffTime,
  isThatDay: (date) => isCurrentDay(date),
  daysAhead: 0,
};
const tomorrow = (cutOff: string): SoonDate => ({
  mark: storageKeys.NEXT_DAY_DELIVERY_DATE,
  cutOff,
  isThatDay: (date) => isNextDay(date),
  daysAhead: 1,
});

const day = (moment: string) => toUtcDate(moment, dateFormats.yyyyMmDd);

/** True if the owner declined this date today. The day changes at midnight in universal time (UTC). */
const isTurnedDown = (mark: string) => {
  const moment = String(keyValueStore.get(mark));
  if (!moment) return false;
  if (day(moment) === currentUtcDate(dateFormats.yyyyMmDd)) return true;
  keyValueStore.deleteItem(mark);
  return false;
};

const isOffered = ({ mark, cutOff }: SoonDate) => !isTurnedDown(mark) && compareTimes(cutOff);

const offer = (dates: Dates, soon: SoonDate): Dates => {
  const { isThatDay, daysAhead } = soon;
  if (!isOffered(soon)) return dates.filter(({ date }) => !isThatDay(date));
  if (dates.some(({ date }) => isThatDay(date))) return dates;
  const moment = dateAddDays({ startdate: serviceNow(), daysToAdd: daysAhead });
  const date = formatDate(moment, dateFormats.MMMDYYYY);
  const isEarlier = (listed: DeliveryDate) => formatDate(listed.date) < formatDate(date);
  return [
    ...dates.filter(isEarlier),
    { ...deliveryDateInfo, date, day: getDayOfTheWeek(moment) },
    ...dates.filter((listed) => !isEarlier(listed)),
  ];
};

interface Order {
  modifiers: DeliveryFeeModifiers;
  /** True if the supplier still has to deliver an earlier order to the store. */
  hasExistingOrder?: boolean;
  reservation?: DeliveryReservation | null;
}

/** The dates of a supplier, as the app offers them now. */
export const getOfferedDates = (dates: Dates, { modifiers, hasExistingOrder, reservation }: Order): DeliveryDate[] => {
  let offered = dates;
  if (modifiers.isNextDayDeliveryEnabled) offered = offer(offered, tomorrow(modifiers.finalNextDayCutoffTime));
  if (modifiers.isSameDayDeliveryEnabled) offered = offer(offered, today);
  if (modifiers.isFlexibleDeliveryEnabled) {
    const hasOpen = offered.some(({ status }) => isAvailable(status));
    offered = getFlexibleDeliveryDates(offered, hasExistingOrder && !hasOpen);
  }
  return mapDeliveryDates(offered, reservation);
};

/** Returns whether today and tomorrow can be chosen now, even if the supplier doesn't list them. */
export const getSoonOffers = (modifiers: DeliveryFeeModifiers) => ({
  isTodayOffered: modifiers.isSameDayDeliveryEnabled && isOffered(today),
  isTomorrowOffered: modifiers.isNextDayDeliveryEnabled && isOffered(tomorrow(modifiers.finalNextDayCutoffTime)),
});
