import { add_to_cart } from '@/analytics/events/cart';
import { screenHistory } from '@/analytics/screenHistory';
import { getRecoEventStateByScreen } from '@/catalog/rules/recommendations/display';
import { getTabFromTabId } from '@/catalog/rules/search/searchConstants';
import type { ProductRecord } from '@/contract/records/product';
import { read } from '@/core/state/store';
import { isEmpty } from '@/core/values/isEmpty';
import { getDiscountedPrice, getRoundedPrice, roundNumberToTwoDecimals, tokaraRoundedDown } from '@/core/values/money';
import { sum, toNumber } from '@/core/values/numbers';
import { RECO_PROMO } from '@/goods/rules/cart/lines/uptrade';
import { getVouchersApplied } from '@/goods/rules/deals/evaluation/appliedVouchers';
import { computeRebates } from '@/goods/rules/deals/rebates';
import { isZentaroFMCGById } from '@/goods/rules/merchants/merchantHelpers';
import { getProductCategorySubCategory } from '@/goods/rules/products/items';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { productCategoriesSlice } from '@/goods/state/productCategoriesSlice';

interface AddedProduct {
  /** The product, with the quantity that was put into the cart. If the quantity is 0, the app sends no event. */
  prod: ProductRecord;
  currentScreen: string;
  previousScreen?: string;
  is7amDeals?: unknown;
  searchType?: string;
  /** The id of the tab that the owner chose to sort the search results. */
  selectedTab?: string;
  subCategory?: string;
  isPartOfCategoryCaptaincy?: boolean;
  otherParams?: object;
}

/** Despite its name, returns the total price of the supplier's goods in the cart, in pesos. */
export const cartSize = (merchantId?: string) => {
  const entries = Object.values(read(myCartSlice.selectors.objProductList));
  const own = entries.filter(({ productInfo }) => productInfo.merchant_id === merchantId);
  return getRoundedPrice(sum(own.map(({ amount }) => amount)));
};

/** Reports that a product was put into the cart. */
export const handleLeanplumAddToCartEvent = ({ prod, currentScreen, ...seen }: AddedProduct) => {
  if (!toNumber(prod.quantity)) return;
  const { is7amDeals, searchType, selectedTab, subCategory, isPartOfCategoryCaptaincy, previousScreen = '' } = seen;
  const { id, mother_product_id, merchant_id, bundleId, promoData, price, discountRate } = prod;
  const isFamily = bundleId || isZentaroFMCGById(merchant_id);
  add_to_cart({
    parameters: {
      Promo: String(promoData?.promotion_id ?? ''),
      amount: String(roundNumberToTwoDecimals(getDiscountedPrice(price, discountRate))),
      'Product Name': prod.display_name ?? '',
      'product ID': isFamily ? String(mother_product_id ?? '') : id,
      Quantity: String(prod.quantity),
      Rebate: String(tokaraRoundedDown(computeRebates(prod).promoRebate)),
      'Cart Size': cartSize(merchant_id),
      merchant_id,
      vouchersApplied: getVouchersApplied({ sku: prod, isIncludeCRP: true, isIncludeSKUDiscount: true }).applied,
      ...(is7amDeals !== undefined && { is_7am_deals: is7amDeals }),
      ...(searchType && { type_of_search: searchType }),
      ...(subCategory && { subCategory, IS_PartOfCaptaincy: isPartOfCategoryCaptaincy }),
      is_sponsored_search: prod.is_sponsored ? 1 : 0,
      sponsored_search_id: prod.sponsored_search_id ?? '',
      sponsored_search_slug: prod.sponsored_search_slug ?? '',
      previous_screen_name: previousScreen,
      ...seen.otherParams,
      current_screen_name: currentScreen,
      ...(selectedTab && { filter_applied: getTabFromTabId({ id: selectedTab })?.text ?? '' }),
    },
  });
};

/** Reports a product that the owner has added from a list. */
export const reportAddedFromList = (prod: ProductRecord, currentScreen: string) => {
  const names = getProductCategorySubCategory(prod, read(productCategoriesSlice.selectors.categories));
  handleLeanplumAddToCartEvent({
    prod,
    currentScreen,
    previousScreen: screenHistory().previousScreen,
    otherParams: { category_name: names.categoryName, subcategory_name: names.subcategoryName },
  });
};

interface Recommendation {
  /** The screen that has shown the product. */
  source?: string;
  product?: ProductRecord;
  index?: number | string;
}

/** More fields of the add-to-cart event, for a recommended product. */
export const getAddToCartEventAdditionalParams = ({ source = '', product, index = '' }: Recommendation) =>
  source && product
    ? {
        reco_source: getRecoEventStateByScreen(source),
        promotion: isEmpty(product.promoData) ? '' : RECO_PROMO,
        index,
      }
    : { reco_source: '', promotion: '', index: '' };
