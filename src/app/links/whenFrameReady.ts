import { useEffect } from 'react';
import { signedInContainer } from '@/core/navigation';
import type { RouteName } from '@/core/routes';
import { sessionOperations, useAuthContext } from '@/core/session';
import { isPaymentOut } from '@/services/payments/paymentsOut';

/** Routes on which a payment is being made, and those that tell how it has ended. */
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
/** In milliseconds: some ends pass the home on their way to the result. */
const pause = 500;

const isFrameReady = () => Boolean(signedInContainer()?.getRootState()?.routeNames.includes('App'));
const isOn = (routes: readonly string[]) => routes.includes(signedInContainer()?.getCurrentRoute()?.name ?? '');
const isPaying = () => isPaymentOut() || isOn(paying);

/** For how many pauses after the end of a payment a gate waits: for the way to its result, and for that to be read. */
const patience = () => (isOn(results) ? 120 : isOn(paying) ? 10 : 2);

/**
 * Draws nothing, beside the signed-in screens: what would take them away waits until an owner has seen how a payment
 * ended.
 */
export const SeenPayments = () => {
  const { isPaying } = useAuthContext();
  useEffect(() => {
    if (!isPaying) return;
    let pauses = 0;
    const watch = setInterval(() => {
      pauses = isPaymentOut() ? 0 : pauses + 1;
      if (pauses > patience()) sessionOperations.learn({ isPaying: false });
    }, pause);
    return () => clearInterval(watch);
  }, [isPaying]);
  return null;
};

let waiting: (() => void) | undefined;
let watch: ReturnType<typeof setInterval> | undefined;

/** Opens what waits. */
export const openWhatWaits = () => {
  clearInterval(watch);
  const open = waiting;
  waiting = undefined;
  open?.();
};

/** The payment goes first: what has come meanwhile opens once it has ended, and its owner has left the result. */
const watchPayment = () => {
  let wasFree = false;
  clearInterval(watch);
  watch = setInterval(() => {
    // Signed out meanwhile, it opens with the next sign-in.
    if (!isFrameReady()) return clearInterval(watch);
    const isFree = !isPaying() && !isOn(results);
    if (isFree && wasFree) openWhatWaits();
    wasFree = isFree;
  }, pause);
};

/**
 * Opens something at once, or as soon as the signed-in screens are there and no payment is under way. Of all that waits
 * only the last is opened.
 */
export const whenFrameReady = (open: () => void) => {
  if (isFrameReady() && !isPaying()) return open();
  waiting = open;
  if (isFrameReady()) watchPayment();
};
