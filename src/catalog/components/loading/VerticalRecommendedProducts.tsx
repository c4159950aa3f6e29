import { useMemo, useState } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { screenHistory } from '@/analytics/screenHistory';
import { KorvelSuggestedItem } from '@/catalog/components/recommended/KorvelSuggestedItem';
import { loadProducts } from '@/catalog/requests/loadProducts';
import { getRecommendedProducts } from '@/catalog/rules/recommendations/products';
import {
  ATTRIBUTE,
  getNewestRecommendation,
  getRecommendedIds,
  SCREEN_NAMES,
} from '@/catalog/rules/recommendations/rows';
import { texts } from '@/catalog/shelfTexts';
import { recommendationsSlice } from '@/catalog/state/recommendationsSlice';
import { RecommendationsSource } from '@/contract/catalog';
import { useScreenReturn } from '@/core/screenFocus';
import { envConfig } from '@/core/settings/envConfig';
import { read } from '@/core/state/store';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/goods/rules/productConstants';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { productsSlice } from '@/goods/state/productsSlice';
import { useLoad } from '@/services/requests/useLoad';
import { cardEdge } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { InViewport } from '@/ui/viewport/InViewport';
import { handleViewCustomList } from './handleViewCustomList';

interface VerticalRecommendedProductsProps {
  merchantId?: string;
  /** One of `RecommendationsSource`. */
  source?: string;
}

const cartEntries = myCartSlice.selectors.objProductList;

/** Other products of a supplier that the store may want. Products that are in the cart already are left out. */
export const VerticalRecommendedProducts = ({ merchantId = '', source = '' }: VerticalRecommendedProductsProps) => {
  const styles = useStyles();
  const recommendations = useSelector(recommendationsSlice.selectors.recommendations);
  const isOfCart = source === RecommendationsSource.ORDER_HOME;
  const wanted = useMemo(
    () =>
      getRecommendedIds(
        getNewestRecommendation(recommendations, {
          recommendationAttribute: ATTRIBUTE.product,
          targetAttribute: isOfCart ? ATTRIBUTE.screenName : ATTRIBUTE.merchant,
          targetValue: isOfCart ? SCREEN_NAMES.mykart : merchantId,
        }),
      ),
    [recommendations, isOfCart, merchantId],
  );
  const input = GET_PRODUCTS_INPUT_PARAMS.PRODUCT_TEMPLATE_ID;
  // Show the products only when all of them have loaded. A product that comes later would move the others.
  const isAsked = source !== '' && wanted.length > 0;
  const { status } = useLoad(
    () => loadProducts({ input, wanted, canBeStored: true, variables: { merchantId } }),
    isAsked && `${merchantId} ${wanted}`,
  );
  const storedProducts = useSelector(productsSlice.selectors.products);
  // Keep the tiles in their places until the owner leaves the screen. Otherwise, a tap on one would move the next tile
  // under the finger.
  const [cart, setCart] = useState(() => read(cartEntries));
  useScreenReturn(() => setCart(read(cartEntries)));
  const products = useMemo(() => {
    const inCart = new Set(
      Object.values(cart)
        .filter(({ productInfo }) => productInfo.merchant_id === merchantId)
        .map(({ productInfo }) => String(productInfo.product_template_id)),
    );
    const recommendedIds = wanted.filter((id) => !inCart.has(id));
    return getRecommendedProducts({ storedProducts, recommendedIds, merchantId });
  }, [cart, storedProducts, wanted, merchantId]);
  if (!isAsked || status === 'loading' || !products.length) return null;

  const tellShown = () =>
    handleViewCustomList({
      merchantId: envConfig.ZT_DEFAULT_MERCHANT_ID,
      params: { customListName: 'Vertical_Korvel_list', screenName: screenHistory().currentScreen },
    });
  return (
    <InViewport style={styles.section} onEnter={tellShown}>
      <Text style={styles.title} numberOfLines={1} adjustsFontSizeToFit accessibilityRole="header">
        {texts.RECOMMENDED_FOR_YOU}
      </Text>
      <View style={styles.columns}>
        {products.map((product, index) => (
          <KorvelSuggestedItem key={product.id} item={product} index={index} />
        ))}
      </View>
    </InViewport>
  );
};

const useStyles = createStyles((theme) => ({
  section: {
    ...cardEdge(theme),
    gap: 8,
    padding: 13,
    paddingBottom: 0,
    backgroundColor: theme.sectionHeaderBackground,
  },
  title: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  columns: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
}));
