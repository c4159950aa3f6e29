import { useEffect } from 'react';
import { signedInContainer } from '@/core/navigation';
import type { RouteName } from '@/core/routes';
import { sessionOperations, useAuthContext } from '@/core/session';
import { isPaymentRunning } from '@/services/payments/paymentsOut';

/** Routes on which a payment is being made, and routes that show its result. */
const paying: readonly RouteName[] = ['ProcessingScreen', 'CreditCardPayment'];
const results: readonly RouteName[] = [
  'OrderSuccess',
  'OrderStatus',
  'PaymentSuccess',
  'PaymentProcessing',
  'PaymentError',
  'TransactionStatusScreen',
  'ReceiptViewScreen',
  'TopUpTransactionSuccess',
  'TopUpTransactionStatusScreen',
  'BankStates',
];
/** The time between two checks whether a payment is over, in milliseconds. */
const pause = 500;

const isFrameReady = () => Boolean(signedInContainer()?.getRootState()?.routeNames.includes('App'));
const isOn = (routes: readonly string[]) => routes.includes(signedInContainer()?.getCurrentRoute()?.name ?? '');
const isPaying = () => isPaymentRunning() || isOn(paying);

/**
 * After a payment, the app waits for this number of pauses before it can show a gate, such as the MPIN check. The wait
 * is longest while the payment's result is shown, so that the owner can read the result.
 */
const patience = () => (isOn(results) ? 120 : isOn(paying) ? 10 : 2);

/** Draws nothing. After a payment, it keeps the signed-in screens open until the owner has seen the result. */
export const PaymentResultGuard = () => {
  const { isPaying } = useAuthContext();
  useEffect(() => {
    if (!isPaying) return;
    let pauses = 0;
    const watch = setInterval(() => {
      pauses = isPaymentRunning() ? 0 : pauses + 1;
      if (pauses > patience()) sessionOperations.learn({ isPaying: false });
    }, pause);
    return () => clearInterval(watch);
  }, [isPaying]);
  return null;
};

let waiting: (() => void) | undefined;
let watch: ReturnType<typeof setInterval> | undefined;

export const runWaitingOpen = () => {
  clearInterval(watch);
  const open = waiting;
  waiting = undefined;
  open?.();
};

/**
 * During a payment, a link or a message can't open a screen. This function waits until the owner has left the payment's
 * result, and then opens the screen.
 */
const watchPayment = () => {
  let wasFree = false;
  clearInterval(watch);
  watch = setInterval(() => {
    // If the owner has signed out, stop checking. `runWaitingOpen` opens the screen after the next sign-in.
    if (!isFrameReady()) return clearInterval(watch);
    const isFree = !isPaying() && !isOn(results);
    // One check isn't enough, because some payments open the home for a moment before they show their result.
    if (isFree && wasFree) runWaitingOpen();
    wasFree = isFree;
  }, pause);
};

/**
 * Calls `open` as soon as the signed-in screens are there and no payment is in progress. If several calls wait, only
 * the last one runs.
 */
export const whenFrameReady = (open: () => void) => {
  if (isFrameReady() && !isPaying()) return open();
  waiting = open;
  if (isFrameReady()) watchPayment();
};
