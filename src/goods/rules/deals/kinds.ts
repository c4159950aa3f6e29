import { listCouponParams, PromoType, RebateType, RuleType, VoucherSource } from '@/contract/promotions';
import type { AppliedCrpPromo, VoucherRecord } from '@/contract/records/voucher';
import { isEmpty } from '@/core/values/isEmpty';
import { toNumber } from '@/core/values/numbers';
import { uuidRegex } from '@/core/values/textHelpers';
import { toBoolean } from '@/core/values/typeTests';

// The product rules of the catalog ask these, too: this file imports no other feature.

type Voucher = Partial<VoucherRecord> | null | undefined;

const gives =
  (...types: readonly string[]) =>
  (voucher: Voucher) =>
    types.includes(voucher?.promo_type ?? '');
const holdsFor = (ruleType: string) => (voucher: Voucher) => voucher?.rule_type === ruleType;

// What it gives
export const isDiscountVoucher = gives(PromoType.DISCOUNT);
export const isRebateVoucher = gives(PromoType.DYNAMIC_REBATE);
export const isSponsoredVoucher = gives(PromoType.SPONSORED_PRODUCT);
/** It gives nothing: it takes its product out of the lists. */
export const isHideVoucher = gives(PromoType.HIDE);
/** Its product is gone altogether. Where nothing is said of that, it still shows, as out of stock. */
export const isProductGone = (voucher: Voucher) =>
  isHideVoucher(voucher) && voucher?.show_sku !== undefined && !toBoolean(voucher.show_sku);
export const isAbsoluteRebate = (rebateType: unknown) => rebateType === RebateType.ABSOLUTE;
/** -1 stands for no limit. */
export const isMaxDiscountSet = (maxDiscount: unknown) => toNumber(maxDiscount) > 0;

// What it holds for
export const isSKUVoucher = holdsFor(RuleType.PRODUCT);
/** The whole cart of a supplier. */
export const isTOCVoucher = holdsFor(RuleType.TOTAL_ORDER_CART);
/** The same, offered for a while once the cart has grown or aged. */
export const isTOCCheckoutVoucher = holdsFor(RuleType.TOTAL_ORDER_CART_CHECKOUT);
export const isPaymentOptionsVoucher = holdsFor(RuleType.PAYMENT_OPTION);
/** A cart rule: its reward asks for certain products, categories or brands in the cart. */
export const isCRPVoucher = holdsFor(RuleType.CRITERIA_REWARD_PROMO);
/** The reward of the rule is for the whole order, not for some of its products. */
export const isTOCCRPVoucher = (voucher: Voucher) => isCRPVoucher(voucher) && isEmpty(voucher?.applicable_ids);
export const isRegularCRPVoucher = (voucher: Voucher) => isCRPVoucher(voucher) && !isTOCCRPVoucher(voucher);

export const isTOCRebatePromo = (voucher: Voucher) => isTOCVoucher(voucher) && isRebateVoucher(voucher);
export const isTOCDiscountPromo = (voucher: Voucher) => isTOCVoucher(voucher) && isDiscountVoucher(voucher);
export const isTOCCheckoutRebatePromo = (voucher: Voucher) => isTOCCheckoutVoucher(voucher) && isRebateVoucher(voucher);
export const isTOCCheckoutDiscountPromo = (voucher: Voucher) =>
  isTOCCheckoutVoucher(voucher) && isDiscountVoucher(voucher);
/** An owner may choose it for an order, which carries one of these. */
export const allowTOCVoucher = (voucher: Voucher) => isTOCVoucher(voucher) || isTOCCheckoutVoucher(voucher);

// Where it can be used
export const isPromoFlowFMCG = ({ promo }: { promo: Voucher }) => promo?.flow === listCouponParams.fmcg;
export const isPromoFlowOutboundPayments = ({ promo }: { promo: Voucher }) =>
  promo?.flow === listCouponParams.outbound_payments;
export const isTalonOneEServCoupon = (flow: VoucherRecord['flow']) => flow?.includes(listCouponParams.eserv) ?? false;

/** Coupons have such an id; the order service's own promotions have numbers. */
export const isUUID = (id: unknown) => uuidRegex.test(String(id));

// How it stands
export const isVoucherApplied = (voucher: Voucher) => voucher?.voucherAppliedStatus === 2;
/** One of the cart rules that hold for a product is worth something there. */
export const isPotentialPromoApplied = (promos?: readonly AppliedCrpPromo[] | null) =>
  promos?.some((promo) => !isHideVoucher(promo) && toNumber(promo.rebate_value) > 0) ?? false;

// The list that shows it
const mainPages: readonly string[] = [
  VoucherSource.HOME,
  VoucherSource.MERCHANT_SELECTION,
  VoucherSource.E_SERVICES,
  VoucherSource.EKAL_MISSIONS,
  VoucherSource.NON_EKAL_MISSIONS,
];
export const isMainPageSource = (source?: string) => mainPages.includes(source ?? '');
export const isBuyCustomListSource = (source?: string) => source === VoucherSource.BUY_CUSTOM_LIST;
