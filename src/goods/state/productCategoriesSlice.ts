import type { CategoryRecord } from '@/contract/records/category';
import { stateSlice } from '@/core/state/stateSlice';

interface ProductCategoriesState {
  categories: readonly CategoryRecord[];
  /** When the categories were loaded, in milliseconds since the epoch. None, and no loading: they could not be had. */
  timestamp: number | null;
  loading: boolean;
}

const initialState: ProductCategoriesState = { categories: [], timestamp: null, loading: true };

export const productCategoriesSlice = stateSlice('productCategoriesReducer', initialState, (merge) => ({
  productCategories: merge,
}));

export const { productCategories } = productCategoriesSlice.actions;
