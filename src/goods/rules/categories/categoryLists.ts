import {
  type FeaturedCategories,
  getFeaturedCategoriesReco,
  getRecommendedMerchants,
} from '@/catalog/rules/recommendations/categories';
import type { Recommendations } from '@/catalog/rules/recommendations/rows';
import { screenNames } from '@/contract/names/screenNames';
import type { CategoryRecord, CategoryTile } from '@/contract/records/category';
import type { MerchantRecord } from '@/contract/records/merchant';
import { isCrumbo, isNuro } from '@/core/settings/editions';
import { eachIdOnce } from '@/core/values/lists';
import { TAG_NAMESPACE } from '@/goods/rules/productConstants';
import { featuredMegaCategory, MAX_FEATURED_CATEGORIES_COUNT, viewMoreCategoryPlaceholder } from './builtInCategories';

type Categories = readonly CategoryRecord[];

const isTile = ({ namespace }: CategoryRecord) => namespace === TAG_NAMESPACE.category;
const isSection = ({ namespace }: CategoryRecord) => namespace === TAG_NAMESPACE.mega_category;
const isUnder =
  ({ id }: CategoryRecord) =>
  ({ related_tags }: CategoryRecord) =>
    related_tags?.includes(id) ?? false;

interface Catalog {
  storedCategories: Categories;
  recommendations: Recommendations;
  merchants: readonly MerchantRecord[];
  merchantId: string | undefined;
  /** If true, the categories of all suppliers are listed. */
  isOfAllMerchants?: boolean;
  /** The categories that are recommended for the screen. */
  featured?: FeaturedCategories;
}

/** The sections of the catalog and the tiles in them. If there are no categories, both are empty. */
export const getCategorySections = (catalog: Catalog): { sections: Categories; tiles: readonly CategoryTile[] } => {
  const { storedCategories, recommendations, merchants, merchantId, isOfAllMerchants, featured } = catalog;
  const hasOneShop = isNuro() || isCrumbo();
  const shown = new Set([
    merchantId,
    ...(isOfAllMerchants && !hasOneShop ? merchants : []).map(({ id }) => String(id)),
  ]);
  const special = new Map(featured?.items.map((category) => [category.id, category]));
  const own = storedCategories
    .filter(({ merchant_id }) => merchant_id && shown.has(merchant_id))
    .map((category) => special.get(category.id) ?? category);

  const tiles = own.filter(isTile);
  const [first] = tiles;
  if (!first) return { sections: [], tiles: [] };
  const { category_box_color, category_text_color } = first;
  const recommended = getRecommendedMerchants(recommendations, merchants).map((merchant) => ({
    ...merchant,
    category_box_color,
    category_text_color,
  }));
  const sections = own.filter((category) => isSection(category) && tiles.some(isUnder(category)));
  const featuredSection = {
    ...featuredMegaCategory,
    merchant_id: merchantId ?? '',
    featuredCategoryIds: featured?.categoryIds ?? [],
    recommendation_id: featured?.id ?? '',
  };
  return { sections: hasOneShop ? sections : [featuredSection, ...sections], tiles: [...tiles, ...recommended] };
};

interface Grid {
  storedCategories: Categories;
  merchantId?: string;
  /** The largest number of tiles. 0 means no limit. */
  limit?: number;
  /** If true, and if there are more categories, the last tile leads to them. */
  showViewMore?: boolean;
}

/** The tiles of all categories, without sections. */
export const getAllCategories = ({ storedCategories, merchantId, limit = 0, showViewMore }: Grid): CategoryTile[] => {
  const tiles = storedCategories.filter(
    (category) => isTile(category) && (!merchantId || category.merchant_id === merchantId),
  );
  if (!limit || tiles.length <= limit) return tiles;
  return showViewMore ? [...tiles.slice(0, limit - 1), viewMoreCategoryPlaceholder] : tiles.slice(0, limit);
};

interface Shelf {
  storedCategories: Categories;
  merchantID: string | undefined;
  recommendations?: Recommendations;
}

/**
 * The categories next to a supplier's shelf. The recommended categories come first. The other categories follow,
 * section by section.
 */
export const getShelfUIMerchantCategories = ({ storedCategories, merchantID, recommendations = [] }: Shelf) => {
  const own = storedCategories.filter(({ merchant_id }) => merchant_id === merchantID);
  const tiles = own.filter(isTile);
  const { items } = getFeaturedCategoriesReco({
    screenName: screenNames.BuyLandingPage,
    merchantId: merchantID,
    recommendations,
    storedCategories,
  });
  return eachIdOnce<CategoryRecord>([
    ...items.slice(0, MAX_FEATURED_CATEGORIES_COUNT),
    ...own.filter(isSection).flatMap((section) => tiles.filter(isUnder(section))),
  ]);
};

/** The category that a supplier's shelf shows first. */
export const getFirstCategoryOfMerchant = (shelf: Shelf): CategoryRecord | undefined =>
  getShelfUIMerchantCategories(shelf)[0];
