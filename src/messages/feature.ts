import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import type { Feature } from '@/core/feature';
import { isFeatureEnabled } from '@/core/state/featureFlags';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { read } from '@/core/state/store';
import { recordError } from '@/platform/vendors/crashReports';
import { useLoadsAtStart } from '@/services/requests/useLoadsAtStart';
import { fetchedAfterPaint } from '@/ui/components/afterFirstPaint';
import { UnreadMessages } from './components/UnreadMessages';
import { useGetAppInbox } from './requests/useGetAppInbox';
import { messageStack, signedInRoutes, tabs } from './routes';
import { messagesSlice } from './state/messagesSlice';

export const messages: Feature = {
  screens: {
    MessagesHome: () => import('./screens/MessagesHome'),
    MessageDetails: () => import('./screens/MessageDetails'),
    Chat: () => import('./screens/Chat'),
  },
  nextScreens: { MessagesHome: ['MessageDetails'] },
  state: [{ slice: messagesSlice, saved: true }],
  stacks: { MessageStack: { routes: messageStack, handDown: (_route, opened) => opened } },
  routes: signedInRoutes,
  useStartUp: () => {
    const { fetchMessages } = useGetAppInbox();
    return useLoadsAtStart({
      fetchMessages: async () => Boolean((await fetchMessages()).data),
      getDripQuestions: async () => {
        const flags = read(featureFlagsSlice.selectors.featureFlags);
        if (!isFeatureEnabled(flags, featureFlagKeys.DRIP_QUESTION)) return;
        await (await import('./requests/dripQuestions')).fillDripCollection();
      },
    });
  },
  tabs,
  listeners: [fetchedAfterPaint(async () => (await import('./components/push/PushListener')).PushListener, true)],
  frame: [async () => (await import('./components/push/PushRegistration')).PushRegistration],
  slots: { UnreadMessages },
  onSignOut: () => {
    import('./requests/pushToken').then(({ withdrawPushToken }) => withdrawPushToken(), recordError);
  },
};
