import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { parseJSONArrayString } from '@/core/values/json';
import { coolingPeriodEnd, updateCoolingPeriodDate } from './limitRequests';

const stock = { type: 'SERVICE_GROUP', type_id: 1 };
const services = { type: 'SERVICE_GROUP', type_id: 2 };
const kept = () => parseJSONArrayString(keyValueStore.get(storageKeys.REQUEST_CREDIT_LIMIT_COOLING_PERIOD_DATE));

beforeEach(() => {
  keyValueStore.clearAll();
  jest.useFakeTimers({ now: new Date('2027-01-05T00:00:01') });
});
afterEach(() => jest.useRealTimers());

test.each([
  ['2027-01-06', '2027-01-06'],
  ['2027-01-05 18:00:00', '2027-01-05 18:00:00'],
  // This date is today, so the store may already ask again for a higher limit.
  ['2027-01-05', ''],
  ['2026-12-31', ''],
  [undefined, ''],
])('if the service names %s as the next date to ask, the line is closed until "%s"', (next_allowed_date, end) => {
  updateCoolingPeriodDate({ ...stock, next_allowed_date });
  expect(coolingPeriodEnd(stock)).toBe(end);
  expect(coolingPeriodEnd(services)).toBe('');
});

test('the first entry of a line decides, and all its entries are removed after its date', () => {
  const other = { ...services, next_allowed_date: '2027-02-01' };
  for (const entry of [
    { ...stock, next_allowed_date: '2027-01-01' },
    other,
    { ...stock, next_allowed_date: '2027-02-02' },
  ]) {
    updateCoolingPeriodDate(entry);
  }
  expect(coolingPeriodEnd(stock)).toBe('');
  expect(kept()).toEqual([other]);
});
