/*
 * Checks that a supplier's row of lists takes products from that supplier alone, follows each
 * list's priorities and drops lists that end up empty.
 */
import type { ProductRecord } from '@/contract/records/product';
import { getCustomListTiles } from './customLists';

const product = (template: string, merchant_id: string): ProductRecord => ({
  id: `${merchant_id}-${template}`,
  product_template_id: template,
  merchant_id,
});
const ids = (...templates: string[]) => templates.map((id, index) => ({ id, priority: String(index + 1) }));

test('the row of a supplier’s lists shows its own products in the order of each list, without empty lists', () => {
  // Both suppliers sell each template, and supplier 2 comes first, so a lookup that ignored the
  // supplier would find the wrong product.
  const storedProducts = ['a', 'b', 'c', 'd'].flatMap((one) => [product(one, '2'), product(one, '1')]);
  const tiles = getCustomListTiles({
    merchantId: '1',
    customList: [
      { id: 'full', merchant_id: '1', ids: ids('d', 'c', 'b', 'a').reverse() },
      { id: 'unknown', merchant_id: '1', ids: ids('x') },
      { id: 'other', merchant_id: '2', ids: ids('a') },
    ],
    pinakamabentaList: ids('b'),
    superDeals: [product('d', '2'), product('d', '1')],
    storedProducts,
  });
  // The full list arrives reversed, but its priorities put d, c, b, a in order; the cut to three
  // drops a.
  expect(tiles.map(({ idDetails }) => idDetails.map(({ id }) => id))).toEqual([
    ['1-d'],
    ['1-b'],
    ['1-d', '1-c', '1-b'],
  ]);
});
