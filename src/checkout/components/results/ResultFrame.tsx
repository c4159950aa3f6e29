import type { ReactNode } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { ScreenFoot } from '@/checkout/components/ScreenFoot';
import { Header } from '@/ui/header/Header';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Typography } from '@/ui/styles/typography';
import { OrderTemplate } from '@/ui/templates/OrderTemplate';
import { createStyles } from '@/ui/theme/createStyles';

interface ResultFrameProps {
  screenName: string;
  /** The phone's back button does the same. */
  onPressBack: () => void;
  /** The header's button, where it isn't "back". */
  backIcon?: { iconName: string; iconText: string };
  /** A value of `illustrationNames`. */
  image: string;
  title: string;
  description?: string;
  /** What matters most of the description, at its end. */
  emphasis?: string;
  children?: ReactNode;
  /** The ways on. */
  foot: ReactNode;
  testID: string;
}

/** How something ended: what happened in a few words, more of it below, and the ways on in sight. */
export const ResultFrame = ({
  screenName,
  onPressBack,
  backIcon,
  image,
  title,
  description,
  emphasis,
  children,
  foot,
  testID,
}: ResultFrameProps) => {
  const styles = useStyles();
  useBackHandler({ onPressBack });
  return (
    <OrderTemplate showHeader={false} screenName={screenName}>
      <Header
        {...backIcon}
        theme="primary"
        showBackButton
        hideMiddleSection
        onPressBack={onPressBack}
        screenName={screenName}
        headerID={testID}
      />
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <View style={styles.news}>
          <ZTIcons icon={image} />
          <Text style={styles.title} accessibilityRole="header">
            {title}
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
  title: {
    ...Typography.boldText,
    marginTop: 16,
    fontSize: 24,
    lineHeight: 34,
    textAlign: 'center',
    color: theme.textHigh,
  },
  description: {
    ...Typography.regularText,
    maxWidth: 300,
    fontSize: 15,
    lineHeight: 24,
    textAlign: 'center',
    color: theme.textMid,
  },
  emphasis: { ...Typography.boldText, fontSize: 15, color: theme.textHigh },
}));
