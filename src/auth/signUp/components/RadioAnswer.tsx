import { useState } from 'react';
import { Text, View } from 'react-native';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { RadioMark } from '@/ui/fields/RadioMark';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import type { AnswerProps } from './answer';

/** A question for which the owner chooses one of a few answers. */
export const RadioAnswer = ({ item, known = '', onAnswer, onFocus }: AnswerProps) => {
  const styles = useStyles();
  const [chosen, setChosen] = useState(String(known));
  return (
    <View style={styles.list} accessibilityRole="radiogroup">
      {item.options?.map(({ label, value }) => (
        <TouchableOpacity
          key={value}
          style={styles.option}
          onPress={() => {
            setChosen(value);
            onAnswer(value);
            onFocus();
          }}
          accessibilityRole="radio"
          aria-checked={value === chosen}
          {...getID(`answer-${value}`)}
        >
          <RadioMark isSelected={value === chosen} />
          <Text style={styles.label}>{label}</Text>
        </TouchableOpacity>
      ))}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  list: { paddingTop: 4 },
  option: { ...Containers.rowStartCenter, minHeight: 48, gap: 12 },
  label: { ...Typography.semiBoldText, flexShrink: 1, fontSize: 16, lineHeight: 24, color: theme.textHigh },
}));
