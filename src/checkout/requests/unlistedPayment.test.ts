import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { sessionOperations } from '@/core/session';
import { settlePayments } from '@/services/payments/earlierPayments';
import { keepPayment, knownPayments } from '@/services/payments/unsettledPayments';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { supplierPaymentService } from './supplierPayments';

test.each([
  ['does not have it', { body: { data: null } }, 0],
  ['is busy', { status: 429, body: { message: 'busy' } }, 1],
  ['says that it has failed', { body: { success: false } }, 1],
])('two days later, a payment is forgotten only if the service %s', async (_, answer, left) => {
  sessionOperations.signIn('token');
  keyValueStore.set(storageKeys.FMCG_ACCOUNT_ID, '17');
  fakeBackEnd(() => answer);
  const { kind } = supplierPaymentService({} as never);
  keepPayment(kind.name, { reference: 'R', payee: 'Nena', startedAt: Date.now() - 48 * 3_600_000 });
  await settlePayments(kind);
  expect(knownPayments(kind.name)).toHaveLength(left);
});
