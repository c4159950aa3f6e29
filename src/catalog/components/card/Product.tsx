import { memo, useContext, useEffect, useMemo, useRef, useState } from 'react';
import { type StyleProp, Text, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { view_product_engaged } from '@/analytics/events/browsing';
import { useViewPromoBanner } from '@/analytics/events/promotions';
import { screenHistory } from '@/analytics/screenHistory';
import { useMerchant } from '@/catalog/components/merchants/useMerchant';
import { SubscriptionEducationModal } from '@/catalog/components/notify/SubscriptionEducationModal';
import { ImageThumbnail } from '@/catalog/components/pieces/ImageThumbnail';
import { MerchantLine } from '@/catalog/components/pieces/MerchantLine';
import { NewProductBanner } from '@/catalog/components/pieces/NewProductBanner';
import { useBackInStock } from '@/catalog/requests/useBackInStock';
import { areSoldOut, getVariants } from '@/catalog/rules/cardState';
import { texts } from '@/catalog/texts';
import { screenNames } from '@/contract/names/screenNames';
import type { ProductRecord } from '@/contract/records/product';
import { appStrings } from '@/core/appStrings';
import { navigate, push } from '@/core/navigation';
import { dispatch } from '@/core/state/store';
import { withWholeSizes } from '@/core/values/textHelpers';
import { getAddToCartEventAdditionalParams } from '@/goods/components/adding/addToCartEvent';
import { updateCartWithLatestData } from '@/goods/components/adding/updateCartWithLatestData';
import { VIEWED_PRODUCT_TIMEOUT } from '@/goods/rules/productConstants';
import { isDeletedProduct } from '@/goods/rules/products/stock';
import { updatePopUp } from '@/goods/state/productQuantitySlice';
import { useAreDealsLoading } from '@/goods/state/useAreDealsLoading';
import { isPriceUpCard } from '@/marketing/rules/contentCardKinds';
import { getContentCards, getPriceMovementContentCard } from '@/marketing/rules/priceMovements';
import { contentCardsSlice } from '@/marketing/state/contentCardsSlice';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { InViewport } from '@/ui/viewport/InViewport';
import {
  reportItemPressed,
  reportMessageViewed,
  reportPromotedItemsViewed,
  reportSponsoredPressed,
} from './itemEvents';
import { OutOfStockNotice } from './OutOfStockNotice';
import { ProductDetails } from './ProductDetails';
import { ProductFooter } from './ProductFooter';
import { ProductListContext, shouldAddSuggestionBlockParams } from './productList';

interface ProductProps {
  product: ProductRecord;
  index?: number;
  searchQuery?: string;
  isSearch?: boolean;
  /** One of `SEARCH_TYPES`. */
  searchType?: string;
  selectedTab?: string;
  screenName?: string;
  /** Opens a new details screen, even if another one is open. */
  isPushNavigation?: boolean;
  highlightSponsoredProducts?: boolean;
  /** Runs at each press, before the details of the product open. */
  onPressProductItem?: () => void;
  popupName?: string;
  showLowStockNudge?: boolean;
  showMerchant?: boolean;
  /** "product_shelf" means that the card is next to the categories, so it is narrow. */
  screen?: string;
  testId?: string;
  productCardStyles?: StyleProp<ViewStyle>;
}

export const PRODUCT_SHELF = 'product_shelf';

/**
 * A product in a list, with the price of each pack and a button. The button depends on the product's stock and on the
 * cart.
 */
export const Product = memo(
  ({
    product,
    index,
    searchQuery = '',
    isSearch = false,
    searchType = '',
    selectedTab,
    screenName = '',
    isPushNavigation = false,
    highlightSponsoredProducts = true,
    onPressProductItem,
    popupName,
    showLowStockNudge = false,
    showMerchant = false,
    screen,
    testId,
    productCardStyles,
  }: ProductProps) => {
    const styles = useStyles();
    const list = useContext(ProductListContext);
    const { merchant } = useMerchant({ merchant_id: product.merchant_id });
    const { runViewPromoBanner } = useViewPromoBanner();
    const { backInStock, loading } = useBackInStock();
    const [isExplaining, setIsExplaining] = useState(false);
    const [isNoticeShown, setIsNoticeShown] = useState(false);
    const { width } = useWindowDimensions();
    // True if the deals were still loading when this card appeared. The card then keeps its height when they arrive.
    const [wasEarly] = useState(useAreDealsLoading());
    const isEngaged = useRef<ReturnType<typeof setTimeout>>(undefined);
    useEffect(() => () => clearTimeout(isEngaged.current), []);

    const variants = useMemo(() => getVariants(product).filter((pack) => !isDeletedProduct(pack)), [product]);
    const contentCards = useSelector(contentCardsSlice.selectors.contentCards);
    const { priceMovementCard, priceMovementProduct } = useMemo(
      () => getPriceMovementContentCard(getContentCards(contentCards, [], product.merchant_id, variants), variants),
      [contentCards, variants, product.merchant_id],
    );
    const isOutOfStock = areSoldOut(variants);
    const isNarrow = screen === PRODUCT_SHELF;
    // The texts in the footer need the whole width on a narrow card, for a sold-out product, and on the smallest
    // phones.
    const isFooterWide = isNarrow || isOutOfStock || width < 360;
    const isHighlighted = highlightSponsoredProducts && isSearch && Boolean(product.is_sponsored);

    const subscribe = (_isFromDialog: boolean, productId: string) => {
      setIsNoticeShown(false);
      backInStock(productId);
    };
    const enter = () => {
      reportPromotedItemsViewed({ variants, index, screenName });
      if (!isOutOfStock) reportMessageViewed({ variants, screenName });
      isEngaged.current ??= setTimeout(
        () => view_product_engaged({ parameters: { product_id: product.id, current_screen_name: screenName } }),
        VIEWED_PRODUCT_TIMEOUT,
      );
    };
    const press = () => {
      onPressProductItem?.();
      const { currentScreen } = screenHistory();
      if (isSearch) reportSponsoredPressed({ variants, screenName, searchType, searchQuery });
      reportItemPressed({
        runViewPromoBanner,
        variants,
        index,
        screenName,
        searchQuery,
        others: {
          ...(priceMovementCard.id && { product_tag: isPriceUpCard(priceMovementCard) ? 'PriceUp' : 'PriceDown' }),
          ...(popupName && { popup_name: popupName }),
          subCategory: product.subCategory,
          IS_PartOfCaptaincy: product.isPartOfCategoryCaptaincy,
          ...(shouldAddSuggestionBlockParams(list, screenName) && { productBlockId: list.productBlockId }),
        },
      });
      dispatch(updatePopUp({ showPopUp: false, popUpDetails: [] }));
      if (isOutOfStock) return setIsNoticeShown(true);
      const open = isPushNavigation ? push : navigate;
      open('Product', {
        products: updateCartWithLatestData(variants),
        index,
        searchQuery,
        customListID: list.customListID ?? '',
        ...(currentScreen.includes(screenNames.SKUActivity) && { ttiTimeStart: Date.now() / 1000 }),
        addToCartAdditionalParams:
          screenName === screenNames.SuggestionBlockRecoForYouActivity
            ? getAddToCartEventAdditionalParams({ source: list.fromScreen, product, index })
            : {},
      });
    };

    const footer = (
      <ProductFooter
        product={product}
        variants={variants}
        subscribeProduct={subscribe}
        isSubscribing={loading}
        setShowSubscribedModal={setIsExplaining}
        merchant={merchant}
        isSearch={isSearch}
        searchType={searchType}
        searchQuery={searchQuery}
        selectedTab={selectedTab}
        screenName={screenName}
        index={index}
        priceMovementCard={priceMovementCard}
        priceMovementProduct={priceMovementProduct}
        showLowStockNudge={showLowStockNudge}
        keepsHeight={wasEarly}
        buttonTestId={testId && `${testId}-add`}
      />
    );
    return (
      <InViewport onEnter={enter} style={[styles.card, isHighlighted && styles.sponsored, productCardStyles]}>
        <View style={styles.row}>
          {/* Screen readers skip the picture, because a press on the text next to it opens the same details. */}
          <TouchableOpacity activeOpacity={0.8} onPress={press} accessible={false} focusable={false}>
            {product.is_new ? <NewProductBanner text={appStrings.NEW} customStyle={styles.new} /> : null}
            <ImageThumbnail
              type="products"
              section="product_list"
              image={product.image}
              brand_image={product.brand_image}
              isSKUOutOfStock={isOutOfStock}
              customStyles={isNarrow ? styles.smallPicture : styles.picture}
            />
          </TouchableOpacity>
          <View style={styles.column}>
            <TouchableOpacity
              accessibilityRole="button"
              activeOpacity={0.8}
              style={styles.words}
              onPress={press}
              {...getID(testId)}
            >
              {isHighlighted ? <Text style={styles.sponsoredText}>{texts.SPONSORED}</Text> : null}
              <Text style={styles.name}>{withWholeSizes(product.display_name, product.size)}</Text>
              {showMerchant ? <MerchantLine merchantId={product.merchant_id} /> : null}
              <ProductDetails
                product={product}
                variants={variants}
                priceMovementCard={priceMovementCard}
                keepsHeight={wasEarly}
              />
            </TouchableOpacity>
            {isFooterWide ? null : footer}
          </View>
        </View>
        {isFooterWide ? footer : null}
        {isExplaining ? (
          <SubscriptionEducationModal isVisible setShowSubscribedModal={(update) => setIsExplaining(update)} />
        ) : null}
        {isNoticeShown ? (
          <OutOfStockNotice
            product={product}
            screenName={screenName}
            subscribeProduct={subscribe}
            onClose={() => setIsNoticeShown(false)}
          />
        ) : null}
      </InViewport>
    );
  },
);

const useStyles = createStyles((theme) => ({
  card: { ...cardEdge(theme), gap: 8, padding: 12, backgroundColor: theme.surface },
  sponsored: { borderColor: theme.warningBase },
  sponsoredText: { ...Typography.semiBoldText, fontSize: 10, lineHeight: 14, color: theme.warningText },
  row: { flexDirection: 'row', gap: 12 },
  column: { flex: 1, gap: 8 },
  words: { gap: 4 },
  // Hangs from the upper edge of the card.
  new: { marginTop: -12, marginBottom: 4 },
  picture: { width: 72, height: 72 },
  smallPicture: { width: 64, height: 64 },
  name: { ...Typography.titleText, fontSize: 14, lineHeight: 19, color: theme.textHigh },
}));
