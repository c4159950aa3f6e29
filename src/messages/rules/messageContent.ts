import { getTimeFromDate } from '@/core/values/dates';
import { parseJSONObjectString } from '@/core/values/json';
import { toNumber } from '@/core/values/numbers';
import { unifyForm } from '@/core/values/unifyForms';
import type { InboxMessageRecord } from '@/messages/state/messagesSlice';

interface MessageOptions {
  text_to_be_replaced?: string;
  replacement_text?: string;
  /** The text changes this many milliseconds after the message was created. */
  text_to_be_replaced_duration?: number | string;
  show_modal?: boolean;
  pimora_request_id?: number | string;
  [option: string]: unknown;
}

export const messageOptions = ({ inbox_params }: InboxMessageRecord): MessageOptions =>
  typeof inbox_params === 'string' ? parseJSONObjectString(inbox_params, unifyForm) : (inbox_params ?? {});

/** The id of the top-up request that a message is about, if it is about one. */
export const topUpRequestOf = (message: InboxMessageRecord) => {
  const { show_modal, pimora_request_id } = messageOptions(message);
  return (show_modal === true && pimora_request_id) || undefined;
};

/** The text of a message at this moment. For example, "The deal has begun" can change to "The deal is over". */
export const messageWords = (message: InboxMessageRecord) => {
  const { subject = '', text = '', created_at } = message;
  const { text_to_be_replaced: before, replacement_text: after, ...timing } = messageOptions(message);
  const lasts = toNumber(timing.text_to_be_replaced_duration);
  const isOver = getTimeFromDate(created_at) + lasts <= Date.now();
  if (!before || !after || !lasts || !isOver) return { subject, text };
  return { subject: subject.replace(before, () => after), text: text.replace(before, () => after) };
};

export interface MessagePage {
  url: string;
  /** An "html" page is shown in its full height. A video has a fixed size. */
  type: 'html' | 'video';
}

/** The page that a message shows. */
export const messagePage = ({ file }: InboxMessageRecord): MessagePage | undefined => {
  const { url, type } = parseJSONObjectString<MessagePage>(file);
  return url && (type === 'html' || type === 'video') ? { url, type } : undefined;
};
