import { callTTIEvent, getCurrentTime, getTTIStartTime, setTTIStartTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { TRANSACTION_STATUS } from '@/contract/transactions';
import { keyValueStore } from '@/core/keyValueStore';
import { onSignedOut } from '@/core/session';
import { dispatch, followStore, read } from '@/core/state/store';
import { recordError } from '@/platform/vendors/crashReports';
import { transaction, transactionSlice } from '@/services/state/transactionSlice';

/** A payment that the back end holds until its owner has proved it. */
interface HeldTransaction {
  endpoint: string;
  transactionType?: string;
  service?: string;
  riskId?: string;
  onAuthorized: () => void;
  onRejected: () => void;
  /** Given up after a proof whose answer is lost: the payment may have been made. */
  onUnsettled: () => void;
}

const { X_RISK_ID, X_RISK_StATE, TTI_START_AUTHORIZE, SET_DURATION_AUTHORIZE } = storageKeys;

/** The owner proves one payment at a time: the first here is asked for, the others wait their turn. */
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

/** The flag is cleared before the caller hears of it, so that the caller may start the next payment at once. */
const release = () => {
  const released = queue.shift();
  keyValueStore.multiRemove([X_RISK_ID, X_RISK_StATE]);
  dispatch(transaction({ isAuthorizeTransaction: false }));
  // The sheets of this payment have to go before those of the next one come.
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
    // A proof finishes the payment whose id it names. Without one, it may have finished none.
    if (released?.riskId) released.onAuthorized();
    else released?.onUnsettled();
  } catch (error) {
    recordError(error);
  }
};

/**
 * Suspends a payment and lets the signed-in frame ask its owner to prove it. It is never sent again: the back end
 * finishes it by its risk id. Its caller hears once, when the state says that it is authorised, or when it is given up.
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
  // Behind another one it waits, also while that one's owner is away to set a new MPIN.
  if (queue.length === 1) askForFirst();
};

/** By this id a proof releases the payment that is asked for. A full device may not have stored it. */
export const heldRiskId = () => keyValueStore.get(X_RISK_ID) || queue[0]?.riskId;

/**
 * A proof of the payment that is asked for is without an answer: the payment may have been made. Call what this gives
 * when an answer comes.
 */
export const doubtTransaction = () => {
  const [doubted] = queue;
  if (!doubted) return () => {};
  doubted.unansweredProofs++;
  return () => void doubted.unansweredProofs--;
};

/** The owner has left without proving the payment: its caller may go on, and the next payment can ask. */
export const cancelTransaction = () => {
  if (!isAskedFor()) return;
  const left = release();
  if (left?.unansweredProofs) left.onUnsettled();
  else left?.onRejected();
};
