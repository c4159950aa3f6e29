import type { PaymentOptionId } from '@/contract/payments';
import type { MerchantRecord } from './merchant';
import type { CardPaymentIds, DeliveryDate } from './order';
import type { ProductRecord } from './product';
import type { VoucherRecord } from './voucher';

export interface CartProductEntry {
  quantity: number;
  /** Pesos for all units, after the discount. */
  amount: number;
  productInfo: ProductRecord;
  merchant_id: string;
  /** The time when the product was first added: milliseconds since 1970, as text. */
  addedAt: string;
  cart_item_birth: string;
  fromCashbackBundle: boolean;
  isDiscoveryItem?: boolean;
}

/** Products in the cart, by their ids. */
export type CartEntries = Readonly<Record<string, CartProductEntry>>;

/** A delivery date that is reserved for the cart for a limited time. */
export interface DeliveryReservation {
  merchantID: string;
  reservedDeliveryDate: DeliveryDate;
  /** Milliseconds since 1970, as text. */
  startTime: string;
  endTime: string;
}

/** A supplier, with its products in the cart. */
export interface CartListMerchant extends MerchantRecord {
  productList: readonly CartProductEntry[];
}

/** Ids in a cart, without duplicates. Each id is both the key and the value. */
export type IdMap = Readonly<Record<string, string>>;

interface CartIds {
  category_id: IdMap;
  sub_category_id: IdMap;
  brand_id: IdMap;
  product_id: IdMap;
  /** The next two fields include the products in bundles. */
  categoryIdsWithBundleItems: IdMap;
  productIdsWithBundleItems: IdMap;
}

/** Totals for a list of products in the cart. The amounts are in pesos. */
export interface CartAmounts extends CartIds {
  /** The price after the discounts of products, but before the discounts of cart rules. */
  amount: number;
  originalAmount: number;
  quantity: number;
}

/** The discounts and coins for a list of products in the cart, in pesos. */
export interface CartRewards {
  /**
   * All coins that the store gets back. `regRebate` are the regular coins, and `promoRebate` are the coins from
   * promotions.
   */
  rebate: number;
  regRebate: number;
  promoRebate: number;
  discountAvailed: number;
  crpDiscount: number;
  crpRebate: number;
}

export interface CartTotals extends CartAmounts, CartRewards {}

/** The figures of one supplier's cart, or of the whole cart. */
export interface CartData extends CartIds {
  productList: readonly CartProductEntry[];
  /** Always the products of the whole cart, even if the other figures are for one supplier. */
  objProductList: Readonly<Record<string, CartProductEntry>>;
  cart_merchants_ids: readonly string[];
  quantity: number;
  /** `amountNoShippingFee`, plus the delivery fee if the supplier delivers the goods. */
  amount: number;
  /** The price of the goods after the discounts of products and cart rules. */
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
  /** True if the app's maker delivers the goods. */
  isZentaro?: boolean;
  areSKUsMetMinOrderQty: boolean;
  cartBonusAmount: number;
  merchantReservedDeliveryDate: DeliveryReservation | null;
}

/** The order from one supplier, with its goods, delivery date and payment. */
export interface MerchantOrderPayload extends MerchantRecord, CartTotals {
  merchant_id: string;
  productList: readonly CartProductEntry[];
  /** True if the supplier's order is part of this checkout. */
  isSelected: boolean;
  /** The price of the goods after the discounts of products and cart rules, but before deals and fees. */
  amount: number;
  /** `selected` marks the chosen date. */
  deliveryDates: readonly DeliveryDate[];
  /** The fee for a delivery on the chosen date. */
  deliveryFee: number;
  payment_option_id: PaymentOptionId;
  points_to_use: number;
  credits_to_use: number;
  /** The fee for the store credit. `credits_to_use` doesn't include it. */
  creditFee: number;
  credit_service_option_id: string;
  /** The installment that the owner pays to the rider on delivery. */
  dueOnDelivery: number;
  /** The deal that the owner chose: its id, '-1' for no deal, or '' if nothing is chosen yet. */
  promotion_id: string;
  /** The deal that the order gets. */
  selectedTOCVoucher?: VoucherRecord;
  appliedTOCCRPVouchers: readonly VoucherRecord[];
  paymentPromosUsed?: readonly string[];
  additionalPayments?: CardPaymentIds;
}
