import { loadProducts } from '@/catalog/requests/loadProducts';
import { hardcodedTrendingItems } from '@/contract/offeredBrands';
import { dispatch, read } from '@/core/state/store';
import { shuffled } from '@/core/values/lists';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/goods/rules/productConstants';
import { dispatchPromoProducts } from '@/goods/state/products/superDeals';
import { productsReducers } from '@/goods/state/productsSlice';
import { newProducts, superDealsSlice } from '@/goods/state/superDealsSlice';

/** Loads the new products, and adds them to the deals, because the app shows new products among the deals. */
export const getNewProducts = async () => {
  const { items } = await loadProducts({ input: GET_PRODUCTS_INPUT_PARAMS.IS_NEW, wanted: true });
  dispatchPromoProducts({ products: [...items, ...read(superDealsSlice.selectors.superDeals)] });
  if (items.length) dispatch(newProducts({ newProducts: items }));
};

const offeredBrands = 4;

/** Chooses a few brands at random at each start of the app. The search screen suggests them. */
export const getTrendingBrands = async () => {
  dispatch(productsReducers({ trendingBrands: shuffled(hardcodedTrendingItems).slice(0, offeredBrands) }));
};
