import { loadProducts } from '@/catalog/requests/loadProducts';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/catalog/rules/productConstants';
import { dispatchPromoProducts } from '@/catalog/state/products/superDeals';
import { productsReducers } from '@/catalog/state/productsSlice';
import { newProducts, superDealsSlice } from '@/catalog/state/superDealsSlice';
import { hardcodedTrendingItems } from '@/contract/offeredBrands';
import { dispatch, read } from '@/core/state/store';
import { shuffled } from '@/core/values/lists';

/** New products stand among the deals. */
export const getNewProducts = async () => {
  const { items } = await loadProducts({ input: GET_PRODUCTS_INPUT_PARAMS.IS_NEW, wanted: true });
  dispatchPromoProducts({ products: [...items, ...read(superDealsSlice.selectors.superDeals)] });
  if (items.length) dispatch(newProducts({ newProducts: items }));
};

const offeredBrands = 4;

/** Offers other brands to search for at each start. */
export const getTrendingBrands = async () => {
  dispatch(productsReducers({ trendingBrands: shuffled(hardcodedTrendingItems).slice(0, offeredBrands) }));
};
