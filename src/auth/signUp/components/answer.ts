import type { RefObject } from 'react';
import type { TextInput } from 'react-native';
import type { FormatQuestion } from '@/contract/records/storeFormat';

export type Answer = string | readonly string[];

/** The props of every kind of answer field. */
export interface AnswerProps {
  item: FormatQuestion;
  onAnswer: (answer: Answer) => void;
  /** The earlier answer. */
  known?: Answer;
  /** Marks this question as the focused one. */
  onFocus: () => void;
  isFocused: boolean;
  /** The text fields of all questions, in their order on the screen. */
  refs?: RefObject<(TextInput | null)[]>;
}
