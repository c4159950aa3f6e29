import { ATTRIBUTE, getNewestRecommendation, getRecommendedIds } from '@/catalog/rules/recommendations/rows';
import { recommendationsSlice } from '@/catalog/state/recommendationsSlice';
import { defaultProducts } from '@/contract/catalog';
import { screenNames } from '@/contract/names/screenNames';
import type { ProductRecord } from '@/contract/records/product';
import { read } from '@/core/state/store';
import { orderBy } from '@/core/values/orderBy';
import type { productsSlice } from '@/goods/state/productsSlice';

/** More of them would fill a phone, and hold it up at each save. */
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

/** What the home and the way into ordering recommend, by templates, and the families of products that stand there otherwise. */
const idsOfFirstScreens = () =>
  new Set([
    ...recommendedOn(screenNames.MerchantSelection),
    ...recommendedOn(screenNames.BuyLandingPage),
    ...defaultProducts.long,
  ]);

/** What the first screens show until the others are there again comes first. */
export const withFirstProducts = ({ products, ...state }: ReturnType<typeof productsSlice.selectors.all>) => {
  const places = new Map<string | undefined, number>([...idsOfFirstScreens()].map((id, place) => [id, place]));
  const placeOf = ({ product_template_id, mother_product_id }: ProductRecord) =>
    places.get(product_template_id) ?? places.get(mother_product_id) ?? places.size;
  return {
    ...state,
    products: orderBy(products, [placeOf])
      .slice(0, saved)
      // The packs stand in `wholesaleItems`, too, with their prices.
      .map(({ wholesale: _, ...product }) => product),
  };
};
