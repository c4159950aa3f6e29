import type { ReactElement } from 'react';
import { Text, View } from 'react-native';
import { firstOpening } from '@/auth/rules/loginMethods';
import { signInTexts as texts } from '@/auth/signInTexts';
import { LoadFailed } from '@/ui/components/LoadFailed';
import { Typography } from '@/ui/styles/typography';
import type { Palette } from '@/ui/theme/palette';
import { useStyles } from '@/ui/theme/useStyles';
import { AuthMethodButton, type AuthMethodButtonProps } from './AuthMethodButton';
import { HotlineButton } from './HotlineButton';

interface AuthMethodListProps {
  methods: readonly AuthMethodButtonProps[];
  hasAnswer: boolean;
  isLoading: boolean;
  /** Stands in place of the ways until they are known. */
  loader: ReactElement;
  onTryAgain: () => void;
  screenName: string;
}

/** The ways in which an owner can prove a number now. */
export const AuthMethodList = ({
  methods,
  hasAnswer,
  isLoading,
  loader,
  onTryAgain,
  screenName,
}: AuthMethodListProps) => {
  const styles = useStyles(build);
  const shown = methods.filter(({ show }) => show);
  const buttons = shown.map((method) => <AuthMethodButton key={method.testID} {...method} />);
  if (shown.some(({ disabled }) => !disabled)) return buttons;
  if (shown.length) {
    return (
      <>
        <Text style={[styles.text, styles.above]}>{texts.ALL_WAYS_BLOCKED(firstOpening(shown))}</Text>
        {buttons}
        <HotlineButton screenName={screenName} />
      </>
    );
  }
  if (!hasAnswer) return isLoading ? loader : <LoadFailed text={texts.METHODS_FAILED} onTryAgain={onTryAgain} />;
  return (
    <View style={styles.notice}>
      <Text style={styles.text}>{texts.NO_METHOD_NOW}</Text>
      <HotlineButton screenName={screenName} />
    </View>
  );
};

const build = (theme: Palette) => ({
  above: { paddingBottom: 16 },
  notice: { gap: 20, paddingTop: 8 },
  text: { ...Typography.regularText, fontSize: 15, lineHeight: 24, color: theme.textMid },
});
