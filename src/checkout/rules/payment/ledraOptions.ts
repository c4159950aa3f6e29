import { paymentTexts as texts } from '@/checkout/paymentTexts';
import { LedraCreditTypes } from '@/contract/credit';
import type { PaymentInProgress, RequiredLedraOption } from '@/contract/records/payment';
import { productNames } from '@/core/productNames';
import { isCrumbo, isNuro } from '@/core/settings/editions';
import { isEmpty } from '@/core/values/isEmpty';
import { getformattedRebate } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { PAYMENT_OPTION_IDS, type PaymentOption } from './orderPaymentConstants';
import { getFormattedAmount } from './paymentAmounts';

/** A kind of store credit that the store has. */
interface AvailableLedraOption {
  creditType: (typeof LedraCreditTypes)[keyof typeof LedraCreditTypes];
  description?: string;
}

/** One kind of store credit, with its limits and options. It is paid back at once or in parts. */
export interface LedraKind extends RequiredLedraOption {
  isOverallLimitMaxed?: boolean;
  description?: string;
  /** Despite its name, this isn't an amount. True if the purchase is too small for this kind of credit. */
  minCredit?: boolean;
  /** True if the limit has to be enough for the whole purchase. */
  checkLimit?: boolean;
}

/** A kind of credit, with the reasons why the owner may not be able to use it. */
interface Judged extends LedraKind {
  isDisabledOfMinCredit: boolean;
  isInsufficientLimit: boolean;
  isAvailable: boolean;
  hasNewTag?: boolean;
  isLedraOptionDisabled?: boolean;
  isDisabledOfDailyLimit?: boolean;
}

type DailyLimit = NonNullable<PaymentInProgress['dailyLimitInfo']>;

const judge = (option: LedraKind & Partial<Judged>, amount: number, isOffered: boolean): Judged => ({
  isDisabledOfMinCredit: Boolean(option.minCredit) || amount < toNumber(option.ledraMinCredit),
  isInsufficientLimit: Boolean(option.checkLimit) && amount > toNumber(option.ledraAmount),
  isAvailable: isOffered,
  ...option,
});

interface LedraAsked {
  isLedraOptionDisabled?: boolean;
  availableLedraOptions?: readonly AvailableLedraOption[];
  regularOption?: LedraKind;
  installmentOption?: LedraKind;
  amount: number;
  dailyLimitInfo?: DailyLimit;
  checkIsLimitAvailable?: boolean;
}

/** Returns whether store credit and its two kinds can be used for a purchase. */
export const getLedraOptionProps = ({
  isLedraOptionDisabled = false,
  availableLedraOptions = [],
  regularOption = {},
  installmentOption = {},
  amount,
  dailyLimitInfo,
  checkIsLimitAvailable = false,
}: LedraAsked) => {
  const held = (type: string) => availableLedraOptions.find(({ creditType }) => creditType === type);
  const installment = held(LedraCreditTypes.INSTALLMENT);
  const isOffered = (kind: LedraKind, option?: AvailableLedraOption) =>
    option !== undefined && !isEmpty(kind.creditServiceOptions);
  const hasInstallments = isOffered(installmentOption, installment);
  const hasRegular = isOffered(regularOption, held(LedraCreditTypes.REGULAR));

  const regularOptionProps = judge(
    { ...regularOption, checkLimit: checkIsLimitAvailable, description: `${texts.ORDER_NOW_PAY_IN_FULL_LATER}!` },
    amount,
    hasRegular,
  );
  const installmentOptionProps = judge(
    {
      ...installmentOption,
      checkLimit: true,
      description: texts.MAGBAYAD_NANG_HULUGAN,
      hasNewTag: installment?.description === 'new',
    },
    amount,
    hasInstallments,
  );
  const least = (kind: LedraKind) => toNumber(kind.ledraMinCredit);
  const leastOfBoth = Math.min(least(regularOption), least(installmentOption));
  const ledraOptionProps = judge(
    {
      checkLimit: (hasInstallments && !hasRegular) || checkIsLimitAvailable,
      ledraAmount: Math.max(toNumber(regularOption.ledraAmount), toNumber(installmentOption.ledraAmount)),
      minCredit: !hasInstallments && regularOptionProps.isDisabledOfMinCredit,
      ledraMinCredit:
        hasInstallments && hasRegular ? leastOfBoth : least(hasInstallments ? installmentOption : regularOption),
      isLedraOptionDisabled,
      isDisabledOfDailyLimit:
        Boolean(dailyLimitInfo?.isDailyLimitMaxed) &&
        !regularOption.isOverallLimitMaxed &&
        !installmentOption.isOverallLimitMaxed,
    },
    amount,
    hasInstallments || hasRegular,
  );
  return {
    ledraOptionProps,
    regularOptionProps,
    installmentOptionProps,
    isLedraDisabled: isBlocked(ledraOptionProps),
  };
};

