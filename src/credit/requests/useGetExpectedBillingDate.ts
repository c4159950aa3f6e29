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
  /** True if the service should send a list, with one date for each option of the credit line. */
  isOptions?: boolean;
  /** The day when the store gets the purchase, for example "2027-01-05". The default is today. */
  expectedConfirmationDate?: string;
  /** Despite its name, this is the key of the credit line. */
  creditServiceName?: string;
}

/** The request for billing dates, or `false` if there is no account. */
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

/** Loads the date when the store would have to pay back a purchase by store credit. */
export const useGetExpectedBillingDate = (callbacks: Callbacks) => {
  const { getData } = useRestAPIs<Dates>(callbacks);
  const getExpectedBillingDate = (purchase: Purchase) => {
    const request = billingDateRequest(purchase);
    if (request) getData(request);
  };
  return { getExpectedBillingDate };
};

/**
 * Loads the dates when the store would have to pay back a purchase, one for each option of the credit line. Without
 * `creditServiceName`, it loads nothing.
 */
export const useBillingDates = (creditServiceName?: string | false, expectedConfirmationDate?: string) =>
  useLoadedRest<readonly ExpectedBillingDate[]>(
    Boolean(creditServiceName) &&
      billingDateRequest({
        isOptions: true,
        creditServiceName: creditServiceName || '',
        expectedConfirmationDate: expectedConfirmationDate || undefined,
      }),
  );
