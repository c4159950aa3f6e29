import { act, renderHook } from '@testing-library/react-native';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { sessionOperations } from '@/core/session';
import { read } from '@/core/state/store';
import { messagesSlice } from '@/messages/state/messagesSlice';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import '@/app/store';
import { useGetAppInbox } from './useGetAppInbox';

const known = '2026-01-02 08:00:00';
const messages = () => read(messagesSlice.selectors.messages).map(({ id }) => id);

const fetchInbox = async (body: object, meanwhile = () => {}) => {
  const requests = fakeBackEnd(() => {
    meanwhile();
    return { body };
  });
  const { result } = renderHook(() => useGetAppInbox());
  await act(async () => {
    await result.current.fetchMessages();
    await whenNoRequestRuns();
  });
  return requests[0]?.url;
};

test('new messages are added to the inbox, and a refusal keeps them but not the mark', async () => {
  sessionOperations.signOut();
  keyValueStore.set(storageKeys.FMCG_ACCOUNT_ID, '7');
  const url = await fetchInbox({ success: true, data: { list: [{ id: 2 }, { id: 1 }], last_updated_at: known } });
  expect(url).toMatch(/history\?account_id=7&last_updated_at=&sent_within_days=10$/);
  await fetchInbox({ success: true, data: { list: [{ id: 3 }, { id: 2 }], last_updated_at: known } });
  await fetchInbox({ success: false });
  expect([messages(), keyValueStore.get(storageKeys.MESSAGES_LAST_UPDATED_AT_APP)]).toEqual([[3, 2, 1], '']);
});

test('messages that come after the sign-out are not shown to the next owner', async () => {
  await fetchInbox({ success: true, data: { list: [{ id: 9 }] } }, sessionOperations.signOut);
  expect(messages()).toEqual([]);
});
