import { Refusal } from '../../service';
import { perWorld, type World } from '../world';

/** Where a linked bank asks for its code; the payment's id follows. */
export const bankPaymentPath = '/pages/bank-payments/';

/** So long a bank waits for the code. */
const holdsFor = 30 * 60_000;

/** Money that is to leave a linked account, once its owner has entered the bank's code. */
interface BankPayment {
  id: string;
  /** The linked account. */
  accountId: number;
  amount: number;
  /** Where the bank's page leads in the end: pages of its own, unless the payment names others. */
  ends: { success: string; failure: string };
  /** Carries out, or drops, what is paid for. */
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

/** The owner has decided on the bank's page, once. */
export const endBankPayment = (payment: BankPayment, isPaid: boolean) => {
  if (payment.end) return;
  try {
    payment.settle(isPaid);
    payment.end = isPaid ? 'paid' : 'notPaid';
  } catch (error) {
    // What was to be paid has changed meanwhile: the bank takes nothing.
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
