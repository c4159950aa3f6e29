import { RuleType } from '@/contract/promotions';
import type { Numeric } from '@/contract/records/values';
import type { PromoTimer, PromotionRecord, PromotionRule, VoucherRecord } from '@/contract/records/voucher';
import { splitPromoProductID } from '@/goods/rules/deals/coupons/productIds';
import { isTOCCheckoutVoucher } from '@/goods/rules/deals/kinds';
import { getPromotionTimers } from '@/goods/rules/deals/promotionTimers';
import { log } from '@/platform/vendors/crashReports';
import { rewardsOf, rulesOf } from './duplicates';

/** The record of a promotion for one product, category or brand. `id` is the promotion's id. */
type ExpandedPromotion = Omit<PromotionRecord, 'rules' | 'rewards'> &
  Pick<VoucherRecord, 'motherProductId' | 'promoTimer' | 'rule_type' | 'metric' | 'target_value'> &
  Pick<VoucherRecord, 'criteria' | 'rule_id' | 'rule_operator' | 'rules_operator' | 'reward_metric'> &
  Pick<VoucherRecord, 'rule_description' | 'rule_progress_bar' | 'rule_redirection_link'> & {
    merchant_id?: Numeric;
    applicable_ids?: readonly string[];
  };

/** One record for each id in the rules of a promotion. */
const resolveCRPRulesIds = ({
  rulesJSONParse,
  promotionData,
}: {
  rulesJSONParse: readonly PromotionRule[];
  promotionData: Omit<PromotionRecord, 'rules'>;
}): ExpandedPromotion[] => {
  const rewards = rewardsOf(promotionData);
  return rulesJSONParse.flatMap(({ id: ids, ...rule }, index) => {
    if (!ids) throw new Error(`Rule ${index} of the promotion ${promotionData.id} names nothing`);
    return ids.map((id) => ({
      ...rule,
      ...promotionData,
      motherProductId: id,
      merchant_id: rule.merchant,
      rule_id: `${promotionData.id}-${index}`,
      criteria: rule.criteria ?? '',
      applicable_ids: rewards.applicable_ids,
      rule_operator: rule.operator,
      rules_operator: rewards.rules_operator,
      rule_description: rule.description ?? '',
      rule_progress_bar: rule.progress_label ?? '',
      rule_redirection_link: rule.redirection_link ?? '',
      target_value: rule.operator_condition ? rule.operator_condition[id] : rule.target_value,
      metric: rule.metric,
      reward_metric: rewards.metric,
      rebate_value: rewards.rebate_value,
      max_discount: rewards.max_discount,
    }));
  });
};

const expand = (promotion: PromotionRecord, timers: Partial<Record<string, PromoTimer>>): ExpandedPromotion[] => {
  const { rules: _, ...promotionData } = promotion;
  const rules = rulesOf(promotion);
  const { id: targets = [], merchant = '', ...rule } = rules[0] ?? {};
  if (rule.rule_type === RuleType.CRITERIA_REWARD_PROMO) {
    return resolveCRPRulesIds({ rulesJSONParse: rules, promotionData });
  }
  if (targets.length) {
    return targets.map((target) => ({ motherProductId: target, merchant_id: merchant, ...rule, ...promotionData }));
  }
  const promoTimer = (isTOCCheckoutVoucher(rule) && timers[promotion.id]) || null;
  return [{ motherProductId: -1, merchant_id: merchant, promoTimer, ...rule, ...promotionData }];
};

/**
 * Makes a record for each product, category or brand to which a promotion applies. A promotion that names none of them
 * gets one record. A promotion that can't be read is left out.
 */
export const processPromos = (promotions: readonly PromotionRecord[]) => {
  const timers = getPromotionTimers();
  return promotions.flatMap((promotion) => {
    try {
      return expand(promotion, timers);
    } catch (error) {
      log(`The promotion ${promotion.id} can't be used: ${error}`);
      return [];
    }
  });
};

export const getFormattedVoucher = (record: ExpandedPromotion): VoucherRecord => {
  const isCartRule = Boolean(record.rule_id);
  const ofRule = <T>(value: T) => (isCartRule ? (value ?? '') : null);
  // The merchant 0 stands for all suppliers.
  const { motherProductId, merchant_id = String(record.merchant_id ?? '').replace(/^0$/, '') } = splitPromoProductID(
    record.motherProductId,
  );
  return {
    id: `${record.rule_id || record.id}-${record.motherProductId}`,
    motherProductId,
    rule_type: record.rule_type,
    metric: record.metric,
    target_value: record.target_value,
    promotion_id: record.id,
    name: record.name,
    description: record.description,
    display_start_time: record.display_start_time,
    display_end_time: record.display_end_time,
    price_start_time: record.price_start_time,
    price_end_time: record.price_end_time,
    status: record.status,
    supplier_id: record.supplier_id,
    max_budget: record.max_budget,
    is_deleted: record.is_deleted,
    created_by: record.created_by,
    created_at: record.created_at,
    updated_at: record.updated_at,
    campaign_status: record.campaign_status,
    promo_type: record.promo_type,
    rebate_type: record.rebate_type,
    rebate_value: record.rebate_value,
    per_store_limit: record.per_store_limit,
    voucher_code: record.voucher_code,
    redirection_link: record.redirection_link,
    voucher_value: record.voucher_value,
    voucher_description: record.voucher_description,
    voucher_details: record.voucher_details,
    voucher_image: record.voucher_image,
    voucher_banner_image: record.voucher_banner_image,
    rule_id: record.rule_id ?? null,
    criteria: record.criteria ?? null,
    applicable_ids: record.applicable_ids?.join(',') ?? '',
    rule_operator: ofRule(record.rule_operator),
    rules_operator: ofRule(record.rules_operator),
    rule_description: ofRule(record.rule_description),
    rule_progress_bar: ofRule(record.rule_progress_bar),
    rule_redirection_link: ofRule(record.rule_redirection_link),
    reward_metric: ofRule(record.reward_metric),
    max_discount: record.max_discount ?? -1,
    show_sku: record.show_sku,
    merchant_id,
    fmcg_meta: record.fmcg_meta ?? null,
    cart_age: record.cart_age ?? null,
    cart_value: record.cart_value ?? null,
    promoTimer: record.promoTimer ?? null,
    payment_profile_id: record.payment_profile_id ?? null,
    provider_source_id: record.provider_source_id ?? null,
    flow: record.flow ?? 'fmcg',
    adapter_coupon_code: record.adapter_coupon_code ?? null,
    max_value: record.max_value,
  };
};
