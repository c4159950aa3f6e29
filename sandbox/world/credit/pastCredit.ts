import { sum, toCentavo } from '../money';
import type { Store } from '../store';
import { day, startOfDay } from '../time';
import type { World } from '../world';
import { billedAt, creditOptions, dueOn, feeOf, partsOf } from './creditOptions';
import type { CreditUse } from './creditUse';

const goods = ['Storeline Direct', 'Tala Beverages', 'Kanto Supply'];
/** The app recognises a late fee by this name. */
const lateFee = 'Late fee';
const optionOf = (id: number) => creditOptions.find((one) => one.credit_service_option_id === id)!;

/**
 * The purchases that a store has paid with credit before its world began, the newest first. The sums that the store
 * still owes add up to `credit.used`.
 */
export const pastCredit = (world: World, { credit }: Store): CreditUse[] => {
  if (!credit?.used) return [];
  const today = startOfDay(world.now());
  let bill = 900;

  const use = (daysAgo: number, name: string, amount: number, fee: number, parts: CreditUse['parts']): CreditUse => ({
    id: world.newId(),
    key: name === 'Load' ? 'eservices' : 'fmcg',
    option: name === 'Load' ? '3' : '1',
    amount,
    fee,
    name,
    parts,
    reference: world.newId('credit-'),
    at: today - daysAgo * day + 10 * (day / 24),
  });
  /** A purchase that the store still has to pay back. `total` includes the fee. */
  const owed = (daysAgo: number, name: string, total: number, dueIn: number, number = ++bill) => {
    const fee = name === lateFee ? 0 : toCentavo(total - total / 1.0299);
    const dueAt = today + dueIn * day;
    const part = { id: world.newId(), amount: toCentavo(total), fee, dueAt, billedAt: billedAt(dueAt), bill: number };
    return use(daysAgo, name, toCentavo(total - fee), fee, [part]);
  };
  const paid = (daysAgo: number): CreditUse => {
    const one = owed(daysAgo, daysAgo % 3 ? goods[daysAgo % 2]! : 'Load', 200 + ((daysAgo * 37) % 400), 14 - daysAgo);
    const payment = { paidBy: `paid-${one.id}`, paidAt: today - (daysAgo - 13) * day };
    return { ...one, parts: one.parts.map((part) => ({ ...part, ...payment })) };
  };
  /** A purchase in four parts. The first part is paid. */
  const inParts = (): CreditUse => {
    const plan = optionOf(5);
    const at = today - 10 * day;
    const fee = feeOf(plan, 1000);
    const parts = partsOf(plan, 1000, fee, at).map((part, place) => ({
      ...part,
      id: world.newId(),
      bill: ++bill,
      billedAt: at + day,
      ...(place === 0 && { paidBy: 'first-part', paidAt: today - 4 * day }),
    }));
    return { ...use(10, goods[0]!, 1000, fee, parts), option: '5' };
  };

  const late = credit.overdue > 1000 ? 50 : 0;
  const overdue = credit.overdue > 0 ? [owed(20, goods[0]!, credit.overdue - late, -6)] : [];
  if (late) overdue.unshift(owed(5, lateFee, late, -6, bill));
  const rest = toCentavo(credit.used - credit.overdue);
  if (rest <= 0) return overdue;
  // If the store owes a lot, it has already received bills for some of its purchases.
  const isMuch = rest > 3000;
  const billed = isMuch ? [owed(8, goods[1]!, 620, 0), owed(9, goods[0]!, 480.5, 1), inParts()] : [];
  const unpaid = billed.flatMap(({ parts }) => parts).filter(({ paidBy }) => !paidBy);
  const growing = toCentavo(rest - sum(unpaid.map(({ amount }) => amount)));
  const running = ++bill;
  const due = (dueOn(optionOf(1), today) - today) / day;
  const load = Math.min(toCentavo(growing / 5), 150);
  const amounts = [load, load, toCentavo(growing / 4), toCentavo(growing / 5)];
  const recent = [...amounts, toCentavo(growing - sum(amounts))].map((amount, place) =>
    owed(place + 1, place < 2 ? 'Load' : goods[place - 2]!, amount, due, running),
  );
  const before = isMuch ? Array.from({ length: 17 }, (_, place) => paid(21 + place * 4)) : [];
  return [...recent, ...billed, ...overdue, ...before].sort((a, b) => b.at - a.at);
};
