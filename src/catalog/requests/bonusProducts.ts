import { cartBonusRecoItems } from '@/contract/catalog';
import { envConfig } from '@/core/settings/envConfig';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/goods/rules/productConstants';
import { loadProducts } from './loadProducts';

/** The products that count towards the cart bonus of the app's maker. Some of them are also sold by other suppliers. */
export const loadBonusProducts = (canBeStored = false) =>
  loadProducts({
    input: GET_PRODUCTS_INPUT_PARAMS.PRODUCT_TEMPLATE_ID,
    wanted: cartBonusRecoItems,
    variables: { merchantId: envConfig.ZT_DEFAULT_MERCHANT_ID },
    canBeStored,
  });
