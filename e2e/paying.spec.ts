import type { Page } from '@playwright/test';
import { fillCart } from './support/fillCart';
import type { Sandbox } from './support/sandbox';
import { startSignedIn } from './support/startSignedIn';
import { expect, test } from './support/test';

const supplierOrder = encodeURIComponent(JSON.stringify({ merchantId: '1', merchantName: 'Storeline Direct' }));

/** An order of ₱690, for which its owner chooses how to pay. */
const openPayment = async (page: Page, sandbox: Sandbox) => {
  await startSignedIn(page, sandbox);
  await fillCart(page, sandbox, { '1101000': 60 });
  await page.goto(`/?open=OrderConfirm&with=${supplierOrder}`);
  await page.getByTestId('confirm-order-btn').tap();
  await page.getByTestId('delivery-date-1').tap();
  await page.getByTestId('confirm-delivery-date-btn').tap();
};

const choose = async (page: Page, option: number) => {
  await page.getByTestId(`payment-option-${option}`).tap();
  await page.getByTestId('payment-details-pay-btn').tap();
};

test('what was chosen before does not decide how an order is paid', async ({ page, sandbox }) => {
  await openPayment(page, sandbox);
  await choose(page, 3);
  for (const digit of '500') await page.getByTestId(`enter-amount-${digit}`).tap();
  await page.getByTestId('enter-amount-proceed-btn').last().tap();
  await expect(page.getByText('₱500.00')).toBeVisible();
  await page.goBack();
  await page.goBack();
  await choose(page, 1);
  await expect(page.getByTestId('order-payment-confirm-btn')).toBeVisible();
  await expect(page.getByText('₱500.00')).toBeHidden();
});
