import { coinGroups } from '@/contract/coins';
import { CASH_LOAN_SERVICE_KEY, LedraCreditTypeIds, RUNNING_BILL_ID } from '@/contract/credit';
import { notPaid } from '../../service';
import { inPesos, sum, toCentavo } from '../money';
import { atNewPrice } from '../newPrices';
import { isBankPaymentOpen } from '../payments/bankPayments';
import type { Store } from '../store';
import { day, startOfDay } from '../time';
import { addCoins, payWithCoins, refund } from '../wallet/coins';
import { perStore, type World } from '../world';
import {
  billedAt,
  type CreditLine,
  creditLines,
  creditOptions,
  feeOf,
  isPlan,
  lineOfKey,
  partsOf,
} from './creditOptions';
import type { CreditPart, CreditUse, Purchase } from './creditUse';
import { pastCredit } from './pastCredit';

/**
 * All purchases that each store has paid with credit, the newest first. `store.credit.used` is the sum of what isn't
 * paid back yet.
 */
export const creditUsesOf = perStore(pastCredit);

export const optionById = (id: unknown) =>
  creditOptions.find(({ credit_service_option_id }) => String(credit_service_option_id) === String(id));

/** A way to use credit, with its current fee. Earlier purchases keep their old fee. */
export const optionAtCurrentFee = (world: World, id: unknown) => {
  const option = optionById(id);
  return option && atNewPrice(world, `credit-${id}`, option);
};

const isOpen = ({ paidBy }: CreditPart) => !paidBy;
const amountsOf = (parts: readonly CreditPart[]) => sum(parts.map(({ amount }) => amount));

/** Updates how much credit the store has used, and how much of it is overdue. */
const settle = (world: World, store: Store) => {
  if (!store.credit) return;
  const open = creditUsesOf(world, store).flatMap(({ parts }) => parts.filter(isOpen));
  store.credit.used = amountsOf(open);
  store.credit.overdue = amountsOf(open.filter(({ dueAt }) => dueAt < startOfDay(world.now())));
};

const left = (limit: number, used: number) => Math.max(0, toCentavo(limit - used));

/**
 * The store's credit limit and how much of it is used. Both are given for all credit together and for each credit line.
 */
export const creditOf = (world: World, store: Store) => {
  settle(world, store);
  const { limit, used, overdue, daily } = store.credit ?? { limit: 0, used: 0, overdue: 0 };
  const uses = creditUsesOf(world, store);
  const today = sum(uses.filter(({ at }) => at >= startOfDay(world.now())).map(({ amount }) => amount));
  const available = left(limit, used);
  const names = Object.keys(creditLines) as CreditLine[];
  return {
    limit,
    used,
    overdue,
    available,
    today: daily === undefined ? undefined : Math.min(available, left(daily, today)),
    lines: names.map((name) => {
      const most = toCentavo(limit * creditLines[name].part);
      const taken = amountsOf(
        uses.filter(({ key }) => lineOfKey(key) === name).flatMap(({ parts }) => parts.filter(isOpen)),
      );
      return {
        name,
        id: creditLines[name].id,
        limit: most,
        used: taken,
        isOn: store.services.LEDRA !== 'INACTIVE' && store.creditLines.includes(name),
        available: Math.min(available, left(most, taken)),
      };
    }),
  };
};

/** Refuses these purchases if the store's credit isn't enough for the sum of all of them. */
export const checkCredit = (world: World, store: Store, purchases: readonly Omit<Purchase, 'reference' | 'name'>[]) => {
  if (store.services.LEDRA === 'BLOCKED') {
    throw notPaid('Bayaran muna ang Ledra mo para magamit ulit.', 'Pay your store credit first to use it again.');
  }
  const { lines, today, overdue } = creditOf(world, store);
  for (const { key, option, amount } of purchases) {
    const chosen = optionById(option);
    const line = lines.find(({ name }) => name === lineOfKey(key));
    if (!store.credit || !line?.isOn || chosen?.credit_service_key !== key) {
      throw notPaid('Hindi mo magagamit ang Ledra para dito.', "You can't use your store credit for this.");
    }
    if (key === CASH_LOAN_SERVICE_KEY && overdue > 0) {
      throw notPaid('Bayaran muna ang bill mo.', 'Pay your bill first.');
    }
    if (amount < Number(chosen.min_credit)) {
      const least = inPesos(chosen.min_credit, 0);
      throw notPaid(`${least} pataas ang puwede sa Ledra.`, `Store credit is for ${least} and more.`);
    }
    const ofLine = purchases.filter((one) => lineOfKey(one.key) === line.name);
    if (sum(ofLine.map((one) => one.amount)) > line.available) {
      throw notPaid('Kulang ang natitira mong Ledra.', 'This is more than your store credit allows.');
    }
  }
  if (today !== undefined && sum(purchases.map(({ amount }) => amount)) > today) {
    throw notPaid(
      `${inPesos(today)} na lang ang Ledra mo ngayong araw.`,
      `You have ${inPesos(today)} of store credit left today.`,
    );
  }
};

