import type { LinkCommandKey } from '@/contract/names/linkCommands';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import type { Link } from '@/core/links';
import { navigate } from '@/core/navigation';
import { showToast } from '@/platform/messages/toast';
import { requestOnePermission } from '@/services/permissions';
import '@/app/store';
import { deepLinkCommands } from './deepLinkCommands';

jest.mock('@/core/navigation', () => ({ ...jest.requireActual('@/core/navigation'), navigate: jest.fn() }));
jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/services/permissions', () => ({ requestOnePermission: jest.fn(async () => 'granted') }));

const categories = {
  activitiesCategories: [{ category: 'myOrders' }, { category: 'myDUridu' }],
  activitiesSubCategories: [{ category: 'myDUridu', subcategory: 'Bills payment' }],
};

beforeEach(() => {
  jest.clearAllMocks();
  keyValueStore.clearAll();
  keyValueStore.set(storageKeys.ACTIVITIES_CATEGORY_SUBCATEGORY_DATA, JSON.stringify(categories));
});

const opened = async (key: LinkCommandKey, link: Link) => {
  await deepLinkCommands[key](link);
  return jest.mocked(navigate).mock.calls;
};

test.each<[string, LinkCommandKey, Link, string, object]>([
  ['an activity by its id', 'duridu_history', { id: '0012' }, 'ActivityDetails', { activityId: '0012' }],
  ['an activity by its reference', 'duridu_history', { id: '1.5' }, 'ActivityDetails', { userReferenceNo: '1.5' }],
  [
    'the list of a kind of activities',
    'duridu_history',
    { id: ' ', query: 'Billspayment' },
    'ActivitiesList',
    { isGoBack: true },
  ],
  ['an order', 'order', { id: '7' }, 'AccountOrderDetails', { fmcgOrderId: '7', fromDeepLink: true }],
  ['the orders', 'order', { id: '', query: '' }, 'ActivitiesList', { isGoBack: false }],
  ['a voucher', 'vouchers', { id: '55' }, 'VoucherDetails', { id: '55' }],
  ['all vouchers', 'vouchers', {}, 'AllVouchers', { id: -1 }],
  ['store credit', 'tokara_top_up', { id: '', query: ' ' }, 'MyLedraStack', { screen: 'MyLedraDashBoard' }],
  ['coins', 'tokara_top_up', { id: '1' }, 'TokaraStack', { screen: 'BrivoWalletDashboard' }],
  ['remittance', 'services', { query: 'remittance' }, 'Services', { params: { data: { eServiceType: 'finance' } } }],
  ['all services', 'services', { query: 'Remittance' }, 'Services', { params: { ttiTimeStart: expect.any(Number) } }],
  ['how to pay suppliers', 'pay_supplier_education', {}, 'LD2AwarenessStack', {}],
])('a link opens %s', async (_, key, link, route, params) => {
  const calls = await opened(key, link);
  expect(calls).toHaveLength(1);
  const [[name, given = {}] = []] = calls as unknown as [string, object?][];
  expect({ name, given }).toMatchObject({ name: route, given: params });
});

test.each<[string, LinkCommandKey, Link]>([
  ['a kind of orders that nobody knows', 'order', { query: 'nowhere' }],
  ['the customer book in a store without one', 'suki_book', {}],
])('a link opens nothing for %s', async (_, key, link) => {
  expect(await opened(key, link)).toEqual([]);
  expect(requestOnePermission).not.toHaveBeenCalled();
});

test('the customer book opens only if the app may read the contacts', async () => {
  keyValueStore.set(storageKeys.SHOW_END_CONSUMERS, '1');
  jest.mocked(requestOnePermission).mockResolvedValueOnce('denied');
  expect(await opened('suki_book', {})).toEqual([]);
  expect(showToast).toHaveBeenCalledWith('Please accept permissions to proceed!', expect.anything());
  expect(await opened('suki_book', {})).toEqual([['SukiCustomers', { fromScreen: 'DeepLinks' }]]);
});
