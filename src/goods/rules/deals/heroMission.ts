import { Metrics } from '@/contract/promotions';
import type { VoucherRecord } from '@/contract/records/voucher';
import { SORTING_ORDERS } from '@/contract/requests';
import { getTimeFromDate } from '@/core/values/dates';
import { roundNumberToTwoDecimals } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { orderBy } from '@/core/values/orderBy';
import { isLive } from './isLive';
import { isTOCVoucher } from './kinds';

const { ASC, DESC } = SORTING_ORDERS;

/**
 * The voucher that the app shows as the goal of the next order. It has the highest reward. If rewards are equal, the
 * lowest target wins.
 */
export const getHeroMission = (vouchers: readonly VoucherRecord[]) =>
  orderBy(
    vouchers
      .filter((voucher) => isTOCVoucher(voucher) && voucher.metric === Metrics.ORDER_VALUE && isLive(voucher))
      .map((voucher) => ({
        ...voucher,
        target_value: toNumber(voucher.target_value),
        rebate_value: toNumber(voucher.rebate_value),
      })),
    ['rebate_value', 'target_value', ({ created_at }) => getTimeFromDate(created_at)],
    [DESC, ASC, ASC],
  )[0];

export type HeroMission = NonNullable<ReturnType<typeof getHeroMission>>;

/**
 * The goal that the app shows. "mission" is the best voucher, and "bonus" is the cart bonus. "delivery" has two steps:
 * free delivery, and then cashback for a larger order.
 */
export type HeroGoal = { kind: 'mission'; mission: HeroMission } | { kind: 'delivery' } | { kind: 'bonus' };

/** The progress of an order towards a goal, in pesos and in percent. */
export const progressTowards = (target: number, progress: number) => {
  const isTargetMet = progress >= target;
  const earnedPercentage = isTargetMet ? 100 : (progress / target) * 100;
  return {
    isTargetMet,
    earnedPercentage,
    remainingPercentage: 100 - earnedPercentage,
    remainingValue: isTargetMet ? 0 : roundNumberToTwoDecimals(target - progress),
  };
};
