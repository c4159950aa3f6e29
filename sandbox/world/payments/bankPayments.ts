import { Refusal } from '../../service';
import { perWorld, type World } from '../world';

/** The path of the page on which a linked bank asks for its code. The payment's id follows. */
export const bankPaymentPath = '/pages/bank-payments/';

/** How long a bank waits for the code. */
const holdsFor = 30 * 60_000;

/** A payment from a linked account. The money leaves the account once its owner has entered the bank's code. */
interface BankPayment {
  id: string;
  /** The linked account. */
  accountId: number;
  amount: number;
  /** The addresses to which the bank's page leads at the end. By default they are pages of the bank. */
  ends: { success: string; failure: string };
  /** Completes the purchase that is being paid, or drops it if it wasn't paid. */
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

/** Ends a payment as the owner has decided on the bank's page. Only the first decision counts. */
export const endBankPayment = (payment: BankPayment, isPaid: boolean) => {
  if (payment.end) return;
  try {
    payment.settle(isPaid);
    payment.end = isPaid ? 'paid' : 'notPaid';
  } catch (error) {
    // The bank takes no money, because the purchase has changed and can't be completed.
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
