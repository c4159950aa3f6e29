import type { Feature } from '@/core/feature';
import { UnreadMessages } from './components/UnreadMessages';
import { useGetAppInbox } from './requests/useGetAppInbox';
import { messageStack, signedInRoutes, tabs } from './routes';
import { messagesSlice } from './state/messagesSlice';

export const messages: Feature = {
  state: [{ slice: messagesSlice, saved: true }],
  stacks: { MessageStack: { routes: messageStack, handDown: (_route, opened) => opened } },
  routes: signedInRoutes,
  useStartUp: () => useGetAppInbox(),
  tabs,
  slots: { UnreadMessages },
};
