import type { CollectionDate, CollectionDates, PendingTopUp } from '@/contract/records/topUp';
import { CHARGING_TYPES, FEE_TYPES, TOP_UP_REQUEST_STATUS } from '@/contract/topUps';
import { notPaid } from '../../service';
import { downToCentavo, inPesos } from '../money';
import { atNewPrice } from '../newPrices';
import type { Store } from '../store';
import { day, localDate } from '../time';
import type { World } from '../world';
import { type TopUp, topUpsOf } from './topUps';

/** A top-up by a rider who hasn't come yet, with the fields that the app gets. */
export const pendingOf = (topUp: TopUp): PendingTopUp => ({
  id: topUp.id,
  amount: topUp.amount,
  c_order_id: topUp.c_order_id,
  requested_delivery_date: topUp.requested_delivery_date,
  has_scheduled_delivery: topUp.has_scheduled_delivery ?? true,
  has_assigned_shipper: topUp.has_assigned_shipper ?? false,
});

const free = { charge_type: CHARGING_TYPES.FREE, fee_type: FEE_TYPES.FREE, fee_value: 0 };
const paid = { charge_type: CHARGING_TYPES.WITHFEE_LT_MIN, fee_type: FEE_TYPES.FIXED, fee_value: 20 };

/**
 * The fee and the limits for a top-up by a rider. There is no fee if the rider also brings goods, or if the top-up is
 * large.
 */
const termsOn = (world: World, isWithGoods: boolean) => ({
  ...(isWithGoods ? free : atNewPrice(world, 'rider', paid)),
  minimum_amount: isWithGoods ? 100 : 1000,
  maximum_amount: 20_000,
});

export const collectionDatesOf = (world: World, store: Store): CollectionDates => {
  const pending = topUpsOf(world, store).filter(
    ({ by, status }) => by === 'rider' && status === TOP_UP_REQUEST_STATUS.PENDING,
  );
  const isBlocked = (store.credit?.overdue ?? 0) > 0;
  return {
    cutoff_time: '16:00',
    is_blocked: isBlocked,
    unblocked_on: isBlocked ? localDate(world.now() + 7 * day) : '',
    visit_dates: [1, 2, 3, 4].map((ahead): CollectionDate => {
      const date = localDate(world.now() + ahead * day);
      const isWithGoods = ahead % 2 === 1;
      return {
        date,
        has_scheduled_delivery: isWithGoods,
        ...termsOn(world, isWithGoods),
        recent_topup_request: pending
          .filter(({ requested_delivery_date }) => requested_delivery_date === date)
          .map(pendingOf)
          .reverse(),
      };
    }),
  };
};

/** With these charge types, the owner can't top up less than `minimum_amount`. */
const withLeast: readonly unknown[] = [CHARGING_TYPES.FREE_EQUAL_GT_MIN, CHARGING_TYPES.WITHFEE_EQUAL_GT_MIN];

interface Collection {
  /** Such as "2027-01-05". */
  date: string;
  amount: number;
  /** The rider also brings goods. */
  isWithGoods: boolean;
}

/**
 * The rider's fee for a top-up on that day. Refuses the top-up if no rider comes on that day, or if the amount is
 * outside the limits.
 */
export const collectionFee = (world: World, store: Store, { date, amount, isWithGoods }: Collection) => {
  const { visit_dates = [], is_blocked } = collectionDatesOf(world, store);
  const visit = visit_dates.find((one) => one.date === date && (one.has_scheduled_delivery || !is_blocked));
  // The day of a delivery may be missing in `visit_dates`. The rider can still take the cash on that day.
  const isDelivery = isWithGoods && date >= localDate(world.now());
  const terms = isDelivery ? termsOn(world, true) : visit;
  if (!terms) throw notPaid('Walang rider sa araw na ito.', 'No rider comes on this day.');
  const { charge_type, fee_value = 0, minimum_amount = 0, maximum_amount = 0 } = terms;
  const least = withLeast.includes(charge_type) ? minimum_amount : 1;
  if (amount < least || amount > maximum_amount) {
    throw notPaid(
      `Mula ${inPesos(least, 0)} hanggang ${inPesos(maximum_amount, 0)} lang.`,
      `Only from ${inPesos(least, 0)} to ${inPesos(maximum_amount, 0)}.`,
    );
  }
  return charge_type === CHARGING_TYPES.WITHFEE_LT_MIN && amount < minimum_amount ? downToCentavo(fee_value) : 0;
};

/** Refuses a top-up if its fee has changed since the owner saw it. */
export const checkFee = (fee: number, confirmed: unknown) => {
  if (fee !== Number(confirmed)) {
    throw notPaid('Nagbago ang service fee. Subukan ulit.', 'The service fee has changed. Please try again.');
  }
};
