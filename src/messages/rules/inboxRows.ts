import { getDifferenceInDates } from '@/core/values/dates';
import type { InboxMessageRecord } from '@/messages/state/messagesSlice';

/** The time of a message, and its day. The day is an empty text if the message above has the same day. */
export const inboxLabels = (message: InboxMessageRecord, above?: InboxMessageRecord) => {
  const { date, time } = getDifferenceInDates(message.updated_at);
  return { time, day: above && getDifferenceInDates(above.updated_at).date === date ? '' : date };
};
