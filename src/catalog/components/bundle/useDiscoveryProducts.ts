import { useSelector } from 'react-redux';
import { loadProducts } from '@/catalog/requests/loadProducts';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import type { ProductRecord } from '@/contract/records/product';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { toNumber } from '@/core/values/numbers';
import { canBeOrdered } from '@/goods/rules/cart/lines/refreshedEntries';
import { ADD_TO_CART_UPTRADE_MP_IDS_MAPPING, isItemUptradeBundle } from '@/goods/rules/cart/lines/uptrade';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/goods/rules/productConstants';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { useLoad } from '@/services/requests/useLoad';

/** A bundle contains the minimum quantity of each product, so the store must be allowed to order that many. */
const canBeBundled = (product: ProductRecord) =>
  canBeOrdered(product) && toNumber(product.min_qty) <= toNumber(product.max_qty);

/**
 * The products that the supplier offers with this product in a cashback bundle. There are none if one of them can't be
 * ordered. Don't offer them while `hasBundle` is true, because a cart can have only one cashback bundle.
 */
export const useDiscoveryProducts = ({ id, merchant_id, mother_product_id = '' }: ProductRecord) => {
  const companions = ADD_TO_CART_UPTRADE_MP_IDS_MAPPING[mother_product_id] ?? [];
  const hasBundle = useSelector((state: object) =>
    Object.values(myCartSlice.selectors.objProductList(state)).some(({ productInfo }) =>
      isItemUptradeBundle(productInfo),
    ),
  );
  const { data } = useLoad(
    () =>
      loadProducts({
        input: GET_PRODUCTS_INPUT_PARAMS.MOTHER_PRODUCT_ID,
        wanted: companions,
        variables: { merchantId: merchant_id },
      }),
    isFlagEnabled(featureFlagKeys.IS_ATC_UPTRADE_ENABLED) &&
      companions.length > 0 &&
      `${merchant_id} ${companions.join()}`,
  );
  const products = data?.items.filter((item) => item.id !== id && canBeBundled(item)) ?? [];
  return {
    hasBundle,
    isDiscoveryItem: companions.length > 0,
    discoveryProducts: products.length >= companions.length ? products.slice(0, companions.length) : [],
  };
};
