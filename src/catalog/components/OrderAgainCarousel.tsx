import { useMemo } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { view_carousel } from '@/analytics/events/carousels';
import { click_button } from '@/analytics/events/popups';
import { getOrderedBefore } from '@/catalog/requests/orderAgain';
import { ORDER_AGAIN_CUSTOM_LIST } from '@/catalog/rules/listParameters';
import { getOrderAgainProducts } from '@/catalog/rules/orderAgain';
import { orderAgainCarouselSlice } from '@/catalog/state/orderAgainCarouselSlice';
import { catalogTestIds } from '@/catalog/testIds';
import { ButtonNames } from '@/contract/names/buttonNames';
import { appStrings } from '@/core/appStrings';
import { refreshEvents, useAppEventListener } from '@/core/events';
import { navigate } from '@/core/navigation';
import { productsSlice } from '@/goods/state/productsSlice';
import { useAreDealsLoading } from '@/goods/state/useAreDealsLoading';
import { useLoad } from '@/services/requests/useLoad';
import { HeadingWithAll } from '@/ui/lists/HeadingWithAll';
import { ReservedRoom } from '@/ui/loaders/ReservedRoom';
import { scaledWithText } from '@/ui/styles/dimensions';
import { InViewport } from '@/ui/viewport/InViewport';
import { OrderItemAgainCarouselItem } from './OrderItemAgainCarouselItem';

interface OrderAgainCarouselProps {
  title: string;
  /** Shows a button that opens the whole list. */
  showViewMore?: boolean;
  /** The name of the row in events. */
  carouselName?: string;
  screenName?: string;
  /** The id of a supplier, or "all". */
  merchantId?: string;
}

const { HEADER, VIEW_MORE, SKU } = catalogTestIds.orderAgainCarousel;
const limit = 10;

/** The products that the store has ordered recently. If it hasn't ordered yet, nothing is shown. */
export const OrderAgainCarousel = ({
  title,
  showViewMore = false,
  carouselName,
  screenName,
  merchantId = 'all',
}: OrderAgainCarouselProps) => {
  const { status, reload } = useLoad(() => getOrderedBefore({ merchantId }), merchantId);
  // The app sends this event after each order. The products then load again.
  useAppEventListener({ eventName: refreshEvents.merchants, callBack: reload });
  const storedProducts = useSelector(productsSlice.selectors.products);
  const ordered = useSelector(orderAgainCarouselSlice.selectors.orderAgainCarouselProducts)[merchantId];
  const products = useMemo(
    () => getOrderAgainProducts({ storedProducts, orderAgainCarouselProducts: ordered, limit }),
    [storedProducts, ordered],
  );
  const areDealsToCome = useAreDealsLoading();
  const { runEventViewCarousel } = view_carousel();
  const hasProducts = products.length > 0;
  // After a failure, render nothing. An empty `ReservedRoom` would store the height 0 and reserve no space next time.
  if (status === 'failed' && !hasProducts) return null;
  const viewMore = () => {
    click_button({
      parameters: { 'Button Name': ButtonNames.ORDER_AGAIN_VIEW_MORE, current_screen_name: screenName },
    });
    navigate('Products', { screen: 'ProductCatalog', params: ORDER_AGAIN_CUSTOM_LIST });
  };
  const tellViewed = () =>
    runEventViewCarousel({
      name_of_carousel: carouselName,
      merchant_id: merchantId,
      ids: products.map(({ id, mother_product_id }) => mother_product_id || id),
      current_screen_name: screenName,
    });
  return (
    <ReservedRoom
      name={`order again ${screenName} ${merchantId}`}
      isLate={!hasProducts && status === 'loading'}
      mayGrow={areDealsToCome}
      usualHeight={scaledWithText(256)}
    >
      {hasProducts ? (
        <InViewport onEnter={tellViewed} style={styles.section}>
          <HeadingWithAll
            title={title}
            onViewAll={showViewMore ? viewMore : undefined}
            label={appStrings.VIEW_MORE}
            style={styles.heading}
            titleId={HEADER}
            buttonId={VIEW_MORE}
          />
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.products}>
            {products.map((product, index) => (
              <OrderItemAgainCarouselItem
                key={product.id}
                product={product}
                index={index}
                carouselName={carouselName}
                isPushNavigation
                orderAgainSkuID={`${SKU}-${index}`}
                screenName={screenName}
              />
            ))}
          </ScrollView>
        </InViewport>
      ) : null}
    </ReservedRoom>
  );
};

const styles = StyleSheet.create({
  section: { paddingVertical: 12 },
  heading: { paddingHorizontal: 14 },
  products: { gap: 8, paddingHorizontal: 14 },
});
