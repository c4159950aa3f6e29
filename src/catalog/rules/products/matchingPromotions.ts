/*
 * Sorts live promotions by target id, so that those for a product are found by two lookups instead
 * of a search through the whole list. Discounts in pesos can then be turned into percentages,
 * which makes their values comparable with one another.
 */
import { PromoType, RebateType } from '@/contract/promotions';
import type { ProductRecord } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { toNumber } from '@/core/values/numbers';
import { isLive } from '@/vouchers/rules/isLive';

type Ids = Pick<ProductRecord, 'mother_product_id' | 'product_template_id' | 'merchant_id'>;

/** Running promotions by what they hold for: a family of products, or a template, which then is one supplier's. */
export type PromotionsByTarget = ReadonlyMap<string, readonly VoucherRecord[]>;

export const byTarget = (promotions: readonly VoucherRecord[], now = Date.now()): PromotionsByTarget => {
  const targets = new Map<string, VoucherRecord[]>();
  for (const promotion of promotions) {
    if (!isLive(promotion, now)) continue;
    const target = String(promotion.motherProductId);
    const known = targets.get(target);
    if (known) known.push(promotion);
    else targets.set(target, [promotion]);
  }
  return targets;
};

const none: readonly VoucherRecord[] = [];

export const getProductPromos = (promotions: PromotionsByTarget, product: Ids): readonly VoucherRecord[] => {
  const ofFamily = promotions.get(String(product.mother_product_id)) ?? none;
  const ofTemplate = promotions.get(String(product.product_template_id));
  // If both ids are the same, both lookups give the same array, and joining them would count each
  // promotion twice. The array returned here belongs to the map, so callers must not change it.
  if (!ofTemplate || ofTemplate === ofFamily) return ofFamily;
  return [...ofFamily, ...ofTemplate.filter(({ merchant_id }) => merchant_id === product.merchant_id)];
};

/** Prices fall by percentages: pesos off become the percentage that they are of this price. */
export const asPercentage = (promotion: VoucherRecord, price: number): VoucherRecord => {
  if (promotion.promo_type !== PromoType.DISCOUNT) return promotion;
  const value = toNumber(promotion.rebate_value);
  const isAmount = promotion.rebate_type === RebateType.ABSOLUTE;
  // At a price of 120, 30 pesos off become 25 percent, and 150 off stop at 100. A price of 0 gives
  // 0 instead of a division by zero.
  const rate = Math.min(100, Math.max(0, isAmount ? (price > 0 ? (value / price) * 100 : 0) : value));
  if (!isAmount && rate === value) return promotion;
  return { ...promotion, rebate_type: RebateType.PERCENTAGE, rebate_value: rate };
};
