import type { Page } from '@playwright/test';
import type { Order } from '../../sandbox/world/orders/newOrder';
import { tapRepeatedly } from '../support/orderPayment';
import { rememberSignIn, startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const pesos = (amount: number) =>
  `₱${amount.toLocaleString('en', { minimumFractionDigits: 2, maximumFractionDigits: 2 })}`;

/** Cancels the order on the screen. After that, the app shows the history. */
const cancelOrder = async (page: Page) => {
  await page.getByTestId('order-details-cancel-order').tap();
  await page.getByTestId('order-details-cancel-modal-reason-0').tap();
  await page.getByTestId('order-details-cancel-modal-cancel-btn').tap();
  await expect(page.getByText('Nakansela na ang order mo.')).toBeVisible();
};

test('if a hasty owner cancels a parcel, its coins come back once, and the history shows it as cancelled', async ({
  page,
  sandbox,
}) => {
  const username = 'gina.ginto';
  await startSignedIn(page, sandbox, username);
  const [, parcel] = (await sandbox.orders(username))[0]!.parcels;
  const coins = (await sandbox.store(username)).coins + Number(parcel!.total);
  await page.getByTestId('bottom-nav-bar-account').tap();
  await page.getByText('Lahat ng history').tap();
  const order = page.getByRole('button', { name: /^Kanto Supply/ }).first();
  await expect(order).toContainText('Natanggap ang order');
  await order.tap();
  await page.getByTestId('order-details-cancel-order').tap();
  await page.getByTestId('order-details-cancel-modal-reason-0').tap();
  await sandbox.trouble('cancel_parcel', 'slow', { wait: 1000 });
  await tapRepeatedly(page, 'order-details-cancel-modal-cancel-btn');
  await expect(page.getByText('Nakansela na ang order mo.')).toHaveCount(1);
  await expect(order).toContainText('Kinansela');
  await expect(page.getByRole('button', { name: /^Storeline Direct/ }).first()).toContainText('Natanggap ang order');
  expect(await sandbox.requests('cancel_parcel')).toHaveLength(1);
  expect((await sandbox.store(username)).coins).toBeCloseTo(coins, 2);
  await page.goBack();
  await page.getByTestId('bottom-nav-bar-home').tap();
  await expect(page.getByText(pesos(coins)).last()).toBeVisible();
});

test('the history shows the orders that its filter asks for, and loads again after a failure', async ({
  page,
  sandbox,
}) => {
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=ActivitiesDashboard');
  await expect(page.getByRole('button', { name: /^Huni/ })).toBeVisible();
  // The home is open below this screen and can send the same request. So more than one request has to fail.
  await sandbox.trouble('GET activities', 'nullAnswer', { times: 9 });
  await page.getByRole('button', { name: 'Mga order ko' }).tap();
  await page.getByTestId('load-again-btn').waitFor();
  await sandbox.endTrouble();
  await page.getByTestId('load-again-btn').tap();
  const delivered = page.getByRole('button', { name: /Na-deliver na/ });
  await expect(delivered).toHaveCount(2);
  const choose = async (before: string, filter: string) => {
    await page.getByText(before, { exact: true }).first().tap();
    await page.getByRole('radio', { name: filter }).tap();
    await page.getByRole('button', { name: 'Ipakita' }).tap();
  };
  // The answer for the first filter comes after the answer for the second.
  await sandbox.trouble('GET activities', 'slow', { wait: 100_000 });
  await choose('Lahat ng order', 'Na-deliver na');
  await choose('Na-deliver na', 'Kinansela');
  const cancelled = page.getByRole('button', { name: /^Kanto Supply/ });
  await expect(cancelled).toBeVisible();
  const late = page.waitForResponse(/search_str=delivered/);
  await sandbox.endTrouble();
  await late;
  await expect(cancelled).toBeVisible();
  await expect(delivered).toHaveCount(0);
});

test('a payment opens from the history with its details, also after a failure', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=ActivitiesDashboard');
  await sandbox.trouble('GET activity', 'serverError');
  await page.getByRole('button', { name: /^Liwanag Electric/ }).tap();
  await page.getByTestId('load-again-btn').tap();
  await expect(page.getByText('₱1,240.00').last()).toBeVisible();
  await expect(page.getByText('Natuloy ang transaksyon.')).toBeVisible();
  // The service sends names such as "$provider_name" in place of values. The app must have replaced each name by its
  // value.
  await expect(page.getByText('$')).toHaveCount(0);
  await page.getByRole('button', { name: 'Tingnan ang resibo' }).tap();
  await expect(page.frameLocator('iframe').getByText('Liwanag Electric')).toBeVisible();
  await page.goBack();
  await page.getByRole('button', { name: 'Mag-report ng problema' }).tap();
  await expect(page.frameLocator('iframe').getByText(/^Tungkol sa \d+/)).toBeVisible();
  await page.goto('/?open=ActivitiesDashboard');
  await page
    .getByRole('button', { name: /^Ledra/ })
    .first()
    .tap();
  await page.getByText('Tingnan ang bills').tap();
  await expect(page.getByText('Mga bill na babayaran')).toBeVisible();
});

