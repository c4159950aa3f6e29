import { type ReactElement, useCallback, useLayoutEffect, useRef, useState } from 'react';
import { type FlatList, View } from 'react-native';
import { useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { CategoryTile } from '@/contract/records/category';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import { ZTContentLoader } from '@/ui/loaders/ZTContentLoader';
import { ZTRect } from '@/ui/loaders/ZTRect';
import { createStyles } from '@/ui/theme/createStyles';
import { CategoryShelfItem } from './CategoryShelfItem';

interface CategoriesShelfProps {
  categories: readonly CategoryTile[];
  isLoading: boolean;
  /** The id of the open category or list. */
  openId?: string;
  onOpen: (item: CategoryTile) => void;
  screenName: string;
  /** Shown above the categories. */
  header?: ReactElement | null;
}

const tileHeight = 100;
const places = Array.from({ length: 10 }, (_, place) => place);

const CategoriesLoader = () => (
  <ZTContentLoader width={80} height={places.length * 100} viewBox={`0 0 80 ${places.length * 100}`}>
    {places.map((place) => (
      <ZTRect key={place} y={10 + place * 100} width={80} height={80} rx={8} ry={8} />
    ))}
  </ZTContentLoader>
);

/** The column of a supplier's lists and categories. */
export const CategoriesShelf = ({
  categories,
  isLoading,
  openId,
  onOpen,
  screenName,
  header,
}: CategoriesShelfProps) => {
  const styles = useStyles();
  const renderItem = useCallback(
    ({ item }: { item: CategoryTile }) => (
      <CategoryShelfItem item={item} isOpen={item.id === openId} onOpen={onOpen} screenName={screenName} />
    ),
    [openId, onOpen, screenName],
  );
  const list = useRef<FlatList<CategoryTile>>(null);
  const [height, setHeight] = useState(0);
  const lists = categories.filter(({ isFeaturedCustomList }) => isFeaturedCustomList);
  const seen = useRef<{ openId?: string; row: number }>(undefined);
  const place = categories.findIndex(({ id }) => id === openId);
  // Keep the open category visible, because lists that load later push it down. A category that the owner has just
  // pressed is already visible.
  useLayoutEffect(() => {
    if (place < 0 || !list.current) return;
    const isTapped = seen.current !== undefined && seen.current.openId !== openId;
    const row = isTapped || !seen.current ? Math.min(place, 2) : seen.current.row;
    seen.current = { openId, row };
    if (!isTapped) list.current.scrollToOffset({ offset: Math.max(0, place - row) * tileHeight, animated: false });
  }, [place, isLoading]);
  const timing = { screenName, shouldRemoveTTIKey: true };
  useViewComponentTTI({
    ...timing,
    predicate: !isLoading && categories.length > 0,
    isDoneTTI: useRef(false),
    startTimeToInteractionKey: storageKeys.TTI_START_CATEGORIES_SHELF,
    componentName: ttiComponentNames.ORDER_DASHBOARD_ACTIVITY.categoryList,
  });
  useViewComponentTTI({
    ...timing,
    predicate: !isLoading && categories.some(({ isFeaturedCategory }) => isFeaturedCategory),
    isDoneTTI: useRef(false),
    startTimeToInteractionKey: storageKeys.TTI_START_FEATURED_CATEGORIES_SHELF_UI,
    componentName: ttiComponentNames.FEATURED_CATEGORIES,
  });
  if (isLoading) {
    return (
      <View style={[styles.column, styles.loading]}>
        <CategoriesLoader />
      </View>
    );
  }
  return (
    <ZTFlatList
      ref={list}
      style={styles.column}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      // Lists that load late push the open category down. With this height, the column can always scroll down to it.
      contentContainerStyle={{ minHeight: height + lists.length * tileHeight }}
      data={categories}
      renderItem={renderItem}
      keyExtractor={({ id }) => id}
      ListHeaderComponent={header}
      getItemLayout={(_, index) => ({ length: tileHeight, offset: tileHeight * index, index })}
      showsVerticalScrollIndicator={false}
    />
  );
};

const useStyles = createStyles((theme) => ({
  column: { flexGrow: 0, flexShrink: 0, width: '24%', backgroundColor: theme.sectionBodyBackground },
  loading: { alignItems: 'center', overflow: 'hidden' },
}));
