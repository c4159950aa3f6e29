import { servicePaths } from '@/contract/services';
import { TOPUP_CATEGORIES, TOPUP_RECHARGE_TYPE } from '@/contract/topUps';
import { openStore } from './openStore';

const gcash = TOPUP_CATEGORIES.EWALLETS * 10 + 1;

const open = async () => {
  const { post, get, ...store } = await openStore();
  const usual = {
    ...{ c_order_id: 'a', store_username: 'rosa.sarisari', amount: 1000, processing_fee: 15 },
    ...{ recharge_type_id: TOPUP_RECHARGE_TYPE.GCASH_TOPUP, provider_source_id: gcash, provider_id: gcash },
  };
  return {
    ...store,
    get,
    ask: (change: object = {}) => post(`${servicePaths.WALLETS_API_BASE_URL}top-up-requests`, { ...usual, ...change }),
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

test('a top-up is paid once on its page, whatever is asked at its ends', async () => {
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
