import type { ServerProduct } from '@/contract/records/product';
import { sortProducts } from '@/goods/rules/products/orders';
import { getAssortedProducts } from '@/goods/state/products/assortedProducts';
import { answered } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';
import { GET_RELATED_PRODUCTS } from './searchDocuments';

/**
 * The same product from each supplier that sells it. Use it as `useLoad(() => getRelatedProducts(id), isOpen && id)`.
 */
export const getRelatedProducts = async (productTemplateId: string) => {
  const { response } = await runOperation<{ response?: { collection?: readonly ServerProduct[] | null } | null }>({
    query: GET_RELATED_PRODUCTS,
    location: 'GET_RELATED_PRODUCTS',
    variables: { productTemplateId },
  });
  return getAssortedProducts({ collection: answered(response).collection, sortingFn: sortProducts });
};
