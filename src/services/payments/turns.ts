import { AppState } from 'react-native';
import { onSignedOut } from '@/core/session';
import { recordError } from '@/platform/vendors/crashReports';
import type { PaymentCallbacks, PaymentKind, PaymentOutcome } from './paymentKind';
import { isResultInFront, noteResult } from './unreadResults';
import { forgetPayment, payingAccount } from './unsettledPayments';

/** The caller that asks for payments and gets their results. Usually it is a screen. */
export interface Payer<Answer, Details> {
  caller: { readonly callbacks: PaymentCallbacks<Answer, Details> };
  setPaying: (isPaying: boolean) => void;
  /** The time of the last press on "pay". */
  pressedAt?: number;
}

/** A payment in progress, or the lookup of an earlier one. */
export interface Turn {
  /** The caller that was the last to ask for this payment. Missing if the app itself looks up an earlier payment. */
  payer?: Payer<never, never>;
  /** The reference that `payer` wants to use. */
  reference?: string;
  /** True if `payer` has asked for this payment while it was already in progress. */
  hasJoined?: boolean;
}

/** The payments in progress: one for each account, kind of payment and payee. They go on when the screens close. */
export const turns = new Map<string, Turn>();
onSignedOut(() => turns.clear());

export const keyOf = (kind: string, payee: string) => JSON.stringify([payingAccount(), kind, payee]);

export const free = (key: string, turn: Turn) => {
  if (turns.get(key) === turn) turns.delete(key);
};

/**
 * Waits until the owner is in the app and can see the result. If the phone ends the app before that, the app shows the
 * result at its next start.
 */
export const whenOwnerIsBack = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState !== 'background') return resolve();
    const changes = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      changes.remove();
      resolve();
    });
  });

/** The result, corrected by the kind of payment. If that code fails, the owner still has to hear the result. */
const corrected = <Answer, Details>(kind: PaymentKind<Answer, Details>, outcome: PaymentOutcome<Answer, Details>) => {
  try {
    return kind.asAnswered?.(outcome) ?? outcome;
  } catch (error) {
    recordError(error);
    return outcome;
  }
};

/** The last caller that was told that the result isn't known, by the payment's reference. */
const inDoubt = new Map<string, Turn>();
onSignedOut(() => inDoubt.clear());

/**
 * Tells the result to the caller. Without a caller, a message tells it. But if the owner still looks at the screen that
 * says "not known", the caller of that screen gets the result, and shows it there.
 */
export const tell = async <Answer, Details>(
  kind: PaymentKind<Answer, Details>,
  turn: Turn,
  found: PaymentOutcome<Answer, Details>,
) => {
  const { onSettled } = kind;
  const outcome = corrected(kind, found);
  const { standing, isMissing, reason, payment } = outcome;
  const isReadingDoubt = !turn.payer && standing !== 'notKnown' && isResultInFront(payment.reference);
  const { payer, reference, hasJoined } = (isReadingDoubt && inDoubt.get(payment.reference)) || turn;
  if (standing !== 'notKnown' && !isMissing) {
    // If the service has refused a new payment, it never had one. So there is nothing to remember.
    if (standing === 'notPaid' && !outcome.isEarlier && reason !== 'failed') forgetPayment(payment.reference);
    else noteResult(payment.reference, standing, () => onSettled(outcome));
  }
  // If the payment has the purchase's own reference, it isn't an earlier payment, unless it turned out to be another one.
  const isOwn = payment.reference === reference && outcome === found;
  const isEarlier = (hasJoined || outcome.isEarlier) && !isOwn;
  if (standing !== 'notKnown') inDoubt.delete(payment.reference);
  else if (payer) inDoubt.set(payment.reference, { payer, reference: isEarlier ? reference : payment.reference });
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
