import type { CartData } from '@/contract/records/cart';
import type { CategoryRecord } from '@/contract/records/category';

/** True if the cart has a product that may not be sold to children. @public */
export const containsAgeRestrictedCategories = (
  { productList = [] }: Partial<Pick<CartData, 'productList'>>,
  categoryRecords: readonly CategoryRecord[] | Readonly<Record<string, CategoryRecord>>,
) => {
  const restricted = new Set(
    Object.values(categoryRecords)
      .filter((category: CategoryRecord) => category.is_age_restricted)
      .map(({ id }) => id),
  );
  return productList.some(({ productInfo }) => productInfo.tags?.some((tag) => restricted.has(tag)));
};
