import { loadProducts } from '@/catalog/requests/loadProducts';
import type { NextProducts } from '@/catalog/requests/productsRequest';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/catalog/rules/productConstants';
import { disclaimerEntry, type ShelfListEntry, toEntries } from '@/catalog/rules/shelf/shelfEntries';
import type { CategoryRecord } from '@/contract/records/category';
import type { Page } from '@/services/requests/usePages';
import { loadRecommended } from './loadRecommended';
import { loadShelf, type ShelfPlace } from './loadShelf';

/** A page of what stands in a category: in sections on a shelf, else one after the other. */
type CategoryPage = Page<ShelfListEntry, ShelfPlace | NextProducts>;

const input = GET_PRODUCTS_INPUT_PARAMS.MP_TAG_ID;

const loadPage = async (
  category: CategoryRecord,
  isInSections: boolean,
  next?: ShelfPlace | NextProducts,
): Promise<CategoryPage> => {
  if (isInSections) return loadShelf(category, next as ShelfPlace | undefined);
  const page = await loadProducts({ input, wanted: category.id }, next as NextProducts | undefined);
  return { items: toEntries(page.items), next: page.next };
};

/** What is recommended in the category stands first, followed by its disclaimer. */
export const loadCategory = async (
  category: CategoryRecord,
  isShelf: boolean,
  next?: ShelfPlace | NextProducts,
): Promise<CategoryPage> => {
  const isInSections = isShelf && Boolean(category.subCategories?.length);
  if (next) return loadPage(category, isInSections, next);
  const [page, { products }] = await Promise.all([
    loadPage(category, isInSections),
    loadRecommended(category, 'category', category.merchant_id ?? undefined),
  ]);
  const recommended = products.length ? [...toEntries(products, 'recommended'), disclaimerEntry] : [];
  return { ...page, items: [...recommended, ...page.items] };
};
