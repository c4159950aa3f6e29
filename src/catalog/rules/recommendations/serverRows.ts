import type { RecommendationMeta, RecommendationRecord, ServerRecommendation } from '@/contract/records/recommendation';
import { parseJSONObjectString } from '@/core/values/json';
import { ATTRIBUTE } from './rows';

/** Changes "a, b" into "'a','b'". */
export const quoteEachString = (text?: string | null) =>
  text
    ?.split(',')
    .map((id) => `'${id.trim()}'`)
    .join(',');

/**
 * Prepares the server's recommendations for the phone, which stores the `rows`. `brandedCategories` has the ids of the
 * categories with recommended products. For each supplier, `templatesOf` lists the recommended products by their
 * `product_template_id`.
 */
export const readRecommendations = (recommendations: readonly ServerRecommendation[]) => {
  const brandedCategories: Record<string, 1> = {};
  const templatesOf: Record<string, string[]> = {};
  const rows = recommendations.map(({ meta, recommendation_value: value, ...row }): RecommendationRecord => {
    const about = parseJSONObjectString<RecommendationMeta>(meta);
    const merchantId = String(about.recommendation_merchant || about.merchant || '');
    const { recommendation_attribute, target_attribute, target_value = '' } = row;
    const isProducts = recommendation_attribute === ATTRIBUTE.product;
    if (isProducts && target_attribute === ATTRIBUTE.category) brandedCategories[target_value] = 1;
    if (isProducts && target_attribute !== ATTRIBUTE.sub_category) {
      const ids = (value ?? '').split(',').map((id) => id.trim());
      const wanted = [...(templatesOf[merchantId] ?? []), ...ids.filter(Boolean)];
      if (wanted.length) templatesOf[merchantId] = wanted;
    }
    return {
      ...row,
      recommendation_value: quoteEachString(value) ?? '',
      is_deleted: row.is_deleted || 0,
      featuredCategoriesImages: about.featuredCategoriesImages ?? [],
      merchant_id: String(about.merchant ?? ''),
      recommendation_merchant: merchantId,
    };
  });
  return { rows, brandedCategories, templatesOf };
};
