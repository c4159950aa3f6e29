import type { Numeric } from '@/contract/records/values';
import { SORTING_ORDERS } from '@/contract/requests';
import { getUtcTime } from '@/core/values/dates';
import { toNumber } from '@/core/values/numbers';
import { orderBy, type SortingKey, type SortingOrder } from '@/core/values/orderBy';

// This file sorts vouchers for lists. It also picks the best voucher if the app can use only one.

interface Sortable {
  rebate_value?: unknown;
  targetValue?: Numeric;
  rebate_type?: string;
  promo_type?: string;
  created_at?: string;
  display_end_time?: string;
}
type Order = readonly [key: SortingKey<Sortable>, order: SortingOrder];

const { ASC, DESC } = SORTING_ORDERS;

const highestReward: Order = [({ rebate_value }) => toNumber(rebate_value), DESC];
const easiestTarget: Order = [({ targetValue }) => toNumber(targetValue), ASC];
const newest: Order = ['created_at', DESC];
const byPromoType: Order = ['promo_type', ASC];

const sorter =
  (...order: readonly Order[]) =>
  <V extends Sortable>(vouchers?: readonly V[] | null): V[] =>
    orderBy<V>(
      vouchers,
      order.map(([key]) => key as SortingKey<V>),
      order.map(([, direction]) => direction),
    );

/** Returns a function that picks the first voucher in this order. Without vouchers, it gives an empty record. */
const picker = (...order: readonly Order[]) => {
  const sort = sorter(...order);
  return <V extends Sortable>(vouchers?: readonly V[] | null): V => sort(vouchers)[0] ?? ({} as V);
};

export const getPotentialProductPromo = picker(highestReward, easiestTarget, newest);
/** @public */
export const getPotentialTotalOrderCartPromo = getPotentialProductPromo;
export const getPotentialCriteriaRewardPromo = picker(highestReward, newest);
/** @public */
export const getPotentialApplicableTOCVoucher = picker(highestReward, byPromoType, easiestTarget, newest);
/** @public */
export const getDefaultContentCardPromo = picker(highestReward, ['display_end_time', DESC]);

/** Vouchers that end soonest come first. */
export const sortVouchers = sorter(
  ['display_end_time', ASC],
  ['rebate_type', DESC],
  highestReward,
  byPromoType,
  newest,
);
export const sortTOCVouchers = sortVouchers;
export const sortTOCCheckoutVouchers = sorter(['created_at', ASC]);
export const sortPaymentOptionsVouchers = sorter(newest);

/** Sorts vouchers by one of their times, with the earliest first. */
export const sortVouchersByTimeStamp = <V extends object>(vouchers?: readonly V[] | null, field = ''): V[] =>
  orderBy(vouchers, [(voucher) => getUtcTime(voucher[field as keyof V] as string)]);
