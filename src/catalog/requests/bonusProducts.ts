import { cartBonusRecoItems } from '@/contract/catalog';
import { envConfig } from '@/core/settings/envConfig';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/goods/rules/productConstants';
import { loadProducts } from './loadProducts';

/** What counts towards the cart bonus. That is the maker's, though others sell some of these products, too. */
export const loadBonusProducts = (canBeStored = false) =>
  loadProducts({
    input: GET_PRODUCTS_INPUT_PARAMS.PRODUCT_TEMPLATE_ID,
    wanted: cartBonusRecoItems,
    variables: { merchantId: envConfig.ZT_DEFAULT_MERCHANT_ID },
    canBeStored,
  });
