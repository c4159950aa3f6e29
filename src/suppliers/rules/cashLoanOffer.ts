import { paymentTexts } from '@/checkout/paymentTexts';
import { isPaymentUsingLedra } from '@/checkout/rules/payment/paymentTests';
import { CASH_LOAN_SERVICE_KEY, LedraServiceTypes } from '@/contract/credit';
import type {
  CashLoanConfiguration,
  CreditService,
  ExpectedBillingDate,
  StoreCreditDetails,
} from '@/contract/records/credit';
import type { SelectedPayment } from '@/contract/records/payment';
import { isEmpty } from '@/core/values/isEmpty';
import { toNumber } from '@/core/values/numbers';
import { toBoolean } from '@/core/values/typeTests';
import { getBillingDateByServiceId } from '@/credit/rules/bills';
import { getCreditServiceOptionsByKey, getDailyAndOverallLimits } from '@/credit/rules/creditLines';
import { isBlockedForNow } from '@/credit/rules/creditStanding';

type Configuration = CashLoanConfiguration & { isEligible: boolean };
type Lines = readonly CreditService[];

interface Standing {
  configuration: Configuration;
  creditServices: Lines;
  details: StoreCreditDetails;
}

const linesOf = (creditServices: Lines) =>
  getCreditServiceOptionsByKey(creditServices, CASH_LOAN_SERVICE_KEY, LedraServiceTypes.SERVICE);

/** Returns whether to offer the cash loan beside the suppliers, and up to which amount. */
export const getRimboEntry = ({ configuration, creditServices, details }: Standing) => {
  const [line] = linesOf(creditServices);
  const isVerified = toNumber(details.is_kyc_done) > 0 && toNumber(details.max_credit_limit) > 0;
  return {
    isShown:
      toBoolean(line?.is_enabled) &&
      configuration.isEligible &&
      toNumber(configuration.max_amount) > 0 &&
      !isBlockedForNow(details) &&
      isVerified,
    amount: toNumber(line?.max_limit) > 0 ? Math.round(toNumber(configuration.max_amount)) : 0,
  };
};

interface Asked extends Standing {
  expectedBillingDates: readonly ExpectedBillingDate[];
  hasUnpaidBills: boolean;
}

/** How much cash the owner can send now, and when the store would have to pay it back. */
export const getCashLoanOffer = ({
  configuration,
  creditServices,
  details,
  expectedBillingDates,
  hasUnpaidBills,
}: Asked) => {
  const lines = linesOf(creditServices).filter(({ is_enabled }) => toBoolean(is_enabled));
  const { dailyLimit } = getDailyAndOverallLimits(creditServices);
  const hasDailyLimit = dailyLimit !== null;
  const today = hasDailyLimit ? toNumber(dailyLimit) : Number.POSITIVE_INFINITY;
  return {
    status: configuration.isEligible && lines.length > 0,
    limit: Math.min(toNumber(configuration.max_amount), toNumber(lines[0]?.available_limit), today),
    isBlocked: isBlockedForNow(details) || hasUnpaidBills,
    dailyLimitInfo: hasDailyLimit
      ? { hasDailyLimit, dailyLimit: today, isDailyLimitMaxed: isEmpty(today) }
      : { hasDailyLimit },
    options: lines.map((line) => ({
      ...line,
      expected_billing_date: getBillingDateByServiceId(expectedBillingDates, line.credit_service_option_id, line)
        ?.expected_billing_date,
    })),
  };
};

/** The payment option for a cash loan: store credit if the service offers it, or else the first option. */
export const getLoanPayment = ({ payment_options = [] }: CashLoanConfiguration): SelectedPayment | undefined => {
  const option = payment_options.find(({ mode }) => isPaymentUsingLedra(mode)) ?? payment_options[0];
  return option && { mode: option.mode, type: option.type, title: paymentTexts.LEDRA_RIMBO };
};
