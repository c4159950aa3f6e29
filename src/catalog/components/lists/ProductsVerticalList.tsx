import { type ComponentProps, type ReactElement, useEffect, useMemo, useRef, useState } from 'react';
import { type FlatList, View, type ViewToken } from 'react-native';
import type { useScrollScreen } from '@/analytics/viewing/scrollEvents';
import type { ProductListParams } from '@/catalog/routes';
import { isOutOfStockRow, type SearchRow } from '@/catalog/rules/search/arrangeSearchProducts';
import type { ProductRecord } from '@/contract/records/product';
import { appStrings } from '@/core/appStrings';
import { useRouteParams } from '@/core/useRouteParams';
import { PRODUCTS_LIST_SOURCE } from '@/goods/rules/productConstants';
import { useScrollSpan } from '@/ui/hooks/useScrollSpan';
import { LoadedList } from '@/ui/lists/LoadedList';
import { createStyles } from '@/ui/theme/createStyles';
import { ViewportTracker } from '@/ui/viewport/ViewportTracker';
import { EmptySearch } from './EmptySearch';
import { OOSListHeader } from './OOSListHeader';
import { ProductSkeleton } from './ProductSkeleton';

type Loaded = ComponentProps<typeof LoadedList>['loaded'];

interface ProductsVerticalListProps {
  /** One of the rows can be the heading above the products that are out of stock. */
  products: readonly SearchRow[];
  /** The result of `usePages`. */
  loaded: Loaded;
  renderItem: (product: ProductRecord, index: number) => ReactElement;
  customHeader?: ReactElement | null;
  renderListFooterComponent?: ReactElement | null;
  empty?: ReactElement;
  /** Runs when the list stops scrolling. It gets the mother product ids of the products that are visible then. */
  onScrollScreen?: ReturnType<typeof useScrollScreen>['runScrollScreen'];
}

const { custom_list, order_again, reco_for_you } = PRODUCTS_LIST_SOURCE.SUGGESTION_BLOCK;
const shortLists: readonly unknown[] = [custom_list, order_again, reco_for_you];
const whole = { itemVisiblePercentThreshold: 95 };
/** The delay before the list scrolls to a product, in milliseconds. The list needs this time to draw new rows. */
const settling = 500;

const Gap = () => <View style={{ height: 8 }} />;

/** A list of products under a header. It loads page by page. */
export const ProductsVerticalList = ({
  products,
  loaded,
  renderItem,
  customHeader,
  renderListFooterComponent,
  empty = <EmptySearch />,
  onScrollScreen,
}: ProductsVerticalListProps) => {
  const styles = useStyles();
  const list = useRef<FlatList<SearchRow>>(null);
  const { source, otherParams } = useRouteParams<ProductListParams>();
  const [seen] = useState(() => {
    const state = { product_ids: [] as readonly unknown[] };
    const follow = ({ viewableItems }: { viewableItems: ViewToken<SearchRow>[] }) => {
      if (viewableItems.length)
        state.product_ids = viewableItems.map(
          ({ item }) => ('mother_product_id' in item && item.mother_product_id) || 0,
        );
    };
    return { state, follow };
  });
  const scroll = useScrollSpan((nativeEvent) => onScrollScreen?.({ nativeEvent }, true, seen.state));

  const isEmpty = !products.length;
  const wanted = otherParams?.scrollToId;
  const target = wanted ? products.findIndex(({ id }) => id === wanted) : -1;
  useEffect(() => {
    if (target < 0) return;
    const timer = setTimeout(() => list.current?.scrollToIndex({ index: target, animated: true }), settling);
    return () => clearTimeout(timer);
  }, [target]);

  const skeleton = useMemo(
    () => (
      <View style={styles.skeleton}>
        <ProductSkeleton />
        <ProductSkeleton />
        <ProductSkeleton />
      </View>
    ),
    [styles],
  );
  return (
    <ViewportTracker>
      <LoadedList
        ref={list}
        loaded={loaded}
        data={products}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (isOutOfStockRow(item) ? <OOSListHeader /> : renderItem(item, index))}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={customHeader}
        ListFooterComponent={renderListFooterComponent}
        empty={empty}
        failedText={appStrings.PRODUCTS_NOT_LOADED}
        skeleton={skeleton}
        initialNumToRender={shortLists.includes(source) ? products.length : 6}
        onEndReachedThreshold={1.5}
        viewabilityConfig={whole}
        onViewableItemsChanged={seen.follow}
        onScroll={scroll}
        // The rows above the target may not be drawn yet. If so, first jump to where the target should be. Then scroll
        // to the target itself.
        onScrollToIndexFailed={({ index, averageItemLength }) => {
          list.current?.scrollToOffset({ offset: index * averageItemLength, animated: false });
          setTimeout(() => list.current?.scrollToIndex({ index, animated: true }), settling);
        }}
        style={styles.list}
        contentContainerStyle={[styles.content, !customHeader && styles.headless]}
        ListHeaderComponentStyle={customHeader ? [styles.header, !isEmpty && styles.wide] : undefined}
        ListFooterComponentStyle={isEmpty ? styles.inset : undefined}
      />
    </ViewportTracker>
  );
};

const useStyles = createStyles((theme) => ({
  list: { flex: 1, backgroundColor: theme.backgroundColor },
  content: { flexGrow: 1, paddingHorizontal: 14, paddingBottom: 24 },
  headless: { paddingTop: 14 },
  header: { marginBottom: 14 },
  // The banners in the header use the whole width, so this removes the side margins of the list around the header.
  // Don't use it for an empty list, because an empty list has no side margins.
  wide: { marginHorizontal: -14 },
  inset: { paddingHorizontal: 14 },
  skeleton: { gap: 8 },
}));
