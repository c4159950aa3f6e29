import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, type Ref } from 'react';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { ZTKeyboard } from './ZTKeyboard';

jest.useFakeTimers();
const object = createRef<BottomSheet>();
const given: (BottomSheet | null)[] = [];

test.each([
  ['an object', object, () => object.current],
  ['a function', (sheet: BottomSheet | null) => void given.push(sheet), () => given[0]],
] as [string, Ref<BottomSheet>, () => BottomSheet | null | undefined][])(
  'a press beside the keys closes them and tells their owner, with %s as reference',
  (_, sheetRef, sheet) => {
    const onKeypadClose = jest.fn();
    const onAmountBarPress = jest.fn();
    render(
      <ZTKeyboard sheetRef={sheetRef} spoken="" onKeypadClose={onKeypadClose} onAmountBarPress={onAmountBarPress} />,
    );
    act(() => sheet()?.show());
    fireEvent.press(screen.getByText('500'));
    expect(onAmountBarPress).toHaveBeenCalledWith(500);
    fireEvent.press(screen.getByTestId('bottom-sheet-backdrop', { includeHiddenElements: true }));
    expect(onKeypadClose).toHaveBeenCalledTimes(1);
    act(() => jest.advanceTimersByTime(500));
    expect(screen.queryByText('500')).toBeNull();
  },
);
