import type { CartProductEntry } from '@/contract/records/cart';
import { stateSlice } from '@/core/state/stateSlice';

/** A row in the list of previously ordered products. It has the same fields as an entry of the cart. */
type PreviousOrderProduct = Partial<CartProductEntry> & { id?: string };

/**
 * The screen that the owner wants to open instead of the list of previously ordered products. The app first asks
 * whether to leave the list, because the chosen products aren't in the cart yet.
 */
interface Redirection {
  /** The screen to open: the route of a tab, "Cart", "Back" or "AccountHome". Empty if there is none. */
  routeToNavigate: string;
  showRedirectionModal: boolean;
  goToBottomTab: boolean;
  isRepeatOrderFlow: boolean;
}

interface RepeatOrderState extends Redirection {
  products: readonly PreviousOrderProduct[];
  showBottomTabs: boolean;
}

const initialState: RepeatOrderState = {
  products: [],
  routeToNavigate: '',
  isRepeatOrderFlow: false,
  showRedirectionModal: false,
  goToBottomTab: false,
  showBottomTabs: true,
};

export const repeatOrderSlice = stateSlice('repeatOrderReducer', initialState, () => ({
  addPreviousOrderProducts: (state, { products }: Pick<RepeatOrderState, 'products'>) => ({ ...state, products }),
  changeProductQuantity: (state, { id, quantity }: { id: string; quantity: number | string }) => ({
    ...state,
    products: state.products.map((product) =>
      product.id === id ? { ...product, quantity: Number(quantity) } : product,
    ),
  }),
  emptyProductsList: (state) => ({ ...state, products: [], isRepeatOrderFlow: true }),
  /** Sets all four fields of `Redirection`. Fields that aren't given get their default value. */
  handleRepeatOrderRedirection: (
    state,
    {
      routeToNavigate = '',
      showRedirectionModal = false,
      goToBottomTab = false,
      isRepeatOrderFlow = true,
    }: Partial<Redirection>,
  ) => ({ ...state, routeToNavigate, showRedirectionModal, goToBottomTab, isRepeatOrderFlow }),
  handleTabsDisplay: (state, { showBottomTabs }: Pick<RepeatOrderState, 'showBottomTabs'>) => ({
    ...state,
    showBottomTabs,
  }),
}));

export const {
  addPreviousOrderProducts,
  changeProductQuantity,
  emptyProductsList,
  handleRepeatOrderRedirection,
  handleTabsDisplay,
} = repeatOrderSlice.actions;
