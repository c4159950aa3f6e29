import { type ComponentType, type ReactElement, useMemo, useRef } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { useScrollScreen } from '@/analytics/viewing/scrollEvents';
import { CategoryListSkeleton } from '@/catalog/components/skeletons/CategoryListSkeleton';
import { loadMissingCatalog } from '@/catalog/requests/atStart';
import { useGetCategories } from '@/catalog/requests/categories';
import { useGetMerchants } from '@/catalog/requests/merchants';
import { getFeaturedCategoriesReco } from '@/catalog/rules/recommendations/categories';
import { texts } from '@/catalog/shelfTexts';
import { recommendationsSlice } from '@/catalog/state/recommendationsSlice';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { CategoryRecord } from '@/contract/records/category';
import type { MerchantRecord } from '@/contract/records/merchant';
import { isBuyLandingCategoryList } from '@/goods/rules/categories/builtInCategories';
import { getCategorySections } from '@/goods/rules/categories/categoryLists';
import { LoadedList } from '@/ui/lists/LoadedList';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { Spacing } from '@/ui/styles/spacing';
import { createStyles } from '@/ui/theme/createStyles';
import { ViewportTracker } from '@/ui/viewport/ViewportTracker';
import { Category } from './Category';

interface CategoryListViewProps {
  merchantId?: string;
  showCategoriesForAllMerchants?: boolean;
  /** One of `CATEGORIES_LIST_SOURCES`. */
  source?: string;
  screenName: string;
  header?: ComponentType | ReactElement;
  /** If true, only the header is shown at first, so that the top of the screen appears sooner. */
  isHeaderAlone?: boolean;
  footer?: ComponentType | ReactElement;
}

const startKeys: Readonly<Record<string, string>> = {
  [screenNames.OrderDashBoardActivity]: storageKeys.TTI_START_MERCHANT_SELECTION,
  [screenNames.BuyLandingPage]: storageKeys.TTI_START_BUY_LANDING_PAGE,
};

const noMerchants: readonly MerchantRecord[] = [];
const noCategories: readonly CategoryRecord[] = [];
const nothingYet = <View />;
// The skeleton has its own margins, so the margins of the page are removed here.
const skeleton = (
  <View style={{ marginHorizontal: -Spacing.sectionPaddingHorizontal }}>
    <CategoryListSkeleton />
  </View>
);
const headerAlone = { status: 'loading', reload: () => {} } as const;

/** The catalog in sections, with the header and the footer of the screen. */
export const CategoryListView = ({
  merchantId,
  showCategoriesForAllMerchants = false,
  source,
  screenName,
  header,
  isHeaderAlone = false,
  footer,
}: CategoryListViewProps) => {
  const styles = useStyles();
  const suppliers = useGetMerchants();
  const categories = useGetCategories();
  const loaded = { ...(suppliers.status === 'loaded' ? categories : suppliers), reload: loadMissingCatalog };
  const recommendations = useSelector(recommendationsSlice.selectors.recommendations);
  const merchants = suppliers.data ?? noMerchants;
  const storedCategories = (!isHeaderAlone && categories.data) || noCategories;
  const { sections, tiles } = useMemo(() => {
    const catalog = { storedCategories, recommendations, merchants, merchantId };
    const featured = isBuyLandingCategoryList(source)
      ? getFeaturedCategoriesReco({ ...catalog, screenName })
      : undefined;
    return getCategorySections({ ...catalog, isOfAllMerchants: showCategoriesForAllMerchants, featured });
  }, [storedCategories, recommendations, merchants, merchantId, source, screenName, showCategoriesForAllMerchants]);

  const areOfSeveral = new Set(tiles.map(({ merchant_id }) => merchant_id)).size > 1;
  const { runScrollScreen } = useScrollScreen();
  const isDoneTTI = useRef(false);
  const startTimeToInteractionKey = startKeys[screenName];
  useViewComponentTTI({
    predicate: sections.length > 0 && startTimeToInteractionKey !== undefined,
    isDoneTTI,
    screenName,
    startTimeToInteractionKey,
    componentName: ttiComponentNames.ORDER_DASHBOARD_ACTIVITY.categoryList,
    shouldRemoveTTIKey: true,
  });
  const featuredIds = sections[0]?.featuredCategoryIds ?? [];
  useViewComponentTTI({
    predicate: tiles.some(({ id }) => featuredIds.includes(id)),
    isDoneTTI: useRef(false),
    screenName,
    startTimeToInteractionKey: storageKeys.TTI_START_FEATURED_CATEGORIES_BUY_LANDING,
    componentName: ttiComponentNames.FEATURED_CATEGORIES,
    shouldRemoveTTIKey: true,
  });
  return (
    <ViewportTracker>
      <LoadedList
        loaded={isHeaderAlone ? headerAlone : loaded}
        data={loaded.status === 'loaded' ? sections : noCategories}
        skeleton={isHeaderAlone ? nothingYet : skeleton}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <Category
            category={item}
            subcategories={tiles}
            merchantId={merchantId}
            showMerchant={areOfSeveral}
            screenName={screenName}
          />
        )}
        ItemSeparatorComponent={() => <View style={styles.gap} />}
        ListHeaderComponent={header}
        ListFooterComponent={isHeaderAlone ? undefined : footer}
        failedText={texts.SHELF_NOT_LOADED}
        empty={<ZTEmptyList message={texts.NO_CATEGORIES} />}
        onScroll={runScrollScreen}
        // A section draws all its tiles, so begin with few sections.
        initialNumToRender={2}
      />
    </ViewportTracker>
  );
};

const useStyles = createStyles((theme) => ({ gap: { height: 8, backgroundColor: theme.backgroundColor } }));
