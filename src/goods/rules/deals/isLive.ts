import { RuleType, VOUCHER_STATUS } from '@/contract/promotions';
import type { PromotionRecord, PromotionRule, VoucherRecord } from '@/contract/records/voucher';
import { serviceNow } from '@/core/serviceClock';
import { getUtcTime } from '@/core/values/dates';
import { parseJSONArrayString } from '@/core/values/json';

type Promotion = Partial<VoucherRecord> | PromotionRecord;

const ruleTypeOf = (promotion: Promotion) =>
  'rules' in promotion
    ? parseJSONArrayString<PromotionRule>(promotion.rules)[0]?.rule_type
    : (promotion as Partial<VoucherRecord>).rule_type;

const moments = new Map<string, number>();

/** Stores each converted time, because many vouchers have the same times. */
const momentOf = (time: string) => {
  const known = moments.get(time) ?? getUtcTime(time);
  moments.set(time, known);
  return known;
};

/** True if a promotion or a voucher is valid at the time `now`. All times are in UTC. */
export const isLive = (promotion: Promotion, now = serviceNow()) => {
  const { status, is_deleted, display_start_time: start, display_end_time: end } = promotion;
  if (status !== VOUCHER_STATUS.ACTIVE || is_deleted !== '0') return false;
  // A promotion of a product needs both times. Without an end, the product would stay cheaper forever.
  if ((!start || !end) && ruleTypeOf(promotion) === RuleType.PRODUCT) return false;
  const hasBegun = !start || momentOf(start) <= now;
  return hasBegun && (!end || now <= momentOf(end));
};

/** True if the promotion is valid now or will be valid later. */
export const isLiveOrComing = (promotion: Promotion, now = serviceNow()) => {
  const start = promotion.display_start_time ? momentOf(promotion.display_start_time) : now;
  return isLive(promotion, Math.max(now, start));
};

/** The next time at which one of the promotions starts or ends. */
export const nextChange = (promotions: readonly Promotion[], now = serviceNow()) => {
  // A promotion is still valid at its end time, so the change comes one millisecond later.
  const times = promotions
    .filter((promotion) => isLiveOrComing(promotion, now))
    .flatMap(({ display_start_time: start, display_end_time: end }) => [
      start ? momentOf(start) : 0,
      end ? momentOf(end) + 1 : 0,
    ]);
  const next = Math.min(...times.filter((time) => time > now));
  return Number.isFinite(next) ? next : undefined;
};
