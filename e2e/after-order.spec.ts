import type { Page } from '@playwright/test';
import { fillCart } from './support/fillCart';
import type { Sandbox } from './support/sandbox';
import { startSignedIn } from './support/startSignedIn';
import { expect, test } from './support/test';

const placeOrder = async (page: Page, sandbox: Sandbox) => {
  await startSignedIn(page, sandbox);
  await fillCart(page, sandbox, { '1101000': 60 });
  const order = encodeURIComponent(JSON.stringify({ merchantId: '1', merchantName: 'Storeline Direct' }));
  await page.goto(`/?open=OrderConfirm&with=${order}`);
  await page.getByTestId('confirm-order-btn').tap();
  await page.getByTestId('delivery-date-1').tap();
  await page.getByTestId('confirm-delivery-date-btn').tap();
  await page.getByTestId('payment-option-1').tap();
  await page.getByTestId('payment-details-pay-btn').tap();
  await page.getByTestId('order-payment-confirm-btn').tap();
};

test('a rider is asked for a top-up once, though the answer to the first request is lost', async ({
  page,
  sandbox,
}) => {
  await placeOrder(page, sandbox);
  await sandbox.trouble('top-up-requests', 'answerLost');
  await page.getByTestId('order-success-top-up-amount').fill('500');
  await page.getByTestId('order-success-top-up-submit-btn').tap();
  await expect(page.getByText('Hindi pa sigurado ang request mo')).toBeVisible();
  await page.waitForTimeout(1000);
  await page.getByText('Subukan ulit', { exact: true }).tap();
  await expect(page.getByText('Natanggap ang request mo')).toBeVisible();
  const names = (await sandbox.requests('top-up-requests')).map(({ fields }) => fields.c_order_id);
  expect(names).toHaveLength(2);
  expect(new Set(names).size).toBe(1);
});

test('a reserved date is preselected at the checkout, and its end is told once', async ({ page, sandbox }) => {
  await sandbox.change({ flags: { is_reservation_model_enabled: true } });
  await startSignedIn(page, sandbox);
  await expect(page.getByTestId('home-merchant-1')).toBeVisible();
  await fillCart(page, sandbox, { '1101000': 60 });
  await page.goto('/?open=ProductShelfUI&with={"merchantId":"1"}');
  await page.getByTestId('reserve-date-3').tap();
  await page.getByTestId('reserve-date-btn').tap();
  await page.goto('/?open=OrderHome');
  await page.getByTestId('checkout-1').tap();
  await page.getByTestId('confirm-order-btn').tap();
  await expect(page.getByTestId('delivery-date-2')).toBeChecked();

  await page.evaluate(() => {
    const key = 'storeline:root.myCart';
    const cart = JSON.parse(sessionStorage.getItem(key)!.slice(1));
    cart.reservedDeliveryDates.endTime = String(Date.now());
    sessionStorage.setItem(key, `s${JSON.stringify(cart)}`);
  });
  await page.goto('/?open=OrderHome');
  await page.getByText('Mamaya na lang').tap();
  await expect(page.getByText('Natapos na ang reserba mo')).toBeHidden();
  await expect(page.getByText('Nakareserbang delivery')).toBeHidden();
});
