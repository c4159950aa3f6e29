import type { RecommendationRecord } from '@/contract/records/recommendation';

/**
 * The things that the server can recommend, and the places where it recommends them. For example, it can recommend a
 * product in a category.
 */
export const ATTRIBUTE = {
  category: 'category',
  product: 'product',
  screenName: 'screen_name',
  merchant: 'merchant',
  mega_category: 'mega_category',
  sub_category: 'sub_category',
} as const;
type Attribute = (typeof ATTRIBUTE)[keyof typeof ATTRIBUTE];

/** The names that the server's recommendations use for two screens: the cart and the search. */
export const SCREEN_NAMES = { mykart: 'MyKart', search: 'SearchBrandCategoryActivity' } as const;

export type Recommendations = readonly RecommendationRecord[];

interface RecommendationTarget {
  recommendationAttribute: Attribute;
  targetAttribute: Attribute;
  /** The name of a screen, or the id of a supplier or category. */
  targetValue: string | undefined;
}

const isLive = ({ is_deleted }: RecommendationRecord) => Number(is_deleted) === 0;

/** The ids that a row recommends, the best one first. */
export const getRecommendedIds = (row?: Pick<RecommendationRecord, 'recommendation_value'>) =>
  (row?.recommendation_value ?? '')
    .replaceAll("'", '')
    .split(',')
    .map((id) => id.trim())
    .filter(Boolean);

/** If there are several rows for one target, the newest one counts. */
export const getNewestRecommendation = (
  recommendations: Recommendations,
  { recommendationAttribute, targetAttribute, targetValue }: RecommendationTarget,
) => {
  let newest: RecommendationRecord | undefined;
  for (const row of recommendations) {
    const isMeant =
      isLive(row) &&
      row.target_value === targetValue &&
      row.target_attribute === targetAttribute &&
      row.recommendation_attribute === recommendationAttribute;
    if (isMeant && (!newest || (row.updated_at ?? '') > (newest.updated_at ?? ''))) newest = row;
  }
  return newest;
};

/** The rows that recommend suppliers in sections of the catalog. */
export const getMerchantRecommendations = (recommendations: Recommendations) =>
  recommendations.filter(
    (row) =>
      isLive(row) &&
      row.recommendation_attribute === ATTRIBUTE.merchant &&
      row.target_attribute === ATTRIBUTE.mega_category,
  );

/** The row with the suppliers that pay for search results. It counts even if it is marked as deleted. */
export const getSponsoredSearch = (recommendations: Recommendations) =>
  recommendations.find(
    ({ target_value, recommendation_attribute }) =>
      target_value === SCREEN_NAMES.search && recommendation_attribute === ATTRIBUTE.merchant,
  );
