import { useState } from 'react';
import { Text, View } from 'react-native';
import { ButtonNames } from '@/contract/names/buttonNames';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTImage } from '@/ui/components/ZTImage';
import { scaledWithText } from '@/ui/styles/dimensions';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { type OptionsProps, reportOptionTap } from './answering';

/** The owner answers by a press on a picture. */
export const EmojiOptions = ({ options = [], onSubmit, screenName }: OptionsProps) => {
  const styles = useStyles();
  const [selected, setSelected] = useState<unknown[]>([]);
  return (
    <View style={styles.row}>
      {options.map(({ image_url, label, value = '' }) => {
        const isChosen = selected.includes(value);
        return (
          <TouchableOpacity
            key={value}
            accessibilityRole="button"
            aria-selected={isChosen}
            disabled={selected.length > 0 && !isChosen}
            style={styles.option}
            onPress={() => {
              if (isChosen) return;
              reportOptionTap(ButtonNames.DripQuestionsSurvey.VisualAnalogOption, screenName);
              setSelected([value]);
              onSubmit([value]);
            }}
          >
            <ZTImage source={{ uri: image_url }} customStyles={[styles.picture, isChosen && styles.chosen]} />
            <Text style={[styles.label, { minWidth: scaledWithText(50) }]} numberOfLines={2}>
              {label}
            </Text>
          </TouchableOpacity>
        );
      })}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 8, rowGap: 4 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 50 },
  picture: { width: 40, height: 40, borderWidth: 1, borderRadius: 20, borderColor: theme.borderTertiary },
  chosen: { borderWidth: 3, borderColor: theme.primaryBase },
  label: { ...Typography.boldText, fontSize: 10, lineHeight: 14, color: theme.textHigh },
}));
