import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { connectSlices } from '@/core/state/connectSlices';
import { read } from '@/core/state/store';
import { creditServicesSlice } from '@/credit/state/creditServicesSlice';
import { outstandingBillsSlice } from '@/credit/state/outstandingBillsSlice';
import { keepPayment } from '@/services/payments/unsettledPayments';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { billStatus } from './billStatus';
import { getCreditServiceLimits, getStoreCreditData } from './creditData';
import { billPayments, loadOutstandingBills } from './outstandingBills';
import { getQrphAndLedraLimitsStats } from './startUpCredit';

jest.mock('@/analytics/userIdentity', () => ({ setUserAttributes: jest.fn() }));
jest.mock('@/analytics/timing', () => ({ callTTIEvent: jest.fn(), getCurrentTime: () => 1 }));

beforeEach(() => {
  connectSlices(creditServicesSlice, outstandingBillsSlice);
  keyValueStore.set(storageKeys.FMCG_ACCOUNT_ID, '17');
  keyValueStore.set(storageKeys.STORE_CREDIT_DETAILS, '{"id":1}');
  Object.assign(envConfig, { IS_NEW_HOME_SCREEN: false });
});
const lineState = () => {
  const { creditServices, fetchingLimits, areLinesKnown } = read(creditServicesSlice.selectors.all);
  return [creditServices.length, fetchingLimits, areLinesKnown];
};
const limit = { type: 'SERVICE_GROUP', type_id: 1, max_limit: '1000' };
const answers: Record<string, object> = {
  'v1/get-stores-list': { data: [{ id: 2, max_credit_limit: '1000' }] },
  'v2/credit-service-option/get-list': { data: [{ id: 1, credit_service_key: 'fmcg' }] },
  'v2/credit/get-limits': { data: [limit] },
};

test.each([
  ['all answers', {}, 2, 1, true],
  ['no credit', { 'v1/get-stores-list': { data: [] } }, undefined, 0, true],
  ['a refusal', { 'v1/get-stores-list': { success: false } }, undefined, 0, false],
  ['no answer', { 'v1/get-stores-list': undefined }, 1, 0, false],
  ['no limits', { 'v2/credit/get-limits': undefined }, 2, 0, false],
  ['a store without a line', { 'v2/credit/get-limits': { data: [] } }, 2, 0, true],
])('the app stops waiting for the limits after this answer: %s', async (_, others, id, lines, areKnown) => {
  fakeBackEnd(({ name }) => {
    const body = { ...answers, ...others }[name as never];
    return body && { body };
  });
  await getStoreCreditData(true).catch(() => {});
  expect(keyValueStore.getJSONObject(storageKeys.STORE_CREDIT_DETAILS)).toEqual(
    id ? expect.objectContaining({ id }) : {},
  );
  expect(lineState()).toEqual([lines, false, areKnown]);
});

test.each([
  ['a failure', undefined],
  ['a refusal', { success: false }],
])('known bills stay after %s', async (_, trouble) => {
  let body: object | undefined = { data: [{ id: 5, due_date: '2020-01-01', total_loan_amount: '100' }] };
  fakeBackEnd(() => body && { body });
  await loadOutstandingBills();
  const bills = () => read(outstandingBillsSlice.selectors.all);
  const known = bills();
  expect(known).toMatchObject({ overdueAmount: 100, loading: false, failed: false });

  body = trouble;
  await expect(loadOutstandingBills()).rejects.toThrow();
  expect(bills()).toEqual({ ...known, failed: true });
});

test("a bill doesn't count as paid before the bank has confirmed its payment", async () => {
  keepPayment(billPayments, { reference: 'B-1', startedAt: Date.now() });
  let atBank: object[] | null = [{ id: 7, status: 'PAYMENT_CONFIRMATION_PENDING' }];
  fakeBackEnd(({ url }) => ({ body: { data: url.includes('PAYMENT_CONFIRMATION_PENDING') ? atBank : [] } }));
  expect(await billStatus({ billId: 7 })).toBe('notKnown');
  atBank = null;
  expect(await billStatus({ billId: 7 })).toBe('paid');
});

