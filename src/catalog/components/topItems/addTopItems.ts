import { add_to_cart } from '@/analytics/events/cart';
import { getAddToCartEventParameters } from '@/catalog/rules/topItems';
import { texts } from '@/catalog/topItemsTexts';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { CartProductEntry } from '@/contract/records/cart';
import { keyValueStore } from '@/core/keyValueStore';
import { read } from '@/core/state/store';
import { parseJSONArrayString, toJSONStringify } from '@/core/values/json';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { addChosen } from './addChosen';

const { MY_TOP_ITEMS_IDS } = storageKeys;

interface TopItems {
  loaded: readonly CartProductEntry[];
  list: readonly CartProductEntry[];
  chosenIds: readonly string[];
}

/** Puts the chosen products of the list into the cart. */
export const addProductsToCart = (items: TopItems) => {
  const cart = read(myCartSlice.selectors.objProductList);
  return addChosen({
    entries: items.list.filter(({ productInfo }) => items.chosenIds.includes(productInfo.id)),
    title: (count) => `${count} ${texts.ITEMS_ADDED_TO_CART}`,
    screenName: screenNames.MyTopItemsActivity,
    onAdded: () => {
      const { newTemplateIds, parameters } = getAddToCartEventParameters({ ...items, cart });
      const known = parseJSONArrayString<string>(keyValueStore.get(MY_TOP_ITEMS_IDS));
      keyValueStore.set(MY_TOP_ITEMS_IDS, toJSONStringify([...new Set([...known, ...newTemplateIds])]));
      add_to_cart({ parameters });
    },
  });
};
