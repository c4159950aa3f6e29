import type { AppliedCoupons } from '@/contract/records/coupon';
import type { PaymentInProgress, PromoInfo } from '@/contract/records/payment';
import { isRewardDisocuntType } from '@/core/eServices/serviceTests';
import { sum, toNumber } from '@/core/values/numbers';

/** What applied coupons give: pesos off or coins back, never both in one sum. Nothing when they give nothing. */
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

/** A purchase with another coupon, or with none: what is due follows, and what is taken of a balance for it. */
export const withCoupon = ({ amountInfo, promoInfo }: PaymentInProgress, next: PromoInfo): PaymentInProgress => {
  const before = takenOff(promoInfo);
  const price = sum([amountInfo?.totalAmount, before]);
  // A coupon may be worth more than what it pays.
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
