import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ProductRecord, ServerProduct } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { keyValueStore } from '@/core/keyValueStore';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { read } from '@/core/state/store';
import { isSame } from '@/core/values/isSame';
import { parseJSONArrayString } from '@/core/values/json';
import { isVoucherApplied } from '@/goods/rules/deals/kinds';
import { isZentaroFulFillment } from '@/goods/rules/merchants/merchantHelpers';
import { type Circumstances, getPromosMergedToProducts } from '@/goods/rules/products/getPromosMergedToProducts';
import { preProcessProducts } from '@/goods/rules/products/preProcessProducts';
import { DataContext } from '@/goods/state/dataContext';
import { vouchersSlice } from '@/goods/state/vouchersSlice';

type Rewards = readonly Partial<VoucherRecord>[];

/** The part of a rule that prices depend on. The cart's progress is left out, because it changes with each press. */
const rewardOf = (rule: VoucherRecord): Partial<VoucherRecord> => {
  const { promotion_id, voucherAppliedStatus, reward_metric, applicable_ids } = rule;
  const { rebate_type, promo_type, rebate_value, voucher_code, rule_type } = rule;
  const reward = { rebate_type, promo_type, rebate_value, voucher_code, rule_type };
  return { promotion_id, voucherAppliedStatus, reward_metric, applicable_ids, ...reward };
};

let latest: { text: unknown; rewards: Rewards } = { text: '', rewards: [] };

/** The stored cart rules that the cart has met. The list stays the same object until these rules change. */
export const completedCartRules = (): Rewards => {
  const text = keyValueStore.get(storageKeys.CRP_VOUCHERS_COMPLETION_STATUS);
  if (text !== latest.text) {
    const met = parseJSONArrayString<VoucherRecord>(text).filter((rule) => rule.promotion_id && isVoucherApplied(rule));
    const rewards = met.map(rewardOf);
    latest = { text, rewards: isSame(rewards, latest.rewards) ? latest.rewards : rewards };
  }
  return latest.rewards;
};

/** The current data for `pricer`, which calculates prices and stock from this data and the promotions. */
export const currentCircumstances = (): Circumstances => {
  const makers = new Set(
    DataContext.get()
      .merchants.filter(isZentaroFulFillment)
      .map(({ id }) => String(id)),
  );
  return {
    crpPromosRewards: completedCartRules(),
    hasCartRules: (merchantId) => makers.has(String(merchantId)),
    bypassAvailability: isFlagEnabled(featureFlagKeys.IS_BYPASS_SKU_AVAILABILITY),
  };
};

interface Assortment {
  /** Products as the server sends them. */
  collection?: readonly ServerProduct[] | null;
  /** The vouchers for products. If they are missing, those in the app's state are used. */
  skuVouchers?: readonly VoucherRecord[];
  shouldSortProducts?: boolean;
  sortingFn?: (products: readonly ProductRecord[]) => ProductRecord[];
}

/** Changes products from the server into the form that lists, cards and the cart need, with current prices. */
export const getAssortedProducts = ({
  collection,
  skuVouchers = read(vouchersSlice.selectors.skuVouchers),
  shouldSortProducts = true,
  sortingFn,
}: Assortment): ProductRecord[] => {
  const products = getPromosMergedToProducts(preProcessProducts(collection), skuVouchers, currentCircumstances());
  return shouldSortProducts && sortingFn ? sortingFn(products) : products;
};
