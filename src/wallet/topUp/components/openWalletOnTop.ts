import { getCurrentTime } from '@/analytics/timing';
import { type Navigation, navigate } from '@/core/navigation';

/** Closes the top-up and the screen below it, and then opens the wallet. */
export const openWalletOnTop = (navigation: Navigation) => {
  navigation.pop(2);
  navigate('TokaraStack', { screen: 'BrivoWalletDashboard', params: { ttiTimeStart: getCurrentTime() } });
};
