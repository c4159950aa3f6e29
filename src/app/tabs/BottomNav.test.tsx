import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { Provider } from 'react-redux';
import { RootNavigationContainer } from '@/app/navigation/RootNavigationContainer';
import { SignedInStack } from '@/app/navigation/SignedInStack';
import { store } from '@/app/store';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { appStrings } from '@/core/appStrings';
import { navigate, navigationRef, signedInContainer } from '@/core/navigation';
import { updateFeatureFlags } from '@/core/state/featureFlagsSlice';
import { dispatch, read } from '@/core/state/store';
import { handleRepeatOrderRedirection, repeatOrderSlice } from '@/orders/state/repeatOrderSlice';
import { storeServiceStatusesSlice, updateStoreServiceStatuses } from '@/profile/state/storeServiceStatusesSlice';
import { texts } from './tabMenu';

/** Screens draw nothing here, because these tests check only which screen is open. */
jest.mock('@/app/navigation/LazyScreen', () => ({ LazyScreen: () => null }));
jest.mock('@/app/navigation/screenCode', () => ({ prepareWhenIdle: () => {} }));

// With real timers, the animation of a tab could end between two steps of a test.
jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });

const { ESERVICES, SIMPLIFY_BROWSING, VUDARUR_ORDERING_FLOW } = featureFlagKeys;

const change = (action: Parameters<typeof dispatch>[0]) => act(async () => dispatch(action));
const setFlags = (...keys: string[]) =>
  change(updateFeatureFlags({ featureFlags: Object.fromEntries(keys.map((key) => [key, true])) }));

const press = (tab: string) =>
  act(async () => {
    fireEvent.press(screen.getByRole('tab', { name: tab }));
    jest.advanceTimersByTime(100);
  });
const marked = () => screen.getAllByRole('tab', { selected: true }).map((tab) => tab.props.testID);
const route = () => signedInContainer()?.getCurrentRoute()?.name;

beforeEach(async () => {
  await setFlags(ESERVICES, VUDARUR_ORDERING_FLOW, SIMPLIFY_BROWSING);
  await change(handleRepeatOrderRedirection({ isRepeatOrderFlow: false }));
  await render(
    <Provider store={store}>
      <RootNavigationContainer container={navigationRef}>
        <SignedInStack />
      </RootNavigationContainer>
    </Provider>,
  );
});

test('the bar marks the tab whose screen is shown, however it was opened', async () => {
  expect(marked()).toEqual(['bottom-nav-bar-home']);
  await press(appStrings.ORDER);
  expect([route(), marked()]).toEqual(['Vudarur', ['bottom-nav-bar-products']]);
  await press(texts.SERVICES);
  await press(texts.SERVICES);
  expect([route(), marked()]).toEqual(['EServicesHome', ['bottom-nav-bar-services']]);
  await act(async () => navigate('Products', { screen: 'ProductHome' }));
  expect(marked()).toEqual(['bottom-nav-bar-home']);
});

test('the host app leads to the first screen of the services, even if their tab is open', async () => {
  await act(async () => navigate('Services', { screen: 'EServicesHome' }));
  await act(async () => navigate('LoadStack', { screen: 'DisplayAvailableMerchants' }));
  expect(route()).toBe('DisplayAvailableMerchants');
  await act(async () => DeviceEventEmitter.emit('StorelineHostEvent', { code: 12, data: { title: 'Services' } }));
  expect(route()).toBe('EServicesHome');
});

test('a tab whose feature is switched off leaves the bar', async () => {
  await setFlags(ESERVICES);
  expect(screen.queryByText(appStrings.ORDER)).toBeNull();
  expect(screen.getByText(texts.SERVICES)).toBeTruthy();
});

test('a store without deliveries is told why it cannot order', async () => {
  const before = read(storeServiceStatusesSlice.selectors.storeServiceStatuses);
  await change(updateStoreServiceStatuses({ storeServiceStatuses: { ...before, FMCG: 'INACTIVE' } }));
  await press(appStrings.ORDER);
  expect(route()).toBe('ProductHome');
  expect(await screen.findByText(appStrings.ESERVE_UNSERVICEABLE_TITLE)).toBeTruthy();
  await change(updateStoreServiceStatuses({ storeServiceStatuses: before }));
});

test('if products of an earlier order wait, the owner is asked first, and then gets to the chosen tab', async () => {
  await change(handleRepeatOrderRedirection({}));
  await press(texts.SERVICES);
  expect(route()).toBe('ProductHome');
  const asked = read(repeatOrderSlice.selectors.all);
  expect(asked).toMatchObject({ routeToNavigate: 'Services', showRedirectionModal: true });

  const answer = { routeToNavigate: 'Services', goToBottomTab: true, isRepeatOrderFlow: false };
  await change(handleRepeatOrderRedirection(answer));
  expect(route()).toBe('EServicesHome');
});
