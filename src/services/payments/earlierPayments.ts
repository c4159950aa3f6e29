import { endedSessions, onSignedOut } from '@/core/session';
import { resultOrTimeout } from '@/platform/device/idle';
import { SignedOut } from '@/services/requests/runSignedIn';
import { askUntilKnown, shortestPause } from './askUntilKnown';
import type { PaymentKind, PaymentOutcome, Purchase } from './paymentKind';
import { lookUpPayment, outcomeOf, type Verdict } from './sendPayment';
import { free, keyOf, type Turn, tell, turns, whenOwnerIsBack } from './turns';
import { dropResult, unreadResult } from './unreadResults';
import {
  forgetPayment,
  goodsMarkOf,
  isPaidTo,
  keepPayment,
  knownPayments,
  payeeMarkOf,
  replacedBy,
  type UnsettledPayment,
  unsettledPayments,
} from './unsettledPayments';

/** In milliseconds. If a request hasn't reached the service after this time, it never will. */
export const longestDelay = 10 * 60_000;

const ageOf = ({ startedAt }: UnsettledPayment) => Math.abs(Date.now() - startedAt);

export const couldArrive = (payment: UnsettledPayment) => !payment.isRefused && ageOf(payment) <= longestDelay;

const day = 24 * 3_600_000;

/** If nobody can tell for a day whether a payment was made, an equal one is a new payment. */
const isOld = (payment: UnsettledPayment) => ageOf(payment) > day;

/**
 * Call it when the service has a payment. Those that it has replaced are over, and nothing is told about them. But if the
 * owner has completed one of them in the meantime, both were made, so a message tells it.
 */
export const endReplaced = async <Answer, Details>(kind: PaymentKind<Answer, Details>, reference: string) => {
  const replaced = replacedBy(reference);
  const session = endedSessions();
  for (const payment of knownPayments<Details>(kind.name)) {
    if (!replaced.includes(payment.reference)) continue;
    const verdict: Verdict<Answer> = kind.isReplaceable
      ? await lookUpPayment(kind, payment)
      : { standing: 'notPaid', isMissing: true };
    // The next account must not get this payment.
    if (session !== endedSessions()) return;
    if (verdict.standing === 'notPaid' || verdict.isMissing) dropResult(payment.reference);
    // A press on "pay" may have found it at the same time. Its screen then tells the result.
    else if (unreadResult(payment.reference) !== 'paid') {
      // This payment counts again. If it is made later, the next start of the app tells it.
      keepPayment(kind.name, { ...payment, isOvertaken: true });
      if (verdict.standing === 'paid') tell(kind, {}, outcomeOf(verdict, payment, true));
    }
  }
};

/** Looks up an earlier payment. */
export const lookUp = async <Answer, Details>(
  kind: PaymentKind<Answer, Details>,
  payment: UnsettledPayment<Details>,
) => {
  const verdict = await lookUpPayment(kind, payment);
  if (verdict.answer) await endReplaced(kind, payment.reference);
  return verdict;
};

