import { ownMerchant } from '@/contract/settings';
import { getCartDeliveryFee, getDeliveryFeeLabels } from './deliveryFee';

const supplier = { code: 'OSTREL', shipping_fee: 50, minimum_order: 2000 };
const own = { ...supplier, code: ownMerchant.code };
const along = [
  { date: 'Dec 24, 2026', with_existing_order: false },
  { date: 'Dec 25, 2026', with_existing_order: true, selected: true },
];

test.each<[string, Parameters<typeof getCartDeliveryFee>, number]>([
  ['a centavo below the minimum', [supplier, 1999.99], 50],
  ['at the minimum', [supplier, 2000], 0],
  ['as texts', [{ ...supplier, shipping_fee: '50', minimum_order: '2,000' }, 2000], 0],
  ['for an empty cart', [supplier, 0], 50],
  ['without an amount', [supplier], 50],
  ['that every order has', [{ ...supplier, shipping_fee_always_on: true }, 5000], 50],
  ['without a minimum', [{ shipping_fee: 50 }, 5000], 50],
  ['that is missing', [{ minimum_order: 2000 }, 10], 0],
  ['that is not a number', [{ shipping_fee: 'free' }, 10], 0],
  ["on the day of another order, in the maker's shop", [own, 100, along], 0],
  ['on the day of another order, elsewhere', [supplier, 100, along], 50],
  ["on another day, in the maker's shop", [own, 100, along.slice(0, 1)], 50],
])('the fee %s', (_, given, fee) => {
  expect(getCartDeliveryFee(...given)).toBe(fee);
});

test('a supplier may have a name of its own for the fee', () => {
  expect(getDeliveryFeeLabels({ shipping_fee_name: 'Rider fee' })).toMatchObject({
    shippingFeeNameCOD: 'Rider fee (COD)',
    noMinOrderFixedShippingFeeName: 'No min. order, Fixed Rider fee:',
  });
});
