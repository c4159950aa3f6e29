import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { getLinkedBanks, getProviderBanks } from './banks';

test('a store without linked accounts has an empty list', async () => {
  fakeBackEnd(() => ({ body: { data: { customer: { customer_id: 1 } } } }));
  expect((await getLinkedBanks()).accounts).toEqual([]);
});

test('banks can be linked if the service writes ids as texts and flags as numbers', async () => {
  const option = { provider: { id: '1' }, source: { id: '7', is_enabled: '0' }, is_enabled: 1 };
  fakeBackEnd(({ name }) => ({ body: { data: name.includes('options') ? [option] : [{ id: 3, source_id: 7 }] } }));
  expect(await getProviderBanks()).toMatchObject([{ id: 3, is_enabled: true, source: { is_enabled: false } }]);
});
