import { answered } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';
import { storeCoupons } from '@/vouchers/rules/coupons/couponStore';
import { GET_LIST_OF_COUPONS } from './couponDocuments';
import type { CouponList } from './useCoupons';

let flows: readonly string[] = [];

/** Lists and keeps the coupons of these flows, or of the latest ones. Those of an earlier listing stay when it fails. */
export const loadCoupons = async (wanted = flows) => {
  flows = wanted;
  if (!flows.length) return;
  try {
    const { listAdapterCoupons } = await runOperation<CouponList>({
      query: GET_LIST_OF_COUPONS,
      location: 'GET_LIST_OF_COUPONS',
      variables: { filters: JSON.stringify({ flow: flows }) },
    });
    storeCoupons(answered(listAdapterCoupons).coupons ?? []);
  } catch {
    // The request has reported it.
  }
};
