import type { Page } from '@playwright/test';
import { openScreen } from '../support/openScreen';
import type { Sandbox } from '../support/sandbox';
import { rememberSignIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

/** Opens a delivered order. */
const openDelivered = async (page: Page, sandbox: Sandbox) => {
  await rememberSignIn(page, sandbox);
  const order = (await sandbox.orders()).find(({ parcels }) => parcels[0]?.status === 'DELIVERED');
  await openScreen(page, 'AccountOrderDetails', { orderUuid: order!.id });
  return order!.parcels[0]!;
};

/**
 * Goes from the instructions to the goods of the order, and chooses how many units of the first product to send back.
 */
const choose = async (page: Page, units: string) => {
  await page.getByTestId('start-return-btn').tap();
  await changeTo(page, units);
};

const changeTo = async (page: Page, units: string) => {
  const quantity = page.getByRole('textbox').first();
  await quantity.fill(units);
  await quantity.blur();
};

test('delivered goods go back at the price that was paid, with one request', async ({ page, sandbox }) => {
  const [item] = (await openDelivered(page, sandbox)).items;
  const banner = page.getByTestId('return-banner');
  await expect(banner).toContainText('11 araw na lang');
  await banner.tap();
  await page.getByTestId('start-return-btn').tap();
  const confirm = page.getByTestId('confirm-return-btn');
  const quantity = page.getByRole('textbox').first();
  await quantity.fill('2');
  await quantity.blur();
  await sandbox.trouble('requests', 'serverError');
  await confirm.tap();
  await expect(page.getByText('Hindi nakumpirma ang request mo')).toBeVisible();
  await expect(quantity).toHaveValue('2');
  await confirm.tap();
  await expect(page.getByText('Natanggap na namin ang request mo')).toBeVisible();
  const refund = ((Number(item!.amount!.value) / item!.quantity!) * 2).toFixed(2);
  await expect(page.getByText(`₱${refund}`)).toBeVisible();

  // The back button doesn't lead to the list of goods again.
  await page.goBack();
  await banner.tap();
  await expect(page.getByText('Pinoproseso na namin ang return request mo')).toBeVisible();
  await page.getByTestId('return-orders-btn').tap();
  await expect(page.getByText(/^Order \d+/).first()).toBeVisible();
});

/** Delays the app's requests to send goods back. Returns a function that lets them go on. */
const holdRequests = async (page: Page) => {
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(/\/requests$/, async (route) => {
    await isReleased;
    await route.continue();
  });
  return release;
};

test('a request that arrives after its list was left is not sent again', async ({ page, sandbox }) => {
  await openDelivered(page, sandbox);
  await page.getByTestId('return-banner').tap();
  await choose(page, '1');
  const answer = await holdRequests(page);
  await page.getByTestId('confirm-return-btn').tap();
  await page.goBack();
  answer();
  await expect(page.getByText('Natanggap na namin ang request mo')).toBeVisible();
  await page.getByTestId('start-return-btn').tap();
  await expect(page.getByText('Pinoproseso na namin ang return request mo')).toBeVisible();
});

test('a list that is opened again while its request is being sent sends no second one', async ({ page, sandbox }) => {
  await openDelivered(page, sandbox);
  await page.getByTestId('return-banner').tap();
  await choose(page, '1');
  const answer = await holdRequests(page);
  const confirm = page.getByTestId('confirm-return-btn');
  await confirm.tap();
  await page.goBack();
  await choose(page, '2');
  await confirm.tap();
  answer();
  await expect(page.getByText('( 1 item )')).toBeVisible();
  expect(await sandbox.requests('requests')).toHaveLength(1);
});

test('the request that the service has noted is shown, though the first answer was lost', async ({ page, sandbox }) => {
  await openDelivered(page, sandbox);
  await page.getByTestId('return-banner').tap();
  await choose(page, '1');
  await sandbox.trouble('requests', 'answerLost');
  const confirm = page.getByTestId('confirm-return-btn');
  await confirm.tap();
  await expect(page.getByText('Hindi nakumpirma ang request mo')).toBeVisible();
  await changeTo(page, '2');
  await confirm.tap();
  await expect(page.getByText('( 1 item )')).toBeVisible();
});
