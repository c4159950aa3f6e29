import { render, screen } from '@testing-library/react-native';
import { Fragment, type ReactElement } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';
import { Provider } from 'react-redux';
import { TotalAmount } from '@/cart/components/summary/TotalAmount';
import { PaymentOptionTypes } from '@/checkout/rules/payment/orderPaymentConstants';
import { paymentConfiguration } from '@/checkout/rules/payment/paymentConfiguration';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { PAYMENT_OPTIONS } from '@/contract/payments';
import { PromoType, RebateType, RuleType } from '@/contract/promotions';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { ParcelRecord } from '@/contract/records/order';
import type { VoucherRecord } from '@/contract/records/voucher';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { connectSlices } from '@/core/state/connectSlices';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { getFormattedPesos } from '@/core/values/money';
import { cartEntry, orderPayload } from '@/goods/rules/cart/cartSamples';
import { toCartEntry } from '@/goods/rules/cart/lines/cartEntry';
import { orderFigures } from '@/goods/rules/cart/orderFigures';
import { coinsAfterDelivery } from '@/goods/rules/cart/payloads/payloadTotals';
import { DataContext } from '@/goods/state/dataContext';
import { PaymentBreakdown } from '@/orders/components/order/PaymentBreakdown';
import { BlockHead } from './block/BlockHead';
import { appliedVouchers } from './confirm/appliedVouchers';
import { ItemInCart } from './confirm/ItemInCart';
import { OrderPaymentSummary } from './confirm/OrderPaymentSummary';
import { OrderTotals } from './confirm/OrderTotals';
import { Subtotal } from './confirm/Subtotal';
import { OrderToPay } from './placing/OrderToPay';
import { NextActionNudgeOrderSuccess } from './success/NextActionNudgeOrderSuccess';
import { OrderedItems } from './success/OrderedItems';
import { PaymentLines } from './success/PaymentLines';

const store = connectSlices(featureFlagsSlice);
const supplier = { id: '1', name: 'Tala', shipping_fee: 49, shipping_fee_always_on: false, minimum_order: 5000 };
DataContext.update({ merchants: [supplier] });

const discount = { promo_type: PromoType.DISCOUNT, rebate_type: RebateType.PERCENTAGE };
const rule = { ...discount, promotion_id: '518', voucher_code: 'ALMUSAL3', rule_type: RuleType.CRITERIA_REWARD_PROMO };
const soap = {
  ...cartEntry('soap', 3).productInfo,
  price: 33.35,
  is_available: 1 as const,
  discountFromSku: 6,
  discountRate: 6,
  potentialDiscountPromo: {
    ...discount,
    promotion_id: '501',
    rebate_value: 6,
    rule_type: RuleType.PRODUCT,
    voucher_code: 'SABON6',
  },
  discountFromCRP: 3,
  appliedCrpPromos: [{ ...rule, rebate_value: 3, discount: 3 }],
};
const worth = (promotion_id: string, totalDiscountFromPromo: number, code = '') =>
  ({ id: promotion_id, promotion_id, voucher_code: code, totalDiscountFromPromo }) as VoucherRecord;

/**
 * An order with a delivery fee and four discounts: a promotion of one product, a cart rule for products, a cart rule
 * for the whole order, and a deal.
 */
const order: MerchantOrderPayload = {
  ...orderPayload([toCartEntry(soap, { quantity: 3, discount: 6 }), cartEntry('rice', 10)], supplier),
  isSelected: true,
  selectedTOCVoucher: worth('514', 100, 'CART100'),
  appliedTOCCRPVouchers: [worth('519', 20.5)],
};
const alongOnSomeDays = { ...order, with_existing_order: true, fulfillmentType: envConfig.ZT_DEFAULT_MERCHANT_CODE };
const payment = { type: PaymentOptionTypes.CC, totalDiscountFromPromo: 50 };
const fees = { payment, priorityFee: 25 };
const byCoins = { ...order, payment_option_id: PAYMENT_OPTIONS.TOKARA, points_to_use: 300 };
const byPlan = {
  ...order,
  payment_option_id: PAYMENT_OPTIONS.LEDRA_INSTALLMENTS,
  credits_to_use: 600,
  dueOnDelivery: 200,
};
const byCard = { ...order, payment_option_id: PAYMENT_OPTIONS.CREDIT_CARD };
const parcel: ParcelRecord = {
  merchant_id: '1',
  items: order.productList.map(({ amount }) => ({ amount: { value: String(amount) } })),
  delivery_charges: 49,
  priority_fee: 25,
  meta: JSON.stringify({ total_order_cart_promo_discount: 123.5 }),
  payment: { method: 'card', amount: 920.55, discount: { amount: 50 }, fee: { amount: 21.3 } },
};
const cardFigures = orderFigures(byCard, { ...fees, paymentFee: 21.3 });
const coinFigures = orderFigures(byCoins, fees);

interface Drawn {
  type: string;
  props: { style?: TextStyle };
  children: (Drawn | string)[] | null;
}

const wordsOf = (node: Drawn | string): string =>
  typeof node === 'string' ? node : (node.children ?? []).map(wordsOf).join('');

/** The texts as the owner reads them, without crossed-out prices. */
const textsIn = (node: Drawn | string): string[] => {
  if (typeof node === 'string') return [];
  if (node.type !== 'Text') return (node.children ?? []).flatMap(textsIn);
  return StyleSheet.flatten(node.props.style)?.textDecorationLine === 'line-through' ? [] : [wordsOf(node)];
};

