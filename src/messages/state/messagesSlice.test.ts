import { type InboxMessageRecord, messagesSlice, updateIsReadForMessage, updateMessagesData } from './messagesSlice';

const inbox = (...messages: InboxMessageRecord[]) =>
  messagesSlice.reducer(undefined, updateMessagesData({ messages, replaceAll: true }));
const marks = ({ messages }: { messages: readonly InboxMessageRecord[] }) =>
  messages.map(({ id, is_read }) => `${id}${is_read === '1' ? ' read' : ''}`);

const stored = inbox({ id: 3 }, { id: 2, is_read: '1', read_at: 'noon' }, { id: 1, is_read: '1' });

test('new messages come first, and the unread ones are counted', () => {
  const next = messagesSlice.reducer(stored, updateMessagesData({ messages: [{ id: 5 }, { id: 4 }] }));
  expect([marks(next), next.messageCount]).toEqual([['5', '4', '3', '2 read', '1 read'], 3]);
});

test('messages that the back end sends again appear only once, and stay read', () => {
  const messages = [{ id: 4 }, { id: 3 }, { id: 2, text: 'changed' }];
  const next = messagesSlice.reducer(stored, updateMessagesData({ messages }));
  expect([marks(next), next.messageCount]).toEqual([['4', '3', '2 read', '1 read'], 2]);
  expect(next.messages[2]).toMatchObject({ text: 'changed', read_at: 'noon' });
});

test.each([
  ['where the inbox showed it', 0, '3', ['3 read', '2 read', '1 read'], 0],
  ['wherever it stands now', 2, '3', ['3 read', '2 read', '1 read'], 0],
  ['and nothing when it is read already', 1, '2', ['3', '2 read', '1 read'], 1],
])('marks a message read %s', (_, index, messageId, expected, count) => {
  const next = messagesSlice.reducer(stored, updateIsReadForMessage({ messageId, index, read_at: 'now' }));
  expect([marks(next), next.messageCount]).toEqual([expected, count]);
});
