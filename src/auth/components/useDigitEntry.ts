import { useRef, useState } from 'react';
import type { KeypadReport } from '@/ui/components/ZTKeypad';
import { addDigits, removeLastDigit } from '@/ui/fields/codeEdits';

type Update = (digits: string[]) => string[];

/** The digits of a code or MPIN, from the screen's keypad, a paste or a text message. `onFilled` gets each whole code once. */
export const useDigitEntry = (length: number, onFilled: (code: string) => void) => {
  const [digits, setDigits] = useState<string[]>(() => Array(length).fill(''));
  // Two presses may come before the first is drawn.
  const latest = useRef(digits);

  const edit = (update: Update) => {
    const before = latest.current;
    const next = update(before);
    latest.current = next;
    setDigits(next);
    if (!next.includes('') && next.join() !== before.join()) onFilled(next.join(''));
  };

  return {
    digits,
    edit,
    onKeyPress: ({ character = '', isDelete }: KeypadReport) =>
      edit(isDelete ? removeLastDigit : (code) => addDigits(code, character)),
    clear: () => edit((code) => code.map(() => '')),
  };
};
