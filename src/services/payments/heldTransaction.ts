import { callTTIEvent, getCurrentTime, getTTIStartTime, setTTIStartTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { TRANSACTION_STATUS } from '@/contract/transactions';
import { keyValueStore } from '@/core/keyValueStore';
import { onSignedOut } from '@/core/session';
import { dispatch, followStore, read } from '@/core/state/store';
import { recordError } from '@/platform/vendors/crashReports';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { transaction, transactionSlice } from '@/services/state/transactionSlice';

/** A payment that the back end makes only after the owner has verified it. */
interface HeldTransaction {
  endpoint: string;
  transactionType?: string;
  service?: string;
  riskId?: string;
  onAuthorized: () => void;
  onRejected: () => void;
  /** Runs if the payment may have been made, for example because the answer to the owner's code was lost. */
  onUnsettled: () => void;
}

/** True if the back end does what was asked only after the owner has verified it. */
export const isHeld = ({ networkError }: RequestFailure) =>
  networkError?.statusCode === 402 && networkError.headers['x-risk-state'] === TRANSACTION_STATUS.AUTHORIZE;

const { X_RISK_ID, X_RISK_StATE, TTI_START_AUTHORIZE, SET_DURATION_AUTHORIZE } = storageKeys;

/**
 * The payments that wait for verification. The owner is asked to verify the first one, and the others wait for their
 * turn.
 */
let queue: (HeldTransaction & { unansweredProofs: number })[] = [];
let isFollowing = false;

const isAskedFor = () => read(transactionSlice.selectors.isAuthorizeTransaction);

const askForFirst = () => {
  const [first] = queue;
  if (!first) return;
  const { riskId, endpoint, transactionType = '', service = '' } = first;
  keyValueStore.multiRemove([X_RISK_ID, X_RISK_StATE]);
  if (riskId) {
    keyValueStore.multiSet([
      [X_RISK_ID, riskId],
      [X_RISK_StATE, TRANSACTION_STATUS.AUTHORIZE],
    ]);
  }
  setTTIStartTime({ key: TTI_START_AUTHORIZE });
  dispatch(
    transaction({
      isAuthorizeTransaction: true,
      isTransactionAuthorized: false,
      transactionRespone: {},
      transactionType,
      endpoint,
      service,
    }),
  );
};

/**
 * Removes the current payment from the queue, and returns it. Call this before you report the result to the payment's
 * caller, because the caller may start another payment at once.
 */
const release = () => {
  const released = queue.shift();
  keyValueStore.multiRemove([X_RISK_ID, X_RISK_StATE]);
  dispatch(transaction({ isAuthorizeTransaction: false }));
  // The sheets of this payment have to close before the sheets of the next one open.
  if (queue.length) setTimeout(askForFirst);
  return released;
};

const reportDuration = () => {
  const startTime = getTTIStartTime({ key: TTI_START_AUTHORIZE });
  if (!startTime) return;
  keyValueStore.set(SET_DURATION_AUTHORIZE, Math.round((getCurrentTime() - startTime) * 100) / 100);
  const componentName = ttiComponentNames.DONE_AUTHORIZATION;
  callTTIEvent({ componentName, startTimeToInteractionKey: TTI_START_AUTHORIZE, startTime, shouldRemoveTTIKey: true });
};

const completeWhenAuthorized = () => {
  const { isAuthorizeTransaction, isTransactionAuthorized } = read(transactionSlice.selectors.all);
  if (!isAuthorizeTransaction || !isTransactionAuthorized) return;
  const released = release();
  try {
    reportDuration();
    // The back end finishes a verified payment only if it has a risk id. Any other payment may still be unpaid.
    if (released?.riskId) released.onAuthorized();
    else released?.onUnsettled();
  } catch (error) {
    recordError(error);
  }
};

/**
 * Asks the owner to verify a payment or another request. The back end then finishes a payment by its risk id, so don't
 * send a payment again. The caller gets one result.
 */
export const holdTransaction = (payment: HeldTransaction) => {
  if (!isFollowing) {
    isFollowing = true;
    followStore(completeWhenAuthorized);
    onSignedOut(() => {
      queue = [];
    });
  }
  queue.push({ ...payment, unansweredProofs: 0 });
  // If another payment is already in the queue, this one waits.
  if (queue.length === 1) askForFirst();
};

/**
 * The risk id of the current payment. When the owner verifies the payment, this id makes the back end finish it. If the
 * phone had no room to store the id, the queue still has it.
 */
export const heldRiskId = () => keyValueStore.get(X_RISK_ID) || queue[0]?.riskId;

/**
 * Call it when the owner's code or MPIN was sent, and the answer is missing or unclear. The payment may have been made
 * then. Call the returned function once a clear answer has come.
 */
export const markProofUnanswered = () => {
  const [doubted] = queue;
  if (!doubted) return () => {};
  doubted.unansweredProofs++;
  return () => void doubted.unansweredProofs--;
};

/**
 * Call it when the owner leaves without verifying the payment. The app then asks the owner to verify the next payment,
 * if there is one.
 */
export const cancelTransaction = () => {
  if (!isAskedFor()) return;
  const left = release();
  if (left?.unansweredProofs) left.onUnsettled();
  else left?.onRejected();
};
