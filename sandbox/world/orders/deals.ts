import { ORDER_STATUSES } from '@/contract/orders';
import { CRPCriterias, Metrics, PromoType, RebateType, RuleType } from '@/contract/promotions';
import type { PromotionRecord, PromotionRewards, PromotionRule } from '@/contract/records/voucher';
import { ownMerchant } from '@/contract/settings';
import { notPaid } from '../../service';
import { isPartnerEdition } from '../../settings';
import type { Merchant } from '../catalog/merchants';
import { isRunning, lineAmount } from '../catalog/prices';
import { type Product, productsOf } from '../catalog/products';
import { promotionsOf } from '../catalog/promotions';
import { downToCentavo, sum, toCentavo } from '../money';
import { rulesOf } from '../payments/paymentProfiles';
import { ownDealsOf } from '../rewards/ownDeals';
import type { Store } from '../store';
import type { World } from '../world';
import { cartOf } from './carts';
import { largeOrderCoins } from './goals';
import { type Goods, lineCoins, outsideBundle } from './lineCoins';
import { ordersOf } from './orders';

const rewardsOf = ({ rewards }: PromotionRecord): PromotionRewards => JSON.parse(rewards || '{}');
const kindOf = (promotion: PromotionRecord) => rulesOf(promotion)[0]?.rule_type;

const criterionOf = ({ mother_product_id, meta }: Product, criterion = '') => {
  const { category_id, brand_id } = JSON.parse(String(meta || '{}'));
  const ids = { mother_product_id, fmcg_category_id: category_id, fmcg_brand_id: brand_id };
  return String(ids[CRPCriterias[criterion] ?? 'mother_product_id'] ?? '');
};

/**
 * With "OR", the sum of all goods that the rule names must reach the target. Otherwise each of these goods must reach
 * its own target.
 */
