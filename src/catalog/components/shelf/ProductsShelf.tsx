import { useCallback, useEffect, useMemo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { api_item_list_loaded } from '@/analytics/events/browsing';
import { ProductListContext } from '@/catalog/components/card/productList';
import { CustomHeaderView } from '@/catalog/components/headers/CustomHeaderView';
import { ProductSkeleton } from '@/catalog/components/lists/ProductSkeleton';
import { useProductCatalogEffect } from '@/catalog/components/loading/useProductCatalogEffect';
import { useMerchant } from '@/catalog/components/merchants/useMerchant';
import { countProducts, type ShelfListEntry } from '@/catalog/rules/shelf/shelfEntries';
import { texts as shelfTexts } from '@/catalog/shelfTexts';
import type { CategoryTile } from '@/contract/records/category';
import type { MerchantRecord } from '@/contract/records/merchant';
import { appStrings } from '@/core/appStrings';
import type { RouteParams } from '@/core/routes';
import { envConfig } from '@/core/settings/envConfig';
import { cartBonusCategory } from '@/goods/rules/categories/builtInCategories';
import { LoadedList } from '@/ui/lists/LoadedList';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { createStyles } from '@/ui/theme/createStyles';
import { ViewportTracker } from '@/ui/viewport/ViewportTracker';
import { ArrivalQuickAdd } from './ArrivalQuickAdd';
import { MerchantCardHeader } from './MerchantCardHeader';
import { ShelfRow } from './ShelfRow';
import { useScrollMarks } from './useScrollMarks';

interface ProductsShelfProps {
  params: RouteParams<'ProductShelfUI'>;
  /** The open category or list. */
  entry: Partial<CategoryTile>;
  merchant: MerchantRecord;
  screenName: string;
}

const keyOf = ({ id }: ShelfListEntry) => id;
const half = { itemVisiblePercentThreshold: 50 };

/** The products of the open category or list. */
export const ProductsShelf = ({ params, entry, merchant, screenName }: ProductsShelfProps) => {
  const styles = useStyles();
  const { width: windowWidth } = useWindowDimensions();
  const width = Math.min(windowWidth, 480) * 0.76;
  const category = entry.name || params.searchQuery || '';
  const merchantId = entry.merchant_id ?? merchant.id;
  const list = { source: params.source, category: entry, ids: params.customListData?.ids, merchantId, isShelf: true };
  const products = useProductCatalogEffect(list, { screenName, customListName: params.customListName });
  const { marks, seeRows } = useScrollMarks({ categoryId: entry.id, category, merchantId, screenName });
  // The products for the cart bonus come from the shop of the app's maker, even on another supplier's shelf.
  const isBonus = entry.id === cartBonusCategory.id;
  const { merchant: maker } = useMerchant({ merchant_id: envConfig.ZT_DEFAULT_MERCHANT_ID });
  const shop = isBonus && maker.id ? maker : merchant;
  const isLoaded = products.status === 'loaded';
  useEffect(() => {
    const state = isLoaded && countProducts(products.items, params.searchQuery);
    if (state) api_item_list_loaded({ parameters: { ...state, current_screen_name: screenName } });
  }, [isLoaded, products.items, params.searchQuery, screenName]);

  const { customListName = '' } = params;
  const customListID = (params.customListData && entry.id) || '';
  const details = useMemo(() => ({ customListName, customListID }), [customListName, customListID]);
  const renderItem = useCallback(
    ({ item, index }: { item: ShelfListEntry; index: number }) => (
      <ShelfRow
        entry={item}
        index={index}
        category={category}
        disclaimer={entry.disclaimer}
        screenName={screenName}
        marks={marks}
        width={width}
        merchantId={shop.id}
      />
    ),
    [category, entry.disclaimer, screenName, marks, width, shop.id],
  );
  return (
    <ProductListContext.Provider value={details}>
      <ViewportTracker style={styles.column}>
        <LoadedList
          key={entry.id}
          loaded={products}
          data={products.items}
          renderItem={renderItem}
          keyExtractor={keyOf}
          contentContainerStyle={styles.content}
          emptyListContainerStyles={styles.content}
          ListHeaderComponent={
            <>
              <MerchantCardHeader merchant={shop} />
              {params.customListData ? (
                <View style={styles.banner}>
                  <CustomHeaderView
                    isShelfUI
                    shelfWidth={width}
                    categoryName={category}
                    customListName={customListName}
                    banner={params.banner ?? undefined}
                    description={params.description ?? ''}
                    end_time={params.end_time}
                    show_timer={params.show_timer}
                    showVoucherCarousel={false}
                    screenName={screenName}
                  />
                </View>
              ) : null}
            </>
          }
          // Not more than four rows fit on the screen.
          initialNumToRender={4}
          onEndReachedThreshold={1.5}
          maxToRenderPerBatch={2}
          viewabilityConfig={half}
          onViewableItemsChanged={seeRows}
          skeleton={
            <View style={styles.skeleton}>
              <ProductSkeleton footer={false} />
            </View>
          }
          failedText={appStrings.PRODUCTS_NOT_LOADED}
          empty={<ZTEmptyList message={shelfTexts.NOTHING_HERE} />}
        />
      </ViewportTracker>
      <ArrivalQuickAdd params={params} screenName={screenName} />
    </ProductListContext.Provider>
  );
};

const useStyles = createStyles((theme) => ({
  column: { flex: 1, backgroundColor: theme.backgroundColor },
  content: { paddingHorizontal: 8, paddingBottom: 24 },
  banner: { marginBottom: 8, borderRadius: 8, overflow: 'hidden' },
  skeleton: { overflow: 'hidden' },
}));
