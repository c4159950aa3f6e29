import { toAmountEntry, typedAmount } from './typedAmount';

test.each([
  ['12.505', '12.50'],
  ['12.5.1', '12.51'],
  ['.5', '0.5'],
  ['005', '5'],
  ['1234567890.5', '123456789.5'],
  ['0.05', '0.05'],
  ['1234<', '123'],
  ['7<', ''],
  ['0.5<<', ''],
])('the keys %p give %p', (keys, amount) => {
  const press = (entry: string, key: string) =>
    typedAmount(entry, key === '<' ? { isDelete: true } : { character: key });
  expect([...keys].reduce(press, '')).toBe(amount);
});

test('after a key, an entry with separators has plain digits', () => {
  expect([typedAmount('1,234', { isDelete: true }), typedAmount('1,234', { character: '5' })]).toEqual([
    '123',
    '12345',
  ]);
});

test.each([
  ['1,250.505', '1250.50'],
  ['12.3.4', '12.34'],
  ['-5 pesos', '5'],
  ['1234567890.5', '123456789.5'],
])('an amount typed as %s', (typed, amount) => expect(toAmountEntry(typed)).toBe(amount));
