import { Metrics } from '@/contract/promotions';
import type { CartProductEntry, CartTotals } from '@/contract/records/cart';
import type { MerchantRecord } from '@/contract/records/merchant';
import type { ProductRecord } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { toNumber } from '@/core/values/numbers';
import { isZentaroFulFillment } from '@/goods/rules/merchants/merchantHelpers';
import { computeTOCRebates } from './computeTOCRebates';
import { groupCRPVouchers } from './evaluation/cartRules';
import { isLive } from './isLive';
import { isTOCCheckoutVoucher, isTOCCRPVoucher, isTOCVoucher, isVoucherApplied } from './kinds';
import { sortTOCVouchers } from './sorting';

/** One supplier's goods, with the same fields as in a `MerchantOrderPayload`. */
export interface DealCart
  extends Pick<CartTotals, 'amount' | 'categoryIdsWithBundleItems' | 'productIdsWithBundleItems'>,
    Pick<MerchantRecord, 'fulfillmentType'> {
  productList: readonly CartProductEntry[];
  /** The price of the goods after discounts, without fees. `CartData` calls it `amountNoShippingFee`. */
  amount: number;
}

/** The vouchers in the app's state, from which a deal is chosen. */
export interface HeldVouchers {
  skuAndTocVouchers: readonly VoucherRecord[];
  tocCheckoutVouchers: readonly VoucherRecord[];
  activeTOCCheckoutVoucher: VoucherRecord | null;
  crpVouchers: readonly VoucherRecord[];
  /** The products that count towards the cart bonus. */
  bonusProducts?: readonly ProductRecord[];
}

interface Deal {
  /** The id of a promotion, '-1' if the owner wants no deal, or '' if the owner hasn't chosen yet. */
  choice: string;
  merchantId: string;
  cart: DealCart;
  vouchers: HeldVouchers;
}

/**
 * The cart's progress towards a voucher's target, in pesos, products or categories. Targets in pieces aren't for whole
 * carts, so their progress is 0.
 */
export const cartProgressFor = (cart: Omit<DealCart, 'productList'>, voucher: VoucherRecord) => {
  const { metric } = voucher;
  // The target of a checkout voucher is always in pesos, so the service may leave out the metric.
  if (metric === Metrics.ORDER_VALUE || isTOCCheckoutVoucher(voucher)) return cart.amount;
  if (metric === Metrics.SKU_COUNT) return Object.keys(cart.productIdsWithBundleItems).length;
  return metric === Metrics.CATEGORY_COUNT ? Object.keys(cart.categoryIdsWithBundleItems).length : 0;
};

/** A deal without a supplier is valid for all suppliers whose goods the app's maker delivers. */
export const isForSupplier = (
  { merchant_id }: VoucherRecord,
  supplier: Pick<MerchantRecord, 'id' | 'fulfillmentType'>,
) => (merchant_id ? String(merchant_id) === String(supplier.id) : isZentaroFulFillment(supplier));

const isTimeLeft = ({ promoTimer }: VoucherRecord, now = Date.now()) =>
  !promoTimer || (promoTimer.startTime <= now && now <= promoTimer.endTime);

const withWorth = (voucher: VoucherRecord, amount: number): VoucherRecord => ({
  ...voucher,
  ...computeTOCRebates({ voucherAppliedStatus: 2, amount, promo: voucher }),
  voucherAppliedStatus: 2,
});

/**
 * The deal that a supplier's order gets, with the amount of its reward. All code that shows or sends a deal must use
 * this function.
 */
export const chosenDeal = ({ choice, merchantId, cart, vouchers }: Deal): VoucherRecord | undefined => {
  if (choice === '-1' || cart.amount <= 0) return undefined;
  const { skuAndTocVouchers, activeTOCCheckoutVoucher: offered } = vouchers;
  const isEarned = (voucher: VoucherRecord) =>
    isForSupplier(voucher, { ...cart, id: merchantId }) &&
    isLive(voucher) &&
    cartProgressFor(cart, voucher) >= toNumber(voucher.target_value);

  const running = offered && isTimeLeft(offered) ? [offered] : [];
  const earned = [...running, ...sortTOCVouchers(skuAndTocVouchers.filter(isTOCVoucher))].filter(isEarned);
  const deal = earned.find(({ promotion_id }) => promotion_id === choice) ?? earned[0];
  return deal && withWorth(deal, cart.amount);
};

/**
 * The cart rules whose targets a supplier's order has reached. Only rules for whole orders count. The order gets their
 * rewards in addition to the reward of its deal.
 */
export const metOrderRules = (cart: DealCart, { crpVouchers }: Pick<HeldVouchers, 'crpVouchers'>): VoucherRecord[] =>
  isZentaroFulFillment(cart)
    ? groupCRPVouchers(crpVouchers.filter(isTOCCRPVoucher), cart)
        .filter(isVoucherApplied)
        .map((rule) => withWorth(rule, cart.amount))
    : [];
