import { getInterestTotalCreditPayment } from './getInterestTotalCreditPayment';

test.each([
  ['PERCENTAGE', 3, 1000, 30, '₱1,030.00'],
  ['PERCENTAGE', '2.5', '1,250.50', 31.2625, '₱1,281.76'],
  ['percentage', 3, 1000, 30, '₱1,030.00'],
  ['peso', 15, 1000, 15, '₱1,015.00'],
  ['PESO', 15, 1000, 15, '₱1,015.00'],
  ['PESO', 15, 0, 15, '—'],
  ['LATER', 15, 1000, 0, '₱1,000.00'],
])('%s %s on %s', (interestType, creditInterest, credit, interest, totalCreditPayment) => {
  expect(getInterestTotalCreditPayment({ interestType, creditInterest, credit })).toEqual({
    interest,
    totalCreditPayment,
  });
});
