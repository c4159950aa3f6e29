import { click_button } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { setTTIStartTime } from '@/analytics/timing';
import { texts } from '@/catalog/shelfTexts';
import {
  setShowCartFlashMessage,
  setShowCartFlashMessageDescription,
  setShowCartFlashMessageTitle,
} from '@/checkout/state/checkoutSlice';
import { PRE_CHECKOUT_UPTRADE_BOTTOMSHEET } from '@/contract/catalog';
import { ButtonNames } from '@/contract/names/buttonNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ProductRecord } from '@/contract/records/product';
import { dispatch, read } from '@/core/state/store';
import {
  getAddToCartEventAdditionalParams,
  handleLeanplumAddToCartEvent,
} from '@/goods/components/adding/addToCartEvent';
import { upsertCartHandler } from '@/goods/components/adding/upsertCartHandler';
import { processAddToCartData } from '@/goods/rules/cart/lines/processAddToCartData';
import { getProductCategorySubCategory } from '@/goods/rules/products/items';
import { addToCart, myCartSlice } from '@/goods/state/myCartSlice';
import { productCategoriesSlice } from '@/goods/state/productCategoriesSlice';

const source = PRE_CHECKOUT_UPTRADE_BOTTOMSHEET;

export const tellContinue = (current_screen_name: string) =>
  click_button({ parameters: { current_screen_name, button_name: ButtonNames.CONTINUE_TO_CART, use_case: source } });

interface Adding {
  /** The products to add. Each `quantity` is the one that the owner has chosen. */
  chosen: readonly ProductRecord[];
  /** The recommended products that the owner could choose from. */
  recommended: readonly { id: string }[];
  screenName: string;
  onAdded: () => void;
}

/** Adds the products that the owner has chosen before the checkout. A message in the cart says how many were added. */
export const addBeforeCheckout = ({ chosen, recommended, screenName, onAdded }: Adding) => {
  const categories = read(productCategoriesSlice.selectors.categories);
  for (const product of chosen) {
    const { subcategoryName, categoryName } = getProductCategorySubCategory(product, categories);
    handleLeanplumAddToCartEvent({
      prod: product,
      currentScreen: screenName,
      previousScreen: screenHistory().previousScreen,
      otherParams: {
        mother_product_id: product.mother_product_id,
        component: '1',
        use_case: source,
        subcategory_name: subcategoryName,
        category_name: categoryName,
        ...getAddToCartEventAdditionalParams({
          source,
          product,
          index: recommended.findIndex(({ id }) => id === product.id),
        }),
      },
    });
  }
  const data = processAddToCartData({
    products: chosen,
    objProductList: read(myCartSlice.selectors.objProductList),
  });
  return upsertCartHandler({
    data,
    hasToast: true,
    successAddToCartCallback: () => {
      dispatch(setShowCartFlashMessageTitle(texts.itemsAdded(Object.keys(data).length)));
      dispatch(setShowCartFlashMessageDescription(false));
      dispatch(setShowCartFlashMessage(true));
      dispatch(addToCart(data));
      setTTIStartTime({ key: storageKeys.TTI_START_MY_CART });
      onAdded();
    },
  });
};
