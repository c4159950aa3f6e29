import { gateNow, onSignedOut, sessionOperations } from '@/core/session';

/** Payments whose callers wait for the result. */
const out = new Set<object>();
/**
 * After a sign-out, a payment that waits for a proof never gets a result. So forget it, or it would count as running
 * forever.
 */
onSignedOut(() => out.clear());

export const isPaymentRunning = () => out.size > 0;

/** Counts a payment as running until the returned function is called. */
export const notePayment = () => {
  const payment = {};
  out.add(payment);
  // An owner who is already in the app stays in it until the result shows, even if the MPIN is needed in the meantime.
  // An owner who still has to sign in or enter the MPIN must not get into the app by this payment.
  if (gateNow() === 'open') sessionOperations.learn({ isPaying: true });
  return () => void out.delete(payment);
};
