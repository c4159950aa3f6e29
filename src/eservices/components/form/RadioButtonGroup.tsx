import { useEffect } from 'react';
import { Text, View } from 'react-native';
import type { FormField } from '@/contract/records/form';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { RadioMark } from '@/ui/fields/RadioMark';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import type { OnDataEntry } from './InputField';

interface RadioButtonGroupProps {
  data: FormField;
  position: number;
  onDataEntry: OnDataEntry;
  radioButtonGroupID?: string;
}

/**
 * Lets the owner pick one of a few choices. The field's value is the label of the choice. At the start, the default or
 * the first choice is picked.
 */
export const RadioButtonGroup = ({ data, position, onDataEntry, radioButtonGroupID }: RadioButtonGroupProps) => {
  const styles = useStyles();
  const { options = [], value, default_value, label } = data;
  const chosen = value || default_value || options[0]?.label;
  useEffect(() => onDataEntry({ value: chosen }, position, true), [value]);
  return (
    <View style={styles.group} accessibilityRole="radiogroup" aria-label={label}>
      {label ? <Text style={styles.label}>{label}</Text> : null}
      {options.map((option, index) => (
        <TouchableOpacity
          key={option.label}
          style={styles.row}
          onPress={() => onDataEntry({ value: option.label }, position)}
          accessibilityRole="radio"
          accessibilityLabel={option.label}
          aria-checked={option.label === chosen}
          {...getID(`${radioButtonGroupID}-${index}`)}
        >
          <RadioMark isSelected={option.label === chosen} />
          <Text style={styles.option}>{option.label}</Text>
        </TouchableOpacity>
      ))}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  group: { paddingBottom: 18 },
  label: { ...Typography.semiBoldText, ...TextSize.row, paddingLeft: 4, color: theme.textMid },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44, paddingHorizontal: 4 },
  option: { ...Typography.regularText, flex: 1, fontSize: 15, lineHeight: 22, color: theme.textHigh },
}));
