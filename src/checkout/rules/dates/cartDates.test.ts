import type { DeliveryDate } from '@/contract/records/order';
import { getCartDates, parseEventParamDeliveryDates } from './cartDates';

const on = (date: string, fields: Partial<DeliveryDate> = {}) =>
  ({ date, day: '', status: 'AVAILABLE', with_existing_order: false, ...fields }) as DeliveryDate;
const dates = [on('Dec 24, 2026', { status: 'FULL' }), on('Dec 25, 2026'), on('Dec 26, 2026'), on('Dec 27, 2026')];

test.each([
  ['the one that was chosen before, even if there is an earlier one', 'Dec 27, 2026', '2026-12-26', 'Dec 27, 2026'],
  ['the earliest day, if none was chosen', undefined, '2026-12-26', 'Dec 26, 2026'],
  ['the earliest day, if the chosen one has closed', 'Dec 24, 2026', '2026-12-26', 'Dec 26, 2026'],
  ['the first free day, if the earliest one is blocked', undefined, '2026-12-25', 'Dec 26, 2026'],
])('one date is chosen: %s', (_, chosen, earliest_delivery_day, expected) => {
  const isBlocked = ({ date }: DeliveryDate) => date === 'Dec 25, 2026';
  const offered = getCartDates(dates, { chosen, merchant: { earliest_delivery_day }, isBlocked });
  expect(offered).toHaveLength(3);
  expect(offered.filter(({ selected }) => selected).map(({ date }) => date)).toEqual([expected]);
});

test('a cart below its minimum can only be delivered with an earlier order', () => {
  const list = [on('A'), on('B', { with_existing_order: true }), on('B', { with_existing_order: true })];
  expect(parseEventParamDeliveryDates(list, 1200, '1500')).toEqual({ unavailable: ['A'], available: ['B'] });
  expect(parseEventParamDeliveryDates(list, 1200, 'none')).toEqual({ unavailable: [], available: ['A', 'B'] });
});
