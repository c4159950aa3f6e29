import { navigate } from '@/core/navigation';

/** All lines of store credit, with what is to be paid. */
export const navigateToLoanCenter = (params: { showNavBar?: boolean } = {}) =>
  navigate('BrivoLoanCenterStack', { screen: 'LoanCenter', params });
