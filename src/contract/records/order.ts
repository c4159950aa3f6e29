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
export interface PaymentCharge {
  type?: string;
  value?: Numeric;
  amount?: Numeric;
  adjusted_amount?: Numeric;
}

export interface ParcelPayment {
  method?: string;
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
  meta?: JsonText;
  items?: ParcelItem[];
  payment?: ParcelPayment;
}

export interface OrderRecord {
  id?: string;
  meta?: JsonText;
  status?: string;
  created_at?: string;
  requested_delivery_date?: string;
  /** The owner has said how the order went, and that it went well. */
  isAnswered?: boolean;
  isPositive?: boolean;
  parcels?: ParcelRecord[];
}

export interface DeliveryDate {
  __typename?: string;
  date: string;
  day?: string;
  status?: string;
  /** The store already gets something on that date. */
  with_existing_order?: boolean;
  selected?: boolean;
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