const isTooSmallOrShort = ({ isDisabledOfMinCredit, isInsufficientLimit }: Judged) =>
  isDisabledOfMinCredit || isInsufficientLimit;

const isBlocked = (props: Judged) =>
  Boolean(props.isLedraOptionDisabled) || Boolean(props.isDisabledOfDailyLimit) || isTooSmallOrShort(props);

/** Says how much credit the store can use, or can use today if there is a daily limit. */
export const getLedraSubTitle = (hasDailyLimit: boolean | undefined, amount: unknown) =>
  `${hasDailyLimit ? texts.DAILY_AVAILABLE_LIMIT : texts.AVAILABLE_LIMIT}: ${getFormattedAmount(amount, false)}`;

/** The description of a kind of credit. If the kind has only one option, it is that option's description. */
const describe = ({ description, ...props }: Judged, options = props.minMetCreditServiceOptions) =>
  options?.length === 1 ? options[0]?.description : description;

const reasonOf = (option: PaymentOption, props: Judged) => {
  if (props.isLedraOptionDisabled) return option.blockedText;
  if (props.isInsufficientLimit) return option.inSufficientLimit;
  if (props.isDisabledOfMinCredit)
    return option.minimumAmountText?.(getformattedRebate({ amount: props.ledraMinCredit }));
  return props.isDisabledOfDailyLimit ? option.dailyLimitMaxedText : undefined;
};

type LedraProps = ReturnType<typeof getLedraOptionProps>;
interface Completed extends LedraProps {
  option: PaymentOption;
  showLedra: boolean;
  dailyLimitInfo?: DailyLimit;
}

const complete = (option: PaymentOption, props: Judged, subtitle?: string): PaymentOption => {
  const isDisabled = isBlocked(props);
  return {
    ...option,
    isDisabled,
    subtitle: reasonOf(option, props) ?? subtitle,
    tag: !isDisabled && props.hasNewTag ? texts.ALL_CAPS_NEW : '',
  };
};

/**
 * Completes a row for store credit in the list of ways to pay. There is one main row. If the owner can choose between
 * two kinds of credit, each kind gets its own row below the main row.
 */
export const setLedraPaymentOptions = ({
  option,
  showLedra,
  isLedraDisabled,
  ledraOptionProps,
  regularOptionProps: regular,
  installmentOptionProps: installment,
  dailyLimitInfo = {},
}: Completed): PaymentOption => {
  const hasChoice = regular.isAvailable && installment.isAvailable;
  if (option.id !== PAYMENT_OPTION_IDS.LEDRA) {
    const isRegular = option.id === PAYMENT_OPTION_IDS.ONE_TIME_PAYMENT;
    const own = isRegular ? regular : installment;
    const isOneUsable = !regular.isDisabledOfMinCredit || !installment.isDisabledOfMinCredit;
    // Regular credit comes first. If it can't pay this purchase, installments come first.
    const isFirst = isRegular !== isTooSmallOrShort(regular);
    return {
      ...complete(option, own, describe(own)),
      showComponent: showLedra && !isLedraDisabled && hasChoice && isOneUsable,
      orderId: option.orderId + (isFirst ? 0.1 : 0.2),
    };
  }

  const { hasDailyLimit, dailyLimit } = dailyLimitInfo;
  const amount = toNumber(regular.ledraAmount) || toNumber(installment.ledraAmount);
  const usable = hasDailyLimit ? Math.min(toNumber(dailyLimit), amount) : amount;
  const isRegularUsable = regular.isAvailable && !isTooSmallOrShort(regular);
  const regularId = isNuro() || isCrumbo() ? PAYMENT_OPTION_IDS.LEDRA : PAYMENT_OPTION_IDS.ONE_TIME_PAYMENT;
  const onlyId = regular.isAvailable ? regularId : PAYMENT_OPTION_IDS.INSTALLMENT_PAYMENT;
  const installmentDescription =
    installment.isAvailable && !isTooSmallOrShort(installment) ? describe(installment) : undefined;
  return {
    ...complete(option, ledraOptionProps, getLedraSubTitle(hasDailyLimit, usable)),
    title:
      installment.isAvailable && !regular.isAvailable
        ? `${productNames.Ledra} ${texts.INSTALLMENT}`
        : productNames.Ledra,
    noInteractions: hasChoice,
    // Show the row even if credit can't be used, because the row shows the reason.
    showComponent:
      showLedra || Boolean(ledraOptionProps.isDisabledOfDailyLimit) || ledraOptionProps.isInsufficientLimit,
    subOptionId: hasChoice ? undefined : onlyId,
    subOptionDescription: hasChoice
      ? undefined
      : isRegularUsable
        ? describe(regular, regular.creditServiceOptions)
        : installmentDescription,
  };
};
