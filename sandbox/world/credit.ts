import { coinGroups } from '@/contract/coins';
import { LedraInterestTypes, RUNNING_BILL_ID } from '@/contract/credit';
import type { CreditServiceOption } from '@/contract/records/credit';
import { notPaid, Refusal } from '../service';
import { payWithCoins } from './coins';
import { sum, toCentavo } from './money';
import type { Store } from './stores';
import { day } from './time';
import { perStore, type World } from './world';

const option = (line: number, key: string, id: number, days: number, interest: number): CreditServiceOption => ({
  id: line,
  service_group_id: line,
  credit_service_key: key,
  credit_service_option_id: id,
  interest_type: LedraInterestTypes.PERCENTAGE,
  credit_interest: interest,
  billing_waiting_period: days,
  display_name: `${days} days`,
  is_default: id === 1 ? 1 : 0,
  is_enabled: 1,
});

/** The ways to use credit: a line for stock with two of them, and one for services and other suppliers. */
export const creditOptions = [
  option(1, 'fmcg', 1, 7, 1.5),
  option(1, 'fmcg', 2, 15, 2.5),
  option(2, 'eservices', 3, 7, 2),
  option(2, 'QR_Merchants', 4, 7, 2),
];

interface Purchase {
  /** Key and option as the purchase names them: they tell the line. */
  key: string;
  option: string;
  amount: number;
  reference: string;
  /** What was bought. */
  name: string;
}

/** Something that was paid with store credit. */
export interface CreditUse extends Purchase {
  id: string;
  at: number;
  dueAt: number;
  billId: number;
  /** The payment that has settled it. */
  paidBy?: string;
}

const bills = { overdue: 901, running: RUNNING_BILL_ID } as const;

const pastUses = (world: World, { credit }: Store): CreditUse[] => {
  if (!credit) return [];
  const use = (days: number, amount: number, name: string, isOverdue = false): CreditUse => ({
    id: world.newId(),
    key: name === 'Load' ? 'eservices' : 'fmcg',
    option: '1',
    amount: toCentavo(amount),
    reference: world.newId('credit-'),
    name,
    at: world.startedAt - days * day,
    dueAt: world.startedAt + (isOverdue ? -6 : 8) * day,
    billId: isOverdue ? bills.overdue : bills.running,
  });
  const running = credit.used - credit.overdue;
  const load = Math.min(running, 500);
  return [
    use(2, load, 'Load'),
    use(4, (running - load) / 2, 'Storeline Direct'),
    use(6, running - load - toCentavo((running - load) / 2), 'Tala Beverages'),
    use(16, credit.overdue, 'Storeline Direct', true),
  ].filter(({ amount }) => amount > 0);
};

/** What each store has used its credit for, the newest first. What is unpaid comes to `store.credit.used`. */
export const creditUsesOf = perStore(pastUses);

/** What is unpaid of one line. */
export const usedOfLine = (world: World, store: Store, line: number) => {
  const keys = creditOptions.filter(({ id }) => id === line).map(({ credit_service_key }) => credit_service_key);
  return sum(
    creditUsesOf(world, store)
      .filter(({ key, paidBy }) => !paidBy && keys.includes(key))
      .map(({ amount }) => amount),
  );
};

/** Keeps the store's own figures to the ledger. */
const settle = (world: World, store: Store) => {
  if (!store.credit) return;
  const unpaid = creditUsesOf(world, store).filter(({ paidBy }) => !paidBy);
  store.credit.used = sum(unpaid.map(({ amount }) => amount));
  store.credit.overdue = sum(unpaid.filter(({ dueAt }) => dueAt < world.now()).map(({ amount }) => amount));
};

