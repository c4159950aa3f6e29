import { PromoType, RuleType } from '@/contract/promotions';
import type { PromotionRecord, PromotionRewards, PromotionRule } from '@/contract/records/voucher';
import { serviceNow } from '@/core/serviceClock';
import { parseJSONArrayString, parseJSONObjectString } from '@/core/values/json';
import { toNumber } from '@/core/values/numbers';
import { orderBy } from '@/core/values/orderBy';
import { isLive, isLiveOrComing } from '@/goods/rules/deals/isLive';
import { getPotentialCriteriaRewardPromo, getPotentialProductPromo } from '@/goods/rules/deals/sorting';

/** A promotion with the fields that are needed to find duplicates. */
interface KeyedPromotion extends PromotionRecord {
  /** Equal for promotions that give the same kind of reward for the same goods. */
  promoDetails: string;
  rebate: number;
  targetValue?: number;
}

/** The rules of a promotion. Services name the goods of a rule in `id` or in `ids`. Here, they are always in `id`. */
export const rulesOf = ({ rules }: PromotionRecord) =>
  parseJSONArrayString<PromotionRule>(rules).map(({ ids, ...rule }) => (ids?.length ? { ...rule, id: ids } : rule));
export const rewardsOf = ({ rewards }: PromotionRecord) => parseJSONObjectString<PromotionRewards>(rewards);

const { PRODUCT, CRITERIA_REWARD_PROMO, TOTAL_ORDER_CART, TOTAL_ORDER_CART_CHECKOUT, PAYMENT_OPTION } = RuleType;
const ofOrders: readonly unknown[] = [
  PAYMENT_OPTION,
  CRITERIA_REWARD_PROMO,
  TOTAL_ORDER_CART,
  TOTAL_ORDER_CART_CHECKOUT,
];

/** Keeps only promotions of the kinds that the app knows. */
const filterPromos = (promotions: readonly PromotionRecord[]) =>
  promotions.filter((promotion) => {
    const [{ rule_type } = {} as PromotionRule] = rulesOf(promotion);
    const gives = promotion.promo_type === PromoType.DISCOUNT || promotion.promo_type === PromoType.DYNAMIC_REBATE;
    return rule_type === PRODUCT || (gives && ofOrders.includes(rule_type));
  });

const sorted = (ids: readonly unknown[] = []) => [...ids].map(String).sort();

const ofCartRule = (promotion: PromotionRecord, rules: readonly PromotionRule[]): KeyedPromotion => {
  const { metric = '', applicable_ids, rebate_value } = rewardsOf(promotion);
  const keys = rules.map((rule) => ({ ...rule, targetIds: sorted(rule.id).join() }));
  const inOrder = orderBy(keys, ['criteria', 'metric', 'targetIds']);
  const ruleKeys = inOrder.map((rule) => `${rule.criteria}_${rule.metric}_${rule.targetIds}`).join();
  const parts = [promotion.promo_type, metric, sorted(applicable_ids).join(), CRITERIA_REWARD_PROMO, ruleKeys];
  return {
    ...promotion,
    promoDetails: parts.join('_'),
    rebate: toNumber(rebate_value),
    rebate_value,
    targetValue: rules[0]?.target_value,
  };
};

const addPromoDetailsFormula = (promotions: readonly PromotionRecord[]) =>
  promotions.map((promotion): KeyedPromotion => {
    const rules = rulesOf(promotion);
    const { rule_type = '', metric, target_value, id } = rules[0] ?? {};
    if (rule_type === CRITERIA_REWARD_PROMO) return ofCartRule(promotion, rules);
    const targets = rule_type === PAYMENT_OPTION ? (target_value ?? 0) : sorted(id).join();
    return {
      ...promotion,
      promoDetails: [promotion.promo_type, rule_type, metric, targets].join('_'),
      rebate: toNumber(promotion.rebate_value),
      targetValue: target_value,
    };
  });

const pickers: Readonly<Record<string, typeof getPotentialProductPromo | undefined>> = {
  [PRODUCT]: getPotentialProductPromo,
  [CRITERIA_REWARD_PROMO]: getPotentialCriteriaRewardPromo,
};

/**
 * Removes promotions that repeat each other. If several valid ones give the same kind of reward for the same products,
 * only the best one stays.
 */
export const handleDuplicatePromos = (promotions: readonly PromotionRecord[], now = serviceNow()): KeyedPromotion[] => {
  const newest = [...new Map(promotions.map((promotion) => [promotion.id, promotion])).values()];
  const known = filterPromos(newest.filter((promotion) => isLiveOrComing(promotion, now)));
  const kept = new Map<string, KeyedPromotion>();
  for (const promotion of addPromoDetailsFormula(known)) {
    const [{ rule_type = '', merchant } = {} as PromotionRule] = rulesOf(promotion);
    const pickBest = isLive(promotion, now) ? pickers[rule_type] : undefined;
    // The key contains the kind of reward, because pesos and percentages can't be compared. It contains the supplier,
    // because several suppliers use the same template ids.
    const key = pickBest ? [promotion.promoDetails, promotion.rebate_type, merchant].join('_') : promotion.id;
    const earlier = kept.get(key);
    kept.delete(key);
    kept.set(key, pickBest && earlier ? pickBest([earlier, promotion]) : promotion);
  }
  return [...kept.values()];
};
