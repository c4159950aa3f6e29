import { useRef, useState } from 'react';
import { View } from 'react-native';
import { click_popup_button, close_popup } from '@/analytics/events/popups';
import { useScrollCarousel } from '@/analytics/viewing/scrollEvents';
import { CarouselNames, popUpNames } from '@/contract/names/analyticsNames';
import { appStrings } from '@/core/appStrings';
import { dispatch } from '@/core/state/store';
import { clearOnboardModal } from '@/orders/state/onBoardingModalSlice';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { PageDots } from '@/ui/lists/PageDots';
import { SnapCarousel, type SnapCarouselHandle } from '@/ui/lists/SnapCarousel';
import { createStyles } from '@/ui/theme/createStyles';
import { OrderStatusEducationModalItem } from './OrderStatusEducationModalItem';
import { type OrderStagePage, orderStagesEducationPages as pages } from './orderStagesEducationPages';

const popup_name = popUpNames.OrderTrackOrderStatuses;
const carousel = {
  carouselName: CarouselNames.ORDER_TRACK_STATUSES,
  merchant_id: '',
  shouldTriggerSideEffects: false,
};
const drawPage = ({ item }: { item: OrderStagePage }) => <OrderStatusEducationModalItem item={item} />;

export const OrderStagesEducationModalCarousel = ({ screenName = '' }: { screenName?: string }) => {
  const styles = useStyles();
  const [activeIndex, setActiveIndex] = useState(0);
  const width = useRef(0);
  const list = useRef<SnapCarouselHandle>(null);
  const { callbackRunScrollCarousel } = useScrollCarousel(carousel);
  const isLast = activeIndex === pages.length - 1;
  const common = { popup_name, current_screen_name: screenName };

  const rest = (index: number) => {
    callbackRunScrollCarousel({ depth: index * width.current, maxVisibleIndex: index });
    setActiveIndex(index);
  };
  const goOn = () => {
    click_popup_button({ parameters: isLast ? { ...common, popup_button_type: 'primary' } : common });
    if (isLast) return dispatch(clearOnboardModal());
    list.current?.snapToItem(activeIndex + 1);
    setActiveIndex(activeIndex + 1);
  };
  const skip = () => {
    close_popup({ parameters: { ...common, 'highest index visible': String(activeIndex) } });
    dispatch(clearOnboardModal());
  };
  return (
    <View style={styles.content}>
      <View
        style={styles.pages}
        onLayout={({ nativeEvent }) => {
          width.current = nativeEvent.layout.width;
        }}
      >
        <SnapCarousel ref={list} data={pages} renderItem={drawPage} onSnap={rest} style={styles.list} />
      </View>
      <PageDots count={pages.length} active={activeIndex} style={styles.dots} activeDotStyle={styles.active} />
      <LargeButton
        label={isLast ? appStrings.DONE : appStrings.NEXT}
        onPress={goOn}
        buttonTestID="order-stages-next-btn"
      />
      {/* Keep the space of this button when it is hidden, so that the other button doesn't move. */}
      <View style={styles.second}>
        {!isLast && <LargeButton isPlain label={appStrings.SKIP} onPress={skip} buttonTestID="order-stages-skip-btn" />}
      </View>
    </View>
  );
};

const useStyles = createStyles(() => ({
  content: { flex: 1, paddingHorizontal: 16, paddingBottom: 8 },
  pages: { flex: 1, justifyContent: 'center' },
  list: { flexGrow: 0 },
  dots: { marginVertical: 16 },
  active: { width: 12 },
  second: { height: 52 },
}));
