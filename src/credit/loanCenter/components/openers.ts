import { getCurrentTime } from '@/analytics/timing';
import { navigate } from '@/core/navigation';
import type { Screens } from '@/core/routes';
import { isBrivo } from '@/core/settings/editions';
import { isCreditNotActivated } from '@/credit/rules/creditStates';
import { isActive } from '@/profile/rules/storeStatus';

export const navigateToMyBills = (params: Screens['MyBills'] = {}) =>
  navigate('BrivoLoanCenterStack', { screen: 'MyBills', params });

export const navigateToLedraDashboard = (params: Screens['MyLedraDashBoard'] = {}) =>
  navigate('MyLedraStack', { screen: 'MyLedraDashBoard', params });

/** Opens the page that explains store credit and how to get it. */
export const navigateToCreditEducation = (status = '', serviceStatus = '') => {
  if (isBrivo() && isActive(serviceStatus)) {
    const params = { ttiTimeStart: getCurrentTime(), showBackButton: true };
    return navigate('BrivoLoanCenterStack', { screen: 'BrivoLoansOnboarding', params });
  }
  navigate('LedraStack', { screen: 'LedraOnboarding', params: { isLedraVisible: isCreditNotActivated(status) } });
};
