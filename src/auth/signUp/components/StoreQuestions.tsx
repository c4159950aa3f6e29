import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { storeQuestions } from '@/auth/signUp/rules/storeQuestions';
import type { Answer } from './answer';
import { CustomInput } from './CustomInput';

interface StoreQuestionsProps {
  /** A stable function. */
  onAnswer: (id: string, answer: Answer) => void;
}

/** The questions that complete a store's profile. */
export const StoreQuestions = ({ onAnswer }: StoreQuestionsProps) => {
  const [focusId, setFocusId] = useState<string>();
  const fields = useRef<(TextInput | null)[]>([]);
  return storeQuestions.map((item) => (
    <CustomInput
      key={item.id}
      item={item}
      mapIdToValues={onAnswer}
      refs={fields}
      onFocus={(id) => () => setFocusId(id)}
      focusId={focusId}
    />
  ));
};
