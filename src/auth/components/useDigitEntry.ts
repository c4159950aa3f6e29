import { useRef, useState } from 'react';
import { addDigits, removeLastDigit } from '@/ui/fields/codeEdits';
import type { KeypadReport } from '@/ui/keypad/ZTKeypad';

type Update = (digits: string[]) => string[];

interface Entry {
  digits: string[];
  /** Why the digits did not pass. The next press takes it away. */
  errorText: string;
  /** The digits are wrong: the next press begins anew. */
  isRefused: boolean;
}

/**
 * The digits of a code or MPIN, from the screen's keypad, a paste or a text message. `onFilled` gets each whole code
 * once, and while it works on one, no other. The functions stay the same, so that a press redraws no keys.
 */
export const useDigitEntry = (length: number, onFilled: (code: string) => unknown) => {
  const [empty] = useState<Entry>(() => ({ digits: Array(length).fill(''), errorText: '', isRefused: false }));
  const [entry, setEntry] = useState(empty);
  // Two presses may come before the first is drawn.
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
      const before = latest.current.isRefused ? empty.digits : latest.current.digits;
      const digits = update(before);
      change({ ...empty, digits });
      if (!digits.includes('') && digits.join() !== before.join()) submit();
    };

    return {
      edit,
      onKeyPress: ({ character = '', isDelete }: KeypadReport) =>
        edit(isDelete ? removeLastDigit : (code) => addDigits(code, character)),
      /** Hands over the same digits once more. */
      submit,
      clear: () => change(empty),
      /** Tells of wrong digits. */
      refuse: (errorText: string) => change({ ...latest.current, errorText, isRefused: true }),
      /** Tells of a failure that the digits are not to blame for. */
      fail: (errorText: string) => change({ ...latest.current, errorText, isRefused: false }),
    };
  });

  return { ...entry, ...operations, isFilled: !entry.isRefused && !entry.digits.includes('') };
};

export type DigitEntry = ReturnType<typeof useDigitEntry>;
