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

/** A fee or discount of a payment: its rate, and what it came to. */
interface PaymentCharge {
  type?: string;
  value?: Numeric;
  amount?: Numeric;
  adjusted_amount?: Numeric;
}

export interface ParcelPayment {
  method?: PaymentMethod;
  /** At placement; `adjusted_amount` after a later change. */
  amount?: Numeric;
  adjusted_amount?: Numeric;
  fee?: PaymentCharge;
  discount?: PaymentCharge;
}

/** What one merchant delivers of an order. */
export interface ParcelRecord {
  __typename?: string;
  id?: string;
  /** The merchant's own number; empty while the parcel is pending. */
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

/** A bundle that was ordered because of a product in the cart. */
export interface CashbackBundle {
  id: string;
  bundleName: string;
  bundleProducts: readonly { id: string; quantity: number; name: string }[];
}

/** What else an order, or one of its parcels, tells of itself. */
export interface OrderMeta {
  /** The app's own name for the purchase. */
  reference?: string;
  /** What its owner has agreed to pay for all of it, with what is paid on delivery, but without a card's own fee. */
  confirmed_total?: number;
  merchantName?: string;
  points_to_use?: Numeric;
  credits_to_use?: Numeric;
  /** What deals and cart rules take off. */
  total_order_cart_promo_discount?: Numeric;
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
  /** The owner has said how the order went, and that it went well. */
  isAnswered?: boolean;
  isPositive?: boolean;
  parcels?: ParcelRecord[];
}

/** The ids under which a payment by card is known to the payment service. */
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

/** What the order service is asked for. */
export interface NewOrder {
  requested_delivery_dates: readonly { merchant_id: string; delivery_date: string }[];
  payments: readonly NewOrderPayment[];
  items: readonly NewOrderItem[];
  /** Ids of coupons stand in `mp_promotion_ids`. */
  promotions: readonly {
    merchant_id: string;
    promotion_ids: readonly string[];
    mp_promotion_ids: readonly string[];
  }[];
  priorityFee: number;
  /** An `OrderMeta`. */
  meta: JsonText;
  /** The draft that a payment by card has made. */
  order_id?: string;
}

/** How the order service answers it. */
export interface PlacedOrder {
  id: string;
  /** Earlier orders with which suppliers deliver it. */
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
  /** As "Dec 24, 2026". */
  date: string;
  /** The weekday. */
  day?: string;
  status?: string;
  /** The store already gets something on that date. */
  with_existing_order?: boolean;
  selected?: boolean;

  // Worked out by the app
  /** The one date that may cost a fee of its own, in pesos. */
  isPriorityDate?: boolean;
  priorityFee?: number;
  isNextDay?: boolean;
  /** As "Thursday, Dec 24". */
  formattedDate?: string;
  /** Its place in the list, from 1. */
  position?: number;
  textColor?: string;
  /** At most one of these is set, on dates that are offered by how soon they are. */
  isPriorityOption?: boolean;
  isGuaranteedOption?: boolean;
  isFlexibleOption?: boolean;
}

export interface CancellationReason {
  id: string;
  message: string;
}

/** How the state of an order is shown. */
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

/** One part of a purchase that is paid back in parts. */
export interface LedraInstallment {
  id?: number;
  label?: string;
  title?: string;
  date?: string;
  amount?: string;
}
