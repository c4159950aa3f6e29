import { type MerchantHits, SEARCH_PRODUCTS_NEW, type SearchVariables } from '@/catalog/requests/searchDocuments';
import { getRecommendedIds, getSponsoredSearch } from '@/catalog/rules/recommendations/rows';
import type { SearchedFor } from '@/catalog/rules/search/startSearch';
import { recommendationsSlice } from '@/catalog/state/recommendationsSlice';
import type { ProductRecord, ServerProduct } from '@/contract/records/product';
import { read } from '@/core/state/store';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/goods/rules/productConstants';
import { getAssortedProducts } from '@/goods/state/products/assortedProducts';
import { runOperation } from '@/services/requests/runOperation';
import type { Page } from '@/services/requests/usePages';

/** A search in all shops, or only in the shop of the supplier `merchantId`. */
export interface ProductSearch extends SearchedFor {
  merchantId?: string;
  /** If true, sponsored products come first. */
  includeSponsoredSKU?: boolean;
}

/** The variables of the request for one page of search results. Only `page` changes from page to page. */
export interface SearchPlace extends SearchVariables {
  isBundle: true;
  sponsoredMerchant?: string;
}

interface Answer {
  response?: {
    collection?: readonly ServerProduct[] | null;
    pagination?: { has_next_page?: boolean } | null;
    summary?: { merchants?: readonly MerchantHits[] | null } | null;
  } | null;
}

const names = {
  [GET_PRODUCTS_INPUT_PARAMS.SEARCH_KEYWORD]: 'keyword',
  [GET_PRODUCTS_INPUT_PARAMS.BRAND_ID]: 'brandId',
  [GET_PRODUCTS_INPUT_PARAMS.CATEGORY_ID]: 'categoryId',
} as const;

const firstPlace = ({ key, value, merchantId, includeSponsoredSKU }: ProductSearch): SearchPlace => ({
  [names[key]]: value,
  ...(merchantId && { merchantId }),
  ...(includeSponsoredSKU && {
    sponsoredMerchant: getRecommendedIds(
      getSponsoredSearch(read(recommendationsSlice.selectors.recommendations)),
    ).join(),
  }),
  isBundle: true,
  page: 1,
  perPage: 10,
});

/** A page of search results, and the suppliers with results. */
export const searchProducts = async (
  search: ProductSearch,
  place = firstPlace(search),
): Promise<Page<ProductRecord, SearchPlace> & { merchants: readonly MerchantHits[] }> => {
  const { response } = await runOperation<Answer>({
    query: SEARCH_PRODUCTS_NEW,
    location: 'SEARCH_PRODUCTS_NEW',
    variables: place,
  });
  const { collection, pagination, summary } = response ?? {};
  const found = collection ?? [];
  const marks = search.sponsoredSearchParams;
  return {
    items: getAssortedProducts({ collection: marks ? found.map((one) => ({ ...one, ...marks })) : found }),
    merchants: summary?.merchants ?? [],
    next: pagination?.has_next_page ? { ...place, page: (place.page ?? 1) + 1 } : undefined,
  };
};
