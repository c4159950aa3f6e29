import { RUNNING_BILL_ID } from '@/contract/credit';
import { keepPayment, unsettledPayments } from '@/services/payments/unsettledPayments';
import { billLeftAtBank, creditBills } from './creditBills';

const running = { billId: RUNNING_BILL_ID, transactionIds: ['7', '8'] };

test.each([
  ['is still the running bill, with new purchases', running, { id: '-1', credit_transaction_ids: '7,8,12' }, true],
  ['has got its own number meanwhile', running, { id: 31, credit_transaction_ids: [7, 8, 12] }, true],
  ['has its own number and a part of the purchases', running, { id: 31, credit_transaction_ids: [8] }, true],
  ['is a new running bill', running, { id: RUNNING_BILL_ID, credit_transaction_ids: '14' }, false],
  ['has the same number, and no purchases', { billId: 31, transactionIds: ['7'] }, { id: '31' }, true],
  ['has only the same purchase', { billId: 31, transactionIds: ['7'] }, { id: 32, credit_transaction_ids: '7' }, false],
])('only the bill being paid leads to the page of the bank: a bill that %s', (_, paid, bill, isItsOwn) => {
  const details = { bankPage: { checkout_url: 'bank' }, bill: paid };
  keepPayment('creditBill', { reference: 'R', startedAt: Date.now(), details });
  expect(Boolean(billLeftAtBank(bill))).toBe(isItsOwn);
});

test.each([
  ['SUCCESS', 600, []],
  ['PENDING', undefined, ['R']],
])(
  'after a part was paid with the status %s, the phone offers the rest only if nothing is on its way',
  (status, amountLeft, open) => {
    const payment = { reference: 'R', startedAt: Date.now() };
    keepPayment('creditBill', payment);
    const answer = { ok: true, data: { status, amount: '1600', total_paid_amount: '1000' } };
    const told = creditBills.end({ standing: 'notKnown', payment, answer, isEarlier: false, text: '' });
    expect(told.amountLeft).toBe(amountLeft);
    expect(unsettledPayments('creditBill').map(({ reference }) => reference)).toEqual(open);
  },
);
