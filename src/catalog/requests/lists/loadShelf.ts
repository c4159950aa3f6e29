import { loadProducts } from '@/catalog/requests/loadProducts';
import type { NextProducts } from '@/catalog/requests/productsRequest';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/catalog/rules/productConstants';
import {
  emptySubCategoryEntry,
  isProductEntry,
  type ShelfListEntry,
  subCategoryEntry,
  toEntries,
} from '@/catalog/rules/shelf/shelfEntries';
import type { CategoryRecord } from '@/contract/records/category';
import type { Page } from '@/services/requests/usePages';
import { loadRecommended } from './loadRecommended';

/** How far a shelf has come. */
export interface ShelfPlace {
  /** The sub-category whose turn it is. */
  index: number;
  /** The products that its section shows already. Missing until the section has begun. */
  shown?: readonly string[];
  more?: NextProducts;
}

type ShelfPage = Page<ShelfListEntry, ShelfPlace>;

const loadSection = async (category: CategoryRecord, place: ShelfPlace): Promise<ShelfPage> => {
  const { index, shown, more } = place;
  const subCategories = category.subCategories ?? [];
  const subCategory = subCategories[index]!;
  const recommended = shown
    ? undefined
    : await loadRecommended(subCategory, 'sub_category', category.merchant_id ?? undefined);
  const header = subCategoryEntry(subCategory, recommended?.row);
  if (recommended?.products.length) {
    return {
      items: [header, ...toEntries(recommended.products, subCategory.id)],
      next: { index, shown: recommended.products.map(({ id }) => id) },
    };
  }

  const input = GET_PRODUCTS_INPUT_PARAMS.MP_TAG_ID;
  const page = await loadProducts({ input, wanted: subCategory.id }, more);
  const fresh = page.items.filter(({ id }) => !shown?.includes(id));
  const following = index + 1 < subCategories.length ? { index: index + 1 } : undefined;
  const known = shown || fresh.length ? [...(shown ?? []), ...fresh.map(({ id }) => id)] : undefined;
  const begin = () => {
    if (shown) return [];
    if (fresh.length) return [header];
    return page.next ? [] : [emptySubCategoryEntry(subCategory)];
  };
  return {
    items: [...begin(), ...toEntries(fresh, subCategory.id)],
    next: page.next ? { index, shown: known, more: page.next } : following,
  };
};

/**
 * The next products of a category that has sub-categories, section by section: first what is recommended there, then the
 * rest. What adds no product doesn't end the page, since a list asks for more only when it has grown.
 */
export const loadShelf = async (category: CategoryRecord, place: ShelfPlace = { index: 0 }): Promise<ShelfPage> => {
  const items: ShelfListEntry[] = [];
  let next: ShelfPlace | null | undefined = place;
  while (next && !items.some(isProductEntry)) {
    const section: ShelfPage = await loadSection(category, next);
    items.push(...section.items);
    next = section.next;
  }
  return { items, next };
};
