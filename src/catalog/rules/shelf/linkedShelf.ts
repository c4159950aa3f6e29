import { getCategoriesByIds } from '@/catalog/rules/recommendations/categories';
import type { Recommendations } from '@/catalog/rules/recommendations/rows';
import type { CategoryRecord } from '@/contract/records/category';
import type { MerchantRecord } from '@/contract/records/merchant';
import { getFirstCategoryOfMerchant } from '@/goods/rules/categories/categoryLists';
import { getMerchant, getUsualMerchant } from '@/goods/rules/merchants/merchantHelpers';

interface Link {
  merchantId?: string;
  categoryId?: string;
}

interface Catalog {
  merchants: readonly MerchantRecord[];
  categories: readonly CategoryRecord[];
  recommendations: Recommendations;
}

/**
 * The supplier and the category that a link opens. If the link names no known supplier, the usual one opens.
 */
export const findLinkedShelf = ({ merchantId, categoryId }: Link, catalog: Catalog) => {
  const { merchants, categories, recommendations } = catalog;
  const named = categoryId ? getCategoriesByIds(categories, [categoryId])[0] : undefined;
  const merchant = getMerchant(named?.merchant_id ?? merchantId, merchants) ?? getUsualMerchant(merchants);
  const first = () =>
    getFirstCategoryOfMerchant({ storedCategories: categories, merchantID: merchant?.id, recommendations });
  return { merchant, category: named ?? first() };
};
