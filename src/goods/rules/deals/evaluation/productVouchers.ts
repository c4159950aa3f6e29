import { Metrics, VOUCHER_APPLIED_STATUS_VALUE } from '@/contract/promotions';
import type { ProductRecord, ProductVoucher } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { currencySign } from '@/core/settings/currency';
import { getRoundedPrice } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { isDiscountVoucher, isSKUVoucher, isVoucherApplied } from '@/goods/rules/deals/kinds';
import { getAmount } from '@/goods/rules/deals/lookUps';
import { sortVouchers } from '@/goods/rules/deals/sorting';
import { getProductPromos, promotionsByTarget } from '@/goods/rules/products/matchingPromotions';

const { COMPLETE, PARTIAL_COMPLETE, NOT_COMPLETE } = VOUCHER_APPLIED_STATUS_VALUE;

/** A pack with its chosen quantity, and one of its vouchers. */
export interface VoucherLine extends ProductRecord {
  voucher?: VoucherRecord;
}

/**
 * The valid vouchers of these products, with one line for each product and voucher. If no products are given, it
 * returns all valid product vouchers.
 */
export const getAssortedVouchers = ({
  products = [],
  skuAndTocVouchers = [],
}: {
  products?: readonly ProductRecord[];
  skuAndTocVouchers?: readonly VoucherRecord[];
}): VoucherLine[] | VoucherRecord[] => {
  const vouchers = skuAndTocVouchers.filter((voucher) => isSKUVoucher(voucher) && voucher.voucher_code);
  const running = promotionsByTarget(vouchers);
  if (!products.length) return [...running.values()].flat();
  return products.flatMap((product) =>
    getProductPromos(running, product).map((voucher): VoucherLine => ({ ...product, voucher })),
  );
};

const quantityOf = (product?: Partial<ProductRecord>) => toNumber(product?.quantity);

/** The price or the quantity of a line, depending on what the voucher counts. */
export const lineProgressFor = (product: Partial<ProductRecord> = {}, metric?: string) => {
  if (metric === Metrics.ORDER_VALUE) return getAmount({ product });
  return metric === Metrics.ORDER_QUANTITY ? quantityOf(product) : -1;
};

/** True if a line has earned its voucher. Discounts and vouchers without a target need only one piece. */
const isEarnedOn = (product: ProductRecord, voucher: VoucherRecord) => {
  const target = toNumber(voucher.target_value);
  if (isDiscountVoucher(voucher) || target <= 0) return quantityOf(product) > 0;
  return lineProgressFor(product, voucher.metric) >= target;
};

const kindOf = ({ is_single }: Partial<ProductRecord> = {}) => (toNumber(is_single) ? 'singles' : 'cases');

/** Says which pack has earned the voucher, and how much another pack still needs. */
const statusDetails = ({ metric, target_value }: VoucherRecord, met?: ProductRecord, missing?: ProductRecord) => {
  const target = toNumber(target_value);
  if (target <= 0) return '';
  const left = target - lineProgressFor(missing, metric);
  const remaining = metric === Metrics.ORDER_VALUE ? `${currencySign}${getRoundedPrice(left)}` : left;
  return `Applied for ${kindOf(met)}/${remaining} left for ${kindOf(missing)}`;
};

/** Makes the voucher's entry show this product, and its progress towards the voucher's target. */
const shownFor = (entry: ProductVoucher, product?: ProductRecord): ProductVoucher => ({
  ...entry,
  product,
  progress: lineProgressFor(product, entry.metric),
  nearestQty: quantityOf(product),
});

/**
 * Adds a pack to the entry of its voucher. If one pack has earned the voucher and another pack hasn't, the entry shows
 * how much the other pack still needs.
 */
const withLine = (entry: ProductVoucher, line: VoucherLine, isEarned: boolean): ProductVoucher => {
  const { product: shown, metric } = entry;
  if (isEarned === isVoucherApplied(entry)) {
    return lineProgressFor(shown, metric) < lineProgressFor(line, metric) ? shownFor(entry, line) : entry;
  }
  const [met, missing] = isEarned ? [line, shown] : [shown, line];
  return {
    ...shownFor(entry, missing),
    voucherAppliedStatus: PARTIAL_COMPLETE,
    voucherStatusDetails: statusDetails(entry, met, missing),
  };
};

/** Returns one entry for each voucher. If only some packs have earned the voucher, its entry is partly complete. */
export const groupVouchers = ({ products = [] }: { products?: readonly VoucherLine[] }): ProductVoucher[] => {
  const entries = new Map<unknown, ProductVoucher>();
  for (const { voucher, ...line } of products) {
    if (!voucher) continue;
    const isEarned = isEarnedOn(line, voucher);
    const known = entries.get(voucher.promotion_id);
    const entry = known
      ? withLine(known, line, isEarned)
      : {
          ...shownFor(voucher, line),
          voucherAppliedStatus: isEarned ? COMPLETE : NOT_COMPLETE,
          voucherStatusDetails: '',
        };
    const potentialRebate = Math.max(toNumber(known?.potentialRebate), toNumber(voucher.potentialRebate));
    entries.set(voucher.promotion_id, { ...entry, potentialRebate });
  }
  return sortVouchers([...entries.values()]);
};

/** One entry for each voucher of a single product. Packs that can't be ordered don't count. */
export const groupProductVouchers = ({ products = [] }: { products?: readonly VoucherLine[] }) =>
  groupVouchers({ products: products.filter(({ is_available }) => is_available) });

/** The vouchers for a screen without products. Each promotion is listed once, as not earned. */
export const groupSKUVouchers = (vouchers: readonly VoucherRecord[]): VoucherRecord[] => {
  const once = new Map(vouchers.map((voucher) => [voucher.promotion_id, voucher]));
  return sortVouchers([...once.values()].map((voucher) => ({ ...voucher, voucherAppliedStatus: NOT_COMPLETE })));
};
