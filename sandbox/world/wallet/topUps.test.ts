import { servicePaths } from '@/contract/paths/services';
import { TOPUP_CATEGORIES, TOPUP_RECHARGE_TYPE } from '@/contract/topUps';
import { openStore } from '../../openStore';
import { day, localDate } from '../time';

const gcash = TOPUP_CATEGORIES.EWALLETS * 10 + 1;

const open = async () => {
  const store = await openStore();
  const usual = {
    c_order_id: 'a',
    store_username: 'rosa.sarisari',
    amount: 1000,
    processing_fee: 15,
    recharge_type_id: TOPUP_RECHARGE_TYPE.GCASH_TOPUP,
    provider_source_id: gcash,
    provider_id: gcash,
  };
  return {
    ...store,
    ask: (change: object = {}) =>
      store.post(`${servicePaths.WALLETS_API_BASE_URL}top-up-requests`, { ...usual, ...change }),
  };
};

const below = (address: string) => address.replace(/^.*?(?=\/services|\/pages)/, '');

test.each([
  ['of another store', { store_username: 'ben.tindahan' }],
  ['below the least amount', { amount: 99, processing_fee: 1.48 }],
  ['above the most', { amount: 50_001, processing_fee: 750.01 }],
  ['with a fee that is a centavo off', { processing_fee: 15.01 }],
  ['by an e-wallet that is switched off', { provider_source_id: gcash + 2 }],
])('a top-up %s is refused', async (_, change) => {
  const shop = await open();
  expect(await shop.ask(change)).toMatchObject({ status: 400, code: 'NOT_PAID' });
});

const today = Date.now();
const byRider = (ahead: number, isWithGoods: boolean, processing_fee = 0) => ({
  c_order_id: `in ${ahead} days`,
  amount: 500,
  processing_fee,
  recharge_type_id: TOPUP_RECHARGE_TYPE[processing_fee ? 'SHIPPER_TOP_UP' : 'SHIPPER_TOP_UP_WITHOUT_FEE'],
  date: localDate(today + ahead * day),
  has_scheduled_delivery: isWithGoods,
});

test('a rider who brings goods collects cash without a fee, but not on a day that is over', async () => {
  const shop = await open();
  const ends = [];
  for (const ahead of [0, 1, 2, 9, -1]) ends.push((await shop.ask(byRider(ahead, true))).data?.status);
  expect(ends).toEqual(['REQUESTED', 'REQUESTED', 'REQUESTED', 'REQUESTED', undefined]);
});

test('a request for a rider that is sent again is the same request, even if the fee has changed', async () => {
  const shop = await open();
  const { data } = await shop.ask(byRider(2, false, 20));
  expect(data).toMatchObject({ fee: 20 });
  await shop.steer('prices/rider', { fee_value: 30 }, 'PATCH');
  expect((await shop.ask(byRider(2, false, 20))).data).toEqual(data);
});

test('a top-up is paid once on its page, whichever end page is opened', async () => {
  const shop = await open();
  const { data } = await shop.ask();
  expect((await shop.ask()).data).toEqual(data);
  const [done, left] = [below(data.success_redirect_url), below(data.failure_redirect_url)];
  expect(await shop.get(done)).toMatchObject({ data: 0 });
  await shop.open(below(data.checkout_url).replace('start', 'success'));
  expect(await shop.get(done)).toMatchObject({ data: 200 });
  expect(await shop.get(left)).toMatchObject({ data: 0, code: 400 });
  expect(await shop.paid()).toBe(-1000);
});

test('a top-up that was left, or not paid within half an hour, brings no coins later', async () => {
  const shop = await open();
  const [first, second] = [(await shop.ask()).data, (await shop.ask({ c_order_id: 'b' })).data];
  expect(await shop.get(below(first.failure_redirect_url))).toMatchObject({ data: 200 });
  await shop.steer('clock', { forward: 31 * 60_000 });
  for (const { checkout_url } of [first, second]) await shop.open(below(checkout_url).replace('start', 'success'));
  expect(await shop.paid()).toBe(0);
});

test('after top-ups and payments of all kinds the history adds up to the balance', async () => {
  const shop = await open();
  const steer = (path: string, fields: object) => shop.steer(path, fields, 'PATCH');
  await steer('stores/rosa.sarisari', { credit: { limit: 8000, used: 600, overdue: 600 } });
  const before = await shop.paid();
  for (const [name, end] of Object.entries({ a: 'COMPLETED_SUCCESS', b: 'CANCELLED', c: 'COMPLETED_SUCCESS' })) {
    const { data } = await shop.ask({ c_order_id: name });
    await steer(`topUps/${data.reference_id}`, { status: end });
  }
  const { accountId: account_id, post } = shop;
  const coins = { account_id, payment_mode: 'PMORA' };
  const paid = [
    await post(`${servicePaths.BILL_PAYMENTS_API_BASE_URL}payments`, {
      ...coins,
      client_id: 'd',
      biller_id: 7,
      fields: { referenceNumber: '204011', amount: '333.33' },
      amount: 333.33,
      pass_on_cost: 10,
      sms_fee: 1,
      comms_options: [{ comms_type: 'SMS', value: '9180000000' }],
    }),
    // Later, the test makes this cash-in fail, so the store gets the coins back.
    await post(`${servicePaths.WALLETS_API_BASE_URL}cash-in`, {
      ...coins,
      order_id: 'e',
      transaction_id: 'e',
      from_account_id: account_id,
      to_account_id: '9180000000',
      wallet_id: '3',
      amount: 500,
    }),
    await post(`${servicePaths.VELORA_API_BASE_URL}v1/clear-credit`, {
      bill_id: 901,
      client_order_id: 'f',
      amount: 600,
    }),
  ];
  expect(paid.map(({ success }) => success)).toEqual([true, true, true]);
  await steer('servicePayments/e', { status: 'FAILED' });

  const query = '{ get_lumo_tokara_history(page: 1, per_page: 100) { data { debit credit } } }';
  const { data } = await post('/graphql', { query });
  const entries: { debit: string; credit: string }[] = data.get_lumo_tokara_history.data;
  const balance = entries.reduce((all, { debit, credit }) => all + Number(credit) - Number(debit), 0);
  expect(await shop.paid()).toBe(before - 2000 + 344.33 + 600);
  expect(balance.toFixed(2)).toBe((3250.75 + 2000 - 344.33 - 600).toFixed(2));
});
