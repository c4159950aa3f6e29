import { getCurrentTime } from '@/analytics/timing';
import type { Navigation } from '@/core/navigation';

interface From {
  navigation: Pick<Navigation, 'navigate'>;
}

export const updatesRedirection = ({ navigation }: From) =>
  navigation.navigate('UpdatesAndMessages', { screen: 'Messages', params: { ttiTimeStart: getCurrentTime() } });

export const chatRedirection = ({ navigation }: From) =>
  navigation.navigate('Chat', { screenName: 'Chat', ttiTimeStart: getCurrentTime() });

export const navigateToAccount = ({ navigation }: From) =>
  navigation.navigate('AccountHome', { ttiTimeStart: getCurrentTime() });
