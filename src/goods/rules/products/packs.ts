import type { CartProductEntry } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';

/**
 * Finds products and packs by their ids. `key` is the field that contains the id. If several products or
 * packs have the same id, only the first one is returned.
 */
export const getFilteredProducts = (
  products: readonly ProductRecord[],
  ids: readonly string[],
  key: 'id' | 'product_template_id' | 'mother_product_id',
) => {
  const wanted = new Set(ids.map(String));
  return products
    .flatMap((product) => [product, ...(product.wholesaleItems ?? [])])
    .filter((pack) => wanted.delete(String(pack[key])));
};

/** Describes the sponsored search results in a cart, for events. */
export const getSponsoredProductsData = (entries: readonly CartProductEntry[]) => {
  const sponsored = entries.map(({ productInfo }) => productInfo).filter(({ is_sponsored }) => is_sponsored);
  return {
    contains_sponsored_search: sponsored.length ? 1 : 0,
    sponsored_search_id: sponsored.map(({ sponsored_search_id }) => sponsored_search_id).join(),
    sponsored_search_slug: sponsored.map(({ sponsored_search_slug }) => sponsored_search_slug).join(),
  };
};
