import { paymentTexts as texts } from '@/checkout/paymentTexts';
import type { PaymentProfile, SelectedPayment } from '@/contract/records/payment';
import type { VoucherRecord } from '@/contract/records/voucher';
import { appStrings } from '@/core/appStrings';
import { isCrumbo } from '@/core/settings/editions';
import { roundNumberToTwoDecimals } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { generateMaxCardLimitText, generateMinCardLimitText } from './cards';
import { type getLedraOptionProps, setLedraPaymentOptions } from './ledraOptions';
import {
  PAYMENT_OPTION_IDS,
  PAYMENT_OPTIONS,
  type PaymentOption,
  type PaymentOptionType,
  PaymentOptionTypes,
} from './orderPaymentConstants';
import { getFormattedAmount } from './paymentAmounts';
import { bindPaymentsToMerchantProfiles, worthOf } from './paymentPromos';
import { isMerchantsPayment, isPaymentTypeUsingLedra } from './paymentTests';
import { paymentTitle } from './paymentTitle';
import { isPaymentProviderSourceEnabled } from './processingFees';
import { getSerializablePayment } from './selectedPayment';

type LedraFigures = ReturnType<typeof getLedraOptionProps> &
  Pick<Parameters<typeof setLedraPaymentOptions>[0], 'dailyLimitInfo'>;

interface Purchase {
  serviceType?: string;
  /** The sum without fees. */
  totalAmount: number;
  availablePaymentOptionTypes: readonly PaymentOptionType[];
  profileProviders?: readonly PaymentProfile[];
  /** The current promotions for ways to pay. */
  paymentOptionsVouchers?: readonly VoucherRecord[];
  tokara: { points?: number; isEnabled: boolean; minimumAmount?: number };
  /** Missing if the supplier doesn't take store credit, or if the store has none. */
  ledra?: LedraFigures;
  /** True if the store has credit, but this supplier doesn't take it. The row for store credit then says so. */
  isCreditRefused?: boolean;
}

/**
 * A way to pay can have a promotion. This adds the discount or cashback that the owner gets for this amount. If the
 * amount is too low, it removes the promotion, and the way to pay gets its usual fee and limits again.
 */
export const paymentForAmount = <P extends SelectedPayment>(payment: P, amount: number): P => {
  const promo = payment.merchantPaymentProfile?.paymentPromoOption;
  if (amount >= toNumber(promo?.target_value)) return { ...payment, ...worthOf(promo, amount) };
  const { defaultMerchantPaymentProfile: merchantPaymentProfile } = payment;
  return {
    ...payment,
    merchantPaymentProfile,
    merchantPaymentProfileID: merchantPaymentProfile?.id,
    totalDiscountFromPromo: 0,
    totalRebateFromPromo: 0,
  };
};

const completeCard = (option: PaymentOption, { serviceType, totalAmount }: Purchase): PaymentOption => {
  const { merchantPaymentProfile: profile, icons } = option;
  const amount = roundNumberToTwoDecimals(totalAmount);
  const least = toNumber(profile?.min);
  const most = toNumber(profile?.max);
  const isEnough = profile != null && amount >= least;
  const isDisabled = !isEnough || amount > most;
  const [limit, nameLimit] = isEnough ? [most, generateMaxCardLimitText] : [least, generateMinCardLimitText];
  return {
    ...option,
    isDisabled,
    subtitle: isDisabled && limit > 0 ? nameLimit(getFormattedAmount(limit)) : undefined,
    icons: isDisabled ? [] : icons,
    showComponent: isMerchantsPayment(serviceType) && isPaymentProviderSourceEnabled(profile?.providerSource),
  };
};

