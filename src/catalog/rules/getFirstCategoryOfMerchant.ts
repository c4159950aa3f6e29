import type { CategoryRecord } from '@/contract/records/category';

/** The category on which a supplier's shelf opens: the first of its first section that has any. */
export const getFirstCategoryOfMerchant = (
  categories: readonly CategoryRecord[],
  merchantId: string | undefined,
): CategoryRecord | undefined => {
  const own = categories.filter(({ merchant_id }) => merchant_id === merchantId);
  const tiles = own.filter(({ namespace }) => namespace === 'category');
  const firstOf = ({ id }: CategoryRecord) => tiles.find(({ related_tags }) => related_tags?.includes(id));
  for (const section of own) {
    const first = section.namespace === 'mega_category' && firstOf(section);
    if (first) return first;
  }
};
