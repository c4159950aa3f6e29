export interface KeypadKey {
  /** What the key enters and shows; empty for the done key and for a blank cell. */
  value: string;
  disabled?: boolean;
  done?: boolean;
}

/** The erase sign of keypads and its name on a keyboard. */
export const backspace = '⌫';
export const Backspace = 'Backspace';

/** @public */
export const OTP_VIEW_MODE = { OTP: 'otp', MPIN: 'mpin' } as const;

const key = (value: string, disabled = false): KeypadKey => ({ value, disabled });

/** Four columns, for amounts and codes. The signs that no amount has are dead. */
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

/** Three columns, for codes on a screen of their own. */
export const keypadOnScreenButtons: readonly KeypadKey[] = [...'123456789']
  .concat('', '0', backspace)
  .map((value) => key(value));
