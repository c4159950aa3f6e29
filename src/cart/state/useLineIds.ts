import { shallowEqual, useSelector } from 'react-redux';
import { myCartSlice } from './myCartSlice';

/** Under what the cart holds the lines of one supplier: the same list while only quantities change. */
export const useLineIds = (merchantId: string) =>
  useSelector((state: object) => {
    const lines = Object.entries(myCartSlice.selectors.objProductList(state));
    return lines.filter(([, { merchant_id }]) => merchant_id === merchantId).map(([id]) => id);
  }, shallowEqual);
