import { act, renderHook } from '@testing-library/react-native';
import { upload } from '@/platform/storage/files';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { useUploadFile } from './useUploadFile';

jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/platform/storage/files', () => ({ upload: jest.fn(async () => 200) }));

const photo = 'file:///new.jpeg';
const answer = (url: string) => ({ data: { response: { url } } });
const usual: Record<string, object> = {
  generatePresignedPut: answer('https://files/photos/front.jpg/?signature=a/b'),
  getPresignedURL: answer('https://files/front.jpg'),
  updateStoreByUsername: { data: { response: { photo: 'front.jpg' } } },
};

const run = async (answers: Record<string, object | undefined>, uri = photo) => {
  const requests = fakeBackEnd(({ name }) => answers[name] && { body: answers[name] });
  const callbacks = { onCompleted: jest.fn(), onFailed: jest.fn() };
  const { result } = renderHook(() => useUploadFile(callbacks));
  await act(() => result.current.uploadFile({ uri }));
  expect(result.current.loading).toBe(false);
  return { ...callbacks, sent: requests.map(({ name }) => name), last: String(requests.at(-1)?.body) };
};

test('uploads a photo to the address that the file store gives, then makes it the store’s photo', async () => {
  const { onCompleted, onFailed, sent, last } = await run(usual);
  expect(upload).toHaveBeenCalledWith(photo, expect.stringContaining('front.jpg'), 'image/jpeg');
  expect(sent).toEqual(Object.keys(usual));
  expect(JSON.parse(last).variables).toMatchObject({ filepath: 'front.jpg' });
  expect([onCompleted.mock.calls, onFailed.mock.calls.length]).toEqual([[[{ url: 'https://files/front.jpg' }]], 0]);
});

test.each<[string, number, Record<string, object | undefined>, string, number]>([
  ['without a photo', 0, {}, '', 200],
  ['without an address', 1, { generatePresignedPut: answer('') }, photo, 200],
  ['when the file store refuses it', 1, {}, photo, 403],
  ['when the store is not updated', 3, { updateStoreByUsername: undefined }, photo, 200],
])('an upload stops and fails once: %s', async (_, requests, answers, uri, status) => {
  jest.mocked(upload).mockResolvedValue(status);
  const { onCompleted, onFailed, sent } = await run({ ...usual, ...answers }, uri);
  expect([onCompleted.mock.calls.length, onFailed.mock.calls.length, sent.length]).toEqual([0, 1, requests]);
});
