import { CRPCriterias, CRPMetric, CRPRuleOperator, CRPRulesOperatorValue } from '@/contract/promotions';
import type { CartProductEntry } from '@/contract/records/cart';
import type { BundleItem, ProductRecord } from '@/contract/records/product';
import type { CrpRuleProgress, VoucherRecord } from '@/contract/records/voucher';
import { getDiscountedPrice, roundNumberToTwoDecimals } from '@/core/values/money';
import { sum, toNumber } from '@/core/values/numbers';
import { isItemUptradeBundle } from '@/goods/rules/cart/lines/uptrade';
import { isLive } from '@/goods/rules/deals/isLive';
import { isTOCCRPVoucher } from '@/goods/rules/deals/kinds';
import { sortVouchers } from '@/goods/rules/deals/sorting';

type Vouchers = readonly VoucherRecord[];

interface Goods {
  productList: readonly CartProductEntry[];
}

/** A product, or a product in a bundle, as the cart rules count it. */
interface ProductRow extends Pick<ProductRecord, 'mother_product_id' | 'fmcg_category_id' | 'fmcg_brand_id'> {
  quantity: number;
  amount: number;
}

const rowOf = (product: ProductRecord | BundleItem, quantity: number, priced = quantity): ProductRow => {
  const { mother_product_id, fmcg_category_id, fmcg_brand_id, price } = product;
  const discounted = getDiscountedPrice(price, 'discountRate' in product ? product.discountRate : 0);
  const amount = roundNumberToTwoDecimals((discounted || toNumber(price)) * priced);
  return { mother_product_id, fmcg_category_id, fmcg_brand_id, quantity, amount };
};

/**
 * The goods of a cart. Rules for whole orders count the products in a bundle. Other rules count a bundle as one
 * product.
 */
const mapProductsListFunc = ({ productList, isTOCCrp = false }: Goods & { isTOCCrp?: boolean }): ProductRow[] =>
  productList.flatMap(({ productInfo, quantity }) =>
    isTOCCrp && productInfo.bundleProducts?.length
      ? productInfo.bundleProducts.map((item) => {
          const pieces = quantity * toNumber(item.quantity);
          // In a cashback bundle, the price of an item is for all its pieces.
          return rowOf(item, pieces, isItemUptradeBundle(productInfo) ? quantity : pieces);
        })
      : rowOf(productInfo, quantity),
  );

type RuleIds = NonNullable<CrpRuleProgress['ids']>;

/** The progress of a rule, in percent. A rule without a target needs only one matching product. */
const progressOf = ({ metric = '', rule_operator }: VoucherRecord, ids: RuleIds) => {
  const field = CRPMetric[metric];
  const reached = ids.map((id) => (field ? id[field] : 0));
  // With `OR`, all products, categories or brands of the rule share one target. Otherwise each has its own target.
  const isTogether = rule_operator === CRPRuleOperator.OR;
  const target = isTogether ? (ids.at(-1)?.target_value ?? 0) : sum(ids.map(({ target_value }) => target_value));
  if (target <= 0) return sum(reached) > 0 ? 100 : 0;
  const counted = isTogether ? reached : reached.map((value, index) => Math.min(value, ids[index]?.target_value ?? 0));
  return Math.min(100, (sum(counted) / target) * 100);
};

/** The cart's progress for each rule of one promotion. Vouchers with the same `rule_id` belong to the same rule. */
const crpCartVoucherDetails = ({ rules, cartData }: { rules: Vouchers; cartData: Goods }): CrpRuleProgress[] => {
  const rows = mapProductsListFunc({ ...cartData, isTOCCrp: rules.every(isTOCCRPVoucher) });
  const progress = new Map<string, CrpRuleProgress>();
  for (const rule of rules) {
    if (!rule.rule_id) continue;
    const field = CRPCriterias[rule.criteria ?? ''];
    const id = String(rule.motherProductId ?? '');
    const matching = rows.filter((row) => field && String(row[field] ?? '') === id);
    const ids = [
      ...(progress.get(rule.rule_id)?.ids ?? []),
      {
        id,
        target_value: toNumber(rule.target_value),
        quantity: sum(matching.map(({ quantity }) => quantity)),
        amount: sum(matching.map(({ amount }) => amount)),
      },
    ];
    const { rule_id, rule_description, rule_progress_bar, rules_operator, rule_operator, metric } = rule;
    progress.set(rule_id, {
      rule_id,
      rule_description,
      rule_progress_bar,
      rules_operator,
      rule_operator,
      rule_redirection_link: rule.rule_redirection_link,
      metric,
      ids,
      progress: progressOf(rule, ids),
    });
  }
  return [...progress.values()];
};

const isMet = (operator: string | null | undefined, rules: readonly CrpRuleProgress[]) => {
  const isFull = ({ progress = 0 }: CrpRuleProgress) => progress >= 100;
  if (operator === CRPRulesOperatorValue.AND) return rules.length > 0 && rules.every(isFull);
  return operator === CRPRulesOperatorValue.OR && rules.some(isFull);
};

/** One entry for each cart rule promotion that is valid now, with the progress of the cart. */
export const groupCRPVouchers = (vouchers: Vouchers = [], cartData: Goods): VoucherRecord[] => {
  const promotions = new Map<unknown, VoucherRecord[]>();
  for (const voucher of vouchers) {
    if (!isLive(voucher)) continue;
    const known = promotions.get(voucher.promotion_id);
    if (known) known.push(voucher);
    else promotions.set(voucher.promotion_id, [voucher]);
  }
  const entries = [...promotions.values()].flatMap((rules) => {
    const crpRules = crpCartVoucherDetails({ rules, cartData });
    const voucherAppliedStatus = isMet(rules[0]?.rules_operator, crpRules) ? 2 : 0;
    return rules.slice(0, 1).map((entry): VoucherRecord => ({ ...entry, crpRules, voucherAppliedStatus }));
  });
  return sortVouchers(entries);
};
