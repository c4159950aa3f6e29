import { handleGetMerchant, withMerchants } from '@/catalog/components/merchants/linkedMerchant';
import { navigate } from '@/core/navigation';
import { dispatch, read } from '@/core/state/store';
import { upsertCartHandler } from '@/goods/components/adding/upsertCartHandler';
import { processAddToCartData } from '@/goods/rules/cart/lines/processAddToCartData';
import { canBeOrdered } from '@/goods/rules/cart/lines/refreshedEntries';
import { addToCart, myCartSlice } from '@/goods/state/myCartSlice';
import { productsSlice } from '@/goods/state/productsSlice';
import { texts } from '@/goods/texts';
import { Toast } from '@/ui/overlays/Toast';

export const links = {
  /** Puts one unit of a product into the cart. If the product is in the cart already, its quantity doesn't change. */
  navigateAddToCart: withMerchants(({ id, merchant_id }) => {
    if (!id) return;
    const merchant = handleGetMerchant({ merchant_id });
    const product = read(productsSlice.selectors.products).find(
      (known) => known.mother_product_id === id && known.merchant_id === (merchant?.id ?? ''),
    );
    if (!product) return;
    if (read(myCartSlice.selectors.objProductList)[product.id])
      return Toast({ message: texts.ALREADY_IN_CART, kind: 'note' });
    if (product.is_preloaded === 1 || !canBeOrdered(product)) return;
    const data = processAddToCartData({ products: [{ ...product, quantity: 1 }] });
    upsertCartHandler({
      data,
      hasToast: true,
      successAddToCartCallback: () => {
        dispatch(addToCart(data));
        Toast({ message: 'Product Added To Cart', kind: 'good' });
      },
    });
  }),

  /** `id` is new for each link, so a second link to the same supplier opens the cart again. */
  navigateToOrderPerMerchant: withMerchants(({ merchant_id }) => {
    const merchant = merchant_id ? handleGetMerchant({ merchant_id }) : undefined;
    if (!merchant) return navigate('Cart', { screen: 'OrderHome' });
    const { id: merchantId, name: merchantName = '' } = merchant;
    navigate('Cart', { merchantId, merchantName, id: String(Math.floor(Date.now() / 1000)) });
  }),
};
