import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch, read } from '@/core/state/store';
import { transaction, transactionSlice } from '@/services/state/transactionSlice';
import { cancelTransaction, holdTransaction, markProofUnanswered } from './heldTransaction';

connectSlices(transactionSlice);

const hold = (endpoint: string, riskId?: string) => {
  const heard: string[] = [];
  holdTransaction({
    endpoint,
    transactionType: 'TELCO_LOAD',
    riskId,
    onAuthorized: () => heard.push('authorized'),
    onRejected: () => heard.push('rejected'),
    onUnsettled: () => heard.push('not known'),
  });
  return heard;
};
const riskId = () => keyValueStore.get(storageKeys.X_RISK_ID);
const isAskedFor = () => read(transactionSlice.selectors.isAuthorizeTransaction);
const prove = () => dispatch(transaction({ isTransactionAuthorized: true }));

test('the caller of a proved payment is told once, and nothing of it is left', () => {
  const heard = hold('load', 'risk-1');
  expect(riskId()).toBe('risk-1');
  expect(read(transactionSlice.selectors.all)).toMatchObject({
    isAuthorizeTransaction: true,
    transactionType: 'TELCO_LOAD',
    endpoint: 'load',
  });
  prove();
  prove();
  expect([heard, isAskedFor(), riskId()]).toEqual([['authorized'], false, '']);
});

test('if the owner leaves, a payment is rejected, and the next one asks under its own risk id', () => {
  const heard = hold('load', 'risk-1');
  cancelTransaction();
  cancelTransaction();
  expect([heard, isAskedFor()]).toEqual([['rejected'], false]);

  const next = hold('load');
  expect([isAskedFor(), riskId()]).toEqual([true, '']);
  markProofUnanswered();
  cancelTransaction();
  expect(next).toEqual(['not known']);
});

test('a payment waits while the owner is asked to prove another one', async () => {
  const first = hold('load', 'risk-load');
  // The owner forgot the MPIN and is setting a new one. Meanwhile, the app doesn't ask to verify the first payment.
  dispatch(transaction({ isAuthorizeTransaction: false }));
  const second = hold('bill', 'risk-bill');
  expect(isAskedFor()).toBe(false);
  dispatch(transaction({ isAuthorizeTransaction: true }));
  expect(riskId()).toBe('risk-load');

  prove();
  expect([first, second]).toEqual([['authorized'], []]);
  await new Promise((resolve) => setTimeout(resolve));
  expect(riskId()).toBe('risk-bill');
  expect(read(transactionSlice.selectors.all)).toMatchObject({
    isAuthorizeTransaction: true,
    isTransactionAuthorized: false,
    endpoint: 'bill',
  });
  cancelTransaction();
  expect([first, second]).toEqual([['authorized'], ['rejected']]);
});
