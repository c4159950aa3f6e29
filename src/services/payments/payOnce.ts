import { AppState } from 'react-native';
import { generateOrderId } from '@/core/generateOrderId';
import { afterSignInAgain, endedSessions, onSignedOut, sessionOperations } from '@/core/session';
import { createTexts } from '@/core/texts';
import { setDraftSaved } from '@/core/waitingDrafts';
import { lastPressAt } from '@/platform/device/lastPress';
import { showToast } from '@/platform/messages/toast';
import { readingTime } from '@/platform/messages/toastOptions';
import { recordError } from '@/platform/vendors/crashReports';
import { SignedOut, SignInLost } from '@/services/requests/runSignedIn';
import type { PaymentCallbacks, PaymentKind, PaymentOutcome, Purchase } from './paymentKind';
import { isPaymentRunning, notePayment } from './paymentsOut';
import { lookUpPayment, sendPayment, type Verdict, wordsFor } from './sendPayment';
import { noteResult, unreadResult } from './unreadResults';
import {
  forgetPayment,
  isPaidTo,
  keepPayment,
  markOf,
  payeeMarkOf,
  payingAccount,
  repeatableReferences,
  replacedBy,
  type UnsettledPayment,
  unsettledPayments,
} from './unsettledPayments';

const texts = createTexts({
  SIGN_IN_ENDED: [
    'Hindi pa naipadala ang order o bayad mo. Subukan ulit.',
    'Your order or payment was not sent yet. Please try again.',
  ],
  NO_ROOM: [
    'Hindi pa ito naipadala dahil puno na ang phone mo. Magbura muna, tapos subukan ulit.',
    'This was not sent yet, since your phone is full. Free some space, then try again.',
  ],
});

/** The caller that asks for payments and gets their results. Usually it is a screen. */
export interface Payer<Answer, Details> {
  caller: { readonly callbacks: PaymentCallbacks<Answer, Details> };
  setPaying: (isPaying: boolean) => void;
}

/** The latest payment of one kind to one payee. It may still be in progress. */
interface Turn {
  /** The caller that was the last to ask for this payment. Missing if the app itself looks up an earlier payment. */
  payer?: Payer<never, never>;
  /** Shows the result in a message. Called if there is no `payer`, or if the owner hasn't read the result there. */
  onSettled: (outcome: PaymentOutcome<never, never>) => unknown;
  /** What `payer` wants to pay for. */
  purchase?: Pick<Purchase<unknown>, 'reference' | 'isSingle'>;
  isEarlier: boolean;
  askedAt: number;
  endedAt?: number;
  /** Like `endedAt`, but by `performance.now()`. */
  toldAt?: number;
  outcome?: PaymentOutcome<unknown, unknown>;
}

/**
 * Prevents double payments while the app runs. It has one entry for each account, kind of payment and payee. The
 * entries stay when the paying screens close.
 */
const turns = new Map<string, Turn>();
onSignedOut(() => turns.clear());

const keyOf = (kind: string, payee: string) => JSON.stringify([payingAccount(), kind, payee]);

/** In milliseconds. If a request hasn't reached the service after this time, it never will. */
export const longestDelay = 10 * 60_000;

const free = (key: string, turn: Turn) => {
  if (turns.get(key) === turn) turns.delete(key);
};

const tell = async ({ payer, onSettled, purchase, outcome, ...turn }: Turn) => {
  if (!outcome) return;
  // If the payment has the purchase's own reference, it isn't an earlier payment.
  const isEarlier = (turn.isEarlier || outcome.isEarlier) && outcome.payment.reference !== purchase?.reference;
  const isRepeatable = isEarlier && !purchase?.isSingle && outcome.answer !== undefined;
  payer?.setPaying(false);
  const { onPaid, onNotPaid, onNotKnown } = payer?.caller.callbacks ?? { onPaid: onSettled, onNotPaid: onSettled };
  const hear = { paid: onPaid, notPaid: onNotPaid, notKnown: onNotKnown }[outcome.standing];
  try {
    await hear?.({ ...outcome, isEarlier, isRepeatable } as PaymentOutcome<never, never>);
  } catch (error) {
    // If the caller's own code fails, only record the error, because the payment's result stays the same.
    recordError(error);
  }
};

