import { getDifferenceInDates } from '@/core/values/dates';
import type { InboxMessageRecord } from '@/messages/state/messagesSlice';

export interface InboxRow {
  message: InboxMessageRecord;
  time: string;
  /** The day, above its first message. */
  day: string;
}

/** The messages under their days, in the order given. */
export const toInboxRows = (messages: readonly InboxMessageRecord[]): InboxRow[] => {
  let above = '';
  return messages.map((message) => {
    const { date, time } = getDifferenceInDates(message.updated_at);
    const day = date === above ? '' : date;
    above = date;
    return { message, time, day };
  });
};
