import { toPrice } from './price';
import { currentItem, getFormattedCurrentWeek } from './week';

test.each([
  ['12', '12'],
  ['12.', '12'],
  ['12.50', '12.5'],
  ['007', '7'],
  ['0', undefined],
  ['', undefined],
  ['.5', undefined],
  ['12.345', undefined],
  ['1,000', undefined],
  ['-3', undefined],
])('%p is the price %p', (text, price) => expect(toPrice(text)).toBe(price));

test.each([
  [new Date(2024, 5, 2), 'June 02 - 08, 2024'],
  [new Date(2024, 5, 8, 23, 59), 'June 02 - 08, 2024'],
  [new Date(2024, 4, 1), 'Apr 28 - May 4, 2024'],
  [new Date(2025, 0, 1), 'Dec 29, 2024 - Jan 4, 2025'],
])('the week of %s is %s', (now, week) => expect(getFormattedCurrentWeek(now)).toBe(week));

test('the first product without a price is the next one', () => {
  const items = [{ id: '1', isAnswered: true }, { id: '2', store_price: 12 }, { id: '3' }, { id: '4' }];
  expect([currentItem(items)?.id, currentItem(items.slice(0, 2))]).toEqual(['3', undefined]);
});
