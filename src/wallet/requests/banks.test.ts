import type { LinkedBankAccount } from '@/contract/records/bank';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { followLink, getLinkedBanks, getProviderBanks, unlinkBank } from './banks';

test.each([
  ['names none', { body: { data: { customer: { customer_id: 1 } } } }],
  ['refuses to name any', { status: 404 }],
])('a store has no linked accounts if the service %s', async (_, answer) => {
  fakeBackEnd(() => answer);
  expect((await getLinkedBanks()).accounts).toEqual([]);
});

test('the first account of a store is seen while the page of its bank is open', async () => {
  jest.useFakeTimers();
  const account = { status: 'ACTIVE', xendit_source_id: 3 };
  let answer: object = { status: 404 };
  fakeBackEnd(() => answer);
  const onLinked = jest.fn();
  followLink({ id: 3 }, onLinked);
  await jest.advanceTimersByTimeAsync(6000);
  expect(onLinked).not.toHaveBeenCalled();
  answer = { body: { data: { accounts: [account] } } };
  await jest.advanceTimersByTimeAsync(6000);
  jest.useRealTimers();
  expect(onLinked).toHaveBeenCalledTimes(1);
});

test('an account doesn’t count as unlinked if the service refuses all requests', async () => {
  fakeBackEnd(() => ({ status: 403 }));
  await expect(unlinkBank({ id: 1 } as LinkedBankAccount)).rejects.toThrow();
});

test('banks can be linked if the service writes ids as texts and flags as numbers', async () => {
  const option = { provider: { id: '1' }, source: { id: '7', is_enabled: '0' }, is_enabled: 1 };
  fakeBackEnd(({ name }) => ({ body: { data: name.includes('options') ? [option] : [{ id: 3, source_id: 7 }] } }));
  expect(await getProviderBanks()).toMatchObject([{ id: 3, is_enabled: true, source: { is_enabled: false } }]);
});
