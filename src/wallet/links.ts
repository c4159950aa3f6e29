import { getCurrentTime } from '@/analytics/timing';
import type { Link } from '@/core/links';
import { goBack, navigate } from '@/core/navigation';
import { isEmpty } from '@/core/values/isEmpty';
import { navigateToCreditSummaryActivity } from '@/credit/links';

const openCoins = (screen: 'BrivoWalletDashboard' | 'TokaraHistory') =>
  navigate('TokaraStack', { screen, params: { ttiTimeStart: getCurrentTime() } });

export const navigateToQRPH = () => navigate('AcceptQRPayments', { screen: 'QRPaymentsOnboarding' });

/** For a link inside a game. Closes the game, and opens the screen that explains the store's own QR code. */
export const navigateToQrphEducation = () => {
  goBack();
  navigate('AcceptQRPayments', { screen: 'QRPaymentsOnboarding', params: { fromDeeplink: true } });
};

export const links = {
  navigateToQRPH,
  navigateToQrphEducation,
  navigateToTokaraHistory: () => openCoins('TokaraHistory'),
  navigateToWalletSummaryActivity: () => openCoins('BrivoWalletDashboard'),
  navigateToTokaraTopUp: ({ category, id, query }: Link) => {
    if ([category, id, query].every(isEmpty)) navigateToCreditSummaryActivity();
    else openCoins('BrivoWalletDashboard');
  },
};
