import type { Numeric } from './values';

export interface MerchantBanner {
  url?: string;
  link?: string;
}

/** A supplier, or a link to an online shop. A link has only names, an image and a URL. */
export interface MerchantRecord {
  id: string;
  name?: string;
  code?: string;
  description?: string;
  /** A URL, or an image that is part of the app. */
  image?: string | number;
  /** The name on the supplier's tile in the list of categories. `substitute_image` is the image on that tile. */
  substitute_name?: string;
  substitute_image?: string;
  /** Delivery is free if the goods cost at least this much, in pesos. */
  minimum_order?: Numeric;
  shipping_fee?: Numeric;
  shipping_fee_always_on?: boolean;
  shipping_fee_name?: string;
  /** The smallest cart that can be ordered, in pesos. If it is missing, `minimum_order` is used. */
  allowed_checkout_amount?: number;
  earliest_delivery_day?: string;
  /** The position in the list: lower numbers come first. Suppliers without a number come last. */
  ranking?: number | null;
  enable_featured_list?: boolean;
  fulfillmentType?: string;
  banners?: string | MerchantBanner[];
  /** The key of the credit line with which the store can pay this supplier. */
  credit_service_key?: string;
  /** The URL of a page that opens in place of the supplier's products. */
  user_link?: string;
  with_existing_order?: boolean;
  is_default?: boolean | number;
  redirect_url?: string;
  is_first_time?: 'YES' | 'NO';
  isZentaro?: boolean;
  useImageAsIs?: boolean;
  genericIcon?: string;
}

export interface EarliestDeliveryDate {
  merchant_id: string;
  earliest_delivery_date?: string;
}
