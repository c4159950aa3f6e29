import { Metrics, PromoType, RebateType } from '@/contract/promotions';
import type { PromotionRecord } from '@/contract/records/voucher';
import { lineAmount, promotionsFor } from '../catalog/prices';
import type { Product } from '../catalog/products';
import { toCentavo } from '../money';
import { rulesOf } from '../payments/paymentProfiles';
import type { World } from '../world';

/** The goods in one line of an order. `amount` is the price of the whole line after the product's discount. */
export interface Goods {
  pack: Product;
  quantity: number;
  amount: number;
  /** The part of `quantity` that belongs to a bundle. The store gets coins for the bundle as a whole. */
  bundled?: number;
}

const giving: readonly unknown[] = [PromoType.DYNAMIC_REBATE, PromoType.SPONSORED_PRODUCT];

const termsOf = (promotion: PromotionRecord) => {
  const [{ target_value = 0, metric = '' } = {}] = rulesOf(promotion);
  const value = Number(promotion.rebate_value);
  const worth = (pesos: number) => (promotion.rebate_type === RebateType.ABSOLUTE ? value : (pesos * value) / 100);
  return { promotion, target: target_value, isOfValue: metric === Metrics.ORDER_VALUE, worth };
};

/**
 * The promotion that gives the most coins for a product. If two promotions give the same, this is the one with the
 * lower target.
 */
const promotionOfPack = (world: World, pack: Product, price: number) => {
  const terms = promotionsFor(world, pack)
    .filter(({ promo_type }) => giving.includes(promo_type))
    .map(termsOf);
  const worthOf = ({ target, isOfValue, worth }: (typeof terms)[number]) =>
    worth(target > 0 && isOfValue ? target : price);
  return terms.sort((a, b) => worthOf(b) - worthOf(a) || a.target - b.target)[0];
};

/** The goods in one line that don't belong to a bundle. Promotions for single products count only these. */
export const outsideBundle = (world: World, { pack, quantity, amount, bundled = 0 }: Goods): Goods => ({
  pack,
  quantity: quantity - bundled,
  amount: toCentavo(amount - lineAmount(world, pack, bundled)),
});

/**
 * The coins for one line of an order, before rounding. If a promotion has a target of ₱500 and the line costs ₱700,
 * ₱500 earn the promotion's coins, and ₱200 earn the usual coins.
 */
export const lineCoins = (world: World, { pack, quantity, amount }: Goods, fromCartRules = 0) => {
  if (!quantity) return fromCartRules;
  const price = amount / quantity;
  const regular = (pesos: number) => (fromCartRules ? 0 : (pesos * Number(pack.points_rate)) / 100);
  const terms = promotionOfPack(world, pack, price);
  if (!terms) return fromCartRules + regular(amount);
  const { target, isOfValue, worth } = terms;
  if (!target) return fromCartRules + worth(amount);
  if ((isOfValue ? amount : quantity) < target) return fromCartRules + regular(amount);
  const counted = isOfValue ? target : target * price;
  return fromCartRules + worth(counted) + regular(amount - counted);
};
