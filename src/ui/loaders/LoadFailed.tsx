import { Text, View } from 'react-native';
import { appStrings } from '@/core/appStrings';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface LoadFailedProps {
  /** Says what couldn't be loaded. */
  text: string;
  onTryAgain: () => unknown;
  /** For a small part of a screen, such as a section or the next page of a list. */
  isSmall?: boolean;
}

/** Shown in place of content that couldn't be loaded. */
export const LoadFailed = ({ text, onTryAgain, isSmall = false }: LoadFailedProps) => {
  const styles = useStyles();
  return (
    <View style={[styles.notice, !isSmall && styles.whole]}>
      {!isSmall && <ZTIcons icon={illustrationNames.SYSTEM_ERROR} />}
      <Text style={styles.text}>{text}</Text>
      <LargeButton
        label={appStrings.TRY_AGAIN}
        onPress={onTryAgain}
        isPlain={isSmall}
        buttonStyles={!isSmall && styles.button}
        buttonTestID="load-again-btn"
      />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  notice: { alignItems: 'center', paddingVertical: 12 },
  whole: { gap: 20, paddingVertical: 24 },
  text: { ...Typography.regularText, ...TextSize.lead, maxWidth: 300, textAlign: 'center', color: theme.textMid },
  button: { alignSelf: 'stretch' },
}));
