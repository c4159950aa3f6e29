import { useSelector } from 'react-redux';
import { PAYMENT_CONFIRMATION_PENDING } from '@/contract/credit';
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
import { unsettledPayments } from '@/services/payments/unsettledPayments';
import { refusalOf } from '@/services/requests/requestFailure';
import { SignInLost } from '@/services/requests/runSignedIn';
import { sendSignedIn } from '@/services/requests/sendSignedIn';
import { Toast } from '@/ui/overlays/Toast';

type Bills = ReturnType<typeof outstandingBillsSlice.selectors.all>;
const areKnown = ({ isListEmpty, failed }: Bills) => isListEmpty === false || (isListEmpty && !failed);

/**
 * The number of the latest request. Answers to earlier requests are ignored, because they may still have a bill that is
 * paid by now.
 */
let latest = 0;

/** The name under which the phone remembers payments of these bills. */
export const billPayments = 'creditBill';

const askForBills = (...status: string[]) =>
  sendSignedIn<readonly LedraBillRecord[] | null>({
    baseURL: envConfig.VELORA_API_BASE_URL,
    path: restPaths.MY_LEDRA.GET_CREDIT_INFO_LIST,
    params: { account_ids: `[${keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID)}]`, status },
  });

/**
 * The numbers of bills whose payment a bank was checking, or whose page at a bank has failed. If such a bill can be paid
 * again, it needs a new page.
 */
export const usedBankPages = new Set<string>();

/** Also asks for the bills whose payment the bank hasn't confirmed yet, because they have another status. */
const askWithBillsAtBank = () =>
  askForBills('ACTIVE', PAYMENT_CONFIRMATION_PENDING).catch((failure) => {
    // A service that refuses this status has no such bills.
    if (refusalOf(failure) === undefined) throw failure;
    return askForBills('ACTIVE');
  });

/**
 * Loads the bills that the store has to pay. With `isQuiet`, no screen shows a loader. If the service sends no list, the
 * store has no bills.
 */
export const loadOutstandingBills = async (isQuiet = false) => {
  if (!keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID)) return;
  if (!isQuiet) dispatch(updateOutstandingBills({ loading: true }));
  const own = ++latest;
  try {
    const isBeingPaid = unsettledPayments(billPayments).length > 0;
    const { data } = await (isBeingPaid ? askWithBillsAtBank() : askForBills('ACTIVE'));
    const bills = data ?? [];
    for (const { id, status } of bills) if (status === PAYMENT_CONFIRMATION_PENDING) usedBankPages.add(String(id));
    if (own === latest) dispatch(updateOutstandingBills({ ...arrangeBills(bills), loading: false, failed: false }));
    return bills;
  } catch (failure) {
    if (own === latest) dispatch(updateOutstandingBills({ loading: false, failed: true }));
    throw failure;
  }
};

/**
 * Loads the unpaid bills, and shows a message if loading fails. Set `isForList` if the screen shows a list of bills. If
 * that list is empty, there is no message, because the list itself says that loading has failed.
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

/** The bills, with their loading status. After a failure, the app still shows the bills that it had. */
export const useGetOutStandingBills = () => {
  const bills = useSelector(outstandingBillsSlice.selectors.all);
  const status = areKnown(bills) ? 'loaded' : bills.failed && !bills.loading ? 'failed' : 'loading';
  return { ...bills, loaded: { status, data: undefined, reload } as const };
};
