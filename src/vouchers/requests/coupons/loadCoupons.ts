import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { listCouponParams } from '@/contract/promotions';
import type { CouponFilter, CouponRecord } from '@/contract/records/coupon';
import { isFlagEnabled } from '@/core/state/featureFlags';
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

/** Loads the active coupons that match `filter`, and turns them into vouchers for the lists of deals. */
export const loadServiceCoupons = async (filter: CouponFilter) =>
  (await askForCoupons(filter)).filter(({ state }) => state === 'active').map(translateTalonOneCouponToLumoVoucher);

const { fmcg, outbound_payments } = listCouponParams;

/**
 * Loads and saves the coupons for payments to suppliers. If the store can order goods in the app, this also loads the
 * coupons for orders. After a failure, it returns `false`, and the saved coupons stay.
 */
export const loadCoupons = async () => {
  const flow = isFlagEnabled(featureFlagKeys.VUDARUR_ORDERING_FLOW) ? [fmcg, outbound_payments] : [outbound_payments];
  try {
    storeCoupons(await askForCoupons({ flow }));
    return true;
  } catch {
    // The request has already reported the failure.
    return false;
  }
};
