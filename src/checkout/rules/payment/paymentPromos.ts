import { paymentTexts as texts } from '@/checkout/paymentTexts';
import type { PaymentProfile } from '@/contract/records/payment';
import type { VoucherRecord } from '@/contract/records/voucher';
import { appStrings } from '@/core/appStrings';
import { isEmpty } from '@/core/values/isEmpty';
import { getFormattedPesos, getRoundedPrice, roundNumberToTwoDecimals } from '@/core/values/money';
import { sum, toNumber } from '@/core/values/numbers';
import { computeTOCRebates } from '@/goods/rules/deals/computeTOCRebates';
import { isAbsoluteRebate, isDiscountVoucher, isRebateVoucher } from '@/goods/rules/deals/kinds';
import type { PaymentOption } from './orderPaymentConstants';
import {
  OUTBOUND_PAYMENT_OPTION_TYPE_TO_SOURCE_NAME,
  PAYMENT_OPTION_TYPE_TO_SOURCE_NAME,
} from './paymentServiceConstants';
import { isMerchantsPayment, isQRPayment } from './paymentTests';

type Promo = VoucherRecord | null | undefined;

// Finding the `PaymentProfile` for each way to pay

/** The largest amount that counts for a promotion. */
const mostCounted = (promo: Promo) => (toNumber(promo?.max_value) > 0 ? toNumber(promo?.max_value) : Infinity);

const isUsable = (promo: VoucherRecord, amount: number) =>
  toNumber(promo.target_value) <= amount && mostCounted(promo) >= amount;

/** A profile without a promotion can have '', "0", 0 or null as its `promo_id`. */
export const isDefaultProfile = ({ promo_id }: PaymentProfile) => isEmpty(promo_id) || promo_id === '0';

const newestFirst = (a: PaymentProfile, b: PaymentProfile) =>
  (b.paymentPromoOption?.created_at ?? '').localeCompare(a.paymentPromoOption?.created_at ?? '');

interface Binding {
  profileProviders: readonly PaymentProfile[];
  /** The current promotions for ways to pay. */
  paymentOptionsVouchers: readonly VoucherRecord[];
  toDisplayPayments: readonly PaymentOption[];
  serviceType?: string;
  totalAmount?: number;
}

/**
 * Adds a `PaymentProfile` to each way to pay. If the way to pay has valid promotions, it gets the profile of the newest
 * promotion. Otherwise, it gets the profile without a promotion.
 */
export const bindPaymentsToMerchantProfiles = ({
  profileProviders,
  paymentOptionsVouchers,
  toDisplayPayments,
  serviceType,
  totalAmount = 0,
}: Binding): PaymentOption[] => {
  const isStockOrder = isMerchantsPayment(serviceType);
  const promos = paymentOptionsVouchers.filter((promo) => isStockOrder || isUsable(promo, totalAmount));
  const profiles = profileProviders
    .map((profile) => ({
      ...profile,
      paymentPromoOption: promos.find(({ promotion_id }) => String(promotion_id) === String(profile.promo_id)) ?? null,
    }))
    .filter((profile) => isDefaultProfile(profile) || profile.paymentPromoOption)
    .sort(newestFirst);
  const sources = isStockOrder ? PAYMENT_OPTION_TYPE_TO_SOURCE_NAME : OUTBOUND_PAYMENT_OPTION_TYPE_TO_SOURCE_NAME;
  const sourceOf = ({ source, providerSource }: PaymentProfile) =>
    isQRPayment(serviceType) ? source?.code : providerSource?.source?.name;
  return toDisplayPayments.map((option) => {
    const name = sources[option.type];
    const own = profiles.filter((profile) => name && sourceOf(profile) === name);
    const defaultMerchantPaymentProfile = own.find(isDefaultProfile) ?? null;
    const merchantPaymentProfile = own.find((profile) => !isDefaultProfile(profile)) ?? defaultMerchantPaymentProfile;
    return { ...option, merchantPaymentProfile, defaultMerchantPaymentProfile };
  });
};

// The value of a promotion, and its texts

/** False for a promotion without a value. The owner shouldn't read "Get 0% off". */
const isWorthIt = (promo: Promo): promo is VoucherRecord => toNumber(promo?.rebate_value) > 0;

/** The discount or the cashback that a promotion gives for this amount. */
export const worthOf = (promo: Promo, amount: number) => {
  const counted = Math.min(amount, mostCounted(promo));
  const worth = computeTOCRebates({ voucherAppliedStatus: 2, amount: counted, promo, ignoreMaxDiscount: true });
  return { ...worth, totalDiscountFromPromo: Math.min(amount, worth.totalDiscountFromPromo) };
};

/** "2%" or "2.50%" if the promotion is a percentage. Otherwise, it is an amount in pesos. */
const rateOf = ({ rebate_type, rebate_value }: VoucherRecord) => {
  const value = toNumber(rebate_value);
  if (isAbsoluteRebate(rebate_type)) return getFormattedPesos(value);
  return `${Number.isInteger(value) ? value : getRoundedPrice(value)}%`;
};

