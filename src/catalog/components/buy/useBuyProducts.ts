import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { loadProducts } from '@/catalog/requests/loadProducts';
import { getRecommendationByScreen } from '@/catalog/rules/recommendations/blocks';
import { recommendationsSlice } from '@/catalog/state/recommendationsSlice';
import { defaultProducts } from '@/contract/catalog';
import type { ProductRecord } from '@/contract/records/product';
import { productRefreshEvents, useAppEventListener } from '@/core/events';
import { envConfig } from '@/core/settings/envConfig';
import { read } from '@/core/state/store';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/goods/rules/productConstants';
import { findStored } from '@/goods/rules/products/storedProducts';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { productsSlice } from '@/goods/state/productsSlice';
import { afterPaint, fetchUrgent } from '@/platform/device/idle';
import { isActive } from '@/profile/rules/storeStatus';
import { storeServiceStatusesSlice } from '@/profile/state/storeServiceStatusesSlice';
import { useLoad } from '@/services/requests/useLoad';

const { ID, MOTHER_PRODUCT_ID } = GET_PRODUCTS_INPUT_PARAMS;

interface Choice {
  /** The id of the recommendation. If it is missing, the home screen shows the products that most stores order. */
  recommendationId?: string;
  input: typeof ID | typeof MOTHER_PRODUCT_ID;
  wanted: readonly string[];
  /** Set only for `MOTHER_PRODUCT_ID`, because several suppliers can sell the same mother product. */
  merchantId?: string;
}

const findInStock = (storedProducts: readonly ProductRecord[], { input, wanted, merchantId }: Choice) =>
  findStored(storedProducts, wanted, input, merchantId).filter(({ isTotalOutOfStock }) => !isTotalOutOfStock);

/** Loads the products after the screen has been drawn, so that stored products appear without delay. */
const load = async ({ input, wanted, merchantId }: Choice) => {
  await new Promise<void>(afterPaint);
  await loadProducts({ input, wanted, variables: { merchantId } });
};

/**
 * Chooses the products on the home screen. These are recommended products that aren't in the cart yet. If there are no
 * such products, the home screen shows the products that most stores order. The choice stays the same until the owner
 * refreshes the home screen.
 */
export const useBuyProducts = (screenName: string) => {
  const { ORDERS } = useSelector(storeServiceStatusesSlice.selectors.storeServiceStatuses);
  const storedProducts = useSelector(productsSlice.selectors.products);
  const recommendations = useSelector(recommendationsSlice.selectors.recommendations);
  const [isFew, usual] = isActive(ORDERS) ? [true, defaultProducts.short] : [false, defaultProducts.long];
  const [chosen, setChosen] = useState<Choice>();

  const mostOrdered: Choice = {
    input: MOTHER_PRODUCT_ID,
    wanted: usual,
    merchantId: envConfig.ZT_DEFAULT_MERCHANT_ID,
  };
  const choose = (): Choice | undefined => {
    const objProductList = read(myCartSlice.selectors.objProductList);
    const stored = { recommendations, storedProducts, objProductList };
    const { id, products } = getRecommendationByScreen({ ...stored, screenName, limit: isFew ? 3 : 9 });
    if (products.length) return { recommendationId: id, input: ID, wanted: products.map((product) => product.id) };
    return findInStock(storedProducts, mostOrdered).length ? mostOrdered : undefined;
  };
  const choice = chosen ?? choose();
  if (choice !== chosen) setChosen(choice);

  const products = useMemo(() => (choice ? findInStock(storedProducts, choice) : []), [choice, storedProducts]);
  const shown = choice ?? mostOrdered;
  const { status, reload } = useLoad(
    // If `choice` is undefined, the screen has no products to show yet, so load them before other data.
    () => (choice ? load(shown) : fetchUrgent(() => load(shown))),
    shown.wanted.join(),
  );
  useAppEventListener({
    eventName: productRefreshEvents.onRefreshProducts,
    callBack: () => {
      setChosen(undefined);
      reload();
    },
  });
  return { products, recommendationId: choice?.recommendationId, status, reload };
};
