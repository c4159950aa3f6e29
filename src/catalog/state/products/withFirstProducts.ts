import { ATTRIBUTE, getNewestRecommendation, getRecommendedIds } from '@/catalog/rules/recommendations/rows';
import type { productsSlice } from '@/catalog/state/productsSlice';
import { recommendationsSlice } from '@/catalog/state/recommendationsSlice';
import { defaultProducts } from '@/contract/catalog';
import { screenNames } from '@/contract/names/screenNames';
import type { ProductRecord } from '@/contract/records/product';
import { read } from '@/core/state/store';
import { orderBy } from '@/core/values/orderBy';

/** More of them would fill a phone, and hold it up at each save. */
const saved = 20;
const mostRecommended = 9;

/** What the home recommends, by templates, and the families of products that stand there otherwise. */
const idsOfHome = () => {
  const row = getNewestRecommendation(read(recommendationsSlice.selectors.recommendations), {
    recommendationAttribute: ATTRIBUTE.product,
    targetAttribute: ATTRIBUTE.screenName,
    targetValue: screenNames.MerchantSelection,
  });
  return [...getRecommendedIds(row).slice(0, mostRecommended), ...defaultProducts.long];
};

/** What the home shows until the others are there again comes first. */
export const withFirstProducts = ({ products, ...state }: ReturnType<typeof productsSlice.selectors.all>) => {
  const places = new Map<string | undefined, number>(idsOfHome().map((id, place) => [id, place]));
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
