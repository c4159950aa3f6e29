import { MERCHANT_REDIRECT_TYPE } from '@/contract/eServices';
import type { Biller } from '@/contract/records/biller';
import type { DigitalProvider, LoadProvider, OnlineShop, WalletProvider } from '@/contract/records/eServiceProvider';
import { toNumber } from '@/core/values/numbers';
import { toBoolean } from '@/core/values/typeTests';

/** The result of a tap on a provider. It is `sale` if the owner can sell now, or else the reason why not. */
export type TapEnd =
  | 'sale'
  | 'partnerApp'
  | 'completeProfile'
  | 'notActivated'
  | 'blocked'
  | 'offline'
  /** The provider itself is down. */
  | 'unavailable';

interface StoreLoadService {
  isInactive: boolean;
  isEnabled: boolean;
  isBlocked: boolean;
}

export const loadTap = ({ status }: LoadProvider, store: StoreLoadService, hasTiers: boolean): TapEnd => {
  if (store.isInactive) return hasTiers ? 'completeProfile' : 'notActivated';
  const online = toNumber(status);
  if (!online) return 'unavailable';
  if (store.isBlocked) return 'blocked';
  return !store.isEnabled || online === 1 ? 'sale' : 'offline';
};

export const walletTap = (wallet: WalletProvider, hasTiers: boolean): TapEnd => {
  const [isEnabled, isBlocked] = [toBoolean(wallet.is_enabled), toBoolean(wallet.is_blocked)];
  if (!toBoolean(wallet.is_active)) return 'offline';
  if (isEnabled) return isBlocked ? 'blocked' : 'sale';
  if (!hasTiers) return 'notActivated';
  return isBlocked ? 'blocked' : 'completeProfile';
};

export const billerTap = (biller: Biller, hasTiers: boolean): TapEnd => {
  const { account_enabled, account_blocked, is_enabled, is_blocked, status } = biller;
  if (account_enabled === 0) return hasTiers ? 'completeProfile' : 'blocked';
  if (account_enabled !== 1) return 'notActivated';
  if (toNumber(account_blocked) === 1 || toNumber(is_enabled) !== 1 || toNumber(is_blocked) === 1) return 'blocked';
  return status === 0 ? 'unavailable' : 'sale';
};

/**
 * The result of a tap on a biller that the store has paid before. It is never `completeProfile`, because the store
 * already needed a complete profile for the first payment.
 */
export const frequentBillerTap = (biller: Biller): TapEnd => {
  if (biller.account_enabled !== 1) return 'notActivated';
  const end = billerTap(biller, false);
  return end === 'blocked' || biller.status === 1 ? end : 'offline';
};

export const digitalTap = ({ isBlocked }: DigitalProvider): TapEnd => (isBlocked ? 'blocked' : 'sale');

export const shopStanding = ({ is_enabled, is_blocked, is_active }: OnlineShop): TapEnd => {
  if (!toBoolean(is_enabled)) return 'notActivated';
  if (toBoolean(is_blocked)) return 'blocked';
  if (!toBoolean(is_active)) return 'offline';
  return 'sale';
};

export const shopTap = (shop: OnlineShop): TapEnd => {
  const standing = shopStanding(shop);
  const isByLink = shop.redirect_type === MERCHANT_REDIRECT_TYPE.APP;
  return standing === 'sale' && !isByLink ? 'partnerApp' : standing;
};
