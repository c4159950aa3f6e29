import { fireEvent, render, screen } from '@testing-library/react-native';
import { RoundCheckBox } from './RoundCheckBox';

jest.mock('@/analytics/events/popups', () => ({ click_button: jest.fn() }));
jest.mock('@/analytics/screenHistory', () => ({ screenHistory: () => ({ currentScreen: 'Vouchers' }) }));

test.each([
  ['a check box changes sides', {}, [true, false], true],
  ['a check box stays on while its owner chooses it', { isSelected: true }, [true, false], true],
  ['a radio mark always chooses, and shows what its owner says', { canMultipleSelect: false }, [true, true], false],
])('%s', (_, props, told, isOnAfterFirst) => {
  const onChecked = jest.fn();
  render(<RoundCheckBox testId="mark" onChecked={onChecked} {...props} />);
  const press = () => fireEvent.press(screen.getByTestId('mark'));
  press();
  expect(screen.getByTestId('mark').props.accessibilityState.checked).toBe(isOnAfterFirst);
  press();
  expect(onChecked.mock.calls.flat()).toEqual(told);
});
