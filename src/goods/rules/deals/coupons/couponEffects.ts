import type { AppliedCoupons } from '@/contract/records/coupon';
import type { PaymentInProgress, PromoInfo } from '@/contract/records/payment';
import { isRewardDisocuntType } from '@/core/eServices/serviceTests';
import { sum, toNumber } from '@/core/values/numbers';

/**
 * The reward of the applied coupons: either a discount or coins. If the coupons give no reward, this returns undefined.
 */
export const getCouponReward = ({ couponsEffects }: AppliedCoupons) => {
  const effects = (couponsEffects ?? []).map(({ discount, rebate, reward_type }) => ({
    worth: toNumber(discount) || toNumber(rebate),
    reward_type,
  }));
  const reward_type = effects.find(({ worth }) => worth > 0)?.reward_type;
  const discount = effects
    .filter((effect) => effect.reward_type === reward_type)
    .reduce((total, { worth }) => total + worth, 0);
  return discount > 0 ? { discount, reward_type } : undefined;
};

const takenOff = ({ reward_type, discount }: PromoInfo = {}) =>
  isRewardDisocuntType(reward_type) ? toNumber(discount) : 0;

/** Replaces or removes the coupon of a purchase. The total changes, and so does the part that coins or credit pay. */
export const withCoupon = ({ amountInfo, promoInfo }: PaymentInProgress, next: PromoInfo): PaymentInProgress => {
  const before = takenOff(promoInfo);
  const price = sum([amountInfo?.totalAmount, before]);
  // If the coupon is worth more than the purchase, take off only the price of the purchase.
  const off = Math.min(price, takenOff(next));
  return {
    promoInfo: off < takenOff(next) ? { ...next, discount: off } : next,
    amountInfo: {
      ...amountInfo,
      totalAmount: sum([price, -off]),
      ...(amountInfo?.modeValue !== undefined && {
        modeValue: Math.max(0, sum([amountInfo.modeValue, before, -off])),
      }),
    },
  };
};
