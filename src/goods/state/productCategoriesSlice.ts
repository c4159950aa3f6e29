import type { CategoryRecord } from '@/contract/records/category';
import { stateSlice } from '@/core/state/stateSlice';

interface ProductCategoriesState {
  categories: readonly CategoryRecord[];
  /** When the categories loaded, in milliseconds since 1970. It is null while they load, and after a failure. */
  timestamp: number | null;
  loading: boolean;
}

const initialState: ProductCategoriesState = { categories: [], timestamp: null, loading: true };

export const productCategoriesSlice = stateSlice('productCategoriesReducer', initialState, (merge) => ({
  productCategories: merge,
}));

export const { productCategories } = productCategoriesSlice.actions;
