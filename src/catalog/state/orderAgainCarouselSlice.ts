import { stateSlice } from '@/core/state/stateSlice';

/**
 * The ids of the products that the store has ordered recently, the latest first. The keys are supplier ids, or "all".
 */
type OrderedBefore = Readonly<Record<string, readonly string[]>>;

const initialState = { orderAgainCarouselProducts: {} as OrderedBefore };

export const orderAgainCarouselSlice = stateSlice('orderAgainCarousel', initialState, () => ({
  /** Replaces the lists of some suppliers. All other lists stay. */
  updateOrderAgainCarouselProducts: (state, lists: OrderedBefore) => ({
    orderAgainCarouselProducts: { ...state.orderAgainCarouselProducts, ...lists },
  }),
}));

export const { updateOrderAgainCarouselProducts } = orderAgainCarouselSlice.actions;
