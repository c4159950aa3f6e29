import { useSelector } from 'react-redux';
import { storageKeys } from '@/contract/names/storageKeys';
import { restPaths } from '@/contract/paths/restPaths';
import type { LedraBillRecord } from '@/contract/records/credit';
import { keyValueStore } from '@/core/keyValueStore';
import { markPlace } from '@/core/navigation';
import { envConfig } from '@/core/settings/envConfig';
import { dispatch, read } from '@/core/state/store';
import { arrangeBills } from '@/credit/rules/outstandingBills';
import { outstandingBillsSlice, updateOutstandingBills } from '@/credit/state/outstandingBillsSlice';
import { texts } from '@/credit/texts';
import { answered } from '@/services/requests/requestFailure';
import { SignInLost } from '@/services/requests/runSignedIn';
import { sendSignedIn } from '@/services/requests/sendSignedIn';
import { Toast } from '@/ui/overlays/Toast';

type Bills = ReturnType<typeof outstandingBillsSlice.selectors.all>;
const areKnown = ({ isListEmpty, failed }: Bills) => isListEmpty === false || (isListEmpty && !failed);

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

/**
 * The same for a screen: an owner who is still there is told of a failure, unless on the way to sign in again. A list of
 * bills says by itself that it has none to show.
 */
export const getOutstandingBills = ({ isForList = false } = {}) => {
  const tellHere = markPlace();
  return loadOutstandingBills().catch((failure) => {
    const isSaid = isForList && !areKnown(read(outstandingBillsSlice.selectors.all));
    if (isSaid || failure instanceof SignInLost) return;
    tellHere(() => Toast({ message: texts.FAILED_TO_FETCH_BILLS }));
  });
};

const reload = () => getOutstandingBills({ isForList: true });

/** The bills, and whether they are known. Those that are here stay, but after a failure nobody knows that there are none. */
export const useGetOutStandingBills = () => {
  const bills = useSelector(outstandingBillsSlice.selectors.all);
  const status = areKnown(bills) ? 'loaded' : bills.failed && !bills.loading ? 'failed' : 'loading';
  return { ...bills, loaded: { status, data: undefined, reload } as const };
};