/** Each amount with the texts before it. */
const rowsOf = (sheet: ReactElement) => {
  const { toJSON } = render(<Provider store={store}>{sheet}</Provider>);
  const rows: { label: string; centavos: number }[] = [];
  let label = '';
  for (const text of [toJSON()].flat().flatMap((node) => textsIn(node as unknown as Drawn))) {
    const amount = /^(?:.* · )?(-?₱[\d,]+\.\d\d)$/.exec(text)?.[1];
    label += ` ${text}`;
    if (!amount) continue;
    rows.push({ label, centavos: Math.round(Number(amount.replace(/[₱,]/g, '')) * 100) });
    label = '';
  }
  return rows;
};

const isSum = /Subtotal|Kabuuan ng|^ Babayaran Cash/;
const isTotal = /Kabuuan ng|^ Babayaran Cash/;
/** Finds texts with amounts that are already part of the sums above them. */
const isInSum = /, kasama na ₱|Nabawas na -/;

test.each<[string, ReactElement]>([
  [
    'the carts',
    <Fragment key="carts">
      <BlockHead payload={order} onEdit={jest.fn()} />
      <TotalAmount payload={order} />
    </Fragment>,
  ],
  [
    'the carts, if another day would save the fee',
    <Fragment key="other day">
      <BlockHead payload={alongOnSomeDays} onEdit={jest.fn()} />
      <TotalAmount payload={alongOnSomeDays} />
    </Fragment>,
  ],
  [
    'the confirmation of one order',
    <Fragment key="one">
      {order.productList.map((item) => (
        <ItemInCart key={item.productInfo.id} item={item} />
      ))}
      <Subtotal vouchers={appliedVouchers([order])} amount={orderFigures(order).goods} />
      <OrderTotals figures={orderFigures(order)} merchantId="1" />
    </Fragment>,
  ],
  [
    'the confirmation of several orders',
    <OrderPaymentSummary key="several" orderPayload={[byCoins, byPlan, order]} merchantId="1" />,
  ],
  ['the final check, by card', <OrderToPay key="card" order={byCard} figures={cardFigures} purchase={fees} />],
  ['the final check, by coins', <OrderToPay key="coins" order={byCoins} figures={coinFigures} purchase={fees} />],
  [
    'a placed order',
    <Fragment key="placed">
      <OrderedItems items={order.productList} />
      <PaymentLines figures={cardFigures} />
    </Fragment>,
  ],
  ['an order under way', <PaymentBreakdown key="parcel" parcel={parcel} order={{ parcels: [parcel] }} />],
])('the sums on %s match their rows', (_, sheet) => {
  const rows = rowsOf(sheet).filter(({ label }) => !isInSum.test(label));
  const end = rows.findIndex(({ label }) => isTotal.test(label));
  let sum = 0;
  for (const { label, centavos } of rows.slice(0, end + 1)) {
    if (isSum.test(label) && sum) expect([label, centavos]).toEqual([label, sum]);
    else sum += centavos;
  }
  expect(sum).toBeGreaterThan(0);
  const paid = rows.slice(end + 1).map(({ centavos }) => centavos);
  const fee = rows.some(({ label }) => label.includes('₱21.30')) ? 2130 : 0;
  if (paid.length) expect(paid.reduce((all, one) => all + one)).toBe(sum + fee);
});

test("a goal that an order has reached doesn't count as a deal", () => {
  const goal = { id: 'goal', totalRebateFromPromo: 50 } as VoucherRecord;
  const withGoal = { ...order, appliedTOCCRPVouchers: [...order.appliedTOCCRPVouchers, goal] };
  const labels = (payload: MerchantOrderPayload) => rowsOf(<TotalAmount payload={payload} />).map(({ label }) => label);
  expect(labels(withGoal)[0]).toContain('Super Deals x 3');
  const alone = orderPayload([cartEntry('rice', 1)], { ...supplier, appliedTOCCRPVouchers: [goal] });
  expect(labels(alone).join()).not.toContain('Super Deals');
});

test('the final check shows when the first part of a plan is due, even if the rider collects it', () => {
  const purchase = {
    selectedCreditOption: { expected_billing_date: '2027-01-06' },
    installmentInfo: { installmentSchedule: [{ date: 'Wed, Dec 30' }, { date: 'Wed, Jan 6, 2027' }] },
  };
  render(<OrderToPay order={byPlan} figures={orderFigures(byPlan)} purchase={purchase} />);
  expect(screen.getByText('Wed, Dec 30')).toBeOnTheScreen();
});

test('after an order, the owner reads the same coins as before it', () => {
  const deal = { ...worth('514', 0, 'BARYA50'), totalRebateFromPromo: 50 };
  const earning = { ...order, selectedTOCVoucher: deal };
  const placed = {
    productsInOrder: earning.productList,
    paymentConfiguration: paymentConfiguration([earning]),
    vouchers: appliedVouchers([earning]),
  };
  render(
    <Provider store={store}>
      <NextActionNudgeOrderSuccess order={placed} />
    </Provider>,
  );
  expect(screen.getByText(/papasok sa/)).toHaveTextContent(getFormattedPesos(coinsAfterDelivery([earning])), {
    exact: false,
  });
});

test("another supplier's cart never shows the delivery fee of the maker's own shop", () => {
  keyValueStore.set(featureFlagKeys.IS_SINGLE_MISSION_DELIVERY_ENABLED, true);
  const other = { ...supplier, id: '2', merchant_id: '2', fulfillmentType: envConfig.ZT_DEFAULT_MERCHANT_CODE };
  DataContext.update({ merchants: [other] });
  const rows = rowsOf(<TotalAmount payload={orderPayload([cartEntry('cola', 9)], other)} />);
  expect(rows.map(({ centavos }) => centavos)).toEqual([4900, 94900]);
});
