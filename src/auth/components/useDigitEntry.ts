import { useRef, useState } from 'react';
import { envConfig } from '@/core/settings/envConfig';
import { addDigits, removeLastDigit } from '@/ui/fields/codeEdits';
import type { KeypadReport } from '@/ui/keypad/ZTKeypad';

type Update = (digits: string[]) => string[];

interface Entry {
  digits: string[];
  /** The error message for the owner. The next press removes it. */
  errorText: string;
  /** True if the digits are wrong. The next press then clears them. */
  isRefused: boolean;
}

/**
 * The digits of a code or MPIN, from the screen's keypad, a paste or a text message. `onFilled` runs when all digits
 * are entered, but never twice at the same time. The returned functions never change, so a press doesn't redraw the keys.
 */
export const useDigitEntry = (length: number, onFilled: (code: string) => unknown) => {
  const [empty] = useState<Entry>(() => ({ digits: Array(length).fill(''), errorText: '', isRefused: false }));
  const [entry, setEntry] = useState(empty);
  // `latest` is newer than `entry` if the owner presses two keys before the next render.
  const latest = useRef(entry);
  const take = useRef(onFilled);
  take.current = onFilled;

  const [operations] = useState(() => {
    const change = (next: Entry) => {
      latest.current = next;
      setEntry(next);
    };

    let isTaken = false;
    const submit = async () => {
      if (isTaken) return;
      isTaken = true;
      try {
        await take.current(latest.current.digits.join(''));
      } finally {
        isTaken = false;
      }
    };

    const edit = (update: Update) => {
      const { digits: old, isRefused, errorText } = latest.current;
      // Full boxes take no more digits. So after an error, the next digit starts a new code.
      const isStuck = errorText !== '' && update(old).join() === old.join();
      const before = isRefused || isStuck ? empty.digits : old;
      const digits = update(before);
      change({ ...empty, digits });
      if (!digits.includes('') && digits.join() !== before.join()) submit();
    };

    return {
      edit,
      onKeyPress: ({ character = '', isDelete }: KeypadReport) =>
        edit(isDelete ? removeLastDigit : (code) => addDigits(code, character)),
      /** Sends the same digits again. */
      submit,
      clear: () => change(empty),
      /** Shows that the digits are wrong. */
      refuse: (errorText: string) => change({ ...latest.current, errorText, isRefused: true }),
      /** Shows an error that isn't about the digits, such as a lost connection. */
      fail: (errorText: string) =>
        change({ ...latest.current, errorText: errorText || envConfig.DEFAULT_ERROR_MESSAGE, isRefused: false }),
    };
  });

  return { ...entry, ...operations, isFilled: !entry.isRefused && !entry.digits.includes('') };
};

export type DigitEntry = ReturnType<typeof useDigitEntry>;
