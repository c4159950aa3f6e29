import { getCurrentTime } from '@/analytics/timing';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';

/** The ways to top up, to an owner who knows what coins are. */
export const navigateToTopupMethods = () =>
  navigate('TokaraStack', { screen: 'BrivoWalletTopupMethods', params: { ttiTimeStart: getCurrentTime() } });

/** The ways to top up; first what coins are, to an owner who hasn't been told. */
export const openTopUp = () => {
  if (keyValueStore.getBoolean(storageKeys.BRIVO_WALLET_ONBOARDING)) return navigateToTopupMethods();
  navigate('TokaraStack', {
    screen: 'BrivoWalletOnboarding',
    params: { targetScreen: 'BrivoWalletTopupMethods', ttiTimeStart: getCurrentTime() },
  });
};
