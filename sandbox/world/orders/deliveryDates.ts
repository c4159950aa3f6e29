import { merchantOf } from '../catalog/merchants';
import { hasFeature } from '../flags';
import type { Store } from '../store';
import { day, hour, localDate } from '../time';
import type { World } from '../world';
import { openParcels } from './orders';

/** The fee for goods that come on the day after the order. */
export const priorityFee = 49;

// Until these hours of the owner's clock, goods can still come on the same day or on the next day.
const sameDayUntil = 12;
const nextDayUntil = 16;

interface DeliveryDay {
  moment: number;
  /** As "2027-01-05". */
  date: string;
  isOpen: boolean;
  /** The store already gets something from that supplier on this day. */
  comesAlong: boolean;
}

/** A week from the first day on which the supplier can deliver. One of its days is full. */
export const deliveryDaysOf = (world: World, store: Store, merchantId: string): DeliveryDay[] => {
  const expected = openParcels(world, store, merchantId).map(({ requested_delivery_date }) => requested_delivery_date);
  return Array.from({ length: 7 }, (_, index) => {
    const moment = world.now() + ((merchantOf(merchantId)?.deliversIn ?? 1) + index) * day;
    const date = localDate(moment);
    return { moment, date, isOpen: index !== 3, comesAlong: expected.includes(date) };
  });
};

/**
 * The open parcels that are delivered together with an order for that day. If the list of days doesn't have that day,
 * the order is delivered by itself, because only the list tells the app about other orders.
 */
export const parcelsToJoin = (world: World, store: Store, merchantId: string, date: string) =>
  deliveryDaysOf(world, store, merchantId).some((one) => one.date === date)
    ? openParcels(world, store, merchantId).filter((one) => one.requested_delivery_date === date)
    : [];

/**
 * True if the supplier delivers on that day. For stores with the feature, the time decides about today and tomorrow.
 */
export const isOpenOn = (world: World, store: Store, merchantId: string, date: string) => {
  const time = ((world.now() + 8 * hour) % day) / hour;
  if (date === localDate(world.now()) && hasFeature(world, store, 'IS_SAME_DAY_DELIVERY_ENABLED')) {
    return time < sameDayUntil;
  }
  if (date === localDate(world.now() + day) && hasFeature(world, store, 'IS_NEXT_DAY_DELIVERY_ENABLED')) {
    return time < nextDayUntil;
  }
  return deliveryDaysOf(world, store, merchantId).some((one) => one.isOpen && one.date === date);
};

/** The first day on which the supplier can deliver to that store, at the current time. */
export const earliestDeliveryTo = (world: World, store: Store, merchantId: string) => {
  const days = Array.from({ length: 14 }, (_, index) => world.now() + index * day);
  return days.find((moment) => isOpenOn(world, store, merchantId, localDate(moment)))!;
};

/** The extra fee for that day, on top of the delivery fee. */
export const priorityFeeOn = (world: World, store: Store, merchantId: string, date: string) => {
  const isTomorrow = date === localDate(world.now() + day);
  const listed = deliveryDaysOf(world, store, merchantId).find((one) => one.isOpen && one.date === date);
  return isTomorrow && listed && !listed.comesAlong && hasFeature(world, store, 'IS_PRIORITY_FEE_ENABLED')
    ? priorityFee
    : 0;
};