test("bills still show if the service doesn't know the status of those at the bank", async () => {
  keepPayment(billPayments, { reference: 'B-1', startedAt: Date.now() });
  fakeBackEnd(({ url }) => ({ body: url.includes('PENDING') ? { success: false } : { data: [{ id: 5 }] } }));
  expect(await loadOutstandingBills()).toEqual([{ id: 5 }]);
});

test('a late answer from before a payment does not bring the paid bill back', async () => {
  let answerLate = () => {};
  const late = new Promise<void>((resolve) => {
    answerLate = resolve;
  });
  const answers = [late.then(() => [{ id: 5, due_date: '2020-01-01', total_loan_amount: '100' }]), null];
  fakeBackEnd(async () => ({ body: { data: await answers.shift() } }));
  const before = loadOutstandingBills();
  await loadOutstandingBills();
  answerLate();
  await before;
  expect(read(outstandingBillsSlice.selectors.all).isListEmpty).toBe(true);
});

test.each([
  ['all of it', { store_info: { id: 3 }, cso_info: [{ id: 1 }], credit_limits_info: [limit] }, 3, 1, true],
  ['a store without a line', { store_info: { id: 3 }, cso_info: [], credit_limits_info: [] }, 3, 0, true],
  ['no lines', { store_info: { id: 3 }, cso_info: [] }, 1, 0, false],
  ['no answer', undefined, 1, 0, false],
])('the start loads credit by one request, and the wait ends after %s', async (_, data, id, lines, areKnown) => {
  fakeBackEnd(() => data && { body: { data } });
  await getQrphAndLedraLimitsStats().catch(() => {});
  expect(keyValueStore.getJSONObject(storageKeys.STORE_CREDIT_DETAILS)).toEqual({ id });
  expect(lineState()).toEqual([lines, false, areKnown]);
});

test.each([
  ['refuses to tell its details', { body: { success: false } }, getQrphAndLedraLimitsStats],
  ['has no details of it', { body: { data: {} } }, getQrphAndLedraLimitsStats],
  ['doesn’t know it', { status: 404 }, getStoreCreditData],
])('a store has no credit yet if the service %s', async (_, answer, load) => {
  keyValueStore.set(storageKeys.STORE_CREDIT_DETAILS, '');
  fakeBackEnd(() => answer);
  await load();
  expect(lineState()).toEqual([0, false, true]);
});

test.each([
  ['the later one', { store_info: { id: 4 }, cso_info: [], credit_limits_info: [] }, 4],
  ['the earlier one if the later request has failed', undefined, 3],
])('of two answers about the credit, the app keeps %s', async (_, later, id) => {
  let answerLate = () => {};
  const late = new Promise<void>((resolve) => {
    answerLate = resolve;
  });
  let isFirst = true;
  fakeBackEnd(async () => {
    if (!isFirst) return later && { body: { data: later } };
    isFirst = false;
    await late;
    return { body: { data: { store_info: { id: 3 }, cso_info: [], credit_limits_info: [] } } };
  });
  const before = getQrphAndLedraLimitsStats();
  await getQrphAndLedraLimitsStats().catch(() => {});
  answerLate();
  await before;
  expect(keyValueStore.getJSONObject(storageKeys.STORE_CREDIT_DETAILS)).toEqual({ id });
});

test.each([
  ['all by one request', getQrphAndLedraLimitsStats],
  ['its parts one by one', () => getStoreCreditData(true)],
])('a late answer with limits from before a payment is ignored after loading %s', async (_, loadAll) => {
  let answerLate = () => {};
  const late = new Promise<void>((resolve) => {
    answerLate = resolve;
  });
  const left = (available_limit: string) => [{ ...limit, available_limit }];
  const unified = { store_info: { id: 3 }, cso_info: [{ id: 1 }], credit_limits_info: left('400') };
  const limits = [late.then(() => left('1000')), left('400')];
  fakeBackEnd(async ({ name }) => {
    if (name === 'v2/credit/get-limits') return { body: { data: await limits.shift() } };
    return { body: answers[name] ?? { data: unified } };
  });
  const before = getCreditServiceLimits('', '');
  await loadAll();
  answerLate();
  await before;
  expect(read(creditServicesSlice.selectors.creditServices)).toMatchObject([{ available_limit: '400' }]);
});
