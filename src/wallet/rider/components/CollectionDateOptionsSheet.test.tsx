import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Dimensions } from 'react-native';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { CollectionDateOptionsSheet } from './CollectionDateOptionsSheet';

test('the closed list of days stays closed when the height of the window changes', () => {
  jest.useFakeTimers();
  const sheet = createRef<BottomSheet>();
  const datesList = [{ date: '2099-01-10', has_scheduled_delivery: true }] as never;
  render(<CollectionDateOptionsSheet ref={sheet} datesList={datesList} extraData={{}} onConfirmClicked={() => {}} />);
  const day = () => screen.queryByTestId('shipper-bottomsheet-typeadate1');
  expect(day()).not.toBeNull();
  act(() => {
    sheet.current?.close();
    jest.runAllTimers();
  });
  const window = Dimensions.get('window');
  act(() => Dimensions.set({ window: { ...window, height: 200 }, screen: window }));
  expect(day()).toBeNull();
});
