import { ScrollView, type StyleProp, Text, type TextStyle, TouchableOpacity, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { getOrderedBefore } from '@/catalog/requests/orderAgain';
import { ORDER_AGAIN_CUSTOM_LIST } from '@/catalog/rules/listParameters';
import { isSKUConfigOOS } from '@/catalog/rules/products/shownStock';
import { usePricedProducts } from '@/catalog/state/products/usePricedProducts';
import { catalogTestIds } from '@/catalog/testIds';
import { ButtonNames } from '@/contract/buttonNames';
import type { ProductRecord } from '@/contract/records/product';
import { appStrings } from '@/core/appStrings';
import { refreshEvents, useAppEventListener } from '@/core/events';
import { navigate } from '@/core/navigation';
import { useLoad } from '@/services/requests/useLoad';
import { ZTRectContentLoader } from '@/ui/components/ZTRectContentLoader';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { OrderItemAgainCarouselItem } from './OrderItemAgainCarouselItem';

interface OrderAgainCarouselProps {
  title: string;
  titleStyles?: StyleProp<TextStyle>;
  /** Offers the whole list. */
  showViewMore?: boolean;
  /** How events call the row. */
  carouselName?: string;
  screenName?: string;
  /** A supplier, or "all". */
  merchantId?: string;
}

const { HEADER, VIEW_MORE, SKU } = catalogTestIds.orderAgainCarousel;
const none: readonly ProductRecord[] = [];

/** What the store has ordered of late. Nothing for a store that hasn't ordered yet. */
export const OrderAgainCarousel = ({
  title,
  titleStyles,
  showViewMore = false,
  carouselName,
  screenName,
  merchantId = 'all',
}: OrderAgainCarouselProps) => {
  const styles = useStyles();
  const { status, data = none, reload } = useLoad(() => getOrderedBefore({ merchantId }), merchantId);
  // Sent after each order, too.
  useAppEventListener({ eventName: refreshEvents.merchants, callBack: reload });
  const products = usePricedProducts(data).filter(
    (product) => !isSKUConfigOOS(product) && String(product.isTotalDelete) !== '1',
  );
  if (status !== 'loading' && !products.length) return null;
  const viewMore = () => {
    click_button({
      parameters: { 'Button Name': ButtonNames.ORDER_AGAIN_VIEW_MORE, current_screen_name: screenName },
    });
    navigate('Products', { screen: 'ProductCatalog', params: ORDER_AGAIN_CUSTOM_LIST });
  };
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Text style={[styles.title, titleStyles]} {...getID(HEADER)}>
          {title}
        </Text>
        {showViewMore ? (
          <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={viewMore} {...getID(VIEW_MORE)}>
            <Text style={styles.more}>{appStrings.VIEW_MORE}</Text>
          </TouchableOpacity>
        ) : null}
      </View>
      {products.length ? (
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
      ) : (
        <ZTRectContentLoader
          direction="row"
          itemWidth={148}
          itemHeight={200}
          borderRadius={12}
          containerStyles={styles.products}
        />
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  section: { gap: 8, paddingVertical: 12 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 14 },
  title: { ...Typography.boldText, flex: 1, fontSize: 15, lineHeight: 24, color: theme.textHigh },
  more: { ...Typography.semiBoldText, fontSize: 13, lineHeight: 18, color: theme.textPrimary },
  products: { gap: 8, paddingHorizontal: 14 },
}));
