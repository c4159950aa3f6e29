import type { RefObject } from 'react';
import type { TextInput } from 'react-native';
import type { FormatQuestion } from '@/contract/records/storeFormat';

export type Answer = string | readonly string[];

/** What each kind of answer is drawn with. */
export interface AnswerProps {
  item: FormatQuestion;
  onAnswer: (answer: Answer) => void;
  /** What was answered before. */
  known?: Answer;
  /** Marks this question as the one in use. */
  onFocus: () => void;
  isFocused: boolean;
  /** The text fields of all questions, in their order on the screen. */
  refs?: RefObject<(TextInput | null)[]>;
}
