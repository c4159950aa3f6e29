import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** Shows what is still missing in a form. */
export const EntryHint = ({ hint }: { hint: string }) => {
  const styles = useStyles();
  return (
    <View style={styles.hint}>
      <FAIcon icon={iconNames.PEN} size={14} color={styles.words.color} />
      <Text style={styles.words}>{hint}</Text>
    </View>
  );
};

interface EntryFootProps {
  isComplete: boolean;
  /** What is still missing. Empty if nothing is missing. */
  hint: string;
  onPress: () => void;
  testID: string;
}

/** The button to continue, below a form. While the form is incomplete, it comes with a hint. */
export const EntryFoot = ({ isComplete, hint, onPress, testID }: EntryFootProps) => (
  <ScreenFoot>
    {!isComplete && hint ? <EntryHint hint={hint} /> : null}
    <LargeButton label={appStrings.CONTINUE} onPress={onPress} isDisabled={!isComplete} buttonTestID={testID} />
  </ScreenFoot>
);

const useStyles = createStyles((theme) => ({
  hint: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { ...Typography.semiBoldText, ...TextSize.row, flex: 1, color: theme.warningText },
}));
