import { useCallback, useEffect, useMemo, useState } from 'react';
import { useEntriesToAdd } from '@/catalog/components/topItems/useEntriesToAdd';
import { loadProducts } from '@/catalog/requests/loadProducts';
import type { ProductRecord } from '@/contract/records/product';
import { dispatch } from '@/core/state/store';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/goods/rules/productConstants';
import { addPreviousOrderProducts, emptyProductsList } from '@/orders/state/repeatOrderSlice';
import { useLoad } from '@/services/requests/useLoad';

const none: readonly ProductRecord[] = [];

/** Loads the products that are still available. */
const loadAvailable = async (productIds: readonly string[]) => {
  const { items } = await loadProducts({ input: GET_PRODUCTS_INPUT_PARAMS.ID, wanted: productIds, canBeStored: true });
  // Return the products in the same sequence as their ids, and each product only once. An id can be in `productIds`
  // twice, for example if the owner bought the product alone and in a bundle.
  return [...new Set(productIds)]
    .flatMap((id) => items.find((product) => product.id === id) ?? [])
    .filter(({ isTotalOutOfStock }) => !isTotalOutOfStock);
};

/** The products of an earlier order as rows. Changing a row doesn't change the cart. */
export const usePreviousProducts = (productIds: readonly string[]) => {
  const loaded = useLoad(() => loadAvailable(productIds), productIds.join());
  const { data = none } = loaded;
  const { list, unchanged, setProductsList } = useEntriesToAdd(data);
  const [removedIds, setRemovedIds] = useState<readonly string[]>([]);
  const rows = useMemo(
    () => list.filter(({ productInfo }) => !removedIds.includes(productInfo.id)),
    [list, removedIds],
  );
  // Empty the stored list when this screen opens. The button that leads to this screen must not empty the list, because
  // the screen may fail to open.
  useEffect(() => void dispatch(emptyProductsList()), []);
  useEffect(() => {
    if (data !== none) dispatch(addPreviousOrderProducts({ products: unchanged() }));
  }, [data]);
  const removeRow = useCallback((id: string) => setRemovedIds((known) => [...known, id]), []);
  return { loaded, rows, setRows: setProductsList, removeRow };
};
