import { createContext, type ReactNode, useEffect, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { loadProducts } from '@/catalog/requests/loadProducts';
import type { ProductRecord } from '@/contract/records/product';
import { useNewDay } from '@/core/screenFocus';
import { read } from '@/core/state/store';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/goods/rules/productConstants';
import { sortRecommendedProducts } from '@/goods/rules/products/orders';
import {
  type ChosenQuantities,
  changedQuantity,
  type QuantityChange,
  typedQuantity,
  withChosenQuantities,
} from '@/goods/rules/products/quantities';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { usePricedProducts } from '@/goods/state/products/usePricedProducts';
import { useLoad } from '@/services/requests/useLoad';

interface SelectedProducts {
  /** The packs of the open product. Each `quantity` is the one that the owner has chosen, or the one in the cart. */
  selectedProducts: readonly ProductRecord[];
  changeQuantity: (productId: string, quantity: QuantityChange) => void;
  updateQuantityViaTextInput: (productId?: string, quantity?: unknown) => void;
  /** Replaces the packs, and forgets the quantities that the owner has chosen. */
  updateNewSelectedProducts: (products: readonly ProductRecord[]) => void;
}

const nothing = () => {};

export const SelectedProductsContext = createContext<SelectedProducts>({
  selectedProducts: [],
  changeQuantity: nothing,
  updateQuantityViaTextInput: nothing,
  updateNewSelectedProducts: nothing,
});

interface Selection {
  products: readonly ProductRecord[];
  chosen: ChosenQuantities;
}

const cartEntries = myCartSlice.selectors.objProductList;

export const SelectedProductsContextProvider = ({ children }: { children: ReactNode }) => {
  const [{ products, chosen }, setSelection] = useState<Selection>({ products: [], chosen: {} });
  const cart = useSelector(cartEntries);
  const priced = usePricedProducts(products);
  const selectedProducts = useMemo(() => withChosenQuantities(priced, chosen, cart), [priced, chosen, cart]);

  // The packs came with the screen. If it was left open over night, their prices are those of yesterday.
  const [isOld, setIsOld] = useState(false);
  useNewDay(() => setIsOld(true));
  const wanted = products.map(({ id }) => id);
  const { data } = useLoad(() => loadProducts({ input: GET_PRODUCTS_INPUT_PARAMS.ID, wanted }), isOld && wanted.join());
  useEffect(() => {
    if (!data?.items.length) return;
    // Services may answer in another order. The rows must stay where the owner presses.
    setSelection((selection) => ({ ...selection, products: sortRecommendedProducts(data.items, wanted) }));
  }, [data]);

  const [operations] = useState(() => {
    const set = (productId: string, quantityOf: (pack: ProductRecord) => number) =>
      setSelection((selection) => {
        const pack = withChosenQuantities(selection.products, selection.chosen, read(cartEntries)).find(
          ({ id }) => id === productId,
        );
        return pack ? { ...selection, chosen: { ...selection.chosen, [productId]: quantityOf(pack) } } : selection;
      });
    return {
      changeQuantity: (productId: string, quantity: QuantityChange) =>
        set(productId, (pack) => changedQuantity(pack, quantity)),
      updateQuantityViaTextInput: (productId = '', quantity: unknown = 0) =>
        set(productId, (pack) => typedQuantity(pack, quantity)),
      updateNewSelectedProducts: (products: readonly ProductRecord[]) => setSelection({ products, chosen: {} }),
    };
  });
  const value = useMemo(() => ({ selectedProducts, ...operations }), [selectedProducts, operations]);
  return <SelectedProductsContext.Provider value={value}>{children}</SelectedProductsContext.Provider>;
};
