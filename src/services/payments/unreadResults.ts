import { AppState } from 'react-native';
import { onSignedOut } from '@/core/session';
import { showToast } from '@/platform/messages/toast';
import type { PaymentOutcome, Standing } from './paymentKind';
import { forgetPayment, markPaid, replacedBy } from './unsettledPayments';

interface Result {
  standing: Standing;
  /** Shows the result in a message over any screen. */
  tell?: () => unknown;
  /** True while the owner still looks at a screen that says that the result isn't known. */
  isReplacingDoubt?: boolean;
  /** True if a message shows it until the owner touches the screen. */
  isInMessage?: boolean;
}

/** Results that the app knows and the owner may not have read yet, by the reference of their payment. */
const unread = new Map<string, Result>();
onSignedOut(() => unread.clear());

/** References of the payments whose screen is in front of the owner. */
const inFront = new Set<string>();
export const isResultInFront = (reference = '') => inFront.has(reference);

export const unreadResult = (reference: string) => unread.get(reference)?.standing;

/**
 * Call this when a payment has ended, and show its result. Until the owner has read it, the app shows it again at its
 * next start.
 */
export const noteResult = (reference: string, standing: Standing, tell?: Result['tell']) => {
  unread.set(reference, { standing, tell, isReplacingDoubt: isResultInFront(reference) });
  if (standing === 'paid') replacedBy(reference).forEach(dropResult);
  markPaid(reference, standing === 'paid');
};

/** Call this when a result was in front of the owner for `readingTime`. */
export const resultRead = (reference: string) => {
  if (unread.delete(reference) && AppState.currentState !== 'background') forgetPayment(reference);
};

/** Call this when a result's screen was in front for `readingTime`. */
export const screenRead = (reference: string) => {
  // The result came when this screen was covered, so the screen still says that nobody knows it.
  if (!unread.get(reference)?.isInMessage) resultRead(reference);
};

/** Call this when a newer payment has taken the place of this one. A message that still waits isn't shown then. */
export const dropResult = (reference: string) => {
  unread.delete(reference);
  forgetPayment(reference);
};

/** Call this when a screen with a payment's result comes to the front, even if the result isn't known yet. */
export const resultOpened = (reference: string) => {
  if (reference) inFront.add(reference);
  const result = unread.get(reference);
  if (result) result.isReplacingDoubt = false;
};

/** Call this when the owner no longer sees such a screen, even if only because the app is in the background. */
export const resultClosed = (reference: string) => void inFront.delete(reference);

/** Call this when the owner has left a result too early to read it. */
export const resultLeft = (reference: string) => {
  const { standing, tell, isReplacingDoubt } = unread.get(reference) ?? {};
  // An owner who leaves a failed payment so quickly tries again, and would take the message for the new result.
  if (standing === 'paid' && !isReplacingDoubt) tell?.();
};

const kinds = { paid: 'good', notPaid: 'bad', notKnown: 'note' } as const;

type Ended = Pick<PaymentOutcome<unknown, unknown>, 'standing' | 'payment'> & { isEarlier?: boolean };

/** Tells in a message how a payment has ended. */
export const tellResult = ({ standing, payment: { reference }, isEarlier }: Ended, message: string) => {
  const result = unread.get(reference);
  // After a successful second try, the message about the first one would invite another payment.
  const mayBeOver = standing === 'notPaid' && result !== undefined;
  // The app asks by itself how an earlier payment has ended, so the owner may not be looking at this moment.
  const staysOpen = isEarlier && standing === 'notPaid';
  if (result) result.isInMessage = staysOpen;
  showToast(message, {
    isShort: false,
    kind: kinds[standing],
    staysOpen,
    onRead: () => resultRead(reference),
    isOver: () => mayBeOver && !unread.has(reference),
  });
};
