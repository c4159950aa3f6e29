import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { loadedWhenShown } from './loadedWhenShown';

const Dialog = ({ visible }: { visible: boolean }) => (visible ? <Text>dialog</Text> : null);

test('a dialog loads when it is first shown, and again after a lost connection', async () => {
  const load = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(Dialog);
  const Late = loadedWhenShown<{ visible: boolean }>(load, 'visible');
  const { rerender } = render(<Late visible={false} />);
  expect(load).not.toHaveBeenCalled();
  rerender(<Late visible />);
  await act(async () => {});
  await userEvent.press(screen.getByText('Subukan ulit'));
  screen.getByText('dialog');
  expect(load).toHaveBeenCalledTimes(2);
});
