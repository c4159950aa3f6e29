import type { AppliedCoupons, CouponCartItem, CouponRecord } from '@/contract/records/coupon';
import { answered, type RequestFailure } from '@/services/requests/requestFailure';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';
import { useZTMutation } from '@/services/requests/useZTMutation';
import { GET_LIST_OF_COUPONS, POST_APPLY_COUPON } from './couponDocuments';

export interface CouponList {
  listAdapterCoupons?: { coupons?: readonly CouponRecord[] | null } | null;
}

interface Callbacks<Answer> {
  onCompleted: (answer: Answer) => void;
  onError?: (failure: RequestFailure) => void;
}

/** Loads the coupons that match a filter. `filters` is the JSON text of a `CouponFilter`. */
export const useListCoupons = ({ onCompleted, onError }: Callbacks<readonly CouponRecord[]>) => {
  const { queryData, loading } = useZTLazyQuery<CouponList, { filters: string }>({
    query: GET_LIST_OF_COUPONS,
    location: 'GET_LIST_OF_COUPONS',
    onCompleted: ({ listAdapterCoupons }) => onCompleted(listAdapterCoupons?.coupons ?? []),
    onError,
  });
  return { getListCoupons: queryData, loading };
};

interface CouponPurchase {
  couponCodes: readonly string[];
  cartItems: readonly CouponCartItem[];
  /** The `sessionId` that the service returned when the owner tried an earlier coupon for this purchase. */
  sessionId?: string;
}

/** Asks the service what a coupon changes in a purchase. */
export const useApplyCoupons = ({ onCompleted, onError }: Callbacks<AppliedCoupons>) => {
  const { queryData, loading } = useZTMutation<{ apply_adapter_coupon: AppliedCoupons }, CouponPurchase>({
    query: POST_APPLY_COUPON,
    location: 'POST_APPLY_COUPON',
    onCompleted: ({ apply_adapter_coupon }) => onCompleted(answered(apply_adapter_coupon)),
    onError,
  });
  return { postApplyCoupon: queryData, loading };
};
