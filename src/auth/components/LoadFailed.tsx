import { Text, View } from 'react-native';
import { appStrings } from '@/core/appStrings';
import { LargeButton } from '@/ui/components/LargeButton';
import { Typography } from '@/ui/styles/typography';
import type { Palette } from '@/ui/theme/palette';
import { useStyles } from '@/ui/theme/useStyles';

/** Stands in place of what could not be loaded. */
export const LoadFailed = ({ text, onTryAgain }: { text: string; onTryAgain: () => void }) => {
  const styles = useStyles(build);
  return (
    <View style={styles.notice}>
      <Text style={styles.text}>{text}</Text>
      <LargeButton label={appStrings.TRY_AGAIN} onPress={onTryAgain} buttonTestID="load-again-btn" />
    </View>
  );
};

const build = (theme: Palette) => ({
  notice: { gap: 20, paddingTop: 8 },
  text: { ...Typography.regularText, fontSize: 15, lineHeight: 24, color: theme.textMid },
});
