import { confirmedFields, rebateOf } from './chosenProduct';
import { customerNumber, isNumberComplete, numberOf, savedEntry } from './customerNumber';

const game = { is_mobile_number: false, sample_format: 'DW-12345678' };

test.each([
  ['ten digits', {}, '917 123 4567', '9171234567', true],
  ['nine digits', {}, '917 123 456', '917123456', false],
  ['the provider’s own format', { number_pattern: '99-9999' }, '12-3456', '12-3456', true],
  ['an account with letters', game, 'DW-1a', 'DW-1a', true],
  ['an account that is too long', game, 'DW-123456789', 'DW-123456789', false],
  ['an account of a provider without a sample', { is_mobile_number: false }, 'DW-1a', 'DW-1a', true],
  ['nothing', game, ' ', '', false],
])('a number: %s', (_, provider, entry, number, isComplete) => {
  expect([numberOf(provider, entry), isNumberComplete(provider, entry)]).toEqual([number, isComplete]);
});

test.each(['+639185550100', '09185550100'])('a saved customer’s number has its ten digits: %s', (number) => {
  expect(customerNumber(number)).toBe('9185550100');
});

test.each([
  ['999-999-9999', true],
  // The number would lose its last digits.
  ['99-9999', false],
])('a saved mobile number can be used with the format %s: %s', (number_pattern, isComplete) => {
  const provider = { number_pattern };
  expect(isNumberComplete(provider, savedEntry(provider, '09185550100'))).toBe(isComplete);
});

test('a discount lowers the sum to pay, but coins back don’t', () => {
  const due = (reward_type: string) =>
    confirmedFields({ amount: 50, promoInfo: { reward_type, discount: 5 } }).amountInfo;
  expect(due('DISCOUNT')).toMatchObject({ principalAmount: 50, totalAmount: 45, modeValue: 45 });
  expect(due('DYNAMIC_REBATE')).toMatchObject({ principalAmount: 50, totalAmount: 50 });
});

test('a rebate that only coins earn is not shown', () => {
  expect(rebateOf({ id: 1, code: 'a', rebates: { pmora: { rebate_value: 3 } } })).toBeUndefined();
});
