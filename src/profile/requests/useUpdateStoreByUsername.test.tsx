import { act, renderHook } from '@testing-library/react-native';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { saveTokens } from '@/core/session/tokens';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { useUpdateStoreByUsername } from './useUpdateStoreByUsername';

jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));

test('one field of a store is changed, on the server and on the device', async () => {
  keyValueStore.set(storageKeys.STORE_PROFILE, '{"name":"Luz","city":"Marilao","street":"Mabini"}');
  let response: object | null = { username: 'luz' };
  const requests = fakeBackEnd(() => ({ body: { data: { response } } }));
  const onCompleted = jest.fn();
  const { result } = renderHook(() => useUpdateStoreByUsername({ onCompleted }));
  await act(async () => {
    await result.current.callUpdateStoreByUsername({ storeFormat: 'Bakery' });
  });
  expect(JSON.parse(String(requests[0]?.body)).variables).toEqual({
    pointX: null,
    pointY: null,
    storeFormat: 'Bakery',
    address: '',
    city: '',
    homeDetails: '',
    landmark: '',
    subdivision: '',
    province: '',
    locality: '',
    name: '',
    additional_store_info: '',
  });
  expect(onCompleted).toHaveBeenCalledWith({ username: 'luz' });
  expect(keyValueStore.getJSONObject(storageKeys.STORE_PROFILE)).toEqual({
    name: 'Luz',
    city: 'Marilao',
    street: 'Mabini',
    store_format: 'Bakery',
  });
  // The new address removes the old street, but the city stays.
  await act(async () => {
    await result.current.callUpdateStoreByUsername({ address: '9, Luna St.', homeDetails: '9' });
  });
  expect(keyValueStore.getJSONObject(storageKeys.STORE_PROFILE)).toMatchObject({
    address: '9, Luna St.',
    home_details: '9',
    street: '',
    subdivision: '',
    city: 'Marilao',
  });
  // The change is made even if the answer is empty.
  response = null;
  await act(async () => {
    await result.current.callUpdateStoreByUsername({ storeFormat: 'Pharmacy' });
  });
  expect(onCompleted).toHaveBeenCalledTimes(3);
  expect(keyValueStore.getJSONObject(storageKeys.STORE_PROFILE)).toMatchObject({ store_format: 'Pharmacy' });
});

test('an owner who has to sign in again doesn’t find an endless loader over the login', async () => {
  saveTokens({ accessToken: 'old', refreshToken: '' });
  fakeBackEnd(() => ({ body: { errors: [{ message: 'Please sign in again.', code: 'UNAUTHENTICATED' }] } }));
  const { result } = renderHook(() => useUpdateStoreByUsername());
  await act(() => result.current.callUpdateStoreByUsername({ name: 'Luz' }));
  expect(result.current.loading).toBe(false);
});