const end = (key: string, turn: Turn, outcome: PaymentOutcome<unknown, unknown>) => {
  if (!turn.payer && outcome.standing === 'notKnown') return free(key, turn);
  Object.assign(turn, { outcome, endedAt: Date.now(), toldAt: performance.now() });
  const { standing, isMissing, isEarlier, reason, payment } = outcome;
  if (standing !== 'notKnown' && !isMissing) {
    // If the service has refused a new payment, it never had one. So there is nothing to remember.
    if (standing === 'notPaid' && !isEarlier && reason !== 'failed') forgetPayment(payment.reference);
    else noteResult(payment.reference, standing, () => turn.onSettled(outcome as PaymentOutcome<never, never>));
  }
  tell(turn);
};

/**
 * Call it if another screen asks for a payment that is in progress or has just ended. That screen then gets the result,
 * and the first screen no longer waits for it.
 */
const join = (turn: Turn, payer: Payer<never, never>, purchase: Turn['purchase']) => {
  if (turn.payer === payer) return;
  turn.payer?.setPaying(false);
  // The new result needs a guard against double taps, too.
  if (turn.outcome) turn.endedAt = Date.now();
  Object.assign(turn, { payer, purchase, isEarlier: true });
  if (turn.outcome) tell(turn);
  else payer.setPaying(true);
};

/** A second tap within this time is a double tap, even if the first payment has already ended. */
const isJustNow = (time = 0) => Math.abs(Date.now() - time) < readingTime;

/**
 * True if the previous payment has ended, so that this press starts a new one. False for the second tap of a double
 * tap. Also false if the owner pressed before reading that the previous payment was made. This happens if the app finds
 * that out while the new sum loads.
 */
const isOver = ({ outcome, payer, askedAt, endedAt, toldAt = 0 }: Turn, asking?: Payer<never, never>) => {
  if (!outcome) return false;
  if (outcome.standing !== 'paid') return payer !== asking || !isJustNow(askedAt);
  return !isJustNow(endedAt) && (payer !== undefined || !asking || lastPressAt() >= toldAt + readingTime);
};

const outcomeOf = <Answer, Details>(
  verdict: Verdict<Answer>,
  payment: UnsettledPayment<Details>,
  isEarlier = false,
): PaymentOutcome<Answer, Details> => ({ ...verdict, payment, isEarlier, text: wordsFor(verdict) });

/**
 * Waits until the owner is in the app and can see the result. If the phone ends the app before that, the app shows the
 * result at its next start.
 */
const whenOwnerIsBack = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState !== 'background') return resolve();
    const changes = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      changes.remove();
      resolve();
    });
  });

/**
 * Looks up an earlier payment. If the service has it, the payments that it has replaced are over. The phone forgets them
 * without telling the owner, because the owner wanted only one of them.
 */
const lookUp = async <Answer, Details>(kind: PaymentKind<Answer, Details>, payment: UnsettledPayment<Details>) => {
  const verdict = await lookUpPayment(kind, payment);
  if (verdict.answer) replacedBy(payment.reference).forEach(forgetPayment);
  return verdict;
};

/** Looks up one earlier payment, and tells the owner how it has ended. */
const settle = async <Answer, Details>(kind: PaymentKind<Answer, Details>, payment: UnsettledPayment<Details>) => {
  const key = keyOf(kind.name, payeeMarkOf(payment));
  const before = turns.get(key);
  if ((before && !isOver(before)) || unreadResult(payment.reference)) return;
  const turn: Turn = { onSettled: kind.onSettled, askedAt: 0, isEarlier: true };
  turns.set(key, turn);
  const session = endedSessions();
  // Compare the times now, and not after the lookup. After the lookup, the app also waits until the owner is back, and
  // that can take long.
  const couldArrive = Math.abs(Date.now() - payment.startedAt) <= longestDelay;
  const verdict = await lookUp(kind, payment).finally(whenOwnerIsBack);
  if (session !== endedSessions()) return;
  const isLost = verdict.isMissing && !couldArrive;
  end(key, turn, outcomeOf(isLost ? { standing: 'notPaid', reason: 'notSent' } : verdict, payment, true));
};

