import type { StartTime } from '@/core/routes';
import type { InboxMessageRecord } from './state/messagesSlice';

export const messageStack = { Messages: 'MessagesHome' } as const;

export const tabs = { Messages: 'MessageStack' } as const;
type MessageTabs = typeof tabs;

export const signedInRoutes = {
  UpdatesAndMessages: 'MessageStack',
  MessageDetails: 'MessageDetails',
  Chat: 'Chat',
} as const;
type MessageRoutes = typeof signedInRoutes;

declare module '@/core/routes' {
  interface Stacks {
    MessageStack: typeof messageStack;
  }
  interface Tabs extends MessageTabs {}
  interface SignedInRoutes extends MessageRoutes {}
  interface Screens {
    MessagesHome: { ttiTimeStart?: StartTime };
    MessageDetails: { item: InboxMessageRecord; index?: number; ttiStartTime?: StartTime };
    Chat: {
      screenName?: string;
      ttiTimeStart?: StartTime;
      paramsAvailable?: boolean;
      id?: string;
      params?: { paramsAvailable?: boolean; id?: string };
    };
  }
}
