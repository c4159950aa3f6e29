import type { ServerProduct } from '@/contract/records/product';
import { isEmpty } from '@/core/values/isEmpty';
import { orderBy } from '@/core/values/orderBy';
import { getZentaroMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/goods/rules/productConstants';
import { sortProducts } from '@/goods/rules/products/orders';
import { getAssortedProducts } from '@/goods/state/products/assortedProducts';
import { answered } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';
import { loadProductsByIds } from './loadProductsByIds';
import { type NextProducts, type ProductsPage, type ProductsRequest, sendGetProducts } from './productsRequest';
import { type MerchantHits, SEARCH_PRODUCTS, type SearchVariables } from './searchDocuments';

const searchNames = { by_keyword: 'keyword', by_brand: 'brandId', by_category: 'categoryId' } as const;
type Search = ProductsRequest<keyof typeof searchNames>;

interface Hits {
  response?: {
    collection?: readonly ServerProduct[] | null;
    pagination?: { has_next_page?: boolean } | null;
    summary?: { merchants?: readonly MerchantHits[] | null } | null;
  } | null;
}

const nothing: ProductsPage = { items: [], merchants: [], withdrawnIds: [] };

const inOrder = (collection?: readonly ServerProduct[] | null) =>
  getAssortedProducts({ collection, sortingFn: sortProducts });

/**
 * Searches the shop of the supplier `merchantId`. If `merchantId` is missing, this searches the shop of the app's
 * maker. If the maker's shop has no results, this searches the shop with the most results.
 */
const searchShop = async ({ input, wanted, variables }: Search, next?: NextProducts): Promise<ProductsPage> => {
  const search = async (more?: SearchVariables) => {
    const { response } = await runOperation<Hits>({
      query: SEARCH_PRODUCTS,
      location: 'SEARCH_PRODUCTS',
      variables: { [searchNames[input]]: wanted, ...more },
    });
    const { collection, pagination, summary } = answered(response);
    return { collection, pagination, merchants: summary?.merchants ?? [] };
  };
  const choose = async () => {
    const { merchants } = await search();
    return (getZentaroMerchant(merchants) ?? orderBy(merchants, ['count'], ['desc'])[0])?.id;
  };
  const { merchantId = await choose(), page = 1 } = { ...variables, ...next };
  if (!merchantId) return nothing;
  const { collection, pagination, merchants } = await search({ merchantId, page });
  return {
    items: inOrder(collection),
    merchants,
    withdrawnIds: [],
    next: pagination?.has_next_page ? { merchantId, page: page + 1 } : undefined,
  };
};

/**
 * Loads a page of products with current prices. Without `next`, it loads the first page. To show a list that loads page
 * by page, call this function in `usePages`.
 */
export const loadProducts = async (request: ProductsRequest, next?: NextProducts): Promise<ProductsPage> => {
  const { input, wanted, variables } = request;
  if (isEmpty(wanted)) return nothing;
  switch (input) {
    case GET_PRODUCTS_INPUT_PARAMS.ID:
    case GET_PRODUCTS_INPUT_PARAMS.PRODUCT_TEMPLATE_ID:
    case GET_PRODUCTS_INPUT_PARAMS.MOTHER_PRODUCT_ID:
      return loadProductsByIds({ ...request, input });
    case GET_PRODUCTS_INPUT_PARAMS.SEARCH_KEYWORD:
    case GET_PRODUCTS_INPUT_PARAMS.BRAND_ID:
    case GET_PRODUCTS_INPUT_PARAMS.CATEGORY_ID:
      return searchShop({ ...request, input }, next);
    default: {
      const { collection, cursor } = await sendGetProducts({ input, wanted, variables: { ...variables, ...next } });
      return { ...nothing, items: inOrder(collection), next: cursor ? { after: cursor } : undefined };
    }
  }
};
