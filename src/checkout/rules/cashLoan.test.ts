import type { CashLoanConfiguration } from '@/contract/records/credit';
import { getCashLoanMerchantData, getCashLoanStatusTexts } from './cashLoan';

test.each<[string, { min_amount: number; ledraMinCredit?: number }, number]>([
  ['the minimum of the loan', { min_amount: 500, ledraMinCredit: 300 }, 500],
  ['the minimum of store credit', { min_amount: 500, ledraMinCredit: 800 }, 800],
  ['the minimum of the loan if store credit has none', { min_amount: 500 }, 500],
])('the higher one of two minimums counts for a cash loan: %s', (_, { min_amount, ledraMinCredit }, least) => {
  const cashLoanInfo = { min_amount, max_amount: 5000 } as CashLoanConfiguration;
  const loan = (cashLoanLimit: number) =>
    getCashLoanMerchantData({ cashLoanInfo, requiredLedraOption: { ledraMinCredit }, cashLoanLimit });
  expect(loan(2000).requiredLedraOption).toMatchObject({ ledraMinCredit: least, ledraAmount: 2000, isRimbo: false });
  expect(loan(5000).requiredLedraOption).toMatchObject({ isRimbo: true });
});

test.each([
  ['+639171234567', '0917 123 4567'],
  ['9171234567', '0917 123 4567'],
  ['', ''],
])('the account "%s" of a cash loan reads "%s"', (accountNumber, message) => {
  expect(getCashLoanStatusTexts({ accountNumber })[1]).toMatchObject({ message });
});
