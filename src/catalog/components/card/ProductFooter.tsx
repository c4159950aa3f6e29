import { useContext, useState } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { view_item_quickadd } from '@/analytics/events/browsing';
import { click_button, view_popup } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { NotifyMe } from '@/catalog/components/notify/NotifyMe';
import { BonusCoins } from '@/catalog/components/price/BonusCoins';
import { PriceMovementPill } from '@/catalog/components/price/PriceMovementPill';
import { getBonusLabel } from '@/catalog/rules/bonusLabel';
import { getCardState } from '@/catalog/rules/cardState';
import { catalogTestIds } from '@/catalog/testIds';
import { texts } from '@/catalog/texts';
import { BonusCoinSource } from '@/contract/catalog';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import type { ContentCardRecord } from '@/contract/records/marketingTool';
import type { MerchantRecord } from '@/contract/records/merchant';
import type { ProductRecord } from '@/contract/records/product';
import { appStrings } from '@/core/appStrings';
import { useFocusCheck } from '@/core/screenFocus';
import { isEmpty } from '@/core/values/isEmpty';
import { toNumber } from '@/core/values/numbers';
import { isSevenAmDeals, isSuggestionProductBlockList } from '@/core/values/screenTests';
import { CardButton } from '@/goods/components/CardButton';
import { isLowStock } from '@/goods/rules/products/items';
import { isDeletedProduct } from '@/goods/rules/products/stock';
import { DataContext } from '@/goods/state/dataContext';
import { getSupplierContentCard } from '@/marketing/rules/contentCardChoice';
import { contentCardsSlice } from '@/marketing/state/contentCardsSlice';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { ProductListContext, shouldAddSuggestionBlockParams } from './productList';
import { QuickAdd } from './QuickAdd';
import { SupplierAddCartButton } from './SupplierAddCartButton';
import { useCartLabel } from './useCartLabel';
import { handleViewItemScreenEvent } from './viewItemEvent';

interface ProductFooterProps {
  product: ProductRecord;
  /** All packs of the product. The main pack comes first. */
  variants: readonly ProductRecord[];
  subscribeProduct?: (isFromDialog: boolean, productId: string) => void;
  isSubscribing?: boolean;
  setShowSubscribedModal?: (isShown: boolean) => void;
  merchant?: Partial<MerchantRecord>;
  isSearch?: boolean;
  searchType?: string;
  searchQuery?: string;
  buttonTestId?: string;
  priceMovementCard?: Partial<ContentCardRecord>;
  priceMovementProduct?: Partial<ProductRecord>;
  /** The search tab that the owner has chosen. */
  selectedTab?: string;
  screenName?: string;
  index?: number;
  showLowStockNudge?: boolean;
  /** If true, the card doesn't get higher when a discount loads later. */
  keepsHeight?: boolean;
}

type NotesProps = Pick<ProductFooterProps, 'variants' | 'showLowStockNudge' | 'keepsHeight'>;

/** Reasons to buy the product now: low stock, a discount or coins. */
const Notes = ({ variants, showLowStockNudge, keepsHeight }: NotesProps) => {
  const theme = useTheme();
  const styles = useStyles();
  const isLow = showLowStockNudge && isLowStock(variants);
  const promoted =
    (isLow || !keepsHeight) &&
    variants.find((pack) => !isDeletedProduct(pack) && getBonusLabel(pack, BonusCoinSource.CATALOG));
  if (!isLow && !promoted) return null;
  return (
    <View style={isLow ? styles.severalNotes : styles.notes}>
      {isLow ? (
        <View style={styles.nudge}>
          <FAIcon icon={iconNames.CIRCLE_EXCLAMATION} size={14} color={theme.warningText} />
          <Text style={styles.nudgeText}>{texts.KONTI_NA_LANG}</Text>
        </View>
      ) : null}
      {promoted ? (
        <BonusCoins
          product={promoted}
          option={BonusCoinSource.CATALOG}
          tagTestId={catalogTestIds.SHELF_UI.PRODUCT_CARD}
        />
      ) : null}
    </View>
  );
};

/**
 * The lower part of a product's card. Its button adds the product to the cart. If the product is out of stock, the
 * owner can ask the app to tell them when it is back.
 */
