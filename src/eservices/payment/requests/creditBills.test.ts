import { RUNNING_BILL_ID } from '@/contract/credit';
import { keepPayment } from '@/services/payments/unsettledPayments';
import { billLeftAtBank, creditBills } from './creditBills';

test.each([
  ['runs on with new purchases', { id: RUNNING_BILL_ID, credit_transaction_ids: '7,8,12' }, true],
  ['has got its number since', { id: 31, credit_transaction_ids: '7,8,12' }, true],
  ['runs since then', { id: RUNNING_BILL_ID, credit_transaction_ids: '14' }, false],
])('the page of a bank is that of its bill: one that %s', (_, bill, isItsOwn) => {
  const { payee } = creditBills.payeeOf({ bill_id: RUNNING_BILL_ID, credit_transaction_ids: ['7', '8'] });
  const bankPage = { checkout_url: 'bank' };
  keepPayment('creditBill', { reference: 'R', startedAt: Date.now(), payee, details: { bankPage } });
  expect(Boolean(billLeftAtBank(bill))).toBe(isItsOwn);
});
