import type { CouponFilter } from '@/contract/records/coupon';
import type { VoucherRecord } from '@/contract/records/voucher';
import { useLoad } from '@/services/requests/useLoad';
import { loadServiceCoupons } from '@/vouchers/requests/coupons/loadCoupons';

const none: readonly VoucherRecord[] = [];

/** The coupons for services that a filter allows. Lists of deals do without them until they are there. */
export const useServiceCoupons = (filter?: CouponFilter) => {
  const { data = none, status } = useLoad(
    async () => (filter ? loadServiceCoupons(filter) : none),
    filter ? JSON.stringify(filter) : false,
  );
  return { serviceCoupons: data, areCouponsToCome: filter !== undefined && status === 'loading' };
};
