import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { dispatch } from '@/core/state/store';
import { type InboxMessageRecord, updateMessagesData } from '@/messages/state/messagesSlice';
import { useRestAPIs } from '@/services/requests/useRestAPIs';

interface Inbox {
  list?: readonly InboxMessageRecord[];
  last_updated_at?: string;
}

interface Options {
  onCompleted?: (messages: readonly InboxMessageRecord[]) => void;
  onFailed?: (failure: { error: unknown }) => void;
}

const usualDays = 10;

/** Loads the messages that are new since the last time, and puts them before the stored ones. */
export const useGetAppInbox = ({ onCompleted, onFailed }: Options = {}) => {
  const { getData } = useRestAPIs<Inbox>({
    onCompleted: ({ data }) => {
      try {
        const { list = [], last_updated_at = '' } = data ?? {};
        if (list.length > 0) dispatch(updateMessagesData({ messages: list }));
        onCompleted?.(list);
        keyValueStore.set(storageKeys.MESSAGES_LAST_UPDATED_AT_APP, last_updated_at);
      } catch (error) {
        onFailed?.({ error });
      }
    },
    // The service may refuse an old mark for ever. Without a mark, it sends all messages again.
    onFailed: ({ isRefusal }) => isRefusal && keyValueStore.deleteItem(storageKeys.MESSAGES_LAST_UPDATED_AT_APP),
  });

  const fetchMessages = async () =>
    getData({
      baseURL: envConfig.MESSAGES_HISTORY_BASE_URL,
      path: 'history',
      params: {
        account_id: keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID),
        last_updated_at: keyValueStore.get(storageKeys.MESSAGES_LAST_UPDATED_AT_APP),
        sent_within_days: Number(keyValueStore.get(storageKeys.INBOX_LIMIT)) || usualDays,
      },
    });

  return { fetchMessages };
};
