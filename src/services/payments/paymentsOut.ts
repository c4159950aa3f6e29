import { gateNow, onSignedOut, sessionOperations } from '@/core/session';

/** Payments whose callers wait for the result. */
const out = new Set<object>();
/**
 * A payment that waits for verification never gets a result after a sign-out. So forget it, or it would count as in
 * progress forever.
 */
onSignedOut(() => out.clear());

export const isPaymentRunning = () => out.size > 0;

/** Counts a payment as in progress until the returned function is called. */
export const notePayment = () => {
  const payment = {};
  out.add(payment);
  // `isPaying` keeps the sign-in screens closed until the owner has seen the result. Don't set it if one is open now.
  if (gateNow() === 'open') sessionOperations.learn({ isPaying: true });
  return () => void out.delete(payment);
};