const completeTokara = (option: PaymentOption, purchase: Purchase, last: number): PaymentOption => {
  const { totalAmount, availablePaymentOptionTypes: types, ledra, tokara } = purchase;
  const { points = 0, isEnabled, minimumAmount = 0 } = tokara;
  const isTooLittle = totalAmount < minimumAmount;
  const isDisabled = !isEnabled || isTooLittle;
  const isTopUpAsked = toNumber(points) <= 0;
  const availableBalance = getFormattedAmount(points, false, 'float');
  const balanceText = isTooLittle
    ? `${appStrings.MINIMUM} ${getFormattedAmount(minimumAmount)}`
    : `${texts.AVAILABLE_BALANCE}: ${availableBalance}`;
  const isBeforeLedra = types.includes(PaymentOptionTypes.LEDRA) && ledra?.isLedraDisabled;
  return {
    ...option,
    showComponent: true,
    title: (isTopUpAsked ? option.secondaryTitle : option.primaryTitle) ?? option.title,
    isDisabled,
    subtitle: isEnabled ? balanceText : option.notEnabledText,
    availableBalance,
    orderId: !isBeforeLedra && (isDisabled || isTopUpAsked) ? last : 2,
  };
};

const completeLedra = (
  option: PaymentOption,
  { ledra, isCreditRefused = false }: Purchase,
  last: number,
): PaymentOption => {
  if (!ledra) {
    const showComponent = isCreditRefused && option.id === PAYMENT_OPTION_IDS.LEDRA;
    return {
      ...option,
      showComponent,
      isDisabled: true,
      subtitle: texts.LEDRA_NOT_AVAILABLE_FOR_THIS_MERCHANT,
      orderId: last,
    };
  }
  const completed = setLedraPaymentOptions({ ...ledra, option, showLedra: ledra.ledraOptionProps.isAvailable });
  return { ...completed, orderId: completed.isDisabled ? last : 3 };
};

const complete = (option: PaymentOption, purchase: Purchase, last: number): PaymentOption => {
  switch (option.type) {
    case PaymentOptionTypes.TOKARA:
      return completeTokara(option, purchase, last);
    case PaymentOptionTypes.LEDRA:
      return completeLedra(option, purchase, last);
    case PaymentOptionTypes.CC:
      return completeCard(option, purchase);
    case PaymentOptionTypes.BANK:
      return { ...option, showComponent: !isCrumbo() };
    default:
      return { ...option, showComponent: isMerchantsPayment(purchase.serviceType) };
  }
};

/** All ways to pay with their details for a purchase, in the order of the list. */
export const getPaymentOptions = (purchase: Purchase): PaymentOption[] => {
  const { serviceType, totalAmount, profileProviders = [], paymentOptionsVouchers = [] } = purchase;
  const { availablePaymentOptionTypes: types } = purchase;
  const bound = bindPaymentsToMerchantProfiles({
    profileProviders,
    paymentOptionsVouchers,
    serviceType,
    totalAmount,
    toDisplayPayments: PAYMENT_OPTIONS,
  });
  const last = bound.length + 1;
  return bound
    .map((option) => ({
      ...complete(option, purchase, last),
      ...worthOf(option.merchantPaymentProfile?.paymentPromoOption, totalAmount),
    }))
    .map((option) => ({ ...option, showComponent: option.showComponent && types.includes(option.type) }))
    .sort((a, b) => a.orderId - b.orderId);
};

/**
 * The way to pay that the owner chooses by pressing this row. If the store has only one kind of store credit, the row
 * for store credit chooses that kind.
 */
export const toSelectedPayment = (row: PaymentOption, options: readonly PaymentOption[]): SelectedPayment => {
  const kind = options.find(({ id }) => id === row.subOptionId);
  const chosen = { ...getSerializablePayment(row), title: paymentTitle(row) };
  if (!isPaymentTypeUsingLedra(row.type) || !kind) return chosen;
  const { id, mode, type } = kind;
  return { ...chosen, id, mode, type, title: paymentTitle(kind), subOption: id };
};

export const usableOptions = (options: readonly PaymentOption[]) =>
  options.filter(({ showComponent, isDisabled, noInteractions }) => showComponent && !isDisabled && !noInteractions);

/** The chosen way to pay, with its current details. It is undefined if the owner can't use it any more. */
export const selectedPaymentOf = (options: readonly PaymentOption[], selectedId?: string | number) => {
  const row = usableOptions(options).find(
    ({ id, subOptionId }) => selectedId !== undefined && [id, subOptionId].includes(Number(selectedId)),
  );
  return row && toSelectedPayment(row, options);
};
