import { VoucherSource } from '@/contract/promotions';
import { appStrings } from '@/core/appStrings';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import * as device from '@/platform/device/device';
import * as network from '@/platform/device/network';
import { takeHandedOver } from '@/platform/vendors/analyticsServices';
import {
  generateDisplayAvailableMerchantsTTIParams,
  generateEServicePaymentSummaryTransactionTTIParams,
  getVouchersListTTIParams,
} from './timedParts';
import { callTTIEvent, getTTIStartTime, type Measurement, setTTIStartTime } from './timing';

const key = 'TTI_START_MY_CART';
const now = 101_500;

const measured = async (measurement: Measurement) => {
  takeHandedOver();
  callTTIEvent(measurement);
  await jest.advanceTimersByTimeAsync(1);
  const event = takeHandedOver().find(({ operation }) => operation === 'fullStory.event');
  return event?.values[1] as Record<string, unknown> | undefined;
};

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test.each<[string, string | undefined, Measurement, object | undefined]>([
  ['a stored start', '100.004', { startTimeToInteractionKey: key }, { duration: 1.5, start_time: 100.004 }],
  ['a start given besides', '100.004', { startTimeToInteractionKey: key, startTime: 101 }, { duration: 0.5 }],
  ['a duration of the caller', undefined, { eventDuration: 0.25 }, { duration: 0.25, start_time: 0 }],
  ['fields of the caller', undefined, { startTime: 101, component: 'x', duration: 9 }, { component: 'x', duration: 9 }],
  ['a start never set', undefined, { startTimeToInteractionKey: key }, undefined],
  ['a start after now', undefined, { startTime: 102 }, undefined],
])('measures from %s', async (_, stored, measurement, expected) => {
  if (stored) keyValueStore.set(key, stored);
  else keyValueStore.deleteItem(key);
  const sent = await measured(measurement);
  if (expected) expect(sent).toMatchObject(expected);
  else expect(sent).toBeUndefined();
});

test('deletes a reported start time, but not the next one', async () => {
  setTTIStartTime({ key });
  callTTIEvent({ startTimeToInteractionKey: key, shouldRemoveTTIKey: true });
  expect(getTTIStartTime({ key })).toBe(0);
  setTTIStartTime({ key });
  await jest.advanceTimersByTimeAsync(1);
  expect(getTTIStartTime({ key })).toBe(now / 1000);
});

test('a report that is sent later contains the time of the measurement', async () => {
  takeHandedOver();
  callTTIEvent({ startTime: 101 });
  jest.setSystemTime(now + 60_000);
  await jest.advanceTimersByTimeAsync(1);
  const event = takeHandedOver().find(({ operation }) => operation === 'fullStory.event');
  expect(event?.values[1]).toMatchObject({ duration: 0.5, timestamp: now });
});

test('reports network and memory if the device knows them', async () => {
  const onWifi = await measured({ startTime: 101 });
  expect(onWifi).toMatchObject({ connection_type: 'wifi', is_active_network_connected: true, 'Available RAM': 512 });
  expect(onWifi).not.toHaveProperty('network_type');

  const mobile = { type: 'cellular', isConnected: true, isInternetReachable: true, generation: '3g' };
  jest.spyOn(network, 'readNetworkState').mockResolvedValue(mobile);
  jest.spyOn(device, 'readMaximumMemory').mockResolvedValue(undefined);
  const onMobile = await measured({ startTime: 101 });
  expect(onMobile).toMatchObject({ network_type: '3g', duration: 0.5 });
  expect(onMobile).not.toHaveProperty('Available RAM');
});

test('lists and payments of services, and lists of vouchers, have their own names for timing', () => {
  const { DB_BILLERS, DB_MERCHANTS, DB_FINANCE } = envConfig;
  const list = (fields: object) => generateDisplayAvailableMerchantsTTIParams(fields).componentName;
  const payment = (fields: object) => generateEServicePaymentSummaryTransactionTTIParams(fields).componentName;
  const names = [
    list({ eServiceType: DB_BILLERS, showBillerCategories: true }),
    list({ eServiceType: DB_BILLERS }),
    list({ eServiceType: DB_MERCHANTS, isOnlineShopping: true }),
    payment({ eServiceType: DB_FINANCE, flow: appStrings.RECEIVE_MONEY }),
    payment({ eServiceType: DB_FINANCE }),
  ];
  expect(new Set(names).size).toBe(names.length);
  expect([list({ eServiceType: DB_MERCHANTS }), payment({})]).toEqual(['', '']);

  expect(getVouchersListTTIParams(VoucherSource.HOME, '7').id).toBe('7');
  expect(getVouchersListTTIParams(VoucherSource.E_SERVICES, '7').id).toBe('');
  expect(getVouchersListTTIParams('elsewhere', '7')).toEqual({ key: '', name: '', id: '7' });
});
