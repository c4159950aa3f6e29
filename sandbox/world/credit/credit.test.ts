import { RUNNING_BILL_ID } from '@/contract/credit';
import { sum } from '../money';
import type { Store } from '../store';
import { day, localDate } from '../time';
import { addCoins } from '../wallet/coins';
import { World } from '../world';
import { billsOf, creditOf, payBill, returnCredit, setCredit, takeCredit } from './credit';

/** Opens a new world on a Monday, with a store that hasn't used its credit yet. */
const open = (username = 'rosa.sarisari') => {
  const world = new World('credit');
  world.clockAhead = Date.parse('2027-03-01T10:00:00+08:00') - Date.now();
  const store = world.stores.find((one) => one.username === username) as Store;
  setCredit(world, store, { limit: 10_000, used: 0, overdue: 0, daily: 5_000 });
  const take = (amount: number, reference = 'a', more = {}) =>
    takeCredit(world, store, { key: 'fmcg', option: '1', name: 'Order', amount, reference, ...more });
  const bills = () => billsOf(world, store).map(({ id, amount, dueAt }) => [id, amount, localDate(dueAt)]);
  return { world, store, take, bills };
};

test('credit is taken once for a reference, with its fee, and given back', () => {
  const { world, store, take, bills } = open();
  take(1000);
  take(1000);
  take(500, 'b');
  returnCredit(world, store, 'b');
  expect(bills()).toEqual([[RUNNING_BILL_ID, 1029.9, '2027-03-12']]);
  expect(creditOf(world, store)).toMatchObject({ used: 1029.9, available: 8970.1, today: 4000 });
  world.clockAhead += day;
  expect(creditOf(world, store).today).toBe(5000);
});

test("the fee for a bill is calculated without the biller's own fee", () => {
  const { take } = open();
  expect(take(311, 'a', { principal: 300 }).fee).toBe(take(300, 'b').fee);
});

test.each<[string, number, Partial<Store> & { option?: string }]>([
  ['more than is left', 300.01, { credit: { limit: 300, used: 0, overdue: 0 } }],
  ["more than today's limit", 4000.01, {}],
  ['less than an option is for', 99, {}],
  ["another service's option", 100, { option: '3' }],
  ['a line that is off', 100, { creditLines: ['services'] }],
  ['a store that is blocked', 100, { services: { LEDRA: 'BLOCKED' } as Store['services'] }],
  ['a store that has lost it', 100, { services: { LEDRA: 'INACTIVE' } as Store['services'] }],
])('refused: %s', (_, amount, { option = '1', ...change }) => {
  const { store, take } = open();
  take(1000, 'before');
  Object.assign(store, change);
  expect(() => take(amount, 'a', { option })).toThrow(expect.objectContaining({ details: { code: 'NOT_PAID' } }));
});

test('a plan is split into bills the next day, and their sum is that of the plan', () => {
  const { world, take, bills } = open();
  take(1000.01, 'a', { option: '5' });
  expect(bills()).toEqual([[RUNNING_BILL_ID, 1030.01, '2027-03-08']]);
  world.clockAhead += day;
  const split = bills();
  expect(split.map(([, amount]) => amount)).toEqual([257.5, 257.5, 257.5, 257.51]);
  expect(split.map(([, , due]) => due)).toEqual(['2027-03-08', '2027-03-15', '2027-03-22', '2027-03-29']);
});

test('a bill is paid once and to the centavo', () => {
  const { world, store, take, bills } = open();
  addCoins(world, store, { amount: 3000, group: 'Brivo Wallet', title: 'Top up', details: '' });
  const coins = store.coins;
  take(1000);
  world.clockAhead += 5 * day;
  take(1000, 'b');
  const [[id, amount], [running]] = bills() as [number, number][] as [[number, number], [number, number]];
  expect([id > 0, running]).toEqual([true, RUNNING_BILL_ID]);
  const payment = { bill: id, amount, reference: 'p', by: 'coins' } as const;
  expect(() => payBill(world, store, { ...payment, amount: amount - 0.01 })).toThrow();
  payBill(world, store, payment);
  payBill(world, store, payment);
  expect([store.credit?.used, store.coins]).toEqual([1029.9, coins - 1029.9]);

  payBill(world, store, { ...payment, bill: running, reference: 'q', by: 'bank' });
  expect([store.credit?.used, store.coins]).toEqual([0, coins - 1029.9]);
});

test('a running bill is paid by its purchases, even after it has got its number', () => {
  const { world, store, take, bills } = open();
  const [part] = take(1000).parts;
  world.clockAhead += 5 * day;
  expect(bills()).not.toContainEqual([RUNNING_BILL_ID, expect.anything(), expect.anything()]);
  payBill(world, store, {
    bill: RUNNING_BILL_ID,
    transactions: [part!.id],
    amount: 1029.9,
    reference: 'p',
    by: 'bank',
  });
  expect(bills()).toEqual([]);
});

test("a purchase that isn't paid in time is overdue, and prevents a cash loan", () => {
  const { world, store, take } = open();
  take(1000);
  world.clockAhead += 12 * day;
  expect(creditOf(world, store).overdue).toBe(1029.9);
  expect(() => take(1000, 'b', { key: 'cash_loans', option: '8' })).toThrow(/bill first/);
  const used = billsOf(world, store).flatMap(({ open }) => open.map(({ amount }) => amount));
  expect(sum(used)).toBe(store.credit?.used);
});
