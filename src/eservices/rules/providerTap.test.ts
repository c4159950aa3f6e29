import type { Biller } from '@/contract/records/biller';
import type { LoadProvider, OnlineShop, WalletProvider } from '@/contract/records/eServiceProvider';
import { billerTap, frequentBillerTap, loadTap, shopTap, walletTap } from './providerTap';

const open = { isInactive: false, isEnabled: true, isBlocked: false };

test.each([
  ['1', open, 'sale'],
  ['0', open, 'unavailable'],
  [undefined, open, 'unavailable'],
  ['2', open, 'offline'],
  ['2', { ...open, isEnabled: false }, 'sale'],
  ['1', { ...open, isBlocked: true }, 'blocked'],
  ['0', { ...open, isInactive: true }, 'completeProfile'],
])('load of a network with status %s, in a store that is %o: %s', (status, store, end) => {
  expect(loadTap({ status } as LoadProvider, store, true)).toBe(end);
});

test.each([
  [{ is_active: false, is_enabled: true }, 'offline', 'offline'],
  [{ is_active: true, is_enabled: true }, 'sale', 'sale'],
  [{ is_active: true, is_enabled: true, is_blocked: true }, 'blocked', 'blocked'],
  [{ is_active: true, is_blocked: true }, 'blocked', 'notActivated'],
  [{ is_active: true }, 'completeProfile', 'notActivated'],
])('an e-wallet that is %o: %s, without tiers %s', (wallet, end, withoutTiers) => {
  expect([true, false].map((hasTiers) => walletTap(wallet as WalletProvider, hasTiers))).toEqual([end, withoutTiers]);
});

const biller = { account_enabled: 1, account_blocked: 0, is_enabled: 1, is_blocked: 0, status: 1 };
test.each([
  [{}, 'sale', 'sale'],
  [{ account_enabled: 0 }, 'completeProfile', 'notActivated'],
  [{ account_enabled: undefined }, 'notActivated', 'notActivated'],
  [{ account_blocked: 1, status: 0 }, 'blocked', 'blocked'],
  [{ is_enabled: 0 }, 'blocked', 'blocked'],
  [{ status: 0 }, 'unavailable', 'offline'],
])('a biller with %o: %s, and if it is paid often: %s', (fields, end, often) => {
  const tapped = { ...biller, ...fields } as Biller;
  expect([billerTap(tapped, true), frequentBillerTap(tapped)]).toEqual([end, often]);
});

const shop = { is_enabled: true, is_blocked: false, is_active: true };
test.each([
  [{ redirect_type: 'APP' }, 'sale'],
  [{}, 'partnerApp'],
  [{ is_active: false }, 'offline'],
  [{ is_enabled: false, is_blocked: true }, 'notActivated'],
])('a shop with %o: %s', (fields, end) => {
  expect(shopTap({ ...shop, ...fields } as OnlineShop)).toBe(end);
});
