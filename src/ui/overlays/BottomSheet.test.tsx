import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { DeviceEventEmitter, Modal, StyleSheet, Text, TextInput, View } from 'react-native';
import { recordError } from '@/platform/vendors/crashReports';
import { AboveKeyboard } from '@/ui/components/AboveKeyboard';
import { BottomSheet } from './BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from './bottomSheetHelpers';
import { useSheetState } from './sheetState';
import { ZTBottomSheet, type ZTBottomSheetProps } from './ZTBottomSheet';

// Run the animations in JavaScript, so that a test can stop the fake time in the middle of an animation.
jest.mock('@/ui/styles/motion', () => ({ useNativeDriver: false }));
jest.mock('@/platform/vendors/crashReports', () => ({ recordError: jest.fn() }));
jest.useFakeTimers();

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const isOpen = () => screen.queryByText('content') !== null;

const open = (props: Partial<ZTBottomSheetProps> = {}) => {
  const sheet = createRef<BottomSheet>();
  const onClosed = jest.fn();
  render(
    <ZTBottomSheet ref={sheet} maxHeight={300} keepsHeight onVisibilityUpdateCallback={onClosed} {...props}>
      <Text>content</Text>
    </ZTBottomSheet>,
  );
  act(() => showBottomSheetByRef(sheet));
  wait(300);
  return { sheet, onClosed };
};

test('a sheet that is shown again while it closes stays open and reports no closing', () => {
  const { sheet, onClosed } = open();
  act(() => closeBottomSheetByRef(sheet));
  wait(200);
  act(() => showBottomSheetByRef(sheet));
  wait(1000);
  expect([isOpen(), onClosed.mock.calls.length]).toEqual([true, 0]);
  act(() => closeBottomSheetByRef(sheet));
  wait(500);
  expect([isOpen(), onClosed.mock.calls.length]).toEqual([false, 1]);
});

describe.each([
  [
    'a press beside it',
    () => fireEvent.press(screen.getByTestId('bottom-sheet-backdrop', { includeHiddenElements: true })),
    true,
  ],
  ['the back button', () => act(() => screen.UNSAFE_getByType(Modal).props.onRequestClose()), false],
])('%s', (_, dismiss, isInputLocked) => {
  const ownClose = jest.fn();
  test.each([
    ['closes the sheet', undefined, false],
    ["is the owner's, if it has a function for it", ownClose, true],
    [isInputLocked ? 'does nothing where an answer is wanted' : 'leads out even so', null, isInputLocked],
  ])('%s', (_, onBackgroundClose, staysOpen) => {
    ownClose.mockClear();
    open({ onBackgroundClose });
    dismiss();
    wait(500);
    expect([isOpen(), ownClose.mock.calls.length]).toEqual([staysOpen, onBackgroundClose ? 1 : 0]);
  });
});

const Field = ({ known }: { known: string }) => {
  const [text, setText] = useSheetState('name', known);
  return <TextInput testID="field" value={text} onChangeText={setText} />;
};

test('a sheet keeps the typed text while another screen covers it, until it closes', () => {
  const sheet = createRef<BottomSheet>();
  const draw = (isCovered: boolean, known = '') => (
    <BottomSheet ref={sheet} height={300} isCovered={isCovered}>
      <Field known={known} />
    </BottomSheet>
  );
  const { rerender } = render(draw(false));
  const show = () => act(() => showBottomSheetByRef(sheet));
  show();
  rerender(draw(true));
  // As long as nobody has typed, the field shows the latest data.
  rerender(draw(false, 'Nena'));
  expect(screen.getByTestId('field').props.value).toBe('Nena');
  fireEvent.changeText(screen.getByTestId('field'), 'Aling Nena');
  rerender(draw(true));
  expect(screen.queryByTestId('field')).toBeNull();
  rerender(draw(false));
  expect(screen.getByTestId('field').props.value).toBe('Aling Nena');
  act(() => closeBottomSheetByRef(sheet));
  wait(500);
  show();
  expect(screen.getByTestId('field').props.value).toBe('');
});

test('closes when dragged down by more than a third, otherwise moves back', () => {
  open();
  const at = (y: number) => ({
    nativeEvent: {},
    touchHistory: {
      numberActiveTouches: 1,
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: y + 1,
      touchBank: [
        {
          touchActive: true,
          currentPageX: 0,
          currentPageY: y,
          currentTimeStamp: y + 1,
          previousPageX: 0,
          previousPageY: 0,
        },
      ],
    },
  });
  const drag = (distance: number) => {
    const { props } = screen.UNSAFE_getByType(AboveKeyboard);
    // The sheet must not take a touch before the finger moves. Otherwise, a list inside couldn't scroll.
    expect(props.onStartShouldSetResponder(at(0))).toBe(false);
    act(() => {
      props.onResponderGrant(at(0));
      props.onResponderMove(at(distance));
      props.onResponderRelease(at(distance));
    });
    wait(2000);
  };
  drag(100);
  expect(isOpen()).toBe(true);
  drag(101);
  expect(isOpen()).toBe(false);
});

test('a sheet rises above its own keyboard, but not above one that closes when it opens', () => {
  const keyboard = (event: string) =>
    act(
      () =>
        void DeviceEventEmitter.emit(event, { endCoordinates: { screenX: 0, screenY: 342, width: 360, height: 250 } }),
    );
  const raisedBy = () => StyleSheet.flatten(frame().props.style).paddingBottom ?? 0;
  const frame = () => screen.UNSAFE_getByType(AboveKeyboard).findByType(View);
  const sheet = createRef<BottomSheet>();
  render(<BottomSheet ref={sheet} height={300} bottomInset={48} />);
  keyboard('keyboardDidShow');
  act(() => showBottomSheetByRef(sheet));
  act(() => frame().props.onLayout({ nativeEvent: { layout: { y: 0, height: 640 } } }));
  expect(raisedBy()).toBe(0);
  keyboard('keyboardDidHide');
  keyboard('keyboardDidShow');
  // The keyboard is 298 high. The sheet's space for the phone's bar stays behind it.
  expect(raisedBy()).toBe(250);
  keyboard('keyboardDidHide');
  expect(raisedBy()).toBe(0);
});

test('its close button works with every kind of reference', () => {
  const given = jest.fn();
  render(
    <ZTBottomSheet ref={given} isDraggable={false} closeButtonID="close">
      <Text>content</Text>
    </ZTBottomSheet>,
  );
  act(() => given.mock.calls[0][0].show());
  fireEvent.press(screen.getByTestId('close'));
  wait(1000);
  expect(isOpen()).toBe(false);
});

test('a missing reference is reported and breaks nothing', () => {
  showBottomSheetByRef({ current: null });
  closeBottomSheetByRef(undefined, 500);
  expect(recordError).toHaveBeenCalledTimes(2);
});
