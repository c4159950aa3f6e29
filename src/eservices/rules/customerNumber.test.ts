import { shownMobile } from './customerNumber';
import { customerOf } from './paidService';

test.each([
  ['a mobile number', '9171234567', '0917 123 4567', '09171234567'],
  ['an account with ten digits', '1234567890', '1234567890', '1234567890'],
])('the owner reads the customer of a cash-in as it was typed: %s', (_, typed, shown, customer) => {
  expect(shownMobile(typed)).toBe(shown);
  expect(customerOf({ inputNumber: typed, toAccountId: typed })).toBe(customer);
});
