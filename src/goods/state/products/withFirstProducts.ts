import { ATTRIBUTE, getNewestRecommendation, getRecommendedIds } from '@/catalog/rules/recommendations/rows';
import { recommendationsSlice } from '@/catalog/state/recommendationsSlice';
import { defaultProducts } from '@/contract/catalog';
import { screenNames } from '@/contract/names/screenNames';
import type { ProductRecord } from '@/contract/records/product';
import { read } from '@/core/state/store';
import { orderBy } from '@/core/values/orderBy';
import type { productsSlice } from '@/goods/state/productsSlice';

/** The number of products that are saved. More products would fill the phone's storage and make each save slow. */
const saved = 30;
const mostRecommended = 9;

const recommendedOn = (targetValue: string) =>
  getRecommendedIds(
    getNewestRecommendation(read(recommendationsSlice.selectors.recommendations), {
      recommendationAttribute: ATTRIBUTE.product,
      targetAttribute: ATTRIBUTE.screenName,
      targetValue,
    }),
  ).slice(0, mostRecommended);

/**
 * The ids of the products on the home screen and on the first screen of an order. If nothing is recommended, these
 * screens show the default products.
 */
const idsOfFirstScreens = () =>
  new Set([
    ...recommendedOn(screenNames.MerchantSelection),
    ...recommendedOn(screenNames.BuyLandingPage),
    ...defaultProducts.long,
  ]);

/**
 * Chooses the products that the phone saves. Products of the first screens come first, so that the next start of the
 * app can show them while the other products are still loading.
 */
export const withFirstProducts = ({ products, ...state }: ReturnType<typeof productsSlice.selectors.all>) => {
  const places = new Map<string | undefined, number>([...idsOfFirstScreens()].map((id, place) => [id, place]));
  const placeOf = ({ product_template_id, mother_product_id }: ProductRecord) =>
    places.get(product_template_id) ?? places.get(mother_product_id) ?? places.size;
  return {
    ...state,
    products: orderBy(products, [placeOf])
      .slice(0, saved)
      // `wholesale` isn't saved, because `wholesaleItems` has the same packs with their prices.
      .map(({ wholesale: _, ...product }) => product),
  };
};
