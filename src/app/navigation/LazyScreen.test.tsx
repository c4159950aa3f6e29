import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { appStrings } from '@/core/appStrings';
import { LazyScreen } from './LazyScreen';
import type { FeatureScreenProps } from './plans';

let isWhole = false;
const Orders = () => {
  if (!isWhole) throw new TypeError('Cannot read properties of undefined');
  return <Text>orders</Text>;
};

test('a screen with a fault can be tried again, and left', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const goBack = jest.fn();
  const navigation = { canGoBack: () => true, goBack } as Partial<FeatureScreenProps['navigation']>;
  const props = { route: { key: 'a', name: 'Orders', params: {} }, navigation } as FeatureScreenProps;
  render(<LazyScreen {...props} load={async () => ({ default: Orders })} />);
  fireEvent.press(await screen.findByText(appStrings.GO_BACK_SMALL));
  expect(goBack).toHaveBeenCalledTimes(1);
  isWhole = true;
  fireEvent.press(screen.getByText(appStrings.TRY_AGAIN));
  expect(screen.getByText('orders')).toBeTruthy();
});
