import type { CartProductEntry } from '@/contract/records/cart';
import { stateSlice } from '@/core/state/stateSlice';

interface SelectedProduct {
  id: string;
  quantity: number;
}

interface ProductQuantityState {
  products: readonly SelectedProduct[];
  /** True while a pop-up shows what the last press has put into the cart. */
  showPopUp: boolean;
  popUpDetails: readonly CartProductEntry[];
}

const initialState: ProductQuantityState = { products: [], showPopUp: false, popUpDetails: [] };

const change = (state: ProductQuantityState, id: string, quantity: (current: number) => number) => ({
  ...state,
  products: state.products.map((product) =>
    product.id === id ? { ...product, quantity: quantity(product.quantity) } : product,
  ),
});

export const productQuantitySlice = stateSlice('selectedProducts', initialState, (merge) => ({
  addQuantity: (state, { id }: { id: string }) => change(state, id, (quantity) => quantity + 1),
  minusQuantity: (state, { id }: { id: string }) =>
    change(state, id, (quantity) => (quantity > 0 ? quantity - 1 : quantity)),
  changeQuantity: (state, { id, quantity }: { id: string; quantity: number | string }) =>
    change(state, id, () => Number(quantity)),
  selectProduct: (state, products: readonly SelectedProduct[]) => ({ ...state, products }),
  setDefault: (state) => ({ ...state, products: [] }),
  updatePopUp: merge,
}));

export const { addQuantity, minusQuantity, changeQuantity, selectProduct, setDefault, updatePopUp } =
  productQuantitySlice.actions;
