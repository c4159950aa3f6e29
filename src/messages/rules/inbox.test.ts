import type { InboxMessageRecord } from '@/messages/state/messagesSlice';
import { inboxLabels } from './inboxRows';
import { messagePage, messageWords, topUpRequestOf } from './messageContent';

const now = new Date(2026, 11, 17, 12);
beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

const sent = (updated_at: string, id = 1): InboxMessageRecord => ({ id, updated_at });

test('each day is shown once, above its first message', () => {
  const times = ['2026-12-17 09:05:00', '2026-12-17 00:10:00', '2026-12-16 23:50:00', '2026-12-09 08:00:00'];
  const messages = times.map((time) => sent(time));
  expect(messages.map((message, index) => inboxLabels(message, messages[index - 1]))).toEqual([
    { day: 'Today', time: '09:05 am' },
    { day: '', time: '12:10 am' },
    { day: 'Yesterday', time: 'Dec 16' },
    { day: 'December 09, 2026', time: 'Dec 09' },
  ]);
});

const deal = { text_to_be_replaced: 'is on', replacement_text: 'is over $&' };
const hour = 3_600_000;

test.each([
  ['has come', '2026-12-17 10:00:00', hour, 'The deal is over $&'],
  ['is still to come', '2026-12-17 11:30:00', hour, 'The deal is on'],
  ['is unknown', 'soon', hour, 'The deal is on'],
  ['is missing', '2026-12-17 10:00:00', undefined, 'The deal is on'],
])('words that change at a certain time, which %s', (_, created_at, text_to_be_replaced_duration, text) => {
  const inbox_params = { ...deal, text_to_be_replaced_duration };
  const message = { id: 1, text: 'The deal is on', created_at };
  expect(messageWords({ ...message, inbox_params })).toEqual({ subject: '', text });
  expect(messageWords({ ...message, inbox_params: JSON.stringify(inbox_params) }).text).toBe(text);
});

test.each([
  ['{"type":"html","url":"https://a.ph"}', { type: 'html', url: 'https://a.ph' }],
  ['{"type":"game","url":"https://a.ph"}', undefined],
  ['{"type":"html"}', undefined],
  ['no JSON', undefined],
  [undefined, undefined],
])('the page of a message: %s', (file, page) => expect(messagePage({ id: 1, file })).toEqual(page));

test('a message is about a rider when it names the request', () => {
  const about = (inbox_params: object) => topUpRequestOf({ id: 1, inbox_params: { ...inbox_params } });
  expect(about({ show_modal: true, pimora_request_id: 7 })).toBe(7);
  expect([about({ show_modal: true }), about({ pimora_request_id: 7 })]).toEqual([undefined, undefined]);
});
