import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { findStoreAccount } from './findStoreAccount';

test.each([
  ['a store', { body: { data: { list: [{ account_id: 7 }] } } }, 7],
  ['no store', { body: { data: { list: [] } } }, undefined],
  ['no store, told as an error', { status: 404, body: { message: 'Not found' } }, undefined],
  ['no store, told as a failure', { body: { success: false, message: 'Not found' } }, undefined],
])('a mobile number belongs to %s', async (_, answer, account) => {
  fakeBackEnd(() => answer);
  expect(await findStoreAccount('09185550100')).toBe(account);
});

test('without an answer, nobody knows whose number it is', async () => {
  fakeBackEnd(() => undefined);
  await expect(findStoreAccount('09185550100')).rejects.toBeDefined();
});