/** Looks up one earlier payment, and tells the owner how it has ended. Returns the answer of the service. */
export const settle = async <Answer, Details>(
  kind: PaymentKind<Answer, Details>,
  payment: UnsettledPayment<Details>,
) => {
  const { reference, paidAt } = payment;
  const key = keyOf(kind.name, payeeMarkOf(payment));
  if (turns.has(key) || unreadResult(reference)) return;
  const turn: Turn = {};
  turns.set(key, turn);
  const session = endedSessions();
  // Compare the times now, and not after the lookup. After the lookup, the app also waits until the owner is back, and
  // that can take long.
  const mayArrive = couldArrive(payment);
  const verdict = await lookUp(kind, payment).finally(whenOwnerIsBack);
  // If the owner has pressed "pay" since, that payment does its own lookup, and this answer may be too old.
  if (session !== endedSessions() || turns.get(key) !== turn) return;
  const isLost = verdict.isMissing && !mayArrive && !paidAt;
  free(key, turn);
  const replaced = replacedBy(reference);
  const isForAnother = knownPayments(kind.name).some(
    (other) => replaced.includes(other.reference) && !other.isOvertaken,
  );
  if (isLost && isForAnother) {
    // This payment was never made, so the earlier ones that it was to replace count again.
    forgetPayment(reference);
    await settleOnce(kind);
    return;
  }
  // The owner has paid once more since. After a message that this payment has failed, she could pay again.
  const hasFailed = isLost || verdict.standing === 'notPaid';
  if (hasFailed && payment.isOvertaken) {
    forgetPayment(reference);
    return;
  }
  let told: Verdict<Answer> = verdict;
  if (isLost) told = { standing: 'notPaid', reason: 'notSent' };
  // The service may no longer list an older payment. But the app knows that it was made.
  else if (paidAt && !verdict.answer && !verdict.isUnanswered) told = { standing: 'paid' };
  tell(kind, turn, outcomeOf(told, payment, true));
  // The service will never find this payment. Keep it for a while, because the app has to ask before an equal one. But a
  // proved payment has arrived. The app shouldn't ask about it before the same payment of the next week.
  if (verdict.isUnlisted && !paidAt && ageOf(payment) > (payment.isProved ? 1 : 30) * day) forgetPayment(reference);
  return verdict.answer;
};

/** In milliseconds. For this time, the app asks by itself how a payment has ended. It outlasts the longest delay. */
const patience = 1.5 * longestDelay;
/** In milliseconds. If the service may say "paid" too early, the app asks only after this time. */
const longEnough = 30_000;

/** For each payment that the app asks about by itself, the function that ends this. */
const followed = new Map<string, () => void>();
onSignedOut(() => {
  for (const stop of followed.values()) stop();
  followed.clear();
});

/**
 * Asks how a payment has ended until the owner can be told. The older the payment, the longer the pauses, because many
 * owners pay for each megabyte.
 */
export const follow = <Answer, Details>(
  kind: PaymentKind<Answer, Details>,
  { reference }: UnsettledPayment,
  lastAnswer?: Answer,
) => {
  const find = () => {
    const payment = unsettledPayments<Details>(kind.name).find((one) => one.reference === reference);
    return payment && !kind.isAtBank?.(payment) ? payment : undefined;
  };
  // If the bank of a card decides, the screens of the order ask for the end.
  const isLast = (payment: UnsettledPayment, answer?: Answer) =>
    ageOf(payment) > patience || (answer && kind.isReplaceable?.(answer));
  const ask = async () => {
    const payment = find();
    return !payment || isLast(payment, await settle(kind, payment)) || undefined;
  };
  const pause = () => {
    const payment = find();
    const shortest = payment?.isProved && kind.isPaidEarly ? longEnough : shortestPause;
    return Math.max(shortest, payment ? ageOf(payment) / 2 : 0);
  };
  followed.get(reference)?.();
  const open = find();
  if (!kind.lookUp || !open || isLast(open, lastAnswer)) return;
  const stop = askUntilKnown(ask, () => followed.delete(reference), pause);
  followed.set(reference, stop);
};

/** Looks up the payments of a kind whose result isn't known. */
export const settleOnce = async <Answer, Details>(kind: PaymentKind<Answer, Details>): Promise<void> => {
  const open = unsettledPayments<Details>(kind.name);
  const payees = [...new Set(open.map(payeeMarkOf))];
  const settleAll = async (payee: string) => {
    for (const payment of open) if (payeeMarkOf(payment) === payee) await settle(kind, payment);
  };
  await Promise.all(payees.map(settleAll));
};

/**
 * Looks up the payments of a kind whose result isn't known, and asks again later for those that aren't finished. Call it
 * when the app starts, and when a screen for this kind of payment opens.
 */
