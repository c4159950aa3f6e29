import { useMemo } from 'react';
import { ScrollView, Text } from 'react-native';
import { useSelector } from 'react-redux';
import { view_carousel } from '@/analytics/events/carousels';
import { activeMerchant } from '@/analytics/screenHistory';
import { SeeMoreTile } from '@/catalog/components/pieces/SeeMoreTile';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ProductRecord } from '@/contract/records/product';
import { getProductsByIds } from '@/goods/rules/products/getProductsByIds';
import { productsSlice } from '@/goods/state/productsSlice';
import { texts } from '@/home/texts';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { InViewport } from '@/ui/viewport/InViewport';
import { ProductCarouselItem } from './ProductCarouselItem';

interface ProductsCarouselProps {
  products?: readonly ProductRecord[];
  /** If `products` is empty, the carousel shows the stored products that have these `product_template_id`s. */
  productIds?: readonly string[];
  limit?: number;
  showSeeMore?: boolean;
  onPressSeeMore?: () => void;
  carouselName?: string;
  screenName?: string;
}

const none: readonly never[] = [];

/** The first products of a list, and a tile that opens the whole list. */
export const ProductsCarousel = ({
  products = none,
  productIds = none,
  limit = 5,
  showSeeMore = true,
  onPressSeeMore,
  carouselName = CarouselNames.CUSTOM_LIST_PRODUCTS_CAROUSEL,
  screenName = screenNames.MerchantSelection,
}: ProductsCarouselProps) => {
  const styles = useStyles();
  const storedProducts = useSelector(productsSlice.selectors.products);
  const list = useMemo(
    () => (products.length ? products : getProductsByIds({ storedProducts, productIds })),
    [products, productIds, storedProducts],
  );
  const { runEventViewCarousel } = view_carousel();
  if (!list.length) return null;
  const enter = () =>
    runEventViewCarousel({
      merchant_id: activeMerchant().id,
      name_of_carousel: carouselName,
      current_screen_name: screenName,
      ids: list.map(({ mother_product_id = '' }) => mother_product_id).join(),
    });
  return (
    <InViewport onEnter={enter} style={styles.section}>
      <Text style={styles.title} numberOfLines={1} accessibilityRole="header">
        {texts.BEST_SELLERS}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {list
          .filter(({ isTotalOutOfStock }) => !isTotalOutOfStock)
          .slice(0, limit)
          .map((product, index) => (
            <ProductCarouselItem
              key={product.id}
              product={product}
              index={index}
              carouselName={carouselName}
              isPushNavigation
              screenName={screenName}
            />
          ))}
        {showSeeMore && list.length > limit && <SeeMoreTile onPress={onPressSeeMore} />}
      </ScrollView>
    </InViewport>
  );
};

const useStyles = createStyles((theme) => ({
  section: { paddingTop: 16, paddingBottom: 12, backgroundColor: theme.surface },
  title: { ...Typography.boldText, ...TextSize.lead, marginHorizontal: 14, color: theme.textHigh },
  cards: { gap: 8, marginTop: 8, paddingHorizontal: 14 },
}));
