import { getCurrentTime } from '@/analytics/timing';
import type { Link } from '@/core/links';
import { navigate } from '@/core/navigation';

export const links = {
  navigateToMessagesHome: () =>
    navigate('Messages', { screen: 'Messages', params: { ttiTimeStart: getCurrentTime() } }),
  navigateToChatHome: ({ id }: Link) => navigate('Chat', { paramsAvailable: true, id }),
};
