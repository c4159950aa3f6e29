import { loadProducts } from '@/catalog/requests/loadProducts';
import { ATTRIBUTE, getNewestRecommendation, getRecommendedIds } from '@/catalog/rules/recommendations/rows';
import { recommendationsSlice } from '@/catalog/state/recommendationsSlice';
import type { CategoryRecord } from '@/contract/records/category';
import type { ProductRecord } from '@/contract/records/product';
import { read } from '@/core/state/store';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/goods/rules/productConstants';
import { recordFault } from '@/services/requests/requestFailure';

/**
 * Loads the products that are recommended in a category or sub-category. `row` is the record that recommends them. If
 * the products can't load, `products` is empty, so that the rest of the list can still be shown.
 */
export const loadRecommended = async (
  { id, name = '' }: CategoryRecord,
  targetAttribute: 'category' | 'sub_category',
  merchantId?: string,
) => {
  const row = getNewestRecommendation(read(recommendationsSlice.selectors.recommendations), {
    recommendationAttribute: ATTRIBUTE.product,
    targetAttribute,
    targetValue: id,
  });
  const wanted = getRecommendedIds(row);
  const input = GET_PRODUCTS_INPUT_PARAMS.PRODUCT_TEMPLATE_ID;
  const { items } = await loadProducts({ input, wanted, variables: { merchantId } }).catch((error) => {
    recordFault(error);
    return { items: [] as readonly ProductRecord[] };
  });
  const products = items
    .filter(({ isTotalOutOfStock }) => !isTotalOutOfStock)
    .map((product) => ({ ...product, subCategory: name, isPartOfCategoryCaptaincy: true }));
  return { row, products };
};
