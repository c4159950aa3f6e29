import { useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { signUpTexts as texts } from '@/auth/signUpTexts';
import { dismissKeyboard } from '@/platform/device/keyboard';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';
import { useTheme } from '@/ui/theme/themeContext';
import type { AnswerProps } from './answer';

const kinds: Readonly<Record<string, { placeholder: string; isNumeric?: true }>> = {
  text: { placeholder: texts.ENTER_TEXT_INPUT },
  number: { placeholder: texts.ENTER_NUMERIC_INPUT, isNumeric: true },
  numeric: { placeholder: texts.ENTER_NUMERIC_INPUT, isNumeric: true },
  others: { placeholder: texts.ENTER_OTHER_INPUT },
};
const unnamedKind = { placeholder: texts.ENTER_INPUT, isNumeric: undefined };

/** A field for a text or a number. If the question asks for a number, only digits count as an answer. */
export const TextAnswer = ({ item, known = '', onAnswer, onFocus, refs }: AnswerProps) => {
  const theme = useTheme();
  const field = useRef<TextInput>(null);
  const [text, setText] = useState(String(known));
  const { placeholder, isNumeric } = kinds[item.input_type.toLowerCase()] ?? unnamedKind;
  const isWrong = Boolean(isNumeric && text && !/^\d+$/.test(text));
  const borderColor = isWrong ? theme.negativeLight : text ? theme.positiveLight : theme.primaryLight;

  useEffect(() => {
    const fields = refs?.current;
    const own = field.current;
    fields?.push(own);
    return () => void fields?.splice(fields.indexOf(own), 1);
  }, [refs]);

  const focusNext = () => {
    const next = refs?.current[refs.current.indexOf(field.current) + 1];
    if (next) next.focus();
    else dismissKeyboard();
  };

  return (
    <ZTTextInput
      ref={field}
      value={text}
      onChangeText={(typed) => {
        setText(typed);
        onAnswer(isNumeric && !/^\d*$/.test(typed) ? '' : typed.trim());
      }}
      placeholder={placeholder}
      keyboardType={isNumeric ? 'number-pad' : 'default'}
      returnKeyType="next"
      blurOnSubmit={false}
      onSubmitEditing={focusNext}
      onFocus={onFocus}
      error={isWrong ? texts.ONLY_DIGITS : ''}
      contentStyles={{ borderColor }}
      containerStyles={{ paddingTop: 4 }}
      textInputID={`answer-${item.id ?? item.input_type}`}
    />
  );
};
