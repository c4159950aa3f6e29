import type { CartProductEntry, CartTotals } from '@/contract/records/cart';
import type { VoucherRecord } from '@/contract/records/voucher';

/** One supplier's goods, as a `MerchantOrderPayload` has them. */
export interface DealCart
  extends Pick<CartTotals, 'amount' | 'categoryIdsWithBundleItems' | 'productIdsWithBundleItems'> {
  productList: readonly CartProductEntry[];
  /** Less the discounts of products and cart rules, without fees: `amountNoShippingFee` of a `CartData`. */
  amount: number;
}

/** The vouchers from which a deal is chosen, as the state holds them. */
export interface HeldVouchers {
  skuAndTocVouchers: readonly VoucherRecord[];
  tocCheckoutVouchers: readonly VoucherRecord[];
  activeTOCCheckoutVoucher: VoucherRecord | null;
}

interface Deal {
  /** '' while the owner has chosen none, '-1' for no deal at all, or the id of a promotion. */
  choice: string;
  merchantId: string;
  cart: DealCart;
  vouchers: HeldVouchers;
}

/** The one deal that an order has from a supplier, with what it is worth there. Whoever shows or sends one asks here. */
export const chosenDeal = (_: Deal): VoucherRecord | undefined => undefined;