/** Pays a purchase with credit. If a purchase with the same reference was paid before, nothing more is paid. */
export const takeCredit = (
  world: World,
  store: Store,
  { confirmedAt, principal, ...purchase }: Purchase,
): CreditUse => {
  const uses = creditUsesOf(world, store);
  const known = uses.find(({ reference }) => reference === purchase.reference);
  if (known) return known;
  checkCredit(world, store, [purchase]);
  const now = world.now();
  const option = optionAtCurrentFee(world, purchase.option)!;
  const bills = uses.filter((use) => !isPlan(optionById(use.option)!)).flatMap(({ parts }) => parts);
  const fee = feeOf(option, principal ?? purchase.amount);
  const parts = partsOf(option, purchase.amount, fee, confirmedAt ?? now).map((part) => ({
    ...part,
    id: world.newId(),
    // The parts of an instalment plan are put on bills a day after the purchase.
    billedAt: isPlan(option) ? now + day : billedAt(part.dueAt),
    bill: (!isPlan(option) && bills.find(({ dueAt }) => dueAt === part.dueAt)?.bill) || Number(world.newId()),
  }));
  const use = { ...purchase, id: world.newId(), at: now, fee, parts };
  uses.unshift(use);
  settle(world, store);
  return use;
};

/** Refunds money that the store has already paid for a purchase. The refund is in coins. */
const giveCoins = (world: World, store: Store, { name }: CreditUse, amount: number) => {
  if (amount) addCoins(world, store, { amount, group: coinGroups.ledra, title: refund, details: name });
};

/** Undoes a purchase that has failed or was cancelled. */
export const returnCredit = (world: World, store: Store, reference: string) => {
  const uses = creditUsesOf(world, store);
  const place = uses.findIndex((use) => use.reference === reference);
  const [use] = place < 0 ? [] : uses.splice(place, 1);
  // The store gets back what it has already paid: the price with the fee, less the parts that it hasn't paid yet.
  if (use) giveCoins(world, store, use, sum([use.amount, use.fee, -amountsOf(use.parts.filter(isOpen))]));
  settle(world, store);
};

/**
 * Refunds some pesos of a purchase, for example because goods ran out. This lowers the parts that are due last, and the
 * fee.
 */
export const lowerCredit = (
  world: World,
  store: Store,
  reference: string,
  { amount, fee }: Pick<CreditUse, 'amount' | 'fee'>,
) => {
  const use = creditUsesOf(world, store).find((one) => one.reference === reference);
  if (!use) return;
  use.amount = toCentavo(use.amount - amount);
  use.fee = toCentavo(use.fee - fee);
  let left = sum([amount, fee]);
  let feeLeft = fee;
  for (const part of use.parts.filter(isOpen).reverse()) {
    const off = Math.min(part.amount, left);
    part.amount = toCentavo(part.amount - off);
    left = toCentavo(left - off);
    const feeOff = Math.min(part.fee, feeLeft);
    part.fee = toCentavo(part.fee - feeOff);
    feeLeft = toCentavo(feeLeft - feeOff);
  }
  giveCoins(world, store, use, left);
  settle(world, store);
};

/** A part of a purchase, together with the purchase itself. */
export interface BilledPart extends CreditPart {
  use: CreditUse;
}

export interface Bill {
  /** The bill's number. As long as the bill has no number, this is `RUNNING_BILL_ID`. */
  id: number;
  creditType: number;
  /** Only for instalment plans: the purchase to which this bill belongs. */
  plan?: CreditUse;
  dueAt: number;
  /** What the store still has to pay. */
  amount: number;
  /** `parts` are all parts of purchases on this bill. `open` are the parts that the store still has to pay. */
  parts: BilledPart[];
  open: BilledPart[];
}

/** The number of the bill that includes this part of a purchase, or `RUNNING_BILL_ID` if the bill has no number yet. */
export const billIdOf = (world: World, { billedAt, bill }: CreditPart) =>
  billedAt > world.now() ? RUNNING_BILL_ID : bill;

