import type { ReactNode } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { ScreenFoot } from '@/checkout/components/ScreenFoot';
import { successTexts as texts } from '@/checkout/successTexts';
import { testIds } from '@/checkout/testIds';
import { iconNames } from '@/contract/iconNames';
import { screenNames } from '@/contract/screenNames';
import { appStrings } from '@/core/appStrings';
import { Header } from '@/ui/header/Header';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Typography } from '@/ui/styles/typography';
import { OrderTemplate } from '@/ui/templates/OrderTemplate';
import { createStyles } from '@/ui/theme/createStyles';

interface SuccessFrameProps {
  /** The phone's back button does the same. */
  onClose: () => void;
  /** Under the title. */
  description?: string;
  /** The part of it that matters most, at its end. */
  emphasis?: string;
  children?: ReactNode;
  foot: ReactNode;
}

/** What stands around orders that are placed: the good news, the way out, and the next step. */
export const SuccessFrame = ({ onClose, description, emphasis, children, foot }: SuccessFrameProps) => {
  const styles = useStyles();
  useBackHandler({ onPressBack: onClose });
  return (
    <OrderTemplate showHeader={false} screenName={screenNames.OrderCompleteActivity}>
      <Header
        theme="primary"
        showBackButton
        hideMiddleSection
        iconName={iconNames.CLOSE}
        iconText={appStrings.CLOSE}
        onPressBack={onClose}
        screenName={screenNames.OrderCompleteActivity}
        headerID={testIds.ORDER_SUCCESS_SCREEN.PREFIX}
      />
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <View style={styles.news}>
          <ZTIcons icon={illustrationNames.DELIVERED} />
          <Text style={styles.title} accessibilityRole="header">
            {texts.ORDER_PLACED}
          </Text>
          {description && (
            <Text style={styles.description}>
              {description}
              {emphasis && <Text style={styles.emphasis}>{` ${emphasis}`}</Text>}
            </Text>
          )}
        </View>
        {children}
      </ScrollView>
      <ScreenFoot>{foot}</ScreenFoot>
    </OrderTemplate>
  );
};

const useStyles = createStyles((theme) => ({
  page: { flex: 1 },
  content: { gap: 8, paddingHorizontal: 14, paddingBottom: 16 },
  news: { alignItems: 'center', paddingBottom: 12 },
  title: { ...Typography.boldText, marginTop: 16, fontSize: 24, lineHeight: 34, color: theme.textHigh },
  description: {
    ...Typography.regularText,
    fontSize: 15,
    lineHeight: 24,
    textAlign: 'center',
    color: theme.textMid,
  },
  emphasis: { ...Typography.boldText, fontSize: 15, color: theme.textHigh },
}));
