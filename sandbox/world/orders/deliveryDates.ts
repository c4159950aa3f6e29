import { merchantOf } from '../catalog/merchants';
import { hasFeature } from '../flags';
import type { Store } from '../store';
import { day, hour, localDate } from '../time';
import type { World } from '../world';
import { openParcels } from './orders';

/** For goods that a supplier brings on the day after the order. */
export const priorityFee = 49;

// Until these hours of the owner's clock, goods can come on the same and on the next day.
const sameDayUntil = 12;
const nextDayUntil = 16;

interface DeliveryDay {
  moment: number;
  /** As "2027-01-05". */
  date: string;
  isOpen: boolean;
  /** The store gets something of that supplier on this day already. */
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
 * The open parcels with which an order for that day is delivered. An order for a day that isn't listed comes by itself,
 * because the app learns only from the list that another one comes, too.
 */
export const parcelsToJoin = (world: World, store: Store, merchantId: string, date: string) =>
  deliveryDaysOf(world, store, merchantId).some((one) => one.date === date)
    ? openParcels(world, store, merchantId).filter((one) => one.requested_delivery_date === date)
    : [];

/** Whether the supplier delivers on that day. Today and tomorrow are offered by the clock, where the store has that. */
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

/** The first day on which the supplier can deliver to that store, as the clock is now. */
export const earliestDeliveryTo = (world: World, store: Store, merchantId: string) => {
  const days = Array.from({ length: 14 }, (_, index) => world.now() + index * day);
  return days.find((moment) => isOpenOn(world, store, merchantId, localDate(moment)))!;
};

/** What that day costs beside the delivery. */
export const priorityFeeOn = (world: World, store: Store, merchantId: string, date: string) => {
  const isTomorrow = date === localDate(world.now() + day);
  const listed = deliveryDaysOf(world, store, merchantId).find((one) => one.isOpen && one.date === date);
  return isTomorrow && listed && !listed.comesAlong && hasFeature(world, store, 'IS_PRIORITY_FEE_ENABLED')
    ? priorityFee
    : 0;
};
