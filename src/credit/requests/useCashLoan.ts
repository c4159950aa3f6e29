import { useState } from 'react';
import { CASH_LOAN_SERVICE_KEY } from '@/contract/credit';
import { storageKeys } from '@/contract/names/storageKeys';
import { restPaths } from '@/contract/paths/restPaths';
import type { CashLoanConfiguration, ExpectedBillingDate } from '@/contract/records/credit';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { withPaymentModes } from '@/credit/rules/cashLoan';
import { useRestAPIs } from '@/services/requests/useRestAPIs';
import { warnIfOffline } from '@/ui/overlays/Toast';
import { useGetExpectedBillingDate } from './useGetExpectedBillingDate';

interface CashLoan {
  loading: boolean;
  configuration: CashLoanConfiguration & { isEligible: boolean };
  expectedBillingDates: readonly ExpectedBillingDate[];
  /** True if the loan service is out of order, or too busy to answer. */
  isOutboundError: boolean;
}

const nothingKnown: CashLoan = {
  loading: false,
  configuration: { isEligible: false },
  expectedBillingDates: [],
  isOutboundError: false,
};

/** Returns whether the store can take a cash loan, how much, and when the store would have to pay it back. */
export const useCashLoan = () => {
  const [loan, setLoan] = useState(nothingKnown);
  const change = (part: Partial<CashLoan>) => setLoan((before) => ({ ...before, ...part }));
  const { getData } = useRestAPIs<CashLoanConfiguration | null>();
  const { getExpectedBillingDate } = useGetExpectedBillingDate({
    onCompleted: ({ data }) => {
      if (Array.isArray(data) && data.length) change({ expectedBillingDates: data });
    },
  });

  const load = async () => {
    if (await warnIfOffline(true)) return;
    change({ loading: true });
    const { data, error } = await getData({
      baseURL: envConfig.CASH_LOAN_API_BASE_URL,
      path: restPaths.CASH_LOAN.GET_CONFIGURATION,
      params: { credit_service_key: CASH_LOAN_SERVICE_KEY },
    });
    if (!data) {
      const isOutOfOrder = error?.status !== undefined && !error.isRefusal;
      change({
        loading: false,
        configuration: { isEligible: false },
        ...(isOutOfOrder && { isOutboundError: true }),
      });
      return;
    }
    keyValueStore.set(storageKeys.HAS_ONE_CASHLOAN_ACTIVITY, !data.is_new_user);
    change({
      loading: false,
      isOutboundError: false,
      configuration: { ...withPaymentModes(data), isEligible: Boolean(data.is_enabled) },
    });
    getExpectedBillingDate({ isOptions: true, creditServiceName: data.credit_service_key });
  };
  return { ...loan, getCashLoanConfiguration: () => void load() };
};
