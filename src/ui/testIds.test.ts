import { formatCategoryNameForTestId, getID } from './testIds';

test.each([
  ['Order Now', { testID: 'order-now' }],
  ['Rs. 1,000', { testID: 'rs-1000' }],
  ['a  b', { testID: 'a--b' }],
  ['', {}],
  [undefined, {}],
])('the id of "%s"', (name, id) => {
  expect(getID(name)).toEqual(id);
});

test('a category becomes part of an id', () => {
  expect(formatCategoryNameForTestId('Milk &  Coffee (3-in-1)')).toBe('Milk-Coffee-3in1');
});
