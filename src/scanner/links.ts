import { getCurrentTime } from '@/analytics/timing';
import type { Link } from '@/core/links';
import { navigate } from '@/core/navigation';

export const links = {
  navigateToQRDetails: ({ query: token }: Link) =>
    navigate('VerifyAgentStack', {
      screen: 'VerifyLedraCollectorDetails',
      params: { startTime: getCurrentTime(), token },
    }),
  navigateToVerifyBrivoPersonnel: () =>
    navigate('VerifyAgentStack', {
      screen: 'VerifyAgentZentaroPersonnel',
      params: { startTime: getCurrentTime() },
    }),
};
