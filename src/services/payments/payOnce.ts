import { AppState } from 'react-native';
import { generateOrderId } from '@/core/generateOrderId';
import { endedSessions, onceBackIn, onSignedOut, sessionOperations } from '@/core/session';
import { createTexts } from '@/core/texts';
import { setDraftSaved } from '@/core/waitingDrafts';
import { showToast } from '@/platform/messages/toast';
import { recordError } from '@/platform/vendors/crashReports';
import { SignedOut, SignInLost } from '@/services/requests/runSignedIn';
import type { PaymentCallbacks, PaymentKind, PaymentOutcome, Purchase } from './paymentKind';
import { isPaymentOut, notePayment } from './paymentsOut';
import { lookUpPayment, sendPayment, type Verdict, wordsFor } from './sendPayment';
import {
  forgetPayment,
  isPaidTo,
  keepPayment,
  knownAsEarlier,
  payingAccount,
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

/** Who asks for payments and hears of them: a screen, as a rule. */
export interface Payer<Answer, Details> {
  caller: { readonly callbacks: PaymentCallbacks<Answer, Details> };
  setPaying: (isPaying: boolean) => void;
}

/** One payment under way, or the last one of its key. */
interface Turn {
  /** Whoever has asked last. Nobody has, while an earlier payment is looked up by itself. */
  payer?: Payer<never, never>;
  /** Hears of the end where nobody has asked. */
  onSettled?: (outcome: PaymentOutcome<never, never>) => unknown;
  /** For which it was asked last. */
  purchase?: Pick<Purchase<unknown>, 'reference' | 'isSingle'>;
  isEarlier: boolean;
  askedAt: number;
  endedAt?: number;
  outcome?: PaymentOutcome<unknown, unknown>;
}

/** The one guard against paying twice, by account, kind and payee. It outlives the screens that pay. */
const turns = new Map<string, Turn>();
onSignedOut(() => turns.clear());

const keyOf = (kind: string, payee: string) => JSON.stringify([payingAccount(), kind, payee]);

/** A second tap may still be on its way when a quick answer has come. In milliseconds. */
const doubleTap = 1000;
/** A request that the service doesn't know after this time, in milliseconds, won't reach it any more. */
export const longestWay = 10 * 60_000;

const free = (key: string, turn: Turn) => {
  if (turns.get(key) === turn) turns.delete(key);
};

const tell = async ({ payer, onSettled, purchase, outcome, ...turn }: Turn) => {
  if (!outcome) return;
  // Tried again, a purchase is still the same one: it has gone through, whichever try it was.
  const isEarlier = (turn.isEarlier || outcome.isEarlier) && outcome.payment.reference !== purchase?.reference;
  const isRepeatable = isEarlier && !purchase?.isSingle && outcome.answer !== undefined;
  payer?.setPaying(false);
  const { onPaid, onNotPaid, onNotKnown } = payer?.caller.callbacks ?? { onPaid: onSettled, onNotPaid: onSettled };
  const hear = { paid: onPaid, notPaid: onNotPaid, notKnown: onNotKnown }[outcome.standing];
  try {
    await hear?.({ ...outcome, isEarlier, isRepeatable } as PaymentOutcome<never, never>);
  } catch (error) {
    // The payment has ended as it has: a fault in the caller's own steps doesn't change that.
    recordError(error);
  }
};

const end = (key: string, turn: Turn, outcome: PaymentOutcome<unknown, unknown>) => {
  if (!turn.payer && outcome.standing === 'notKnown') return free(key, turn);
  Object.assign(turn, { outcome, endedAt: Date.now() });
  if (outcome.standing !== 'notKnown' && !outcome.isMissing) forgetPayment(outcome.payment.reference);
  tell(turn);
};

/** Another screen has asked for a payment that is under way: it hears of that one, in place of the first. */
const join = (turn: Turn, payer: Payer<never, never>, purchase: Turn['purchase']) => {
  if (turn.payer === payer) return;
  turn.payer?.setPaying(false);
  Object.assign(turn, { payer, purchase, isEarlier: true });
  if (turn.outcome) tell(turn);
  else payer.setPaying(true);
};

const isJustNow = (time = 0) => Math.abs(Date.now() - time) < doubleTap;

/**
 * Whether it has ended for good. Who has been told that it failed may ask anew at once: then only the second half of a
 * double tap doesn't count.
 */
const isOver = ({ outcome, payer, askedAt, endedAt }: Turn, asking: Payer<never, never>) => {
  if (!outcome) return false;
  return outcome.standing === 'paid' ? !isJustNow(endedAt) : payer !== asking || !isJustNow(askedAt);
};

const outcomeOf = <Answer, Details>(
  verdict: Verdict<Answer>,
  payment: UnsettledPayment<Details>,
  isEarlier = false,
): PaymentOutcome<Answer, Details> => ({ ...verdict, payment, isEarlier, text: wordsFor(verdict) });

/**
 * A phone may end an app that is put away. So an end counts as known only once its owner is there to see it: else the
 * next start tells it.
 */
const ownerIsThere = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState !== 'background') return resolve();
    const changes = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      changes.remove();
      resolve();
    });
  });

