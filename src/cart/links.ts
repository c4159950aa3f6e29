import { handleGetMerchant, withMerchants } from '@/catalog/components/merchants/linkedMerchant';
import { loadProductsByIds } from '@/catalog/requests/loadProductsByIds';
import type { ProductsPage } from '@/catalog/requests/productsRequest';
import { navigate } from '@/core/navigation';
import { dispatch, read } from '@/core/state/store';
import { upsertCartHandler } from '@/goods/components/adding/upsertCartHandler';
import { processAddToCartData } from '@/goods/rules/cart/lines/processAddToCartData';
import { canBeOrdered } from '@/goods/rules/cart/lines/refreshedEntries';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/goods/rules/productConstants';
import { addToCart, myCartSlice } from '@/goods/state/myCartSlice';
import { texts } from '@/goods/texts';
import { tellFailure } from '@/services/requests/tellFailure';
import { showLoadingIfSlow, Toast } from '@/ui/overlays/Toast';

const addFirst = ({ items: [product] }: ProductsPage) => {
  if (!product) return;
  if (read(myCartSlice.selectors.objProductList)[product.id])
    return Toast({ message: texts.ALREADY_IN_CART, kind: 'note' });
  if (product.is_preloaded === 1 || !canBeOrdered(product)) return;
  const data = processAddToCartData({ products: [{ ...product, quantity: 1 }] });
  return upsertCartHandler({
    data,
    hasToast: true,
    successAddToCartCallback: () => {
      dispatch(addToCart(data));
      Toast({ message: 'Product Added To Cart', kind: 'good' });
    },
  });
};

export const links = {
  /** Puts one unit of a product into the cart. If the product is in the cart already, its quantity doesn't change. */
  navigateAddToCart: withMerchants(({ id, merchant_id }) => {
    const merchantId = handleGetMerchant({ merchant_id })?.id;
    if (!id || !merchantId) return;
    const request = { input: GET_PRODUCTS_INPUT_PARAMS.MOTHER_PRODUCT_ID, wanted: id, variables: { merchantId } };
    return showLoadingIfSlow(loadProductsByIds({ ...request, canBeStored: true }).then(addFirst, tellFailure));
  }),

  /** `id` is new for each link, so a second link to the same supplier opens the cart again. */
  navigateToOrderPerMerchant: withMerchants(({ merchant_id }) => {
    const merchant = merchant_id ? handleGetMerchant({ merchant_id }) : undefined;
    if (!merchant) return navigate('Cart', { screen: 'OrderHome' });
    const { id: merchantId, name: merchantName = '' } = merchant;
    navigate('Cart', { merchantId, merchantName, id: String(Math.floor(Date.now() / 1000)) });
  }),
};