/** All bills that the store has ever had. The bill with the earliest due date comes first. */
export const allBillsOf = (world: World, store: Store): Bill[] => {
  const bills = new Map<string, Bill>();
  for (const use of creditUsesOf(world, store)) {
    const plan = isPlan(optionById(use.option)!) ? use : undefined;
    for (const one of use.parts) {
      const id = billIdOf(world, one);
      // Until an instalment plan is split into bills, `bills` has one entry for the whole plan.
      const key = id === RUNNING_BILL_ID ? `${id} ${plan?.id}` : String(id);
      const creditType = plan ? LedraCreditTypeIds.INSTALLMENT : LedraCreditTypeIds.REGULAR;
      const bill = bills.get(key) ?? { id, creditType, plan, dueAt: one.dueAt, amount: 0, parts: [], open: [] };
      const part = { ...one, use };
      bill.parts.push(part);
      if (isOpen(part)) bill.open.push(part);
      bill.dueAt = Math.min(bill.dueAt, part.dueAt);
      bill.amount = amountsOf(bill.open);
      bills.set(key, bill);
    }
  }
  return [...bills.values()].sort((a, b) => a.dueAt - b.dueAt);
};

/** The bills on which the store still has to pay something. */
export const billsOf = (world: World, store: Store) => allBillsOf(world, store).filter(({ open }) => open.length);

export interface CreditBillPayment {
  bill: number;
  /** The ids of the parts that this payment pays. Without ids, it pays the whole bill. */
  transactions?: readonly string[];
  amount: number;
  reference: string;
  by: 'coins' | 'bank';
}

/**
 * True if the owner is paying this part on a bank's page right now. Until that payment ends, no other payment can
 * include the part.
 */
export const isAtBank = (world: World, { bankPayment }: CreditPart) =>
  bankPayment !== undefined && isBankPaymentOpen(world, bankPayment);

/** The parts of the bill that this payment pays. Throws if the payment's amount isn't exactly their sum. */
export const partsToPay = (
  world: World,
  store: Store,
  { bill, transactions, amount }: Pick<CreditBillPayment, 'bill' | 'transactions' | 'amount'>,
): CreditPart[] => {
  // If the app fetched the bill before the bill got its number, the request has `RUNNING_BILL_ID` instead. Then find
  // the parts by the ids in `transactions`.
  const isNamedByParts = bill === RUNNING_BILL_ID && transactions?.length;
  const ids = billsOf(world, store)
    // A plan that isn't split into bills yet can't be paid.
    .filter(({ id, plan }) => (id === bill || isNamedByParts) && !(plan && id === RUNNING_BILL_ID))
    .flatMap(({ open }) => open.map(({ id }) => id))
    .filter((id) => !transactions?.length || transactions.includes(id));
  const chosen = creditUsesOf(world, store).flatMap(({ parts }) => parts.filter(({ id }) => ids.includes(id)));
  if (chosen.some((part) => isAtBank(world, part))) {
    throw notPaid('Binabayaran pa ang bill na ito sa bangko mo.', 'This bill is still being paid at your bank.');
  }
  if (!chosen.length || toCentavo(amount) !== amountsOf(chosen)) {
    throw notPaid('Nagbago na ang bill na ito. Tingnan ulit.', 'This bill has changed. Please look at it again.');
  }
  return chosen;
};

/** Pays a bill or some parts of it. If a payment with the same reference was made before, nothing more is paid. */
export const payBill = (world: World, store: Store, payment: CreditBillPayment) => {
  const { bill, amount, reference, by } = payment;
  if (creditUsesOf(world, store).some(({ parts }) => parts.some(({ paidBy }) => paidBy === reference))) return;
  const chosen = partsToPay(world, store, payment);
  if (by === 'coins') {
    payWithCoins(world, store, {
      amount,
      group: coinGroups.ledra,
      title: ['Bayad sa Ledra', 'Ledra payment'],
      details: bill > 0 ? `Bill #${bill}` : '',
    });
  }
  for (const part of chosen) Object.assign(part, { paidBy: reference, paidAt: world.now() });
  settle(world, store);
  // A store whose credit was blocked can use it again when nothing is overdue any more.
  if (!store.credit?.overdue && store.services.LEDRA === 'BLOCKED') store.services.LEDRA = 'ACTIVE';
};

/** For tests. Sets the store's credit, and replaces its purchases by others that fit the new sums. */
export const setCredit = (world: World, store: Store, credit: Store['credit']) => {
  store.credit = credit;
  creditUsesOf(world, store).splice(0, Number.POSITIVE_INFINITY, ...pastCredit(world, store));
};