/** Looks up one earlier payment and tells its owner how it has ended. */
const settle = async <Answer, Details>(kind: PaymentKind<Answer, Details>, payment: UnsettledPayment<Details>) => {
  const key = keyOf(kind.name, payment.payee ?? payment.reference);
  const before = turns.get(key);
  if (before && !before.outcome) return;
  const turn: Turn = { onSettled: kind.onSettled, askedAt: 0, isEarlier: true };
  turns.set(key, turn);
  const session = endedSessions();
  // Until its owner is back, what was missing then may have arrived.
  const couldArrive = Math.abs(Date.now() - payment.startedAt) <= longestWay;
  const verdict = await lookUpPayment(kind, payment).finally(ownerIsThere);
  if (session !== endedSessions()) return;
  const isLost = verdict.isMissing && !couldArrive;
  end(key, turn, outcomeOf(isLost ? { standing: 'notPaid', reason: 'notSent' } : verdict, payment, true));
};

/** Looks up the payments of a kind whose end isn't known: at the start of the app, and where its list opens. */
export const settlePayments = <Answer, Details>(kind: PaymentKind<Answer, Details>) =>
  Promise.all(unsettledPayments<Details>(kind.name).map((payment) => settle(kind, payment)));

/** For a press that has come to nothing because the sign-in had ended: its owner is on the way to sign in again. */
export const tellNotSent = () => onceBackIn(() => showToast(texts.SIGN_IN_ENDED, { isShort: false }));

