import type { ParcelItem } from '@/contract/records/order';
import { parcelItems } from './parcelItems';

const noodles: ParcelItem = { product_id: '7', name: 'Noodles', quantity: 5, amount: { value: '50.00' } };
const listed = (items: readonly ParcelItem[]) =>
  items.map(({ product_id, quantity, amount }) => [product_id, quantity, Number(amount?.value)]);

type Rows = [id: string, quantity: number, amount: number][];

test.each<[string, { id: unknown; quantity?: number }, Rows, Rows]>([
  ['2 of 5', { id: 7, quantity: 2 }, [['7', 2, 20]], [['7', 3, 30]]],
  ['all 5', { id: '7', quantity: 5 }, [['7', 5, 50]], []],
  ['one that was not ordered', { id: '8', quantity: 2 }, [['8', 2, 0]], [['7', 5, 50]]],
  ['one without a quantity', { id: '7' }, [['7', 1, 10]], [['7', 5, 50]]],
])('a bundle takes %s', (_, product, inclusions, rest) => {
  const meta = JSON.stringify({ ows_cashback_bundles: [{ id: 'b', bundleProducts: [product] }] });
  const found = parcelItems([{ meta, items: [noodles] }]);
  expect(listed(found.cashbackInclusions).map(([id, ...numbers]) => [String(id), ...numbers])).toEqual(inclusions);
  expect(listed(found.inStockParcelItems)).toEqual(rest);
});

test('items that were not available are in a separate list', () => {
  const soldOut = { product_id: '9', quantity: 0 };
  expect(parcelItems([{ meta: 'no record', items: [noodles] }, { items: [soldOut] }])).toEqual({
    cashbackInclusions: [],
    cashbackAmount: 0,
    inStockParcelItems: [noodles],
    outOfStockParcelItems: [soldOut],
  });
});

test("a parcel doesn't show the cashback bundle of another supplier", () => {
  const bundles = ['1#uptrade_bundle#5', '2#uptrade_bundle#6'].map((id) => ({ id, bundleProducts: [{ id: id[0] }] }));
  const meta = JSON.stringify({ ows_cashback_bundles: bundles });
  const shown = (merchant_id: string) => parcelItems([{ merchant_id, meta, items: [noodles] }]).cashbackInclusions;
  expect(['1', '2', '3'].map((id) => shown(id).map(({ product_id }) => product_id))).toEqual([['1'], ['2'], []]);
});
