import type { CategoryRecord, CategoryTile } from '@/contract/records/category';
import type { MerchantRecord } from '@/contract/records/merchant';
import { getMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { TAG_NAMESPACE } from '@/goods/rules/productConstants';
import {
  ATTRIBUTE,
  getMerchantRecommendations,
  getNewestRecommendation,
  getRecommendedIds,
  type Recommendations,
} from './rows';

type Categories = readonly CategoryRecord[];

/** The categories with these ids, in the order in which they are stored. */
export const getCategoriesByIds = (storedCategories: Categories, ids: readonly string[] = []) =>
  storedCategories.filter(({ id, namespace }) => namespace === TAG_NAMESPACE.category && ids.includes(id));

interface Featured {
  screenName: string;
  merchantId: string | undefined;
  recommendations: Recommendations;
  storedCategories: Categories;
}

/**
 * The supplier's categories that are recommended on a screen. Each category has the picture that belongs to the
 * recommendation.
 */
export const getFeaturedCategoriesReco = ({ screenName, merchantId, recommendations, storedCategories }: Featured) => {
  const row = getNewestRecommendation(recommendations, {
    recommendationAttribute: ATTRIBUTE.category,
    targetAttribute: ATTRIBUTE.screenName,
    targetValue: screenName,
  });
  const ids = getRecommendedIds(row);
  const categories = new Map(getCategoriesByIds(storedCategories, ids).map((category) => [category.id, category]));
  const items = ids
    .flatMap((id) => categories.get(id) ?? [])
    .map((category, place) => ({
      ...category,
      featuredImage: row?.featuredCategoriesImages[place] ?? '',
      isFeaturedCategory: true,
      recommendation_id: row?.id ?? '',
    }))
    .filter(({ merchant_id }) => merchant_id === merchantId);
  return { id: row?.id ?? '', items, categoryIds: items.map(({ id }) => id) };
};
export type FeaturedCategories = ReturnType<typeof getFeaturedCategoriesReco>;

/** A supplier that is shown as a category. */
type MerchantTile = Omit<MerchantRecord, 'image'> & CategoryTile;

/** Tiles for suppliers that are recommended. Each tile is shown among the categories of one section. */
export const getRecommendedMerchants = (
  recommendations: Recommendations,
  merchants: readonly MerchantRecord[],
): MerchantTile[] => {
  const sections = new Map<string, string | undefined>();
  for (const row of getMerchantRecommendations(recommendations)) {
    for (const id of getRecommendedIds(row)) if (!sections.has(id)) sections.set(id, row.target_value);
  }
  return [...sections].flatMap(([id, section = '']) => {
    const merchant = getMerchant(id, merchants);
    if (!merchant) return [];
    return {
      ...merchant,
      __typename: 'Category',
      merchant_id: id,
      id,
      image: merchant.substitute_image,
      name: merchant.substitute_name,
      namespace: TAG_NAMESPACE.category,
      related_tags: [section],
    };
  });
};
