import { useSelector } from 'react-redux';
import { storageKeys } from '@/contract/names/storageKeys';
import { restPaths } from '@/contract/paths/restPaths';
import type { LedraBillRecord } from '@/contract/records/credit';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { dispatch } from '@/core/state/store';
import { arrangeBills } from '@/credit/rules/outstandingBills';
import { outstandingBillsSlice, updateOutstandingBills } from '@/credit/state/outstandingBillsSlice';
import { texts } from '@/credit/texts';
import { answered } from '@/services/requests/requestFailure';
import { SignInLost } from '@/services/requests/runSignedIn';
import { sendSignedIn } from '@/services/requests/sendSignedIn';
import { Toast } from '@/ui/overlays/Toast';

/** Only the latest answer shows: an earlier one may still name a bill that was paid since. */
let latest = 0;

/**
 * Loads the bills that the store has to pay, and gives them. Those that are known stay until the answer; it throws when
 * none comes, or one without a list: that doesn't say that nothing is owed.
 */
export const loadOutstandingBills = async () => {
  const id = keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID);
  if (!id) return;
  dispatch(updateOutstandingBills({ loading: true }));
  const own = ++latest;
  try {
    const { data } = await sendSignedIn<readonly LedraBillRecord[] | null>({
      baseURL: envConfig.VELORA_API_BASE_URL,
      path: restPaths.MY_LEDRA.GET_CREDIT_INFO_LIST,
      params: { account_ids: `[${id}]`, status: '["ACTIVE"]' },
    });
    const bills = answered(data);
    if (own === latest) dispatch(updateOutstandingBills({ ...arrangeBills(bills), loading: false, failed: false }));
    return bills;
  } catch (failure) {
    if (own === latest) dispatch(updateOutstandingBills({ loading: false, failed: true }));
    throw failure;
  }
};

/** The same for a screen: its owner is told of a failure, unless on the way to sign in again. */
export const getOutstandingBills = () =>
  loadOutstandingBills().catch((failure) => {
    if (!(failure instanceof SignInLost)) Toast({ message: texts.FAILED_TO_FETCH_BILLS });
  });

/** The bills, and whether they are known. Those that are here stay, but after a failure nobody knows that there are none. */
export const useGetOutStandingBills = () => {
  const bills = useSelector(outstandingBillsSlice.selectors.all);
  const { isListEmpty, failed, loading } = bills;
  const isKnown = isListEmpty === false || (isListEmpty && !failed);
  const status = isKnown ? 'loaded' : failed && !loading ? 'failed' : 'loading';
  return { ...bills, loaded: { status, data: undefined, reload: getOutstandingBills } as const };
};
