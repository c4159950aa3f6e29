import type { ReactElement } from 'react';
import { Text, View } from 'react-native';
import { earliestOpening } from '@/auth/rules/loginMethods';
import { signInTexts as texts } from '@/auth/signInTexts';
import { LoadedView, type LoadedViewProps } from '@/ui/loaders/LoadedView';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { AuthMethodButton, type AuthMethodButtonProps } from './AuthMethodButton';
import { HotlineButton } from './HotlineButton';

interface AuthMethodListProps {
  methods: readonly AuthMethodButtonProps[];
  loaded: LoadedViewProps<unknown>['loaded'];
  /** Shown until `methods` are loaded. */
  loader: ReactElement;
  screenName: string;
}

/** Lists the methods by which the owner can verify a number, such as a code by text message. */
export const AuthMethodList = ({ methods, loaded, loader, screenName }: AuthMethodListProps) => {
  const styles = useStyles();
  const shown = methods.filter(({ show }) => show);

  const renderMethods = () => {
    const buttons = shown.map((method) => <AuthMethodButton key={method.testID} {...method} />);
    if (shown.some(({ disabled }) => !disabled)) return buttons;
    if (shown.length) {
      return (
        <>
          <Text style={[styles.text, styles.above]}>{texts.ALL_WAYS_BLOCKED(earliestOpening(shown))}</Text>
          {buttons}
          <HotlineButton screenName={screenName} />
        </>
      );
    }
    return (
      <View style={styles.notice}>
        <Text style={styles.text}>{texts.NO_METHOD_NOW}</Text>
        <HotlineButton screenName={screenName} />
      </View>
    );
  };
  return (
    <LoadedView loaded={loaded} failedText={texts.METHODS_FAILED} skeleton={loader}>
      {renderMethods}
    </LoadedView>
  );
};

const useStyles = createStyles((theme) => ({
  above: { paddingBottom: 16 },
  notice: { gap: 20, paddingTop: 8 },
  text: { ...Typography.regularText, ...TextSize.lead, color: theme.textMid },
}));
