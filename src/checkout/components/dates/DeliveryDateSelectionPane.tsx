import { useCallback, useEffect } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { view_delivery_dates } from '@/analytics/events/orders';
import { view_banner } from '@/analytics/events/promotions';
import { ttiComponentNames } from '@/analytics/timingNames';
import { useScrollScreen } from '@/analytics/viewing/scrollEvents';
import { dateTexts as texts } from '@/checkout/dateTexts';
import { isDeliveryPriorityFeeEnabled } from '@/checkout/rules/dates/deliveryDates';
import { testIds } from '@/checkout/testIds';
import { customBannerIds } from '@/contract/names/analyticsNames';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import type { DeliveryDate } from '@/contract/records/order';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { isAvailable } from '@/goods/rules/products/orders';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import { SkeletonLoader } from '@/ui/loaders/SkeletonLoader';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { DeliveryDateItem, type DeliveryDateOrder, type SelectDeliveryDate } from './DeliveryDateItem';

interface DeliveryDateSelectionPaneProps extends DeliveryDateOrder {
  deliveryDates?: readonly DeliveryDate[];
  /** True while the dates are loading. If there are no dates yet, empty bars are shown in their place. */
  isLoading?: boolean;
  handleOnSelectDeliveryDate?: SelectDeliveryDate;
  onPullToRefresh?: () => void;
  /** True inside a sheet, whose header already has the title. */
  isBottomSheet?: boolean;
  screenName?: string;
}

const none: readonly DeliveryDate[] = [];
const { next_day_available, no_next_day_available } = ttiComponentNames.ORDER_DELIVERY;

/** The delivery dates of a supplier. The owner chooses one of them. */
export const DeliveryDateSelectionPane = ({
  deliveryDates = none,
  isLoading = false,
  handleOnSelectDeliveryDate,
  onPullToRefresh,
  isBottomSheet = false,
  screenName = '',
  ...order
}: DeliveryDateSelectionPaneProps) => {
  const styles = useStyles();
  const { runScrollScreen } = useScrollScreen();
  const listed = order.merchantWithExistingOrder
    ? deliveryDates
    : deliveryDates.filter(({ status }) => isAvailable(status));
  const isPriorityFeeFlow = isDeliveryPriorityFeeEnabled(listed);
  const allDatesHaveExistingOrders = deliveryDates.every(({ with_existing_order }) => with_existing_order);

  useEffect(() => {
    if (!isPriorityFeeFlow) return;
    view_banner({ parameters: { current_screen_name: screenName, banner_name: customBannerIds.PREMIUM_DAY_OPTION } });
  }, [isPriorityFeeFlow, screenName]);
  useEffect(() => {
    if (!deliveryDates.length) return;
    const hasNextDay = deliveryDates.some(({ isNextDay }) => isNextDay);
    view_delivery_dates({
      parameters: {
        current_screen_name: screenName,
        state: deliveryDates.length,
        component: hasNextDay ? next_day_available : no_next_day_available,
      },
    });
  }, [deliveryDates, screenName]);

  const renderItem = ({ item, index }: { item: DeliveryDate; index: number }) => (
    <DeliveryDateItem
      {...order}
      item={item}
      handleOnSelectDeliveryDate={handleOnSelectDeliveryDate}
      allDatesHaveExistingOrders={allDatesHaveExistingOrders}
      isPriorityFeeFlow={isPriorityFeeFlow}
      testId={`${testIds.ORDER_DELIVERY_SCREEN.DELIVERY_DATE}-${index}`}
    />
  );
  const isFlexible = isFlagEnabled(featureFlagKeys.IS_FLEXIBLE_DELIVERY_DATES_ENABLED);
  const keyExtractor = useCallback(
    ({ date }: DeliveryDate, index: number) => (isFlexible ? `${date}-${index}` : date),
    [isFlexible],
  );

  return (
    <View style={styles.pane}>
      {!isBottomSheet && (
        <View style={styles.heading}>
          <Text style={styles.title} accessibilityRole="header">
            {texts.CHOOSE_YOUR_DELIVERY_DATE}
          </Text>
          <Text style={styles.subtitle}>{texts.KAILAN_MO_NAIS_IPADELIVER}</Text>
        </View>
      )}
      {isLoading && !deliveryDates.length ? (
        <DateBars />
      ) : (
        <ZTFlatList
          data={listed}
          renderItem={renderItem}
          keyExtractor={keyExtractor}
          refreshing={false}
          onRefresh={onPullToRefresh}
          onScroll={runScrollScreen}
          ListEmptyComponent={<Text style={styles.nothing}>{texts.NO_DATES}</Text>}
        />
      )}
    </View>
  );
};

const DateBars = () => {
  const styles = useStyles();
  const width = Math.min(useWindowDimensions().width, 480) - 28;
  return Array.from({ length: 5 }, (_, index) => (
    <SkeletonLoader key={index} width={width} customContainerStyles={styles.bar} />
  ));
};

const useStyles = createStyles((theme) => ({
  pane: { flex: 1 },
  heading: { paddingTop: 8, paddingBottom: 16, paddingHorizontal: 14 },
  title: { ...Typography.boldText, ...TextSize.page, color: theme.textHigh },
  subtitle: { ...Typography.regularText, ...TextSize.text, color: theme.textMid },
  nothing: { ...Typography.regularText, ...TextSize.lead, padding: 24, textAlign: 'center', color: theme.textMid },
  bar: { height: 60, marginBottom: 8, marginHorizontal: 14, borderRadius: 12 },
}));
