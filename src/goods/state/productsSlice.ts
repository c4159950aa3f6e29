import type { TrendingBrand } from '@/contract/offeredBrands';
import type { ProductRecord } from '@/contract/records/product';
import { stateSlice } from '@/core/state/stateSlice';

interface ProductsState {
  /** All products that were loaded so far, with one record for each id. */
  products: readonly ProductRecord[];
  timestamp: number | null;
  loading: boolean;
  trendingBrands: readonly TrendingBrand[];
}

const initialState: ProductsState = { products: [], timestamp: null, loading: true, trendingBrands: [] };

export const productsSlice = stateSlice('productsReducer', initialState, (merge) => ({ productsReducers: merge }));

export const { productsReducers } = productsSlice.actions;
