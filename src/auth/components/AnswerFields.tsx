import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { accountSecurityTexts as texts } from '@/auth/accountSecurityTexts';
import type { Answers, SecurityQuestion } from '@/auth/rules/securityQuestions';
import { signUpTexts } from '@/auth/signUpTexts';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';
import { uiTexts } from '@/ui/texts';

interface AnswerFieldsProps {
  questions: readonly SecurityQuestion[];
  answers: Answers;
  onAnswer: (id: SecurityQuestion['id'], answer: string) => void;
  /** The test id of each field is this text and the field's index. */
  testID: string;
}

export const AnswerFields = ({ questions, answers, onAnswer, testID }: AnswerFieldsProps) => {
  const inputs = useRef<(TextInput | null)[]>([]);
  // The first field looks focused from the start, but the keyboard opens only after a press.
  const [focusedIndex, setFocusedIndex] = useState(0);
  const last = questions.length - 1;
  return questions.map(({ id, question, is_required, placeholder }, index) => (
    <ZTTextInput
      key={id}
      ref={(input) => {
        inputs.current[index] = input;
      }}
      label={question}
      placeholder={placeholder || texts.ENTER_ANSWER}
      value={answers[id] ?? ''}
      onChangeText={(answer) => onAnswer(id, answer)}
      hasClearButton
      onClearText={() => onAnswer(id, '')}
      isRequired={is_required}
      rightLabel={is_required ? '' : signUpTexts.OPTIONAL}
      bottomLabel={is_required && index !== focusedIndex && !answers[id] ? uiTexts.REQUIRED : ''}
      isFocused={index === focusedIndex}
      onFocus={() => setFocusedIndex(index)}
      onBlur={() => setFocusedIndex(-1)}
      returnKeyType={index === last ? 'done' : 'next'}
      submitBehavior={index === last ? 'blurAndSubmit' : 'submit'}
      onSubmitEditing={() => inputs.current[index + 1]?.focus()}
      autoCorrect={false}
      isFSMasked
      textInputID={`${testID}-${index}`}
    />
  ));
};
