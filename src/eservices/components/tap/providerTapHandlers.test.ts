import { paymentDetailsSlice, setSelectedMerchantData } from '@/checkout/state/paymentDetailsSlice';
import { storageKeys } from '@/contract/names/storageKeys';
import type { EServiceProvider } from '@/contract/records/eServiceProvider';
import { eServiceTypes } from '@/contract/settings';
import { keyValueStore } from '@/core/keyValueStore';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch, read } from '@/core/state/store';
import { providerTapHandlers } from './providerTapHandlers';

jest.mock('@/platform/links/openApp', () => ({ openApp: () => false }));
const mockNavigate = jest.fn();
jest.mock('@/core/navigation', () => ({ navigate: (...to: unknown[]) => mockNavigate(...to) }));

const { DB_TELCO, DB_WALLETS, DB_BILLERS } = eServiceTypes;
const setModalActiveStatus = jest.fn();
const purchase = () => read(paymentDetailsSlice.selectors.all).selectedMerchantData;
const tap = (eServiceType: string, item: object) =>
  providerTapHandlers.handleOnMerchantClick({
    eServiceType,
    item: item as EServiceProvider,
    screenName: 'List',
    setModalActiveStatus,
    setShowProfileModal: jest.fn(),
  });

beforeEach(() => {
  jest.clearAllMocks();
  connectSlices(paymentDetailsSlice);
  dispatch(setSelectedMerchantData({ selectedMerchantData: { provider: 'Earlier', reference: 'earlier' } }));
});

const wallet = { name: 'Pitaka', wallet_id: '7', is_active: true, is_enabled: true };
const biller = { name: 'Tubig', short_name: 'Tubig', account_enabled: 1, account_blocked: 0, is_enabled: 1, status: 1 };

test('a tap on a network starts a new purchase, without anything from the earlier one', () => {
  tap(DB_TELCO, { id: 1, key: 'tala', name: 'Tala', status: '1' });
  expect(purchase()).toMatchObject({ provider: 'Tala', eService: DB_TELCO, selectedMerchant: { key: 'tala' } });
  expect(purchase().reference).toBeUndefined();
  expect(mockNavigate.mock.calls[0]).toMatchObject(['LoadStack', { screen: 'MobileNumberInputScreen' }]);
});

test('a tap on a network that is down starts no purchase, and tells which network it is', () => {
  const item = { id: 1, name: 'Tala', status: '0' };
  tap(DB_TELCO, item);
  expect(setModalActiveStatus).toHaveBeenCalledWith({ SERVICE_PROVIDER_UNAVAILABLE: { item } });
  expect([purchase(), mockNavigate.mock.calls]).toEqual([{}, []]);
});

test('terms are shown until they are accepted', () => {
  tap(DB_WALLETS, wallet);
  tap(DB_BILLERS, biller);
  keyValueStore.set('wallet_7', 'true');
  keyValueStore.set(storageKeys.IS_BILLS_TERMS_ACCEPTED, 'true');
  tap(DB_WALLETS, wallet);
  tap(DB_BILLERS, biller);
  expect(mockNavigate.mock.calls.map(([, { screen, initialRouteName }]) => screen ?? initialRouteName)).toEqual([
    'TermsTemplate',
    undefined,
    'EWalletTopUpScreen',
    'BillsPayment',
  ]);
});
