import { cartBonusRecoItems } from '@/contract/catalog';
import { envConfig } from '@/core/settings/envConfig';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/goods/rules/productConstants';
import { loadProducts } from './loadProducts';

/**
 * Loads the products that count towards the cart bonus. Other suppliers sell some of them too, but only products from
 * the shop of the app's maker count.
 */
export const loadBonusProducts = (canBeStored = false) =>
  loadProducts({
    input: GET_PRODUCTS_INPUT_PARAMS.PRODUCT_TEMPLATE_ID,
    wanted: cartBonusRecoItems,
    variables: { merchantId: envConfig.ZT_DEFAULT_MERCHANT_ID },
    canBeStored,
  });
