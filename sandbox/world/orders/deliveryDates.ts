import { merchantOf } from '../catalog/merchants';
import { hasFeature } from '../flags';
import type { Store } from '../store';
import { day, hour, localDate } from '../time';
import type { World } from '../world';
import { openParcels } from './orders';

/** The extra fee for a delivery on the next day. */
export const priorityFee = 49;

// With some feature flags, goods can come on the same day if they are ordered before 12:00, and on the next day if they
// are ordered before 16:00.
const sameDayUntil = 12;
const nextDayUntil = 16;

interface DeliveryDay {
  moment: number;
  /** Such as "2027-01-05". */
  date: string;
  isOpen: boolean;
  /** The same supplier already brings another order on this day. */
  comesAlong: boolean;
}

/** The seven days that the app offers for a delivery. The fourth one is always full. */
export const deliveryDaysOf = (world: World, store: Store, merchantId: string): DeliveryDay[] => {
  const expected = openParcels(world, store, merchantId).map(({ requested_delivery_date }) => requested_delivery_date);
  return Array.from({ length: 7 }, (_, index) => {
    const moment = world.now() + ((merchantOf(merchantId)?.deliversIn ?? 1) + index) * day;
    const date = localDate(moment);
    return { moment, date, isOpen: index !== 3, comesAlong: expected.includes(date) };
  });
};

/** The parcels that come together with a new order for this day. Empty if the app doesn't offer this day. */
export const parcelsToJoin = (world: World, store: Store, merchantId: string, date: string) =>
  deliveryDaysOf(world, store, merchantId).some((one) => one.date === date)
    ? openParcels(world, store, merchantId).filter((one) => one.requested_delivery_date === date)
    : [];

/**
 * True if the supplier still delivers on this day. With some feature flags, today and tomorrow can be chosen until a
 * certain hour.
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

/** The first day on which the supplier can deliver if the store orders now. */
export const earliestDeliveryTo = (world: World, store: Store, merchantId: string) => {
  const days = Array.from({ length: 14 }, (_, index) => world.now() + index * day);
  return days.find((moment) => isOpenOn(world, store, merchantId, localDate(moment)))!;
};

/** The extra fee if the order comes tomorrow, or 0. */
export const priorityFeeOn = (world: World, store: Store, merchantId: string, date: string) => {
  const isTomorrow = date === localDate(world.now() + day);
  const listed = deliveryDaysOf(world, store, merchantId).find((one) => one.isOpen && one.date === date);
  return isTomorrow && listed && !listed.comesAlong && hasFeature(world, store, 'IS_PRIORITY_FEE_ENABLED')
    ? priorityFee
    : 0;
};
