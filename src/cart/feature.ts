import type { Feature } from '@/core/feature';
import { myCartSlice, restoreCart } from './state/myCartSlice';
import { productQuantitySlice } from './state/productQuantitySlice';

export const cart: Feature = {
  state: [{ slice: myCartSlice, saved: true, restore: restoreCart }, { slice: productQuantitySlice }],
};
