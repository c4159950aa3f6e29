import type { CartEntries, DeliveryReservation } from '@/contract/records/cart';
import { stateSlice } from '@/core/state/stateSlice';

interface MyCartState {
  /** The lines of the cart, from all suppliers. Each key is a product id. */
  objProductList: CartEntries;
  /** True until the products of a restored cart have been refreshed. */
  isCartLoading: boolean;
  /**
   * The suppliers of the order that was just placed. It is null again when the server's copy of the cart is up to date.
   */
  checkoutMerchantIds: readonly string[] | null;
  reservedDeliveryDates: DeliveryReservation | null;
}

const initialState: MyCartState = {
  objProductList: {},
  isCartLoading: true,
  checkoutMerchantIds: null,
  reservedDeliveryDates: null,
};

const put = (state: MyCartState, entries: CartEntries | readonly never[]): MyCartState => ({
  ...state,
  objProductList: { ...state.objProductList, ...(entries as CartEntries) },
});

const without = (state: MyCartState, ids: readonly string[]): MyCartState => {
  const objProductList = { ...state.objProductList };
  for (const id of ids) delete objProductList[id];
  return { ...state, objProductList };
};

export const myCartSlice = stateSlice('myCart', initialState, () => ({
  addToCart: put,
  updateProductCart: put,
  removeFromCart: (state, { productId }: { productId?: string }) => (productId ? without(state, [productId]) : state),
  /** Despite its name, removes only the products with the given ids. */
  clearCart: without,
  /** Empties the cart. Signing out empties the cart too, so don't call this function then. */
  purgeCart: () => initialState,
  setCartLoading: (state, isCartLoading: unknown) => ({ ...state, isCartLoading: Boolean(isCartLoading) }),
  setCheckoutMerchantIds: (state, checkoutMerchantIds: MyCartState['checkoutMerchantIds']) => ({
    ...state,
    checkoutMerchantIds,
  }),
  setReservedDeliveryDate: (state, reservedDeliveryDates: DeliveryReservation) => ({ ...state, reservedDeliveryDates }),
  removeReservedDeliveryDate: (state) => ({ ...state, reservedDeliveryDates: null }),
}));

export const {
  addToCart,
  updateProductCart,
  removeFromCart,
  clearCart,
  purgeCart,
  setCartLoading,
  setCheckoutMerchantIds,
  setReservedDeliveryDate,
  removeReservedDeliveryDate,
} = myCartSlice.actions;

/** Prepares the saved cart when the app starts. `isCartLoading` stays true until the cart's products are refreshed. */
export const restoreCart = (saved: Partial<MyCartState>): Partial<MyCartState> => ({
  ...saved,
  isCartLoading: true,
  checkoutMerchantIds: null,
});
