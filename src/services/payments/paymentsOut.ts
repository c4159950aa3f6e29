/** Payments whose callers wait for the end. */
const out = new Set<object>();

export const isPaymentOut = () => out.size > 0;

/** A payment is on its way until the function that this gives is called. */
export const notePayment = () => {
  const payment = {};
  out.add(payment);
  return () => void out.delete(payment);
};
