import type { Recommendations } from '@/catalog/rules/recommendations/rows';
import type { CategoryRecord, CategoryTile } from '@/contract/records/category';
import type { CustomListEntry } from '@/contract/records/marketingTool';
import { eachIdOnce } from '@/core/values/lists';
import { MAX_CUSTOM_CATEGORIES_COUNT } from '@/goods/rules/categories/builtInCategories';
import { getAllCategories, getShelfUIMerchantCategories } from '@/goods/rules/categories/categoryLists';

interface Shelf {
  storedCategories: readonly CategoryRecord[];
  customLists: readonly CustomListEntry[];
  recommendations: Recommendations;
  merchantId: string;
  /** True for stores with few suppliers. These stores see only the categories, not the lists. */
  isSimplified: boolean;
}

/** A tile for a list that is shown among the categories. */
export const toTile = (list: CustomListEntry): CategoryTile => ({
  ...list,
  image: list.custom_list_thumbnail_image,
  name: list.title,
  category_box_color: 'transparent',
  isFeaturedCustomList: true,
});

/** The tiles next to a supplier's products. The tiles for lists come first, then those for categories. */
export const getShelfTiles = ({
  storedCategories,
  customLists,
  recommendations,
  merchantId,
  isSimplified,
}: Shelf): readonly CategoryTile[] => {
  if (isSimplified) return eachIdOnce(getAllCategories({ storedCategories, merchantId }));
  const lists = customLists.filter(({ merchant_id = '' }) => merchant_id === merchantId);
  return eachIdOnce<CategoryTile>([
    ...lists.slice(0, MAX_CUSTOM_CATEGORIES_COUNT).map(toTile),
    ...getShelfUIMerchantCategories({ storedCategories, merchantID: merchantId, recommendations }),
  ]);
};
