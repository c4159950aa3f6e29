import { servicePaths } from '@/contract/paths/services';
import { openStore } from '../../openStore';

const { BILL_PAYMENTS_API_BASE_URL: bills, WALLETS_API_BASE_URL: wallets } = servicePaths;

/** Opens a store that can pay its customers' bills, and put money into their e-wallets. */
const open = async () => {
  const { accountId, post, ...store } = await openStore();
  const fields = { referenceNumber: '204011', amount: '500' };
  const bill = {
    client_id: 'a',
    account_id: accountId,
    biller_id: 7,
    fields,
    amount: 500,
    payment_mode: 'PMORA',
    pass_on_cost: 10,
    sms_fee: 1,
    comms_options: [{ comms_type: 'SMS', value: '9180000000' }],
  };
  const cash = {
    order_id: 'b',
    transaction_id: 'b',
    from_account_id: accountId,
    wallet_id: '1',
    to_account_id: '9180000000',
    amount: 500,
    payment_mode: 'PMORA',
  };
  return {
    ...store,
    pay: (change: object = {}) => post(`${bills}payments`, { ...bill, ...change }),
    validate: (referenceNumber: string) =>
      post(`${bills}payments/validate`, { account_id: accountId, biller_id: 3, referenceNumber, amount: '500' }),
    cashIn: (change: object = {}) => post(`${wallets}cash-in`, { ...cash, ...change }),
  };
};

test.each([
  ['no fee for the message', { sms_fee: 0 }],
  ['another sum than its form has', { amount: 5 }],
  ['a wrong account number', { fields: { referenceNumber: '12', amount: '500' } }],
  ['a biller that is down', { biller_id: 5 }],
  ['a bill that nobody has looked at', { biller_id: 3 }],
])('a bill is refused with %s, and costs nothing', async (_, change) => {
  const shop = await open();
  expect(await shop.pay(change)).toMatchObject({ status: 400, code: 'NOT_PAID' });
  expect(await shop.paid()).toBe(0);
});

test('a bill is paid once, with both fees', async () => {
  const shop = await open();
  expect((await shop.pay()).data).toMatchObject({ status: 'SUCCESSFUL', unique_identifier: '204011' });
  await shop.pay();
  expect(await shop.paid()).toBe(511);
  expect((await shop.get(`${bills}payments/status?client_id=a`)).data.status).toBe('SUCCESSFUL');
});

test('a bill can be paid only if its biller has checked it', async () => {
  const shop = await open();
  expect(await shop.validate('000111')).toMatchObject({ status: 'IC_ERROR' });
  const { validation_token } = (await shop.validate('204011')).data;
  const other = { referenceNumber: '204012', amount: '500' };
  expect((await shop.pay({ biller_id: 3, validation_token, fields: other })).code).toBe('NOT_PAID');
  expect((await shop.pay({ biller_id: 3, validation_token, client_id: 'next' })).data.status).toBe('SUCCESSFUL');
});

test.each([
  ['the store’s own number', { to_account_id: '9171234567' }],
  ['less than the wallet takes', { amount: 49 }],
])('a cash-in is refused for %s', async (_, change) => {
  const shop = await open();
  expect((await shop.cashIn(change)).error.error.code).toBe(400);
  expect(await shop.paid()).toBe(0);
});

test('a cash-in that fails is paid back', async () => {
  const shop = await open();
  expect((await shop.cashIn({ wallet_id: '3' })).data.status).toBe('PROCESSING');
  expect(await shop.paid()).toBe(500);
  await shop.steer('servicePayments/b', { status: 'FAILED' }, 'PATCH');
  expect(await shop.paid()).toBe(0);
});
