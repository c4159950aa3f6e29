import { Text, View } from 'react-native';
import { HorizontalProductListItem } from '@/catalog/components/lists/HorizontalProductListItem';
import { HorizontalViewMoreCarousel, layoutOfCards } from '@/catalog/components/lists/HorizontalViewMoreCarousel';
import { carouselCardWidth } from '@/catalog/components/pieces/ZTProductCarouselCard';
import { useRecommendedProducts } from '@/catalog/requests/useRecommendedProducts';
import { recommendationCarousels } from '@/catalog/rules/recommendations/display';
import { ATTRIBUTE } from '@/catalog/rules/recommendations/rows';
import { screenNames } from '@/contract/names/screenNames';
import type { ProductRecord } from '@/contract/records/product';
import { ZTRectContentLoader } from '@/ui/loaders/ZTRectContentLoader';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const { QuantitySelectionActivity } = screenNames;
const { title, initialNumToRender, carouselName, viewMoreLabel } = recommendationCarousels.product;
const getItemLayout = layoutOfCards(carouselCardWidth);
const viewPortParams = {
  name_of_carousel: carouselName,
  screenName: QuantitySelectionActivity,
  current_screen_name: QuantitySelectionActivity,
};

export const RecommendedCarouselSkeleton = ({ recommendationAttribute }: { recommendationAttribute: string }) => {
  const styles = useStyles();
  const { title = '' } =
    (recommendationCarousels as Readonly<Record<string, { title: string }>>)[recommendationAttribute] ?? {};
  return (
    <View style={styles.waiting}>
      {title ? <Text style={styles.title}>{title}</Text> : null}
      <ZTRectContentLoader direction="row" itemWidth={96} itemHeight={96} borderRadius={4} />
    </View>
  );
};

const renderItem = ({ item, index }: { item: ProductRecord; index: number }) => (
  <HorizontalProductListItem
    product={item}
    index={index}
    screenName={QuantitySelectionActivity}
    isPushNavigation
    triggerClickRecoEvent
  />
);

/** Recommended products, below the product that is open. If there are none, nothing is shown. */
export const RecommendedCarousel = ({ productId }: { productId: string }) => {
  const styles = useStyles();
  const products = useRecommendedProducts(QuantitySelectionActivity);
  if (!products) return <RecommendedCarouselSkeleton recommendationAttribute={ATTRIBUTE.product} />;
  if (!products.length) return null;
  return (
    <View style={styles.block}>
      <HorizontalViewMoreCarousel
        data={products.filter(({ id }) => id !== productId)}
        renderItem={renderItem}
        getItemLayout={getItemLayout}
        title={title}
        viewMoreLabel={viewMoreLabel}
        numToRender={initialNumToRender}
        viewPortParams={viewPortParams}
        triggerViewRecoEvent
      />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  block: { paddingVertical: 14, backgroundColor: theme.surface },
  waiting: { gap: 8, padding: 14, backgroundColor: theme.surface },
  title: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
}));
