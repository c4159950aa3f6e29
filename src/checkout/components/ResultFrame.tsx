import type { ReactNode } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { appStrings } from '@/core/appStrings';
import { useToldAsEarlier } from '@/services/payments/useToldAsEarlier';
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
  /** Which end it is, in events. */
  category?: string;
  /** What the event of the view has besides. */
  otherViewScreenParams?: object;
  /** The phone's back button does the same. */
  onPressBack: () => void;
  /** The header's button, where it isn't "back". */
  backIcon?: { iconName: string };
  /** A value of `illustrationNames`. */
  image: string;
  title: string;
  description?: string;
  /** What matters most of the description, at its end. */
  emphasis?: string;
  /** It is the end of a payment from before: this time nothing was sent. */
  isEarlier?: boolean;
  /** Who wants another one can start again. */
  isRepeatable?: boolean;
  /** It was sent besides one just like it. */
  isAnother?: boolean;
  /** Of the payment. */
  reference?: string;
  children?: ReactNode;
  /** The ways on. */
  foot: ReactNode;
  testID: string;
}

/** How something ended: what happened in a few words, more of it below, and the ways on in sight. */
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
  isRepeatable = false,
  isAnother = false,
  reference,
  children,
  foot,
  testID,
}: ResultFrameProps) => {
  const styles = useStyles();
  useBackHandler({ onPressBack });
  useToldAsEarlier(isRepeatable && reference);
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
        <ScrollView style={styles.page} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
          <View style={styles.news}>
            <PageHeading picture={<ZTIcons icon={image} />} title={title} text={description} emphasis={emphasis} />
          </View>
          {(isEarlier || isAnother) && (
            <Text style={styles.earlier}>
              {isEarlier ? appStrings.IS_EARLIER(isRepeatable) : appStrings.IS_ANOTHER}
            </Text>
          )}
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
