import type { CouponRedeemed, CouponRedemption } from '@/contract/records/club';
import { coinsChanged } from '@/profile/requests/userData';
import { answered, refusalOf } from '@/services/requests/requestFailure';
import { useZTMutation } from '@/services/requests/useZTMutation';

export const REDEEM_COUPON = `
  mutation redeemCoupon($mobile_number: String!, $passcode: String!, $coupon_ids: [ID!]!) {
    redeem_coupon(mobile_number: $mobile_number, passcode: $passcode, coupon_ids: $coupon_ids) {
      suki_id
      amount_earned
      redeemed_at
    }
  }
`;

interface RedemptionCallbacks {
  onCompleted: (redeemed: CouponRedeemed) => void;
  /**
   * Runs if the service has refused the coupon or hasn't answered. `reason` is the reason for a refusal. It is safe to
   * send the same request again, because the service accepts each coupon only once.
   */
  onErrorRedeemCoupon: (reason?: string) => void;
}

/** Redeems a customer's coupon. The store gets the discount back in coins. */
export const useRedeemVouchers = ({ onCompleted, onErrorRedeemCoupon }: RedemptionCallbacks) => {
  const { queryData } = useZTMutation<{ redeem_coupon: CouponRedeemed }, CouponRedemption>({
    query: REDEEM_COUPON,
    location: 'REDEEM_COUPON',
    onCompleted: ({ redeem_coupon }) => onCompleted(answered(redeem_coupon)),
    onError: (failure) => onErrorRedeemCoupon(refusalOf(failure)),
  });
  const redeemCoupon = async (variables: CouponRedemption) => {
    await queryData({ variables });
    // Load the coins again even after an error, because the store may have received some.
    coinsChanged();
  };
  return { redeemCoupon };
};
