/*
 * Checks the life of a checkout payload: it is built from a cart, recalculated after each change,
 * validated and grouped for display. Most cases turn on what a recalculation keeps or drops,
 * namely the tick, the payment and the delivery fee.
 */
import type { CartProductEntry, MerchantOrderPayload } from '@/contract/records/cart';
import { envConfig } from '@/core/settings/envConfig';
import { cartEntry, orderPayload } from '@/goods/rules/cart/cartSamples';
import {
  getMultiCartCheckoutPayload,
  groupCartsByMerchant,
  isValidCart,
  recalculateOrderPayload,
} from './checkoutPayloads';

const supplier = { id: '1', code: envConfig.ZT_DEFAULT_MERCHANT_CODE, shipping_fee: 50, minimum_order: 500 };
/**
 * An order is accepted from 200, while 500 is then only the limit for free delivery.
 */
const terms = { ...supplier, allowed_checkout_amount: 200 };
/**
 * Five pieces cost 500 and the rule takes 10 off each, so the net amount is 450. The fee is still
 * 0, because 500 before the rule reaches the free delivery limit.
 */
const withRule = cartEntry('soap', 5, { discountFromCRP: 10 });

test('a new payload has the net amount, but its fee depends on the amount before cart rules', () => {
  // Undefined fields must not replace the defaults, or the new payload would lose its empty
  // voucher list.
  const nothingChosen = { merchant_id: '1', appliedTOCCRPVouchers: undefined, isSelected: undefined };
  expect(getMultiCartCheckoutPayload([{ ...terms, productList: [withRule] }], [nothingChosen])).toMatchObject([
    {
      merchant_id: '1',
      amount: 450,
      crpDiscount: 50,
      deliveryFee: 0,
      payment_option_id: 1,
      isSelected: false,
      appliedTOCCRPVouchers: [],
    },
  ]);
  expect(getMultiCartCheckoutPayload([])).toEqual([]);
});

const byCoins = { payment_option_id: 3, points_to_use: 300 } as const;
const lines = (quantity: number, product = {}) => ({ productList: [cartEntry('soap', quantity, product)] });
const today = [{ date: 'Jan 04, 2027', selected: true, with_existing_order: true }];

/**
 * The same day as in the sample payload. A day is compared by its date and by whether it has an
 * existing order, so the new `priorityFee` doesn't reset the payment.
 */
const later = [{ date: 'Jan 05, 2027', selected: true, priorityFee: 25 }];

// The start is four pieces for 400, paid with 300 coins. Two pieces cost 200, which still reaches
// the checkout limit, but 300 coins are more than is due, so only the payment resets. One piece
// costs 100 and loses the tick.
test.each<[string, Partial<MerchantOrderPayload>, Partial<MerchantOrderPayload>]>([
  ['a date with another order', { deliveryDates: today }, { deliveryFee: 0, payment_option_id: 1, points_to_use: 0 }],
  ['the dates around the chosen one', { deliveryDates: [...later, { date: 'Jan 07, 2027' }] }, byCoins],
  ['more goods', lines(5), { amount: 500, deliveryFee: 0, isSelected: true, ...byCoins }],
  ['fewer goods than coins pay', lines(2), { amount: 200, payment_option_id: 1, points_to_use: 0, isSelected: true }],
  ['fewer goods than the least order', lines(1), { amount: 100, isSelected: false }],
  ['fewer pieces than a product asks for', lines(4, { min_qty: 6 }), { isSelected: false }],
  ['no goods', { productList: [] }, { amount: 0, isSelected: false }],
])('after a change to %s', (_, change, expected) => {
  const other = orderPayload([cartEntry('rice', 1)], { merchant_id: '2' });
  const payloads = [orderPayload([cartEntry('soap', 4)], { ...terms, ...byCoins }), other];
  expect(payloads[0]).toMatchObject({ deliveryFee: 50, isSelected: true, ...byCoins });
  const [changed, untouched] = recalculateOrderPayload({ merchant_id: '1', ...change }, payloads);
  expect(changed).toMatchObject(expected);
  // Payloads of other suppliers are returned as the same object, not as a copy.
  expect(untouched).toBe(other);
});

test('if the dates load after the owner has chosen a payment, the payment stays', () => {
  // With no earlier day there is nothing to change from, so the first day keeps the coins.
  const undated = orderPayload([cartEntry('soap', 4)], { ...terms, ...byCoins, deliveryDates: [] });
  expect(recalculateOrderPayload({ merchant_id: '1', deliveryDates: later }, [undated])).toMatchObject([byCoins]);
});

const goods: readonly CartProductEntry[] = [cartEntry('soap', 2)];
/**
 * It has no delivery day, but only ticked orders are checked, so it must not affect the result.
 */
const unticked = orderPayload(goods, { merchant_id: '2', isSelected: false, deliveryDates: [] });

test.each<[string, boolean, Partial<MerchantOrderPayload>]>([
  ['cash', true, {}],
  ['nothing ticked', false, { isSelected: false }],
  ['no date', false, { deliveryDates: [{ date: 'Jan 05, 2027' }] }],
  ['coins', true, { payment_option_id: 3, points_to_use: 10 }],
  ['coins, but none of them', false, { payment_option_id: 3 }],
  ['credit', true, { payment_option_id: 5, credits_to_use: 10, credit_service_option_id: '3' }],
  ['credit without its option', false, { payment_option_id: 2, credits_to_use: 10 }],
  ['a card', false, { payment_option_id: 7 }],
])('a cart with %s is valid: %s', (_, isValid, choices) => {
  expect(isValidCart([orderPayload(goods, choices), unticked])).toBe(isValid);
});

test('lines are grouped by category, and categories with a number come first', () => {
  // Soap and salt share a tag that isn't a number and matches no category. Their group therefore
  // follows "7", though soap is first in the cart, and its header has no id or name.
  const [soap, rice, salt] = [['care'], ['7'], ['care']].map((tags, index) => cartEntry(`${index}`, 1, { tags }));
  const payload = orderPayload([soap!, rice!, salt!]);
  expect(groupCartsByMerchant([payload], [{ id: '7', name: 'Rice' }], [supplier])).toEqual([
    {
      merchant: supplier,
      items: [{ id: '7', name: 'Rice', type: 'category' }, rice, { type: 'category' }, soap, salt],
      productsCount: 3,
    },
  ]);
});
