import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { storageKeys } from '@/contract/names/storageKeys';
import type { DeliveryDate } from '@/contract/records/order';
import { keyValueStore } from '@/core/keyValueStore';
import { currentUtcDate } from '@/core/values/dates';
import { type DeliveryFeeModifiers, getNextDayCutoffTime, getOfferedDates, getSoonOffers } from './dateOffers';
import { getFlexibleDeliveryDates, mapDeliveryDates, processGetDeliveryDatesResponse } from './deliveryDates';
import { isDateBlocked } from './isDateBlocked';

const at = (time: string) => jest.useFakeTimers({ now: new Date(`2026-12-23T${time}`) });
const date = (day: number, more: Partial<DeliveryDate> = {}): DeliveryDate => ({
  date: `Dec ${day}, 2026`,
  status: 'AVAILABLE',
  with_existing_order: false,
  ...more,
});
const days = (dates: readonly DeliveryDate[]) => dates.map((one) => Number(one.date.slice(4, 6)));

beforeEach(() => at('09:00:00'));
afterEach(() => {
  jest.useRealTimers();
  keyValueStore.clearAll();
});

describe('the fee for tomorrow', () => {
  test.each<[string, Partial<DeliveryDate>, { fee?: number; isOn?: boolean }, unknown[]]>([
    ['applies to tomorrow, if that date is open', {}, {}, [true, 25]],
    ['is waived if another order comes on that day', { with_existing_order: true }, {}, [true, 0]],
    ['does not apply to a closed date', { status: 'FULL' }, {}, [false, 0]],
    ['does not exist without the flag', {}, { isOn: false }, [false, 0]],
    ['does not exist without an amount', {}, { fee: 0 }, [false, 0]],
  ])('%s', (_, tomorrow, { fee = 25, isOn = true }, expected) => {
    keyValueStore.set(storageKeys.DELIVERY_PRIORITY_FEE, fee);
    keyValueStore.set(featureFlagKeys.IS_PRIORITY_FEE_ENABLED, isOn);
    const [first, second] = processGetDeliveryDatesResponse([date(24, tomorrow), date(25)]);
    expect([first?.isPriorityDate, first?.priorityFee]).toEqual(expected);
    expect(second).toMatchObject({ isPriorityDate: false, priorityFee: 0, isNextDay: false });
  });
});

test('a day without a date is not offered', () => {
  expect(days(processGetDeliveryDatesResponse([date(24, { date: '' }), date(25)]))).toEqual([25]);
});

describe('today and tomorrow', () => {
  const modifiers: DeliveryFeeModifiers = {
    finalNextDayCutoffTime: '2:00 PM',
    isPriorityDeliveryEnabled: false,
    isSameDayDeliveryEnabled: true,
    isNextDayDeliveryEnabled: true,
    isSingleMissionDelivery: false,
    isFlexibleDeliveryEnabled: false,
    isExpressDelivery: true,
  };

  // At 07:30 in the Philippines, it is still the day before in universal time (UTC).
  test.each([
    ['07:30:00', [25, 26], [23, 24, 25, 26]],
    ['11:59:00', [23, 25], [23, 24, 25]],
    ['12:00:00', [23, 24, 25], [24, 25]],
    ['14:00:00', [23, 24, 25], [25]],
    ['07:30:00', [], [23, 24]],
  ])('at %s, the listed days %j are offered as %j', (time, listed, offered) => {
    at(time);
    expect(
      days(
        getOfferedDates(
          listed.map((day) => date(day)),
          { modifiers },
        ),
      ),
    ).toEqual(offered);
  });

  test('a date that was turned down is offered again on another day', () => {
    keyValueStore.set(storageKeys.SAME_DAY_DELIVERY_DATE, currentUtcDate());
    expect(days(getOfferedDates([date(23), date(25)], { modifiers }))).toEqual([24, 25]);
    expect(getSoonOffers(modifiers)).toEqual({ isTodayOffered: false, isTomorrowOffered: true });
    jest.setSystemTime(new Date('2026-12-24T09:00:00'));
    expect(days(getOfferedDates([], { modifiers }))).toEqual([24, 25]);
    expect(keyValueStore.get(storageKeys.SAME_DAY_DELIVERY_DATE)).toBe('');
  });

  test.each([
    ['14:00', '2:00 PM'],
    ['00:00', '4:00 PM'],
    ['', '4:00 PM'],
  ])('if the time of an area is "%s", tomorrow is offered until %s', (time, expected) =>
    expect(getNextDayCutoffTime(time)).toBe(expected),
  );
});

test('two open dates become three delivery options, but a single date stays as it is', () => {
  const closed = date(24, { status: 'FULL' });
  const offered = getFlexibleDeliveryDates([closed, date(25), date(26), date(27)]);
  expect(offered).toEqual([
    date(25, { isPriorityOption: true }),
    date(26, { isGuaranteedOption: true }),
    date(26, { isFlexibleOption: true }),
  ]);
  expect(getFlexibleDeliveryDates(offered)).toEqual(offered);
  expect(getFlexibleDeliveryDates([closed, date(25)])).toEqual([closed, date(25)]);
  expect(getFlexibleDeliveryDates([closed])).toEqual([]);
  expect(getFlexibleDeliveryDates([closed, date(25)], true)).toHaveLength(3);
});

test("an earlier order under way doesn't put closed dates in the place of open ones", () => {
  const listed = [date(24, { status: 'FULL' }), date(25), date(26)];
  const modifiers = { isFlexibleDeliveryEnabled: true } as DeliveryFeeModifiers;
  expect(days(getOfferedDates(listed, { modifiers, hasExistingOrder: true }))).toEqual([25, 26, 26]);
});

test.each([
  ['is chosen while it is held', {}, 1000, true],
  ['is free again afterwards', {}, -1000, false],
  ['is not chosen once it is full', { status: 'FULL' }, 1000, false],
])('a reserved date %s', (_, more, left, selected) => {
  const reservation = {
    merchantID: '1',
    reservedDeliveryDate: date(25),
    startTime: '0',
    endTime: String(Date.now() + left),
  };
  expect(mapDeliveryDates([date(24), date(25, more)], reservation)).toMatchObject([
    { selected: false, position: 1, isNextDay: true, formattedDate: 'Thursday, Dec 24' },
    { selected, position: 2, isNextDay: false },
  ]);
});

test('a reserved date with two options is chosen only once', () => {
  const endTime = String(Date.now() + 1000);
  const reservation = { merchantID: '1', reservedDeliveryDate: date(26), startTime: '0', endTime };
  const offered = mapDeliveryDates(getFlexibleDeliveryDates([date(25), date(26)]), reservation);
  expect(offered.map(({ selected }) => selected)).toEqual([false, true, false]);
});

test('a small order without a fee can only be delivered with an order that is on its way', () => {
  const cart = { hasExistingOrder: true, minimumOrder: 1000, cartAmount: 800, deliveryFee: 0 };
  expect(isDateBlocked(date(24), cart)).toBe(true);
  expect(isDateBlocked(date(24, { with_existing_order: true }), cart)).toBe(false);
  expect(isDateBlocked(date(24), { ...cart, deliveryFee: 60 })).toBe(false);
  expect(isDateBlocked(date(24), { ...cart, hasExistingOrder: false })).toBe(false);
});
