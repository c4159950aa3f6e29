import { ADD_TO_CART_UPTRADE_MP_IDS_MAPPING } from '@/cart/rules/uptrade';
import { loadProducts } from '@/catalog/requests/loadProducts';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/catalog/rules/productConstants';
import { isOutOfStock } from '@/catalog/rules/products/stock';
import type { ProductRecord } from '@/contract/records/product';
import { useLoad } from '@/services/requests/useLoad';

const none: readonly ProductRecord[] = [];

/** What gives money back when it is bought with the product: all of it, or nothing when a part can't be had. */
export const useDiscoveryProducts = ({ id, mother_product_id = '' }: Partial<ProductRecord>) => {
  const wanted = ADD_TO_CART_UPTRADE_MP_IDS_MAPPING[mother_product_id] ?? [];
  const { data } = useLoad(
    () => loadProducts({ input: GET_PRODUCTS_INPUT_PARAMS.MOTHER_PRODUCT_ID, wanted }),
    wanted.length > 0 && mother_product_id,
  );
  const partners = (data?.items ?? none).filter((product) => !isOutOfStock(product) && product.id !== id);
  return partners.length >= wanted.length ? partners.slice(0, wanted.length) : none;
};
