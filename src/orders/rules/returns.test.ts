import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import {
  isReturnPending,
  isReturnsEnabled,
  keepPendingReturn,
  returnableEntries,
  TEST_INCLUDED_WAREHOUSE_ID,
} from './returns';

const liveIn = (warehouse_id: unknown) =>
  keyValueStore.set(
    storageKeys.PROFILE,
    JSON.stringify({ fmcg_profile: JSON.stringify({ config: { warehouse_id } }) }),
  );

test.each<[string, Parameters<typeof isReturnsEnabled>[0], boolean]>([
  ['nothing known of the order', {}, true],
  ['a delivered one', { status: 'DELIVERED', orderMerchantId: '1' }, true],
  ['one on its way', { status: 'DISPATCHED' }, false],
  ['no status', { status: null }, false],
  ['another supplier', { orderMerchantId: '2' }, false],
  ['another shop', { orderMerchantCode: 'KANTO' }, false],
  ['another kind of activity', { category: 'myTokara' }, false],
])('whether an order can be returned: %s', (_, order, isEnabled) => {
  liveIn(TEST_INCLUDED_WAREHOUSE_ID);
  expect(isReturnsEnabled(order)).toBe(isEnabled);
});

test.each([Number(TEST_INCLUDED_WAREHOUSE_ID), '7', undefined])('warehouse %p takes nothing back', (id) => {
  liveIn(id);
  expect(isReturnsEnabled()).toBe(false);
});

test('delivered items go back at the price paid, even if they cost something else now or are no longer sold', () => {
  const items = [
    { product_id: 'a', name: 'Kape', quantity: 3, amount: { value: '30.00' } },
    { product_id: 'b', name: 'Gatas', quantity: 0, amount: { value: '0.00' } },
    { product_id: 'c', name: 'Suka', quantity: 1, amount: { value: '8.50' } },
    { product_id: 'a', name: 'Kape', quantity: 2, amount: { value: '20.00' } },
  ];
  const offered = returnableEntries({ items }, [{ id: 'a', price: 99, max_qty: 500, size: '20 g' }]);
  expect(offered.map(({ productInfo }) => productInfo)).toMatchObject([
    { id: 'a', display_name: 'Kape', size: '20 g', price: 10, min_qty: 1, max_qty: 5 },
    { id: 'c', display_name: 'Suka', price: 8.5, max_qty: 1 },
  ]);
});

test('a pending return is found by the number of its parcel', () => {
  keyValueStore.set(storageKeys.PENDING_RETURNS, 'not a list');
  keepPendingReturn('SL1');
  keepPendingReturn('SL2');
  expect(['SL1', 'SL2', 'SL3', undefined].map(isReturnPending)).toEqual([true, true, false, false]);
});
