import type { PaymentMethod } from '@/contract/payments';
import type { JsonText, Numeric } from './values';

export interface ParcelItem {
  __typename?: string;
  product_id?: string;
  name?: string;
  quantity?: number;
  amount?: { value?: string; __typename?: string };
  meta?: JsonText;
  bundle_id?: string;
  bundleProducts?: ParcelItem[];
}

/** A fee or discount of a payment. `value` is the rate, and `amount` is the result in pesos. */
interface PaymentCharge {
  type?: string;
  value?: Numeric;
  amount?: Numeric;
  adjusted_amount?: Numeric;
}

export interface ParcelPayment {
  method?: PaymentMethod;
  /** The amount when the order was placed. If it changes later, `adjusted_amount` has the new one. */
  amount?: Numeric;
  adjusted_amount?: Numeric;
  fee?: PaymentCharge;
  discount?: PaymentCharge;
}

/** The part of an order that one merchant delivers. */
export interface ParcelRecord {
  __typename?: string;
  id?: string;
  /** The merchant's own number for the parcel. It is empty while the parcel is pending. */
  reference_id?: string;
  merchant_id?: string;
  status?: string;
  status_reason?: string;
  status_description?: string;
  reject_reason?: string;
  requested_delivery_date?: string;
  delivery_date?: string;
  cancellation_date?: string;
  delivery_charges?: Numeric;
  priority_fee?: number;
  total?: Numeric;
  created_at?: string;
  updated_at?: string;
  /** An `OrderMeta`. */
  meta?: JsonText;
  items?: ParcelItem[];
  payment?: ParcelPayment;
}

/** A bundle that the owner has ordered. The app offered this bundle because another product was in the cart. */
export interface CashbackBundle {
  id: string;
  bundleName: string;
  bundleProducts: readonly { id: string; quantity: number; name: string }[];
}

/** More data about an order or one of its parcels. */
export interface OrderMeta {
  /** The app's own id for the purchase. */
  reference?: string;
  /** The total that the owner agreed to pay. It includes payments on delivery, but not the fee of a card. */
  confirmed_total?: number;
  merchantName?: string;
  points_to_use?: Numeric;
  credits_to_use?: Numeric;
  /** Pesos that deals and cart rules take off the price of the order. */
  total_order_cart_promo_discount?: Numeric;
  /** The same for each supplier of the order, by the supplier's id. The app writes it when it places the order. */
  savings?: Readonly<Record<string, number>>;
  /** Coins that come back after the delivery. */
  rebate?: Numeric;
  ows_cashback_bundles?: readonly CashbackBundle[];
}

export interface OrderRecord {
  id?: string;
  /** An `OrderMeta`. */
  meta?: JsonText;
  status?: string;
  created_at?: string;
  requested_delivery_date?: string;
  /** True if the owner has rated the order. `isPositive` is true if the rating was good. */
  isAnswered?: boolean;
  isPositive?: boolean;
  parcels?: ParcelRecord[];
}

/** The ids of a card payment at the payment service. */
export interface CardPaymentIds {
  payment_id: string;
  payment_order_id: string;
  provider_source_id: string;
  payment_request_id: string;
}

export interface NewOrderItem {
  merchant_id: string;
  product_id: string;
  quantity: number;
  amount: { value: number };
  name: string;
  cashback_bundle?: { rebate_value: number };
}

export interface NewOrderPayment extends Partial<CardPaymentIds> {
  merchant_id: string;
  amount: number;
  method: PaymentMethod;
  merchant_profile_id?: number;
  credit_service_option_id?: string;
}

/** The request that places an order. */
export interface NewOrder {
  requested_delivery_dates: readonly { merchant_id: string; delivery_date: string }[];
  payments: readonly NewOrderPayment[];
  items: readonly NewOrderItem[];
  /** `mp_promotion_ids` has the ids of coupons, and `promotion_ids` has the ids of other promotions. */
  promotions: readonly {
    merchant_id: string;
    promotion_ids: readonly string[];
    mp_promotion_ids: readonly string[];
  }[];
  priorityFee: number;
  /** An `OrderMeta`. */
  meta: JsonText;
  /** The id of the draft order that the card payment has created. */
  order_id?: string;
}

/** The order service's answer to a new order. */
export interface PlacedOrder {
  id: string;
  /** Earlier orders that suppliers deliver together with this one. */
  merge_with?: readonly { merchant_id?: string; reference_id?: string }[];
  store_id?: string;
  status?: string;
  requested_delivery_date?: string;
  /** An `OrderMeta`. */
  meta?: JsonText;
  parcels?: readonly {
    parcelId: string;
    merchant_id?: string;
    status?: string;
    meta?: JsonText;
    items?: readonly {
      productId?: string;
      quantity?: number;
      meta?: JsonText;
      name?: string;
      amount?: { value?: string };
    }[];
  }[];
}

export interface DeliveryDate {
  __typename?: string;
  /** For example "Dec 24, 2026". */
  date: string;
  /** The weekday. */
  day?: string;
  status?: string;
  /** True if the store already gets a delivery on that date. */
  with_existing_order?: boolean;
  selected?: boolean;

  // Added by the app
  /** True for the only date that can have an extra fee. `priorityFee` is the fee in pesos. */
  isPriorityDate?: boolean;
  priorityFee?: number;
  isNextDay?: boolean;
  /** For example "Thursday, Dec 24". */
  formattedDate?: string;
  /** 1 for the first date in the list, 2 for the next one. */
  position?: number;
  textColor?: string;
  /** The speed of delivery, if the owner can choose one. At most one of these three fields is set. */
  isPriorityOption?: boolean;
  isGuaranteedOption?: boolean;
  isFlexibleOption?: boolean;
}

export interface CancellationReason {
  id: string;
  message: string;
}

/** The texts, icons and colours for the state of an order. */
export interface OrderStatusDisplay {
  name?: string;
  sort?: number;
  icon?: string;
  largeImage?: string;
  iconBGColor?: string;
  nameColor?: string;
  orderStatusIcon?: string;
  orderStatusIconBG?: string;
  mainDetailsIcon?: string;
}

/** One installment of a purchase with store credit. */
export interface LedraInstallment {
  id?: number;
  label?: string;
  title?: string;
  date?: string;
  amount?: string;
}
