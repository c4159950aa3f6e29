import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { getCoupons } from '@/goods/rules/deals/coupons/couponStore';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { loadCoupons } from './loadCoupons';

test.each([
  [true, ['fmcg', 'outbound_payments']],
  [false, ['outbound_payments']],
])('if ordering is on (%s), a store has the coupons of %j, and keeps them after a failure', async (mayOrder, flow) => {
  keyValueStore.set(featureFlagKeys.VUDARUR_ORDERING_FLOW, mayOrder);
  const coupons = [{ code: 'SAVE', state: 'active' }];
  const requests = fakeBackEnd(() => ({ body: { data: { listAdapterCoupons: { coupons } } } }));
  expect(await loadCoupons()).toBe(true);
  expect(JSON.parse(JSON.parse(String(requests[0]?.body)).variables.filters)).toEqual({ flow });
  expect(getCoupons()).toHaveLength(1);
  fakeBackEnd(() => ({ body: { data: { listAdapterCoupons: null } } }));
  expect(await loadCoupons()).toBe(false);
  expect(getCoupons()).toHaveLength(1);
});
