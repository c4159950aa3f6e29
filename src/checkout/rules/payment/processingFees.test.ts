import { getCreditCardProvider } from './cards';
import { getInstallmentAmount } from './installmentAmount';
import { computePaymentProfile, computeTotalProcessingFee, generateCardProcessingFeeLabel } from './processingFees';

const profile = (type: string, value: number | string) => ({ id: 1, fee: { type, value } });

test.each([
  ['a percentage of what is left to pay', profile('percentage', 2.5), 22.5, 'Card fee (2.5%)'],
  ['a percentage that is written in capitals', profile('PERCENTAGE', 2.5), 22.5, 'Card fee (2.5%)'],
  ['pesos', profile('fixed', '15'), 15, 'Card fee'],
  ['nothing without a rule', null, 0, 'Card fee'],
])('a way to pay costs %s', (_, merchantPaymentProfile, fee, label) => {
  const cost = computePaymentProfile({ merchantPaymentProfile, totalAmount: 1000, totalPaymentPromoDiscount: 100 });
  expect(cost.profileProcessingFee).toBe(fee);
  expect(generateCardProcessingFeeLabel({ ...cost, prependText: 'Card fee' })).toBe(label);
});

test('the fees for credit and for the way to pay are added up', () => {
  const ledraConfig = { interestType: 'PESO', creditInterest: 50 };
  const merchantPaymentProfile = profile('percentage', 2);
  expect(computeTotalProcessingFee({ totalAmountUsed: 1000, merchantPaymentProfile, ledraConfig })).toEqual({
    creditServiceProcessingFee: 50,
    paymentProfileProcessingFee: 20,
    totalProcessingFee: 70,
    totalAmountDue: 1070,
  });
});

test('each installment includes its share of the fee', () => {
  const plan = { amount: 1000, totalInstallments: 4, creditInterest: 40, interestType: 'PESO' };
  expect(getInstallmentAmount({ ...plan, billingPeriod: 'WEEKLY' })).toMatch(/^₱260\.00 /);
});

test.each([
  ['4000 0000 0000 0000', 'Visa'],
  ['400000000000000', 'Credit Card'],
  ['2720000000000000', 'Mastercard'],
  ['2721000000000000', 'Credit Card'],
  ['5500000000000000', 'Mastercard'],
  ['3528000000000000', 'JCB'],
  ['3527000000000000', 'Credit Card'],
])('%s is a %s', (number, brand) => {
  expect(getCreditCardProvider(number)).toBe(brand);
});
