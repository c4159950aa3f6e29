/*
 * Works out what promotions take off one supplier's goods in an order, and which deals that order
 * uses up. `dealsFor` is the way in: it first takes off the cart rules that hold by themselves,
 * then checks each deal named in the order against what is left. Cart rules that aren't met are
 * skipped silently, but a named deal that doesn't hold refuses the whole call. Promotions, cart
 * and orders are only read here, so the caller has to store the returned deal ids for `usesOf` to
 * count them later.
 */
import { ORDER_STATUSES } from '@/contract/orders';
import { CRPCriterias, Metrics, PromoType, RebateType, RuleType } from '@/contract/promotions';
import type { PromotionRecord, PromotionRewards, PromotionRule } from '@/contract/records/voucher';
import { ownMerchant } from '@/contract/settings';
import { notPaid } from '../service';
import { cartOf } from './carts';
import type { Merchant } from './catalog/merchants';
import { type Product, productsOf } from './catalog/products';
import { promotionsOf } from './catalog/promotions';
import { sum, toCentavo } from './money';
import { ordersOf } from './orders';
import { isRunning, lineAmount } from './prices';
import type { Store } from './stores';
import type { World } from './world';

/** Goods of one kind, at the price after their own discount. */
export interface Goods {
  pack: Product;
  quantity: number;
  amount: number;
}

/**
 * Rules and rewards are stored as JSON text. An empty or absent text counts as no rules.
 */
const rulesOf = ({ rules }: PromotionRecord): PromotionRule[] => JSON.parse(rules || '[]');
const rewardsOf = ({ rewards }: PromotionRecord): PromotionRewards => JSON.parse(rewards || '{}');
/**
 * The first rule alone decides the kind. Without rules the kind is undefined, so the promotion
 * matches no rule type.
 */
const kindOf = (promotion: PromotionRecord) => rulesOf(promotion)[0]?.rule_type;

/**
 * Gives the id by which a product counts for a rule: its mother product, category or brand. An
 * unknown criterion falls back to the mother product. The result is text, because callers compare
 * it strictly with the ids in the promotion.
 */
const criterionOf = ({ mother_product_id, meta }: Product, criterion = '') => {
  const { category_id, brand_id } = JSON.parse(String(meta || '{}'));
  const ids = { mother_product_id, fmcg_category_id: category_id, fmcg_brand_id: brand_id };
  return String(ids[CRPCriterias[criterion] ?? 'mother_product_id'] ?? '');
};

/** Goods reach the rule together, or each thing that it names reaches a target of its own. */
const isRuleMet = (rule: PromotionRule, goods: readonly Goods[]) => {
  // With a target of 10 and two ids that count 6 and 4, an 'OR' rule is met, because 6 + 4 reaches
  // 10. Otherwise each id needs its own number from `operator_condition`, or the common target if
  // it has none, so 6 and 4 would both fail.
  const { id: ids = [], metric, operator, operator_condition, target_value = 0 } = rule;
  const counted = (id: string) =>
    sum(
      goods
        .filter(({ pack }) => criterionOf(pack, rule.criteria) === id)
        .map(({ amount, quantity }) => (metric === Metrics.ORDER_VALUE ? amount : quantity)),
    );
  if (operator === 'OR') return sum(ids.map(counted)) >= target_value;
  return ids.every((id) => counted(id) >= (operator_condition?.[id] ?? target_value));
};

const isCartRuleMet = (promotion: PromotionRecord, goods: readonly Goods[]) => {
  const rules = rulesOf(promotion);
  const isMet = (rule: PromotionRule) => isRuleMet(rule, goods);
  return rewardsOf(promotion).rules_operator === 'OR' ? rules.some(isMet) : rules.every(isMet);
};

/** What the store's cart holds of other suppliers: it counts for the cart rules on products. */
const restOfCart = (world: World, store: Store, ordered: readonly string[]): Goods[] =>
  cartOf(world, store).flatMap(({ merchant_id, product_template_id, quantity }) => {
    // These suppliers' goods are already in `ordered`, so counting their cart lines too would
    // count them twice.
    if (ordered.includes(merchant_id)) return [];
    // A cart line can name a wholesale pack, which is found only inside its product.
    const packs = productsOf(world).flatMap((product) => [product, ...product.wholesale]);
    const pack = packs.find(
      (one) => one.merchant_id === merchant_id && one.product_template_id === product_template_id,
    );
    return pack ? { pack, quantity, amount: lineAmount(world, pack, quantity) } : [];
  });

/**
 * A percentage of 10 on 2,000 gives 200, and a `max_discount` of 150 lowers that to 150. A maximum
 * of 0 or none means no cap. An absolute rebate can exceed `amount` here; `dealsFor` limits the
 * total.
 */
const reward = ({ rebate_type, rebate_value, max_discount }: PromotionRecord, amount: number) => {
  const value = Number(rebate_value);
  const full = rebate_type === RebateType.ABSOLUTE ? value : toCentavo((amount * value) / 100);
  return Number(max_discount) > 0 ? Math.min(full, Number(max_discount)) : full;
};

