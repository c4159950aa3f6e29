import { storageKeys } from '@/contract/names/storageKeys';
import { TOPUP_RECHARGE_TYPE } from '@/contract/topUps';
import { keyValueStore } from '@/core/keyValueStore';
import { getTopUpRequestData } from './getTopUpRequestData';

const { SHIPPER_TOP_UP, SHIPPER_TOP_UP_WITHOUT_FEE, UNPLANNED_TOPUP, GCASH_TOPUP } = TOPUP_RECHARGE_TYPE;

test('the request names the store, and details of the payment method replace its other fields', () => {
  const account = { id: '5', username: 'nena' };
  keyValueStore.multiSet([[storageKeys.PROFILE, JSON.stringify({ fmcg_profile: JSON.stringify({ account }) })]]);
  const { data } = getTopUpRequestData({
    requestedAmount: '1,500.50',
    type: GCASH_TOPUP,
    serviceFee: 15,
    extraInfo: { provider_id: 3, processing_fee: 20 },
  });
  expect(data).toEqual({
    from_account_id: '5',
    store_username: 'nena',
    c_order_id: expect.stringMatching(/^\d{13,}$/),
    amount: 1500.5,
    recharge_type_id: GCASH_TOPUP,
    processing_fee: 20,
    provider_id: 3,
  });
});

test.each([
  ['a rider who comes anyway', {}, SHIPPER_TOP_UP_WITHOUT_FEE],
  ['a rider who comes for it alone', { hasScheduledDelivery: false }, SHIPPER_TOP_UP],
  ['a fee', { type: SHIPPER_TOP_UP_WITHOUT_FEE, collectionFee: 10 }, SHIPPER_TOP_UP],
  ['no fee', { type: SHIPPER_TOP_UP_WITHOUT_FEE, hasScheduledDelivery: false }, SHIPPER_TOP_UP_WITHOUT_FEE],
  ["the rider's code", { type: UNPLANNED_TOPUP }, UNPLANNED_TOPUP],
])('a request with %s has the right recharge type', (_, order, type) => {
  const { data } = getTopUpRequestData({ requestedAmount: 500, ...order });
  expect(data).toMatchObject({ recharge_type_id: type, is_new_flow: false });
});
