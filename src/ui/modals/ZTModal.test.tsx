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
  ['of the back button', {}, goBack, 0],
  ['beside the box while presses are off', { isDisabledOnPress: true }, pressOverlay, 0],
])('a press %s', (_, props, press, closes) => {
  const onCloseModal = jest.fn();
  render(
    <ZTModal {...props} onCloseModal={onCloseModal}>
      <Text>content</Text>
    </ZTModal>,
  );
  press();
  expect(onCloseModal).toHaveBeenCalledTimes(closes);
});
