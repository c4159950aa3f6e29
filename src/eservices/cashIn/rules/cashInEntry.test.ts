import { amountErrors } from './cashInEntry';

test.each([
  [50, '100.00', '5000.00', true],
  [5000, '100.00', '5000.00', false],
  [5001, '100.00', '5000.00', true],
  [5001, '0.00', '0.00', false],
  [5001, 0, 0, false],
])('₱%d into an e-wallet that takes %j to %j is refused: %s', (amount, min_amount, max_amount, isRefused) => {
  expect(amountErrors(amount, { min_amount, max_amount }, 9000).range !== '').toBe(isRefused);
});
