import { getCurrentTime } from '@/analytics/timing';
import { type Navigation, navigate } from '@/core/navigation';

/**
 * Closes two screens: the top-up, and the wallet screen where the owner started it. Then it opens the wallet above the
 * screen that was open before.
 */
export const openWalletOnTop = (navigation: Navigation) => {
  navigation.pop(2);
  navigate('TokaraStack', { screen: 'BrivoWalletDashboard', params: { ttiTimeStart: getCurrentTime() } });
};
