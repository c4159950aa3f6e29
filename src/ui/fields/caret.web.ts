import type { TextInput } from 'react-native';

const element = (input: TextInput) => input as unknown as HTMLInputElement;

export const caretAfterEdit = (input: TextInput, _shown: string, edited: string) =>
  element(input).selectionStart ?? edited.length;

export const placeCaret = (input: TextInput, caret: number) => element(input).setSelectionRange(caret, caret);
