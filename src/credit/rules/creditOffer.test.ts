import { storageKeys } from '@/contract/names/storageKeys';
import type { CreditService } from '@/contract/records/credit';
import { keyValueStore } from '@/core/keyValueStore';
import { creditOffer, usableCredit } from './creditOffer';
import { installmentPlan } from './installments';

const option = (credit_service_option_id: number, more: Partial<CreditService> = {}): CreditService => ({
  credit_service_option_id,
  credit_service_key: 'fmcg',
  credit_type_id: 1,
  type: 'SERVICE_GROUP',
  is_enabled: 1,
  available_limit: '3000',
  min_credit: 100,
  ...more,
});
const overall = { type: 'OVERALL', available_limit: '2000', daily_available_limit: '900' };
const lines = [
  overall,
  option(1),
  option(1, { type: 'SERVICE', available_limit: '2500' }),
  option(2, { min_credit: 800 }),
];

const offer = (creditServices: readonly CreditService[], record: object = {}, more = {}) => {
  const stored = { is_kyc_done: 1, max_credit_limit: '5000', ...record };
  keyValueStore.set(storageKeys.STORE_CREDIT_DETAILS, JSON.stringify(stored));
  return creditOffer({ creditServices, creditServiceKey: 'fmcg', amount: 500, ...more });
};

test('a purchase can use the lowest of its limits, and each option is listed once', () => {
  const found = offer([...lines, option(3, { credit_type_id: 2 })]);
  expect(found).toMatchObject({ isBlocked: false, dailyLimitInfo: { dailyLimit: 900, isDailyLimitMaxed: false } });
  const ids = (options?: readonly CreditService[]) => options?.map((one) => one.credit_service_option_id);
  const { regularOption, installmentOption } = found!;
  expect(ids(regularOption.creditServiceOptions)).toEqual([1, 2]);
  expect(ids(regularOption.minMetCreditServiceOptions)).toEqual([1]);
  expect(ids(installmentOption.creditServiceOptions)).toEqual([3]);
  expect(regularOption).toMatchObject({ ledraAmount: 900, ledraMinCredit: 100 });
});

test.each<[string, Parameters<typeof offer>, usable: number, isOffered: boolean]>([
  ['other orders take some of it', [lines, {}, { takenByOthers: 800 }], 100, true],
  ['the service sends no overall limit', [lines.slice(1)], 2500, true],
  ['all of today is used', [lines, {}, { takenByOthers: 900 }], 0, true],
  ['the store is blocked', [lines, { is_velora_blocked: 1 }], 0, true],
  ['it was taken back', [lines, { is_kyc_done: -1 }], 0, false],
  ['its line is off', [[overall, option(1, { is_enabled: 0 })]], 0, false],
  ['the purchase names no line', [lines, {}, { creditServiceKey: '' }], 0, false],
])('%s', (_, given, usable, isOffered) => {
  const found = offer(...given);
  expect([usableCredit(found), found !== undefined]).toEqual([usable, isOffered]);
});

const dates = (option: Partial<CreditService>, billingDate: string) =>
  installmentPlan({ amount: 900, option, billingDate, deliveryDate: '2027-01-20' }).parts.map(({ date }) => date);

test('the parts of an installment plan add up to the centavo, and each part has a date', () => {
  const option = { number_of_installments: 3, credit_interest: 3, interest_type: 'PERCENTAGE' };
  const { fee, total, parts } = installmentPlan({ amount: 1000.5, option });
  expect([fee, total, ...parts.map(({ amount }) => amount)]).toEqual([30.02, 1030.52, 343.5, 343.5, 343.52]);
  expect(dates(option, '2027-01-31')).toEqual(['2027-01-31', '2027-02-28', '2027-03-31']);
  expect(dates({ ...option, billing_period: 'WEEKLY' }, '2027-01-31')).toEqual([
    '2027-01-31',
    '2027-02-07',
    '2027-02-14',
  ]);
  expect(dates({ ...option, is_first_payment_on_delivery: 1 }, '2027-01-31')).toEqual([
    '2027-01-20',
    '2027-01-31',
    '2027-02-28',
  ]);
  expect(installmentPlan({ amount: 900, option: {} }).parts).toEqual([]);
});
