import type { CouponFilter, CouponRecord } from '@/contract/records/coupon';
import { storeCoupons } from '@/goods/rules/deals/coupons/couponStore';
import { translateTalonOneCouponToLumoVoucher } from '@/goods/rules/deals/coupons/toPromotion';
import { answered } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';
import { GET_LIST_OF_COUPONS } from './couponDocuments';
import type { CouponList } from './useCoupons';

const askForCoupons = async (filter: CouponFilter): Promise<readonly CouponRecord[]> => {
  const { listAdapterCoupons } = await runOperation<CouponList>({
    query: GET_LIST_OF_COUPONS,
    location: 'GET_LIST_OF_COUPONS',
    variables: { filters: JSON.stringify(filter) },
  });
  return answered(listAdapterCoupons).coupons ?? [];
};

/** The coupons for services that a filter allows, for lists of deals. */
export const loadServiceCoupons = async (filter: CouponFilter) =>
  (await askForCoupons(filter)).filter(({ state }) => state === 'active').map(translateTalonOneCouponToLumoVoucher);

let flows: readonly string[] = [];

/**
 * Lists and keeps the coupons of these flows, or of the latest ones, and tells whether that went well. Those of an earlier
 * listing stay when it fails.
 */
export const loadCoupons = async (wanted = flows) => {
  flows = wanted;
  if (!flows.length) return true;
  try {
    storeCoupons(await askForCoupons({ flow: flows }));
    return true;
  } catch {
    // The request has reported it.
    return false;
  }
};
