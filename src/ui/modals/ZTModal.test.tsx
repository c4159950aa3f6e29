import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal, Text } from 'react-native';
import { ZTModal } from './ZTModal';

const pressContent = () => fireEvent.press(screen.getByText('content'));
const pressOverlay = () => fireEvent.press(screen.getByTestId('modal-overlay'));
const goBack = () => act(() => screen.UNSAFE_getByType(Modal).props.onRequestClose?.());

test.each([
  ['beside the box', { hasContainer: true }, pressOverlay, 1],
  ['on the box', { hasContainer: true }, pressContent, 0],
  ['on content without a box', {}, pressContent, 1],
  ['of the back button', {}, goBack, 1],
  ['beside the box while presses are off', { isDisabledOnPress: true }, pressOverlay, 0],
])('a press %s', (_, props, press, closes) => {
  const close = jest.fn();
  render(
    <ZTModal {...props} onCloseModal={close}>
      <Text>content</Text>
    </ZTModal>,
  );
  press();
  expect(close).toHaveBeenCalledTimes(closes);
});

test('a dialog that opens under another screen waits until the owner is back', () => {
  const listeners: Record<string, () => void> = {};
  const addListener = (name: string, listener: () => void) => {
    listeners[name] = listener;
    return () => {};
  };
  render(
    <NavigationContext.Provider value={{ isFocused: () => false, addListener } as never}>
      <ZTModal onCloseModal={() => {}}>
        <Text>content</Text>
      </ZTModal>
    </NavigationContext.Provider>,
  );
  expect(screen.queryByText('content')).toBeNull();
  act(() => listeners.focus?.());
  expect(screen.getByText('content')).toBeVisible();
});
