import { envConfig } from '@/core/settings/envConfig';
import { type CartQuestion, cartData } from './cartData';
import { cartEntry } from './cartSamples';

const supplier = { id: '1', shipping_fee: 50, minimum_order: 500 };
const objProductList = {
  soap: cartEntry('soap', 1, { discountFromCRP: 10 }),
  rice: cartEntry('rice', 2, { merchant_id: '2', min_qty: 3 }),
};
const reservedDeliveryDates = { merchantID: '2' } as NonNullable<CartQuestion['reservedDeliveryDates']>;
const figures = (more: Partial<CartQuestion>) =>
  cartData({ merchantId: '1', objProductList, supplier, reservedDeliveryDates, bonusProducts: [], ...more });

test.each<[string, Partial<CartQuestion>, object]>([
  [
    'a supplier who delivers himself',
    {},
    { amount: 140, amountNoShippingFee: 90, shippingFee: 50, quantity: 1, merchantReservedDeliveryDate: null },
  ],
  [
    'one for whom the maker delivers',
    { supplier: { ...supplier, fulfillmentType: envConfig.ZT_DEFAULT_MERCHANT_CODE } },
    { amount: 90, shippingFee: 50, isZentaro: true, areSKUsMetMinOrderQty: true },
  ],
  [
    'the whole cart',
    { merchantId: '', supplier: undefined },
    { amount: 290, shippingFee: 0, quantity: 3, areSKUsMetMinOrderQty: false, cart_merchants_ids: ['1', '2'] },
  ],
  ['a supplier without goods in it', { merchantId: '3' }, { productList: [], amount: 50, amountNoShippingFee: 0 }],
  ['one with a reserved date', { merchantId: '2' }, { merchantReservedDeliveryDate: reservedDeliveryDates }],
])('the cart of %s', (_, more, expected) => {
  expect(figures(more)).toMatchObject(expected);
});

test('promo coins are calculated before the other coins are rounded', () => {
  const promoData = {
    promo_type: 'DYNAMIC_REBATE',
    rebate_type: 'ABSOLUTE',
    rebate_value: '0.008',
    metric: 'order_value',
  };
  const product = { price: 99.6, points_rate: 1, promoData: { ...promoData, target_value: '0.00001' } };
  expect(figures({ objProductList: { soap: cartEntry('soap', 1, product) } })).toMatchObject({
    rebate: 1,
    regRebate: 1,
    promoRebate: 0.01,
  });
});
