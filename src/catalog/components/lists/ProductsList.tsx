import { type ComponentProps, type ReactElement, useCallback, useEffect, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { useScrollScreen } from '@/analytics/viewing/scrollEvents';
import { Product } from '@/catalog/components/card/Product';
import { ProductListContext } from '@/catalog/components/card/productList';
import { CustomHeaderView } from '@/catalog/components/headers/CustomHeaderView';
import { NotifyFlash } from '@/catalog/components/notify/NotifyFlash';
import type { ProductListParams } from '@/catalog/routes';
import { getRecommendedProducts } from '@/catalog/rules/recommendations/products';
import { ATTRIBUTE, getNewestRecommendation, getRecommendedIds } from '@/catalog/rules/recommendations/rows';
import { isOutOfStockRow, type SearchRow } from '@/catalog/rules/search/arrangeSearchProducts';
import { recommendationsSlice } from '@/catalog/state/recommendationsSlice';
import { suggestionProductBlockSlice } from '@/catalog/state/suggestionProductBlockSlice';
import { CustomList } from '@/contract/catalog';
import { VoucherSource } from '@/contract/promotions';
import type { ProductRecord } from '@/contract/records/product';
import { envConfig } from '@/core/settings/envConfig';
import { dispatch } from '@/core/state/store';
import { useRouteParams } from '@/core/useRouteParams';
import { activeMerchantSlice } from '@/goods/state/activeMerchantSlice';
import { updatePopUp } from '@/goods/state/productQuantitySlice';
import { productsSlice } from '@/goods/state/productsSlice';
import { SevenAmSuperDealsBanner } from '@/vouchers/components/sales/SevenAmSuperDealsBanner';
import { SevenAmUpcomingDealsBanner } from '@/vouchers/components/sales/SevenAmUpcomingDealsBanner';
import { Vouchers } from '@/vouchers/components/Vouchers';
import { OtherSuppliers } from './OtherSuppliers';
import { ProductsVerticalList } from './ProductsVerticalList';

type List = ComponentProps<typeof ProductsVerticalList>;

interface ProductsListProps extends Pick<List, 'loaded' | 'empty'> {
  products: readonly SearchRow[];
  categoryName?: string;
  /** The search text, or the name of the list, that led to the products. */
  searchQuery?: string;
  description?: string;
  banner?: string;
  /** One of `CustomList`, if the app makes the list itself. */
  customListName?: string;
  /**
   * The supplier whose shop shows the list. If the list also has products of other suppliers, each card names its
   * supplier.
   */
  merchantId?: string;
  screenName?: string;
  categoryId?: string | number;
  /** One of `SEARCH_TYPES`, if the products are search results. */
  searchType?: string;
  end_time?: string;
  show_timer?: string | number | boolean;
  /** Runs when the countdown has ended. */
  onEnd?: () => void;
  isPushNavigation?: boolean;
  showVouchers?: boolean;
  /** Shown instead of the usual header, which has the banner and the name of the list. */
  customHeader?: ReactElement;
  customFooter?: ReactElement | null;
  selectedTab?: string;
}

/** Lists of offers that also show banners for the early-morning deals. */
const otherOffers: readonly string[] = [CustomList.SuperDeals, CustomList.OnSale];

const hasOthers = (rows: readonly SearchRow[], merchantId: string) =>
  rows.some((row) => !isOutOfStockRow(row) && row.merchant_id !== merchantId);

/** The recommended products of a category, with their own banner. */
const useCategoryRecommendation = (categoryId: string) => {
  const recommendations = useSelector(recommendationsSlice.selectors.recommendations);
  const storedProducts = useSelector(productsSlice.selectors.products);
  const merchantId = useSelector(activeMerchantSlice.selectors.merchant).id;
  return useMemo(() => {
    const row = getNewestRecommendation(recommendations, {
      recommendationAttribute: ATTRIBUTE.product,
      targetAttribute: ATTRIBUTE.category,
      targetValue: categoryId,
    });
    if (!row) return undefined;
    const products = getRecommendedProducts({ recommendedIds: getRecommendedIds(row), storedProducts, merchantId });
    return { id: row.id, image: row.image, borderColor: row.border_color, products };
  }, [recommendations, storedProducts, merchantId, categoryId]);
};

/** A supplier's products under the header of their category, list or search. */
export const ProductsList = ({
  products,
  loaded,
  empty,
  categoryName = '',
  searchQuery,
  description = '',
  banner,
  customListName = '',
  merchantId = envConfig.ZT_DEFAULT_MERCHANT_ID,
  screenName,
  categoryId = '',
  searchType,
  end_time,
  show_timer,
  onEnd,
  isPushNavigation,
  showVouchers = false,
  customHeader,
  customFooter,
  selectedTab,
}: ProductsListProps) => {
  const { fromScreen, categoryDetails } = useRouteParams<ProductListParams>();
  const recommendations = useCategoryRecommendation(String(categoryId));
  const merchant = useSelector(activeMerchantSlice.selectors.merchant);
  const productBlockId = useSelector((state: object) => suggestionProductBlockSlice.selectors.productBlock(state).id);
  const { runScrollScreen } = useScrollScreen();
  // The pop-up about added products belongs to the list that was open before, so close it.
  useEffect(() => {
    dispatch(updatePopUp({ showPopUp: false, popUpDetails: [] }));
  }, []);

  const isCustomList = Boolean(customListName);
  const listId = String(categoryDetails?.id ?? categoryId);
  const details = useMemo(
    () => ({
      fromScreen,
      customListName,
      customListID: isCustomList ? listId : '',
      productBlockId,
    }),
    [fromScreen, customListName, isCustomList, listId, productBlockId],
  );
  const isSearch = Boolean(searchType);
  const showMerchant = useMemo(() => hasOthers(products, merchantId), [products, merchantId]);
  const renderItem = useCallback(
    (product: ProductRecord, index: number) => (
      <Product
        product={product}
        index={index}
        searchQuery={searchQuery}
        searchType={searchType}
        isSearch={isSearch}
        isPushNavigation={isPushNavigation}
        selectedTab={selectedTab}
        screenName={screenName}
        showMerchant={showMerchant}
        testId={`product-${index}`}
      />
    ),
    [searchQuery, searchType, isSearch, isPushNavigation, selectedTab, screenName, showMerchant],
  );
  const isMorningDeals = customListName === CustomList.SevenAmDeals;
  const header = customHeader ?? (
    <>
      <CustomHeaderView
        categoryName={categoryName}
        customListName={customListName}
        banner={banner}
        description={description}
        recommendations={recommendations}
        end_time={end_time}
        show_timer={show_timer}
        screenName={screenName}
        isSevenAmDeals={isMorningDeals}
        onEnd={onEnd}
      />
      {otherOffers.includes(customListName) ? (
        <>
          <SevenAmSuperDealsBanner screenName={screenName} style={styles.offer} />
          <SevenAmUpcomingDealsBanner screenName={screenName} style={styles.offer} />
        </>
      ) : null}
      {showVouchers ? (
        <Vouchers
          source={VoucherSource.PRODUCT_CATALOG}
          merchant={merchant}
          screenName={screenName}
          containerStyles={styles.vouchers}
        />
      ) : null}
    </>
  );
  return (
    <ProductListContext.Provider value={details}>
      <OtherSuppliers selectedTab={selectedTab}>
        <ProductsVerticalList
          products={products}
          loaded={loaded}
          empty={empty}
          renderItem={renderItem}
          customHeader={header}
          renderListFooterComponent={
            isMorningDeals ? (
              <SevenAmUpcomingDealsBanner isUpcomingDeals screenName={screenName} style={styles.next} />
            ) : (
              customFooter
            )
          }
          onScrollScreen={runScrollScreen}
        />
      </OtherSuppliers>
      <NotifyFlash />
    </ProductListContext.Provider>
  );
};

const styles = StyleSheet.create({
  vouchers: { marginTop: 12 },
  offer: { marginTop: 14, marginHorizontal: 14 },
  next: { marginTop: 14 },
});
