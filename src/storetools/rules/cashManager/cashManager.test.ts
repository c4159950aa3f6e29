import { expenseCategories, expenseTypes } from '@/contract/cashManager';
import { formatCashManagerInputVal, formatRevenueValue } from './amounts';
import { expenseFormErrors, toForm } from './expenseForm';
import { rangeOf, totalOf } from './revenue';

const { PREVIOUS, FUTURE } = expenseTypes;

test.each([
  ['', '0', '0'],
  ['0.00', '0', '0'],
  ['abc', '0', '0'],
  ['.', '0', '0'],
  ['0.01', '0', '0.01'],
  ['250', '0', '250.00'],
  ['1.005', '0', '1.01'],
  ['', null, null],
])('cash typed as "%s", with the fallback %s, is sent as %s', (typed, fallback, sent) => {
  expect(formatCashManagerInputVal(typed, fallback)).toBe(sent);
});

test('the total of a week is the sum of the amounts that its days show', () => {
  const days = [
    { date: '2026-11-30', revenue: '100.10' },
    { date: '2026-12-01', revenue: '-40' },
    { date: '2026-12-02', revenue: null },
    { date: '2026-12-03', revenue: '0.20' },
  ];
  expect(days.map(({ revenue }) => formatRevenueValue(revenue))).toEqual(['₱100.10', '- ₱40.00', '-', '₱0.20']);
  expect(totalOf(days)).toBe(60.3);
  expect([rangeOf(days), rangeOf(days.slice(1)), rangeOf([])]).toEqual(['Nov 30 – Dec 03', 'Dec 01 – 03', '']);
});

describe('an expense', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date('2026-12-24T01:00:00Z') }));
  afterEach(() => jest.useRealTimers());

  const spent = {
    formAmount: '60',
    formDateType: PREVIOUS,
    formDate: '2026-12-24',
    formCategory: expenseCategories.HOUSEHOLD_NEEDS,
    formCategoryDetails: null,
  };
  test.each([
    ['is whole', {}, []],
    ['costs nothing', { formAmount: '0.00' }, ['amount']],
    ['was on no day', { formDateType: null, formDate: null, formCategory: null }, ['date', 'category']],
    ['is planned for a day gone by', { formDateType: FUTURE, formDate: '2026-12-23' }, ['date']],
    [
      'says nothing of itself',
      { formCategory: expenseCategories.OTHER, formCategoryDetails: ' ' },
      ['categoryDetails'],
    ],
  ])('that %s', (_, change, wrong) => {
    const errors = Object.entries(expenseFormErrors({ ...spent, ...change }));
    expect(errors.flatMap(([input, error]) => (error ? input : []))).toEqual(wrong);
  });

  test.each([
    ['2026-12-24', PREVIOUS],
    ['2026-12-25', FUTURE],
    ['2026-12-20', FUTURE],
  ])('planned for %s opens as %s', (date, formDateType) => {
    const expense = { id: 'a', amount: '12.5', category: 'Other', details: 'Ice', date, type: FUTURE };
    expect(toForm(expense)).toMatchObject({ formAmount: '12.50', formDateType, formDate: date, formPreEditDate: date });
  });
});