test('shortcuts that could not be loaded at the start load at the next try', async ({ page, sandbox }) => {
  await sandbox.trouble('GET categories', 'serverError', { times: 9 });
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=ActivitiesDashboard');
  const tryAgain = page.getByTestId('load-again-btn');
  await expect(tryAgain).toBeVisible();
  await sandbox.endTrouble();
  // At its start, the app also loads the shortcuts. If they are already on the screen, there is no button to try again.
  const shortcut = page.getByRole('button', { name: 'Mga order ko' });
  await expect(async () => {
    if (await tryAgain.isVisible()) await tryAgain.tap({ timeout: 1000 });
    await expect(shortcut).toBeVisible({ timeout: 5000 });
  }).toPass();
});

test('orders open from the account before the kinds of history have loaded, and lead back', async ({
  page,
  sandbox,
}) => {
  await sandbox.trouble('GET categories', 'serverError', { times: 9 });
  await startSignedIn(page, sandbox);
  const account = page.getByTestId('bottom-nav-bar-account');
  const orders = page.getByText('Mga order', { exact: true });
  await account.tap();
  await orders.tap();
  await expect(page.getByRole('tab', { name: 'Na-deliver' })).toBeVisible();
  await page.getByRole('button', { name: 'Bumalik' }).filter({ visible: true }).tap();
  await expect(orders).toBeVisible();
  await sandbox.endTrouble();
  await page.goto('/');
  await account.tap();
  await orders.tap();
  await expect(page.getByText('Lahat ng order')).toBeVisible();
  await page.goBack();
  await page.getByText('Kanselahin ang order ko').tap();
  await expect(page.getByText('Mga order ko', { exact: true })).toBeVisible();
});

test('a history that is opened before its kind is known gets its title later', async ({ page, sandbox }) => {
  await sandbox.trouble('GET categories', 'slow', { times: 9, wait: 100_000 });
  await rememberSignIn(page, sandbox);
  await page.goto('/?link=storeline://open/duridu_history');
  await expect(page.getByText('Activities', { exact: true })).toBeVisible();
  await sandbox.endTrouble();
  await expect(page.getByText('Mga serbisyo', { exact: true })).toBeVisible();
});

test('an order that is opened from the history leads back to it, though an order is open below', async ({
  page,
  sandbox,
}) => {
  await rememberSignIn(page, sandbox, 'gina.ginto');
  await page.goto('/?open=Orders');
  await page
    .getByRole('button', { name: /Kanto Supply/ })
    .first()
    .tap();
  await cancelOrder(page);
  await page
    .getByRole('button', { name: /^Kanto Supply/ })
    .first()
    .tap();
  await expect(page.getByText('Mga huling activity')).toBeHidden();
  await page.goBack();
  await expect(page.getByText('Mga huling activity')).toBeVisible();
});

test('the tax receipt of a delivery is saved once its supplier has written it', async ({ page, sandbox }) => {
  await sandbox.changeStore('rosa.sarisari', { name: 'Ador/Nena' });
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=ActivitiesDashboard');
  await page.getByRole('button', { name: 'Mga order ko' }).tap();
  const receipt = page.getByText('Kunin ang resibo').first();
  const download = page.waitForEvent('download');
  await receipt.tap();
  const name = (await download).suggestedFilename();
  expect(name).toMatch(/^BIR_RECEIPT_Ador_Nena_\d+\.pdf$/);
  await expect(page.getByText(`${name} downloaded!`)).toBeVisible();

  const [{ parcels }] = (await sandbox.orders()) as [Order];
  await sandbox.update('parcels', parcels[0]!.id, { updated_at: '2099-01-01 00:00:00' });
  await receipt.tap();
  await page.getByText('Makipag-ugnayan', { exact: true }).tap();
  await expect(page.getByText('Tutulungan ka namin.')).toBeVisible();
});
