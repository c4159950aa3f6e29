import { gateNow, onSignedOut, sessionOperations } from '@/core/session';

/** Payments whose callers wait for the result. */
const out = new Set<object>();
/** After a sign-out, a payment that waits for a proof gets no answer any more. */
onSignedOut(() => out.clear());

export const isPaymentRunning = () => out.size > 0;

/** Counts a payment as running until the returned function is called. */
export const notePayment = () => {
  const payment = {};
  out.add(payment);
  // A payment keeps a signed-in owner in the app, but doesn't let in an owner who is outside.
  if (gateNow() === 'open') sessionOperations.learn({ isPaying: true });
  return () => void out.delete(payment);
};
