import { memo, useRef } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { select_merchant } from '@/analytics/events/browsing';
import { useClickCarouselItem, view_carousel } from '@/analytics/events/carousels';
import { useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { useMerchant } from '@/catalog/components/merchants/useMerchant';
import { EarliestDelivery } from '@/catalog/components/pieces/EarliestDelivery';
import { ZTProductCarouselCard } from '@/catalog/components/pieces/ZTProductCarouselCard';
import { productPlaceParameters } from '@/catalog/rules/listParameters';
import { texts } from '@/catalog/supplierTexts';
import { catalogTestIds } from '@/catalog/testIds';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { MerchantRecord } from '@/contract/records/merchant';
import type { ProductRecord } from '@/contract/records/product';
import { navigate } from '@/core/navigation';
import { dispatch, read } from '@/core/state/store';
import { getEarliestDelDateByMerchantId, getMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { updateActiveMerchant } from '@/goods/state/activeMerchantSlice';
import { clusterDeliveryInfoSlice } from '@/goods/state/clusterDeliveryInfoSlice';
import { DataContext } from '@/goods/state/dataContext';
import { productCategoriesSlice } from '@/goods/state/productCategoriesSlice';
import { usePricedProducts } from '@/goods/state/products/usePricedProducts';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { SkeletonLoader } from '@/ui/loaders/SkeletonLoader';
import { scaledWithText } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { InViewport } from '@/ui/viewport/InViewport';
import { featuredCardHeight, ProductPlaceholders } from './MerchantListingSkeletonLoader';
import { SupplierLogo } from './SupplierLogo';

const { FEATURED_PRODUCT_SKU } = catalogTestIds.MERCHANT_LISTING_PAGE;
const current_screen_name = screenNames.MerchantListingPage;
const name_of_carousel = CarouselNames.FEATURED_PRODUCTS_CAROUSEL;
const { runEventSelectMerchant } = select_merchant();
const { runEventViewCarousel } = view_carousel();

const reportedId = ({ mother_product_id, id }: ProductRecord) => mother_product_id || id;

/** Opens the category of the product on the supplier's shelf. */
const openShelf = (product: ProductRecord) => {
  dispatch(updateActiveMerchant(getMerchant(product.merchant_id, DataContext.get().merchants) ?? { id: '' }));
  navigate('ProductShelfUI', productPlaceParameters(product, read(productCategoriesSlice.selectors.categories)));
};

interface FeaturedProductsCarouselProps {
  merchant: MerchantRecord;
  /** The products that the supplier features. */
  featuredList: readonly ProductRecord[];
  /** True while the supplier's products are loading. */
  isWaiting?: boolean;
  testId: string;
  cardIndex?: number;
  shouldTriggerTTI?: boolean;
}

/** A supplier in the list of suppliers, with some of its products. */
export const FeaturedProductsCarousel = memo(
  ({
    merchant,
    featuredList,
    isWaiting = false,
    testId,
    cardIndex = 0,
    shouldTriggerTTI = false,
  }: FeaturedProductsCarouselProps) => {
    const theme = useTheme();
    const styles = useStyles();
    const { id, name, ranking, earliest_delivery_day } = merchant;
    const products = usePricedProducts(featuredList);
    const dates = useSelector(clusterDeliveryInfoSlice.selectors.earliestDeliveryDates);
    const delivery = getEarliestDelDateByMerchantId(id, dates);
    const { navigateToMerchantHome } = useMerchant({ merchantData: merchant });
    const { runEventClickCarouselItem } = useClickCarouselItem();
    const isDoneTTI = useRef(false);
    useViewComponentTTI({
      predicate: shouldTriggerTTI && products.length > 0,
      isDoneTTI,
      screenName: current_screen_name,
      componentName: ttiComponentNames.FEATURED_PRODUCTS_CAROUSEL,
      startTimeToInteractionKey: storageKeys.TTI_START_FEATURED_PRODUCTS_CAROUSEL,
      shouldRemoveTTIKey: true,
    });

    const tellViewed = () => {
      if (!products.length) return;
      const ids = products.map(reportedId).join();
      runEventViewCarousel({ name_of_carousel, ids, restParams: { merchant_id: id, current_screen_name } });
    };
    const openProduct = (product: ProductRecord, carousel_position = 0) => {
      runEventClickCarouselItem({
        name_of_carousel,
        carousel_position,
        merchant_id: product.merchant_id,
        carousel_item_clicked: reportedId(product),
        current_screen_name,
      });
      openShelf(product);
    };
    const open = () => {
      runEventSelectMerchant({
        merchant_id: id,
        merchant_name: name,
        merchant_priority: ranking || '',
        current_screen_name,
      });
      navigateToMerchantHome();
    };
    return (
      <InViewport onEnter={tellViewed}>
        <TouchableOpacity activeOpacity={0.95} style={styles.block} onPress={open} {...getID(testId)}>
          <View style={styles.header} accessibilityRole="button">
            <SupplierLogo merchant={merchant} size={44} />
            <View style={styles.words}>
              <Text style={styles.name} numberOfLines={2}>
                {name}
              </Text>
              {delivery ? (
                <EarliestDelivery
                  selectedDeliveryDate={delivery.earliest_delivery_date || earliest_delivery_day}
                  prefix={`${texts.NEXT_DELIVERY}: `}
                  iconColor={theme.textLow}
                />
              ) : (
                <SkeletonLoader width={187} />
              )}
            </View>
            <FAIcon icon={iconNames.CHEVRON_RIGHT} size={14} color={theme.textMid} />
          </View>
          {isWaiting ? <ProductPlaceholders /> : null}
          {products.length ? (
            <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.products}>
              {products.map((product, index) => (
                <ZTProductCarouselCard
                  key={product.id}
                  product={product}
                  index={index}
                  onPress={openProduct}
                  productID={`${FEATURED_PRODUCT_SKU}-${cardIndex}-${index}`}
                  showMerchant={false}
                  showTokaraIconForRebate
                  customContainerStyles={[styles.card, { width: scaledWithText(90) }]}
                  customImageStyles={[styles.picture, { height: scaledWithText(80) }]}
                  customDetailsStyles={styles.details}
                  customDisplayTextStyles={styles.product}
                  customPriceTextStyles={styles.price}
                  customDiscountTextStyles={styles.before}
                />
              ))}
            </ScrollView>
          ) : null}
        </TouchableOpacity>
      </InViewport>
    );
  },
);

const useStyles = createStyles((theme) => ({
  block: { gap: 12, paddingVertical: 12, backgroundColor: theme.surface },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44, paddingHorizontal: 14 },
  words: { flex: 1, gap: 2 },
  name: { ...Typography.boldText, fontSize: 14, lineHeight: 20, color: theme.textHigh },
  products: { gap: 12, paddingHorizontal: 14 },
  card: { minHeight: featuredCardHeight, borderWidth: 0, borderRadius: 0 },
  picture: { borderWidth: 1, borderRadius: 8, borderColor: theme.borderTertiary },
  details: { gap: 2, paddingHorizontal: 0 },
  product: { ...TextSize.note },
  price: { ...Typography.boldText, fontSize: 12, lineHeight: 16, color: theme.textHigh },
  before: { fontSize: 10, lineHeight: 14 },
}));
