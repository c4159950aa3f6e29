import { useSelector } from 'react-redux';
import { texts } from '@/catalog/texts';
import type { ProductRecord } from '@/contract/records/product';
import { myCartSlice } from '@/goods/state/myCartSlice';

/**
 * Says how much of a product is in the cart, for example "2 boxes in cart". The text is empty if none of its packs is
 * in the cart.
 */
export const useCartLabel = (variants: readonly ProductRecord[]) =>
  useSelector((state: object) => {
    const cart = myCartSlice.selectors.objProductList(state);
    const inCart = variants.filter(({ id }) => cart[id]);
    if (!inCart.length) return '';
    const quantity = inCart.reduce((sum, { id }) => sum + (cart[id]?.quantity ?? 0), 0);
    // The unit of "box of 24" is "box".
    const unit = inCart.length === 1 ? inCart[0]?.format?.split(' ')[0] : undefined;
    return texts.inCart(quantity, unit || texts.ITEM);
  });
