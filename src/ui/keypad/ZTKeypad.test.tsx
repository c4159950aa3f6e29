import { fireEvent, render, screen } from '@testing-library/react-native';
import { ZTKeypad } from './ZTKeypad';

const onKeyPress = jest.fn();
const reports = () => onKeyPress.mock.calls.map(([report]) => report);
const key = (name: string) => screen.getByTestId(`pin-${name}`);
beforeEach(() => onKeyPress.mockClear());

test.each([
  ['7', {}, { character: '7' }],
  ['backspace', {}, { isDelete: true }],
  ['', {}, { closeKeyboard: true }],
  ['dot', { hasDecimals: true }, { character: '.' }],
  ['dot', {}, undefined],
  ['dash', {}, undefined],
  ['7', { disabled: true }, undefined],
  ['backspace', { keypadOnScreen: true }, { isDelete: true }],
])('the key "%s" with %o reports %o', (name, props, report) => {
  render(<ZTKeypad {...props} onKeyPress={onKeyPress} testID="pin-" />);
  fireEvent.press(key(name));
  expect(reports()).toEqual(report ? [report] : []);
});

test('two touches that overlap type both digits, once each', () => {
  render(<ZTKeypad keypadOnScreen onKeyPress={onKeyPress} testID="pin-" />);
  fireEvent(key('1'), 'touchStart');
  fireEvent(key('2'), 'touchStart');
  fireEvent(key('1'), 'touchEnd', { preventDefault() {} });
  // After each touch, a phone also sends a press. Send one here, too, because the key must ignore it.
  fireEvent.press(key('1'));
  fireEvent(key('2'), 'touchEnd', { preventDefault() {} });
  expect(reports()).toEqual([{ character: '1' }, { character: '2' }]);
});
