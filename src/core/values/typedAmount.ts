import { removeComma } from './money';
import { toNumber } from './numbers';

interface Key {
  character?: string;
  isDelete?: boolean;
}

/**
 * The most digits that an amount can have before its point. The app ignores further digits, for example if the owner
 * holds a key down.
 */
const maxDigits = 9;
const amounts = new RegExp(`^\\d{0,${maxDigits}}(\\.\\d{0,2})?$`);

/**
 * The text of an amount after a press on the keypad: digits, one point and two decimals at most, without separators.
 * The caller has to check other limits, such as the largest allowed amount.
 */
export const typedAmount = (entry: string, { character = '', isDelete }: Key) => {
  const amount = removeComma(entry);
  if (isDelete) return toNumber(amount) ? amount.slice(0, -1) : '';
  const typed = (amount === '0' && character !== '.' ? '' : amount) + character;
  const fitting = typed.startsWith('.') ? `0${typed}` : typed;
  return amounts.test(fitting) ? fitting : amount;
};

/** Cleans an amount that was typed in a text field. Digits, a point and two decimals stay. */
export const toAmountEntry = (text: string) => {
  const [digits = '', ...decimals] = removeComma(text)
    .replace(/[^\d.]/g, '')
    .split('.');
  const whole = digits.slice(0, maxDigits);
  return decimals.length ? `${whole}.${decimals.join('').slice(0, 2)}` : whole;
};