const oldestToEach = <Details>(payments: readonly UnsettledPayment<Details>[]) =>
  payments.filter((payment, index) => payments.findIndex((one) => payeeMarkOf(one) === payeeMarkOf(payment)) === index);

/** Looks up the oldest payment to each payee whose result isn't known. */
export const settleOldest = <Answer, Details>(kind: PaymentKind<Answer, Details>) =>
  Promise.all(oldestToEach(unsettledPayments<Details>(kind.name)).map((payment) => settle(kind, payment)));

/**
 * Looks up the payments of a kind whose result isn't known. Call it when the app starts, and when a screen for this
 * kind of payment opens.
 */
export const settlePayments = async <Answer, Details>(kind: PaymentKind<Answer, Details>) => {
  const known = unsettledPayments<Details>(kind.name);
  const oldest = oldestToEach(known);
  await settleOldest(kind);
  // If the app was closed while the owner paid the same payee again, there are several payments. Look up the next one
  // when the owner has read the result before.
  for (const { reference } of known.filter((payment) => !oldest.includes(payment))) {
    await new Promise((goOn) => setTimeout(goOn, 2 * readingTime));
    // Meanwhile, the payment may have ended, or the owner may have signed out.
    const payment = unsettledPayments<Details>(kind.name).find((one) => one.reference === reference);
    if (payment) await settle(kind, payment);
  }
};

/**
 * Call it if a press on "pay" has sent nothing because the sign-in had ended. Shows a message about it when the owner
 * has signed in again.
 */
export const tellNotSent = () => afterSignInAgain(() => showToast(texts.SIGN_IN_ENDED, { isShort: false }));

