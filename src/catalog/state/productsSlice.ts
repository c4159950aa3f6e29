import type { TrendingBrand } from '@/contract/catalog';
import type { ProductRecord } from '@/contract/records/product';
import { stateSlice } from '@/core/stateSlice';

interface ProductsState {
  /** Every product fetched so far, one record for each id. */
  products: readonly ProductRecord[];
  timestamp: number | null;
  loading: boolean;
  trendingBrands: readonly TrendingBrand[];
}

const initialState: ProductsState = { products: [], timestamp: null, loading: true, trendingBrands: [] };

export const productsSlice = stateSlice('productsReducer', initialState, (merge) => ({ productsReducers: merge }));

export const { productsReducers } = productsSlice.actions;

/** The home shows these until the others are there again. More of them would fill a phone, and hold it up at each save. */
const saved = 60;
export const withFirstProducts = (state: ProductsState): ProductsState => ({
  ...state,
  // The packs stand in `wholesaleItems`, too, with their prices.
  products: state.products.slice(0, saved).map(({ wholesale: _, ...product }) => product),
});
