/*
 * Checks the countdown text and the progress of a chosen quantity towards a card's target.
 */
import { cardProgress, writeTimeLeft } from './contentCardProgress';

// 3605 seconds keep "0m" because hours stand before it, while 65 seconds have no hours to show.
test.each([
  [2 * 86_400 + 3 * 3600, '2 araw na lang'],
  [3725, '1h : 2m : 5s na lang'],
  [3605, '1h : 0m : 5s na lang'],
  [65, '1m : 5s na lang'],
  [45, '45s na lang'],
  [0, ''],
])('%i seconds are shown as "%s"', (seconds, text) => expect(writeTimeLeft(seconds)).toBe(text));

// Two pieces at 100 make 200 of 500, so 40 percent; six make 600, and the share stops at 100.
test.each([
  ['order_value', 500, { quantity: 2, price: 100 }, { label: '₱500.00', share: 40 }],
  ['order_value', 500, { quantity: 6, price: 100 }, { label: '₱500.00', share: 100 }],
  ['item_quantity', 12, { quantity: 3, format: 'piece' }, { label: '12 piece', share: 25 }],
  ['item_quantity', '', {}, { share: 100 }],
  ['sku_count', 5, { quantity: 3 }, { label: '', share: 0 }],
])('the progress towards the target of a card, %s of %s', (metric_type, target_value, selectedProduct, expected) => {
  expect(cardProgress({ contentcard: { metric_type, target_value }, selectedProduct })).toMatchObject(expected);
});
