import { read } from '@/core/state/store';
import { DataContext } from '@/goods/state/dataContext';
import { productCategoriesSlice } from '@/goods/state/productCategoriesSlice';

// Each function in this file imports its request only when it is called, so that the app starts faster.

export const getMerchants = () => import('./merchants').then((merchants) => merchants.getMerchants());
export const getCategories = () => import('./categories').then((categories) => categories.getCategories());

/** Loads the suppliers or the categories again if they couldn't load, because nothing can be ordered without them. */
export const loadMissingCatalog = () => {
  if (DataContext.get().merchantError) getMerchants();
  const { timestamp, loading } = read(productCategoriesSlice.selectors.all);
  if (timestamp === null && !loading) getCategories();
};

/** Each function loads the data for one step of the app's start. */
export const loadsAtStart = {
  getMerchants,
  getCategories,
  getSuggestionBlock: () => import('./suggestions/suggestionBlock').then((block) => block.getSuggestionBlock()),
  getRecommendations: () => import('./suggestions/recommendations').then((them) => them.getRecommendations()),
  getNewProducts: () => import('./suggestions/newProducts').then((products) => products.getNewProducts()),
  getTrendingBrands: () => import('./suggestions/newProducts').then((products) => products.getTrendingBrands()),
};
