import { texts } from '@/catalog/texts';
import { cartBonusRecoItems } from '@/contract/catalog';
import type { ProductRecord } from '@/contract/records/product';
import { canBeChosen } from '@/goods/rules/cart/lines/refreshedEntries';
import { CART_BONUS_CATEGORY } from '@/goods/rules/categories/builtInCategories';
import { isZentaroFMCGById } from '@/goods/rules/merchants/merchantHelpers';
import { getFilteredProducts } from '@/goods/rules/products/packs';
import { findStored } from '@/goods/rules/products/storedProducts';
import { emptyBlock, type InCart, type RecommendationBlock, viewMoreRecommendations } from './blocks';

type Products = readonly ProductRecord[];

const mostRecommended = 9;

const canBeOffered = (product: ProductRecord) => canBeChosen(product) && product.isTotalOutOfStock === false;

interface Recommended {
  /** The template ids of the recommended products. */
  recommendedIds: readonly string[];
  storedProducts: Products;
  merchantId: string;
}

/** The recommended products that the supplier can deliver now. There are nine at most. */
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

/** Products that count towards the cart bonus. A product is left out if the cart has one of its packs. */
export const getCartBonusRecoProducts = ({ products, objProductList = {}, isBuyLandingPage }: CartBonus) => {
  const inCart = Object.values(objProductList).map(({ productInfo }) => productInfo);
  const ids = new Set(inCart.map(({ id }) => id));
  const templates = new Set(inCart.map(({ product_template_id }) => product_template_id));
  const candidates = isBuyLandingPage
    ? products
    : getFilteredProducts(
        products.filter(({ merchant_id }) => isZentaroFMCGById(merchant_id)),
        cartBonusRecoItems,
        'product_template_id',
      );
  const offered = candidates.filter(
    ({ isTotalOutOfStock, product_template_id, wholesale_items }) =>
      isTotalOutOfStock === false && !templates.has(product_template_id) && !wholesale_items?.some((id) => ids.has(id)),
  );
  return {
    ...emptyBlock,
    id: CART_BONUS_CATEGORY.cartBonusID,
    name: isBuyLandingPage ? texts.NEW_BUY_LANDING_PAGE_RECO : texts.NEW_PRE_CHECKOUT_UPTRADE,
    products: isBuyLandingPage && offered.length ? [...offered, viewMoreRecommendations] : offered,
  } satisfies RecommendationBlock;
};
