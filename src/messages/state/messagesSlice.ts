import { stateSlice } from '@/core/state/stateSlice';

/** A message of the inbox as the back end sends it. */
export interface InboxMessageRecord {
  id: number | string;
  subject?: string;
  text?: string;
  image?: string;
  /** JSON text with `url` and `type`. */
  file?: string;
  /** "1" if the owner has read the message. With any other value, the message is unread. */
  is_read?: string;
  read_at?: unknown;
  created_at?: string;
  updated_at?: string;
  redirect_to?: string;
  /** The message's options, as an object or as a JSON text. */
  inbox_params?: Readonly<Record<string, unknown>> | string;
}

interface MessagesState {
  messages: readonly InboxMessageRecord[];
  /** The number of unread messages. */
  messageCount: number;
}

const initialState: MessagesState = { messages: [], messageCount: 0 };

export const isUnread = ({ is_read }: InboxMessageRecord) => is_read !== '1';

/**
 * Puts new messages before the stored ones. A message that comes again replaces its old copy. If the owner has read it,
 * it stays read.
 */
const putBefore = (stored: MessagesState['messages'], fetched: MessagesState['messages']) => {
  const read = new Map(stored.filter((message) => !isUnread(message)).map((message) => [String(message.id), message]));
  const fetchedIds = new Set(fetched.map(({ id }) => String(id)));
  return [
    ...fetched.map((message) => {
      const { is_read, read_at } = read.get(String(message.id)) ?? message;
      return is_read === message.is_read ? message : { ...message, is_read, read_at };
    }),
    ...stored.filter(({ id }) => !fetchedIds.has(String(id))),
  ];
};

interface ReadMark {
  messageId: number | string;
  /** The position of the message in the inbox. */
  index: number;
  read_at: unknown;
}

export const messagesSlice = stateSlice('messagesReducer', initialState, (merge) => ({
  updateMessagesData: (
    state,
    { messages: fetched, replaceAll }: { messages: readonly InboxMessageRecord[]; replaceAll?: boolean },
  ) => {
    const messages = replaceAll ? fetched : putBefore(state.messages, fetched);
    return { messages, messageCount: messages.filter(isUnread).length };
  },
  updateIsReadForMessage: (state, { messageId, index, read_at }: ReadMark) => {
    const isMeant = (message?: InboxMessageRecord) => String(message?.id) === String(messageId);
    // If the list has changed since the inbox was drawn, `index` is wrong. Then mark every copy of the message as read.
    const isInPlace = isMeant(state.messages[index]);
    let changed = false;
    const messages = state.messages.map((message, position) => {
      if (!isMeant(message) || !isUnread(message) || (isInPlace && position !== index)) return message;
      changed = true;
      return { ...message, is_read: '1', read_at };
    });
    return changed ? { messages, messageCount: state.messageCount - 1 } : state;
  },
  updateMessagesCount: (state, { messageCount }: Pick<MessagesState, 'messageCount'>) => merge(state, { messageCount }),
}));

export const { updateMessagesData, updateIsReadForMessage, updateMessagesCount } = messagesSlice.actions;
