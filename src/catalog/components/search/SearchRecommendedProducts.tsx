import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useClickRecommendedProductInSearch } from '@/analytics/events/browsing';
import { view_carousel } from '@/analytics/events/carousels';
import { HorizontalProductListItem } from '@/catalog/components/lists/HorizontalProductListItem';
import { useRecommendedProducts } from '@/catalog/requests/useRecommendedProducts';
import { texts } from '@/catalog/texts';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ProductRecord } from '@/contract/records/product';
import { activeMerchantSlice } from '@/goods/state/activeMerchantSlice';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import { InViewport } from '@/ui/viewport/InViewport';
import { SugguestionHeader } from './SugguestionHeader';

const screenName = screenNames.SearchBrandCategoryActivity;

const SearchRecommendedList = ({ products }: { products: readonly ProductRecord[] }) => {
  const { runEventClickRecommendedProductInSearch } = useClickRecommendedProductInSearch();
  return (
    <ZTFlatList
      horizontal
      data={products}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => (
        <HorizontalProductListItem
          product={item}
          index={index}
          runEventClickRecommendedProductInSearch={runEventClickRecommendedProductInSearch}
          screenName={screenName}
        />
      )}
      initialNumToRender={3}
      showsHorizontalScrollIndicator={false}
      style={styles.edgeToEdge}
      contentContainerStyle={styles.row}
    />
  );
};

export const SearchRecommendedProducts = () => {
  const merchantId = useSelector(activeMerchantSlice.selectors.merchant).id;
  const products = useRecommendedProducts(screenName);
  const { runEventViewCarousel } = view_carousel();
  if (!products?.length) return null;
  const enter = () =>
    runEventViewCarousel({
      merchant_id: merchantId,
      name_of_carousel: CarouselNames.SEARCH_RECOMMENDED_PRODUCTS,
      current_screen_name: screenName,
    });
  return (
    <InViewport onEnter={enter}>
      <View>
        <SugguestionHeader title={texts.RECOMMENDED_PRODUCTS} />
        <SearchRecommendedList products={products} />
      </View>
    </InViewport>
  );
};

const styles = {
  edgeToEdge: { marginHorizontal: -14 },
  row: { gap: 8, paddingHorizontal: 14, paddingVertical: 4 },
} as const;
