import { shallowEqual, useSelector } from 'react-redux';
import { sortEditCartProducts } from '@/goods/rules/products/orders';
import { myCartSlice } from './myCartSlice';

/** Under what the cart holds the lines of one supplier, the newest first: the same list while only quantities change. */
export const useLineIds = (merchantId: string) =>
  useSelector((state: object) => {
    const lines = Object.values(myCartSlice.selectors.objProductList(state));
    const own = lines.filter(({ merchant_id }) => merchant_id === merchantId);
    return sortEditCartProducts(own).map(({ productInfo }) => productInfo.id);
  }, shallowEqual);
