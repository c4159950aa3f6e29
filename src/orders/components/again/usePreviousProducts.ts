import { useCallback, useEffect, useState } from 'react';
import { loadProducts } from '@/catalog/requests/loadProducts';
import type { CartProductEntry } from '@/contract/records/cart';
import { dispatch, read } from '@/core/state/store';
import type { SetProductsList } from '@/goods/components/adding/changeLine';
import { toCartEntry } from '@/goods/rules/cart/lines/cartEntry';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/goods/rules/productConstants';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { addPreviousOrderProducts, emptyProductsList } from '@/orders/state/repeatOrderSlice';
import { useLoad } from '@/services/requests/useLoad';

type Rows = readonly CartProductEntry[];
const none: Rows = [];

/** What can still be had of the products, with as many of each as the cart has. */
const loadRows = async (productIds: readonly string[]): Promise<Rows> => {
  const { items } = await loadProducts({ input: GET_PRODUCTS_INPUT_PARAMS.ID, wanted: productIds, canBeStored: true });
  const cart = read(myCartSlice.selectors.objProductList);
  // As they stood in the order, whether they come from the device or the service. It may list one twice: out of a bundle.
  return [...new Set(productIds)]
    .flatMap((id) => items.find((product) => product.id === id) ?? [])
    .map((product) => cart[product.id] ?? toCartEntry(product, { quantity: 0, discount: product.discountRate }))
    .filter(({ productInfo }) => !productInfo.isTotalOutOfStock);
};

/** The products of an earlier order as rows that the owner changes, apart from the cart. */
export const usePreviousProducts = (productIds: readonly string[]) => {
  const loaded = useLoad(() => loadRows(productIds), productIds.join());
  const { data = none } = loaded;
  const [changed, setChanged] = useState({ data, rows: data });
  const rows = changed.data === data ? changed.rows : data;
  const setRows: SetProductsList = useCallback(
    (update) =>
      setChanged((before) => ({ data, rows: update(before.data === data ? before.rows : data) as CartProductEntry[] })),
    [data],
  );
  // Not at the press that leads here: if the screen doesn't open, nothing may wait for it.
  useEffect(() => void dispatch(emptyProductsList()), []);
  useEffect(() => {
    if (data !== none) dispatch(addPreviousOrderProducts({ products: data }));
  }, [data]);
  const removeRow = useCallback(
    (id: string) => setRows((list) => list.filter(({ productInfo }) => productInfo?.id !== id)),
    [setRows],
  );
  return { loaded, rows, setRows, removeRow };
};
