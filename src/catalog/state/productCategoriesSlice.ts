import { stateSlice } from '@/core/stateSlice';

/** A category, sub-category or mega-category; a category holds its own `subCategories`. */
export interface CategoryTag {
  id: string;
  name?: string;
  subCategories?: readonly CategoryTag[];
  [field: string]: unknown;
}

interface ProductCategoriesState {
  categories: readonly CategoryTag[];
  /** When the categories were loaded, in milliseconds since the epoch. */
  timestamp: number | null;
  loading: boolean;
}

const initialState: ProductCategoriesState = { categories: [], timestamp: null, loading: true };

export const productCategoriesSlice = stateSlice('productCategoriesReducer', initialState, (merge) => ({
  productCategories: merge,
}));

export const { productCategories } = productCategoriesSlice.actions;
