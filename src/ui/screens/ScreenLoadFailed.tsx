import type { PropsWithChildren } from 'react';
import { Text, View } from 'react-native';
import { appStrings } from '@/core/appStrings';
import { createTexts } from '@/core/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const texts = createTexts({
  TITLE: ['Hindi mabuksan ang page', 'This page could not be opened'],
  HINT: ['I-check ang internet mo, tapos subukan ulit.', 'Check your internet, then try again.'],
  FAULT: [
    'Nasa app ang problema, hindi sa internet mo. Subukan ulit.',
    'The problem is in the app, not in your internet. Please try again.',
  ],
});

const useStyles = createStyles((theme) => ({
  ground: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: theme.surface,
  },
  title: { ...Typography.boldText, ...TextSize.title, textAlign: 'center', color: theme.textHigh },
  hint: { ...Typography.regularText, ...TextSize.text, textAlign: 'center', color: theme.textMid },
  button: { marginTop: 20 },
}));

interface ScreenLoadFailedProps extends PropsWithChildren {
  onTryAgain: () => void;
  /** Set this if the app itself has failed, not the download of the screen. */
  isFault?: boolean;
  onBack?: () => void;
}

/** Shown in place of a whole screen that couldn't be loaded or drawn. */
export const ScreenLoadFailed = ({ onTryAgain, isFault = false, onBack, children }: ScreenLoadFailedProps) => {
  const styles = useStyles();
  return (
    <View style={styles.ground}>
      <ZTIcons icon={illustrationNames.SYSTEM_ERROR} />
      <Text style={styles.title}>{texts.TITLE}</Text>
      <Text style={styles.hint}>{isFault ? texts.FAULT : texts.HINT}</Text>
      <LargeButton label={appStrings.TRY_AGAIN} onPress={onTryAgain} buttonStyles={styles.button} />
      {onBack && <LargeButton label={appStrings.GO_BACK_SMALL} onPress={onBack} isPlain />}
      {children}
    </View>
  );
};
