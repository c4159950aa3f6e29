import { useLayoutEffect, useMemo, useRef, useState } from 'react';
import { ScrollView, Text, TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';
import { isActive } from '@/account/rules/storeStatus';
import { storeServiceStatusesSlice } from '@/account/state/storeServiceStatusesSlice';
import { click_card } from '@/analytics/events/popups';
import { getCurrentTime, useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { navigateToBuyLandingPage } from '@/catalog/components/merchants/openMerchants';
import { ZTProductCarouselCard } from '@/catalog/components/pieces/ZTProductCarouselCard';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/catalog/rules/productConstants';
import { findStored } from '@/catalog/rules/storedProducts';
import { productsSlice } from '@/catalog/state/productsSlice';
import { cardNames, sections } from '@/contract/analyticsNames';
import { defaultProducts } from '@/contract/catalog';
import { iconNames } from '@/contract/iconNames';
import type { ProductRecord } from '@/contract/records/product';
import { appStrings } from '@/core/appStrings';
import { productRefreshEvents, useAppEventListener } from '@/core/events';
import { navigate } from '@/core/navigation';
import { afterPaint } from '@/platform/idle';
import { useLoad } from '@/services/requests/useLoad';
import { useIsPainted } from '@/ui/components/afterFirstPaint';
import { LoadFailed } from '@/ui/components/LoadFailed';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface BuySectionProps {
  screenName: string;
  /** Hears whether there is something to see. */
  setLoading: (isLoading: boolean) => void;
}

const { MOTHER_PRODUCT_ID } = GET_PRODUCTS_INPUT_PARAMS;
/** So many fit beside each other. */
const inSight = 3;

/** Asks for the products afresh, though those of the last time are shown meanwhile. */
const load = async (wanted: readonly string[]) => {
  await new Promise<void>(afterPaint);
  const { loadProducts } = await import('@/catalog/requests/loadProducts');
  await loadProducts({ input: MOTHER_PRODUCT_ID, wanted });
};

/** Goods that most stores order, on the home. */
export const BuySection = ({ screenName, setLoading }: BuySectionProps) => {
  const styles = useStyles();
  const { ORDERS } = useSelector(storeServiceStatusesSlice.selectors.storeServiceStatuses);
  const ids = defaultProducts[isActive(ORDERS) ? 'short' : 'long'];
  const { status, reload } = useLoad(() => load(ids), ids.join());
  useAppEventListener({ eventName: productRefreshEvents.onRefreshProducts, callBack: reload });
  const stored = useSelector(productsSlice.selectors.products);
  const products = useMemo(
    () => findStored(stored, ids, MOTHER_PRODUCT_ID).filter(({ isTotalOutOfStock }) => !isTotalOutOfStock),
    [stored, ids],
  );
  const isPainted = useIsPainted();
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
    componentName: ttiComponentNames.MERCHANT_SELECTION.defaultProductList,
  });

  const open = (product: ProductRecord, index?: number) => {
    click_card({
      parameters: {
        card_name: cardNames.FMCG,
        current_screen_name: screenName,
        section: sections.BUY,
        index,
        item_name: product.display_name,
        item_id: product.mother_product_id,
        item_amount: product.price,
      },
    });
    const { wholesaleItems = [] } = product;
    navigate('Product', { products: [product, ...wholesaleItems], ttiTimeStart: getCurrentTime() });
  };
  // Its owner keeps the place meanwhile.
  if (isWaiting) return null;
  return (
    <View style={styles.section}>
      <View style={styles.top}>
        <Text style={styles.title} numberOfLines={1} accessibilityRole="header">
          {appStrings.ORDER_VUDARUR}
        </Text>
        <TouchableOpacity
          style={styles.more}
          onPress={navigateToBuyLandingPage}
          hitSlop={10}
          accessibilityRole="button"
        >
          <Text style={styles.moreLabel}>{appStrings.VIEW_ALL}</Text>
          <FAIcon icon={iconNames.CHEVRON_RIGHT} size={16} color={styles.moreLabel.color} />
        </TouchableOpacity>
      </View>
      {products.length ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
          {(isPainted ? products : products.slice(0, inSight)).map((product, index) => (
            <ZTProductCarouselCard
              key={product.id}
              product={product}
              index={index}
              onPress={open}
              productID={`home-product-${product.id}`}
            />
          ))}
        </ScrollView>
      ) : (
        <LoadFailed isSmall text={appStrings.PRODUCTS_NOT_LOADED} onTryAgain={reload} />
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  section: { paddingTop: 8, paddingBottom: 12, backgroundColor: theme.surface },
  top: { ...Containers.rowBetweenCenter, gap: 8, marginHorizontal: 14 },
  title: { ...Typography.boldText, flexShrink: 1, fontSize: 15, lineHeight: 24, color: theme.textHigh },
  more: { ...Containers.rowStartCenter, gap: 4 },
  moreLabel: { ...Typography.semiBoldText, fontSize: 13, lineHeight: 24, color: theme.primaryBase },
  cards: { gap: 8, marginTop: 8, paddingHorizontal: 14 },
}));
