import { useCallback, useContext, useEffect, useRef, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { view_item_screen } from '@/analytics/events/browsing';
import { view_popup } from '@/analytics/events/popups';
import { getTTITimeStartInNavigationRouteParams, useViewComponentTTI } from '@/analytics/timing';
import { useConfigureSelectedProducts } from '@/catalog/components/card/useConfigureSelectedProducts';
import { handleViewItemScreenEvent } from '@/catalog/components/card/viewItemEvent';
import { ContentCardView } from '@/catalog/components/contentCards/ContentCardView';
import { useMerchant } from '@/catalog/components/merchants/useMerchant';
import { OrderingMerchant } from '@/catalog/components/pieces/OrderingMerchant';
import { AddToCartButton } from '@/catalog/components/product/AddToCartButton';
import { OrderingPanel } from '@/catalog/components/product/OrderingPanel';
import { ProductBanner } from '@/catalog/components/product/ProductBanner';
import { ProductDetailsSkeleton } from '@/catalog/components/product/ProductDetailsSkeleton';
import { RecommendedCarousel } from '@/catalog/components/product/RecommendedCarousel';
import {
  SelectedProductsContext,
  SelectedProductsContextProvider,
} from '@/catalog/components/product/selectedProducts';
import { texts } from '@/catalog/productTexts';
import { loadProducts } from '@/catalog/requests/loadProducts';
import { getVariants } from '@/catalog/rules/cardState';
import { texts as shelfTexts } from '@/catalog/shelfTexts';
import { catalogTestIds } from '@/catalog/testIds';
import { DeliveryDateReservationNudgeWrapper } from '@/checkout/components/DeliveryDateReservationNudgeWrapper';
import { popUpNames } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ProductRecord } from '@/contract/records/product';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { useTellInFront } from '@/core/screenFocus';
import { read } from '@/core/state/store';
import { withWholeSizes } from '@/core/values/textHelpers';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/goods/rules/productConstants';
import { activeMerchantSlice } from '@/goods/state/activeMerchantSlice';
import { DataContext } from '@/goods/state/dataContext';
import { contentCardsSlice } from '@/marketing/state/contentCardsSlice';
import { DripQuestionBottomSheet } from '@/messages/components/questions/DripQuestionBottomSheet';
import { useLoad } from '@/services/requests/useLoad';
import { LoadedView } from '@/ui/loaders/LoadedView';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { Toast } from '@/ui/overlays/Toast';
import { Typography } from '@/ui/styles/typography';
import { ProductTemplate } from '@/ui/templates/ProductTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { ViewportTracker } from '@/ui/viewport/ViewportTracker';

const { PRODUCT_DETAILS, ADD_TO_CART_BUTTON } = catalogTestIds.PRODUCT_DETAILS_SCREEN;
const screenName = screenNames.QuantitySelectionActivity;
const none: readonly ProductRecord[] = [];

/** The packs that the screen shows. If a link has opened the screen, this hook loads them. */
const usePacks = ({
  products = none,
  productTemplateId = '',
  merchantId,
}: ScreenProps<'Product'>['route']['params']) => {
  const isLinked = products.length === 0 && productTemplateId !== '';
  const tellInFront = useTellInFront();
  const loaded = useLoad(async () => {
    const { items } = await loadProducts({
      input: GET_PRODUCTS_INPUT_PARAMS.PRODUCT_TEMPLATE_ID,
      wanted: productTemplateId,
      variables: { merchantId },
    });
    const [product] = items;
    if (product) return getVariants(product);
    // The screen closes if there are no packs, so tell the owner why.
    tellInFront(() => Toast({ message: texts.NOT_SOLD_ANY_MORE, kind: 'note' }));
    return none;
  }, isLinked && `${productTemplateId} ${merchantId}`);
  return isLinked ? loaded : { status: 'loaded' as const, data: products, reload: loaded.reload };
};

