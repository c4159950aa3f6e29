import { useEffect, useMemo } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { view_carousel } from '@/analytics/events/carousels';
import { click_button } from '@/analytics/events/popups';
import { setTTIStartTime } from '@/analytics/timing';
import { FlashSaleTimer } from '@/catalog/components/FlashSaleTimer';
import { SeeMoreTile } from '@/catalog/components/pieces/SeeMoreTile';
import type { PromoProducts } from '@/catalog/rules/suggestionBlocks';
import { getNavigationParamsForPromoItemsBlock } from '@/catalog/rules/suggestionBlocks';
import { suggestionProductBlockSlice } from '@/catalog/state/suggestionProductBlockSlice';
import { CustomList } from '@/contract/catalog';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ProductRecord } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { navigate } from '@/core/navigation';
import { getFlashSaleTimerEndTime, getNonFlashSalePromoProducts } from '@/goods/rules/deals/flashSales';
import { isLive } from '@/goods/rules/deals/isLive';
import { getSevenAmVouchers } from '@/goods/rules/deals/morningDeals';
import { isPromoProduct } from '@/goods/rules/deals/promoProducts';
import { productsSlice } from '@/goods/state/productsSlice';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { testIdSuffixes as testIds } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { InViewport } from '@/ui/viewport/InViewport';
import { useSevenAMDeals } from '@/vouchers/components/useSevenAMDeals';
import { FlashSaleProduct } from './FlashSaleProduct';

/**
 * Returns the products on flash sale. If there are none and `isFromProductBlock` is true, it returns the products on
 * other promotions. If `isOnSale` is true, it always returns the products on other promotions.
 */
export const useSuggestionBlockPromoProducts = ({
  isOnSale = false,
  isFromProductBlock = false,
} = {}): PromoProducts => {
  const { products, isSevenAmDeals } = useSevenAMDeals();
  const stored = useSelector(productsSlice.selectors.products);
  const isLonger = isOnSale || (isFromProductBlock && !products.length);
  const onSale = useMemo(() => (isLonger ? getNonFlashSalePromoProducts(stored) : []), [isLonger, stored]);
  return { products: isLonger ? onSale : products, isOnSale: isLonger, isSevenAmDeals: !isLonger && isSevenAmDeals };
};

interface SuggestionPromoItemsBlockProps {
  screenName: string;
  /** If true, the block shows products on other promotions when there is no flash sale. */
  isFromProductBlock?: boolean;
  /** Called with true if the products are early-morning deals. */
  setIsSevenAmDealsVisible?: (isVisible: boolean) => void;
}

type Item = ProductRecord | VoucherRecord;

const isVoucher = (item: Item): item is VoucherRecord => 'rule_type' in item;

const limit = 10;
const reported = 6;

/** The product itself if it is on promotion, or else its first pack that is on promotion. */
const promotedPack = (product: ProductRecord) => [product, ...(product.wholesaleItems ?? [])].find(isPromoProduct);

/** Products on flash sale, or on other promotions. */
export const SuggestionPromoItemsBlock = ({
  screenName,
  isFromProductBlock = false,
  setIsSevenAmDealsVisible,
}: SuggestionPromoItemsBlockProps) => {
  const styles = useStyles();
  const offered = useSuggestionBlockPromoProducts({ isFromProductBlock });
  const { products, isOnSale, isSevenAmDeals } = offered;
  const block = useSelector(suggestionProductBlockSlice.selectors.productBlock);
  const skuAndTocVouchers = useSelector(vouchersSlice.selectors.skuAndTocVouchers);
  const crpVouchers = useSelector(vouchersSlice.selectors.crpVouchers);
  const { runEventViewCarousel } = view_carousel();
  const items = useMemo((): readonly Item[] => {
    const vouchers = isSevenAmDeals ? getSevenAmVouchers(skuAndTocVouchers, crpVouchers) : [];
    return [...products.filter(promotedPack), ...vouchers.filter((voucher) => isLive(voucher))].slice(0, limit);
  }, [products, isSevenAmDeals, skuAndTocVouchers, crpVouchers]);
  useEffect(() => setIsSevenAmDealsVisible?.(isSevenAmDeals), [isSevenAmDeals, setIsSevenAmDealsVisible]);
  if (!items.length) return null;

  const enter = () => {
    const promotions = items.map((item) => (isVoucher(item) ? item.promotion_id : item.promoData?.promotion_id));
    runEventViewCarousel({
      name_of_carousel: isOnSale
        ? CarouselNames.SUGGESTION_PRODUCT_BLOCK.PROMO_ITEMS_CAROUSEL
        : CarouselNames.FLASH_SALE,
      ids: items.slice(0, reported).map((item) => (!isVoucher(item) && item.mother_product_id) || item.id),
      restParams: {
        promo_id: [...new Set(promotions)].filter(Boolean).slice(0, reported).join(),
        productBlockId: block.id,
      },
      current_screen_name: screenName,
    });
  };
  const openAll = () => {
    click_button({
      parameters: {
        'Button Name': isSevenAmDeals ? ButtonNames.SEVEN_AM_DEALS_BANNER_SEE_MORE : ButtonNames.SEE_MORE_FLASH_SALE_MS,
        productBlockId: block.id,
        current_screen_name: screenName,
      },
    });
    if (!isOnSale) setTTIStartTime({ key: storageKeys.TTI_START_FLASH_SALE_SKU_LIST });
    const params = getNavigationParamsForPromoItemsBlock({ ...offered, fromScreen: screenName });
    navigate('Products', { screen: 'ProductCatalog', params });
  };
  const kind = isSevenAmDeals ? CustomList.SevenAmDeals : CustomList.FlashSale;
  return (
    <InViewport onEnter={enter} style={styles.section}>
      <View style={styles.top}>
        <Text style={styles.title} numberOfLines={2} accessibilityRole="header">
          {(isFromProductBlock && block.name) || kind}
        </Text>
        {!isOnSale && (
          <FlashSaleTimer
            targetDateTime={getFlashSaleTimerEndTime(products, isSevenAmDeals)}
            isSevenAmDeals={isSevenAmDeals}
            timerID={testIds.FLASH_SALE_CAROUSEL.FLASH_SALE_TIMER}
          />
        )}
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {items.map((item, index) => (
          <FlashSaleProduct
            key={item.id}
            {...(isVoucher(item) ? { voucher: item } : { product: promotedPack(item), singleProduct: item })}
            index={index}
            isSevenAmDeals={isSevenAmDeals}
            isOnSale={isOnSale}
            screenName={screenName}
            productID={`${screenName}-${testIds.FLASH_SALE_CAROUSEL.FLASH_SALE_SKU}-${index}`}
          />
        ))}
        <SeeMoreTile onPress={openAll} discStyle={isSevenAmDeals && styles.morning} />
      </ScrollView>
    </InViewport>
  );
};

const useStyles = createStyles((theme) => ({
  section: { paddingTop: 16, paddingBottom: 12, backgroundColor: theme.surface },
  top: { ...Containers.rowBetweenCenter, gap: 8, minHeight: 36, marginHorizontal: 14 },
  title: { ...Typography.boldText, ...TextSize.lead, flexShrink: 1, color: theme.textHigh },
  cards: { gap: 8, marginTop: 8, paddingHorizontal: 14 },
  morning: { borderWidth: 2, borderColor: theme.flashSale },
}));
