import { memo, useEffect } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { view_category_list, view_custom_category_list, view_featured_category } from '@/analytics/events/browsing';
import { screenHistory } from '@/analytics/screenHistory';
import { MerchantLine } from '@/catalog/components/pieces/MerchantLine';
import { toTile } from '@/catalog/rules/shelf/shelfTiles';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { screenNames } from '@/contract/names/screenNames';
import type { CategoryRecord, CategoryTile } from '@/contract/records/category';
import { isFlagEnabled } from '@/core/state/featureFlags';
import {
  cartBonusCategory,
  isFeaturedMegaCategory,
  MAX_CUSTOM_CATEGORIES_COUNT,
  MAX_FEATURED_CATEGORIES_COUNT,
  myTopItemsFeaturedCategory,
} from '@/goods/rules/categories/builtInCategories';
import { DataContext } from '@/goods/state/dataContext';
import { customListSlice } from '@/marketing/state/customListSlice';
import { TextSize, Typography } from '@/ui/styles/typography';
import { formatCategoryNameForTestId, getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { InViewport } from '@/ui/viewport/InViewport';
import { TileGrid } from './TileGrid';

interface CategoryProps {
  category: CategoryRecord;
  /** The tiles of all sections. The component shows only those of its own section. */
  subcategories: readonly CategoryTile[];
  merchantId?: string;
  showMerchant?: boolean;
  screenName?: string;
}

/**
 * The tiles of the featured section. The cart bonus or the store's top items come first, then the lists, and then the
 * featured categories.
 */
const useFeaturedTiles = ({ category, subcategories, merchantId, screenName }: CategoryProps) => {
  const customLists = useSelector(customListSlice.selectors.customList);
  const lists = customLists
    .filter(({ merchant_id = '' }) => merchant_id === merchantId)
    .slice(0, MAX_CUSTOM_CATEGORIES_COUNT)
    .map(toTile);
  const isBonusOffered = screenName === screenNames.BuyLandingPage && isFlagEnabled(featureFlagKeys.IS_OWS_ENABLED);
  const featured = (category.featuredCategoryIds ?? [])
    .flatMap((id) => subcategories.find((tile) => tile.id === id) ?? [])
    .slice(0, MAX_FEATURED_CATEGORIES_COUNT);
  const shortcut = isBonusOffered ? cartBonusCategory : { ...myTopItemsFeaturedCategory, merchant_id: merchantId };
  return { tiles: [shortcut, ...lists, ...featured], count: lists.length };
};

/** A section of the catalog: its name, and a grid of its categories. */
export const Category = memo((section: CategoryProps) => {
  const styles = useStyles();
  const { category, subcategories, merchantId, showMerchant, screenName = '' } = section;
  const { id, name = '', recommendation_id } = category;
  const isFeatured = isFeaturedMegaCategory(category);
  const featured = useFeaturedTiles(section);
  const tiles = isFeatured ? featured.tiles : subcategories.filter(({ related_tags }) => related_tags?.includes(id));
  const { runEventViewCategoryList } = view_category_list();
  const listCount = isFeatured ? featured.count : 0;
  useEffect(() => {
    if (listCount)
      view_custom_category_list({
        parameters: { current_screen_name: screenHistory().currentScreen, number_of_custom_categories: listCount },
      });
  }, [listCount]);
  const tellViewed = () => {
    runEventViewCategoryList({
      name_of_category_viewed: name,
      merchant_id: merchantId,
      merchants: DataContext.get().merchants,
      screenName: screenHistory().currentScreen,
    });
    if (isFeatured) view_featured_category({ parameters: { current_screen_name: screenName, recommendation_id } });
  };
  return (
    <InViewport onEnter={tellViewed} style={styles.section}>
      <Text style={styles.title} accessibilityRole="header" {...getID(formatCategoryNameForTestId(name))}>
        {name}
      </Text>
      {showMerchant && !isFeatured ? (
        <View style={styles.merchant}>
          <MerchantLine merchantId={category.merchant_id ?? undefined} />
        </View>
      ) : null}
      <TileGrid tiles={tiles} />
    </InViewport>
  );
});

const useStyles = createStyles((theme) => ({
  section: { paddingVertical: 12, backgroundColor: theme.surface },
  title: { ...Typography.boldText, ...TextSize.lead, marginHorizontal: 14, color: theme.textHigh },
  merchant: { marginTop: 2, marginHorizontal: 14 },
}));
