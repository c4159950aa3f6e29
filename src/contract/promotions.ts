/**
 * The `promotionType` of a purchase that began with a promotion for customers. The owner doesn't choose a product,
 * because the promotion already sets it.
 */
export const PROMO_TYPE_SUKI = 'SUKI';

export const PromoType = {
  DISCOUNT: 'DISCOUNT',
  /** Gives coins after the delivery. */
  DYNAMIC_REBATE: 'DYNAMIC_REBATE',
  SPONSORED_PRODUCT: 'SPONSORED_PRODUCT',
  /** Hides products, or shows them as out of stock. */
  HIDE: 'HIDE',
} as const;

export const RebateType = { PERCENTAGE: 'PERCENTAGE', ABSOLUTE: 'ABSOLUTE' } as const;

/** The things that a promotion can apply to. */
export const RuleType = {
  PRODUCT: 'product',
  TOTAL_ORDER_CART: 'total_order_cart',
  TOTAL_ORDER_CART_CHECKOUT: 'total_order_cart_checkout',
  CRITERIA_REWARD_PROMO: 'criteria_reward_promo',
  PAYMENT_OPTION: 'payment_option',
} as const;

/** The figures for which a promotion can set a target. */
export const Metrics = {
  ORDER_VALUE: 'order_value',
  ORDER_QUANTITY: 'order_quantity',
  ITEM_QUANTITY: 'item_quantity',
  SKU_COUNT: 'sku_count',
  CATEGORY_COUNT: 'category_count',
} as const;

export const VOUCHER_STATUS = { ACTIVE: 'ACTIVE', INACTIVE: 'INACTIVE' } as const;
export const VOUCHER_APPLIED_STATUS_VALUE = { NOT_COMPLETE: 0, PARTIAL_COMPLETE: 1, COMPLETE: 2 } as const;

/** How the rules of one promotion are joined. With AND, the cart must meet all of them. */
export const CRPRulesOperatorValue = { AND: 'AND', OR: 'OR' } as const;
/**
 * One rule can name several products, brands or categories. With OR, they count together towards one target. With AND,
 * each of them has its own target.
 */
export const CRPRuleOperator = { OR: 'OR', AND: 'AND' } as const;
/** For each criterion of a rule, the product field that is compared. */
export const CRPCriterias: Readonly<Record<string, 'mother_product_id' | 'fmcg_category_id' | 'fmcg_brand_id'>> = {
  mother_product: 'mother_product_id',
  product: 'mother_product_id',
  category: 'fmcg_category_id',
  brand: 'fmcg_brand_id',
};
/** For each metric of a rule: whether the app adds up the prices or the quantities of the goods in the cart. */
export const CRPMetric: Readonly<Record<string, 'amount' | 'quantity'>> = {
  [Metrics.ORDER_VALUE]: 'amount',
  [Metrics.ORDER_QUANTITY]: 'quantity',
};

/** The parts of the business in which a coupon can be used. */
export const listCouponParams = {
  fmcg: 'fmcg',
  outbound_payments: 'outbound_payments',
  eserv: 'eserv',
  ordering: 'ordering',
} as const;

/** The parts of the app that show vouchers. */
export const VoucherSource = {
  HOME: 'home',
  NEAREST: 'nearest',
  ALL: 'all',
  DETAILS: 'details',
  PRODUCT: 'product',
  PRODUCT_CATALOG: 'product_catalog',
  CART: 'cart',
  NO_CART: 'no_cart',
  MERCHANT_SELECTION: 'merchant_selection',
  BUY_LANDING_PAGE: 'buy_landing_page',
  BUY_CUSTOM_LIST: 'buy_custom_list',
  MY_LOYALTY_STATUS: 'my_loyalty_status',
  E_SERVICES: 'e_services',
  EKAL_MISSIONS: 'ekal_missions',
  NON_EKAL_MISSIONS: 'non_ekal_missions',
} as const;

export const VOUCHER_TAB_KEYS = {
  ALL: 'all',
  VUDARUR: 'vudarur',
  DURIDU: 'duridu',
  MY_MISSIONS: 'my_missions',
} as const;

export const allVouchers = { dripQuestions: 'drip_questions' } as const;
export const TOC_CHECKOUT_PROMO = { QUESTIONNAIRE_MODAL_TYPE: 'toc_checkout_promo' } as const;

// Missions
export const MissionStatus = { COMPLETED: 'COMPLETED' } as const;
export const MISSION_TYPES = { EServices: 'e_services' } as const;
/** The app groups missions by status. Each group has this index in the list of groups. */
export const MissionSortTypes = {
  COMING_SOON_INDEX: 0,
  ACTIVE_INDEX: 1,
  COMPLETED_INDEX: 2,
  FULLY_CLAIMED_INDEX: 3,
} as const;
