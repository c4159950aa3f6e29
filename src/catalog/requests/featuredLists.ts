import { useMemo } from 'react';
import {
  type FeaturedList,
  getGroupedFeaturedProductsList,
  getMerchantFeaturedList,
} from '@/catalog/rules/featuredLists';
import type { ServerProduct } from '@/contract/records/product';
import { GET_FEATURED_LIST } from '@/goods/requests/productDocuments';
import { getAssortedProducts } from '@/goods/state/products/assortedProducts';
import { answered } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';
import { usePages } from '@/services/requests/usePages';
import { useGetMerchants } from './merchants';

interface FeaturedLists {
  response?: {
    edges?: readonly FeaturedList<ServerProduct>[] | null;
    pagination?: { has_next_page?: boolean } | null;
  } | null;
}

const loadFeaturedLists = async (perPage: number, page = 1) => {
  const { response } = await runOperation<FeaturedLists>({
    query: GET_FEATURED_LIST,
    location: 'GET_FEATURED_LIST',
    variables: { fetchProducts: true, query: '', perPage, page },
  });
  const { edges, pagination } = answered(response);
  const items = (edges ?? []).map((list) => ({
    ...list,
    products: getAssortedProducts({ collection: list.products }),
  }));
  return { items, next: pagination?.has_next_page ? page + 1 : undefined };
};

/**
 * All suppliers, each with the products that it features. These products load later, for `perPage` suppliers at a time.
 * So the owner can choose a supplier at once.
 */
export const useGetFeaturedProductsList = ({ perPage }: { perPage: number }) => {
  const merchants = useGetMerchants();
  const lists = usePages((page?: number) => loadFeaturedLists(perPage, page), merchants.status === 'loaded' && 'all');
  const merchantsList = useMemo(() => {
    const grouped = getGroupedFeaturedProductsList(lists.items);
    return (merchants.data ?? [])
      .filter(({ is_default }) => !is_default)
      .map((merchant) => ({ merchant, featuredList: getMerchantFeaturedList(grouped, merchant) }));
  }, [merchants.data, lists.items]);

  if (merchants.status !== 'loaded') {
    const { status, reload } = merchants;
    return { merchantsList, areListsLoading: true, loaded: { status, reload } };
  }
  const { status, reload, retry, loadMore } = lists;
  const ofAll = { loading: 'loaded', failed: 'moreFailed' } as const;
  return {
    merchantsList,
    areListsLoading: status === 'loading',
    loaded: { status: status === 'loading' || status === 'failed' ? ofAll[status] : status, reload, retry, loadMore },
  };
};
