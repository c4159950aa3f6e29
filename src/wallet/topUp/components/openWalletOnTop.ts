import { getCurrentTime } from '@/analytics/timing';
import { type Navigation, navigate } from '@/core/navigation';

/** Closes a top-up with the coin stack in which it began, and opens the wallet over what the owner was doing before. */
export const openWalletOnTop = (navigation: Navigation) => {
  navigation.pop(2);
  navigate('TokaraStack', { screen: 'BrivoWalletDashboard', params: { ttiTimeStart: getCurrentTime() } });
};
