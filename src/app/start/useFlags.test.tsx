import { act, renderHook } from '@testing-library/react-native';
import { connectSlices } from '@/core/state/connectSlices';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { creditServicesSlice } from '@/credit/state/creditServicesSlice';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { useFlags } from './useFlags';

jest.mock('@/platform/device/network', () => ({
  followConnection: (listener: (isConnected: boolean) => void) => {
    mockListeners.add(listener);
    listener(true);
    return () => mockListeners.delete(listener);
  },
}));
const mockListeners = new Set<(isConnected: boolean) => void>();
const tellAll = (isConnected: boolean) => {
  for (const listener of mockListeners) listener(isConnected);
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a new owner opens the app in time, even if no flags come', async () => {
  connectSlices(featureFlagsSlice, creditServicesSlice);
  fakeBackEnd(() => new Promise(() => {}));
  const { result } = renderHook(() => useFlags({ areStoredGood: false }));
  expect(result.current).toBe('waiting');
  await act(() => jest.advanceTimersByTimeAsync(12_000));
  expect(result.current).toBe('loaded');
});

test('when the connection is back, the flags are asked for once', async () => {
  connectSlices(featureFlagsSlice, creditServicesSlice);
  const requests = fakeBackEnd(() => undefined);
  renderHook(() => useFlags({ areStoredGood: false }));
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(requests).toHaveLength(1);
  await act(async () => {
    tellAll(false);
    tellAll(true);
    await jest.advanceTimersByTimeAsync(100);
  });
  expect(requests).toHaveLength(2);
});
