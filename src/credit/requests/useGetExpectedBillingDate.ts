import { storageKeys } from '@/contract/names/storageKeys';
import { restPaths } from '@/contract/paths/restPaths';
import type { ExpectedBillingDate } from '@/contract/records/credit';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { formatCurrentLocalDate } from '@/core/values/dates';
import type { RestCallbacks } from '@/services/requests/onRestAPICompleted';
import { useLoadedRest } from '@/services/requests/useLoaded';
import { useRestAPIs } from '@/services/requests/useRestAPIs';

interface Purchase {
  /** Asks for a list, with one date for each way to use the credit. */
  isOptions?: boolean;
  /** As "2027-01-05"; today without it. */
  expectedConfirmationDate?: string;
  /** The key of the credit line. */
  creditServiceName?: string;
}

/** Nothing without an account. */
const billingDateRequest = ({
  isOptions = false,
  expectedConfirmationDate = formatCurrentLocalDate(),
  creditServiceName,
}: Purchase) => {
  const account_id = keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID);
  const path = restPaths.STORE_CREDIT_DETAILS.GET_EXPECTED_BILLING_DATE;
  return (
    Boolean(account_id) && {
      baseURL: envConfig.VELORA_API_BASE_URL,
      path: isOptions ? `${path}-options` : path,
      params: {
        account_id,
        expected_confirmation_date: expectedConfirmationDate,
        credit_service_key: creditServiceName,
      },
    }
  );
};

type Dates = ExpectedBillingDate | readonly ExpectedBillingDate[];
type Callbacks = Pick<RestCallbacks<Dates, Record<string, unknown>>, 'onCompleted' | 'onFailed'>;

/** When a purchase by store credit would have to be paid back. */
export const useGetExpectedBillingDate = (callbacks: Callbacks) => {
  const { getData } = useRestAPIs<Dates>(callbacks);
  const getExpectedBillingDate = (purchase: Purchase) => {
    const request = billingDateRequest(purchase);
    if (request) getData(request);
  };
  return { getExpectedBillingDate };
};

/** When a purchase would have to be paid back by each way to use the credit; nothing is asked without a line. */
export const useBillingDates = (creditServiceName?: string | false, expectedConfirmationDate?: string) =>
  useLoadedRest<readonly ExpectedBillingDate[]>(
    Boolean(creditServiceName) &&
      billingDateRequest({
        isOptions: true,
        creditServiceName: creditServiceName || '',
        expectedConfirmationDate: expectedConfirmationDate || undefined,
      }),
  );
