import { getCurrentTime } from '@/analytics/timing';
import { type Navigation, navigate } from '@/core/navigation';

/**
 * Closes the top-up and the wallet screens where it began. Then it opens the wallet above the owner's earlier screen.
 */
export const openWalletOnTop = (navigation: Navigation) => {
  navigation.pop(2);
  navigate('TokaraStack', { screen: 'BrivoWalletDashboard', params: { ttiTimeStart: getCurrentTime() } });
};
