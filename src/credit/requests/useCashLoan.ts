import type { CashLoanConfiguration, ExpectedBillingDate } from '@/contract/records/credit';

interface CashLoan {
  loading: boolean;
  getCashLoanConfiguration: () => void;
  configuration: CashLoanConfiguration & { isEligible: boolean };
  expectedBillingDates: readonly ExpectedBillingDate[];
  /** The service is out of order. */
  isOutboundError: boolean;
}

/** Whether the store can take a cash loan, how much, and when it would have to be paid back. */
export const useCashLoan = (): CashLoan => ({
  loading: false,
  getCashLoanConfiguration: () => {},
  configuration: { isEligible: false },
  expectedBillingDates: [],
  isOutboundError: false,
});
