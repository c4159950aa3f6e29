import type { Locator } from '@playwright/test';
import { fillCart } from './support/fillCart';
import { startSignedIn } from './support/startSignedIn';
import { expect, test } from './support/test';

const supplierOrder = encodeURIComponent(JSON.stringify({ merchantId: '1', merchantName: 'Storeline Direct' }));

test('dates that could not be fetched come with the next try, and the chosen one goes on to the payment', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  await fillCart(page, sandbox, { '1101000': 60 });
  await page.goto(`/?open=OrderConfirm&with=${supplierOrder}`);
  await sandbox.trouble('getDeliveryDate', 'serverError');
  await page.getByTestId('confirm-order-btn').tap();
  await page.getByTestId('network-error-retry-btn').tap();
  await page.getByTestId('confirm-delivery-date-btn').tap();
  await expect(page.getByText(/Choose a delivery date first|Pumili muna ng petsa/)).toBeVisible();
  await page.getByTestId('delivery-date-1').tap();
  await expect(page.getByTestId('delivery-date-1')).toBeChecked();
  await page.getByTestId('confirm-delivery-date-btn').tap();
  await page.getByTestId('payment-option-1').tap();
  await page.getByTestId('payment-details-pay-btn').tap();
  await expect(page.getByTestId('order-payment-confirm-btn')).toBeVisible();
});

test('a store whose tier could not be read at the start is not told to complete its details', async ({
  page,
  sandbox,
}) => {
  await sandbox.trouble('store_get_tier', 'serverError', { times: 9 });
  await startSignedIn(page, sandbox);
  await fillCart(page, sandbox, { '1101000': 60 });
  const refused = page.waitForResponse((answer) => answer.request().postData()?.includes('store_get_tier') ?? false);
  await page.goto(`/?open=OrderConfirm&with=${supplierOrder}`);
  await refused;
  await page.getByTestId('confirm-order-btn').tap();
  await expect(page.getByText(/Subukan ulit|Please try again/)).toBeVisible();
  await sandbox.endTrouble();
  await page.getByTestId('confirm-order-btn').tap();
  await expect(page.getByTestId('delivery-date-1')).toBeVisible();
});

test('two suppliers get one order, each for its own day, and coins are taken once', async ({ page, sandbox }) => {
  // From 7 to 9 in the morning there is a deal on this milk.
  const today = Math.floor((Date.now() + 8 * 3_600_000) / 86_400_000);
  await sandbox.update('promotions', `51${today}`, { display_end_time: '2020-01-01 00:00:00' });
  await startSignedIn(page, sandbox);
  const entries = await fillCart(page, sandbox, { '1101000': 60, '2107001': 1 });
  const choices = {
    '1': { day: 1, payment_option_id: 1, points_to_use: 0, deliveryFee: 49 },
    '2': { day: 4, payment_option_id: 3, points_to_use: 2033.74, deliveryFee: 0 },
  };
  const orderPayload = await page.evaluate(
    ([chosen, lines]) =>
      Object.entries(chosen).map(([merchant_id, { day, ...payment }]) => {
        const productList = lines.filter((entry) => entry.merchant_id === merchant_id);
        const date = new Date(Date.now() + day * 86_400_000);
        const [month, ofMonth, year] = date.toString().split(' ').slice(1);
        return {
          ...{ merchant_id, productList, ...payment, isSelected: true, credits_to_use: 0 },
          amount: productList.reduce((sum, { amount }) => sum + amount, 0),
          deliveryDates: [{ date: `${month} ${ofMonth}, ${year}`, selected: true }],
          appliedTOCCRPVouchers: [],
          // As the service writes it
          deliverOn: date.toLocaleDateString('sv'),
        };
      }),
    [choices, entries] as const,
  );
  const before = { coins: (await sandbox.store()).coins, orders: (await sandbox.orders()).length };
  await page.goto(`/?open=OrderConfirm&with=${encodeURIComponent(JSON.stringify({ orderPayload }))}`);
  await expect(page.getByText('₱2,772.74').last()).toBeVisible();
  await page.getByTestId('confirm-order-btn').dblclick();
  await expect(page.getByTestId('confirm-order-btn')).toBeHidden({ timeout: 20_000 });
  await expect.poll(async () => (await sandbox.orders()).length).toBe(before.orders + 1);
  const [order] = await sandbox.orders();
  expect(order?.parcels.map(({ requested_delivery_date }) => requested_delivery_date)).toEqual(
    orderPayload.map(({ deliverOn }) => deliverOn),
  );
  expect((await sandbox.store()).coins).toBeCloseTo(before.coins - 2033.74, 2);
});

test('an owner who turns tomorrow down for its price gets the other dates', async ({ page, sandbox }) => {
  await sandbox.change({ flags: { is_next_day_delivery_enabled: true } });
  // Nine in the morning: tomorrow is offered until the afternoon.
  const today = new Date().toLocaleDateString('sv', { timeZone: 'Asia/Manila' });
  await page.clock.install({ time: `${today}T09:00:00+08:00` });
  await startSignedIn(page, sandbox);
  await fillCart(page, sandbox, { '1101000': 60 });
  await page.goto('/?open=OrderHome');
  await page.getByTestId('checkout-1').tap();
  await page.getByTestId('confirm-order-btn').tap();
  const dates = page.getByRole('radio', { name: /day/ }).filter({ visible: true });
  const tomorrow = dates.filter({ hasText: 'Bukas' });
  const payOn = async (date: Locator) => {
    await date.tap();
    await page.getByTestId('confirm-delivery-date-btn').tap();
    await page.getByTestId('payment-option-1').tap();
    await page.getByTestId('payment-details-pay-btn').tap();
    await page.getByTestId('order-payment-confirm-btn').tap();
  };
  await payOn(tomorrow);
  await page.getByTestId('order-payment-other-date-btn').tap();
  await expect(dates.first()).toBeVisible();
  await expect(tomorrow).toHaveCount(0);
  await payOn(dates.first());
  await expect(page.getByTestId('order-success-track-btn')).toBeVisible();
});
