import { getCurrentTime } from '@/analytics/timing';
import type { Link } from '@/core/links';
import { navigate } from '@/core/navigation';
import { KEY_ACCOUNTS } from '@/ui/theme/editionThemes';
import { changeTheme } from '@/ui/theme/themeContext';

export const navigateToMyAccountDetailsScreen = () => navigate('MyAccountDetails');

export const links = {
  navigateToMyAccountDetailsScreen,
  navigateToAccountHome: () =>
    navigate('Account', { screen: 'AccountHome', params: { ttiTimeStart: getCurrentTime() } }),
  navigateToSilverUpgradeEducationScreen: () => navigate('Account', { screen: 'UpgradeToSilverEducationScreen' }),
  navigateToContactUs: () => navigate('ContactUs', { ttiTimeStart: getCurrentTime() }),
  SetTheme: ({ id }: Link) => {
    if (id === 'key') changeTheme(KEY_ACCOUNTS);
  },
};