const amountOf = (goods: readonly Goods[]) => sum(goods.map(({ amount }) => amount));

/**
 * `ordered` has to include `goods` as well, because rules on products count `ordered` and never
 * look at `goods` separately.
 */
interface Basket {
  supplier: Merchant;
  goods: Goods[];
  /** The whole order, other suppliers' goods with it. */
  ordered: Goods[];
}

/** What cart rules take off the goods of one supplier, by themselves. */
const cartRuleSavings = (world: World, store: Store, { supplier, goods, ordered }: Basket) => {
  // They hold only where the maker delivers.
  if (supplier.fulfillment_type !== ownMerchant.code) return { offGoods: 0, offOrder: 0 };
  const all = [...ordered, ...restOfCart(world, store, [...new Set(ordered.map(({ pack }) => pack.merchant_id))])];
  const rules = promotionsOf(world).filter(
    (one) =>
      kindOf(one) === RuleType.CRITERIA_REWARD_PROMO && one.promo_type === PromoType.DISCOUNT && isRunning(world, one),
  );
  // A promotion that names no products to discount applies to the supplier's whole order.
  const isForOrder = (one: PromotionRecord) => !rewardsOf(one).applicable_ids?.length;
  const onProducts = rules.filter((one) => !isForOrder(one) && isCartRuleMet(one, all));
  const offGoods = goods.map(({ pack, quantity, amount }) => {
    const own = onProducts.filter((one) => {
      const { applicable_ids = [], metric } = rewardsOf(one);
      return one.rebate_type === RebateType.PERCENTAGE && applicable_ids.includes(criterionOf(pack, metric));
    });
    // Rates add up and apply to the pack's price, not to the already discounted amount. Three
    // packs at 100 with rates of 5 and 10 give 45 off, and never more than the line costs.
    const rate = sum(own.map(({ rebate_value }) => Number(rebate_value)));
    return Math.min(amount, toCentavo((quantity * pack.price * rate) / 100));
  });
  const left = amountOf(goods) - sum(offGoods);
  // Unlike rules on products, these count this supplier's goods alone. Each is reckoned from the
  // same `left`, not from what the previous one leaves.
  const offOrder = rules.filter((one) => isForOrder(one) && isCartRuleMet(one, goods)).map((one) => reward(one, left));
  return { offGoods: sum(offGoods), offOrder: sum(offOrder) };
};

/**
 * Counts parcels, not orders. A cancelled parcel gives its use of the deal back.
 */
const usesOf = (world: World, store: Store, id: string) =>
  ordersOf(world, store)
    .flatMap(({ parcels }) => parcels)
    .filter(({ status, deals }) => status !== ORDER_STATUSES.CANCELLED && deals.includes(id)).length;

/** The deal that the order names, if the supplier's goods have earned it. */
const chosenDeal = (world: World, store: Store, { supplier }: Basket, id: string, goods: number) => {
  const deal = promotionsOf(world).find((one) => one.id === id);
  // The empty default lets an unknown deal, or one without rules, reach the refusal below instead
  // of failing here.
  const [{ rule_type, merchant, target_value = 0 } = {} as PromotionRule] = deal ? rulesOf(deal) : [];
  if (!deal || rule_type !== RuleType.TOTAL_ORDER_CART || !isRunning(world, deal)) {
    throw notPaid('Tapos na ang deal na pinili mo.', 'The deal that you chose has ended.');
  }
  if (merchant !== supplier.id) {
    throw notPaid(`Hindi para sa ${supplier.name} ang deal.`, `The deal isn't for ${supplier.name}.`);
  }
  // `goods` is a sum in pesos, after discounts on products but before those on the order. Reaching
  // the target exactly is enough.
  if (goods < target_value) {
    throw notPaid(`Kulang pa para sa ${deal.name}.`, `The order isn't large enough for ${deal.name}.`);
  }
  if (usesOf(world, store, id) >= Number(deal.per_store_limit)) {
    throw notPaid(`Nagamit mo na ang ${deal.name}.`, `You have already used ${deal.name}.`);
  }
  return deal;
};

/** What promotions of orders take off the goods of one supplier, never more than these, and the deals that it uses up. */
export const dealsFor = (world: World, store: Store, basket: Basket, named: readonly string[]) => {
  const { offGoods, offOrder } = cartRuleSavings(world, store, basket);
  const left = toCentavo(amountOf(basket.goods) - offGoods);
  // Empty ids are dropped. One refused deal throws, so no savings are returned at all.
  const deals = named.filter(Boolean).map((id) => chosenDeal(world, store, basket, id, left));
  const offByDeals = deals
    .filter(({ promo_type }) => promo_type === PromoType.DISCOUNT)
    .map((one) => reward(one, left));
  // If 300 is left and the deals and order rules come to 350, only 300 is taken off. A deal that
  // isn't a discount saves nothing here but is still listed as used.
  return {
    savings: toCentavo(offGoods + Math.min(left, sum([...offByDeals, offOrder]))),
    deals: deals.map(({ id }) => id),
  };
};
