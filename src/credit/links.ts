import { getCurrentTime } from '@/analytics/timing';
import { LEDRA_ONBOARDING_SOURCES } from '@/contract/credit';
import type { Link } from '@/core/links';
import { navigate } from '@/core/navigation';

export const navigateToCreditSummaryActivity = () =>
  navigate('MyLedraStack', { screen: 'MyLedraDashBoard', params: { ttiTimeStart: getCurrentTime() } });

export const navigateToRequestCreditLimit = () => navigate('RequestCreditLimit', { screen: 'ChooseCreditLine' });

export const links = {
  navigateToRequestCreditLimit,
  navigateToCreditSummaryActivity,
  navigateToLedraUserAgreement: ({ source }: Link) =>
    navigate('LedraStack', { screen: 'LedraUserAgreement', params: { source } }),
  navigateToLedraEducation: () =>
    navigate('LedraStack', {
      screen: 'LedraOnboarding',
      params: { ledraOnBoardingSource: LEDRA_ONBOARDING_SOURCES.DEEPLINK, showCTAButton: false },
    }),
};
