import type { Numeric } from './values';

/** How many pesos the store, or one of its customers, can still get from promos. */
export interface RedemptionLimit {
  isLimitReached?: boolean;
  /** The pesos that are left. */
  remainingLimit?: Numeric;
}

/** How many pesos the store can still get for promo codes of other companies. */
export interface ExternalPromoLimit {
  isReached?: boolean;
  remainingLimit?: Numeric;
}

/** A coupon of a customer. */
export interface ClubCoupon {
  id: string;
  name?: string;
  status?: string;
  code?: string;
  /** The customer's discount, in pesos. */
  rebate_amount?: Numeric;
  /** Despite its name, this is the title for the store owner, not for the customer. */
  suki_title?: string;
  thumbnail?: string;
  end_at?: string;
}

/** A coupon that a new customer will get. */
interface CouponOfSet extends ClubCoupon {
  title?: string;
  subtitle?: string;
  suki_subtitle?: string;
  start_at?: string;
  discount?: Numeric;
  max_to_reward?: Numeric;
  max_to_redeem?: Numeric;
  type?: string;
  category_id?: string;
  product_id?: string;
  product_type?: string;
  partner?: string;
}

/** The coupons that invited customers get. */
export interface CouponSet {
  id: string;
  name?: string;
  type?: string;
  coupons?: readonly CouponOfSet[];
  start_at?: string;
  end_at?: string;
  created_at?: string;
  updated_at?: string;
}

export interface CouponRedemption {
  mobile_number: string;
  /** Always empty, because a coupon needs no passcode. */
  passcode: string;
  coupon_ids: readonly string[];
}

export interface CouponRedeemed {
  suki_id?: string;
  /** Pesos that the store gets. */
  amount_earned?: number;
  redeemed_at?: string;
}

interface PromoPayload {
  name?: string;
  title?: string;
  start_at?: string;
  end_at?: string;
  thumbnail_url?: string;
  amount_disbursed?: Numeric;
}

/** A promo code that the scanner has looked up. The owner still has to confirm it. */
export interface PromoVoucher {
  id?: string;
  promo_code?: string;
  promo?: {
    id?: string;
    name?: string;
    merchant?: string;
    code?: string;
    title?: string;
    product_quantity?: number;
    thumbnail_url?: string;
    start_at?: string;
    end_at?: string;
    type?: string;
    status?: string;
  } | null;
  code?: string;
  store_id?: string;
  status?: string;
  redeemed_at?: string;
  payload?: PromoPayload | null;
  amount_disbursed?: Numeric;
}

export interface PromoRedeemed {
  promo_code?: string;
  amount_disbursed?: Numeric;
  code?: string;
  store_id?: string;
  status?: string;
  redeemed_at?: string;
  transaction_id?: string;
  payload?: PromoPayload | null;
}

export interface ClaimedReward {
  claimed_at?: string;
  coupon?: { code?: string; claimed_at?: string } | null;
}

/** A reward that the store can claim. */
export interface StoreReward {
  id: Numeric;
  isActive?: boolean;
  description?: string;
  /** The company that gives the reward. */
  provider?: string;
  claimedReward?: ClaimedReward | null;
}
