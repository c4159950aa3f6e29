export interface KeypadKey {
  /** The character that the key shows and enters. It is empty for the done key and for a gap between the keys. */
  value: string;
  disabled?: boolean;
  done?: boolean;
}

/** The delete key: its label on the app's keypad, and its name on a keyboard. */
export const backspace = '⌫';
export const Backspace = 'Backspace';

/** @public */
export const OTP_VIEW_MODE = { OTP: 'otp', MPIN: 'mpin' } as const;

const key = (value: string, disabled = false): KeypadKey => ({ value, disabled });

/**
 * Four columns, for amounts and codes. The keys "-", "," and "_" are always disabled. The key "." works only with
 * `hasDecimals`.
 */
export const buttons = (hasDecimals = false): KeypadKey[] => [
  ...['1', '2', '3'].map((value) => key(value)),
  key('-', true),
  ...['4', '5', '6'].map((value) => key(value)),
  key(',', true),
  ...['7', '8', '9', backspace].map((value) => key(value)),
  key('.', !hasDecimals),
  key('0'),
  key('_', true),
  { value: '', done: true },
];

/** Three columns, for screens on which the owner enters a code. */
export const keypadOnScreenButtons: readonly KeypadKey[] = [...'123456789']
  .concat('', '0', backspace)
  .map((value) => key(value));