const ProductDetails = ({ route: { params } }: ScreenProps<'Product'>) => {
  const theme = useTheme();
  const styles = useStyles();
  const scrollView = useRef<ScrollView>(null);
  const question = useRef<BottomSheet>(null);
  const { selectedProducts, updateNewSelectedProducts } = useContext(SelectedProductsContext);
  const [currentProductId, setcurrentProductId] = useState('');
  const [isShowingPriceMovementCard, setIsShowingPriceMovementCard] = useState(false);
  const loaded = usePacks(params);
  const products = loaded.data ?? none;
  useConfigureSelectedProducts({
    products,
    currentProductId,
    setcurrentProductId,
    updateNewSelectedProducts,
    loading: loaded.status !== 'loaded',
  });
  const [product] = selectedProducts;
  const { merchant } = useMerchant({ merchant_id: product?.merchant_id });
  const isInShop = useSelector(activeMerchantSlice.selectors.merchant).id === merchant.id;

  useEffect(() => {
    handleViewItemScreenEvent({
      products,
      viewItemScreen: view_item_screen,
      screenName,
      merchants: DataContext.get().merchants,
      supplierContentCards: read(contentCardsSlice.selectors.supplierContentCards),
    });
  }, [products]);
  const isDoneTTI = useRef(false);
  useViewComponentTTI({
    predicate: Boolean(product),
    isDoneTTI,
    startTime: getTTITimeStartInNavigationRouteParams(params),
    screenName,
  });

  const onOpenDripQ = useCallback(() => {
    const popup_name = popUpNames.Unlock7AMDeals;
    view_popup({ parameters: { popup_name, is_7am_deals: 1, current_screen_name: screenName } });
    showBottomSheetByRef(question);
  }, []);

  const details = () =>
    product ? (
      <>
        <ViewportTracker>
          <ScrollView ref={scrollView} keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
            <ProductBanner key={product.id} product={product} />
            <View style={styles.heading}>
              <Text style={styles.name}>
                {withWholeSizes(product.trade_name || product.display_name, product.size)}
              </Text>
              <OrderingMerchant topText={appStrings.ORDERING_FROM} merchant={merchant.id ? merchant : undefined} />
              <ContentCardView
                selectedProducts={selectedProducts}
                merchantId={product.merchant_id}
                setIsShowingPriceMovementCard={setIsShowingPriceMovementCard}
              />
            </View>
            <DeliveryDateReservationNudgeWrapper merchantID={product.merchant_id} screenName={screenName} />
            <OrderingPanel products={selectedProducts} isShowingPriceMovementCard={isShowingPriceMovementCard} />
            <RecommendedCarousel productId={product.id} />
          </ScrollView>
        </ViewportTracker>
        <AddToCartButton
          products={selectedProducts}
          scrollViewRef={scrollView}
          onOpenDripQ={onOpenDripQ}
          buttonTestId={ADD_TO_CART_BUTTON}
          searchQuery={params.searchQuery}
        />
        <DripQuestionBottomSheet
          ref={question}
          selectedProducts={selectedProducts}
          onAdded={() => updateNewSelectedProducts(selectedProducts)}
        />
      </>
    ) : null;
  return (
    <ProductTemplate
      screenName={screenName}
      headerStyles={{ backgroundColor: theme.surface, buttonColor: theme.primaryBase, textColor: theme.textHigh }}
      searchText={isInShop && merchant.name ? shelfTexts.searchIn(merchant.name) : undefined}
      searchMerchantId={isInShop ? merchant.id : undefined}
      testID={PRODUCT_DETAILS}
    >
      <LoadedView
        loaded={loaded}
        failedText={texts.PRODUCT_NOT_LOADED}
        skeleton={<ProductDetailsSkeleton />}
        style={loaded.status === 'failed' && styles.failed}
      >
        {details}
      </LoadedView>
    </ProductTemplate>
  );
};

/** One product of a supplier, with all its packs. The owner chooses the quantity of each pack. */
const Product = (props: ScreenProps<'Product'>) => (
  <SelectedProductsContextProvider>
    <ProductDetails {...props} />
  </SelectedProductsContextProvider>
);

export default Product;

const useStyles = createStyles((theme) => ({
  failed: { padding: 14 },
  heading: { gap: 10, marginBottom: 8, padding: 14, backgroundColor: theme.surface },
  name: { ...Typography.boldText, fontSize: 20, lineHeight: 28, color: theme.textHigh },
}));
