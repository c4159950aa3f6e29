import type { Numeric } from './values';

export interface MerchantBanner {
  url?: string;
  link?: string;
}

/** A supplier. Links to online shops are listed with them and carry only names, image and address. */
export interface MerchantRecord {
  id: string;
  name?: string;
  code?: string;
  description?: string;
  /** An address, or a packaged image. */
  image?: string | number;
  /** Name and image of its tile among the categories. */
  substitute_name?: string;
  substitute_image?: string;
  /** Pesos of goods from which delivery is free; the least that can be ordered is `allowed_checkout_amount`. */
  minimum_order?: Numeric;
  shipping_fee?: Numeric;
  shipping_fee_always_on?: boolean;
  shipping_fee_name?: string;
  /** The least cart that can be checked out; else `minimum_order`. */
  allowed_checkout_amount?: number;
  earliest_delivery_day?: string;
  /** Lower ones first, missing ones last. */
  ranking?: number | null;
  enable_featured_list?: boolean;
  fulfillmentType?: string;
  banners?: string | MerchantBanner[];
  /** The line of store credit that can pay its orders. */
  credit_service_key?: string;
  /** A page that opens in place of its products. */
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
  /** Missing where none could be had. */
  earliest_delivery_date?: string;
}
