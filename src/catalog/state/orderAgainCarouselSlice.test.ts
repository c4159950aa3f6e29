import { orderAgainCarouselSlice, updateOrderAgainCarouselProducts } from './orderAgainCarouselSlice';

test("a supplier's list takes the place of its earlier one, and leaves those of the others", () => {
  const { reducer } = orderAgainCarouselSlice;
  const known = reducer(undefined, updateOrderAgainCarouselProducts({ all: ['1', '2'], 7: ['1'] }));
  expect(reducer(known, updateOrderAgainCarouselProducts({ 7: ['2', '3'] })).orderAgainCarouselProducts).toEqual({
    all: ['1', '2'],
    7: ['2', '3'],
  });
});