/** "Get ₱50.00 off, min. ₱1,000.00" */
const offerOf = (promo: VoucherRecord) => {
  const target = toNumber(promo.target_value);
  const minimum = target > 0 ? `, ${appStrings.MIN_DOT.toLowerCase()} ${getFormattedPesos(target)}` : '';
  const reward = isDiscountVoucher(promo) ? appStrings.OFF : appStrings.CASHBACK;
  return `${texts.GET} ${rateOf(promo)} ${reward}${minimum}`;
};

const nothing = { totalDiscountFromPromo: 0, totalRebateFromPromo: 0 };

interface PromoAsked {
  paymentPromoOption?: Promo;
  paymentAmount?: number;
  isSelected?: boolean;
  displayMerchantName?: string;
}

/**
 * The text about the promotion of a way to pay. If the owner has chosen this way, the text says what they get.
 * Otherwise, it says what they could get.
 */
export const getPaymentPromoInfo = ({
  paymentPromoOption: promo,
  paymentAmount = 0,
  isSelected = false,
  displayMerchantName = '',
}: PromoAsked) => {
  if (!isWorthIt(promo)) return { message: '', promoType: '', rebateType: '', ...nothing };
  const kinds = { promoType: promo.promo_type ?? '', rebateType: promo.rebate_type ?? '' };
  // If the payment is too small for the promotion, show the offer and its minimum.
  if (toNumber(promo.target_value) > paymentAmount) return { message: offerOf(promo), ...kinds, ...nothing };
  const worth = worthOf(promo, paymentAmount);
  const order = [displayMerchantName.replace(/zentaro/i, ''), appStrings.ORDER.toLowerCase()];
  const discount = getFormattedPesos(worth.totalDiscountFromPromo);
  const cashback = getFormattedPesos(worth.totalRebateFromPromo);
  const words = () => {
    if (isDiscountVoucher(promo)) {
      return isSelected
        ? [discount, texts.WILL_BE_DISCOUNTED_FROM_YOUR, ...order]
        : [texts.GET, texts.UP_TO, rateOf(promo), appStrings.OFF, texts.ON_YOUR, ...order];
    }
    if (!isRebateVoucher(promo)) return ['Payment Promos'];
    return isSelected
      ? [texts.YOU_LL_GET, cashback, appStrings.CASHBACK]
      : [texts.GET, texts.UP_TO, cashback, appStrings.CASHBACK, texts.ON_YOUR, ...order];
  };
  return { message: words().join(' '), ...kinds, ...worth };
};

interface WalletPayment {
  walletAmount?: number | string;
  totalAmount?: number;
  totalDiscountFromPromo?: number;
  paymentPromoOption?: Promo;
}

/**
 * The amount that is taken from the balance. A promotion can make the purchase cheaper than the typed amount. Then only
 * the lower sum is taken.
 */
export const calculateWalletExceedAndFinal = ({
  walletAmount,
  totalAmount = 0,
  totalDiscountFromPromo = 0,
  paymentPromoOption: promo,
}: WalletPayment) => {
  const typed = toNumber(walletAmount);
  const discountedTotal = sum([totalAmount, -totalDiscountFromPromo]);
  if (!promo?.promotion_id) return { isExceed: false, finalWalletAmount: typed, discountedTotal };
  const isExceed = roundNumberToTwoDecimals(discountedTotal - typed) <= 0;
  const isCapped = isExceed && typed >= toNumber(promo.target_value);
  return { isExceed, finalWalletAmount: isCapped ? roundNumberToTwoDecimals(discountedTotal) : typed, discountedTotal };
};

/** The line about the promotion, under the amount that the owner is typing. */
export const getPromoDetailsEnterSelectedAmount = ({
  paymentPromoOption: promo,
  totalAmount,
  walletAmount,
}: WalletPayment) => {
  const typed = toNumber(walletAmount);
  const paymentPromoInfo = { promoInfo1: '', promoValue1: '', walletInfo1: texts.TOTAL_TOKARA_USED };
  if (!isWorthIt(promo) || !promo.promotion_id) return { paymentPromoInfo, finalWalletAmount: typed, ...nothing };
  // If the amount is too small for the promotion, show the offer and its minimum.
  if (typed <= 0 || typed < toNumber(promo.target_value)) {
    return {
      paymentPromoInfo: { ...paymentPromoInfo, promoInfo1: offerOf(promo) },
      finalWalletAmount: typed,
      ...nothing,
    };
  }
  const worth = worthOf(promo, typed);
  const { totalDiscountFromPromo } = worth;
  const { finalWalletAmount } = calculateWalletExceedAndFinal({
    walletAmount,
    totalAmount,
    totalDiscountFromPromo,
    paymentPromoOption: promo,
  });
  paymentPromoInfo.promoInfo1 = texts.PROMO_APPLIED;
  paymentPromoInfo.promoValue1 = isDiscountVoucher(promo)
    ? getFormattedPesos(-totalDiscountFromPromo)
    : `+${getFormattedPesos(worth.totalRebateFromPromo)}`;
  return { paymentPromoInfo, finalWalletAmount, ...worth };
};
