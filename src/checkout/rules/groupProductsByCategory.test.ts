/*
 * Runs one mixed cart through the grouping and checks the order of the groups, their products and
 * their names.
 */
import { cartEntry } from '@/goods/rules/cart/cartSamples';
import { groupProductsByCategory } from './groupProductsByCategory';

const categories = [
  { id: 'a', name: 'Noodles' },
  { id: 'b', name: 'Coffee' },
  { id: 'c', name: 'Noodles' },
];
const line = (id: string, ...tags: string[]) => cartEntry(id, 1, { tags });

test('bundles come first, then categories in the order of the cart, and categories with the same name are joined', () => {
  const bundle = cartEntry('bundle', 1, { tags: ['a'], bundleProducts: [{ id: 'mami' }] });
  // `kape` has the unknown tag `x` first and still lands in Coffee through `b`. `yelo` has no
  // known tag, so its group has an empty name.
  const entries = [line('mami', 'a'), bundle, line('kape', 'x', 'b'), line('pancit', 'c'), line('yelo', 'x')];
  const groups = groupProductsByCategory(entries, categories);
  expect(groups.map(({ products }) => products.map(({ productInfo }) => productInfo.id))).toEqual([
    ['bundle'],
    ['mami', 'pancit'],
    ['kape'],
    ['yelo'],
  ]);
  // The first name is left out because it is the bundles' display text.
  expect(groups.map(({ categoryName }) => categoryName).slice(1)).toEqual(['Noodles', 'Coffee', '']);
});
