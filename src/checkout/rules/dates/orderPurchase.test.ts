/*
 * Checks how the chosen date and the store's delivery switches shape the purchase. The clock
 * stands still on December 23, 2026, so that the sample dates fall one and two days ahead. A
 * helper fills in the rest of the order, and a test varies just the switches, the date or the
 * second choice.
 */
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import type { DeliveryDate } from '@/contract/records/order';
import { keyValueStore } from '@/core/keyValueStore';
import type { DeliveryFeeModifiers } from './dateOffers';
import { orderPurchase } from './orderPurchase';

const tomorrow: DeliveryDate = {
  date: 'Dec 24, 2026',
  day: 'Thursday',
  status: 'AVAILABLE',
  position: 1,
  priorityFee: 49,
  isFlexibleOption: true,
};
const later: DeliveryDate = { date: 'Dec 25, 2026', status: 'AVAILABLE', with_existing_order: true, position: 2 };
/**
 * With no switch set, the optional groups of fields stay out of the purchase, which makes this the
 * baseline to compare with.
 */
const none = {} as DeliveryFeeModifiers;

const purchase = (modifiers: Partial<DeliveryFeeModifiers>, selected = tomorrow, isSecondChoice = false) =>
  orderPurchase({
    context: { merchantId: '1', merchantName: 'Kanto', hasExistingOrder: true },
    dates: [tomorrow, later],
    cart: { amount: 1500, minimumOrder: 1000 } as never,
    modifiers: { ...none, ...modifiers },
    selected,
    isSecondChoice,
    deliveryFee: 60,
    tocDiscount: 20,
    due: 1480,
  });

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-12-23T09:00:00') });
  // Without this flag no date counts as the premium one, and the first row would get
  // `isPriorityDeliveryDate: false`.
  keyValueStore.set(featureFlagKeys.IS_PRIORITY_FEE_ENABLED, true);
});
afterEach(() => jest.useRealTimers());

test.each<[string, Partial<DeliveryFeeModifiers>, object]>([
  ['a priority fee', { isPriorityDeliveryEnabled: true }, { isPriorityDeliveryDate: true, priorityFee: 49 }],
  ['delivery on the next day', { isNextDayDeliveryEnabled: true }, { isNextDayDeliveryDate: true }],
  ['delivery on the same day', { isSameDayDeliveryEnabled: true }, { isSameDayDeliveryDate: false }],
  ['a mission, just reached', { isSingleMissionDelivery: true }, { isSingleMissionRewards: true }],
  [
    'flexible delivery dates',
    { isFlexibleDeliveryEnabled: true },
    { isPriorityDeliveryOption: false, isGuaranteedDeliveryOption: false, isFlexibleDeliveryOption: true },
  ],
])('the purchase has the fields for %s only if the store has that', (_, modifiers, fields) => {
  const plain = purchase({});
  // Comparing with the plain purchase proves that a switch adds its own fields and changes nothing
  // else.
  expect(purchase(modifiers)).toEqual({ ...plain, ...fields });
  // The comparison above would still pass if a field were there without its switch, because
  // `fields` overwrites it. This loop catches that.
  for (const field of Object.keys(fields)) expect(plain).not.toHaveProperty(field);
});

test('the chosen date counts, and not the data from before the choice', () => {
  expect(purchase({}, later)).toMatchObject({
    merchantName: 'Kanto',
    selectedDeliveryDate: 'Dec 25, 2026',
    selectedDeliveryDateDay: 'N/A',
    selectedDeliveryDatePosition: 2,
    dateHasExistingOrder: true,
    amountInfo: { totalAmount: 1480 },
  });
  // The context says true, but tomorrow has no `with_existing_order`, so the date's own answer
  // replaces it.
  expect(purchase({}).hasExistingOrder).toBe(false);
  // The field needs both a second choice and a switch for same-day or next-day delivery.
  expect(purchase({ isNextDayDeliveryEnabled: true }, later, true).paymentModeEventButtonName).toBe(true);
});
