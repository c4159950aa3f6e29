/*
 * Checks how the cash manager pages planned expenses, turns a plan into a spent expense, and
 * refuses wrong input. The first test calls `expensePage` directly on a new world. The others send
 * GraphQL operations to a store that `open` sets up, with days counted from the start of the test.
 */
import { expenseTypes } from '@/contract/cashManager';
import { openStore } from '../../openStore';
import { expensePage, expensesOf, serviceDay } from '../../world/storetools/expenses';
import { World } from '../../world/world';

const { PREVIOUS, FUTURE } = expenseTypes;
const dayLength = 86_400_000;

const open = async () => {
  const { post } = await openStore();
  const startedAt = Date.now();
  // Returns the first error's message, or else the field under the alias `response`, which each
  // operation must therefore use. So a refusal arrives as a string.
  const ask = async (operation: string) => {
    const { data, errors } = await post('/graphql', { query: operation });
    return errors?.[0].message ?? data.response;
  };
  return {
    ask,
    /** The date that is `ahead` days after the start of the test. */
    day: (ahead: number) => new Date(startedAt + ahead * dayLength).toISOString().slice(0, 10),
    add: (type: string, date: string, amount = '10') =>
      ask(
        `mutation { response: add_store_expense(type: "${type}", date: "${date}", amount: "${amount}") { expense_sum } }`,
      ),
    page: (type: string, date?: string) =>
      ask(
        `{ response: get_expenses_by_date(type: "${type}"${date ? `, date: "${date}"` : ''}) { expenses { id amount } current next } }`,
      ),
  };
};

test('planned expenses come day by day from today on, then those of past days, and none is left out', () => {
  const world = new World('plans');
  const [store] = world.stores;
  const days = [-3, -1, 2, 4].map((ahead) => serviceDay(world.startedAt + ahead * dayLength));
  const plan = { type: FUTURE, amount: 10, category: null, details: null };
  // Removes up to 99 expenses that the store already has, so that the pages show just these four
  // plans.
  expensesOf(world, store!).splice(0, 99, ...days.map((date) => ({ ...plan, id: date, date })));
  const asked: (string | null)[] = [];
  // Begins without a date and follows `next` until it is null. The limit of nine ends the loop if
  // the pages go in a circle.
  for (let date: string | null | undefined; date !== null && asked.length < 9; asked.push(date)) {
    date = expensePage(world, store!, FUTURE, date).next;
  }
  // The plans are at -3, -1, 2 and 4 days. The pages lead to 2, 4, -1, -3 and then null.
  expect(asked).toEqual([days[2], days[3], days[1], days[0], null]);
});

test('a plan becomes an expense once, keeps its id, and is final from then on', async () => {
  const { ask, add, page, day } = await open();
  await add(FUTURE, day(0), '45.5');
  const [{ id }] = (await page(FUTURE)).expenses;
  const move = (amount: string) =>
    ask(
      `mutation { response: update_future_expense(expense_id: "${id}", type: "${PREVIOUS}", date: "${day(0)}", amount: "${amount}") { expense_sum expense_count } }`,
    );
  const once = { expense_sum: '45.50', expense_count: 1 };
  expect(await move('45.50')).toEqual(once);
  // The same move again must leave the count at 1. Only a different amount, such as 50, is
  // refused.
  expect(await move('45.50')).toEqual(once);
  expect(await move('50')).toContain('hindi na mababago');
  expect(await page(PREVIOUS)).toMatchObject({ current: day(0), expenses: [{ id, amount: '45.50' }] });
  expect((await page(FUTURE)).expenses).toEqual([]);
});

test.each([
  [PREVIOUS, 0, '0'],
  [PREVIOUS, 0, '1.005'],
  [PREVIOUS, 0, '-5'],
  [PREVIOUS, 2, '5'],
  [FUTURE, -1, '5'],
])('an expense of type %s, %i days ahead, over %s is refused', async (type, ahead, amount) => {
  const { add, day } = await open();
  // Any string will do here, because a saved expense would give an object.
  expect(await add(type, day(ahead), amount)).toEqual(expect.any(String));
});
