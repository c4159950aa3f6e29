import { ScrollView, Text } from 'react-native';
import { ButtonNames } from '@/contract/names/buttonNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { cashManagerTestIds as ids } from '@/storetools/cashManagerTestIds';
import { cashManagerTexts as texts } from '@/storetools/cashManagerTexts';
import { FirstRunFrame } from '@/storetools/components/firstRun/FirstRunFrame';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** Explains what the cash manager is useful for. */
const CashManagerIntro = ({ route: { params }, navigation }: ScreenProps<'CashManagerIntro'>) => {
  const styles = useStyles();
  return (
    <FirstRunFrame
      screenName="CashManagerIntro"
      fromScreen={params.fromScreen}
      navigation={navigation}
      testID={ids.CASH_MANAGER_EDUC_PREFIX}
      buttonTestID={ids.CASH_MANAGER_EDUC_PREFIX + ids.CASH_MANAGER_EDUC_SCREEN.CONTINUE_BTN}
      buttonLabel={appStrings.CONTINUE}
      buttonName={ButtonNames.CONTINUE}
    >
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Text style={styles.title} accessibilityRole="header">
          {texts.CM_INTRO_TITLE}
        </Text>
        <Text style={[styles.title, styles.info]}>{texts.CM_INTRO_INFO}</Text>
        <ZTIcons icon={illustrationNames.MANAGING_STORE} iconStyle={styles.picture} />
      </ScrollView>
    </FirstRunFrame>
  );
};

export default CashManagerIntro;

const useStyles = createStyles((theme) => ({
  page: { flex: 1 },
  content: { flexGrow: 1, gap: 12, paddingVertical: 20, paddingHorizontal: 14 },
  title: { ...Typography.boldText, ...TextSize.page, color: theme.textHigh },
  info: { color: theme.textPrimary },
  picture: { alignSelf: 'center', width: '90%', height: 'auto', aspectRatio: 196 / 124, marginVertical: 'auto' },
}));
