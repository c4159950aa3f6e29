import { envConfig } from '@/core/settings/envConfig';
import { payOnce } from '@/services/payments/payOnce';
import { knownPayments } from '@/services/payments/unsettledPayments';
import { typedSum } from '@/services/payments/useTerms';
import { sendSignedIn, sendWithRawAnswer } from '@/services/requests/sendSignedIn';
import { supplierPaymentService } from './supplierPayments';

jest.mock('@/credit/requests/creditChanged', () => ({ creditChanged: jest.fn() }));
jest.mock('@/services/requests/sendSignedIn', () => ({ sendSignedIn: jest.fn(), sendWithRawAnswer: jest.fn() }));
jest.useFakeTimers();

const { kind } = supplierPaymentService({ serviceType: 'qr_payment' });
const minute = 60_000;

/**
 * Looks up a payment that was sent `age` milliseconds ago. The service answers with these statuses one by one, and then
 * repeats the last one.
 */
const lookUp = async (statuses: (string | null | boolean | Error)[], age: number) => {
  const left = [...statuses];
  jest.mocked(sendWithRawAnswer).mockReset();
  jest.mocked(sendWithRawAnswer).mockImplementation(async () => {
    const status = left.length > 1 ? left.shift() : left[0];
    if (status instanceof Error) throw status;
    return { data: { success: status !== false, data: status ? { status } : null } } as never;
  });
  const found = kind.lookUp?.({ reference: 'a', startedAt: Date.now() - age });
  await jest.advanceTimersByTimeAsync(20_000);
  const answer = await found;
  return [answer ? (kind.standing(answer) ?? 'open') : 'missing', jest.mocked(sendWithRawAnswer).mock.calls.length];
};

test.each([
  ['paid at once', ['SUCCESS'], 0, 'paid', 1],
  ['paid in the end, after a lost answer', ['PENDING', new Error('lost'), 'COMPLETED_SUCCESS'], 0, 'paid', 3],
  ['turned down later', ['PENDING', 'FAILED'], 0, 'notPaid', 2],
  ['taking its time', ['PENDING'], 0, 'notKnown', 6],
  ['in a state that nobody knows', ['ON_HOLD'], 0, 'notKnown', 6],
  ['not there yet', [null, 'SUCCESS'], 0, 'paid', 2],
  ['not there', [null], 0, 'missing', 6],
  ['one that the service can not look for', [false], 0, 'open', 6],
  ['of an earlier time, and asked for once', ['PENDING'], 10 * minute, 'notKnown', 1],
])('a payment that is %s', async (_, statuses, age, standing, times) => {
  expect(await lookUp(statuses, age)).toEqual([standing, times]);
});

/** Pays a supplier. The service answers with this record. */
const pay = async (data: object, payee: string) => {
  jest.mocked(sendSignedIn).mockResolvedValue({ ok: true, data });
  const onPaid = jest.fn();
  const callbacks = { onPaid, onNotPaid: jest.fn(), onNotKnown: jest.fn() };
  const request = () => ({ baseURL: envConfig.OUTBOUND_PAY_API_BASE_URL, path: '', data: {} });
  const purchase = { terms: typedSum, payee, amount: 300, details: { name: 'Aling Nena' }, request };
  await payOnce(kind, purchase, { caller: { callbacks }, setPaying: () => {} });
  return onPaid;
};

test('a payment is looked up by the id that the service has given it', async () => {
  jest.mocked(sendWithRawAnswer).mockResolvedValue({ data: { data: { status: 'SUCCESS' } } } as never);
  const onPaid = await pay({ payment_id: 'S-1' }, 'Aling Nena');
  expect(sendWithRawAnswer).toHaveBeenLastCalledWith(expect.objectContaining({ params: { payment_id: 'S-1' } }));
  expect(onPaid).toHaveBeenCalled();
});

test('this id is kept even if the service has answered that it is still at work', async () => {
  await pay({ payment_id: 'S-2', status: 'PENDING' }, 'Mang Jose');
  expect(knownPayments(kind.name).at(-1)).toMatchObject({ payee: 'Mang Jose', serviceId: 'S-2' });
});