/** Refuses purchases that the store can't pay with its credit, all of them together. */
export const checkCredit = (
  { credit, services }: Store,
  purchases: readonly Omit<Purchase, 'reference' | 'name'>[],
) => {
  const areOffered = purchases.every(({ key, option }) =>
    creditOptions.some((one) => one.credit_service_key === key && String(one.credit_service_option_id) === option),
  );
  if (!areOffered || !credit || services.LEDRA !== 'ACTIVE') {
    throw notPaid('Hindi mo magagamit ang Ledra ngayon.', "You can't use your store credit now.");
  }
  if (sum(purchases.map(({ amount }) => amount)) > toCentavo(credit.limit - credit.used)) {
    throw notPaid('Kulang ang natitira mong Ledra.', 'This is more than your store credit allows.');
  }
};

/** Pays a purchase with store credit, once for each reference. */
export const takeCredit = (world: World, store: Store, purchase: Purchase): CreditUse => {
  const uses = creditUsesOf(world, store);
  const known = uses.find(({ reference }) => reference === purchase.reference);
  if (known) return known;
  checkCredit(store, [purchase]);
  const running = uses.find(({ billId, paidBy }) => billId === bills.running && !paidBy);
  const use = {
    ...purchase,
    id: world.newId(),
    at: world.now(),
    dueAt: running?.dueAt ?? world.now() + 8 * day,
    billId: bills.running,
  };
  uses.unshift(use);
  settle(world, store);
  return use;
};

/** Undoes a purchase that came to nothing. */
export const returnCredit = (world: World, store: Store, reference: string) => {
  const uses = creditUsesOf(world, store);
  const place = uses.findIndex((use) => use.reference === reference && !use.paidBy);
  if (place >= 0) uses.splice(place, 1);
  settle(world, store);
};

/** What is to be paid, each bill with the purchases that it is made of. */
export const billsOf = (world: World, store: Store) =>
  Object.values(bills)
    .map((id) => {
      const uses = creditUsesOf(world, store).filter(({ billId, paidBy }) => billId === id && !paidBy);
      return { id, dueAt: uses[0]?.dueAt ?? 0, amount: sum(uses.map(({ amount }) => amount)), uses };
    })
    .filter(({ uses }) => uses.length);

interface BillPayment {
  bill: number;
  /** Ids of the purchases that are paid; the whole bill without any. */
  transactions?: readonly string[];
  amount: number;
  reference: string;
  by: 'coins' | 'bank';
}

/** What a payment is for, to the centavo. */
export const usesToPay = (
  world: World,
  store: Store,
  { bill, transactions, amount }: Pick<BillPayment, 'bill' | 'transactions' | 'amount'>,
) => {
  const open = billsOf(world, store).find(({ id }) => id === bill)?.uses ?? [];
  const chosen = transactions?.length ? open.filter(({ id }) => transactions.includes(id)) : open;
  if (!chosen.length || toCentavo(amount) !== sum(chosen.map((use) => use.amount))) {
    throw new Refusal(['Nagbago na ang bill na ito. Tingnan ulit.', 'This bill has changed. Please look at it again.']);
  }
  return chosen;
};

/** Pays a bill or some of its purchases, once for each reference. */
export const payBill = (world: World, store: Store, payment: BillPayment) => {
  const { bill, amount, reference, by } = payment;
  if (creditUsesOf(world, store).some(({ paidBy }) => paidBy === reference)) return;
  const chosen = usesToPay(world, store, payment);
  if (by === 'coins') {
    const details = bill > 0 ? `Bill #${bill}` : '';
    payWithCoins(world, store, {
      amount,
      group: coinGroups.ledra,
      title: ['Bayad sa Ledra', 'Ledra payment'],
      details,
    });
  }
  for (const use of chosen) use.paidBy = reference;
  settle(world, store);
};

/** For those who steer the world: the store's credit stands so from now on. */
export const setCredit = (world: World, store: Store, credit: Store['credit']) => {
  store.credit = credit;
  creditUsesOf(world, store).splice(0, Number.POSITIVE_INFINITY, ...pastUses(world, store));
};
