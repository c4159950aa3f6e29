import { endsBefore, filterCoins, groupByDay } from './coinHistory';
import { TokaraTransactionFilters } from './tokaraHistoryConstants';

const at = (day: number, hours: number, minutes = 0) => new Date(2027, 0, day, hours, minutes).toISOString();

const entries = [
  { id: 1, createdAt: at(10, 0, 0), uiGrouping: 'QR PAYMENT' },
  { id: 2, createdAt: at(9, 23, 59), uiGrouping: 'Ordering' },
  { id: 3, createdAt: at(9, 0, 0) },
  { id: 4, createdAt: at(4, 0, 0), uiGrouping: 'Ordering' },
  { id: 5, createdAt: at(3, 23, 59), uiGrouping: 'Ordering' },
];

beforeEach(() => jest.useFakeTimers({ now: new Date(2027, 0, 10, 0, 0, 30) }));
afterEach(() => jest.useRealTimers());

test.each([
  [0, [1], true],
  [1, [2, 3], true],
  [2, [1, 2, 3, 4], true],
  [3, [2, 4, 5], false],
  [4, [1], false],
  [9, [1, 2, 3, 4, 5], false],
])('filter %i keeps the right entries, and a date filter knows when no more can follow', (index, ids, isOver) => {
  const filter = TokaraTransactionFilters[index]!;
  expect(filterCoins(entries, filter).map(({ id }) => id)).toEqual(ids);
  expect(endsBefore(filter, entries.at(-1))).toBe(isOver);
});

test('entries are grouped by local date, the newest first', () => {
  const [newest, late, early] = entries as [object, object, object] as typeof entries;
  expect(groupByDay([newest!, early!, late!]).map(({ id }) => id)).toEqual([
    'Sunday, January 10, 2027',
    1,
    'Saturday, January 09, 2027',
    2,
    3,
  ]);
});
