import { act, render, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { fullStorySlice } from '@/analytics/state/fullStorySlice';
import { storageKeys } from '@/contract/names/storageKeys';
import { emitAppEvent, refreshEvents } from '@/core/events';
import { keyValueStore } from '@/core/keyValueStore';
import * as editions from '@/core/settings/editions';
import { read } from '@/core/state/store';
import { sendGraphQL } from '@/services/requests/sending/sendGraphQL';
import { StartUp } from './start/StartUp';
import { store } from './store';
import { useAppConfig } from './useAppConfig';

jest.mock('@/services/requests/sending/sendGraphQL', () => ({
  ...jest.requireActual('@/services/requests/sending/sendGraphQL'),
  sendGraphQL: jest.fn(),
}));
const answer = jest.mocked(sendGraphQL);

const run = async () => {
  const onCompleted = jest.fn();
  const { result } = renderHook(() => useAppConfig({ onCompleted }));
  await act(() => result.current.getAppConfig());
  return {
    onCompleted,
    fee: keyValueStore.get(storageKeys.DELIVERY_PRIORITY_FEE),
    sampled: read(fullStorySlice.selectors.samplingStatus),
    pattern: keyValueStore.get('gstin_regex'),
  };
};

beforeEach(() => {
  jest.restoreAllMocks();
  keyValueStore.clearAll();
});

test('the settings from the back end are applied, and the callback gets all of them', async () => {
  const app_config = { sampling_rate: 100, priority_fee: '25.5', gstin_regex: '^\\d+$', minimum_app_version_code: 7 };
  answer.mockResolvedValue({ response: { app_config } });
  expect(await run()).toMatchObject({ fee: 25.5, sampled: true, pattern: '' });

  jest.spyOn(editions, 'isNuro').mockReturnValue(true);
  answer.mockResolvedValue({ response: { app_config: { ...app_config, sampling_rate: 0 } } });
  const { onCompleted, ...applied } = await run();
  expect(applied).toMatchObject({ sampled: false, pattern: '^\\d+$' });
  expect(onCompleted).toHaveBeenCalledWith({ ...app_config, sampling_rate: 0 });
});

test('a later rate or one that is no number leaves the decision as it was, and an empty answer still completes', async () => {
  answer.mockResolvedValue({ response: { app_config: { sampling_rate: 100 } } });
  await run();
  // The settings load again with the cart. Their new rate doesn't stop the recording.
  answer.mockResolvedValue({ response: { app_config: { sampling_rate: 0 } } });
  await act(async () => emitAppEvent(refreshEvents.cart));
  expect(read(fullStorySlice.selectors.samplingStatus)).toBe(true);

  answer.mockResolvedValue({ response: { app_config: { sampling_rate: '0' } } });
  expect(await run()).toMatchObject({ sampled: true });
  answer.mockResolvedValue({ response: null });
  const { onCompleted } = await run();
  expect(onCompleted).toHaveBeenCalledWith(undefined);
});

test('without an answer the known fee stays, the edition decides on the recording, and no callback runs', async () => {
  keyValueStore.set(storageKeys.DELIVERY_PRIORITY_FEE, 30);
  jest.spyOn(Math, 'random').mockReturnValue(0.049);
  answer.mockRejectedValue(new Error('no network'));
  const { onCompleted, ...applied } = await run();
  expect(applied).toMatchObject({ fee: 30, sampled: true });
  expect(onCompleted).not.toHaveBeenCalled();

  // The request fails again. The new random number doesn't change the decision about the recording.
  jest.spyOn(Math, 'random').mockReturnValue(0.5);
  await act(async () => emitAppEvent(refreshEvents.cart));
  expect(read(fullStorySlice.selectors.samplingStatus)).toBe(true);

  // An order can be refused because the fee is missing or has changed. The app then loads the fee again.
  for (const priority_fee of [49, 59]) {
    answer.mockResolvedValue({ response: { app_config: { priority_fee } } });
    await act(async () => emitAppEvent(refreshEvents.cart));
    expect(keyValueStore.get(storageKeys.DELIVERY_PRIORITY_FEE)).toBe(priority_fee);
  }
});

test('the app waits only for the first answer', async () => {
  answer.mockResolvedValue({ response: { app_config: {} } });
  const { result } = renderHook(() => useAppConfig());
  const isWaiting = async (load: () => unknown) => {
    act(() => void load());
    const { loading } = result.current;
    await act(async () => {});
    return loading;
  };
  expect(await isWaiting(() => result.current.getAppConfig())).toBe(true);
  expect(await isWaiting(() => emitAppEvent(refreshEvents.cart))).toBe(false);
});

test('on a new day, the settings load again', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  answer.mockResolvedValue({ response: { app_config: { priority_fee: 59 } } });
  renderHook(() => useAppConfig());
  render(
    <Provider store={store}>
      <StartUp areFlagsLoaded={false} />
    </Provider>,
  );
  jest.spyOn(Date.prototype, 'toDateString').mockReturnValue('Tomorrow');
  await act(async () => {
    for (const [, change] of listen.mock.calls) change('active');
  });
  expect(keyValueStore.get(storageKeys.DELIVERY_PRIORITY_FEE)).toBe(59);
});
