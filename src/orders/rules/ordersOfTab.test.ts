import { MY_ORDER_TABS } from '@/checkout/rules/payment/orderPaymentConstants';
import { ordersOfTab } from './ordersOfTab';

test('an order is among the coming ones as long as one of its parcels comes', () => {
  const order = { parcels: [{ status: 'REJECTED' }, { status: 'DELIVERED' }, { status: 'DISPATCHED' }] };
  expect(MY_ORDER_TABS.map((tab) => ordersOfTab([order], tab).length)).toEqual([1, 1, 0]);
});