const run = async <Answer, Details>(kind: PaymentKind<Answer, Details>, purchase: Purchase<Details>) => {
  const { payee, amount, details } = purchase;
  const session = endedSessions();
  let reference = purchase.reference || generateOrderId();
  /** The earlier try of this payment, if it may still arrive. This one then has the same reference. */
  let firstTry: UnsettledPayment<Details> | undefined;
  /** References of earlier payments that this one replaces. */
  const replaced: string[] = [];
  /** Earlier payments that the service has received. The owner wants another payment in addition to them. */
  const beside: UnsettledPayment<Details>[] = [];
  for (const earlier of unsettledPayments<Details>(kind.name)) {
    if (!isPaidTo(earlier, purchase)) {
      // The owner has changed the purchase since the earlier try. So it needs a new reference.
      if (earlier.reference === reference) reference = generateOrderId();
      settle(kind, earlier);
      continue;
    }
    const isFailed = unreadResult(earlier.reference) === 'notPaid';
    const verdict: Verdict<Answer> = isFailed ? { standing: 'notPaid' } : await lookUp(kind, earlier);
    // If the owner has signed out during the lookup, stop. The next account must not pay for this purchase.
    if (session !== endedSessions()) throw new SignedOut({});
    const isOtherMeant = earlier.reference !== purchase.reference && repeatableReferences.has(earlier.reference);
    const isReplaced = verdict.standing === 'notKnown' && verdict.answer && kind.isReplaceable?.(verdict.answer);
    if (verdict.isMissing) {
      reference = earlier.reference;
      firstTry = earlier;
    } else if (verdict.standing === 'notPaid') {
      // The owner believes that the first payment was made, and wants a second one. So tell the owner that the first
      // one has failed.
      if (isOtherMeant) settle(kind, { ...earlier, payee: earlier.reference });
      else replaced.push(earlier.reference, ...replacedBy(earlier.reference));
    } else if (isReplaced) replaced.push(earlier.reference);
    else if (isOtherMeant && verdict.answer) beside.push(earlier);
    else {
      // If the lookup has failed, the owner now reads that the app will check the earlier payment first. So the next
      // press on "pay" no longer means a second payment.
      repeatableReferences.delete(earlier.reference);
      return outcomeOf(verdict, earlier, true);
    }
  }

  // A payment can't replace itself. Its reference belongs to the attempt that has failed.
  if (replaced.includes(reference)) reference = generateOrderId();

  const request = await purchase.request(reference);
  if (session !== endedSessions()) throw new SignedOut({});
  const payment: UnsettledPayment<Details> = { reference, startedAt: Date.now(), payee, amount, details };
  /** Returns this payment's result. It is "notKnown" as long as an earlier attempt may still arrive. */
  const outcome = (verdict: Verdict<Answer>) => {
    const isOpen = firstTry && (verdict.reason === 'notSent' || verdict.reason === 'rejected');
    const told = outcomeOf(isOpen ? { standing: 'notKnown', isMissing: true } : verdict, payment);
    if (told.standing !== 'notPaid') {
      // The next press for this payee must find only the new payment. So change the payee of each earlier payment to
      // its reference.
      for (const earlier of beside) keepPayment(kind.name, { ...earlier, payee: earlier.reference });
    }
    return { ...told, isAnother: beside.length > 0, isRepeated: firstTry !== undefined };
  };
  if (kind.lookUp && !keepPayment(kind.name, payment, [...replacedBy(reference), ...replaced])) {
    return outcome({ standing: 'notPaid', reason: 'notSent', text: texts.NO_ROOM });
  }
  try {
    const verdict = await sendPayment(kind, request);
    if (verdict.answer || verdict.refusal) replacedBy(reference).forEach(forgetPayment);
    if (verdict.answer || verdict.reason === 'notSent') return outcome(verdict);
    if (verdict.standing === 'notKnown') return outcome(await lookUp(kind, payment));
    if (verdict.standing === 'paid') {
      if (!kind.lookUp) return outcome(verdict);
      // A payment can still fail after the owner has verified it, so ask the service for the result. Ignore
      // `isMissing`, because the service may not have the payment yet.
      const { isMissing: _, ...made } = await lookUp(kind, payment);
      return outcome({ ...made, isProved: true });
    }
    if (!firstTry) return outcome(verdict);
    // This attempt wasn't paid. An earlier attempt with the same reference may have been paid, so ask the service.
    const first = await lookUp(kind, payment);
    if (first.answer) return outcomeOf(first, { ...payment, ...firstTry }, true);
    return outcome(first.isMissing ? verdict : { ...verdict, isMissing: true });
  } catch (error) {
    // If the app couldn't renew the sign-in, nothing was paid, so forget the payment. After a sign-out or an earlier
    // attempt, keep the payment, because it may have been made.
    if (error instanceof SignInLost && !(error instanceof SignedOut) && !firstTry) {
      forgetPayment(reference);
      tellNotSent();
    }
    throw error;
  }
};

/** Makes a payment. If the same payment is in progress or has just ended, the caller gets its result instead. */
export const payOnce = async <Answer, Details>(
  kind: PaymentKind<Answer, Details>,
  purchase: Purchase<Details>,
  payer: Payer<Answer, Details>,
) => {
  const key = keyOf(kind.name, markOf(purchase.payee));
  const before = turns.get(key);
  if (before && !isOver(before, payer)) return join(before, payer, purchase);

  const turn: Turn = { payer, onSettled: kind.onSettled, purchase, askedAt: Date.now(), isEarlier: false };
  turns.set(key, turn);
  payer.setPaying(true);
  const session = endedSessions();
  const outcome = await run(kind, purchase)
    .catch((error) => {
      // If the sign-in is lost, there is no result to show.
      if (error instanceof SignInLost) return;
      recordError(error);
      const { reference = '', payee, amount } = purchase;
      return outcomeOf({ standing: 'notKnown' }, { reference, startedAt: Date.now(), payee, amount });
    })
    .finally(whenOwnerIsBack)
    .finally(notePayment());
  if (outcome && session === endedSessions()) {
    if (purchase.form && outcome.standing !== 'notPaid') setDraftSaved(purchase.form);
    return end(key, turn, outcome);
  }
  free(key, turn);
  turn.payer?.setPaying(false);
  // While `isPaying` is true, no sign-in screen can open. This payment has no result to show, so set `isPaying` to
  // false if no other payment is in progress.
  if (!isPaymentRunning()) sessionOperations.learn({ isPaying: false });
};
