import { navigate } from '@/core/navigation';

/** Opens the screen with all lines of store credit, and with the bills to pay. */
export const navigateToLoanCenter = (params: { showNavBar?: boolean } = {}) =>
  navigate('BrivoLoanCenterStack', { screen: 'LoanCenter', params });
