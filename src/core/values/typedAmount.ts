import { removeComma } from './money';
import { toNumber } from './numbers';

interface Key {
  character?: string;
  isDelete?: boolean;
}

/**
 * The text of an amount after a key of the keypad: digits, one point and two decimals at most, without separators. The
 * limits are the caller's.
 */
export const typedAmount = (entry: string, { character = '', isDelete }: Key) => {
  const amount = removeComma(entry);
  if (isDelete) return toNumber(amount) ? amount.slice(0, -1) : '';
  const typed = (amount === '0' && character !== '.' ? '' : amount) + character;
  const fitting = typed.startsWith('.') ? `0${typed}` : typed;
  return /^\d*(\.\d{0,2})?$/.test(fitting) ? fitting : amount;
};

/** What is left of an amount typed in a text field: digits, a point and two decimals. */
export const toAmountEntry = (text: string) => {
  const [whole = '', ...decimals] = removeComma(text)
    .replace(/[^\d.]/g, '')
    .split('.');
  return decimals.length ? `${whole}.${decimals.join('').slice(0, 2)}` : whole;
};
