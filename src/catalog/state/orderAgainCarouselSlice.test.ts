import { orderAgainCarouselSlice, updateOrderAgainCarouselProducts } from './orderAgainCarouselSlice';

test("a supplier's new list replaces its earlier one, and the lists of other suppliers stay", () => {
  const { reducer } = orderAgainCarouselSlice;
  const known = reducer(undefined, updateOrderAgainCarouselProducts({ all: ['1', '2'], 7: ['1'] }));
  expect(reducer(known, updateOrderAgainCarouselProducts({ 7: ['2', '3'] })).orderAgainCarouselProducts).toEqual({
    all: ['1', '2'],
    7: ['2', '3'],
  });
});
