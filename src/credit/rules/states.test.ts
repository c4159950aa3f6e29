import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { getCreditSectionList, getCreditState } from './creditStates';
import { getPaymentStatus, getTotalAmountDue } from './paymentStates';

const line = { service_group_id: 1, is_enabled: 1, max_limit: '5000', available_limit: '1200.559' } as const;

test.each<[string, object | '', Parameters<typeof getCreditState>[0], boolean, string]>([
  ['no record', '', line, true, 'NOT_ENABLED'],
  ['taken back, and blocked', { is_kyc_done: -1, is_velora_blocked: 1 }, line, true, 'DEACTIVATED'],
  ['not checked, and blocked', { is_kyc_done: 0, is_velora_blocked: 1 }, line, true, 'NOT_ENABLED'],
  ['blocked', { is_kyc_done: 1, is_velora_blocked: 1 }, line, true, 'TEMPORARILY_LOCKED'],
  ['the line is off', { is_kyc_done: 1 }, { ...line, is_enabled: 0 }, true, 'NOT_ENABLED'],
  ['a limit below a centavo', { is_kyc_done: 1 }, { ...line, max_limit: '0.004' }, true, 'NOT_ENABLED'],
  ['its terms not accepted', { is_kyc_done: 1 }, line, false, 'ENABLED_NOT_ACTIVATED'],
  ['in use', { is_kyc_done: 1 }, line, true, 'ENABLED_ACTIVATED'],
  ['a business loan', { is_kyc_done: 1 }, { ...line, service_group_id: 4 }, true, 'NOT_AVAILABLE'],
])('a credit line: %s', (_, record, entry, isOnboarded, status) => {
  keyValueStore.set(storageKeys.STORE_CREDIT_DETAILS, record && JSON.stringify(record));
  keyValueStore.set(storageKeys.LEDRA_ON_BOARDING, isOnboarded);
  const state = getCreditState(entry);
  expect(state).toMatchObject({ status, availableLimit: 1200.55 });
  const [own, others] = getCreditSectionList([state]);
  expect([own?.data.length, others?.data.length]).toEqual(
    status === 'NOT_AVAILABLE' ? [0, 0] : status === 'NOT_ENABLED' ? [0, 1] : [1, 0],
  );
});

const bills = [
  ['2027-01-04', '100.50'],
  ['2027-01-05', 20],
  ['2027-01-06', 3],
  ['2027-01-11', 'much'],
  ['2027-01-12', 5000],
].map(([due_date, total_loan_amount]) => ({ due_date: String(due_date), total_loan_amount }));

test.each(['00:30', '07:59', '08:00', '23:30'])('at %s, the date on the phone is still the fifth', (time) => {
  jest.useFakeTimers({ now: new Date(`2027-01-05T${time}:00+08:00`) });
  const next = (date: string) => getPaymentStatus(1, 100, 0, date);
  expect(['2027-01-05', '2027-01-06', '2027-01-11', '2027-01-12', ' '].map(next)).toEqual([
    'DUE_TODAY',
    'DUE_TOMORROW',
    'DUE_IN_NEXT_7_DAYS',
    'NO_OUTSTANDING_PAYMENT',
    'NO_OUTSTANDING_PAYMENT',
  ]);
  const due = (status: string) => getTotalAmountDue(bills, status);
  expect(['WITH_OVERDUE', 'DUE_TODAY', 'DUE_TOMORROW', 'DUE_IN_NEXT_7_DAYS', ''].map(due)).toEqual([
    100.5, 20, 3, 23, 5123.5,
  ]);
  jest.useRealTimers();
});

test.each([
  [-1, 0, 0, 'PERMANENTLY_BLOCKED_WITHOUT_OUTSTANDING_BALANCE'],
  [-1, 0, 5, 'PERMANENTLY_BLOCKED_WITH_OUTSTANDING_BALANCE'],
  [1, 0, 5, 'WITH_OVERDUE'],
  [1, 0, 0, 'NO_OUTSTANDING_PAYMENT'],
])('identity %s, unpaid %s, overdue %s', (kyc, unpaid, overdue, state) => {
  expect(getPaymentStatus(kyc, unpaid, overdue, '2027-01-05')).toBe(state);
});
