import type { CategoryRecord } from '@/contract/records/category';
import { stateSlice } from '@/core/state/stateSlice';

interface ProductCategoriesState {
  categories: readonly CategoryRecord[];
  /**
   * When the categories loaded, in milliseconds since 1970. If it is null while `loading` is false, loading has failed.
   */
  timestamp: number | null;
  loading: boolean;
}

const initialState: ProductCategoriesState = { categories: [], timestamp: null, loading: true };

export const productCategoriesSlice = stateSlice('productCategoriesReducer', initialState, (merge) => ({
  productCategories: merge,
}));

export const { productCategories } = productCategoriesSlice.actions;
