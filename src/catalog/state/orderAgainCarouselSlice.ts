import { stateSlice } from '@/core/stateSlice';

/** Ids of the products that the store has ordered before. */
const initialState = { orderAgainCarouselProducts: [] as readonly string[] };

export const orderAgainCarouselSlice = stateSlice('orderAgainCarousel', initialState, (merge) => ({
  updateOrderAgainCarouselProducts: merge,
}));

export const { updateOrderAgainCarouselProducts } = orderAgainCarouselSlice.actions;
