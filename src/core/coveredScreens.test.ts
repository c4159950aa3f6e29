import { coverByLink, goOnAt, keepWhileCovered } from './coveredScreens';

let sale = '';
const saleUnderLink = keepWhileCovered(
  () => sale,
  (kept) => {
    sale = kept;
  },
);

/**
 * Begins three sales. During the first sale, a link opens a screen, and the second sale begins there. During the second
 * sale, another link opens a screen, and the third sale begins there. `screensBelow` has the screens of the first sale
 * that the second link also covers.
 */
const beginThree = (screensBelow: readonly string[]) => {
  sale = 'first';
  coverByLink(['list', 'form']);
  sale = 'second';
  coverByLink([...screensBelow, 'other form']);
  sale = 'third';
};

test.each([
  ['each sale continues on its own screens', ['list', 'form'], ['other form', 'form'], ['second', 'first']],
  ['the owner can skip the second sale', ['list', 'form'], ['list', 'other form'], ['first', 'first']],
  ['a screen that a link brings to the front is no way back', ['form'], ['list', 'form'], ['third', 'first']],
])('after two links, %s', (_, screensBelow, way, expected) => {
  beginThree(screensBelow);
  expect(saleUnderLink.at('form')).toBe('first');
  const found = way.map((screen) => {
    goOnAt(screen);
    return sale;
  });
  expect(found).toEqual(expected);
  expect(saleUnderLink.at('form')).toBeUndefined();
});
