import { stateSlice } from '@/core/state/stateSlice';

/** Supplier, or "all" -> ids of the products that the store has ordered there of late, the newest first. */
type OrderedBefore = Readonly<Record<string, readonly string[]>>;

const initialState = { orderAgainCarouselProducts: {} as OrderedBefore };

export const orderAgainCarouselSlice = stateSlice('orderAgainCarousel', initialState, () => ({
  /** Takes the lists of some suppliers; those of the others stay. */
  updateOrderAgainCarouselProducts: (state, lists: OrderedBefore) => ({
    orderAgainCarouselProducts: { ...state.orderAgainCarouselProducts, ...lists },
  }),
}));

export const { updateOrderAgainCarouselProducts } = orderAgainCarouselSlice.actions;
