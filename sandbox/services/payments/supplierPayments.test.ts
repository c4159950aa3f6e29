import { servicePaths } from '@/contract/paths/services';
import { createApp } from '../../app';
import type { Store } from '../../world/store';

let worlds = 0;

/** Opens a new world and signs a store in. */
const open = async () => {
  const app = createApp();
  const world = `http://localhost/world/paying-${++worlds}`;
  const send = async (path: string, body?: object, headers = {}) => {
    const method = body ? 'POST' : 'GET';
    const response = await app.request(`${world}${path}`, { method, headers, body: body && JSON.stringify(body) });
    return { status: response.status, ...(await response.json()) };
  };
  const { access_token } = await send('/sandbox/stores/rosa.sarisari/session', {});
  // By default, the owner has to approve large payments. These tests turn that off, because other tests cover it.
  const body = JSON.stringify({ verifyPaymentsFrom: 0 });
  await app.request(`${world}/sandbox/stores/rosa.sarisari`, { method: 'PATCH', body });
  const authorization = `Bearer ${access_token}`;
  const pay = (change: object, service = servicePaths.OUTBOUND_PAY_API_BASE_URL) => {
    const body = {
      entity_id: '201',
      payment_type: 'TOKARA',
      amount: 100,
      store_id: '70011',
      payment_id: 'a',
      ...change,
    };
    return send(`${service}create_payment`, body, { authorization });
  };
  const look = (id: string) =>
    send(`${servicePaths.OUTBOUND_PAY_API_BASE_URL}get_payment_details?payment_id=${id}`, undefined, { authorization });
  const balance = async () => {
    const { coins, credit } = (await send('/sandbox/stores/rosa.sarisari')) as unknown as Store;
    return [coins, credit?.used];
  };
  return { send, pay, look, balance, authorization };
};

const credit = { payment_type: 'LEDRA', credit_service_key: 'QR_Merchants', credit_service_option_id: 4 };

test.each([
  ['an unknown supplier', { entity_id: '999' }],
  ['more coins than there are', { amount: 3250.76 }],
  ['more credit than is left', { ...credit, amount: 12_000 }],
  ['a credit line for something else', { ...credit, credit_service_key: 'eservices' }],
  ['another sum than the code names', { raw_string: '20100002', amount: 1000 }],
  ["another supplier's code", { raw_string: '20200002' }],
  ['a code that is paid', { entity_id: '202', raw_string: '20200003', amount: 480 }],
  ["another store's account", { store_id: '70012' }],
  ['nothing', { amount: 0 }],
])('a payment for %s is refused, and nothing moves', async (_, change) => {
  const { pay, look, balance } = await open();
  expect(await pay(change)).toMatchObject({ status: 400, code: 'NOT_PAID' });
  expect((await look('a')).data).toBeNull();
  expect(await balance()).toEqual([3250.75, 4180.5]);
});

test.each([
  ['is made once, by its name', {}, 'SUCCESS', [3150.75, 4180.5]],
  ['can take credit, with its fee', credit, 'SUCCESS', [3250.75, 4282.5]],
  ['that fails later gives all back', { entity_id: '203' }, 'FAILED', [3250.75, 4180.5]],
  ['may take its time', { entity_id: '204' }, 'PENDING', [3150.75, 4180.5]],
])('a payment %s', async (_, change, status, balance) => {
  const shop = await open();
  const first = await shop.pay(change);
  expect((await shop.pay(change)).data).toEqual(first.data);
  expect((await shop.look(first.data.payment_id)).data).toMatchObject({ status, amount: 100 });
  expect(await shop.balance()).toEqual(balance);
});

test('the history of coins shows the number of the receipt', async () => {
  const { send, pay, look, authorization } = await open();
  await pay({});
  const query = '{ get_lumo_tokara_history(page: 1, per_page: 1) { data { ui_details } } }';
  const { data } = await send('/graphql', { query }, { authorization });
  expect(data.get_lumo_tokara_history.data).toEqual([{ ui_details: (await look('a')).data.reference_number }]);
});

test('a digital product is bought once for each request id', async () => {
  const { send, balance, authorization } = await open();
  const buy = (id: string, sku = 'D1-50') =>
    send(
      `${servicePaths.DIGITAL_PRODUCTS_API_BASE_URL}transactions/`,
      { storeId: '70011', product: 'coupons', payload: { sku } },
      { authorization, 'client-request-id': id },
    );
  const first = await buy('x');
  expect(first.data.coupon.code).toBeTruthy();
  expect((await buy('x')).data).toEqual(first.data);
  expect((await buy('y', 'none')).code).toBe('NOT_PAID');
  expect(await balance()).toEqual([3200.75, 4180.5]);
});
