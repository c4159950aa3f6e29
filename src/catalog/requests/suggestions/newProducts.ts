import { loadProducts } from '@/catalog/requests/loadProducts';
import { hardcodedTrendingItems } from '@/contract/offeredBrands';
import { dispatch } from '@/core/state/store';
import { shuffled } from '@/core/values/lists';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/goods/rules/productConstants';
import { storeProducts } from '@/goods/state/products/storeProducts';
import { productsReducers } from '@/goods/state/productsSlice';

/** Loads the new products, because the app shows them among the deals. */
export const getNewProducts = async () => {
  const { items } = await loadProducts({ input: GET_PRODUCTS_INPUT_PARAMS.IS_NEW, wanted: true });
  storeProducts(items);
};

const offeredBrands = 4;

/** Chooses a few brands at random at each start of the app. The search screen suggests them. */
export const getTrendingBrands = async () => {
  dispatch(productsReducers({ trendingBrands: shuffled(hardcodedTrendingItems).slice(0, offeredBrands) }));
};
