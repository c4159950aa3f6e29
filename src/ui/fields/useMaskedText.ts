import { type RefObject, useLayoutEffect, useState } from 'react';
import type { TextInput } from 'react-native';
import { caretAfterEdit, placeCaret } from './caret';
import { applyMask, editMasked } from './textMask';

interface MaskedText {
  input: RefObject<TextInput | null>;
  mask?: string;
  isAccount?: boolean;
  value: string;
  onChangeText?: (text: string) => void;
}

/** Shows a text through a mask, and keeps the caret where the user types. Without a mask, the text doesn't change. */
export const useMaskedText = ({ input, mask, isAccount, value, onChangeText }: MaskedText) => {
  const [edit, setEdit] = useState<{ caret: number }>();
  useLayoutEffect(() => {
    if (edit && input.current) placeCaret(input.current, edit.caret);
  }, [edit, input]);
  if (!mask) return { value, onChangeText };

  const shown = applyMask(mask, value, isAccount);
  return {
    value: shown,
    onChangeText: (edited: string) => {
      const caret = input.current ? caretAfterEdit(input.current, shown, edited) : edited.length;
      const result = editMasked(mask, shown, edited, caret, isAccount);
      setEdit({ caret: result.caret });
      onChangeText?.(result.text);
    },
  };
};
