import { UNAUTHORIZED, useAppEventListener, useHostEvent } from '@/core/events';
import { nativeBridge } from '@/core/nativeBridge';
import { sessionOperations } from '@/core/session';
import { envConfig } from '@/core/settings/envConfig';
import { inAppLinkHolder } from '@/core/state/inAppLinkSlice';
import { dispatch } from '@/core/state/store';
import { useGetAppInbox } from '@/messages/requests/useGetAppInbox';
import { updateMessagesCount } from '@/messages/state/messagesSlice';
import { coinsChanged, getProfile } from '@/profile/requests/userData';
import { unauthorized } from '@/services/state/unauthorizedSlice';
import { Toast } from '@/ui/overlays/Toast';

/** The host app sends event 3 when the inbox has to load again, and event 4 with a link to open. */
export const useTestNativeEmitterListener = () => {
  const { fetchMessages } = useGetAppInbox();
  useHostEvent(3, () => void fetchMessages());
  useHostEvent(4, (data) => {
    if (data.title) dispatch(inAppLinkHolder({ redirectionRule: { ...data, from: 'pns' } }));
  });
};

export const useEmitterListenerCode1 = () =>
  useHostEvent(1, () => {
    Toast({ message: 'Sign-out: Please Re-login.', kind: 'note' });
    sessionOperations.signOut();
  });

/** Loads the store's profile again when the host app has changed it. */
export const useEmitterListenerCode2 = () => useHostEvent(2, () => void getProfile());

/** Loads the coins again when the owner has spent or received some in the host app. */
export const useCode13Listener = () => useHostEvent(13, () => void coinsChanged());

/** The host app reports each new message. `query` is the number of messages that were unread before. */
export const useMessagesEmitterListener = () =>
  useHostEvent(11, ({ query = 0 }) => {
    const messageCount = Number(query) + 1 || 0;
    dispatch(updateMessagesCount({ messageCount }));
    nativeBridge.nativeSavePreferences({ unread_messages_count: messageCount });
    nativeBridge.nativeShowUnreadNotification();
  });

export const useUnauthorizedListener = () =>
  useAppEventListener({
    eventName: UNAUTHORIZED,
    callBack: (dependency) => {
      const { SIGNOUT, PURE_STORELINE } = envConfig.API_DEPENDENCIES;
      if (dependency === SIGNOUT) sessionOperations.signOut();
      if (dependency === PURE_STORELINE) dispatch(unauthorized({ unauthorized: true, code: PURE_STORELINE }));
    },
  });