export const ProductFooter = ({
  product,
  variants,
  subscribeProduct,
  isSubscribing,
  setShowSubscribedModal,
  merchant,
  isSearch = false,
  searchType = '',
  searchQuery = '',
  buttonTestId,
  priceMovementCard = {},
  priceMovementProduct,
  selectedTab = '',
  screenName = '',
  index,
  showLowStockNudge = false,
  keepsHeight = false,
}: ProductFooterProps) => {
  const styles = useStyles();
  const list = useContext(ProductListContext);
  const isFocused = useFocusCheck();
  const cartLabel = useCartLabel(variants);
  const supplierContentCards = useSelector(contentCardsSlice.selectors.supplierContentCards);
  const [isOpen, setIsOpen] = useState(false);
  const isInCart = cartLabel !== '';
  const state = getCardState({ variants, isInCart, hasPriceMovement: !isEmpty(priceMovementCard) });
  const { subCategory = '', isPartOfCategoryCaptaincy = false } = product;

  const { showOtherSuppliers } = list;
  const isComparable = isSearch && Boolean(product.is_sold_by_multiple_sellers) && showOtherSuppliers !== undefined;
  const link =
    isComparable && !isInCart ? (
      <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={() => showOtherSuppliers(product)}>
        <Text style={styles.link}>{texts.VIEW_IN_OTHER_SHOPS}</Text>
      </TouchableOpacity>
    ) : null;

  if (state === 'outOfStock')
    return (
      <View style={styles.foot}>
        <NotifyMe
          productId={product.id}
          subscribeProduct={subscribeProduct}
          isLoading={isSubscribing}
          setShowSubscribedModal={setShowSubscribedModal}
          index={index}
          isSearch={isSearch}
          searchType={searchType}
          merchant={merchant}
          screenName={screenName}
        />
        {link}
      </View>
    );

  const open = () => {
    const current_screen_name = screenName || screenHistory().currentScreen;
    view_popup({
      parameters: {
        popup_name: isInCart ? popUpNames.EditQuickAddToCartPopUp : popUpNames.AddQuickAddToCartPopUp,
        is_7am_deals: isSevenAmDeals(screenName),
        is_1ws_component: isSuggestionProductBlockList(screenName),
        current_screen_name,
      },
    });
    handleViewItemScreenEvent({
      products: variants,
      viewItemScreen: view_item_quickadd,
      screenName,
      merchants: DataContext.get().merchants,
      selectedTab: isSearch ? selectedTab : '',
      supplierContentCards,
      otherParams: {
        start_id: Date.now(),
        withMOQ: variants.some(({ min_qty }) => toNumber(min_qty) > 1),
        searchString: searchQuery,
      },
    });
    setIsOpen(true);
  };
  const press = () => {
    if (!isFocused()) return;
    click_button({
      parameters: {
        'Button Name': isInCart ? ButtonNames.EDIT : ButtonNames.ADD_TO_CART,
        is_7am_deals: isSevenAmDeals(screenName),
        type_of_search: searchType,
        isPartOfCategoryCaptaincy,
        subCategory,
        is_1ws_component: isSuggestionProductBlockList(screenHistory().currentScreen),
        current_screen_name: screenName,
        ...(shouldAddSuggestionBlockParams(list, screenName) && { productBlockId: list.productBlockId }),
      },
    });
    open();
  };
  const tellClosed = () =>
    click_button({
      parameters: {
        'Button Name': isInCart ? ButtonNames.CLOSE_QUICK_EDIT_CART : ButtonNames.CLOSE_QUICK_ADD_TO_CART,
        ...(isSearch && { 'type of search': searchType }),
        current_screen_name: screenName,
      },
    });

  const supplierCard = getSupplierContentCard({ product, supplierContentCards });
  const isButtonWide = state === 'priceMovement' || Boolean(supplierCard);
  const addButton = () => {
    if (state === 'priceMovement')
      return (
        <View style={styles.whole}>
          <PriceMovementPill
            priceMovementCard={priceMovementCard}
            priceMovementProduct={priceMovementProduct}
            onPress={open}
            screenName={screenName}
            index={index}
          />
        </View>
      );
    if (supplierCard)
      return (
        <SupplierAddCartButton
          contentCard={supplierCard}
          product={product}
          isAlreadyInCart={isInCart}
          onPress={press}
        />
      );
    const button = (
      <CardButton
        label={isInCart ? cartLabel : appStrings.ADD}
        icon={isInCart ? iconNames.PEN : iconNames.PLUS}
        isQuiet={isInCart}
        onPress={press}
        buttonTestID={buttonTestId}
      />
    );
    return isInCart ? <View style={styles.inCart}>{button}</View> : button;
  };
  return (
    <View style={styles.foot}>
      <View style={styles.row}>
        <Notes variants={variants} showLowStockNudge={showLowStockNudge} keepsHeight={keepsHeight && isButtonWide} />
        {addButton()}
      </View>
      {link}
      {isOpen ? (
        <QuickAdd
          product={{ ...product, wholesaleItems: variants.filter(({ id }) => id !== product.id) }}
          rows={variants.length}
          isAlreadyInCart={isInCart}
          current_screen_name={screenName}
          fromScreen={list.fromScreen}
          customListName={list.customListName}
          productBlockId={list.productBlockId}
          searchText={searchQuery}
          searchType={searchType}
          selectedFilterTab={selectedTab}
          subCategory={subCategory}
          isPartOfCategoryCaptaincy={isPartOfCategoryCaptaincy}
          productIndex={index}
          onClosed={tellClosed}
          onDone={() => setIsOpen(false)}
        />
      ) : null}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  foot: { gap: 12 },
  link: { ...Typography.semiBoldText, ...TextSize.row, textAlign: 'center', color: theme.textLow },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    minHeight: 44,
  },
  whole: { width: '100%' },
  // Keeps the notes on the left. This matters on the narrowest phones, where the notes have a line of their own above
  // the button.
  notes: { marginRight: 'auto' },
  // Has room for the low-stock note and for a discount that may load later.
  severalNotes: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    flexGrow: 1,
    flexBasis: 96,
    minHeight: 22,
    columnGap: 8,
    rowGap: 4,
  },
  /**
   * If there is little room, the button's text first breaks into two lines. If that isn't enough, the button goes below
   * the notes.
   */
  inCart: { flexDirection: 'row', flexGrow: 1, flexBasis: 136, justifyContent: 'flex-end' },
  nudge: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  nudgeText: { ...Typography.semiBoldText, ...TextSize.note, flexShrink: 1, color: theme.warningText },
}));
