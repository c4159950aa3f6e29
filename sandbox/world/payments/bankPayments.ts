import { Refusal } from '../../service';
import { perWorld, type World } from '../world';

/** The page on which the bank asks for its code. The id of the payment follows at the end of the URL. */
export const bankPaymentPath = '/pages/bank-payments/';

/** How long the bank waits for the owner to enter the code, in milliseconds. */
const holdsFor = 30 * 60_000;

/** A payment from a linked bank account. The bank takes the money only after the owner has entered the bank's code. */
interface BankPayment {
  id: string;
  accountId: number;
  amount: number;
  /** The URL to which the bank's page leads after a payment, and the URL to which it leads if the owner gives up. */
  ends: { success: string; failure: string };
  /** Runs when the owner has paid or given up. It completes the purchase or drops it. */
  settle: (isPaid: boolean) => void;
  startedAt: number;
  end?: 'paid' | 'notPaid';
}

const paymentsOf = perWorld((): BankPayment[] => []);

type Asked = Pick<BankPayment, 'accountId' | 'amount' | 'settle'> & Partial<Pick<BankPayment, 'ends'>>;

export const openBankPayment = (world: World, asked: Asked): BankPayment => {
  const id = world.newId('bank-payment-');
  const ends = { success: `/pages/bank-paid/${id}`, failure: `/pages/bank-not-paid/${id}` };
  const payment = { ends, ...asked, id, startedAt: world.now() };
  paymentsOf(world).push(payment);
  return payment;
};

export const bankPaymentOf = (world: World, id?: string) => {
  const payment = paymentsOf(world).find((one) => one.id === id);
  if (payment && world.now() - payment.startedAt > holdsFor) endBankPayment(payment, false);
  return payment;
};

/** Ends a payment, because the owner has paid or given up. A second call changes nothing. */
export const endBankPayment = (payment: BankPayment, isPaid: boolean) => {
  if (payment.end) return;
  try {
    payment.settle(isPaid);
    payment.end = isPaid ? 'paid' : 'notPaid';
  } catch (error) {
    // If the purchase can't be completed any more, the bank takes no money.
    if (!(error instanceof Refusal)) throw error;
    payment.end = 'notPaid';
  }
};

export const isBankPaymentOpen = (world: World, id: string) => {
  const payment = bankPaymentOf(world, id);
  return payment !== undefined && !payment.end;
};

export const isBankPaying = (world: World, accountId: number) =>
  paymentsOf(world).some(({ id, accountId: payer }) => payer === accountId && isBankPaymentOpen(world, id));
