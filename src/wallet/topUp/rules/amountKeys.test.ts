import { amountAfterKey } from './amountKeys';

const type = (keys: string, maxAmount?: number) =>
  [...keys].reduce(
    (entry, key) => amountAfterKey(entry, key === '<' ? { isDelete: true } : { character: key }, maxAmount),
    '',
  );

test.each([
  ['1234', '1,234'],
  ['1234<', '123'],
  ['12.3.45', '12.34'],
  ['12.345', '12.34'],
  ['.5', '0.5'],
  ['5<', ''],
  ['0.0<', ''],
  ['100000', '10,000'],
  ['99999.99', '99,999.99'],
])('the keys %s give "%s"', (keys, amount) => {
  expect(type(keys, 50_000)).toBe(amount);
});

test.each([undefined, '0.00' as never])('with the limit %s an amount can have any number of digits', (limit) => {
  expect(type('1234567', limit)).toBe('1,234,567');
});
