import { loadProducts } from '@/catalog/requests/loadProducts';
import type { NextProducts } from '@/catalog/requests/productsRequest';
import {
  disclaimerEntry,
  emptySubCategoryEntry,
  isProductEntry,
  type ShelfListEntry,
  subCategoryEntry,
  toEntries,
} from '@/catalog/rules/shelf/shelfEntries';
import type { CategoryRecord } from '@/contract/records/category';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/goods/rules/productConstants';
import type { Page } from '@/services/requests/usePages';
import { loadRecommended } from './loadRecommended';

/** The position in a category where the next page starts. */
export interface CategoryPlace {
  /** The index of the current section. */
  index: number;
  /** The ids of the products that the section shows already. Missing if the section hasn't started yet. */
  shown?: readonly string[];
  more?: NextProducts;
}

type CategoryPage = Page<ShelfListEntry, CategoryPlace>;

const idsOf = (products: readonly { id: string }[]) => products.map(({ id }) => id);

/** Loads the next products of a section. Recommended products come first, then the others, page by page. */
const loadSection = async (
  section: CategoryRecord,
  { index, shown, more }: CategoryPlace,
  merchantId?: string,
): Promise<CategoryPage> => {
  const recommended = shown || more ? undefined : await loadRecommended(section, 'sub_category', merchantId);
  const header = subCategoryEntry(section, recommended?.row);
  if (recommended?.products.length) {
    const { products } = recommended;
    return { items: [header, ...toEntries(products, section.id)], next: { index, shown: idsOf(products) } };
  }
  const page = await loadProducts({ input: GET_PRODUCTS_INPUT_PARAMS.MP_TAG_ID, wanted: section.id }, more);
  const fresh = page.items.filter(({ id }) => !shown?.includes(id));
  const begin = () => {
    if (shown) return [];
    if (fresh.length) return [header];
    return page.next ? [] : [emptySubCategoryEntry(section)];
  };
  const known = shown || fresh.length ? [...(shown ?? []), ...idsOf(fresh)] : undefined;
  return {
    items: [...begin(), ...toEntries(fresh, section.id)],
    next: page.next ? { index, shown: known, more: page.next } : { index: index + 1 },
  };
};

/**
 * Loads the next products of a category. On a shelf, each sub-category is a section. If a page has no new products,
 * this loads the next page too, because the list asks for more only after it has grown.
 */
export const loadCategory = async (
  category: CategoryRecord,
  isShelf: boolean,
  place?: CategoryPlace,
): Promise<CategoryPage> => {
  const merchantId = category.merchant_id ?? undefined;
  const { products } = place ? { products: [] } : await loadRecommended(category, 'category', merchantId);
  const items: ShelfListEntry[] = products.length ? [...toEntries(products, 'top'), disclaimerEntry] : [];

  const subCategories = (isShelf && category.subCategories) || [];
  // A category without sub-categories is a single section. Its recommended products are in the list already, so `shown`
  // contains their ids. Otherwise the section would add them again.
  const sections = subCategories.length ? subCategories : [category];
  const beginning = { index: 0, shown: subCategories.length ? undefined : idsOf(products) };
  let next: CategoryPlace | null | undefined = place ?? beginning;
  let hasGrown = false;
  while (next && sections[next.index] && !hasGrown) {
    const page: CategoryPage = await loadSection(sections[next.index]!, next, merchantId);
    items.push(...page.items);
    hasGrown = page.items.some(isProductEntry);
    next = page.next;
  }
  return { items, next: next && sections[next.index] ? next : undefined };
};
