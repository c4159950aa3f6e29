import { RUNNING_BILL_ID } from '@/contract/credit';
import { keepPayment } from '@/services/payments/unsettledPayments';
import { billLeftAtBank } from './creditBills';

const running = { billId: RUNNING_BILL_ID, transactionIds: ['7', '8'] };

test.each([
  ['runs on with new purchases', running, { id: '-1', credit_transaction_ids: '7,8,12' }, true],
  ['has got its number since', running, { id: 31, credit_transaction_ids: [7, 8, 12] }, true],
  ['has got a part of it', running, { id: 31, credit_transaction_ids: [8] }, true],
  ['runs since then', running, { id: RUNNING_BILL_ID, credit_transaction_ids: '14' }, false],
  ['had its number, and comes without purchases', { billId: 31, transactionIds: ['7'] }, { id: '31' }, true],
  ['shares a purchase with it', { billId: 31, transactionIds: ['7'] }, { id: 32, credit_transaction_ids: '7' }, false],
])('the page of a bank is that of its bill: one that %s', (_, paid, bill, isItsOwn) => {
  const details = { bankPage: { checkout_url: 'bank' }, bill: paid };
  keepPayment('creditBill', { reference: 'R', startedAt: Date.now(), details });
  expect(Boolean(billLeftAtBank(bill))).toBe(isItsOwn);
});
