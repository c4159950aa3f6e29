import { connectSlices } from '@/core/state/connectSlices';
import { dispatch } from '@/core/state/store';
import { billsActivatedSlice } from '@/eservices/state/billsActivatedSlice';
import { eServicesDataSlice, setEServicesData } from '@/eservices/state/eServicesDataSlice';
import { sendSignedIn } from '@/services/requests/sendSignedIn';
import { serviceLists } from './serviceLists';

jest.mock('@/services/requests/sendSignedIn', () => ({ sendSignedIn: jest.fn() }));
connectSlices(billsActivatedSlice, eServicesDataSlice);

const biller = { id: 7, name: 'Tubig', is_enabled: 1, account_enabled: 1, account_id: 'A' };
const shop = { is_active: 1, is_enabled: 1, is_blocked: 0, show_banner: 1 };

test.each([
  ['networks', 'telco', { telcoProviderDetails: { list: [{ key: 'HUNI' }] } }, { all_services: true }],
  [
    'a network without a name',
    'telco',
    { telcoProviderDetails: { list: [{ key: 'HUNI' }] } },
    { response: { list: [{ name: '' }] } },
  ],
  ['no networks', 'telco', { telcoProviderDetails: { list: [] } }, { response: { list: [] } }],
  ['no categories of bills', 'billersCategories', [], { response: [] }],
  ['a biller that the store can pay', 'billers', [biller], { all_services: true, isBillersEnabled: true }],
  ['a biller without a short name', 'billers', [biller], { response: [{ short_name: 'Tubig' }] }],
  ['a biller without an account', 'billers', [{ ...biller, account_enabled: 0 }], { isBillersEnabled: false }],
  ['no wallets', 'wallets', [], { all_services: false, response: [] }],
  ['a shop that is open', 'merchants', [shop], { all_services: true, is_merchant_enabled: true }],
  ['a blocked shop', 'merchants', [{ ...shop, is_blocked: 1 }], { all_services: true, is_merchant_enabled: false }],
  ['a store that may send money', 'finance', { is_store_enabled: true }, { all_services: true }],
  ['a blocked store', 'finance', { is_store_enabled: true, is_store_blocked: true }, { all_services: false }],
  ['a seller of codes without a name', 'digital', [{ id: 1 }], { response: [{ name: '' }] }],
  ['nothing', 'digital', null, undefined],
] as const)('a service answers with %s', async (_, key, data, entry) => {
  jest.mocked(sendSignedIn).mockResolvedValue({ ok: true, data });
  const loaded = await serviceLists[key]();
  if (entry) expect(loaded).toMatchObject(entry);
  else expect(loaded).toBeUndefined();
});

test('an answer without networks leaves the earlier ones', async () => {
  const telco = { all_services: true, response: { list: [] as never[] } };
  dispatch(setEServicesData({ status: { telco } }));
  jest.mocked(sendSignedIn).mockResolvedValue({ ok: true, data: { telcoProviderDetails: { list: [] } } });
  expect(await serviceLists.telco()).toBe(telco);
});

test('a service that fails changes nothing', async () => {
  jest.mocked(sendSignedIn).mockRejectedValue(new Error('no answer'));
  await expect(serviceLists.wallets()).rejects.toBeDefined();
});
