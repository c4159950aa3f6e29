import type { LedraBillRecord } from '@/contract/records/credit';
import { sessionOperations } from '@/core/session';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { billStatus, followBill, isBillGone } from './billStatus';
import { loadOutstandingBills } from './outstandingBills';

jest.mock('./outstandingBills', () => ({ loadOutstandingBills: jest.fn() }));

const running = (credit_transaction_ids: string): LedraBillRecord => ({ id: -1, credit_transaction_ids });

test.each<[string, LedraBillRecord[], Parameters<typeof billStatus>[0], string | undefined]>([
  ['that is gone is paid', [{ id: 8 }], { billId: 7 }, 'paid'],
  ['that is still due is not', [{ id: 7 }], { billId: '7' }, 'notPaid'],
  ['that the bank hasn’t confirmed', [{ id: 7, status: 'PAYMENT_CONFIRMATION_PENDING' }], { billId: 7 }, 'notKnown'],
  ['that runs on with new purchases', [running('3,4')], { billId: -1, transactionIds: [1, 2] }, 'paid'],
  ['that runs on with the old purchases', [running('1,2,3')], { billId: -1, transactionIds: [1, 2] }, 'notPaid'],
  ['that has got its number by now', [{ ...running('1,2'), id: 9 }], { billId: -1, transactionIds: [1, 2] }, 'notPaid'],
  ['that was running can’t be found without its transactions', [{ id: 9 }], { billId: -1 }, undefined],
  [
    'that was paid only in part',
    [{ id: 7, credit_transaction_ids: [2] }],
    { billId: 7, transactionIds: [1, 2] },
    'notKnown',
  ],
  ['that runs on and was paid only in part', [running('2,3')], { billId: -1, transactionIds: [1, 2] }, 'notKnown'],
])('a bill %s', async (_, bills, bill, standing) => {
  jest.mocked(loadOutstandingBills).mockResolvedValue(bills);
  expect(await billStatus(bill)).toBe(standing);
});

test.each([
  ['is still due', 0, 'notPaid'],
  ['is paid', 1, 'paid'],
])('if the list lacks a later bill of an installment plan, the plan tells that it %s', async (_, is_paid, standing) => {
  sessionOperations.signIn('token');
  jest.mocked(loadOutstandingBills).mockResolvedValue([{ id: 8 }]);
  fakeBackEnd(() => ({ body: { data: { credit_info_summary: [{ id: 7, is_paid }] } } }));
  const bill = { billId: 7, planId: 3 };
  expect(await billStatus(bill)).toBe(standing);
  expect(isBillGone(bill)).toBe(standing === 'paid');
});

test("without a list of bills, the app doesn't call a bill paid", async () => {
  jest.mocked(loadOutstandingBills).mockResolvedValue(undefined);
  expect(await billStatus({ billId: 7 })).toBeUndefined();
});

const due = [{ id: 7 }];
const withBank = [{ id: 7, status: 'PAYMENT_CONFIRMATION_PENDING' }];
const gone = [{ id: 8 }];

test.each([
  ['is paid', [[true]], [due, due, gone]],
  ['is refused by the bank', [[false]], [due, withBank, due]],
  ['still waits for the owner', [], [due, due, due]],
  ['was never listed', [], [gone, gone, gone]],
])('while the page of a bank is open, the end of a bill that %s is told as %j', async (_, told, answers) => {
  jest.useFakeTimers();
  const load = jest.mocked(loadOutstandingBills).mockResolvedValue(answers[2]);
  for (const bills of answers) load.mockResolvedValueOnce(bills);
  const onDecided = jest.fn();
  const stop = followBill({ billId: 7 }, onDecided);
  await jest.advanceTimersByTimeAsync(30_000);
  stop();
  expect(onDecided.mock.calls).toEqual(told);
  jest.useRealTimers();
});