const run = async <Answer, Details>(kind: PaymentKind<Answer, Details>, purchase: Purchase<Details>) => {
  const { payee, amount, details } = purchase;
  const session = endedSessions();
  let reference = purchase.reference || generateOrderId();
  let isRepeated = false;
  /** Given up by this one, once the service has it. */
  const replaced: string[] = [];
  /** The service has them, and their owner wants another one. */
  const beside: UnsettledPayment<Details>[] = [];
  for (const earlier of unsettledPayments<Details>(kind.name)) {
    if (!isPaidTo(earlier, purchase)) {
      // The owner has changed what she pays for since the first try.
      if (earlier.reference === reference) reference = generateOrderId();
      settle(kind, earlier);
      continue;
    }
    const verdict = await lookUpPayment(kind, earlier);
    // What one account has asked for is not paid by the next.
    if (session !== endedSessions()) throw new SignedOut({});
    const isOtherMeant = earlier.reference !== purchase.reference && knownAsEarlier.has(earlier.reference);
    const isReplaced = verdict.standing === 'notKnown' && verdict.answer && kind.isReplaceable?.(verdict.answer);
    if (verdict.isMissing) {
      reference = earlier.reference;
      isRepeated = true;
    } else if (verdict.standing === 'notPaid') {
      // Who wants another one counts on the first, and hears how it has ended.
      if (isOtherMeant) settle(kind, { ...earlier, payee: earlier.reference });
      else forgetPayment(earlier.reference);
    } else if (isReplaced) replaced.push(earlier.reference);
    else if (isOtherMeant && verdict.answer) beside.push(earlier);
    else return outcomeOf(verdict, earlier, true);
  }

  const request = await purchase.request(reference);
  if (session !== endedSessions()) throw new SignedOut({});
  const payment: UnsettledPayment<Details> = { reference, startedAt: Date.now(), payee, amount, details };
  /** What didn't leave this time, or not past the risk check, may still arrive from the time before. */
  const outcome = (verdict: Verdict<Answer>) => {
    const isOpen = isRepeated && (verdict.reason === 'notSent' || verdict.reason === 'rejected');
    const told = outcomeOf(isOpen ? { standing: 'notKnown', isMissing: true } : verdict, payment);
    if (told.standing !== 'notPaid') {
      // From now on they are asked for by nobody, and their end is told by itself: the next press means this one.
      for (const earlier of beside) keepPayment(kind.name, { ...earlier, payee: earlier.reference });
    }
    return { ...told, isAnother: beside.length > 0 };
  };
  if (kind.lookUp && !keepPayment(kind.name, payment)) {
    return outcome({ standing: 'notPaid', reason: 'notSent', text: texts.NO_ROOM });
  }
  try {
    const verdict = await sendPayment(kind, request);
    if (verdict.answer || verdict.refusal) replaced.forEach(forgetPayment);
    if (verdict.answer || verdict.reason === 'notSent') return outcome(verdict);
    if (verdict.standing === 'notKnown') return outcome(await lookUpPayment(kind, payment));
    if (verdict.standing === 'paid') {
      if (!kind.lookUp) return outcome(verdict);
      // Its owner has proved it: what has come of it, the proof doesn't tell, and the service may not know it yet.
      const { isMissing: _, ...made } = await lookUpPayment(kind, payment);
      return outcome({ ...made, isProved: true });
    }
    if (!isRepeated) return outcome(verdict);
    // The try before may have been made. If it wasn't, it won't be: a service refuses a reference for good.
    const first = await lookUpPayment(kind, payment);
    if (first.answer) return outcomeOf(first, payment, true);
    return outcome(first.isMissing ? verdict : { ...verdict, isMissing: true });
  } catch (error) {
    // Without a sign-in nothing was paid; of an account that has left, nobody can tell.
    if (error instanceof SignInLost && !(error instanceof SignedOut) && !isRepeated) {
      forgetPayment(reference);
      tellNotSent();
    }
    throw error;
  }
};

/** Makes a payment, unless it is under way or was made before; whoever asks hears how it stands. */
export const payOnce = async <Answer, Details>(
  kind: PaymentKind<Answer, Details>,
  purchase: Purchase<Details>,
  payer: Payer<Answer, Details>,
) => {
  const key = keyOf(kind.name, purchase.payee);
  const before = turns.get(key);
  if (before && !isOver(before, payer)) return join(before, payer, purchase);

  const turn: Turn = { payer, purchase, askedAt: Date.now(), isEarlier: false };
  turns.set(key, turn);
  payer.setPaying(true);
  const session = endedSessions();
  const outcome = await run(kind, purchase)
    .catch((error) => {
      // The owner is on the way to sign in again.
      if (error instanceof SignInLost) return;
      recordError(error);
      const { reference = '', payee, amount } = purchase;
      return outcomeOf({ standing: 'notKnown' }, { reference, startedAt: Date.now(), payee, amount });
    })
    .finally(ownerIsThere)
    .finally(notePayment());
  if (outcome && session === endedSessions()) {
    if (purchase.form && outcome.standing !== 'notPaid') setDraftSaved(purchase.form);
    return end(key, turn, outcome);
  }
  free(key, turn);
  turn.payer?.setPaying(false);
  // No result follows for which the login would have to wait.
  if (!isPaymentOut()) sessionOperations.learn({ isPaying: false });
};
