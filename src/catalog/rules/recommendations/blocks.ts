import { texts } from '@/catalog/texts';
import type { CartData } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import { eachIdOnce } from '@/core/values/lists';
import { findStored } from '@/goods/rules/products/storedProducts';
import { ATTRIBUTE, getNewestRecommendation, getRecommendedIds, type Recommendations } from './rows';

type Products = readonly ProductRecord[];
export type InCart = CartData['objProductList'];

/** The last entry of a block, which leads to more products. */
export const viewMoreRecommendations = { id: 'view_more_recommendations', name: texts.VIEW_700_MORE_VUDARUR };

/** A group of recommended products with a title. */
export interface RecommendationBlock {
  id: string;
  name: string;
  image: string;
  borderColor: string;
  /** The last entry may be `viewMoreRecommendations`. */
  products: readonly (ProductRecord & { name?: string })[];
}

export const emptyBlock: RecommendationBlock = { id: '', name: '', image: '', borderColor: '', products: [] };

/**
 * Finds stored products by their template ids. If an id belongs to a pack, it finds the products that have this pack.
 * The products of the supplier `merchantId` have priority over those of other suppliers.
 */
const findRecommended = (storedProducts: Products, ids: readonly string[], merchantId?: string) => {
  const wanted = new Set<string | undefined>(ids);
  const inPacks = new Map<string | undefined, ProductRecord[]>();
  for (const product of storedProducts) {
    for (const { product_template_id: id } of product.wholesaleItems ?? [])
      if (wanted.has(id)) inPacks.set(id, [...(inPacks.get(id) ?? []), product]);
  }
  const found = new Map(
    findStored(storedProducts, ids, 'product_template_id', merchantId).map((one) => [one.product_template_id, [one]]),
  );
  const isOwn = ({ merchant_id }: ProductRecord) => merchant_id === merchantId;
  return eachIdOnce(
    ids.flatMap((id) => {
      const sold = inPacks.get(id) ?? [];
      const alone = found.get(id) ?? [];
      return [sold.filter(isOwn), alone.filter(isOwn), sold].find(({ length }) => length) ?? alone;
    }),
  );
};

interface OnScreen {
  recommendations: Recommendations;
  storedProducts: Products;
  screenName: string;
  objProductList: InCart;
  limit?: number;
  addViewMore?: boolean;
}

/** The products that are recommended on a screen, without those that are sold out or in the cart already. */
export const getRecommendationByScreen = ({
  recommendations,
  storedProducts,
  screenName,
  objProductList,
  limit,
  addViewMore,
}: OnScreen): RecommendationBlock => {
  const row = getNewestRecommendation(recommendations, {
    recommendationAttribute: ATTRIBUTE.product,
    targetAttribute: ATTRIBUTE.screenName,
    targetValue: screenName,
  });
  if (!row) return emptyBlock;
  const { id, name = '', image = '', border_color: borderColor = '', recommendation_merchant } = row;
  const products = findRecommended(storedProducts, getRecommendedIds(row), recommendation_merchant).filter(
    (product) => !product.isTotalOutOfStock && !objProductList[product.id],
  );
  const more = addViewMore && products.length ? [viewMoreRecommendations] : [];
  return { id, name, image, borderColor, products: [...products.slice(0, limit), ...more] };
};
