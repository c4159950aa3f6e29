import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { appStrings } from '@/core/appStrings';
import { onConnectionBack } from '@/platform/device/connectionBack';
import { LazyScreen } from './LazyScreen';
import type { FeatureScreenProps, LoadScreen } from './plans';

jest.mock('@/platform/device/connectionBack', () => ({ onConnectionBack: jest.fn() }));

let isWhole = false;
const Orders = () => {
  if (!isWhole) throw new TypeError('Cannot read properties of undefined');
  return <Text>orders</Text>;
};

const goBack = jest.fn();
const open = (canGoBack: boolean, load: LoadScreen = async () => ({ default: Orders })) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const navigation = { canGoBack: () => canGoBack, goBack, isFocused: () => true } as Partial<
    FeatureScreenProps['navigation']
  >;
  const props = { route: { key: 'a', name: 'Orders', params: {} }, navigation } as FeatureScreenProps;
  render(<LazyScreen {...props} load={load} />);
};

test('before the sign-in, the first screen offers no way back after a fault', async () => {
  open(false);
  await screen.findByText(appStrings.TRY_AGAIN);
  expect(screen.queryByText(appStrings.GO_BACK_SMALL)).toBeNull();
});

test('a screen with a fault can be tried again, and left', async () => {
  open(true);
  fireEvent.press(await screen.findByText(appStrings.GO_BACK_SMALL));
  expect(goBack).toHaveBeenCalledTimes(1);
  isWhole = true;
  fireEvent.press(screen.getByText(appStrings.TRY_AGAIN));
  expect(screen.getByText('orders')).toBeTruthy();
});

test('a screen that could not be downloaded comes by itself with the connection', async () => {
  const load = jest.fn(async () => ({ default: Orders }) as never).mockRejectedValueOnce(new Error('offline'));
  open(true, load);
  await screen.findByText(appStrings.TRY_AGAIN);
  act(() => void jest.mocked(onConnectionBack).mock.lastCall?.[0]());
  expect(await screen.findByText('orders')).toBeTruthy();
});
