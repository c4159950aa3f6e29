import { ScrollView, Text } from 'react-native';
import { appStrings } from '@/core/appStrings';
import type { Navigation } from '@/core/navigation';
import { sessionOperations, useAuthContext } from '@/core/session';
import { createTexts } from '@/core/texts';
import { AppSign } from '@/ui/components/AppSign';
import { LargeButton } from '@/ui/components/LargeButton';
import { Typography } from '@/ui/styles/typography';
import { ScreenFrame } from '@/ui/templates/ScreenFrame';
import type { Palette } from '@/ui/theme/palette';
import { useStyles } from '@/ui/theme/useStyles';

const texts = createTexts({
  TITLE: ['Ginagawa pa ito', 'Still being built'],
  HINT: ['Wala pa ang page na ito sa development build.', 'This development build doesn’t have this page yet.'],
  SIGN_OUT: ['Mag-sign out', 'Sign out'],
});

const build = (theme: Palette) =>
  ({
    ground: { backgroundColor: theme.surface },
    content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 8 },
    title: { ...Typography.boldText, marginTop: 12, fontSize: 20, lineHeight: 32, color: theme.textHigh },
    hint: { ...Typography.regularText, fontSize: 13, lineHeight: 22, textAlign: 'center', color: theme.textMid },
    name: { ...Typography.regularText, fontSize: 11, lineHeight: 16, color: theme.textLow },
  }) as const;

interface Props {
  route: { name: string; params: object };
  navigation: Navigation;
}

/** Stands in a development build for a screen that isn't there yet. */
export const PlaceholderScreen = ({ route, navigation }: Props) => {
  const styles = useStyles(build);
  const { isSignout } = useAuthContext();
  const hasParameters = Object.keys(route.params).length > 0;
  return (
    <ScreenFrame style={styles.ground}>
      <ScrollView contentContainerStyle={styles.content}>
        <AppSign size={56} />
        <Text style={styles.title}>{texts.TITLE}</Text>
        <Text style={styles.hint}>{texts.HINT}</Text>
        <Text style={styles.name}>{route.name}</Text>
        {hasParameters && <Text style={styles.name}>{JSON.stringify(route.params, null, 2)}</Text>}
        {navigation.canGoBack() && <LargeButton isPlain label={appStrings.BUMALIK} onPress={navigation.goBack} />}
        {!isSignout && (
          <LargeButton
            isPlain
            label={texts.SIGN_OUT}
            onPress={sessionOperations.signOut}
            buttonTestID="placeholder-sign-out-btn"
          />
        )}
      </ScrollView>
    </ScreenFrame>
  );
};
