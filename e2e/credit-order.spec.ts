import type { Page } from '@playwright/test';
import { fillCart } from './support/fillCart';
import type { Sandbox } from './support/sandbox';
import { startSignedIn } from './support/startSignedIn';
import { expect, test } from './support/test';

const supplier = encodeURIComponent(JSON.stringify({ merchantId: '1', merchantName: 'Storeline Direct' }));

/** An order of ₱1,035 at the choice of how to pay it. */
const openPayment = async (page: Page, sandbox: Sandbox, username?: string) => {
  await startSignedIn(page, sandbox, username);
  await fillCart(page, sandbox, { '1101000': 90 });
  await page.goto(`/?open=OrderConfirm&with=${supplier}`);
  await page.getByTestId('confirm-order-btn').tap();
  await page.getByTestId('delivery-date-1').tap();
  await page.getByTestId('confirm-delivery-date-btn').tap();
};

test('an order in four parts is placed once, though its button is tapped twice and the answer is lost', async ({
  page,
  sandbox,
}) => {
  await openPayment(page, sandbox);
  await page.getByTestId('payment-option-5').tap();
  await page.getByTestId('payment-details-pay-btn').tap();
  const parts = page.getByTestId('installment-schedule').getByText(/^₱/);
  await expect(parts).toHaveText(['₱266.51', '₱266.51', '₱266.51', '₱266.52']);
  await page.getByTestId('use-installment-btn').tap();

  await sandbox.trouble('orderCreate', 'answerLost');
  await page.getByTestId('order-payment-confirm-btn').evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  await expect(page.getByTestId('order-success-track-btn')).toBeVisible();

  const orders = await sandbox.orders();
  expect(orders.filter(({ parcels }) => parcels[0]?.payment.method === 'ledra')).toHaveLength(1);
  expect((await sandbox.store()).credit?.used).toBe(5246.55);
  // What it costs is told where the store's credit is.
  await page.goto('/?open=MyLedraDashBoard');
  await expect(page.getByTestId('ledra-dashboard-vudarur-bar')).toContainText('₱9,753.45');
  await expect(page.getByText('-₱1,066.05')).toBeVisible();
  const processed = page.getByTestId('ledra-dashboard-outstanding-bills-body').filter({ hasText: 'Pinoproseso' });
  await expect(processed).toContainText('₱1,066.05');
});

test('a store that has to pay its bills first reads so where it would pay with credit', async ({ page, sandbox }) => {
  await openPayment(page, sandbox, 'ador.utang');
  await expect(page.getByTestId('payment-option-2')).toContainText('Bayaran muna');
  await expect(page.getByTestId('payment-option-2')).toHaveAttribute('aria-disabled', 'true');
  await expect(page.getByTestId('payment-option-5')).toBeHidden();
});

test('store credit opens once its terms are read and accepted', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await page.goto('/?open=LoanCenter');
  const line = page.getByTestId('loan-card-1');
  await line.getByText('Buksan').tap();
  await page.getByTestId('onboarding-ledra-enabled-activate-ledra').tap();
  await page.getByTestId('terms-q2lf').tap();
  await expect(page.frameLocator('iframe').getByText('Mga tuntunin ng nagpapautang')).toBeVisible();
  await page.getByTestId('ledra-user-agreement-go-back-to-agree').tap();
  await page.getByTestId('agree-and-continue').tap();
  await expect(page.getByTestId('ledra-dashboard-vudarur-bar')).toBeVisible();

  await page.goto('/?open=LoanCenter');
  await expect(line.getByText('Gamitin')).toBeVisible();
});
