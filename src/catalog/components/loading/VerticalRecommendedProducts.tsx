import { useMemo, useState } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { screenHistory } from '@/analytics/screenHistory';
import { onAddToCart } from '@/cart/components/adding/onAddToCart';
import { myCartSlice } from '@/cart/state/myCartSlice';
import { AddButton } from '@/catalog/components/pieces/AddButton';
import { ImageThumbnail } from '@/catalog/components/pieces/ImageThumbnail';
import { SKUDetailsView } from '@/catalog/components/pieces/SKUDetailsView';
import { loadProducts } from '@/catalog/requests/loadProducts';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/catalog/rules/productConstants';
import { getRecommendedProducts } from '@/catalog/rules/recommendations/products';
import {
  ATTRIBUTE,
  getNewestRecommendation,
  getRecommendedIds,
  SCREEN_NAMES,
} from '@/catalog/rules/recommendations/rows';
import { texts } from '@/catalog/shelfTexts';
import { productsSlice } from '@/catalog/state/productsSlice';
import { recommendationsSlice } from '@/catalog/state/recommendationsSlice';
import { RecommendationsSource } from '@/contract/catalog';
import type { ProductRecord } from '@/contract/records/product';
import { envConfig } from '@/core/settings/envConfig';
import { toNumber } from '@/core/values/numbers';
import { useLoad } from '@/services/requests/useLoad';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { InViewport } from '@/ui/viewport/InViewport';
import { isPromoProduct } from '@/vouchers/rules/promoProducts';
import { handleViewCustomList } from './handleViewCustomList';

interface VerticalRecommendedProductsProps {
  merchantId?: string;
  /** One of `RecommendationsSource`. */
  source?: string;
}

const SuggestedProduct = ({ product }: { product: ProductRecord }) => {
  const styles = useStyles();
  const [isAdding, setIsAdding] = useState(false);
  const add = () =>
    onAddToCart({ product: { ...product, quantity: Math.max(1, toNumber(product.min_qty)) }, setIsAdding });
  return (
    <View style={styles.card}>
      <View style={styles.product}>
        <ImageThumbnail
          type="products"
          section="horizontal_list"
          image={product.image}
          brand_image={product.brand_image}
          customStyles={styles.picture}
        />
        <SKUDetailsView product={product} isPromoProduct={isPromoProduct(product)} />
      </View>
      <AddButton onPress={add} isAdding={isAdding} />
    </View>
  );
};

/** What else a supplier sells that the store may want, without what is in its cart already. */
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
  // They are stored once they are there.
  useLoad(
    () => loadProducts({ input, wanted, canBeStored: true, variables: { merchantId } }),
    source !== '' && wanted.length > 0 && `${merchantId} ${wanted}`,
  );
  const storedProducts = useSelector(productsSlice.selectors.products);
  const cart = useSelector(myCartSlice.selectors.objProductList);
  const products = useMemo(() => {
    const inCart = new Set(
      Object.values(cart)
        .filter(({ productInfo }) => productInfo.merchant_id === merchantId)
        .map(({ productInfo }) => String(productInfo.product_template_id)),
    );
    const recommendedIds = wanted.filter((id) => !inCart.has(id));
    return getRecommendedProducts({ storedProducts, recommendedIds, merchantId });
  }, [cart, storedProducts, wanted, merchantId]);
  if (!source || !products.length) return null;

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
        {products.map((product) => (
          <SuggestedProduct key={product.id} product={product} />
        ))}
      </View>
    </InViewport>
  );
};

const useStyles = createStyles((theme) => ({
  section: {
    gap: 8,
    paddingTop: 16,
    paddingHorizontal: 14,
    paddingBottom: 14,
    backgroundColor: theme.sectionHeaderBackground,
  },
  title: { ...Typography.boldText, fontSize: 15, lineHeight: 24, color: theme.textHigh },
  columns: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 8 },
  card: {
    justifyContent: 'space-between',
    width: '48.5%',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: theme.borderTertiary,
    backgroundColor: theme.surface,
  },
  product: { gap: 8, padding: 12 },
  picture: { alignSelf: 'center', width: 96, height: 96 },
}));
