import type { CouponRedeemed, CouponRedemption } from '@/contract/records/club';
import { coinsChanged } from '@/profile/requests/userData';
import { refusalOf } from '@/services/requests/requestFailure';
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
  /** Refused, for a reason, or without an answer: the same can be sent again, since the service knows each coupon. */
  onErrorRedeemCoupon: (reason?: string) => void;
}

/** Gives a customer what a coupon says. The store gets it back in coins. */
export const useRedeemVouchers = ({ onCompleted, onErrorRedeemCoupon }: RedemptionCallbacks) => {
  const { queryData } = useZTMutation<{ redeem_coupon: CouponRedeemed }, CouponRedemption>({
    query: REDEEM_COUPON,
    location: 'REDEEM_COUPON',
    onCompleted: ({ redeem_coupon }) => onCompleted(redeem_coupon),
    onError: (failure) => onErrorRedeemCoupon(refusalOf(failure)),
  });
  const redeemCoupon = async (variables: CouponRedemption) => {
    await queryData({ variables });
    // A lost answer may have brought them, too.
    coinsChanged();
  };
  return { redeemCoupon };
};
