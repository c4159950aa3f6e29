import {
  amountRoundedDownWithCommas,
  getDiscountedPrice,
  getDisplayAmount,
  getFormattedAmount,
  getFormattedPesos,
  getRoundedBillsDue,
  getRoundedPrice,
  getShortPesos,
  numberWithCommas,
  type RoundingMode,
  roundNumberToTwoDecimals,
  tokaraRoundedDown,
} from './money';
import { toNumber } from './numbers';

test.each<[unknown, RoundingMode | undefined, number | string]>([
  [2.345, undefined, 2.34],
  [2.345, 'ceil', 2.35],
  [1.005, 'round', 1.01],
  [10.235, 'round', 10.24],
  [-1.005, 'round', -1],
  ['12.349', 'floor', 12.34],
  [5, 'normal', '5.00'],
  ['7.1 pesos', 'float', '7.10'],
  ['7.1 pesos', 'normal', 'NaN'],
  ['', 'normal', '0.00'],
])('%p in the mode %p is %p', (amount, mode, result) => {
  expect(getFormattedAmount(amount, mode as RoundingMode)).toBe(result);
});

test('rounding keeps every amount that is exact to the centavo', () => {
  const modes = ['floor', 'ceil', 'round'] as const;
  const moved = Array.from({ length: 100_000 }, (_, centavos) => centavos / 100).filter((amount) =>
    modes.some((mode) => getFormattedAmount(amount, mode) !== amount),
  );
  expect(moved).toEqual([]);
});

test('amounts read as money', () => {
  expect(
    [1234.5, '1,234.5', 0, -5, -0.004, 1_000_000, 'none', undefined].map((amount) => getFormattedPesos(amount)),
  ).toEqual(['₱1,234.50', '₱1,234.50', '₱0.00', '-₱5.00', '₱0.00', '₱1,000,000.00', '₱0.00', '₱0.00']);
  expect([getFormattedPesos(1234, false), getDisplayAmount(0), getDisplayAmount('49')]).toEqual([
    '₱1,234',
    'Libre',
    '₱49.00',
  ]);
  expect([getShortPesos(1200), getShortPesos('2.5'), getShortPesos(30.004)]).toEqual(['₱1,200', '₱2.50', '₱30']);
  expect([numberWithCommas('1234567.8901'), numberWithCommas(999), numberWithCommas(-1234)]).toEqual([
    '1,234,567.8901',
    '999',
    '-1,234',
  ]);
  expect([getRoundedPrice(2.345), getRoundedPrice(1999.5, 0)]).toEqual(['2.35', '2000']);
});

test('an amount in two parts', () => {
  expect(amountRoundedDownWithCommas({ amount: 1234.569 })).toEqual(['1,234', '56']);
  expect(amountRoundedDownWithCommas({ amount: '99.999', type: 'round' })).toEqual(['100', '00']);
  expect([getRoundedBillsDue(1500), getRoundedBillsDue('0.5')]).toEqual([
    ['1,500', ''],
    ['0', '50'],
  ]);
});

test('missing values count as 0', () => {
  expect(['1,250.50', 7, '', null, undefined, 'x', Number.NaN].map(toNumber)).toEqual([1250.5, 7, 0, 0, 0, 0, 0]);
  expect([getDiscountedPrice(100, 10), getDiscountedPrice('80', 0), roundNumberToTwoDecimals(1 / 3)]).toEqual([
    90, 80, 0.33,
  ]);
  expect(tokaraRoundedDown(19.999)).toBe(19.99);
});
