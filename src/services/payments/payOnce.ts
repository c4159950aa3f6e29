import { generateOrderId } from '@/core/generateOrderId';
import { afterSignInAgain, endedSessions, sessionOperations } from '@/core/session';
import { createTexts } from '@/core/texts';
import { setDraftSaved } from '@/core/waitingDrafts';
import { showToast } from '@/platform/messages/toast';
import { readingTime } from '@/platform/messages/toastOptions';
import { recordError } from '@/platform/vendors/crashReports';
import { SignedOut, SignInLost } from '@/services/requests/runSignedIn';
import { askOnceMore } from './askOnceMore';
import { checkEarlier, couldArrive, type Earlier, endReplaced, follow, lookUp, settle } from './earlierPayments';
import type { PaymentKind, Purchase } from './paymentKind';
import { isPaymentRunning, notePayment } from './paymentsOut';
import { outcomeOf, sendPayment, type Verdict } from './sendPayment';
import { free, keyOf, type Payer, type Turn, tell, turns, whenOwnerIsBack } from './turns';
import {
  forgetPayment,
  goodsMarkOf,
  isPaidTo,
  keepPayment,
  knownPayments,
  markOf,
  markOvertaken,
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

/**
 * Call it if a press on "pay" has sent nothing because the sign-in had ended. Shows a message about it when the owner
 * has signed in again.
 */
export const tellNotSent = () => afterSignInAgain(() => showToast(texts.SIGN_IN_ENDED, { isShort: false }));

/** Sends a payment, and finds out whether it was made. */
const send = async <Answer, Details>(
  kind: PaymentKind<Answer, Details>,
  purchase: Purchase<Details>,
  { equal, firstTry, replaced }: Earlier<Answer, Details>,
) => {
  const { payee, amount, details } = purchase;
  const session = endedSessions();
  // Each payment has a reference of its own. Only the earlier try of the same payment shares it.
  const isUsed = knownPayments(kind.name).some((payment) => payment.reference === purchase.reference);
  const reference = firstTry?.reference ?? ((!isUsed && purchase.reference) || generateOrderId());
  const request = await purchase.request(reference);
  if (session !== endedSessions()) throw new SignedOut({});
  const payment: UnsettledPayment<Details> = {
    ...firstTry,
    isUsedUp: false,
    isOvertaken: false,
    reference,
    startedAt: Date.now(),
    payee,
    goodsMark: goodsMarkOf(purchase),
    isAgreed: equal !== undefined || firstTry?.isAgreed,
    amount,
    details,
  };
  /** Returns this payment's result. If nothing was sent, an earlier attempt may still arrive. */
  const outcome = (verdict: Verdict<Answer>) => {
    const isOpen = firstTry && verdict.reason === 'notSent';
    const told = outcomeOf(isOpen ? { standing: 'notKnown', isMissing: true } : verdict, payment);
    return { ...told, isRepeated: firstTry !== undefined };
  };
  if (kind.lookUp && !keepPayment(kind.name, payment, [...replacedBy(reference), ...replaced])) {
    return outcome({ standing: 'notPaid', reason: 'notSent', text: texts.NO_ROOM });
  }
  try {
    const verdict = await sendPayment(kind, request);
    if (session !== endedSessions()) throw new SignedOut({});
    const { answer, standing, reason, refusal, serviceId, isProved, text } = verdict;
    if (serviceId) {
      payment.serviceId = serviceId;
      keepPayment(kind.name, payment);
    }
    if (answer) await endReplaced(kind, reference);
    if (answer || !kind.lookUp) return outcome(verdict);

    // This attempt or the earlier one may have been made, so ask the service. If this one is over, only the earlier one
    // is left, with its own time, goods and sum.
    const isOver = standing === 'notPaid' || refusal !== undefined;
    const open = isOver ? { ...payment, ...firstTry, isOvertaken: false } : payment;
    if (isProved) open.isProved = true;
    if (refusal) {
      open.isUsedUp = true;
      // A known refusal is about the reference, so it also ends the earlier attempt, unless the owner has proved that one.
      // An unknown refusal may not end it.
      open.isRefused = !firstTry || (standing === 'notPaid' && !open.isProved);
    }
    keepPayment(kind.name, open);
    if (reason === 'notSent' || (standing === 'notPaid' && !firstTry)) return outcome(verdict);
    const found = await lookUp(kind, open);
    if (isProved) {
      const isEarly = found.standing === 'paid' && kind.isPaidEarly;
      return outcome({ ...found, ...(isEarly && { standing: 'notKnown' }), isProved });
    }
    if (found.answer && isOver && firstTry) return outcomeOf(found, open, true);
    const isNotMade = isOver && found.isMissing && !couldArrive(open);
    return outcome(isNotMade ? { reason: 'refused', ...verdict, standing: 'notPaid' } : { text, refusal, ...found });
  } catch (error) {
    // If the app couldn't renew the sign-in, this attempt was never sent. After a sign-out, it may have been made.
    if (error instanceof SignInLost && session === endedSessions()) {
      if (firstTry) keepPayment(kind.name, firstTry);
      else {
        forgetPayment(reference);
        tellNotSent();
      }
    }
    throw error;
  }
};

/** Resolves to null if the owner doesn't want to pay once more, or if the sum has changed since. */
const run = async <Answer, Details>(kind: PaymentKind<Answer, Details>, purchase: Purchase<Details>) => {
  for (const other of unsettledPayments<Details>(kind.name)) if (!isPaidTo(other, purchase)) settle(kind, other);
  const earlier = await checkEarlier(kind, purchase);
  if (earlier.outcome) return earlier.outcome;
  const session = endedSessions();
  if (earlier.equal) {
    await whenOwnerIsBack();
    const isAgreed = await askOnceMore(earlier.equal, purchase, earlier.isInDoubt);
    if (session !== endedSessions()) throw new SignedOut({});
    // The sum may have changed while the question was open.
    if (!isAgreed || (await purchase.isSumCurrent?.()) === false) return null;
    if (session !== endedSessions()) throw new SignedOut({});
  }
  const outcome = await send(kind, purchase, earlier);
  const isAnother = earlier.equal?.reference !== outcome.payment.reference;
  if (earlier.equal && earlier.isInDoubt && isAnother && outcome.standing !== 'notPaid') {
    markOvertaken(earlier.equal.reference);
  }
  return outcome;
};

/** A second press on the same screen within this time is the second half of a double tap. */
const isDoubleTap = ({ pressedAt = 0 }: Payer<never, never>) => Math.abs(Date.now() - pressedAt) < readingTime;

/**
 * Makes a payment. If the same payment is in progress, the caller gets its result instead. If an equal one was made in
 * the last minutes, the owner is asked first.
 */
export const payOnce = async <Answer, Details>(
  kind: PaymentKind<Answer, Details>,
  purchase: Purchase<Details>,
  payer: Payer<Answer, Details>,
) => {
  if (isDoubleTap(payer)) return;
  payer.pressedAt = Date.now();
  const key = keyOf(kind.name, markOf(purchase.payee));
  const { reference } = purchase;
  const running = turns.get(key);
  if (running?.payer === payer) return;
  // If the app only looks up an earlier payment, the new turn takes the place of that one.
  if (running?.payer) {
    // The screen that asks last gets the result, and the one before no longer waits for it.
    running.payer.setPaying(false);
    Object.assign(running, { payer, reference, hasJoined: true });
    return payer.setPaying(true);
  }

  const turn: Turn = { payer, reference };
  turns.set(key, turn);
  payer.setPaying(true);
  const session = endedSessions();
  const outcome = await run(kind, purchase)
    .catch((error) => {
      // If the sign-in is lost, there is no result to show.
      if (error instanceof SignInLost) return;
      recordError(error);
      const { payee, amount } = purchase;
      const payment = { reference: reference ?? '', startedAt: Date.now(), payee, amount };
      return outcomeOf<Answer, Details>({ standing: 'notKnown' }, payment);
    })
    .finally(whenOwnerIsBack)
    .finally(notePayment());
  free(key, turn);
  if (outcome && session === endedSessions()) {
    if (purchase.form && outcome.standing !== 'notPaid') setDraftSaved(purchase.form);
    if (outcome.standing === 'notKnown') follow(kind, outcome.payment, outcome.answer);
    return tell(kind, turn, outcome);
  }
  turn.payer?.setPaying(false);
  if (outcome === null) turn.payer?.caller.callbacks.onDeclined?.();
  // While `isPaying` is true, no sign-in screen can open. This payment has no result to show, so set `isPaying` to
  // false if no other payment is in progress.
  if (!isPaymentRunning()) sessionOperations.learn({ isPaying: false });
};
