import { navigationRef } from '@/core/navigation';
import { isPaymentOut } from '@/services/payments/paymentsOut';

/** Routes on which a payment is being made, and those that tell how it has ended. */
const paying = ['ProcessingScreen', 'CreditCardPayment', 'TopUpProcessing', 'BankOTPScreen'];
const results = [
  ...['OrderSuccess', 'OrderStatus', 'PaymentSuccess', 'PaymentProcessing', 'TransactionStatusScreen'],
  ...['TopUpTransactionSuccess', 'TopUpTransactionStatusScreen', 'BankStates'],
];
/** In milliseconds: some ends pass the home on their way to the result. */
const pause = 500;

const shownContainer = () => navigationRef.current || undefined;
const isFrameReady = () => Boolean(shownContainer()?.getRootState()?.routeNames.includes('App'));
const isOn = (routes: readonly string[]) => routes.includes(shownContainer()?.getCurrentRoute()?.name ?? '');
const isPaying = () => isPaymentOut() || isOn(paying);

let waiting: (() => void) | undefined;
let stopFollowing: (() => void) | undefined;

/** Opens what waits. */
export const openWhatWaits = () => {
  const open = waiting;
  waiting = undefined;
  stopFollowing?.();
  open?.();
};

/** The payment goes first: what has come meanwhile opens once its owner has left the result. */
const followPayment = () => {
  let timer: ReturnType<typeof setTimeout>;
  const stop = shownContainer()?.addListener('state', () => {
    clearTimeout(timer);
    timer = setTimeout(() => isPaying() || isOn(results) || openWhatWaits(), pause);
  });
  stopFollowing = () => {
    clearTimeout(timer);
    stop?.();
  };
};

/**
 * Opens something at once, or as soon as the signed-in screens are there and no payment is under way. Of all that waits
 * only the last is opened.
 */
export const whenFrameReady = (open: () => void) => {
  if (isFrameReady() && !isPaying()) return open();
  waiting = open;
  stopFollowing?.();
  if (isFrameReady()) followPayment();
};
