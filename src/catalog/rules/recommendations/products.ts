import { canBeChosen } from '@/cart/rules/refreshedEntries';
import { CART_BONUS_CATEGORY } from '@/catalog/rules/categories/builtInCategories';
import { getFilteredProducts } from '@/catalog/rules/products/packs';
import { findStored } from '@/catalog/rules/storedProducts';
import { texts } from '@/catalog/texts';
import { cartBonusRecoItems } from '@/contract/catalog';
import type { CartData } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import {
  ATTRIBUTE,
  getNewestRecommendation,
  getRecommendedIds,
  type Recommendations,
  type RecommendationTarget,
} from './rows';

type Products = readonly ProductRecord[];
type InCart = CartData['objProductList'];

/** The last entry of a block, which leads to more products. */
export const viewMoreRecommendations = { id: 'view_more_recommendations', name: texts.VIEW_700_MORE_VUDARUR };

/** Products under a title. */
export interface RecommendationBlock {
  id: string;
  name: string;
  image: string;
  borderColor: string;
  /** They may end with `viewMoreRecommendations`. */
  products: readonly (ProductRecord & { name?: string })[];
}

const emptyBlock: RecommendationBlock = { id: '', name: '', image: '', borderColor: '', products: [] };

interface Stored {
  recommendations: Recommendations;
  storedProducts: Products;
}

/** What is recommended for a screen, a supplier or a category, without what is sold out. */
export const getRecommendationBlock = ({
  recommendations,
  storedProducts,
  ...target
}: Stored & Omit<RecommendationTarget, 'recommendationAttribute'>): RecommendationBlock => {
  const row = getNewestRecommendation(recommendations, { ...target, recommendationAttribute: ATTRIBUTE.product });
  if (!row) return emptyBlock;
  const { id, name = '', image = '', border_color: borderColor = '', merchant_id } = row;
  const products = findStored(storedProducts, getRecommendedIds(row), 'product_template_id', merchant_id);
  return { id, name, image, borderColor, products: products.filter((product) => !product.isTotalOutOfStock) };
};

interface OnScreen extends Stored {
  screenName: string;
  objProductList: InCart;
  limit?: number;
  addViewMore?: boolean;
}

/** The same for a screen, without what is in the cart already. */
export const getRecommendationByScreen = ({ screenName, objProductList, limit, addViewMore, ...stored }: OnScreen) => {
  const block = getRecommendationBlock({ ...stored, targetAttribute: ATTRIBUTE.screenName, targetValue: screenName });
  const products = block.products.filter(({ id }) => !objProductList[id]);
  const more = addViewMore && products.length ? [viewMoreRecommendations] : [];
  return { ...block, products: [...products.slice(0, limit), ...more] };
};

const mostRecommended = 9;

const canBeOffered = (product: ProductRecord) => canBeChosen(product) && product.isTotalOutOfStock === false;

interface Recommended {
  /** Ids of templates. */
  recommendedIds: readonly string[];
  storedProducts: Products;
  merchantId: string;
}

/** Those of the products that can be ordered from the supplier right now, at most nine. */
export const getRecommendedProducts = ({ recommendedIds, storedProducts, merchantId }: Recommended) =>
  findStored(
    storedProducts.filter((product) => product.merchant_id === merchantId && canBeOffered(product)),
    recommendedIds,
    'product_template_id',
  ).slice(0, mostRecommended);

interface CartBonus {
  products: Products;
  objProductList?: InCart;
  isBuyLandingPage?: boolean;
}

/** Products that count towards the cart bonus and of which the cart holds no pack yet. */
export const getCartBonusRecoProducts = ({ products, objProductList = {}, isBuyLandingPage }: CartBonus) => {
  const inCart = Object.values(objProductList).map(({ productInfo }) => productInfo);
  const ids = new Set(inCart.map(({ id }) => id));
  const templates = new Set(inCart.map(({ product_template_id }) => product_template_id));
  const candidates = isBuyLandingPage
    ? products
    : getFilteredProducts(products, cartBonusRecoItems, 'product_template_id');
  const offered = candidates.filter(
    ({ isTotalOutOfStock, product_template_id, wholesale_items = [] }) =>
      isTotalOutOfStock === false && !templates.has(product_template_id) && !wholesale_items.some((id) => ids.has(id)),
  );
  return {
    ...emptyBlock,
    id: CART_BONUS_CATEGORY.cartBonusID,
    name: isBuyLandingPage ? texts.NEW_BUY_LANDING_PAGE_RECO : texts.NEW_PRE_CHECKOUT_UPTRADE,
    products: isBuyLandingPage && offered.length ? [...offered, viewMoreRecommendations] : offered,
  } satisfies RecommendationBlock;
};
