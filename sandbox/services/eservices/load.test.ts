import { servicePaths } from '@/contract/paths/services';
import { openStore } from '../../openStore';

const path = servicePaths.TELCO_API_BASE_URL;

/** Opens a store that can sell load. */
const open = async () => {
  const { accountId, post, get, ...store } = await openStore();
  const usual = {
    order_id: 'a',
    account_id: accountId,
    provider: 'HUNI',
    sku_id: 100,
    phone_number: '09171234567',
    amount: 50,
    payment_mode: 'PMORA',
  };
  return {
    ...store,
    sell: (change: object = {}) => post(`${path}load`, { ...usual, ...change }),
    look: async (id: string) => (await get(`${path}orders/status?order_id=${id}`)).data,
  };
};

test.each([
  ['a short number', { phone_number: '0917123456' }, 400],
  ['a product of another network', { sku_id: 200 }, 400],
  ['another price', { amount: 5 }, 400],
  ['a network that is down', { provider: 'HINTO', sku_id: 800 }, 403],
  ['a coupon that nobody has applied', { coupon_code: 'LOAD10', coupon_session_id: 'x' }, 400],
  ['another store', { account_id: '1' }, 403],
])('load for %s is refused, and costs nothing', async (_, change, code) => {
  const shop = await open();
  expect(await shop.sell(change)).toMatchObject({ status: 400, code: 'NOT_PAID', error: { error: { code } } });
  expect(await shop.look('a')).toBeNull();
  expect(await shop.paid()).toBe(0);
});

test('load is sold once for each order id, and some coins come back', async () => {
  const shop = await open();
  expect((await shop.sell()).data).toMatchObject({ transaction_status: 'SUCCESSFUL', client_order_id: 'a' });
  await shop.sell();
  expect(await shop.paid()).toBe(48.5);
  expect((await shop.sell({ phone_number: '09170000000' })).error.error.code).toBe(402);
  expect(await shop.paid()).toBe(48.5);
});

test('a slow load arrives as the clock moves; one that fails is paid back', async () => {
  const shop = await open();
  const slow = { provider: 'BAGAL', sku_id: 700 };
  await shop.sell(slow);
  await shop.sell({ ...slow, order_id: 'b' });
  expect(await shop.paid()).toBe(100);
  await shop.steer('servicePayments/b', { status: 'FAILED' }, 'PATCH');
  expect(await shop.paid()).toBe(50);
  await shop.steer('clock', { forward: 120_000 });
  expect(await shop.look('a')).toMatchObject({ transaction_status: 'SUCCESSFUL' });
  expect(await shop.look('b')).toMatchObject({ transaction_status: 'FAILED' });
});
