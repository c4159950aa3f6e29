import { useEffect, useMemo, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { view_content_card } from '@/analytics/events/promotions';
import { screenHistory } from '@/analytics/screenHistory';
import { shouldAddSuggestionBlockParams } from '@/catalog/components/card/productList';
import { FlashSaleTimer } from '@/catalog/components/FlashSaleTimer';
import { ImageThumbnail } from '@/catalog/components/pieces/ImageThumbnail';
import type { ProductListParams } from '@/catalog/routes';
import { getVariants } from '@/catalog/rules/cardState';
import { least } from '@/catalog/rules/chosenQuantity';
import { screenNames } from '@/contract/names/screenNames';
import type { CartProductEntry } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import { read } from '@/core/state/store';
import { useRouteParams } from '@/core/useRouteParams';
import { getFormattedPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { withWholeSizes } from '@/core/values/textHelpers';
import {
  getAddToCartEventAdditionalParams,
  handleLeanplumAddToCartEvent,
} from '@/goods/components/adding/addToCartEvent';
import { addToCartWithPopUp } from '@/goods/components/adding/addToCartWithPopUp';
import { upsertCartHandler } from '@/goods/components/adding/upsertCartHandler';
import { processAddToCartData } from '@/goods/rules/cart/lines/processAddToCartData';
import { canBeChosen } from '@/goods/rules/cart/lines/refreshedEntries';
import { validateProductsMinQtyAddToCart } from '@/goods/rules/cart/minimumOrder';
import { netAmount } from '@/goods/rules/cart/totals';
import { doesPromoStartAt7amAndEndAt9am, isFlashSalePromo } from '@/goods/rules/deals/flashSales';
import { getProductName } from '@/goods/rules/products/getProductName';
import { getProductCategorySubCategory } from '@/goods/rules/products/items';
import { type ChosenQuantities, withChosenQuantities } from '@/goods/rules/products/quantities';
import { isDeletedProduct } from '@/goods/rules/products/stock';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { productCategoriesSlice } from '@/goods/state/productCategoriesSlice';
import { usePricedProducts } from '@/goods/state/products/usePricedProducts';
import { texts } from '@/goods/texts';
import { getSupplierContentCard } from '@/marketing/rules/contentCardChoice';
import { contentCardsSlice } from '@/marketing/state/contentCardsSlice';
import { isMorningQuestionDue } from '@/messages/state/morningQuestion';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { useSheetState } from '@/ui/overlays/sheetState';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { EditQuickAddToCartItem } from './EditQuickAddToCartItem';

export interface QuickAddToCartUIProps {
  /** The product with its packs. Each pack is a row of the sheet. */
  product: ProductRecord;
  /** True if the product is in the cart already, and the sheet changes its quantities. */
  isAlreadyInCart?: boolean;
  isDiscoveryItem?: boolean;
  isUptradeAvailable?: boolean;
  current_screen_name?: string;
  fromScreen?: string;
  searchText?: string;
  searchType?: string;
  selectedFilterTab?: string;
  customListName?: string;
  subCategory?: string;
  isPartOfCategoryCaptaincy?: boolean;
  productIndex?: number;
  productBlockId?: string;
  /**
   * Closes the sheet. `saved` contains the cart entries of the added packs, with the ids of the packs as keys. It is
   * missing if the owner must answer a question before the packs are added.
   */
  onClose?: (saved?: Readonly<Record<string, CartProductEntry>>) => void;
  /** Called with the chosen packs if the owner must answer a question before these packs are added. */
  handleSelectedProducts?: (selected: readonly ProductRecord[]) => void;
  onOpenDripQ?: () => void;
}

/**
 * The quantities that the sheet shows when it opens. They come from the cart. If the product has only one pack, and
 * this pack isn't in the cart yet, its minimum quantity is shown.
 */
const firstQuantities = (packs: readonly ProductRecord[]): ChosenQuantities => {
  const cart = read(myCartSlice.selectors.objProductList);
  const [only] = packs;
  if (packs.length === 1 && only?.is_available === 1 && !cart[only.id]) return { [only.id]: least(only) };
  return Object.fromEntries(packs.flatMap(({ id }) => (cart[id] ? [[id, cart[id].quantity]] : [])));
};

/** The packs that are still sold. Their prices stay current, because a deal may end while the sheet is open. */
const usePacks = (product: ProductRecord) => {
  const [current = product] = usePricedProducts(useMemo(() => [product], [product]));
  return useMemo(() => getVariants(current).filter((pack) => !isDeletedProduct(pack)), [current]);
};

/** The content of a bottom sheet in which the owner chooses the quantities of a product. */
export const QuickAddToCartUI = (props: QuickAddToCartUIProps) => {
  const { product, isAlreadyInCart = false, current_screen_name = '', onClose } = props;
  const styles = useStyles();
  const { categoryDetails } = useRouteParams<ProductListParams>();
  const supplierContentCards = useSelector(contentCardsSlice.selectors.supplierContentCards);
  const packs = usePacks(product);
  const [quantities, setQuantities] = useSheetState('packs', () => firstQuantities(packs));
  const [cart] = useState(() => read(myCartSlice.selectors.objProductList));
  const [isLoading, setIsLoading] = useState(false);

  const sales = packs.flatMap(({ promoData }) => (promoData && isFlashSalePromo(promoData) ? [promoData] : []));
  const isSevenAm = sales.some(doesPromoStartAt7amAndEndAt9am);
  const isOnSale = sales.length > 0;
  useEffect(() => {
    if (!isOnSale) return;
    view_content_card({
      parameters: {
        product_id: product.bundleId || product.mother_product_id,
        product_name: product.display_name || product.variant_name,
        merchant_id: product.merchant_id,
        current_screen_name: isAlreadyInCart ? 'QuickEditCartPopUp' : 'QuickAddToCartPopUp',
        ...(isSevenAm && { promo_id: product.promoData?.promotion_id, banner_id: '7AMFlashSale' }),
      },
    });
  }, [isOnSale, isSevenAm, isAlreadyInCart, product]);

  const tellAdded = (prod: ProductRecord) => {
    const { searchText, customListName = '', subCategory, fromScreen, productIndex, isUptradeAvailable } = props;
    const names = getProductCategorySubCategory(product, read(productCategoriesSlice.selectors.categories));
    const isRecommended = current_screen_name === screenNames.SuggestionBlockRecoForYouActivity;
    const hasListName = categoryDetails && 'customListName' in categoryDetails && categoryDetails.customListName;
    handleLeanplumAddToCartEvent({
      prod,
      currentScreen: current_screen_name,
      previousScreen: screenHistory().previousScreen,
      searchType: props.searchType,
      subCategory,
      isPartOfCategoryCaptaincy: props.isPartOfCategoryCaptaincy,
      selectedTab: props.selectedFilterTab,
      otherParams: {
        search_query: searchText,
        use_case: 'quick add',
        withMOQ: toNumber(product.min_qty) > 1,
        category_name: customListName || names.categoryName,
        subcategory_name: subCategory || names.subcategoryName,
        ...(hasListName && { component: categoryDetails.id }),
        ...(isRecommended && {
          ...getAddToCartEventAdditionalParams({ source: fromScreen, product: prod, index: productIndex }),
          uptrade_state: isUptradeAvailable ? 'ATC_UPTRADE_AVAILABLE' : 'ATC_UPTRADE_OOS',
        }),
        ...(getSupplierContentCard({ product: prod, supplierContentCards }) && { state: 'with_supplier_voucher' }),
        ...(shouldAddSuggestionBlockParams({ fromScreen, customListName }, current_screen_name) && {
          productBlockId: props.productBlockId,
        }),
      },
    });
  };

  // Leave out packs that have sold out. Otherwise the other packs couldn't be added.
  const chosen = withChosenQuantities(packs, quantities, {}).filter(
    (pack) => toNumber(pack.quantity) > 0 && canBeChosen(pack),
  );
  const entries = () =>
    processAddToCartData({
      products: chosen.map((pack) => ({ ...pack, isDiscoveryItem: props.isDiscoveryItem })),
      objProductList: read(myCartSlice.selectors.objProductList),
    });
  const addItemToCart = async () => {
    const data = entries();
    if (isLoading || !validateProductsMinQtyAddToCart(Object.values(data))) return;
    for (const pack of chosen) tellAdded(pack);
    setIsLoading(true);
    await upsertCartHandler({
      data,
      hasToast: true,
      successAddToCartCallback: () => {
        addToCartWithPopUp(data);
        onClose?.(data);
      },
    });
    setIsLoading(false);
  };
  const press = () => {
    if (!props.onOpenDripQ || !isMorningQuestionDue(current_screen_name)) return addItemToCart();
    props.handleSelectedProducts?.(chosen);
    onClose?.();
    props.onOpenDripQ();
  };

  const tooFew = chosen.find(({ quantity, min_qty }) => toNumber(quantity) < toNumber(min_qty));
  const label = isAlreadyInCart ? texts.saveFor : texts.addFor;
  return (
    <View style={styles.sheet}>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <View style={styles.heading}>
          <ImageThumbnail
            type="products"
            section="product_list"
            image={product.image}
            brand_image={product.brand_image}
            customStyles={styles.picture}
          />
          <View style={styles.words}>
            <Text style={styles.name}>
              {withWholeSizes(product.display_name || getProductName(product), product.size)}
            </Text>
            <Text style={styles.question}>{texts.CHOOSE_QUANTITY}</Text>
          </View>
        </View>
        {isOnSale ? <FlashSaleTimer targetDateTime={sales[0]?.display_end_time} timerStyle={styles.timer} /> : null}
        {packs.map((pack, index) => (
          <EditQuickAddToCartItem
            key={pack.id}
            product={pack}
            quantity={quantities[pack.id] ?? 0}
            inCart={cart[pack.id]?.quantity}
            setQuantities={setQuantities}
            index={String(index)}
            showPriceMovementUI
            isOpen
          />
        ))}
      </ScrollView>
      <ScreenFoot>
        {tooFew ? <Text style={styles.reason}>{texts.belowMinimum(toNumber(tooFew.min_qty))}</Text> : null}
        <LargeButton
          label={label(getFormattedPesos(netAmount(Object.values(entries()))))}
          isDisabled={!chosen.length || Boolean(tooFew)}
          isLoading={isLoading}
          onPress={press}
          buttonTestID="quick-add"
        />
      </ScreenFoot>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  sheet: { flex: 1 },
  content: { gap: 8, padding: 14 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 4 },
  picture: { width: 56, height: 56 },
  words: { flex: 1 },
  name: { ...Typography.boldText, fontSize: 15, lineHeight: 22, color: theme.textHigh },
  question: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  timer: { alignSelf: 'flex-start', marginVertical: 0, paddingHorizontal: 0 },
  reason: { ...Typography.regularText, ...TextSize.row, color: theme.errorText },
}));
