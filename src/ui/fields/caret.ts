import type { TextInput } from 'react-native';

/**
 * The position of the caret after the user has changed `shown` to `edited`. This is directly after the changed
 * characters.
 */
export const caretAfterEdit = (_input: TextInput, shown: string, edited: string) => {
  let unchanged = 0;
  const shorter = Math.min(shown.length, edited.length);
  while (unchanged < shorter && shown.at(-1 - unchanged) === edited.at(-1 - unchanged)) unchanged += 1;
  return edited.length - unchanged;
};

export const placeCaret = (input: TextInput, caret: number) => input.setSelection?.(caret, caret);
