import type { ProductRecord } from '@/contract/records/product';
import { dispatch, read } from '@/core/state/store';
import { eachIdOnce } from '@/core/values/lists';
import { productsReducers, productsSlice } from '@/goods/state/productsSlice';

/** Stores products that have just loaded, in place of their earlier records. Withdrawn products are removed. */
export const storeProducts = (products: readonly ProductRecord[], withdrawnIds: readonly string[] = []) => {
  if (!products.length && !withdrawnIds.length) return;
  const withdrawn = new Set(withdrawnIds);
  const kept = read(productsSlice.selectors.products).filter(({ id }) => !withdrawn.has(id));
  dispatch(productsReducers({ products: eachIdOnce([...products, ...kept]), loading: false }));
};
