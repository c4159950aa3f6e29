import { calculateTotalAmount } from './calculateTotalAmount';

const discount = { reward_type: 'DISCOUNT', discount: 10 };

test.each([
  ['by credit', { selectedPromo: discount, principalAmount: 100, isLedra: true }, 107],
  ['without credit', { selectedPromo: discount, principalAmount: 100 }, 105],
  ['with coins back', { selectedPromo: { ...discount, reward_type: 'DYNAMIC_REBATE' }, principalAmount: 100 }, 115],
  ['of less than its discount', { selectedPromo: discount, principalAmount: '5' }, 15],
  ['in centavos', { principalAmount: '1,000.10', isLedra: true, otherFee: 0.2 }, 1002.3],
])('a payment %s', (_, payment, total) => {
  expect(calculateTotalAmount({ processingFee: 2, otherFee: 15, ...payment })).toBe(total);
});
