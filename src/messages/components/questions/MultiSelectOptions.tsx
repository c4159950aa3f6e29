import { useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { ButtonNames } from '@/contract/names/buttonNames';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTImage } from '@/ui/components/ZTImage';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { type OptionsProps, reportOptionTap } from './answering';

/** The answer is sent if the owner hasn't changed it for this many milliseconds. */
const settling = 2500;

/** Lets the owner choose several options. The answer is sent after a pause, even if the owner leaves the screen. */
export const MultiSelectOptions = ({ options = [], onSubmit, screenName }: OptionsProps) => {
  const styles = useStyles();
  const [selected, setSelected] = useState<readonly (string | number)[]>([]);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const press = (value: string | number) => {
    reportOptionTap(ButtonNames.DripQuestionsSurvey.MultiSelectOption, screenName);
    const chosen = selected.includes(value) ? selected.filter((one) => one !== value) : [...selected, value];
    setSelected(chosen);
    clearTimeout(timer.current);
    if (chosen.length) timer.current = setTimeout(() => onSubmit(chosen), settling);
  };
  return (
    <View style={styles.row}>
      {options.map(({ image_url, label, value = '' }) => {
        const isChosen = selected.includes(value);
        return (
          <TouchableOpacity
            key={value}
            accessibilityRole="checkbox"
            aria-checked={isChosen}
            hitSlop={{ top: 6, bottom: 6 }}
            style={[styles.option, isChosen && styles.chosen]}
            onPress={() => press(value)}
          >
            {image_url ? <ZTImage source={{ uri: image_url }} customStyles={styles.picture} /> : null}
            <Text style={[styles.label, isChosen && styles.chosenLabel]}>{label}</Text>
          </TouchableOpacity>
        );
      })}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 32,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: theme.borderPrimary,
  },
  chosen: { borderColor: theme.primaryBase, backgroundColor: theme.primaryBase },
  picture: { width: 20, height: 24 },
  label: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textHigh },
  chosenLabel: { color: theme.contrastHigh },
}));
