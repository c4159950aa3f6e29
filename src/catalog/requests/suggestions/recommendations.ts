import { loadProducts } from '@/catalog/requests/loadProducts';
import { readRecommendations } from '@/catalog/rules/recommendations/serverRows';
import { changeRecommendations } from '@/catalog/state/recommendationsSlice';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ServerRecommendation } from '@/contract/records/recommendation';
import { keyValueStore } from '@/core/keyValueStore';
import { dispatch, read } from '@/core/state/store';
import { toJSONStringify } from '@/core/values/json';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/goods/rules/productConstants';
import { hasCurrentPrice } from '@/goods/state/products/storeProducts';
import { isDeal } from '@/goods/state/products/superDeals';
import { productsSlice } from '@/goods/state/productsSlice';
import { answered, recordFault } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';

export const GET_RECOMMENDED_ITEMS = `
  query getRecommendedItems(
    $segmentId: String
    $lastUpdatedAt: String
    $recommendation_attribute: String
    $target_attribute: String
  ) {
    get_recommendations_by_field(
      segment_id: $segmentId
      last_updated_at: $lastUpdatedAt
      recommendation_attribute: $recommendation_attribute
      target_attribute: $target_attribute
    ) {
      last_updated_at
      recommendations {
        id recommendation_value recommendation_attribute segment_id target_value target_attribute is_deleted updated_at
        name image border_color meta
      }
    }
  }
`;

interface Answer {
  get_recommendations_by_field?: { recommendations?: readonly ServerRecommendation[] | null } | null;
}

const ask = () =>
  runOperation<Answer>({
    query: GET_RECOMMENDED_ITEMS,
    location: 'GET_RECOMMENDED_ITEMS',
    variables: { lastUpdatedAt: keyValueStore.get(storageKeys.RECOMMENDATIONS_LAST_UPDATED_AT) },
  });

/**
 * Loads the recommendations for screens, categories and suppliers. Then it loads the recommended products, one supplier
 * at a time. At last, it loads the other stored deals whose prices may be old, because some screens show them without
 * loading them.
 */
export const getRecommendations = async () => {
  // Even if the recommendations can't load, the screens must stop waiting for them.
  const { get_recommendations_by_field: answer } = await ask().finally(() =>
    dispatch(changeRecommendations({ loading: false })),
  );
  const { rows, brandedCategories, templatesOf } = readRecommendations(answered(answer).recommendations ?? []);
  if (rows.length) dispatch(changeRecommendations({ recommendations: rows }));
  if (Object.keys(brandedCategories).length) {
    keyValueStore.set(storageKeys.BRANDED_CATEGORIES, toJSONStringify(brandedCategories));
  }
  for (const [merchantId, wanted] of Object.entries(templatesOf)) {
    const input = GET_PRODUCTS_INPUT_PARAMS.PRODUCT_TEMPLATE_ID;
    await loadProducts({ input, wanted, variables: { merchantId } }).catch(recordFault);
  }
  const old = read(productsSlice.selectors.products).filter((product) => isDeal(product) && !hasCurrentPrice(product));
  const wanted = old.map(({ id }) => id);
  await loadProducts({ input: GET_PRODUCTS_INPUT_PARAMS.ID, wanted }).catch(recordFault);
};
