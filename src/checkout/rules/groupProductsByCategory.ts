/*
 * Sorts cart lines into named groups in one pass, then moves the bundles to the front.
 */
import { confirmTexts } from '@/checkout/confirmTexts';
import type { CartProductEntry } from '@/contract/records/cart';
import type { CategoryRecord } from '@/contract/records/category';
import { appStrings } from '@/core/appStrings';

export interface CategoryGroup {
  categoryName: string;
  products: readonly CartProductEntry[];
  disclaimer?: CategoryRecord['disclaimer'];
}

const bundles = {
  categoryName: confirmTexts.BUNDLES,
  disclaimer: { info: appStrings.ITEMS_MAY_BE_PACKAGED_SEPARATELY },
};

/** Groups the lines of the cart by the names of their categories, with bundles first. */
export const groupProductsByCategory = (
  entries: readonly CartProductEntry[],
  categories: readonly CategoryRecord[],
): CategoryGroup[] => {
  // A Map keeps insertion order, so groups appear in the order in which their first product stands
  // in the cart.
  const groups = new Map<string, CategoryGroup>();
  for (const entry of entries) {
    const { tags = [], bundleProducts } = entry.productInfo;
    // If several tags match, the order of `categories` decides, not the order of the tags.
    const category = categories.find(({ id }) => tags.includes(id));
    const group = bundleProducts?.length
      ? bundles
      : { categoryName: category?.name ?? '', disclaimer: category?.disclaimer };
    // The first line of a name sets the group's disclaimer. A later category with the same name
    // adds its products, but its own disclaimer is dropped.
    const known = groups.get(group.categoryName) ?? { ...group, products: [] };
    groups.set(group.categoryName, { ...known, products: [...known.products, entry] });
  }
  const isBundles = ({ categoryName }: CategoryGroup) => categoryName === bundles.categoryName;
  const found = [...groups.values()];
  // Both filters keep the existing order, so nothing but the bundles moves.
  return [...found.filter(isBundles), ...found.filter((group) => !isBundles(group))];
};
