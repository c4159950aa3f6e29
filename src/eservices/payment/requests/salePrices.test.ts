import { currentPurchase, paymentDetailsSlice, startPurchase } from '@/checkout/state/paymentDetailsSlice';
import type { LedraBillRecord } from '@/contract/records/credit';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch } from '@/core/state/store';
import { billPurchase } from '@/credit/bills/rules/billPurchase';
import { loadOutstandingBills } from '@/credit/requests/outstandingBills';
import { askSalePrice } from './salePrices';

jest.mock('@/credit/requests/outstandingBills', () => ({ loadOutstandingBills: jest.fn() }));
jest.mock('@/platform/storage/files', () => ({}));

connectSlices(paymentDetailsSlice);

/** A current bill. All of them have the same id. */
const running = (total: string, ids: string): LedraBillRecord => ({
  id: -1,
  total_loan_amount: total,
  credit_transaction_ids: ids,
});
const due = () => currentPurchase().amountInfo?.totalAmount;

test('a bill that has grown is paid at its current sum, and a late answer doesn’t change the next bill', async () => {
  const grown = [running('900', '7'), running('350', '1,2,3')];
  jest.mocked(loadOutstandingBills).mockResolvedValue(grown);
  dispatch(startPurchase(billPurchase(running('300', '1,2'))));
  await askSalePrice();
  expect([due(), currentPurchase().selectedMerchant?.transactionIds]).toEqual([350, ['1', '2', '3']]);

  const late = askSalePrice();
  dispatch(startPurchase(billPurchase({ ...running('80', '9'), id: 12 })));
  await late;
  expect(due()).toBe(80);
});
