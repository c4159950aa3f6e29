import { getCurrentTime } from '@/analytics/timing';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';

/** Opens the ways to top up, without the introduction to the wallet. */
export const navigateToTopupMethods = () =>
  navigate('TokaraStack', { screen: 'BrivoWalletTopupMethods', params: { ttiTimeStart: getCurrentTime() } });

/** Opens the ways to top up. An owner who hasn't seen the introduction to the wallet sees the introduction first. */
export const openTopUp = () => {
  if (keyValueStore.getBoolean(storageKeys.BRIVO_WALLET_ONBOARDING)) return navigateToTopupMethods();
  navigate('TokaraStack', {
    screen: 'BrivoWalletOnboarding',
    params: { targetScreen: 'BrivoWalletTopupMethods', ttiTimeStart: getCurrentTime() },
  });
};
