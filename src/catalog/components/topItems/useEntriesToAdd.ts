import { useCallback, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { getTopItems } from '@/catalog/rules/topItems';
import type { CartProductEntry } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import { read } from '@/core/state/store';
import type { SetProductsList } from '@/goods/components/adding/changeLine';
import type { ChosenQuantities } from '@/goods/rules/products/quantities';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { usePricedProducts } from '@/goods/state/products/usePricedProducts';

const noChanges: ChosenQuantities = {};
const cartEntries = myCartSlice.selectors.objProductList;

/** Products that the owner can add to the cart. At first, each has its quantity from the cart. */
export const useEntriesToAdd = (products: readonly ProductRecord[]) => {
  const cart = useSelector(cartEntries);
  const priced = usePricedProducts(products);
  const [quantities, setQuantities] = useState(noChanges);
  const list = useMemo(() => getTopItems(priced, quantities, cart), [priced, quantities, cart]);
  const setProductsList: SetProductsList = useCallback(
    (update) =>
      setQuantities((known) => {
        const before = getTopItems(priced, known, read(cartEntries));
        const rows = update(before) as CartProductEntry[];
        const news = rows
          .filter((row, index) => row !== before[index])
          .map((row) => [row.productInfo.id, row.quantity]);
        return { ...known, ...Object.fromEntries(news) };
      }),
    [priced],
  );
  return {
    list,
    /** The list without the owner's changes. */
    unchanged: () => getTopItems(priced, noChanges, cart),
    changedIds: Object.keys(quantities),
    chosen: list.filter(({ productInfo, quantity }) => productInfo.id in quantities && quantity > 0),
    setProductsList,
    forgetChanges: () => setQuantities(noChanges),
  };
};