const isRuleMet = (rule: PromotionRule, goods: readonly Goods[]) => {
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

/**
 * The goods that stay in the store's cart, because their suppliers aren't in this order. They also count for cart rules
 * that reward only certain products.
 */
const restOfCart = (world: World, store: Store, ordered: readonly string[]): Goods[] =>
  cartOf(world, store).flatMap(({ merchant_id, product_template_id, quantity }) => {
    if (ordered.includes(merchant_id)) return [];
    const packs = productsOf(world).flatMap((product) => [product, ...product.wholesale]);
    const pack = packs.find(
      (one) => one.merchant_id === merchant_id && one.product_template_id === product_template_id,
    );
    return pack ? { pack, quantity, amount: lineAmount(world, pack, quantity) } : [];
  });

const reward = (promotion: PromotionRecord, amount: number, round = toCentavo) => {
  const { rebate_type, rebate_value, max_discount } = promotion;
  const value = Number(rebate_value);
  const full = rebate_type === RebateType.ABSOLUTE ? value : round((amount * value) / 100);
  return Number(max_discount) > 0 ? Math.min(full, Number(max_discount)) : full;
};

const amountOf = (goods: readonly Goods[]) => sum(goods.map(({ amount }) => amount));

interface Basket {
  supplier: Merchant;
  goods: Goods[];
  /** All goods of the order, including those from other suppliers. */
  ordered: Goods[];
}

const isDiscount = ({ promo_type }: PromotionRecord) => promo_type === PromoType.DISCOUNT;

/**
 * What the cart rules give for the goods of one supplier in an order. `lines` has the discount and the coins for each
 * product. `onOrder` has the rules that apply to all these goods together.
 */
const cartRulesFor = (world: World, store: Store, { supplier, goods, ordered }: Basket) => {
  // Cart rules exist only for goods that the app's maker delivers, and not in partners' editions of the app.
  const rules =
    supplier.fulfillment_type === ownMerchant.code && !isPartnerEdition(world)
      ? promotionsOf(world).filter((one) => kindOf(one) === RuleType.CRITERIA_REWARD_PROMO && isRunning(world, one))
      : [];
  const single = (line: Goods) => outsideBundle(world, line);
  const all = [
    ...ordered.map(single),
    ...restOfCart(world, store, [...new Set(ordered.map(({ pack }) => pack.merchant_id))]),
  ];
  const isForOrder = (one: PromotionRecord) => !rewardsOf(one).applicable_ids?.length;
  const onProducts = rules.filter((one) => !isForOrder(one) && isCartRuleMet(one, all));
  const lines = goods.map(single).map((line) => {
    const { pack, quantity, amount } = line;
    const own = onProducts.filter((one) => {
      const { applicable_ids = [], metric } = rewardsOf(one);
      return applicable_ids.includes(criterionOf(pack, metric));
    });
    const percentages = own.filter((one) => isDiscount(one) && one.rebate_type === RebateType.PERCENTAGE);
    const rate = sum(percentages.map(({ rebate_value }) => Number(rebate_value)));
    const coins = sum(own.filter((one) => !isDiscount(one)).map((one) => reward(one, amount)));
    return {
      off: Math.min(amount, toCentavo((quantity * pack.price * rate) / 100)),
      coins: lineCoins(world, line, coins),
    };
  });
  return { lines, onOrder: rules.filter((one) => isForOrder(one) && isCartRuleMet(one, goods)) };
};

const usesOf = (world: World, store: Store, id: string) =>
  ordersOf(world, store)
    .flatMap(({ parcels }) => parcels)
    .filter(({ status, deals }) => status !== ORDER_STATUSES.CANCELLED && deals.includes(id)).length;

/** True if the store has used the promotion as often as it is allowed to. */
export const isUsedUp = (world: World, store: Store, { id, per_store_limit }: PromotionRecord) =>
  usesOf(world, store, id) >= Number(per_store_limit);

const ofCarts: unknown[] = [RuleType.TOTAL_ORDER_CART, RuleType.TOTAL_ORDER_CART_CHECKOUT];

/** The deal that the owner has chosen. Refuses the order if the deal has ended or the goods aren't enough for it. */
const chosenDeal = (world: World, store: Store, { supplier }: Basket, id: string, goods: number) => {
  const deal = [...promotionsOf(world), ...ownDealsOf(world, store)].find((one) => one.id === id);
  const [{ rule_type, merchant, target_value = 0 } = {} as PromotionRule] = deal ? rulesOf(deal) : [];
  if (!deal || !ofCarts.includes(rule_type) || !isRunning(world, deal)) {
    throw notPaid('Tapos na ang deal na pinili mo.', 'The deal that you chose has ended.');
  }
  // If a deal names no supplier, it is for all goods that the app's maker delivers.
  if (merchant ? merchant !== supplier.id : supplier.fulfillment_type !== ownMerchant.code) {
    throw notPaid(`Hindi para sa ${supplier.name} ang deal.`, `The deal isn't for ${supplier.name}.`);
  }
  if (goods < target_value) {
    throw notPaid(`Kulang pa para sa ${deal.name}.`, `The order isn't large enough for ${deal.name}.`);
  }
  if (isUsedUp(world, store, deal)) {
    throw notPaid(`Nagamit mo na ang ${deal.name}.`, `You have already used ${deal.name}.`);
  }
  return deal;
};

/**
 * What all promotions together give for the goods of one supplier in an order. `savings` are pesos off. `deals` are the
 * ids of the chosen deals. The store gets the `coins` when the order is delivered.
 */
export const dealsFor = (world: World, store: Store, basket: Basket, named: readonly string[]) => {
  const { lines, onOrder } = cartRulesFor(world, store, basket);
  const offGoods = sum(lines.map(({ off }) => off));
  const left = toCentavo(amountOf(basket.goods) - offGoods);
  const deals = named.filter(Boolean).map((id) => chosenDeal(world, store, basket, id, left));
  // The coins of each promotion are rounded down before they are added up.
  const rewards = (some: PromotionRecord[]) =>
    some.map((one) => reward(one, left, isDiscount(one) ? toCentavo : downToCentavo));
  const holding = [...deals, ...onOrder];
  const coins = [...lines.map((line) => line.coins), ...rewards(holding.filter((one) => !isDiscount(one)))];
  return {
    savings: toCentavo(offGoods + Math.min(left, sum(rewards(holding.filter(isDiscount))))),
    deals: deals.map(({ id }) => id),
    coins: downToCentavo(
      coins.reduce((total, one) => total + one, largeOrderCoins(world, store, basket.supplier.id, basket.goods, left)),
    ),
  };
};
