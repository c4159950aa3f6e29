import { useState } from 'react';
import { View } from 'react-native';
import { signUpFormOptions } from '@/auth/signUp/rules/signUpFormOptions';
import { ZTCheckbox } from '@/ui/fields/ZTCheckbox';
import type { AnswerProps } from './answer';
import { TextAnswer } from './TextAnswer';

const { OTHERS } = signUpFormOptions;

/**
 * A question that can have several answers. They are reported in the order in which the owner ticks them. "Others"
 * opens a text field, and its text becomes one more answer.
 */
export const CheckboxAnswer = ({ item, known = [], onAnswer, onFocus, isFocused, refs }: AnswerProps) => {
  const isOption = (answer: string) => item.options?.some(({ value }) => value === answer);
  const [ticked, setTicked] = useState<readonly string[]>(() => [known].flat().filter(isOption));
  const [other, setOther] = useState(() => [known].flat().find((answer) => !isOption(answer)) ?? '');
  const report = (values: readonly string[], text: string) =>
    onAnswer(text && values.includes(OTHERS) ? [...values, text] : values);

  const toggle = (value: string) => {
    const next = ticked.includes(value) ? ticked.filter((each) => each !== value) : [...ticked, value];
    const text = next.includes(OTHERS) ? other : '';
    setTicked(next);
    setOther(text);
    report(next, text);
    onFocus();
  };

  return (
    <View style={{ paddingTop: 8 }}>
      {item.options?.map(({ label, value }) => (
        <ZTCheckbox
          key={value}
          data={{ label, value: ticked.includes(value) }}
          useValueFromScreen
          onChecked={() => toggle(value)}
          ztCheckboxID={`answer-${value}`}
        />
      ))}
      {ticked.includes(OTHERS) && (
        <TextAnswer
          item={{ ...item, id: `${item.id ?? ''}-${OTHERS}`, input_type: OTHERS }}
          known={other}
          onAnswer={(text) => {
            setOther(String(text));
            report(ticked, String(text));
          }}
          onFocus={onFocus}
          isFocused={isFocused}
          refs={refs}
        />
      )}
    </View>
  );
};
