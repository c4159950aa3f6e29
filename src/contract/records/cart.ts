import type { PaymentOptionId } from '@/contract/payments';
import type { MerchantRecord } from './merchant';
import type { CardPaymentIds, DeliveryDate } from './order';
import type { ProductRecord } from './product';
import type { VoucherRecord } from './voucher';

/** A product in the cart. */
export interface CartProductEntry {
  quantity: number;
  /** Pesos for all units, after the discount. */
  amount: number;
  productInfo: ProductRecord;
  merchant_id: string;
  /** When it was first added: milliseconds since 1970, as text. */
  addedAt: string;
  cart_item_birth: string;
  fromCashbackBundle: boolean;
  isDiscoveryItem?: boolean;
}

/** Products in the cart, by their ids. */
export type CartEntries = Readonly<Record<string, CartProductEntry>>;

/** A delivery date that is held for the cart for a while. */
export interface DeliveryReservation {
  merchantID: string;
  reservedDeliveryDate: DeliveryDate;
  /** Milliseconds since 1970, as text. */
  startTime: string;
  endTime: string;
}

/** A supplier with what the cart holds of it. */
export interface CartListMerchant extends MerchantRecord {
  productList: readonly CartProductEntry[];
}

/** Ids that occur in a cart, each once. */
export type IdMap = Readonly<Record<string, string>>;

interface CartIds {
  category_id: IdMap;
  sub_category_id: IdMap;
  brand_id: IdMap;
  product_id: IdMap;
  /** These two count what is in bundles, too. */
  categoryIdsWithBundleItems: IdMap;
  productIdsWithBundleItems: IdMap;
}

/** What lines of the cart come to, in pesos. */
export interface CartAmounts extends CartIds {
  /** After the discounts of products, before those of cart rules. */
  amount: number;
  originalAmount: number;
  quantity: number;
}

/** What lines of the cart save and earn, in pesos. */
export interface CartRewards {
  /** All coins that come back: `regRebate` are the regular ones, `promoRebate` those of promotions. */
  rebate: number;
  regRebate: number;
  promoRebate: number;
  discountAvailed: number;
  crpDiscount: number;
  crpRebate: number;
}

export interface CartTotals extends CartAmounts, CartRewards {}

/** The figures of one supplier's cart, or of the whole one. */
export interface CartData extends CartIds {
  productList: readonly CartProductEntry[];
  /** The whole cart, whatever was asked for. */
  objProductList: Readonly<Record<string, CartProductEntry>>;
  cart_merchants_ids: readonly string[];
  quantity: number;
  /** To pay: with the fee, unless the maker delivers. */
  amount: number;
  /** Goods less the discounts of products and cart rules. */
  amountNoShippingFee: number;
  originalAmount: number;
  rebate: number;
  regRebate: number;
  promoRebate: number;
  totalPromotionRebates: number;
  totalDiscountAvailed: number;
  crpDiscount: number;
  crpRebate: number;
  minimumOrder: number;
  shippingFee: number;
  /** The maker delivers it. */
  isZentaro?: boolean;
  areSKUsMetMinOrderQty: boolean;
  cartBonusAmount: number;
  merchantReservedDeliveryDate: DeliveryReservation | null;
}

/** One supplier's share of a checkout. */
export interface MerchantOrderPayload extends MerchantRecord, CartTotals {
  merchant_id: string;
  productList: readonly CartProductEntry[];
  /** It takes part in this checkout. */
  isSelected: boolean;
  /** Goods less the discounts of products and cart rules; no deal, no fee. */
  amount: number;
  /** `selected` marks the chosen one. */
  deliveryDates: readonly DeliveryDate[];
  /** For the chosen date. */
  deliveryFee: number;
  payment_option_id: PaymentOptionId;
  points_to_use: number;
  credits_to_use: number;
  /** What the credit costs, beside what it pays. */
  creditFee: number;
  credit_service_option_id: string;
  /** The part of a plan that the rider gets already. */
  dueOnDelivery: number;
  /** The owner's choice of a deal: '' for none yet, '-1' for no deal at all, or its id. */
  promotion_id: string;
  /** The deal that the order gets. */
  selectedTOCVoucher?: VoucherRecord;
  appliedTOCCRPVouchers: readonly VoucherRecord[];
  paymentPromosUsed?: readonly string[];
  additionalPayments?: CardPaymentIds;
}
