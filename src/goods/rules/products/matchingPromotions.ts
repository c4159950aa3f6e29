/*
 * Finds the promotions that apply to a product now. The live promotions are grouped once by target
 * id and kept in module state, and each product then looks up its two ids in that map. The lists
 * in the map keep their identity between calls, which `offerForPrice` needs, because it stores its
 * offers by list.
 */
import type { ProductRecord } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { serviceNow } from '@/core/serviceClock';
import { isVoucherMatchesProduct } from '@/goods/rules/deals/coupons/productIds';
import { isLive, nextChange } from '@/goods/rules/deals/isLive';

type Vouchers = readonly VoucherRecord[];
type Ids = Pick<ProductRecord, 'mother_product_id' | 'product_template_id' | 'merchant_id'>;

/** Valid promotions. Each key is a `mother_product_id` or a `product_template_id`. */
type PromotionsByTarget = ReadonlyMap<string, Vouchers>;

export const promotionsByTarget = (promotions: Vouchers, now = serviceNow()): PromotionsByTarget => {
  const targets = new Map<string, VoucherRecord[]>();
  for (const promotion of promotions) {
    if (!promotion.motherProductId || !isLive(promotion, now)) continue;
    const target = String(promotion.motherProductId);
    const known = targets.get(target);
    if (known) known.push(promotion);
    else targets.set(target, [promotion]);
  }
  return targets;
};

let latest: { promotions: Vouchers; from: number; until: number; targets: PromotionsByTarget } | undefined;

/**
 * The promotions that are valid now, grouped by the product to which they apply. The result is stored until a promotion
 * starts or ends.
 */
export const runningPromotions = (promotions: Vouchers): PromotionsByTarget => {
  const now = serviceNow();
  // Lists are compared by identity, so a list that is changed in place keeps its old groups. A
  // clock that goes back before `from` also causes a new grouping.
  if (latest?.promotions !== promotions || now < latest.from || now >= latest.until) {
    const until = nextChange(promotions, now) ?? Number.POSITIVE_INFINITY;
    latest = { promotions, from: now, until, targets: promotionsByTarget(promotions, now) };
  }
  return latest.targets;
};

/**
 * Products without promotions share this one list, and so also their stored offers.
 */
const none: Vouchers = [];

export const getProductPromos = (promotions: PromotionsByTarget, product: Ids): Vouchers => {
  const ofFamily = promotions.get(String(product.mother_product_id)) ?? none;
  const ofTemplate = promotions.get(String(product.product_template_id));
  // If both ids lead to the same list, joining them would count each promotion twice.
  if (!ofTemplate || ofTemplate === ofFamily) return ofFamily;
  return [...ofFamily, ...ofTemplate.filter((promotion) => isVoucherMatchesProduct(product, promotion))];
};
