import type { ReactNode, Ref } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { appStrings } from '@/core/appStrings';
import { useResultInFront } from '@/services/payments/useResultInFront';
import { PageHeading } from '@/ui/components/PageHeading';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { Header } from '@/ui/header/Header';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { TextSize, Typography } from '@/ui/styles/typography';
import { OrderTemplate } from '@/ui/templates/OrderTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { ViewportTracker } from '@/ui/viewport/ViewportTracker';

interface ResultFrameProps {
  screenName: string;
  /** The kind of result, for events. */
  category?: string;
  /** More parameters for the event that reports that this screen was opened. */
  otherViewScreenParams?: object;
  /** Runs for the header's button and for the phone's back button. */
  onPressBack: () => void;
  /** The icon of the header's button, if it isn't the back arrow. */
  backIcon?: { iconName: string };
  /** A value of `illustrationNames`. */
  image: string;
  title: string;
  description?: string;
  /** The most important part of the description, shown at its end. */
  emphasis?: string;
  /** True if this is the result of an earlier payment. Nothing was sent this time. */
  isEarlier?: boolean;
  /** The payment's reference. The phone remembers the payment until the owner has read this screen. */
  reference?: string;
  /** Gets the scrolling part of the screen. */
  page?: Ref<ScrollView>;
  children?: ReactNode;
  /** The buttons for the next steps. */
  foot: ReactNode;
  testID: string;
}

/** Shows a result: what happened at the top, details below, and the next steps always visible at the bottom. */
export const ResultFrame = ({
  screenName,
  category,
  otherViewScreenParams,
  onPressBack,
  backIcon,
  image,
  title,
  description,
  emphasis,
  isEarlier = false,
  reference,
  page,
  children,
  foot,
  testID,
}: ResultFrameProps) => {
  const styles = useStyles();
  useBackHandler({ onPressBack });
  useResultInFront(reference);
  return (
    <OrderTemplate
      showHeader={false}
      screenName={screenName}
      current_screen_category={category}
      otherViewScreenParams={otherViewScreenParams}
    >
      <Header
        {...backIcon}
        theme="primary"
        showBackButton
        hideMiddleSection
        onPressBack={onPressBack}
        screenName={screenName}
        headerID={testID}
      />
      <ViewportTracker>
        <ScrollView
          ref={page}
          style={styles.page}
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
        >
          <View style={styles.news}>
            <PageHeading picture={<ZTIcons icon={image} />} title={title} text={description} emphasis={emphasis} />
          </View>
          {isEarlier && <Text style={styles.earlier}>{appStrings.IS_EARLIER}</Text>}
          {children}
        </ScrollView>
      </ViewportTracker>
      <ScreenFoot>{foot}</ScreenFoot>
    </OrderTemplate>
  );
};

const useStyles = createStyles((theme) => ({
  page: { flex: 1 },
  content: { gap: 8, paddingHorizontal: 14, paddingBottom: 16 },
  news: { paddingBottom: 12 },
  earlier: {
    ...Typography.regularText,
    ...TextSize.text,
    padding: 12,
    borderRadius: 12,
    backgroundColor: theme.warningBG,
    color: theme.warningText,
  },
}));
