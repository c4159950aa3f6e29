import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { OTPView } from './OTPView';
import { ZTCheckbox } from './ZTCheckbox';
import { ZTQuantitySelector, type ZTQuantitySelectorProps } from './ZTQuantitySelector';
import { ZTTextInput, type ZTTextInputProps } from './ZTTextInput';

const Field = ({ value: first = '', ...others }: ZTTextInputProps) => {
  const [value, setValue] = useState(first);
  return <ZTTextInput value={value} onChangeText={setValue} textInputID="field" {...others} />;
};
const Code = () => {
  const [otp, setOtp] = useState(['1', '', '', '']);
  return <OTPView otpArray={[0, 1, 2, 3]} otp={otp} setOtp={setOtp} secureTextEntry={false} titleText="Code" />;
};
const field = () => screen.getByTestId('field');

test('a number pasted in a longer form is not cut by the mask', () => {
  render(<Field pattern="999 999 9999" maxLength={12} />);
  expect(field().props.maxLength).toBeUndefined();
  fireEvent.changeText(field(), '+63 917 555 0142');
  expect(field().props.value).toBe('917 555 0142');
});

test.each([undefined, 'phone-pad'] as const)(
  'a mask takes only digits, so it opens no letters (%s)',
  (keyboardType) => {
    render(<Field pattern="9999-99-99" keyboardType={keyboardType} />);
    expect(field().props.keyboardType).toBe(keyboardType ?? 'number-pad');
  },
);

test('a hint appears only after the field was used, an error at once', () => {
  render(<Field bottomLabel="Required" />);
  expect(screen.queryByText('Required')).toBeNull();
  fireEvent(field(), 'focus');
  fireEvent(field(), 'blur');
  expect(screen.getByText('Required')).toBeTruthy();
  render(<Field bottomLabel="Required" error="Wrong number" />);
  expect(screen.queryByText('Required')).toBeNull();
  expect(screen.getByText('Wrong number')).toBeTruthy();
});

test('session recordings never show secrets', () => {
  render(<Field secureTextEntry isFSMasked={false} />);
  expect(field().props.fsClass).toBe('fs-mask');
  render(<OTPView otpArray={[0]} otp={['7']} secureTextEntry={false} otpTestID="code" />);
  expect(screen.getByTestId('code-0').parent?.parent?.props.fsClass).toBe('fs-mask');
});

test('a code can be pasted, and corrected from its end', () => {
  render(<Code />);
  const input = screen.getByLabelText('Code');
  fireEvent.changeText(input, 'Your code: 40 71');
  fireEvent(input, 'keyPress', { nativeEvent: { key: 'Backspace' } });
  fireEvent.changeText(input, '9');
  expect(['4', '0', '7', '9'].map((digit) => screen.queryByText(digit) !== null)).toEqual([true, true, true, true]);
});

test('a checkbox that shows its screen’s value reports the opposite when pressed', () => {
  const onChecked = jest.fn();
  const box = (value: boolean) => (
    <ZTCheckbox data={{ label: 'Rice', value }} useValueFromScreen onChecked={onChecked} />
  );
  render(box(false));
  screen.rerender(box(true));
  fireEvent.press(screen.getByRole('checkbox'));
  expect(onChecked).toHaveBeenLastCalledWith({ label: 'Rice', value: false }, undefined, false);
});

describe('a typed quantity', () => {
  const onTextChange = jest.fn();
  const selector = (properties: ZTQuantitySelectorProps) => (
    <ZTQuantitySelector allowKeyboardInput quantity={4} onTextChange={onTextChange} {...properties} />
  );
  const input = () => screen.getByDisplayValue(/.*/);

  test.each([
    ['25', 10, 10],
    ['25', 0, 25],
    ['', 10, 0],
    ['05', 10, 5],
    ['1,5', 10, 4],
    ['-3', 10, 4],
    ['99999999999999999999999', 0, 4],
  ])('"%s" with a limit of %d counts as %d', (text, maxLimit, expected) => {
    render(selector({ maxLimit }));
    fireEvent.changeText(input(), text);
    expect(onTextChange).toHaveBeenLastCalledWith(expected);
    expect(input().props.value).toBe(String(expected));
  });

  test('stays while the user types, even if the cart changes', () => {
    render(selector({}));
    fireEvent(input(), 'focus');
    fireEvent.changeText(input(), '12');
    act(() => screen.rerender(selector({ quantity: 1 })));
    expect(input().props.value).toBe('12');
    fireEvent(input(), 'blur');
    expect(input().props.value).toBe('1');
    act(() => screen.rerender(selector({ quantity: 10 })));
    expect(input().props.value).toBe('10');
  });

  test('follows plus and minus, even while the field has the focus', () => {
    render(selector({ plusButtonTestId: 'plus' }));
    fireEvent(input(), 'focus');
    fireEvent.changeText(input(), '12');
    fireEvent.press(screen.getByTestId('plus'));
    act(() => screen.rerender(selector({ quantity: 13 })));
    expect(input().props.value).toBe('13');
  });
});
