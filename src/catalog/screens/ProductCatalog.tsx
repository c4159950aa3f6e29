import { useMemo, useRef } from 'react';
import { useSelector } from 'react-redux';
import { useViewComponentTTI } from '@/analytics/timing';
import { useViewSKUListEvent } from '@/analytics/viewing/useViewSKUListEvent';
import { shouldAddSuggestionBlockParams } from '@/catalog/components/card/productList';
import { EmptySearch } from '@/catalog/components/lists/EmptySearch';
import { ProductsList } from '@/catalog/components/lists/ProductsList';
import { CategoryChips } from '@/catalog/components/loading/CategoryChips';
import { useLinkedList } from '@/catalog/components/loading/useLinkedList';
import { useProductCatalogEffect } from '@/catalog/components/loading/useProductCatalogEffect';
import { useGetCategoriesShelf } from '@/catalog/components/shelf/useGetCategoriesShelf';
import { categoryParameters, supplierParameters } from '@/catalog/rules/listParameters';
import { isProductEntry } from '@/catalog/rules/shelf/shelfEntries';
import { texts } from '@/catalog/shelfTexts';
import { suggestionProductBlockSlice } from '@/catalog/state/suggestionProductBlockSlice';
import { DeliveryDateReservationNudgeWrapper } from '@/checkout/components/DeliveryDateReservationNudgeWrapper';
import { CustomList } from '@/contract/catalog';
import { screenNames } from '@/contract/names/screenNames';
import type { CategoryRecord } from '@/contract/records/category';
import type { MerchantRecord } from '@/contract/records/merchant';
import type { ScreenProps } from '@/core/feature';
import { envConfig } from '@/core/settings/envConfig';
import { areSevenAmDeals, getFlashSaleTimerEndTime } from '@/goods/rules/deals/flashSales';
import { PRODUCTS_LIST_SOURCE } from '@/goods/rules/productConstants';
import { productCategoriesSlice } from '@/goods/state/productCategoriesSlice';
import { ProductTemplate } from '@/ui/templates/ProductTemplate';

const { BRAND_ID, MP_TAG_ID, FLASH_SALE, SUPER_DEALS } = PRODUCTS_LIST_SOURCE;

/**
 * The products of one list. This can be a category, a brand, a supplier's whole shop, a list from the app's maker, or a
 * sale.
 */
const ProductCatalog = ({ route, navigation }: ScreenProps<'ProductCatalog'>) => {
  const linked = useLinkedList(route.params);
  const params = linked.data ?? route.params;
  const { source, customListName = '', screenName = screenNames.SKUActivity, fromScreen } = params;
  /** The supplier, if the screen shows its whole shop. */
  const supplier = params.activeMerchant as MerchantRecord | undefined;
  const category = (source === MP_TAG_ID ? (params.categoryDetails ?? {}) : {}) as Partial<CategoryRecord>;
  const merchantId = supplier?.id || category.merchant_id || params.merchantId || envConfig.ZT_DEFAULT_MERCHANT_ID;

  const loaded = useProductCatalogEffect(
    linked.data && {
      source,
      category,
      ids: params.customListData?.ids,
      brandId: source === BRAND_ID ? params.searchQuery : undefined,
      merchantId,
    },
    { screenName, customListName },
  );
  const products = useMemo(() => loaded.items.filter(isProductEntry).map(({ product }) => product), [loaded.items]);
  const block = useSelector(suggestionProductBlockSlice.selectors.productBlock);
  useViewSKUListEvent(products, {
    categories: useSelector(productCategoriesSlice.selectors.categories),
    productBlockId: shouldAddSuggestionBlockParams({ fromScreen, customListName }, screenName) ? block.id : undefined,
  });
  useViewComponentTTI({
    predicate: products.length > 0 && Boolean(params.startTimeToInteractionKey),
    isDoneTTI: useRef(false),
    screenName,
    startTimeToInteractionKey: params.startTimeToInteractionKey,
    componentName: params.componentName,
    shouldRemoveTTIKey: true,
  });

  const { categories } = useGetCategoriesShelf(supplier?.id);
  const choose = (chosen?: CategoryRecord) =>
    supplier &&
    navigation.setParams({
      ...(chosen ? categoryParameters(chosen) : { ...supplierParameters(supplier), source: undefined }),
    });
  const brand = source === BRAND_ID ? products[0]?.brand_name : undefined;
  // For flash sales, count down to the end of the sale that ends first. If all sales are over, hide the countdown.
  const isFlashSale = source === FLASH_SALE;
  const isOver = isFlashSale && loaded.status === 'loaded' && !products.length;
  const end_time =
    isFlashSale && products.length ? getFlashSaleTimerEndTime(products, areSevenAmDeals(products)) : params.end_time;
  // A link to the early-morning deals may be opened later in the day. Then the list has other sales, or none.
  const isLate = customListName === CustomList.SevenAmDeals && !areSevenAmDeals(products);
  const refresh = () => {
    linked.reload();
    loaded.reload();
  };
  const state =
    linked.status === 'failed' ? { status: 'failed' as const, reload: linked.reload, retry: linked.reload } : loaded;
  return (
    <ProductTemplate
      screenName={screenName}
      title={params.title}
      searchText={brand ?? (supplier?.name && texts.searchIn(supplier.name))}
      searchMerchantId={supplier?.id}
      testID="product-catalog"
    >
      <DeliveryDateReservationNudgeWrapper merchantID={merchantId} screenName={screenName} customListID={params.id} />
      {supplier ? (
        <CategoryChips
          categories={categories.filter(({ isFeaturedCustomList }) => !isFeaturedCustomList)}
          chosenId={category.id}
          onChoose={choose}
        />
      ) : null}
      <ProductsList
        key={category.id}
        products={products}
        loaded={state}
        empty={<EmptySearch showSuperDealsButton={source !== SUPER_DEALS} />}
        categoryName={category.name}
        categoryId={category.id}
        searchQuery={params.searchQuery}
        description={isLate ? undefined : params.description}
        banner={params.banner ?? undefined}
        customListName={customListName}
        merchantId={supplier?.id}
        screenName={screenName}
        end_time={end_time}
        show_timer={!isOver && params.show_timer}
        onEnd={refresh}
        showVouchers={Boolean(supplier) && !category.id}
      />
    </ProductTemplate>
  );
};

export default ProductCatalog;
