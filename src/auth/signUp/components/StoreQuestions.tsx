import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import type { Answers } from '@/auth/signUp/rules/formatAnswers';
import { storeQuestions } from '@/auth/signUp/rules/storeQuestions';
import type { Answer } from './answer';
import { CustomInput } from './CustomInput';

interface StoreQuestionsProps {
  /** The earlier answers. */
  known?: Answers;
  onAnswer: (id: string, answer: Answer) => void;
}

/** The questions that complete a store's profile. */
export const StoreQuestions = ({ known, onAnswer }: StoreQuestionsProps) => {
  const [focusId, setFocusId] = useState<string>();
  const fields = useRef<(TextInput | null)[]>([]);
  return storeQuestions.map((item) => (
    <CustomInput
      key={item.id}
      item={item}
      known={known?.[String(item.id)]}
      mapIdToValues={onAnswer}
      refs={fields}
      onFocus={(id) => () => setFocusId(id)}
      focusId={focusId}
    />
  ));
};
