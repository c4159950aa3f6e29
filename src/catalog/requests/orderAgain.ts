import { updateOrderAgainCarouselProducts } from '@/catalog/state/orderAgainCarouselSlice';
import type { ServerProduct } from '@/contract/records/product';
import { dispatch } from '@/core/state/store';
import { eachIdOnce } from '@/core/values/lists';
import { PRODUCT_GQL } from '@/goods/requests/productDocuments';
import { sortingOrderAgainProducts } from '@/goods/rules/products/orders';
import { getAssortedProducts } from '@/goods/state/products/assortedProducts';
import { storeProducts } from '@/goods/state/products/storeProducts';
import { runOperation } from '@/services/requests/runOperation';

export const GET_ORDER_AGAIN_CAROUSEL_PRODUCTS = `
  query getRecentOrderedItems($merchantId: String, $skuLimit: Int, $orderLimit: Int) {
    response: get_recent_ordered_items(merchant_id: $merchantId, sku_limit: $skuLimit, order_limit: $orderLimit) {
      ${PRODUCT_GQL}
    }
  }
`;

interface Wanted {
  /** The id of a supplier, or "all". */
  merchantId?: string;
  skuLimit?: number;
  /** The number of latest orders that are searched for products. */
  orderLimit?: number;
}

/**
 * Loads the products that the store has ordered recently, and stores them for carousels and lists. Use it as
 * `useLoad(() => getOrderedBefore(…), merchantId)`.
 */
export const getOrderedBefore = async ({ merchantId = 'all', skuLimit = 10, orderLimit = 20 }: Wanted = {}) => {
  const { response } = await runOperation<{ response?: readonly ServerProduct[] | null }>({
    query: GET_ORDER_AGAIN_CAROUSEL_PRODUCTS,
    location: 'GET_ORDER_AGAIN_CAROUSEL_PRODUCTS',
    variables: { merchantId, skuLimit, orderLimit },
  });
  const collection = eachIdOnce(response ?? []);
  const products = getAssortedProducts({ collection, sortingFn: sortingOrderAgainProducts });
  storeProducts(products);
  dispatch(updateOrderAgainCarouselProducts({ [merchantId]: collection.map(({ id }) => id) }));
  return products;
};
