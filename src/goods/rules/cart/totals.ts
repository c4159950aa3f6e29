import { cartBonusRecoItems } from '@/contract/catalog';
import type { CartAmounts, CartProductEntry, CartRewards, IdMap } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import { isEmpty } from '@/core/values/isEmpty';
import { roundNumberToTwoDecimals } from '@/core/values/money';
import { sum, toNumber } from '@/core/values/numbers';
import { computeRebates } from '@/goods/rules/deals/rebates';

type Entries = readonly CartProductEntry[];

const idMap = (ids: readonly (string | undefined)[]): IdMap => {
  const map: Record<string, string> = {};
  for (const id of ids) if (id && !isEmpty(id)) map[id] = id;
  return map;
};

/** Calculates the figures of each list of lines only once, because several callers ask for the same list. */
const once = <Figures>(workOut: (entries: Entries) => Figures) => {
  const known = new WeakMap<Entries, Figures>();
  return (entries: Entries): Figures => {
    const figures = known.get(entries) ?? workOut(entries);
    known.set(entries, figures);
    return figures;
  };
};

/** The product of a line, or the products in its bundle. */
const goodsOf = (product: ProductRecord) => (product.bundleProducts?.length ? product.bundleProducts : product);

export const productListTotalAmount = once((entries): CartAmounts => {
  const products = entries.map(({ productInfo }) => productInfo);
  const goods = products.flatMap(goodsOf);
  return {
    amount: sum(entries.map(({ amount }) => amount)),
    originalAmount: sum(entries.map(({ quantity, productInfo }) => quantity * toNumber(productInfo.price))),
    quantity: sum(entries.map(({ quantity }) => quantity)),
    category_id: idMap(products.map(({ fmcg_category_id }) => fmcg_category_id)),
    sub_category_id: idMap(products.map(({ fmcg_sub_category_id }) => fmcg_sub_category_id)),
    brand_id: idMap(products.map(({ fmcg_brand_id }) => fmcg_brand_id)),
    product_id: idMap(products.map(({ id }) => id)),
    categoryIdsWithBundleItems: idMap(goods.map(({ fmcg_category_id }) => fmcg_category_id)),
    productIdsWithBundleItems: idMap(goods.map(({ id }) => id)),
  };
});

/** A cart rule takes off a percentage of the full price, but never more than the line costs. */
const ruleDiscount = ({ quantity, amount, productInfo: { price, discountFromCRP } }: CartProductEntry) =>
  Math.min(toNumber(amount), roundNumberToTwoDecimals((quantity * toNumber(price) * toNumber(discountFromCRP)) / 100));

const lineRewards = (entry: CartProductEntry): CartRewards => {
  const { quantity, amount, productInfo } = entry;
  const { rebate, regRebate, promoRebate, totalRebateFromCrp } = computeRebates({ ...productInfo, quantity });
  const discountAvailed = Math.max(0, quantity * toNumber(productInfo.price) - toNumber(amount));
  const crpDiscount = ruleDiscount(entry);
  return { rebate, regRebate, promoRebate, discountAvailed, crpDiscount, crpRebate: totalRebateFromCrp };
};

const known = new WeakMap<CartProductEntry, CartRewards>();

/**
 * Calculates the rewards of each line only once. If a line changes, it becomes a new object, so its rewards are
 * calculated again.
 */
const knownRewards = (entry: CartProductEntry) => {
  const rewards = known.get(entry) ?? lineRewards(entry);
  known.set(entry, rewards);
  return rewards;
};

/** What the owner saves and earns with cart lines. */
export const productListTotalPoint = once((entries): CartRewards => {
  const rewards = entries.map(knownRewards);
  const total = (field: keyof CartRewards) => sum(rewards.map((line) => line[field]));
  return {
    rebate: total('rebate'),
    regRebate: total('regRebate'),
    promoRebate: total('promoRebate'),
    discountAvailed: total('discountAvailed'),
    crpDiscount: total('crpDiscount'),
    crpRebate: total('crpRebate'),
  };
});

const countsForBonus = ({ product_template_id }: ProductRecord) =>
  (cartBonusRecoItems as readonly unknown[]).includes(product_template_id);

/** The amount of a supplier's lines that counts towards the cart bonus. Larger packs of a product count, too. */
export const cartBonusItemsTotalSum = (entries: Entries, products: readonly ProductRecord[], merchantId: string) => {
  const packs = new Set(products.filter(countsForBonus).flatMap(({ wholesale_items }) => wholesale_items ?? []));
  return sum(
    entries
      .filter(({ merchant_id }) => merchant_id === merchantId)
      .filter(({ productInfo }) => countsForBonus(productInfo) || packs.has(productInfo.id))
      .map(({ amount }) => amount),
  );
};

/** The amount of cart lines after the discounts of cart rules, before any deal or fee. */
export const netAmount = (entries: Entries) =>
  sum([productListTotalAmount(entries).amount, -productListTotalPoint(entries).crpDiscount]);
