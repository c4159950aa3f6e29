import { ScrollView, Text } from 'react-native';
import { appStrings } from '@/core/appStrings';
import { goBack, navigate } from '@/core/navigation';
import { createTexts } from '@/core/texts';
import { TextLink } from '@/ui/buttons/pressables';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { customStyles } from '@/ui/styles/customStyles';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const texts = createTexts({
  COMING_SOON_CAPITAL: ['MALAPIT NA', 'COMING SOON'],
  PAPARATING_PALANG_ANG_FEATURE_NA_ITO: ['Paparating pa lang ang feature na ito.', 'This feature is still on its way.'],
});

const useStyles = createStyles((theme) => ({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 12 },
  title: { ...Typography.boldText, ...TextSize.header, color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.text, textAlign: 'center', color: theme.textMid },
  button: customStyles.smallOrangeButton.buttonStyles({ appTheme: theme }),
  label: customStyles.smallOrangeButton.textStyles({ appTheme: theme }),
  back: { ...Typography.boldText, fontSize: 16, lineHeight: 44, color: theme.textPrimary },
}));

/** Shown in place of a feature that this version of the app doesn't have yet. */
export const Empty = () => {
  const styles = useStyles();
  return (
    <SimpleTemplate showCartButton={false}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.title}>{texts.COMING_SOON_CAPITAL}</Text>
        <Text style={styles.text}>{texts.PAPARATING_PALANG_ANG_FEATURE_NA_ITO}</Text>
        <ZTButton
          label={appStrings.BACK_TO_HOME}
          onPress={() => navigate('Products', { screen: 'ProductHome' })}
          buttonStyles={styles.button}
          textStyles={styles.label}
        />
        <TextLink style={styles.back} accessibilityRole="button" onPress={() => goBack()}>
          {appStrings.GO_BACK_SMALL}
        </TextLink>
      </ScrollView>
    </SimpleTemplate>
  );
};
