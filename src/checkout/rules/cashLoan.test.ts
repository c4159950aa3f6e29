import type { CashLoanConfiguration } from '@/contract/records/credit';
import { getCashLoanMerchantData } from './cashLoan';

test.each<[string, { min_amount: number; ledraMinCredit?: number }, number]>([
  ['the loan’s own', { min_amount: 500, ledraMinCredit: 300 }, 500],
  ['that of store credit', { min_amount: 500, ledraMinCredit: 800 }, 800],
  ['the loan’s own where credit names none', { min_amount: 500 }, 500],
])('the least amount of a cash loan is the higher one: %s', (_, { min_amount, ledraMinCredit }, least) => {
  const cashLoanInfo = { min_amount, max_amount: 5000 } as CashLoanConfiguration;
  const loan = (cashLoanLimit: number) =>
    getCashLoanMerchantData({ cashLoanInfo, requiredLedraOption: { ledraMinCredit }, cashLoanLimit });
  expect(loan(2000).requiredLedraOption).toMatchObject({ ledraMinCredit: least, ledraAmount: 2000, isRimbo: false });
  expect(loan(5000).requiredLedraOption).toMatchObject({ isRimbo: true });
});
