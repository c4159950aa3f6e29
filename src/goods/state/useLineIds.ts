import { shallowEqual, useSelector } from 'react-redux';
import { sortEditCartProducts } from '@/goods/rules/products/orders';
import { myCartSlice } from './myCartSlice';

/** The ids of one supplier's lines, in the cart's order. The list stays the same object if only quantities change. */
export const useLineIds = (merchantId: string) =>
  useSelector((state: object) => {
    const lines = Object.values(myCartSlice.selectors.objProductList(state));
    const own = lines.filter(({ merchant_id }) => merchant_id === merchantId);
    return sortEditCartProducts(own).map(({ productInfo }) => productInfo.id);
  }, shallowEqual);
