import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { PropsWithChildren, ReactElement } from 'react';
import { DeviceEventEmitter, StyleSheet, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import { orderingTabs } from '@/contract/tabs';
import { updateAppConfig } from '@/core/appConfigContext';
import { connectSlots } from '@/core/slots';
import { takeHandedOver } from '@/platform/vendors/analyticsServices';
import { activeMetaDataSlice } from '@/ui/state/activeMetaDataSlice';
import { AccountTemplate } from './AccountTemplate';
import { DumbTemplate } from './DumbTemplate';
import { OrderTemplate } from './OrderTemplate';
import { ProductTemplate, type ProductTemplateProps } from './ProductTemplate';
import { ScreenFrame } from './ScreenFrame';
import { SimpleTemplate, type SimpleTemplateProps } from './SimpleTemplate';

const metrics = { frame: { x: 0, y: 0, width: 360, height: 640 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };
const wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>
  </Provider>
);

const parts = {
  title: () => screen.queryByText('Kape'),
  searchButton: () => screen.queryByText('Hanapin'),
  searchField: () => screen.queryByDisplayValue('Hanapin'),
  body: () => screen.queryByText('body'),
  loader: () => screen.queryByText('loader'),
};

test.each<[string, Partial<ProductTemplateProps>, string[]]>([
  ['a title', { title: 'Kape', showSearchInput: true }, ['title', 'body']],
  ['no title', {}, ['searchButton', 'body']],
  ['a search', { showSearchInput: true }, ['searchField', 'body']],
  [
    'a wait',
    { title: 'Kape', isLoading: true, CustomLoadingComponent: () => <Text>loader</Text> },
    ['title', 'loader'],
  ],
])('the catalog frame with %s', (_, props, expected) => {
  render(
    <ProductTemplate searchText="Hanapin" {...props}>
      <Text>body</Text>
    </ProductTemplate>,
    { wrapper },
  );
  expect(Object.entries(parts).flatMap(([name, find]) => (find() ? [name] : []))).toEqual(expected);
});

test('a screen ends above the keyboard, also if the keyboard was open before, and gets its whole height back', async () => {
  const frame = () => screen.getByTestId('frame');
  const open = () => {
    render(
      <ScreenFrame testID="frame">
        <Text>body</Text>
      </ScreenFrame>,
      { wrapper },
    );
    fireEvent(frame(), 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 360, height: 640 } } });
  };
  const keyboard = (event: string, screenY: number) =>
    act(async () => {
      DeviceEventEmitter.emit(event, { duration: 0, endCoordinates: { screenX: 0, screenY, width: 360, height: 250 } });
    });
  const covered = () => StyleSheet.flatten(frame().props.style).paddingBottom ?? 0;
  open();
  await keyboard('keyboardDidShow', 390);
  expect(covered()).toBe(250);
  // Some phones report a keyboard again when it becomes higher.
  await keyboard('keyboardDidShow', 340);
  expect(covered()).toBe(300);
  // If the next screen has a field too, the keyboard stays open. Phones don't report it again then.
  screen.unmount();
  open();
  expect(covered()).toBe(300);
  // When the keyboard closes, phones report the window's height without their own bars. So it is 568 here, and not 640.
  await keyboard('keyboardDidHide', 568);
  expect(covered()).toBe(0);
});

connectSlots({ CartButton: ({ showCartButton }) => (showCartButton ? <Text>cart</Text> : null) });
const { products, ...otherTabs } = orderingTabs.bottomTabs;
test.each<[string, SimpleTemplateProps | object, canOrder: boolean, expected: string[]]>([
  ['back and the cart', {}, true, ['Bumalik', 'cart']],
  ['back alone where nothing can be ordered', {}, false, ['Bumalik']],
  ['the cart alone', { showBackButton: false }, true, ['cart']],
  ['nothing', { showBackButton: false }, false, []],
  [
    "the screen's own button in place of the cart",
    { showCustomButton: true, customButtonProps: { text: 'Tulong' } },
    true,
    ['Bumalik', 'Tulong'],
  ],
])('a header shows %s', (_, props, canOrder, expected) => {
  updateAppConfig({ vantiroConfig: { bottomTabs: { ...otherTabs, products: { ...products!, visible: canOrder } } } });
  render(<SimpleTemplate {...props}>{null}</SimpleTemplate>, { wrapper });
  expect(screen.queryAllByText(/./).map(({ props }) => props.children)).toEqual(expected);
});

const metaDataParam = { merchant_id: '7' };
test.each<[string, ReactElement, views: number, metaData: object | null]>([
  [
    'without a header',
    <AccountTemplate key="" showHeader={false} screenName="A" metaDataParam={metaDataParam} />,
    1,
    metaDataParam,
  ],
  ['without a name', <AccountTemplate key="" metaDataParam={metaDataParam} />, 0, metaDataParam],
  [
    'that reports itself',
    <OrderTemplate key="" call_screen_focus_logger={false} screenName="A" metaDataParam={metaDataParam} />,
    0,
    metaDataParam,
  ],
  ['that is empty', <DumbTemplate key="" screenName="A" />, 0, null],
])('the views and metadata of a screen %s', (_, frame, views, metaData) => {
  takeHandedOver();
  const { unmount } = render(frame, { wrapper });
  const isView = ({ operation, values }: ReturnType<typeof takeHandedOver>[number]) =>
    operation === 'fullStory.event' && values[0] === 'view_screen';
  expect(takeHandedOver().filter(isView)).toHaveLength(views);
  expect(activeMetaDataSlice.selectors.all(store.getState())).toEqual(metaData);
  unmount();
});
