import { useSelector } from 'react-redux';
import { texts } from '@/catalog/texts';
import type { ProductRecord } from '@/contract/records/product';
import { myCartSlice } from '@/goods/state/myCartSlice';

/** "2 boxes in cart"; empty when none of these packs is there. A card is drawn anew only when its own words change. */
export const useCartLabel = (variants: readonly ProductRecord[]) =>
  useSelector((state: object) => {
    const cart = myCartSlice.selectors.objProductList(state);
    const inCart = variants.filter(({ id }) => cart[id]);
    if (!inCart.length) return '';
    const quantity = inCart.reduce((sum, { id }) => sum + (cart[id]?.quantity ?? 0), 0);
    // "box of 24" is a box.
    const unit = inCart.length === 1 ? inCart[0]?.format?.split(' ')[0] : undefined;
    return texts.inCart(quantity, unit || texts.ITEM);
  });
