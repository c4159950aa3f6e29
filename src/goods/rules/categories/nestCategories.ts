import type { CategoryRecord } from '@/contract/records/category';
import { TAG_NAMESPACE } from '@/goods/rules/productConstants';

/**
 * Sorts the records for the app's state: sub-categories first, then sections, then categories. Each category also gets
 * a list of its own sub-categories.
 */
export const nestCategories = (tags: readonly CategoryRecord[]): CategoryRecord[] => {
  const of = (wanted: CategoryRecord['namespace']) => tags.filter(({ namespace }) => namespace === wanted);
  const below = new Map<string, CategoryRecord[]>();
  const subCategories = of(TAG_NAMESPACE.subCategory);
  for (const tag of subCategories) {
    for (const parent of new Set(tag.related_tags)) below.set(parent, [...(below.get(parent) ?? []), tag]);
  }
  return [
    ...subCategories,
    ...of(TAG_NAMESPACE.mega_category),
    ...of(TAG_NAMESPACE.category).map((tag) => ({ ...tag, subCategories: below.get(tag.id) ?? [] })),
  ];
};
