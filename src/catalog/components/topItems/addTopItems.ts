import { add_to_cart } from '@/analytics/events/cart';
import { tellPicked } from '@/cart/components/adding/addToCartEvent';
import { upsertCartHandler } from '@/cart/components/adding/upsertCartHandler';
import { processAddToCartData } from '@/cart/rules/processAddToCartData';
import { addToCart, myCartSlice } from '@/cart/state/myCartSlice';
import { getAddToCartEventParameters } from '@/catalog/rules/topItems';
import { texts } from '@/catalog/topItemsTexts';
import {
  setShowCartFlashMessage,
  setShowCartFlashMessageDescription,
  setShowCartFlashMessageTitle,
} from '@/checkout/state/checkoutSlice';
import type { CartProductEntry } from '@/contract/records/cart';
import { screenNames } from '@/contract/screenNames';
import { storageKeys } from '@/contract/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { dispatch, read } from '@/core/store';
import { parseJSONArrayString, toJSONStringify } from '@/core/values/json';

const { MY_TOP_ITEMS_IDS } = storageKeys;

interface TopItems {
  loaded: readonly CartProductEntry[];
  list: readonly CartProductEntry[];
  chosenIds: readonly string[];
}

/** Puts what was chosen of the list into the cart, where a message tells of it. */
export const addProductsToCart = (items: TopItems) => {
  const cart = read(myCartSlice.selectors.objProductList);
  const products = items.list.map(({ productInfo }) => productInfo).filter(({ id }) => items.chosenIds.includes(id));
  const data = processAddToCartData({ products, objProductList: cart });
  const added = Object.values(data);
  return upsertCartHandler({
    data,
    hasToast: true,
    successAddToCartCallback: () => {
      dispatch(setShowCartFlashMessageTitle(`${added.length} ${texts.ITEMS_ADDED_TO_CART}`));
      dispatch(setShowCartFlashMessageDescription(false));
      dispatch(setShowCartFlashMessage(true));
      dispatch(addToCart(data));
      for (const { productInfo } of added) tellPicked(productInfo, screenNames.MyTopItemsActivity);
      const { newTemplateIds, parameters } = getAddToCartEventParameters({ ...items, cart });
      const known = parseJSONArrayString<string>(keyValueStore.get(MY_TOP_ITEMS_IDS));
      keyValueStore.set(MY_TOP_ITEMS_IDS, toJSONStringify([...new Set([...known, ...newTemplateIds])]));
      add_to_cart({ parameters });
    },
  });
};
