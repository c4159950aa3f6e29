import { ScrollView, Text, View } from 'react-native';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { cashManagerTestIds as ids } from '@/storetools/cashManagerTestIds';
import { cashManagerTexts as texts } from '@/storetools/cashManagerTexts';
import { CashManagerGuideItem } from '@/storetools/components/firstRun/CashManagerGuideItem';
import { FirstRunFrame } from '@/storetools/components/firstRun/FirstRunFrame';
import { STEPS } from '@/storetools/rules/cashManager/firstRun';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/**
 * Explains how to use the cash manager. It opens before the first use, and later as help. As help, it has no button.
 */
const CashManagerGuide = ({ route: { params }, navigation }: ScreenProps<'CashManagerGuide'>) => {
  const styles = useStyles();
  const { fromScreen, showPrimaryCTA = true } = params;
  return (
    <FirstRunFrame
      screenName="CashManagerGuide"
      fromScreen={fromScreen}
      navigation={navigation}
      testID={ids.CASH_MANAGER_GUIDE_PREFIX}
      buttonTestID={ids.CASH_MANAGER_GUIDE_PREFIX + ids.CASH_MANAGER_GUIDE_SCREEN.CONTINUE_BTN}
      buttonLabel={appStrings.GET_STARTED}
      isButtonShown={Boolean(showPrimaryCTA)}
    >
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <View>
          <Text style={styles.title} accessibilityRole="header">
            {texts.GUIDE_TITLE1}
            <Text style={styles.stressed}>{texts.GUIDE_TITLE2}</Text>
            {texts.GUIDE_TITLE3}
          </Text>
          <Text style={styles.subtitle}>{texts.GUIDE_SUBTITLE}</Text>
        </View>
        {STEPS.map((step) => (
          <CashManagerGuideItem key={step.id} cmGuideItem={step} />
        ))}
      </ScrollView>
    </FirstRunFrame>
  );
};

export default CashManagerGuide;

const useStyles = createStyles((theme) => ({
  page: { flex: 1 },
  content: { gap: 24, paddingVertical: 12, paddingHorizontal: 14 },
  title: { ...Typography.boldText, ...TextSize.page, color: theme.textHigh },
  stressed: { color: theme.textPrimary },
  subtitle: { ...Typography.regularText, ...TextSize.text, marginTop: 4, color: theme.textMid },
}));
