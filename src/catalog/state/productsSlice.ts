import { defaultProducts, type TrendingBrand } from '@/contract/catalog';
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

/** More of them would fill a phone, and hold it up at each save. */
const saved = 20;
const onHome = new Set<unknown>(defaultProducts.long);
const isOnHome = ({ mother_product_id }: ProductRecord) => onHome.has(mother_product_id);

/** What the home shows until the others are there again comes first. */
export const withFirstProducts = ({ products, ...state }: ProductsState): ProductsState => ({
  ...state,
  products: [...products.filter(isOnHome), ...products.filter((product) => !isOnHome(product))]
    .slice(0, saved)
    // The packs stand in `wholesaleItems`, too, with their prices.
    .map(({ wholesale: _, ...product }) => product),
});