export const settlePayments = async <Answer, Details>(kind: PaymentKind<Answer, Details>) => {
  await settleOnce(kind);
  for (const payment of unsettledPayments(kind.name)) follow(kind, payment);
};

/** What the earlier payments to the same payee mean for a new one. */
export interface Earlier<Answer, Details> {
  /** The result of an earlier payment that the owner doesn't know yet. Nothing new is sent. */
  outcome?: PaymentOutcome<Answer, Details>;
  /** An equal payment that was made, or that may have been made. The owner has to agree to another one. */
  equal?: UnsettledPayment<Details>;
  /** True if nobody can tell whether the equal payment was made. */
  isInDoubt?: boolean;
  /** An earlier request that may still arrive. The new payment then gets its reference, so that only one is made. */
  firstTry?: UnsettledPayment<Details>;
  /** References of the payments that the new one replaces. */
  replaced: string[];
}

/** Looks up the earlier payments to this payee before a new one is sent. */
export const checkEarlier = async <Answer, Details>(
  kind: PaymentKind<Answer, Details>,
  purchase: Purchase<Details>,
): Promise<Earlier<Answer, Details>> => {
  const session = endedSessions();
  /** Stops if the owner has signed out during a lookup. The next account must not pay for this purchase. */
  const stopOnceSignedOut = () => {
    if (session !== endedSessions()) throw new SignedOut({});
  };
  const found: Earlier<Answer, Details> = { replaced: [] };
  const askAbout = (equal: UnsettledPayment<Details>, isInDoubt = false) => Object.assign(found, { equal, isInDoubt });
  for (const payment of knownPayments<Details>(kind.name)) {
    if (!isPaidTo(payment, purchase)) continue;
    const hasSameGoods = !payment.goodsMark || payment.goodsMark === goodsMarkOf(purchase);
    if (payment.paidAt) {
      // One payment that was made is enough to ask the owner.
      if (!hasSameGoods || found.equal?.paidAt) continue;
      // An order may have been cancelled since it was placed. Unless the service soon says so, it still counts.
      const verdict = purchase.goods ? await resultOrTimeout(lookUpPayment(kind, payment)) : undefined;
      stopOnceSignedOut();
      if (verdict?.standing !== 'notPaid') askAbout(payment);
      continue;
    }
    const hasFailed = unreadResult(payment.reference) === 'notPaid';
    const verdict: Verdict<Answer> = hasFailed ? { standing: 'notPaid' } : await lookUp(kind, payment);
    stopOnceSignedOut();
    const { standing, answer, isMissing, isUnanswered } = verdict;
    const replace = () => found.replaced.push(payment.reference, ...replacedBy(payment.reference));
    const told = { ...found, outcome: outcomeOf(verdict, payment, true) };
    if (standing === 'paid') return told;
    if (standing === 'notPaid') replace();
    else if (answer) {
      // The service is still at work.
      const isReplaceable = kind.isReplaceable?.(answer);
      if (purchase.isSingle === true) return told;
      // The owner goes on with this payment, for example on the page of a card's bank.
      if (isReplaceable && payment.reference === purchase.reference) found.firstTry = payment;
      else {
        if (!isReplaceable || !payment.isOvertaken) askAbout(payment);
        if (isReplaceable) replace();
      }
    } else if (isMissing) {
      if (payment.isUsedUp && !couldArrive(payment)) replace();
      else {
        found.firstTry = payment;
        // The owner has already said yes to this one.
        if (payment.isAgreed && hasSameGoods) found.equal = undefined;
      }
    } else if (isUnanswered && couldArrive(payment)) return told;
    // Nobody can tell whether it was made.
    else if (isOld(payment)) {
      if (!payment.isOvertaken) askAbout(payment, true);
      // After a failed lookup, the payment stays open, so that the owner still hears how it has ended.
      if (!isUnanswered) replace();
    } else {
      askAbout(payment, true);
      if (!payment.isUsedUp) found.firstTry = payment;
    }
  }
  return found;
};
