import { View } from 'react-native';
import { LargeButton } from '@/ui/buttons/LargeButton';
import type { ZTButtonProps } from '@/ui/buttons/ZTButton';
import { createStyles } from '@/ui/theme/createStyles';

interface TwoButtonsProps {
  filled: ZTButtonProps;
  outlined: ZTButtonProps;
}

/** Two buttons side by side, for the two answers to a question. */
export const TwoButtons = ({ filled, outlined }: TwoButtonsProps) => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <LargeButton {...filled} buttonStyles={styles.button} maxFontSizeMultiplier={1.3} />
      <LargeButton isPlain {...outlined} buttonStyles={[styles.button, styles.outlined]} maxFontSizeMultiplier={1.3} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', gap: 8, alignSelf: 'stretch' },
  button: { flex: 1, minHeight: 44, paddingHorizontal: 8 },
  outlined: { borderWidth: 2, borderColor: theme.primaryBase },
}));
