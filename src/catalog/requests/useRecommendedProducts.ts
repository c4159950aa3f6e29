import { useSelector } from 'react-redux';
import { ATTRIBUTE, getNewestRecommendation, getRecommendedIds } from '@/catalog/rules/recommendations/rows';
import { recommendationsSlice } from '@/catalog/state/recommendationsSlice';
import type { ProductRecord } from '@/contract/records/product';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/goods/rules/productConstants';
import { usePricedProducts } from '@/goods/state/products/usePricedProducts';
import { useLoad } from '@/services/requests/useLoad';
import { loadProducts } from './loadProducts';

const none: readonly ProductRecord[] = [];

/** The recommended products of a screen that are in stock. Undefined while they load, and empty if there are none. */
export const useRecommendedProducts = (screenName: string): readonly ProductRecord[] | undefined => {
  const row = useSelector((state: object) =>
    getNewestRecommendation(recommendationsSlice.selectors.recommendations(state), {
      recommendationAttribute: ATTRIBUTE.product,
      targetAttribute: ATTRIBUTE.screenName,
      targetValue: screenName,
    }),
  );
  const ids = getRecommendedIds(row);
  const { status, data = none } = useLoad(
    async () => {
      const { items } = await loadProducts({
        input: GET_PRODUCTS_INPUT_PARAMS.PRODUCT_TEMPLATE_ID,
        wanted: ids,
        variables: { merchantId: row?.recommendation_merchant },
        canBeStored: true,
      });
      return items.filter(({ isTotalOutOfStock }) => !isTotalOutOfStock);
    },
    ids.length > 0 && [row?.recommendation_merchant, ...ids].join(),
  );
  const products = usePricedProducts(data);
  return ids.length && status === 'loading' ? undefined : products;
};
