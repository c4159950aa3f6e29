import { listCouponParams, PromoType, RebateType, RuleType, VoucherSource } from '@/contract/promotions';
import type { AppliedCrpPromo, VoucherRecord } from '@/contract/records/voucher';
import { isEmpty } from '@/core/values/isEmpty';
import { toNumber } from '@/core/values/numbers';
import { uuidRegex } from '@/core/values/textHelpers';
import { toBoolean } from '@/core/values/typeTests';

// Don't import other features here, because the price rules use this file and also run outside the app.

type Voucher = Partial<VoucherRecord> | null | undefined;

const gives =
  (...types: readonly string[]) =>
  (voucher: Voucher) =>
    types.includes(voucher?.promo_type ?? '');
const holdsFor = (ruleType: string) => (voucher: Voucher) => voucher?.rule_type === ruleType;

// The next functions check what a voucher gives.
export const isDiscountVoucher = gives(PromoType.DISCOUNT);
export const isRebateVoucher = gives(PromoType.DYNAMIC_REBATE);
export const isSponsoredVoucher = gives(PromoType.SPONSORED_PRODUCT);
/** True if the voucher stops the sale of its product instead of giving a reward. */
export const isHideVoucher = gives(PromoType.HIDE);
/**
 * True if a voucher removes its product from the lists. Other "hide" vouchers only mark the product as out of stock.
 */
export const isProductGone = (voucher: Voucher) =>
  isHideVoucher(voucher) && voucher?.show_sku !== undefined && !toBoolean(voucher.show_sku);
export const isAbsoluteRebate = (rebateType: unknown) => rebateType === RebateType.ABSOLUTE;
/** Returns false for -1, which means that the discount has no limit. */
export const isMaxDiscountSet = (maxDiscount: unknown) => toNumber(maxDiscount) > 0;

// The next functions check what a voucher applies to, for example one product or the whole cart.
export const isSKUVoucher = holdsFor(RuleType.PRODUCT);
/** A voucher for a supplier's whole cart. */
export const isTOCVoucher = holdsFor(RuleType.TOTAL_ORDER_CART);
/** A voucher for a supplier's whole cart. The cart must reach a certain amount, and be a certain number of days old. */
export const isTOCCheckoutVoucher = holdsFor(RuleType.TOTAL_ORDER_CART_CHECKOUT);
export const isPaymentOptionsVoucher = holdsFor(RuleType.PAYMENT_OPTION);
/** A cart rule. It gives its reward if certain products, categories or brands are in the cart. */
export const isCRPVoucher = holdsFor(RuleType.CRITERIA_REWARD_PROMO);
/** True for a cart rule with a reward for the whole order, not only for some of its products. */
export const isTOCCRPVoucher = (voucher: Voucher) => isCRPVoucher(voucher) && isEmpty(voucher?.applicable_ids);
export const isRegularCRPVoucher = (voucher: Voucher) => isCRPVoucher(voucher) && !isTOCCRPVoucher(voucher);

export const isTOCRebatePromo = (voucher: Voucher) => isTOCVoucher(voucher) && isRebateVoucher(voucher);
export const isTOCDiscountPromo = (voucher: Voucher) => isTOCVoucher(voucher) && isDiscountVoucher(voucher);
export const isTOCCheckoutRebatePromo = (voucher: Voucher) => isTOCCheckoutVoucher(voucher) && isRebateVoucher(voucher);
export const isTOCCheckoutDiscountPromo = (voucher: Voucher) =>
  isTOCCheckoutVoucher(voucher) && isDiscountVoucher(voucher);
/** True if the owner can choose the voucher for an order. An order has only one such voucher. */
export const allowTOCVoucher = (voucher: Voucher) => isTOCVoucher(voucher) || isTOCCheckoutVoucher(voucher);

// The next functions check where a voucher can be used.
export const isPromoFlowFMCG = ({ promo }: { promo: Voucher }) => promo?.flow?.includes(listCouponParams.fmcg) ?? false;
export const isPromoFlowOutboundPayments = ({ promo }: { promo: Voucher }) =>
  promo?.flow?.includes(listCouponParams.outbound_payments) ?? false;
export const isTalonOneEServCoupon = (flow: VoucherRecord['flow']) => flow?.includes(listCouponParams.eserv) ?? false;

/** Coupons have UUIDs as ids. The order service's own promotions have numbers. */
export const isUUID = (id: unknown) => uuidRegex.test(String(id));

/** True if the voucher is fully earned. */
export const isVoucherApplied = (voucher: Voucher) => voucher?.voucherAppliedStatus === 2;
/** True if one of a product's cart rules gives a reward. */
export const isPotentialPromoApplied = (promos?: readonly AppliedCrpPromo[] | null) =>
  promos?.some((promo) => !isHideVoucher(promo) && toNumber(promo.rebate_value) > 0) ?? false;

// The main pages that show vouchers.
const mainPages: readonly string[] = [
  VoucherSource.HOME,
  VoucherSource.MERCHANT_SELECTION,
  VoucherSource.E_SERVICES,
  VoucherSource.EKAL_MISSIONS,
  VoucherSource.NON_EKAL_MISSIONS,
];
export const isMainPageSource = (source?: string) => mainPages.includes(source ?? '');
export const isBuyCustomListSource = (source?: string) => source === VoucherSource.BUY_CUSTOM_LIST;
