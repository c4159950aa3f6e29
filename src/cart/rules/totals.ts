import { cartBonusRecoItems } from '@/contract/catalog';
import type { CartAmounts, CartProductEntry, CartRewards, IdMap } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import { isEmpty } from '@/core/values/isEmpty';
import { roundNumberToTwoDecimals } from '@/core/values/money';
import { sum, toNumber } from '@/core/values/numbers';
import { computeRebates } from '@/vouchers/rules/rebates';

type Entries = readonly CartProductEntry[];

const idMap = (ids: readonly (string | undefined)[]): IdMap =>
  Object.fromEntries(ids.filter((id): id is string => !isEmpty(id)).map((id) => [id, id]));

/** What a line holds: the product, or the products of a bundle. */
const goodsOf = ({ bundleProducts, ...product }: ProductRecord) =>
  bundleProducts?.length ? bundleProducts : [product];

/** What lines of the cart come to. */
export const productListTotalAmount = (entries: Entries): CartAmounts => {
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
};

/** Cart rules take a percentage of the full price, to the centavo, and never more than the line comes to. */
const ruleDiscount = ({ quantity, amount, productInfo: { price, discountFromCRP } }: CartProductEntry) =>
  Math.min(toNumber(amount), roundNumberToTwoDecimals((quantity * toNumber(price) * toNumber(discountFromCRP)) / 100));

/** What lines of the cart save and earn. */
export const productListTotalPoint = (entries: Entries): CartRewards => {
  const rebates = entries.map(({ quantity, productInfo }) => computeRebates({ ...productInfo, quantity }));
  return {
    rebate: sum(rebates.map(({ rebate }) => rebate)),
    regRebate: sum(rebates.map(({ regRebate }) => regRebate)),
    promoRebate: sum(rebates.map(({ promoRebate }) => promoRebate)),
    discountAvailed: sum(
      entries.map(({ quantity, amount, productInfo }) =>
        Math.max(0, quantity * toNumber(productInfo.price) - toNumber(amount)),
      ),
    ),
    crpDiscount: sum(entries.map(ruleDiscount)),
    crpRebate: sum(rebates.map(({ totalRebateFromCrp }) => totalRebateFromCrp)),
  };
};

const countsForBonus = ({ product_template_id }: ProductRecord) =>
  (cartBonusRecoItems as readonly unknown[]).includes(product_template_id);

/** What a supplier's lines bring towards the cart bonus; a larger pack of a product that counts does so, too. */
export const cartBonusItemsTotalSum = (entries: Entries, products: readonly ProductRecord[], merchantId: string) => {
  const packs = new Set(products.filter(countsForBonus).flatMap(({ wholesale_items }) => wholesale_items ?? []));
  return sum(
    entries
      .filter(({ merchant_id }) => merchant_id === merchantId)
      .filter(({ productInfo }) => countsForBonus(productInfo) || packs.has(productInfo.id))
      .map(({ amount }) => amount),
  );
};

/** What lines come to after the discounts of cart rules, before any deal or fee. */
export const netAmount = (entries: Entries) =>
  sum([productListTotalAmount(entries).amount, -productListTotalPoint(entries).crpDiscount]);
