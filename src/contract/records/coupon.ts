import type { JsonText, Numeric } from './values';

/** A promotion from the coupon service. */
export interface CouponRecord {
  code?: string;
  /** "active" if the coupon can be offered. */
  state?: string;
  campaign?: string;
  description?: string;
  image?: string;
  section?: string;
  validUntil?: string;
  /** A `PromoType`. */
  rewardType?: string;
  flow?: string | string[];
  value?: string;
  details?: string;
  maximumDiscount?: Numeric;
  redirectionLink?: string;
  banner?: string;
  redemptionLimit?: Numeric | null;
  categories?: string | string[];
  /** A list of `PromotionRule`. */
  rules?: JsonText;
  /** A record whose field `promo_value` is the value of the coupon. */
  rewards?: JsonText;
  rebate_type?: string;
  start_time?: string;
  promotion_id?: string;
  /** A `CheckoutPromoSettings`. */
  fmcg_meta?: JsonText;
  voucher_code?: string;
  created_at?: string;
  updated_at?: string;
  payment_profile_id?: string | null;
  provider_source_id?: string | null;
}

/** The filters with which the app asks for coupons. Each list is optional. */
export interface CouponFilter {
  flow?: readonly string[];
  categories?: readonly string[];
  specificSKU?: readonly string[];
  merchant?: readonly string[];
}

/** A purchase to which a coupon is applied. */
export interface CouponCartItem {
  name: string;
  sku: string;
  quantity: number;
  price: number;
  category: string;
  attributes?: { TelcoProvider?: string; TelcoPlanType?: string };
}

export interface CouponEffect {
  effect?: string;
  discount?: Numeric | null;
  rebate?: Numeric | null;
  reward_type?: string;
  acceptCoupon?: boolean | null;
  rejectCoupon?: boolean | null;
  rejectCouponReason?: string | null;
}

export interface AppliedCoupons {
  sessionId?: string;
  couponsEffects?: readonly CouponEffect[];
  error?: string | null;
}
