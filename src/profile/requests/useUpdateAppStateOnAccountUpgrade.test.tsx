import { act, renderHook } from '@testing-library/react-native';
import { store } from '@/app/store';
import { storageKeys } from '@/contract/names/storageKeys';
import type { StoreProfile } from '@/contract/records/profile';
import { keyValueStore } from '@/core/keyValueStore';
import { goBack, resetToApp } from '@/core/navigation';
import { getCurrentPosition } from '@/platform/device/location';
import { LocationError, locationFaults } from '@/platform/device/locationRequest';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { Toast } from '@/ui/overlays/Toast';
import { useUpdateAppStateOnAccountUpgrade } from './useUpdateAppStateOnAccountUpgrade';

jest.mock('@/core/navigation', () => ({
  ...jest.requireActual('@/core/navigation'),
  goBack: jest.fn(),
  resetToApp: jest.fn(),
}));
jest.mock('@/ui/overlays/Toast', () => ({ Toast: jest.fn() }));
jest.mock('@/platform/device/location', () => ({ getCurrentPosition: jest.fn() }));

const { IS_DONE_COMPLETE_STORE_PROFILE_WEBFORM: mark, STORE_PROFILE } = storageKeys;
const url = 'https://forms.example';
const say = (message: object) => ({ nativeEvent: { data: JSON.stringify(message), url } });

const answers: Record<string, object> = {
  getBigProfile: { response: { store: { store_profile: { address: '9, Luna St.' } } } },
  Store_get_tier: { store_get_tier: { name: 'SILVER' } },
  Get_store_service_statuses: { get_store_service_statuses: { TELCO: 'ACTIVE' } },
  getProfile: { response: {} },
};

beforeEach(() => {
  jest.clearAllMocks();
  keyValueStore.multiRemove([mark, STORE_PROFILE]);
});

const goesHome = { isResetNavigation: true, isCallApisOnClose: true };
const next = jest.fn();

// The columns are: the form's status when it closes, the options of the hook, whether the phone remembers that the form
// was sent, whether the store's data loads again, and the function that runs at the end.
test.each([
  ['success', {}, true, true, Toast],
  ['success', goesHome, true, true, resetToApp],
  ['processing', goesHome, true, true, resetToApp],
  ['processing', { ...goesHome, onProcessingStoreDetails: next }, true, true, next],
  ['success', { proceedToNextStep: next }, true, true, next],
  ['unserviceable', {}, false, true, resetToApp],
  ['cancelled', {}, false, false, undefined],
  ['cancelled', goesHome, false, true, undefined],
])('closed as %s with %j', async (status, options, isMarked, isLoaded, end) => {
  const requests = fakeBackEnd(({ name }) => ({ body: { data: answers[name] } }));
  const { result } = await renderHook(() => useUpdateAppStateOnAccountUpgrade(options));
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  await act(() => result.current.handleWebformMessage(say({ command: 'close', status })));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  jest.useRealTimers();

  expect(goBack).toHaveBeenCalledTimes(1);
  expect(keyValueStore.getBoolean(mark) ?? false).toBe(isMarked);
  expect(requests).toHaveLength(isLoaded ? 4 : 0);
  expect(keyValueStore.getJSONObject<StoreProfile>(STORE_PROFILE).address).toBe(isLoaded ? '9, Luna St.' : undefined);
  for (const way of [Toast, resetToApp, next]) expect(way).toHaveBeenCalledTimes(way === end ? 1 : 0);
  if (isLoaded) expect(store.getState()).toMatchObject({ upgradeProfileReducer: { tier: { name: 'SILVER' } } });
});

test.each([
  [
    { latitude: 14.7, longitude: 120.9, accuracy: 8 },
    'locationSuccess',
    { lat: 14.7, lng: 120.9, accuracy: 8, error: null },
  ],
  [new LocationError(locationFaults.denied), 'locationError', { lat: null, error: 'openAppSettings' }],
  [new LocationError(locationFaults.timedOut), 'locationError', { lat: null, error: 'openLocationSettings' }],
])('a form that asks for the location gets an answer for %j', async (found, command, data) => {
  jest.mocked(getCurrentPosition).mockImplementation(async () => {
    if (found instanceof Error) throw found;
    return found;
  });
  const { result } = await renderHook(() => useUpdateAppStateOnAccountUpgrade());
  const view = { post: jest.fn(), run: jest.fn() };
  await act(() => result.current.handleWebformMessage(say({ command: 'getlocation' }), view));
  const [message, origin] = view.post.mock.calls[0];
  expect(JSON.parse(message)).toMatchObject({ command, data: { ...data, method: 'app' } });
  expect(origin).toBe(url);
});
