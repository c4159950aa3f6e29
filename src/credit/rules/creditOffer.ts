import { LedraCreditTypeIds, LedraServiceTypes } from '@/contract/credit';
import type { CreditService } from '@/contract/records/credit';
import type { PaymentInProgress, RequiredLedraOption } from '@/contract/records/payment';
import { isEmpty } from '@/core/values/isEmpty';
import { sum, toNumber } from '@/core/values/numbers';
import { toBoolean } from '@/core/values/typeTests';
import { getDailyAndOverallLimits } from './creditLines';
import { getStoreCreditDetails, isBlockedForNow } from './creditStanding';

/** One of the two kinds of credit. The store pays it back in one amount, or in installments. */
interface CreditKind extends RequiredLedraOption {
  isOverallLimitMaxed: boolean;
}

/** The store credit that can pay for a purchase. */
export interface CreditOffer {
  creditServiceKey: string;
  /** True if the store must pay bills before it can use credit again. */
  isBlocked: boolean;
  regularOption: CreditKind;
  installmentOption: CreditKind;
  dailyLimitInfo: NonNullable<PaymentInProgress['dailyLimitInfo']>;
}

interface Asked {
  creditServices: readonly CreditService[];
  /** The key of the credit line that pays for the purchase. */
  creditServiceKey?: string;
  amount: number;
  /** If the owner confirms several orders together, this is the credit that the other orders use. */
  takenByOthers?: number;
}

const isPlan = ({ credit_type_id }: CreditService) => toNumber(credit_type_id) === LedraCreditTypeIds.INSTALLMENT;

/** The store credit for a purchase, or `undefined` if the store has no credit for it. */
export const creditOffer = ({
  creditServices,
  creditServiceKey = '',
  amount,
  takenByOthers = 0,
}: Asked): CreditOffer | undefined => {
  const details = getStoreCreditDetails();
  const { is_kyc_done = 0, max_credit_limit } = details;
  const lines = creditServices.filter(
    (line) => creditServiceKey && line.credit_service_key === creditServiceKey && toBoolean(line.is_enabled),
  );
  if (is_kyc_done <= 0 || !toNumber(max_credit_limit) || !lines.length) return undefined;

  const { dailyLimit: daily } = getDailyAndOverallLimits(creditServices);
  const less = (limit: unknown) => Math.max(0, sum([limit, -takenByOthers]));
  // Some services send no overall limit, so only each line has one.
  const limits = [...creditServices.filter(({ type }) => type === LedraServiceTypes.OVERALL), ...lines];
  const limit = less(Math.min(...limits.map(({ available_limit }) => toNumber(available_limit))));
  const hasDailyLimit = daily !== null;
  const dailyLimit = less(daily);
  // The lower of `dailyLimit` and `limit`. If today's credit is used up, ignore `dailyLimit`, because `dailyLimitInfo`
  // already says so.
  const ledraAmount = hasDailyLimit && dailyLimit > 0 ? Math.min(dailyLimit, limit) : limit;

  // The list can contain the same option several times, once for each of its limits. Keep only one of them.
  const options = [...new Map(lines.map((line) => [line.credit_service_option_id, line])).values()];
  const kind = (creditServiceOptions: readonly CreditService[]): CreditKind => ({
    ledraAmount,
    ledraMinCredit: creditServiceOptions.length
      ? Math.min(...creditServiceOptions.map(({ min_credit }) => toNumber(min_credit)))
      : 0,
    creditServiceOptions,
    minMetCreditServiceOptions: creditServiceOptions.filter(({ min_credit }) => toNumber(min_credit) <= amount),
    isOverallLimitMaxed: isEmpty(limit),
  });
  return {
    creditServiceKey,
    isBlocked: isBlockedForNow(details),
    regularOption: kind(options.filter((option) => !isPlan(option))),
    installmentOption: kind(options.filter(isPlan)),
    dailyLimitInfo: { hasDailyLimit, dailyLimit, isDailyLimitMaxed: hasDailyLimit && dailyLimit === 0 },
  };
};

/** The credit that the owner can use right now. */
export const usableCredit = (offer?: CreditOffer) => {
  const isClosed = !offer || offer.isBlocked || offer.dailyLimitInfo.isDailyLimitMaxed;
  return isClosed ? 0 : (offer.regularOption.ledraAmount ?? 0);
};
