import { DataContext } from '@/catalog/state/dataContext';
import { productCategoriesSlice } from '@/catalog/state/productCategoriesSlice';
import { read } from '@/core/store';

// What these need comes with the first call, so that it doesn't hold up the start.

export const getMerchants = () => import('./merchants').then((merchants) => merchants.getMerchants());
export const getCategories = () => import('./categories').then((categories) => categories.getCategories());

/** Without these there is nothing to order: what could not be had before is asked for again. */
export const getWhatIsMissing = () => {
  const { fetchingMerchants, merchantError } = DataContext.get();
  if (fetchingMerchants && merchantError) getMerchants();
  const { timestamp, loading } = read(productCategoriesSlice.selectors.all);
  if (timestamp === null && !loading) getCategories();
};
