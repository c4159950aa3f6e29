import { render, screen, userEvent } from '@testing-library/react-native';
import { ZTButton } from './ZTButton';

test.each([
  ['enabled', {}, 1],
  ['disabled', { isDisabled: true }, 0],
  ['loading', { isLoading: true }, 0],
])('a press on a button that is %s', async (_, state, presses) => {
  const onPress = jest.fn();
  render(<ZTButton label="Pay" onPress={onPress} {...state} />);
  await userEvent.press(screen.getByText('Pay', { includeHiddenElements: true }));
  expect(onPress).toHaveBeenCalledTimes(presses);
});
