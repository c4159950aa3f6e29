import { servicePaths } from '@/contract/paths/services';
import { openStore } from '../../openStore';

const path = servicePaths.REMITTANCE_API_BASE_URL;
const people = {
  sender_name: 'Ana Cruz',
  sender_mobile_number: '9180000000',
  receiver_name: 'Ben Cruz',
  receiver_mobile_number: '9190000000',
};

/** Opens a store where customers can send money and collect it. */
const open = async () => {
  const { post, ...store } = await openStore();
  const sent = { ...people, partner_id: 1, amount: 1000, processing_fee: 15, payment_mode: 'tokara', c_order_id: 'a' };
  const fetched = { ...people, partner_id: 1, amount: 1500, partner_ref_id: 'cxk-1001-2027 ', c_order_id: 'b' };
  return {
    ...store,
    send: (change: object = {}) => post(`${path}send`, { ...sent, ...change }),
    payOut: (change: object = {}) => post(`${path}receive`, { ...fetched, ...change }),
  };
};

test.each([
  ['another fee than the service’s own', { processing_fee: 1 }],
  ['less than the partner sends', { amount: 50, processing_fee: 15 }],
  ['a field left empty', { receiver_name: '' }],
  ['a partner that is closed', { partner_id: 3 }],
  ['a partner who wants pictures', { partner_id: 2 }],
  ['more than the coins', { amount: 4000, processing_fee: 60 }],
])('money isn’t sent with %s, and nothing is taken', async (_, change) => {
  const shop = await open();
  expect(await shop.send(change)).toMatchObject({ status: 400, code: 'NOT_PAID' });
  expect(await shop.paid()).toBe(0);
});

test('money is sent once for each reference, with both fees', async () => {
  const shop = await open();
  expect((await shop.send()).data.order_id).toMatch(/^\d{6}$/);
  await shop.send({ amount: 500 });
  expect(await shop.paid()).toBe(1016);
});

test('money is sent by store credit, too', async () => {
  const shop = await open();
  expect(await shop.send({ payment_mode: 'velora' })).toMatchObject({ success: true });
  expect(await shop.paid()).toBe(0);
});

test('waiting money is paid out once, only by its own partner and with the right code', async () => {
  const shop = await open();
  for (const change of [{ partner_ref_id: 'CXK' }, { amount: 2000 }, { partner_ref_id: 'SLG-2001-2027' }]) {
    expect(await shop.payOut({ ...change, c_order_id: 'c' })).toMatchObject({ code: 'NOT_PAID' });
  }
  await shop.payOut();
  await shop.payOut();
  expect(await shop.payOut({ c_order_id: 'd' })).toMatchObject({ code: 'NOT_PAID' });
  expect(await shop.paid()).toBe(-1500);
});
