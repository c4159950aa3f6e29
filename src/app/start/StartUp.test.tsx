import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import { updateFeatureFlags } from '@/core/state/featureFlagsSlice';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { StartUp } from './StartUp';

jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));

test('if a store is allowed to order while the app is open, the suppliers and categories load', async () => {
  jest.useFakeTimers();
  const requests = fakeBackEnd(() => ({ body: { data: {} } }));
  const namesAfterStart = async () => {
    for (let step = 0; step < 100; step++) await act(() => jest.advanceTimersByTimeAsync(200));
    return requests.map(({ name }) => name);
  };
  render(
    <Provider store={store}>
      <StartUp areFlagsLoaded />
    </Provider>,
  );
  expect(await namesAfterStart()).not.toContain('getCategories');
  act(() => void store.dispatch(updateFeatureFlags({ featureFlags: { is_ordering_enabled: true } })));
  expect(await namesAfterStart()).toEqual(expect.arrayContaining(['getMerchantsEcommerce', 'getCategories']));
});
