import type { Page } from '@playwright/test';
import { fillCart } from '../support/fillCart';
import { choosePayment, confirmId, openWaysToPay, tryAgainId } from '../support/orderPayment';
import { pressKeys } from '../support/pressKeys';
import { pressTwice } from '../support/pressTwice';
import type { Sandbox } from '../support/sandbox';
import { enterNumber, enterSentCode } from '../support/signIn';
import { signOut } from '../support/signOut';
import { rememberSignIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

/**
 * Starts an order of ₱1,035, and opens the screen with the ways to pay. `day` is the row of the chosen day in the list
 * of delivery days.
 */
const openPayment = (page: Page, sandbox: Sandbox, username?: string, day = 1) =>
  openWaysToPay(page, sandbox, { '1101000': 90 }, { username, day });

test('an order in four parts is placed once, though its button is tapped twice and the answer is lost', async ({
  page,
  sandbox,
}) => {
  // The promotion takes ₱50 off the part that is paid with credit. The fee for an early delivery is paid in cash.
  await sandbox.update('promotions', '3b1f6c0a-52d7-4e0e-9c1d-0a7be4f0c501', { provider_source_id: '3' });
  await sandbox.change({ flags: { is_priority_fee_enabled: true } });
  await openPayment(page, sandbox, undefined, 0);
  await choosePayment(page, 5);
  const parts = page.getByTestId('installment-schedule').getByText(/^₱/);
  // ₱985 and the fee of 3% are ₱1,014.55.
  await expect(parts).toHaveText(['₱253.63', '₱253.63', '₱253.63', '₱253.66']);
  await page.getByTestId('use-installment-btn').tap();

  await sandbox.trouble('orderCreate', 'answerLost');
  await page.getByTestId('order-payment-confirm-btn').tap();
  await pressTwice(page.getByRole('button', { name: 'Ituloy ang order' }));
  await expect(page.getByTestId('order-success-track-btn')).toBeVisible();

  const orders = await sandbox.orders();
  expect(orders.filter(({ parcels }) => parcels[0]?.payment.method === 'ledra')).toHaveLength(1);
  expect((await sandbox.store()).credit?.used).toBe(5195.05);
  // The dashboard of store credit must show the price with the fee, too.
  await page.goto('/?open=MyLedraDashBoard');
  await expect(page.getByTestId('ledra-dashboard-vudarur-bar')).toContainText('₱9,804.95');
  await expect(page.getByText('-₱1,014.55')).toBeVisible();
  const processed = page.getByTestId('ledra-dashboard-outstanding-bills-body').filter({ hasText: 'Pinoproseso' });
  await expect(processed).toContainText('₱1,014.55');
  await page.goto('/?open=LoanCenter');
  await expect(page.getByTestId('loan-card-1')).toContainText('₱9,804.95');
  await page.goto('/?open=MyBills');
  await expect(page.getByText('₱1,014.55')).toBeVisible();
});

test('an order in parts with free delivery is placed directly from its plan', async ({ page, sandbox }) => {
  await openWaysToPay(page, sandbox, { '1101000': 140 });
  await choosePayment(page, 5);
  await page.getByTestId('use-installment-btn').tap();
  await expect(page.getByTestId('order-success-track-btn')).toBeVisible();
});

test('if an order on credit may have been placed, it is not shown as unsent when its fee cannot be loaded', async ({
  page,
  sandbox,
}) => {
  await openPayment(page, sandbox);
  await choosePayment(page, 5);
  await page.getByTestId('use-installment-btn').tap();
  await sandbox.trouble('orderCreate', 'answerLost');
  await sandbox.trouble('getOrders', 'serverError', { times: 2 });
  await page.getByTestId(confirmId).tap();
  const isNotKnown = page.getByText('Hindi pa sigurado ang order mo');
  await expect(isNotKnown).toBeVisible();
  await sandbox.trouble('v2/get-store-unified-details', 'serverError', { times: 2 });
  await page.getByTestId(tryAgainId).tap();
  await expect.poll(async () => (await sandbox.requests('getOrders')).length).toBe(2);
  await expect(isNotKnown).toBeVisible();
  await page.getByTestId(tryAgainId).tap();
  await expect(page.getByTestId('order-success-track-btn')).toBeVisible();
  expect(await sandbox.requests('orderCreate')).toHaveLength(1);
});

test('a purchase on credit has the same sum in the history, on the running bill and in the details of the bill', async ({
  page,
  sandbox,
}) => {
  await sandbox.changeStore('rosa.sarisari', { credit: { limit: 15_000, used: 0, overdue: 0 } });
  await openPayment(page, sandbox);
  await choosePayment(page, 4);
  await page.getByRole('button', { name: 'Magpatuloy' }).tap();
  await pressKeys(page, 'enter-amount-', '1000');
  await page.getByTestId('enter-amount-proceed-btn').last().tap();
  await page.getByTestId('order-payment-confirm-btn').tap();
  await expect(page.getByTestId('order-success-track-btn')).toBeVisible();

  // Credit pays ₱1,000 of the order. The fee for the credit is 2.99%.
  const sum = '₱1,029.90';
  await page.goto('/?open=MyLedraDashBoard');
  await expect(page.getByText(`-${sum}`)).toBeVisible();
  const running = page.getByTestId('ledra-dashboard-outstanding-bills-body');
  await expect(running).toContainText(sum);
  await running.tap();
  await expect(page.getByTestId('ledra-bill-due-amount').last()).toHaveText(sum);
  await page.getByText('Tingnan ang laman').tap();
  await expect(page.getByTestId('ledra-bill-breakdown-transaction')).toContainText(sum);
  await expect(page.getByTestId('ledra-bill-breakdown-total')).toContainText(sum);
});

test('if credit pays one of several suppliers, its fee is shown before and after the orders are placed', async ({
  page,
  sandbox,
}) => {
  const oliva = 'oliva.sabaysabay';
  await sandbox.changeStore(oliva, { credit: { limit: 15_000, used: 0, overdue: 0 }, creditLines: ['stock'] });
  await rememberSignIn(page, sandbox, oliva);
  await fillCart(page, sandbox, { '1101000': 90, '3128000': 8 });
  await page.goto('/?open=OrderHome');
  for (const supplier of ['1', '3']) await page.getByTestId(`tick-${supplier}-check-box`).tap();
  await page.getByTestId('payment-of-1').tap();
  const useCredit = page.getByTestId('order-payments-btn');
  await sandbox.trouble('v2/transaction/get-expected-billing-date-options', 'serverError', { times: 9 });
  await page.getByTestId('payment-option-4').tap();
  await useCredit.tap();
  await expect(page.getByText('Hindi makuha kung kailan ito babayaran. Subukan ulit.')).toBeVisible();
  await sandbox.endTrouble();
  // The app is back on the screen with the ways to pay.
  await page.getByTestId('payment-option-4').tap();
  await useCredit.tap();
  await page.getByRole('button', { name: 'Magpatuloy' }).last().tap();
  await pressKeys(page, 'enter-amount-', '1000');
  await page.getByTestId('enter-amount-proceed-btn').last().tap();
  await expect(page.getByTestId('payment-of-1')).toContainText(/₱1,000\.00.*₱84\.00/s);
  const checkout = page.getByTestId('cart-checkout-btn');
  const fee = page.getByText('May ₱29.90 pang fee');
  const credit = (await sandbox.store(oliva)).credit!;
  await sandbox.changeStore(oliva, { credit: { ...credit, used: 14_500 } });
  await checkout.tap();
  await expect(page.getByText('Sa cash mo babayaran ang order mo kay Storeline Direct.')).toBeVisible();
  await expect(fee).toBeHidden();
  await sandbox.changeStore(oliva, { credit });
  // When the owner comes back to the app, the app asks the service for the store's credit again.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(fee).toBeVisible();
  await page.getByTestId('confirm-order-btn').tap();
  await expect(page.getByText('₱1,029.90')).toBeVisible();
  expect((await sandbox.store(oliva)).credit?.used).toBe(1029.9);
});

test('a store that has to pay its bills first is told so where it would choose credit', async ({ page, sandbox }) => {
  await openPayment(page, sandbox, 'ador.utang');
  await expect(page.getByTestId('payment-option-2')).toContainText('Bayaran muna');
  await expect(page.getByTestId('payment-option-2')).toHaveAttribute('aria-disabled', 'true');
  await expect(page.getByTestId('payment-option-5')).toBeHidden();
});

test('store credit opens once its terms are read and accepted', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox);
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

  // Somebody else may sign in on this phone. So the owner has to accept the terms again after each sign-in.
  await signOut(page);
  await page.getByTestId('get-started-screen').waitFor();
  await enterNumber(page);
  await enterSentCode(page, sandbox);
  await expect(page.getByTestId('bottom-nav-bar-home')).toBeVisible();
  await page.goto('/?open=LoanCenter');
  await expect(line.getByText('Buksan')).toBeVisible();
});
