import { AppState } from 'react-native';
import { generateOrderId } from '@/core/generateOrderId';
import { afterSignInAgain, endedSessions, onSignedOut, sessionOperations } from '@/core/session';
import { createTexts } from '@/core/texts';
import { setDraftSaved } from '@/core/waitingDrafts';
import { showToast } from '@/platform/messages/toast';
import { readingTime } from '@/platform/messages/toastOptions';
import { recordError } from '@/platform/vendors/crashReports';
import { SignedOut, SignInLost } from '@/services/requests/runSignedIn';
import { askOnceMore } from './askOnceMore';
import type { PaymentCallbacks, PaymentKind, PaymentOutcome, Purchase } from './paymentKind';
import { isPaymentRunning, notePayment } from './paymentsOut';
import { lookUpPayment, sendPayment, type Verdict, wordsFor } from './sendPayment';
import { dropResult, noteResult, unreadResult } from './unreadResults';
import {
  forgetPayment,
  isPaidTo,
  keepPayment,
  knownPayments,
  markOf,
  payeeMarkOf,
  payingAccount,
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
  /** The time of the last press on "pay". */
  pressedAt?: number;
}

/** A payment in progress, or the lookup of an earlier one. */
interface Turn {
  /** The caller that was the last to ask for this payment. Missing if the app itself looks up an earlier payment. */
  payer?: Payer<never, never>;
  /** The reference that `payer` wants to use. */
  reference?: string;
  isEarlier: boolean;
}

/** The payments in progress: one for each account, kind of payment and payee. They go on when the screens close. */
const turns = new Map<string, Turn>();
onSignedOut(() => turns.clear());

const goodsMarkOf = ({ goods }: Pick<Purchase<unknown>, 'goods'>) => goods && markOf(goods);

const keyOf = (kind: string, payee: string) => JSON.stringify([payingAccount(), kind, payee]);

/** In milliseconds. If a request hasn't reached the service after this time, it never will. */
export const longestDelay = 10 * 60_000;

const free = (key: string, turn: Turn) => {
  if (turns.get(key) === turn) turns.delete(key);
};

