import { getDifferenceInDates } from '@/core/values/dates';
import type { InboxMessageRecord } from '@/messages/state/messagesSlice';

export interface InboxRow {
  message: InboxMessageRecord;
  time: string;
  /** The day, or an empty text if the message above has the same day. */
  day: string;
}

/** Adds the day and the time to each message. */
export const toInboxRows = (messages: readonly InboxMessageRecord[]): InboxRow[] => {
  let above = '';
  return messages.map((message) => {
    const { date, time } = getDifferenceInDates(message.updated_at);
    const day = date === above ? '' : date;
    above = date;
    return { message, time, day };
  });
};
