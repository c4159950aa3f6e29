import { useCallback } from 'react';
import { Text, View } from 'react-native';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import type { Answer, AnswerProps } from './answer';
import { CheckboxAnswer } from './CheckboxAnswer';
import { RadioAnswer } from './RadioAnswer';
import { SheetAnswer } from './SheetAnswer';
import { TextAnswer } from './TextAnswer';

interface CustomInputProps extends Pick<AnswerProps, 'item' | 'refs' | 'known'> {
  mapIdToValues: (id: string, answer: Answer) => void;
  onFocus: (focusId: string) => () => void;
  /** The id of the question that the owner is answering. */
  focusId?: string;
}

const kinds = {
  checkbox: CheckboxAnswer,
  radio: RadioAnswer,
  list: SheetAnswer,
  text: TextAnswer,
  number: TextAnswer,
  numeric: TextAnswer,
};

/** One question of the sign-up with the field for its answer. */
export const CustomInput = ({ item, known, mapIdToValues, refs, onFocus, focusId }: CustomInputProps) => {
  const styles = useStyles();
  const { id = item.question, question, description, input_type, options } = item;
  // A service may have other names for a list.
  const unnamedKind = options?.length ? SheetAnswer : TextAnswer;
  const AnswerField = kinds[input_type.toLowerCase() as keyof typeof kinds] ?? unnamedKind;
  const report = useCallback((answer: Answer) => mapIdToValues(id, answer), [id, mapIdToValues]);
  return (
    <View style={styles.question}>
      <Text style={styles.label}>{question}</Text>
      {description ? <Text style={styles.description}>{description}</Text> : null}
      <AnswerField
        item={item}
        known={known}
        onAnswer={report}
        onFocus={onFocus(id)}
        isFocused={focusId === id}
        refs={refs}
      />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  question: { marginBottom: 20 },
  label: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textMid },
  description: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
}));
