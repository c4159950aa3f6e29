import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { click_card } from '@/analytics/events/popups';
import { clickRecommendedProduct, viewRecommendedProducts } from '@/analytics/events/promotions';
import { getCurrentTime, useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { navigateToMerchantHome } from '@/catalog/components/merchants/openMerchants';
import { SeeMoreTile } from '@/catalog/components/pieces/SeeMoreTile';
import { carouselCardHeight, ZTProductCarouselCard } from '@/catalog/components/pieces/ZTProductCarouselCard';
import { getVariants } from '@/catalog/rules/cardState';
import { cardNames, sections } from '@/contract/names/analyticsNames';
import type { ProductRecord } from '@/contract/records/product';
import { appStrings } from '@/core/appStrings';
import { read } from '@/core/state/store';
import { isEmpty } from '@/core/values/isEmpty';
import { RECO_PROMO } from '@/goods/rules/cart/lines/uptrade';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { afterPaint, untilIdle } from '@/platform/device/idle';
import { fetchedAfterPaint } from '@/ui/components/afterFirstPaint';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { createStyles } from '@/ui/theme/createStyles';
import { BuySectionTop } from './BuySectionTop';
import { useBuyProducts } from './useBuyProducts';

interface BuySectionProps {
  screenName: string;
  /** Called with true while the first products are loading, and with false after that. */
  setLoading: (isLoading: boolean) => void;
}

const ProductQuickAdd = fetchedAfterPaint(
  async () => (await import('@/catalog/components/card/ProductQuickAdd')).ProductQuickAdd,
);
const { recommendations, defaultProductList } = ttiComponentNames.MERCHANT_SELECTION;

/** The number of cards that fit next to each other. */
const inSight = 3;
const nothing = { isAlreadyInCart: false };

/** Products on the home screen. The owner can put them into the cart without opening another screen. */
export const BuySection = ({ screenName, setLoading }: BuySectionProps) => {
  const styles = useStyles();
  const { products, recommendationId, status, reload } = useBuyProducts(screenName);
  const [pressed, setPressed] = useState<{ product?: ProductRecord; isAlreadyInCart: boolean }>(nothing);
  const [isWhole, setWhole] = useState(false);
  const drawWhole = () => setWhole(true);
  const hasProducts = products.length > 0;
  // Cards that aren't visible yet are drawn later. On a slow connection, their pictures would delay the visible cards.
  useEffect(() => {
    if (hasProducts) afterPaint(() => untilIdle().then(drawWhole));
  }, [hasProducts]);
  const isWaiting = !products.length && status === 'loading';
  useLayoutEffect(() => {
    setLoading(isWaiting);
  }, [isWaiting]);
  const [startTime] = useState(getCurrentTime);
  useViewComponentTTI({
    predicate: products.length > 0,
    isDoneTTI: useRef(false),
    startTime,
    screenName,
    componentName: recommendationId ? recommendations : defaultProductList,
  });
  useEffect(() => {
    if (!recommendationId) return;
    const slots = { recommendation_id: recommendationId, number_of_slots_displayed: products.length };
    viewRecommendedProducts({ parameters: { current_screen_name: screenName, ...slots } });
  }, [recommendationId]);

  const open = (product: ProductRecord, index: number) => {
    const { id, mother_product_id = '', display_name, price, promoData } = product;
    clickRecommendedProduct({
      parameters: {
        current_screen_name: screenName,
        recommendation_id: recommendationId,
        product_id: id,
        promotion: isEmpty(promoData) ? '' : RECO_PROMO,
        index,
        mother_product_id,
      },
    });
    click_card({
      parameters: {
        card_name: cardNames.FMCG,
        current_screen_name: screenName,
        section: sections.BUY,
        index,
        item_name: display_name,
        item_id: mother_product_id,
        item_amount: price,
      },
    });
    const cart = read(myCartSlice.selectors.objProductList);
    setPressed({ product, isAlreadyInCart: getVariants(product).some((pack) => cart[pack.id]) });
  };
  // While the products load, the parent component shows a placeholder.
  if (isWaiting) return null;
  return (
    <View style={styles.section}>
      <BuySectionTop screenName={screenName} />
      {products.length || status === 'loaded' ? (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.cards}
          onTouchStart={drawWhole}
        >
          {(isWhole ? products : products.slice(0, inSight)).map((product, index) => (
            <ZTProductCarouselCard
              key={product.id}
              product={product}
              index={index}
              onPress={() => open(product, index)}
              productID={`home-product-${product.id}`}
            />
          ))}
          <SeeMoreTile onPress={() => navigateToMerchantHome({})} />
        </ScrollView>
      ) : (
        <LoadFailed isSmall text={appStrings.PRODUCTS_NOT_LOADED} onTryAgain={reload} />
      )}
      <ProductQuickAdd {...pressed} screenName={screenName} onDone={() => setPressed(nothing)} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  section: { paddingBottom: 12, backgroundColor: theme.surface },
  // Reserves room for coins below the prices. Otherwise the row would grow when a card with coins appears.
  cards: { gap: 8, minHeight: carouselCardHeight, marginTop: 8, paddingHorizontal: 14 },
}));
