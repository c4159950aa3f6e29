import type { Page } from '@playwright/test';
import { fillCart } from './support/fillCart';
import type { Sandbox } from './support/sandbox';
import { startSignedIn } from './support/startSignedIn';
import { expect, test } from './support/test';

const openMethods = async (page: Page, sandbox: Sandbox) => {
  await startSignedIn(page, sandbox);
  await page.getByText('Mag-top up').first().tap();
  await page.getByTestId('onboarding-brivo-wallet-open-brivo-wallet').tap();
};

/** The page of GCash for ₱1,000, from the home's own button on. */
const openPage = async (page: Page, sandbox: Sandbox) => {
  await openMethods(page, sandbox);
  return openForm(page);
};

const openForm = async (page: Page) => {
  await page.getByTestId('wallet-gcash-submenu').tap();
  await page.getByTestId('topup-inputfield').tap();
  await page.getByTestId('topup-amount-1000').tap();
  await expect(page.getByTestId('topup-totalamount').last()).toHaveText('₱ 1,015.00');
  await page.getByTestId('topup-confirmbutton').last().tap();
  return page.frameLocator('iframe');
};

test('a top-up by GCash is paid on its page, and comes to the wallet once', async ({ page, sandbox }) => {
  const { coins } = await sandbox.store();
  const wallet = await openPage(page, sandbox);
  await wallet.getByText(/Bayaran ang/).tap();
  await wallet.getByText('Bumalik sa tindahan').tap();
  await expect(page.getByText('Nakapag-top up ka na!')).toBeVisible();
  await expect(page.getByText('₱4,250.75.')).toBeVisible();
  expect((await sandbox.store()).coins).toBe(coins + 1000);
  await page.getByTestId('xendit-topupsuccessful-backtowallet').tap();
  await expect(page.getByText('Nakapag-top up ka na!')).toBeHidden();
});

test('a page that was left asks whether it was paid: nobody pays twice, or for nothing', async ({ page, sandbox }) => {
  const { coins } = await sandbox.store();
  const first = await openPage(page, sandbox);
  await expect(first.getByText(/Bayaran ang/)).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Hindi natuloy ang top-up')).toBeVisible();
  expect((await sandbox.store()).coins).toBe(coins);

  await page.getByTestId('bank-states-primary').tap();
  const wallet = await openForm(page);
  await expect(wallet.getByText(/Bayaran ang/)).toBeVisible();
  const [topUp] = await sandbox.topUps();
  await sandbox.update('topUps', topUp?.id ?? '', { status: 'COMPLETED_SUCCESS' });
  await page.goBack();
  await expect(page.getByText('Nakapag-top up ka na!')).toBeVisible();
});

test('a top-up whose end nobody tells is still being processed', async ({ page, sandbox }) => {
  const wallet = await openPage(page, sandbox);
  await sandbox.trouble('v1/payment_left', 'serverError');
  await sandbox.trouble('v1/get_pimora_request_status', 'answerLost');
  await expect(wallet.getByText(/Bayaran ang/)).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Pinoproseso ang top-up')).toBeVisible();
});

test('a request whose answer was lost is sent again as it was', async ({ page, sandbox }) => {
  await sandbox.trouble('top-up-requests', 'answerLost');
  await openPage(page, sandbox);
  await expect(page.getByText(/Hindi namin alam/)).toBeVisible();
  await expect(async () => {
    await page.getByTestId('topup-confirmbutton').first().tap({ timeout: 1000 });
    await expect(page.frameLocator('iframe').getByText(/Bayaran ang/)).toBeVisible({ timeout: 2000 });
  }).toPass();
  const sent = await sandbox.requests('top-up-requests');
  expect(new Set(sent.map(({ fields }) => fields.c_order_id)).size).toBe(1);
});

test('a rider is asked for once, then for another sum, then not to come', async ({ page, sandbox }) => {
  const pending = async () =>
    (await sandbox.topUps())
      .filter(({ by, status }) => by === 'rider' && status === 'PENDING')
      .map(({ amount }) => amount);
  await openMethods(page, sandbox);
  const openDates = async (day: string) => {
    await page.getByTestId('wallet-cash-sa-rider-submenu').tap();
    await page.getByTestId('topup-requestbutton').tap();
    await page.getByTestId(`shipper-bottomsheet-${day}`).tap();
    await page.getByTestId('shipper-bottomsheet-confirmbutton').tap();
  };
  const askFor = async (amount: number, prefix: string) => {
    await page.getByTestId(`${prefix}-inputfield`).tap();
    await page.getByTestId(`${prefix}-amount-${amount}`).tap();
    await page.getByTestId(`${prefix}-submitbutton`).last().tap();
    await expect(page.getByText('Iabot ang cash sa rider pagdating niya.')).toBeVisible();
  };
  const before = await pending();
  await openDates('typebdate1');
  await sandbox.trouble('top-up-requests', 'slow');
  await askFor(500, 'shipper-typeb');
  await expect(page.getByTestId('shipper-typebsuccess-totalamount')).toHaveText('₱ 520.00');
  expect(await pending()).toEqual([500, ...before]);

  await page.getByTestId('shipper-typebsuccess-okbutton').tap();
  await openDates('typebdate1');
  await page.getByTestId('show-recent-topup-modal-primary-button').tap();
  await askFor(3000, 'shipper-typeb');
  expect(await pending()).toEqual([3000, ...before]);

  await page.getByTestId('shipper-typebsuccess-okbutton').tap();
  await openDates('typebdate1');
  await page.getByTestId('show-recent-topup-modal-secondary-button').tap();
  await page.getByTestId('show-cancel-topup-modal-primary-button').tap();
  await expect(page.getByText('Kanselado na ang top-up')).toBeVisible();
  expect(await pending()).toEqual(before);
});

test('whoever lacks coins for an order tops up, and goes on to pay it', async ({ page, sandbox }) => {
  await sandbox.changeStore('rosa.sarisari', { coins: 0 });
  await startSignedIn(page, sandbox);
  await fillCart(page, sandbox, { '1101000': 60 });
  const order = encodeURIComponent(JSON.stringify({ merchantId: '1', merchantName: 'Storeline Direct' }));
  await page.goto(`/?open=OrderConfirm&with=${order}`);
  await page.getByTestId('confirm-order-btn').tap();
  await page.getByTestId('delivery-date-1').tap();
  await page.getByTestId('confirm-delivery-date-btn').tap();
  await page.getByTestId('payment-option-3').tap();
  await page.getByTestId('payment-details-pay-btn').tap();
  await page.getByRole('button', { name: 'Mag-top up' }).tap();
  await page.getByTestId('onboarding-brivo-wallet-open-brivo-wallet').tap();
  await page.getByRole('button', { name: 'Mag-top up', exact: true }).last().tap();
  const wallet = await openForm(page);
  await wallet.getByText(/Bayaran ang/).tap();
  await wallet.getByText('Bumalik sa tindahan').tap();
  await page.getByTestId('xendit-topupsuccessful-backtowallet').tap();
  await expect(page.getByText('Nakapag-top up ka na!')).toBeHidden();
  await page.getByRole('button', { name: 'Bumalik' }).last().tap();
  await page.getByTestId('payment-option-3').tap();
  await page.getByTestId('payment-details-pay-btn').tap();
  await expect(page.getByTestId('enter-amount-proceed-btn').last()).toBeVisible();
});
