import { getProductFooterHeight as footer } from './cardHeights';

test("the state of a product decides the height of its card's lower part", () => {
  const soldOut = { isTotalOutOfStock: true };
  const elsewhere = { is_sold_by_multiple_sellers: true };
  const pill = { showPriceMovementPill: true };
  expect(footer({ ...pill, isAlreadyInCart: true })).toBe(footer({ isAlreadyInCart: true }));
  expect(footer({ ...pill, isLowInStock: true })).toBe(footer(pill));
  expect(footer({ isLowInStock: true })).toBeLessThan(footer({}));
  // The link to other suppliers needs room, unless the product is in the cart already.
  expect(footer({ isSearch: true, product: elsewhere })).toBeGreaterThan(footer({ isSearch: true }));
  expect(footer({ isSearch: true, product: elsewhere, isAlreadyInCart: true })).toBe(
    footer({ isSearch: true, isAlreadyInCart: true }),
  );
  expect(footer({ isSearch: true, product: { ...soldOut, ...elsewhere } })).toBeGreaterThan(
    footer({ isSearch: true, product: soldOut }),
  );
});
