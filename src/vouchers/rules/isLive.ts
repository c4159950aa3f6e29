import { RuleType, VOUCHER_STATUS } from '@/contract/promotions';
import type { PromotionRecord, PromotionRule, VoucherRecord } from '@/contract/records/voucher';
import { addTangoZulu, getTimeFromDate } from '@/core/dates';
import { parseJSONArrayString } from '@/core/values/json';

type Promotion = Partial<VoucherRecord> | PromotionRecord;

const ruleTypeOf = (promotion: Promotion) =>
  'rules' in promotion
    ? parseJSONArrayString<PromotionRule>(promotion.rules)[0]?.rule_type
    : (promotion as Partial<VoucherRecord>).rule_type;

/** Whether a promotion, or a voucher made from one, holds at that moment: its times are universal, both ends count. */
export const isLive = (promotion: Promotion, now = Date.now()) => {
  const { status, is_deleted, display_start_time: start, display_end_time: end } = promotion;
  if (status !== VOUCHER_STATUS.ACTIVE || is_deleted !== '0') return false;
  // Without an end a product would be cheaper for good.
  if ((!start || !end) && ruleTypeOf(promotion) === RuleType.PRODUCT) return false;
  const hasBegun = !start || getTimeFromDate(addTangoZulu(start)) <= now;
  return hasBegun && (!end || now <= getTimeFromDate(addTangoZulu(end)));
};
