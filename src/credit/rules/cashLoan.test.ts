import { shortAmount, withPaymentModes } from './cashLoan';

test.each([
  [20000, '20k'],
  ['5000.00', '5k'],
  [1500, '₱1,500'],
  [undefined, '₱0'],
])('a loan of %s is written as %s', (amount, text) => {
  expect(shortAmount(amount)).toBe(text);
});

test('the ways to pay a loan get the modes that the payment screens use', () => {
  const options = ['ledra', 'tokara', 'cheque'].map((name) => ({ name }));
  expect(withPaymentModes({ payment_options: options }).payment_options).toEqual([
    { name: 'ledra', mode: 'ledra', type: 'led-ra' },
    { name: 'tokara', mode: 'tokara' },
    { name: 'cheque' },
  ]);
});
