import type { JsonText, Numeric } from './values';

/** The settings with which the app offers a voucher for an early checkout. */
export interface CheckoutPromoSettings {
  with_timer?: boolean;
  /** Hours and minutes, such as "1:30". */
  timer_duration?: string;
  redirection_link?: string;
  banner?: { banner_text?: string };
  next_action_nudge?: { headline?: string; body_text?: string };
  promo_modal?: {
    modal_type?: string;
    headline?: string;
    body_text?: string;
    checkout_modal_banner_image?: string;
    with_urgency_text?: boolean;
    urgency_text?: string;
    question?: string;
    answers?: readonly { text?: string }[];
  };
}

/** Fields that promotions and vouchers both have. */
interface Campaign {
  name?: string;
  description?: string;
  promo_type?: string;
  /** One of `RebateType`. */
  rebate_type?: string;
  rebate_value?: Numeric;
  /** UTC times, written without a time zone. */
  display_start_time?: string;
  display_end_time?: string;
  price_start_time?: string;
  price_end_time?: string;
  status?: string;
  campaign_status?: string;
  is_deleted?: Numeric;
  /** The app shows a promotion as a voucher only if this code is set. */
  voucher_code?: string;
  voucher_value?: string;
  voucher_description?: string;
  voucher_details?: string;
  voucher_image?: string;
  voucher_banner_image?: string;
  redirection_link?: string;
  per_store_limit?: Numeric;
  supplier_id?: string;
  max_budget?: Numeric;
  created_by?: string;
  created_at?: string;
  updated_at?: string;
  /**
   * Only for promotions of the type `HIDE`. If this is false or 0, the product isn't shown. Otherwise, it is shown as
   * out of stock.
   */
  show_sku?: Numeric | boolean;
  /** The most pesos that the promotion can give. If it is -1 or missing, there is no limit. */
  max_discount?: Numeric;
  max_value?: Numeric;
  fmcg_meta?: CheckoutPromoSettings | null;
  cart_age?: number | null;
  cart_value?: number | null;
  flow?: string | string[];
  provider_source_id?: string | null;
  payment_profile_id?: string | null;
  adapter_coupon_code?: string | null;
}

/** One element of a promotion's `rules`. */
export interface PromotionRule {
  /**
   * The ids of the products, brands or other things that the rule applies to. If `ids` has entries, `id` is ignored.
   */
  id?: string[];
  ids?: string[];
  merchant?: Numeric;
  rule_type?: string;
  metric?: string;
  target_value?: number;
  criteria?: string;
  operator?: string;
  operator_condition?: Record<string, number>;
  description?: string;
  progress_label?: string;
  redirection_link?: string;
}

export interface PromotionRewards {
  applicable_ids?: string[];
  rules_operator?: string;
  metric?: string;
  rebate_value?: Numeric;
  max_discount?: Numeric;
}

/** A promotion as the server sends it. */
export interface PromotionRecord extends Campaign {
  id: string;
  rules?: JsonText;
  rewards?: JsonText;
  modelType?: string;
}

export interface PromoTimer {
  /** The `timer_duration` of the promotion. */
  duration: string;
  /** Milliseconds since 1970. */
  startTime: number;
  endTime: number;
}

/** The cart's progress towards the target of one promotion rule. */
export interface CrpRuleProgress {
  rule_id?: string | null;
  rule_description?: string | null;
  rule_progress_bar?: string | null;
  rules_operator?: string | null;
  rule_operator?: string | null;
  rule_redirection_link?: string | null;
  metric?: string;
  ids?: { id: string; target_value: number; quantity: number; amount: number }[];
  /** 0 to 100. */
  progress?: number;
}

/** A voucher from a promotion. If the promotion applies to several things, it becomes several vouchers. */
export interface VoucherRecord extends Campaign {
  id: string;
  promotion_id?: string;
  /** The product family to which the voucher applies. It is -1 if the voucher applies to a whole cart. */
  motherProductId?: Numeric;
  merchant_id?: string;
  rule_type?: string;
  metric?: string;
  target_value?: Numeric;
  criteria?: string | null;
  applicable_ids?: string;
  rule_id?: string | null;
  rule_operator?: string | null;
  rules_operator?: string | null;
  rule_description?: string | null;
  rule_progress_bar?: string | null;
  rule_redirection_link?: string | null;
  reward_metric?: string | null;
  promoTimer?: PromoTimer | null;
  /** True for a coupon for an e-service. Such a coupon doesn't depend on the cart. */
  is_talon_one_coupon?: boolean;

  // Calculated for a cart or a product
  /** One of `VOUCHER_APPLIED_STATUS_VALUE`. */
  voucherAppliedStatus?: 0 | 1 | 2;
  voucherStatusDetails?: string;
  progress?: number;
  potentialRebate?: Numeric;
  nearestQty?: number;
  nearestQuantity?: number;
  sort?: Numeric;
  totalDiscountFromPromo?: number;
  totalRebateFromPromo?: number;
  totalWalletPayments?: number;
  crpRules?: CrpRuleProgress[];
  isSelected?: boolean;
  isMission?: boolean;
  promoDetails?: string;
  rebate?: number;
  targetValue?: number;
  price?: number;
  promoValue?: Numeric;
  formula?: string;
  hasTargetValue?: string | boolean;
  discountRate?: number;
  title?: string;
  type?: string;
  showSubHeading?: boolean;
}

/** A promotion that applies to a product. The record is empty if there is none. */
export type PromotionData = Partial<VoucherRecord>;

/** A cart rule that lowers the price of a product in the cart or gives coins for it. */
export interface AppliedCrpPromo extends Partial<VoucherRecord> {
  /** The percentage by which the cart rule lowers the product's price. */
  discount?: number;
}
