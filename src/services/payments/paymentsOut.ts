import { gateNow, onSignedOut, sessionOperations } from '@/core/session';

/** Payments whose callers wait for the end. */
const out = new Set<object>();
/** One that its owner was to prove hears nothing any more. */
onSignedOut(() => out.clear());

export const isPaymentOut = () => out.size > 0;

/** A payment is on its way until the function that this gives is called. */
export const notePayment = () => {
  const payment = {};
  out.add(payment);
  // It keeps an owner in, and lets nobody in.
  if (gateNow() === 'open') sessionOperations.learn({ isPaying: true });
  return () => void out.delete(payment);
};
