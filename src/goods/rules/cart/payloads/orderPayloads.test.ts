import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { BundleItem } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { cartEntry, orderPayload } from '@/goods/rules/cart/cartSamples';
import { getPlaceOrderPayload } from './orderPayloads';

const order = (...payloads: MerchantOrderPayload[]) => getPlaceOrderPayload(payloads, '', undefined, 0, 'purchase');
const coupon = '6f1c1f52-4d44-4c0a-9f0e-0a4c8e1f2b3d';
const deal = (promotion_id: string) => ({ promotion_id }) as VoucherRecord;

test('an order in cash from two suppliers', () => {
  const payloads = [
    orderPayload([cartEntry('soap', 2), cartEntry('emptied', 0)]),
    orderPayload([cartEntry('rice', 1, { merchant_id: '2', price: 49.999 })], { merchant_id: '2' }),
  ];
  expect(getPlaceOrderPayload(payloads, '', 7, 30, 'purchase')).toEqual({
    requested_delivery_dates: [
      { merchant_id: '1', delivery_date: '2027-01-05' },
      { merchant_id: '2', delivery_date: '2027-01-05' },
    ],
    payments: [
      { merchant_id: '1', amount: 200, method: 'COD', merchant_profile_id: 7 },
      { merchant_id: '2', amount: 49.99, method: 'COD', merchant_profile_id: 7 },
    ],
    items: [
      { merchant_id: '1', product_id: 'soap', quantity: 2, amount: { value: 200 }, name: 'soap' },
      { merchant_id: '2', product_id: 'rice', quantity: 1, amount: { value: 50 }, name: 'rice' },
    ],
    promotions: [
      { merchant_id: '1', promotion_ids: [''], mp_promotion_ids: [] },
      { merchant_id: '2', promotion_ids: [''], mp_promotion_ids: [] },
    ],
    priorityFee: 30,
    meta: JSON.stringify({ reference: 'purchase', savings: { 1: 0, 2: 0 }, ows_cashback_bundles: [] }),
  });
});

const card = { payment_id: 'a', payment_order_id: 'b', provider_source_id: 'c', payment_request_id: 'd' };

test.each<[string, Partial<MerchantOrderPayload>, object]>([
  ['coins', { payment_option_id: 3, points_to_use: 120.5 }, { method: 'tokara', amount: 120.5 }],
  ...([2, 4, 5] as const).map((payment_option_id): [string, Partial<MerchantOrderPayload>, object] => [
    `store credit ${payment_option_id}`,
    { payment_option_id, credits_to_use: 150, credit_service_option_id: '12' },
    { method: 'ledra', amount: 150, credit_service_option_id: '12' },
  ]),
  ['a card', { payment_option_id: 7, additionalPayments: card }, { method: 'card', amount: 200, ...card }],
  ['cash, while it takes no part', { isSelected: false }, { method: 'COD', amount: 0 }],
])('paid by %s', (_, choice, payment) => {
  expect(order(orderPayload([cartEntry('soap', 2)], choice)).payments).toEqual([{ merchant_id: '1', ...payment }]);
});

test.each([
  ['a coupon', { selectedTOCVoucher: deal(coupon) }, [], [coupon]],
  ["the service's own deal", { selectedTOCVoucher: deal('41') }, ['41'], []],
  ['promotions of the way to pay', { paymentPromosUsed: [coupon, '41'] }, [''], [coupon]],
])('the promotions of an order with %s', (_, choice, promotion_ids, mp_promotion_ids) => {
  const [promotions] = order(orderPayload([cartEntry('soap', 2)], choice)).promotions;
  expect(promotions).toEqual({ merchant_id: '1', promotion_ids, mp_promotion_ids });
});

test('a cashback bundle is sent as its products, and the line that it came with has the reward', () => {
  const bundleProducts: BundleItem[] = [
    { id: 'soap', price: 90, display_name: 'Soap' },
    { id: 'salt', price: 15.5, quantity: 2, display_name: 'Salt' },
  ];
  const bundle = {
    itemType: 'uptrade_bundle',
    display_name: 'Bundle',
    price: 105.5,
    product_template_id: 'case',
    bundleProducts,
  };
  const { items, meta } = order(
    orderPayload([
      cartEntry('noodles', 1, { product_template_id: 'case', isDiscoveryItem: true }),
      cartEntry('soap', 2, { product_template_id: 'soap', isDiscoveryItem: true }),
      cartEntry('1#uptrade_bundle#case', 1, bundle),
    ]),
  );
  expect(items).toEqual([
    expect.objectContaining({ product_id: 'noodles', cashback_bundle: { rebate_value: 40 } }),
    { merchant_id: '1', product_id: 'soap', quantity: 3, amount: { value: 290 }, name: 'soap' },
    { merchant_id: '1', product_id: 'salt', quantity: 2, amount: { value: 15.5 }, name: 'Salt' },
  ]);
  expect(JSON.parse(meta).ows_cashback_bundles).toEqual([
    {
      id: '1#uptrade_bundle#case',
      bundleName: 'Bundle',
      bundleProducts: [
        { id: 'soap', quantity: 1, name: 'Soap' },
        { id: 'salt', quantity: 2, name: 'Salt' },
      ],
    },
  ]);
});