/** Tells the result to the caller. Without a caller, a message tells it. */
const tell = async <Answer, Details>(
  { onSettled }: PaymentKind<Answer, Details>,
  { payer, reference, ...turn }: Turn,
  outcome: PaymentOutcome<Answer, Details>,
) => {
  const { standing, isMissing, reason, payment } = outcome;
  if (standing !== 'notKnown' && !isMissing) {
    // If the service has refused a new payment, it never had one. So there is nothing to remember.
    if (standing === 'notPaid' && !outcome.isEarlier && reason !== 'failed') forgetPayment(payment.reference);
    else noteResult(payment.reference, standing, () => onSettled(outcome));
  }
  // If the payment has the purchase's own reference, it isn't an earlier payment.
  const isEarlier = (turn.isEarlier || outcome.isEarlier) && payment.reference !== reference;
  payer?.setPaying(false);
  const { onPaid, onNotPaid, onNotKnown } = (payer as Payer<Answer, Details> | undefined)?.caller.callbacks ?? {
    onPaid: onSettled,
    onNotPaid: onSettled,
  };
  const hear = { paid: onPaid, notPaid: onNotPaid, notKnown: onNotKnown }[standing];
  try {
    await hear?.({ ...outcome, isEarlier });
  } catch (error) {
    // If the caller's own code fails, only record the error, because the payment's result stays the same.
    recordError(error);
  }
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
 * Call it when the service has a payment. Those that it has replaced are over, and nothing is told about them. But if the
 * owner has completed one of them in the meantime, both were made, so a message tells it.
 */
const endReplaced = async <Answer, Details>(kind: PaymentKind<Answer, Details>, reference: string) => {
  const replaced = replacedBy(reference);
  for (const payment of knownPayments<Details>(kind.name)) {
    if (!replaced.includes(payment.reference)) continue;
    const verdict: Verdict<Answer> = kind.isReplaceable
      ? await lookUpPayment(kind, payment)
      : { standing: 'notPaid', isMissing: true };
    const isOver = verdict.standing !== 'paid' && (verdict.answer || verdict.isMissing);
    if (isOver) dropResult(payment.reference);
    else {
      // This payment counts again. If the lookup has failed, the next start of the app tells its end.
      keepPayment(kind.name, payment);
      if (verdict.standing === 'paid') tell(kind, { isEarlier: true }, outcomeOf(verdict, payment, true));
    }
  }
};

/** Looks up an earlier payment. */
const lookUp = async <Answer, Details>(kind: PaymentKind<Answer, Details>, payment: UnsettledPayment<Details>) => {
  const verdict = await lookUpPayment(kind, payment);
  if (verdict.answer) await endReplaced(kind, payment.reference);
  return verdict;
};

/** Looks up one earlier payment, and tells the owner how it has ended. */
const settle = async <Answer, Details>(kind: PaymentKind<Answer, Details>, payment: UnsettledPayment<Details>) => {
  const { reference, startedAt, paidAt } = payment;
  const key = keyOf(kind.name, payeeMarkOf(payment));
  if (turns.has(key) || unreadResult(reference)) return;
  const turn: Turn = { isEarlier: true };
  turns.set(key, turn);
  const session = endedSessions();
  // Compare the times now, and not after the lookup. After the lookup, the app also waits until the owner is back, and
  // that can take long.
  const couldArrive = Math.abs(Date.now() - startedAt) <= longestDelay;
  const verdict = await lookUp(kind, payment).finally(whenOwnerIsBack);
  if (session !== endedSessions()) return;
  const isLost = verdict.isMissing && !couldArrive && !paidAt;
  free(key, turn);
  if (isLost && !turn.payer && replacedBy(reference).length) {
    // This payment was never made, so the earlier ones that it was to replace count again.
    forgetPayment(reference);
    return settlePayments(kind);
  }
  const lost = { standing: 'notPaid', reason: 'notSent' } as const;
  // The service may no longer list an older payment.
  const known = paidAt && verdict.isMissing ? ({ standing: 'paid' } as const) : verdict;
  tell(kind, turn, outcomeOf(isLost ? lost : known, payment, true));
};

/**
 * Looks up the payments of a kind whose result isn't known. Call it when the app starts, and when a screen for this
 * kind of payment opens.
 */
export const settlePayments = async <Answer, Details>(kind: PaymentKind<Answer, Details>): Promise<void> => {
  const open = unsettledPayments<Details>(kind.name);
  const payees = [...new Set(open.map(payeeMarkOf))];
  const settleAll = async (payee: string) => {
    for (const payment of open) if (payeeMarkOf(payment) === payee) await settle(kind, payment);
  };
  await Promise.all(payees.map(settleAll));
};

/**
 * Call it if a press on "pay" has sent nothing because the sign-in had ended. Shows a message about it when the owner
 * has signed in again.
 */
export const tellNotSent = () => afterSignInAgain(() => showToast(texts.SIGN_IN_ENDED, { isShort: false }));

/** What the earlier payments to the same payee mean for a new one. */
interface Earlier<Answer, Details> {
  /** The result of an earlier payment that the owner doesn't know yet. Nothing new is sent. */
  outcome?: PaymentOutcome<Answer, Details>;
  /** An equal payment that was made, or that the service is still processing. The owner has to agree to another one. */
  equal?: UnsettledPayment<Details>;
  /** An earlier request that may still arrive. The new payment then gets its reference, so that only one is made. */
  firstTry?: UnsettledPayment<Details>;
  /** References of the payments that the new one replaces. */
  replaced: string[];
}

/** Looks up the earlier payments to this payee before a new one is sent. */
const checkEarlier = async <Answer, Details>(
  kind: PaymentKind<Answer, Details>,
  purchase: Purchase<Details>,
): Promise<Earlier<Answer, Details>> => {
  const session = endedSessions();
  const found: Earlier<Answer, Details> = { replaced: [] };
  for (const payment of knownPayments<Details>(kind.name)) {
    if (!isPaidTo(payment, purchase)) continue;
    const hasSameGoods = !payment.goodsMark || payment.goodsMark === goodsMarkOf(purchase);
    if (payment.paidAt) {
      if (hasSameGoods) found.equal = payment;
      continue;
    }
    const hasFailed = unreadResult(payment.reference) === 'notPaid';
    const verdict: Verdict<Answer> = hasFailed ? { standing: 'notPaid' } : await lookUp(kind, payment);
    // If the owner has signed out during the lookup, stop. The next account must not pay for this purchase.
    if (session !== endedSessions()) throw new SignedOut({});
    const isOnItsWay = verdict.standing === 'notKnown' && verdict.answer !== undefined;
    if (verdict.isMissing) {
      found.firstTry = payment;
      // The owner has already said yes to this one.
      if (payment.isAgreed && hasSameGoods) found.equal = undefined;
    } else if (verdict.standing === 'notPaid' || (isOnItsWay && kind.isReplaceable?.(verdict.answer!))) {
      found.replaced.push(payment.reference, ...replacedBy(payment.reference));
    } else if (isOnItsWay && !purchase.isSingle) found.equal = payment;
    else return { ...found, outcome: outcomeOf(verdict, payment, true) };
  }
  return found;
};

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
    reference,
    startedAt: Date.now(),
    payee,
    goodsMark: goodsMarkOf(purchase),
    isAgreed: equal !== undefined || firstTry?.isAgreed,
    amount,
    details,
  };
  /** Returns this payment's result. It is "notKnown" as long as an earlier attempt may still arrive. */
  const outcome = (verdict: Verdict<Answer>) => {
    const isOpen = firstTry && (verdict.reason === 'notSent' || verdict.reason === 'rejected');
    const told = outcomeOf(isOpen ? { standing: 'notKnown', isMissing: true } : verdict, payment);
    return { ...told, isRepeated: firstTry !== undefined };
  };
  if (kind.lookUp && !keepPayment(kind.name, payment, [...replacedBy(reference), ...replaced])) {
    return outcome({ standing: 'notPaid', reason: 'notSent', text: texts.NO_ROOM });
  }
  try {
    const verdict = await sendPayment(kind, request);
    if (verdict.answer) await endReplaced(kind, reference);
    if (verdict.answer || verdict.reason === 'notSent') return outcome(verdict);
    if (verdict.standing === 'notKnown') return outcome(await lookUp(kind, payment));
    if (verdict.standing === 'paid') {
      if (!kind.lookUp) return outcome(verdict);
      // A payment can still fail after the owner has verified it, so ask the service for the result. Ignore
      // `isMissing`, because the service may not have the payment yet.
      const { isMissing: _, ...made } = await lookUp(kind, payment);
      const isEarly = made.standing === 'paid' && kind.isPaidEarly;
      return outcome({ ...made, ...(isEarly && { standing: 'notKnown' }), isProved: true });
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

/** Resolves to null if the owner doesn't want to pay once more, or if the sum has changed since. */
const run = async <Answer, Details>(kind: PaymentKind<Answer, Details>, purchase: Purchase<Details>) => {
  for (const other of unsettledPayments<Details>(kind.name)) if (!isPaidTo(other, purchase)) settle(kind, other);
  const earlier = await checkEarlier(kind, purchase);
  if (earlier.outcome) return earlier.outcome;
  const session = endedSessions();
  if (earlier.equal) {
    await whenOwnerIsBack();
    const isAgreed = await askOnceMore(earlier.equal, purchase);
    if (session !== endedSessions()) throw new SignedOut({});
    // The sum may have changed while the question was open.
    if (!isAgreed || (await purchase.isSumCurrent?.()) === false) return null;
    if (session !== endedSessions()) throw new SignedOut({});
  }
  return send(kind, purchase, earlier);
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
  if (running) {
    // The screen that asks last gets the result, and the one before no longer waits for it.
    running.payer?.setPaying(false);
    Object.assign(running, { payer, reference, isEarlier: true });
    return payer.setPaying(true);
  }

  const turn: Turn = { payer, reference, isEarlier: false };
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
    return tell(kind, turn, outcome);
  }
  turn.payer?.setPaying(false);
  if (outcome === null) turn.payer?.caller.callbacks.onDeclined?.();
  // While `isPaying` is true, no sign-in screen can open. This payment has no result to show, so set `isPaying` to
  // false if no other payment is in progress.
  if (!isPaymentRunning()) sessionOperations.learn({ isPaying: false });
};
