import { useSelector } from 'react-redux';
import type { CategoryRecord } from '@/contract/records/category';
import { dispatch, read } from '@/core/state/store';
import { nestCategories } from '@/goods/rules/categories/nestCategories';
import { productCategories, productCategoriesSlice } from '@/goods/state/productCategoriesSlice';
import { oneAtATime } from '@/services/requests/oneAtATime';
import { answered, recordFault } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';
import { SignedOut } from '@/services/requests/runSignedIn';
import type { Loaded } from '@/services/requests/useLoad';

export const GET_CATEGORIES = `
  query getCategories($merchantId: ID!) {
    response: get_categories(merchant_id: $merchantId) {
      id merchant_id name namespace image related_tags category_box_color category_text_color is_age_restricted
      category_id disclaimer { info header description confirmation }
    }
  }
`;

const { all } = productCategoriesSlice.selectors;

/** Loads the categories of all suppliers. Returns true if this worked. If not, the stored categories stay. */
export const getCategories = oneAtATime(async () => {
  if (read(all).timestamp === null) dispatch(productCategories({ loading: true }));
  try {
    const { response } = await runOperation<{ response?: readonly CategoryRecord[] | null }>({
      query: GET_CATEGORIES,
      location: 'GET_CATEGORIES',
      variables: { merchantId: 'all' },
    });
    dispatch(
      productCategories({ categories: nestCategories(answered(response)), timestamp: Date.now(), loading: false }),
    );
    return true;
  } catch (error) {
    recordFault(error);
    if (!(error instanceof SignedOut)) dispatch(productCategories({ loading: false }));
    return false;
  }
});

/** The categories, and whether they have loaded. */
export const useGetCategories = (): Loaded<readonly CategoryRecord[]> => {
  const { categories, timestamp, loading } = useSelector(all);
  const progress = { isReloading: false, reload: getCategories };
  if (timestamp !== null) return { status: 'loaded', data: categories, ...progress };
  return { status: loading ? 'loading' : 'failed', ...progress };
};
