import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { sessionOperations } from '@/core/session';
import { settlePayments } from '@/services/payments/earlierPayments';
import { keepPayment, knownPayments } from '@/services/payments/unsettledPayments';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { supplierPaymentService } from './supplierPayments';

const { kind } = supplierPaymentService({} as never);
const day = 24 * 3_600_000;

beforeEach(() => {
  sessionOperations.signIn('token');
  keyValueStore.set(storageKeys.FMCG_ACCOUNT_ID, '17');
});

test.each([
  ['does not have it', { body: { data: null } }, 0],
  ['is busy', { status: 429, body: { message: 'busy' } }, 1],
  ['says that it has failed', { body: { success: false } }, 1],
])('two months later, a payment is forgotten only if the service %s', async (_, answer, left) => {
  fakeBackEnd(() => answer);
  keepPayment(kind.name, { reference: 'R', payee: 'Nena', startedAt: Date.now() - 60 * day });
  await settlePayments(kind);
  expect(knownPayments(kind.name)).toHaveLength(left);
});

test('a week later, the app no longer asks about a payment that the owner has proved', async () => {
  fakeBackEnd(() => ({ body: { data: null } }));
  const start = { payee: 'Nena', startedAt: Date.now() - 7 * day };
  keepPayment(kind.name, { ...start, reference: 'lost' });
  keepPayment(kind.name, { ...start, reference: 'proved', isProved: true });
  await settlePayments(kind);
  expect(knownPayments(kind.name).map(({ reference }) => reference)).toEqual(['lost']);
});
