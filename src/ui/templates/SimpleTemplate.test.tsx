import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, useReducer } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { store } from '@/app/store';
import { takeHandedOver } from '@/platform/vendors/analyticsServices';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { activeMetaDataSlice } from '@/ui/state/activeMetaDataSlice';
import { SimpleTemplate, type SimpleTemplateProps } from './SimpleTemplate';

const mockListeners: (() => boolean)[] = [];
jest.mock('@/platform/device/backButton', () => ({
  onBackPress: (listener: () => boolean) => {
    mockListeners.push(listener);
    return () => mockListeners.splice(mockListeners.indexOf(listener), 1);
  },
}));

const pressPhoneBack = () => act(() => [...mockListeners].reverse().some((listener) => listener()));
const pressDrawnBack = () => fireEvent.press(screen.getByTestId('c-header-arrow-left-btn'));

const Stack = createNativeStackNavigator();
const metrics = { frame: { x: 0, y: 0, width: 360, height: 640 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

let redrawFrame: () => void;

const Frame = (properties: Partial<SimpleTemplateProps>) => {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  redrawFrame = redraw;
  return (
    <SimpleTemplate testID="c" {...properties}>
      {null}
    </SimpleTemplate>
  );
};

const ScreenWithHandler = ({ onPressBack }: { onPressBack: () => unknown }) => {
  useBackHandler({ onPressBack });
  return <Frame />;
};

/** Three screens on top of each other. */
const openThree = (last: ReactNode) => {
  const navigation = createNavigationContainerRef<Record<'A' | 'B' | 'C', undefined>>();
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="A">{() => <SimpleTemplate screenName="A">{null}</SimpleTemplate>}</Stack.Screen>
          <Stack.Screen name="B">
            {() => (
              <SimpleTemplate screenName="B" metaDataParam={{ merchant_id: '7' }}>
                {null}
              </SimpleTemplate>
            )}
          </Stack.Screen>
          <Stack.Screen name="C">{() => last}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>,
  );
  act(() => navigation.dispatch(StackActions.push('B')));
  act(() => navigation.dispatch(StackActions.push('C')));
  return navigation;
};

describe.each([
  ['the drawn back button', pressDrawnBack, { button_name: 'Back button' }],
  ["the phone's back button", pressPhoneBack, { 'button name': 'Navigate back' }],
])('%s', (_, press, reported) => {
  test('leaves exactly one screen, and is reported by its own name', () => {
    const navigation = openThree(<Frame />);
    takeHandedOver();
    press();
    expect(navigation.getCurrentRoute()?.name).toBe('B');
    expect(takeHandedOver().find(({ operation }) => operation === 'fullStory.event')?.values).toEqual([
      'click_button',
      expect.objectContaining(reported),
    ]);
  });

  test('lets a screen that handles back decide where to go', () => {
    const onPressBack = jest.fn(() => navigation.goBack());
    const navigation = openThree(<Frame onPressBack={onPressBack} />);
    press();
    expect(onPressBack).toHaveBeenCalledTimes(1);
    expect(navigation.getCurrentRoute()?.name).toBe('B');
  });
});

test("the phone's back button stays on a screen that forbids it", () => {
  const navigation = openThree(<Frame isGoBackAllowed={false} />);
  pressPhoneBack();
  expect(navigation.getCurrentRoute()?.name).toBe('C');
});

test("a screen's own handler comes before the header's, even after the header was drawn again", () => {
  const onPressBack = jest.fn(() => false);
  const navigation = openThree(<ScreenWithHandler onPressBack={onPressBack} />);
  act(() => redrawFrame());
  pressPhoneBack();
  expect(onPressBack).toHaveBeenCalledTimes(1);
  expect(navigation.getCurrentRoute()?.name).toBe('C');
});

test('a screen reports one view each time it gets the focus, and publishes its metadata while it has the focus', () => {
  takeHandedOver();
  const metaData = () => activeMetaDataSlice.selectors.all(store.getState());
  const navigation = openThree(<Frame screenName="C" />);
  expect(metaData()).toBeNull();
  act(() => navigation.goBack());
  expect(metaData()).toEqual({ merchant_id: '7' });
  act(() => navigation.goBack());
  expect(metaData()).toBeNull();
  const views = takeHandedOver()
    .filter(({ operation, values }) => operation === 'fullStory.event' && values[0] === 'view_screen')
    .map(({ values }) => (values[1] as { current_screen_name: string }).current_screen_name);
  expect(views).toEqual(['A', 'B', 'C', 'B', 'A']);
});
