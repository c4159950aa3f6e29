import type { Page } from '@playwright/test';
import { sessionKeys } from '../../src/contract/settings';
import { openScreen } from '../support/openScreen';
import { chooseCoins, confirmId, openWaysToPay } from '../support/orderPayment';
import { startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const hour = 3_600_000;

const open = (page: Page, order: object) => openScreen(page, 'AccountOrderDetails', order);

const cancel = async (page: Page) => {
  await page.getByTestId('order-details-cancel-order').tap();
  await page.getByTestId('order-details-cancel-modal-reason-0').tap();
  await page.getByTestId('order-details-cancel-modal-cancel-btn').tap();
};

test('an order has the same total and the same sum in cash on all screens, and can be cancelled until it is packed', async ({
  page,
  sandbox,
}) => {
  // The goods cost ₱690, and the delivery costs ₱49. The owner wants the goods tomorrow, so there is an extra fee of
  // ₱49. The owner pays ₱500 with coins, and the rest in cash.
  const [total, atTheDoor] = ['₱788.00', '₱288.00'];
  await sandbox.change({ flags: { IS_PRIORITY_FEE_ENABLED: true } });
  await openWaysToPay(page, sandbox, { '1101000': 60 }, { day: 0 });
  await chooseCoins(page, 500);
  for (const sum of [total, atTheDoor]) await expect(page.getByText(sum).last()).toBeVisible();
  await page.getByTestId(confirmId).tap();
  await page.getByText('Ituloy ang order').tap();
  await page.getByTestId('order-success-track-btn').tap();
  // After a first order, the app shows a short tour.
  await page.getByTestId('order-stages-skip-btn').tap();
  await page.getByTestId('order-tour-background').tap();
  await expect(page.getByText('May problema sa order?')).toBeVisible();
  await page.getByTestId('order-tour-background').tap();
  const [order] = await sandbox.orders();
  await expect(page.getByTestId('order-details')).toContainText(total);
  await expect(page.getByTestId('order-details-payment-breakdown-container')).toContainText(atTheDoor);
  // The order can be cancelled only after the supplier has received it.
  await expect(page.getByTestId('order-details-cancel-order')).toBeHidden();
  await page.goto('/?open=ActivitiesList');
  const card = page.getByRole('button', { name: /^Storeline Direct/ }).first();
  await expect(card).toContainText(total);
  await expect(card).toContainText(atTheDoor);
  await page.goto('/');
  await page
    .getByTestId('banner-361')
    .first()
    .evaluate((banner) => banner.scrollIntoView());
  await expect(page.getByTestId('home-recent-transactions-outstanding-bills-body').first()).toContainText(atTheDoor);

  // The page stays open until the supplier has accepted the order.
  await page.clock.install();
  await open(page, { orderUuid: order!.id });
  await expect(page.getByTestId('order-details')).toContainText(total);
  await sandbox.forward(hour / 30);
  await page.clock.fastForward('01:00');
  await expect(page.getByTestId('order-details')).toContainText(`Order #${order!.id}`);
  await open(page, { orderUuid: order!.id });
  await page.getByTestId('order-tour-background').tap();
  await sandbox.trouble('cancel_parcel', 'slow', { wait: 1000 });
  await cancel(page);
  await expect.poll(async () => (await sandbox.orders())[0]?.parcels[0]?.status).toBe('CANCELLED');
  expect(await sandbox.requests('cancel_parcel')).toHaveLength(1);
});

test('a link to another order or payment opens it over the first one, unless it belongs to another store', async ({
  page,
  sandbox,
}) => {
  const follow = (link: string) =>
    page.evaluate((detail) => dispatchEvent(new CustomEvent('storeline:link', { detail })), `storeline://open/${link}`);
  await startSignedIn(page, sandbox);
  const parcels = (await sandbox.orders()).map((order) => order.parcels[0]!);
  const onItsWay = { status: 'APPROVED', requested_delivery_date: '2099-01-01' } as const;
  for (const { id } of parcels) await sandbox.update('parcels', id, onItsWay);
  const [first, , other] = parcels;
  await page.goto(`/?link=storeline://open/order?id=${first!.reference_id}`);
  await expect(page.getByTestId('order-details')).toContainText(`#${first!.reference_id}`);
  const [foreign] = await sandbox.orders('gina.ginto');
  await follow(`order?id=${foreign!.parcels[0]!.reference_id}`);
  await expect(page.getByText('Wala sa tindahan mo ang order na ito.')).toBeVisible();
  await follow(`order?id=${other!.reference_id}`);
  await expect(page.getByTestId('order-details')).toContainText(`#${other!.reference_id}`);
  await cancel(page);
  await expect(page.getByText('Nakansela na ang order mo.')).toBeVisible();
  const states = (await sandbox.orders()).map((order) => order.parcels[0]!.status);
  expect(states).toEqual(['APPROVED', 'APPROVED', 'CANCELLED']);

  const { storeId } = await sandbox.store();
  await follow(`duridu_history?id=SL${storeId}0`);
  await expect(page.getByText('Huni', { exact: true }).last()).toBeVisible();
  await follow(`duridu_history?id=SL${storeId}1`);
  await expect(page.getByText('Liwanag Electric', { exact: true }).last()).toBeVisible();
});

test('one of two suppliers is cancelled, though the request and then the answer are lost; a packed parcel stays', async ({
  page,
  sandbox,
}) => {
  const username = 'gina.ginto';
  await startSignedIn(page, sandbox, username);
  const [order] = await sandbox.orders(username);
  const [first, second] = order!.parcels;
  const { coins } = await sandbox.store(username);
  await open(page, { orderUuid: order!.id, merchantOrderId: second!.id });
  await expect(page.getByTestId('order-details')).toBeVisible();
  await sandbox.trouble('cancel_parcel', 'serverError');
  await cancel(page);
  await expect(page.getByText('Hindi pa sigurado kung nakansela')).toBeVisible();
  await sandbox.trouble('cancel_parcel', 'answerLost');
  await sandbox.trouble('getOrder', 'slow', { wait: 1000 });
  await page.getByTestId('load-again-btn').tap();
  // The owner opens the other supplier's tab before the answer comes. So a message shows the result, and the tab stays
  // open.
  await page.getByRole('tab', { name: 'Storeline Direct' }).tap();
  await expect(page.getByTestId('toast')).toHaveText('Nakansela na ang order mo.');
  expect((await sandbox.store(username)).coins).toBeCloseTo(coins + Number(second!.total), 2);
  await expect(page.getByTestId('order-details')).not.toContainText('Kinansela');
  await page.getByTestId('order-details-cancel-order').tap();
  await sandbox.update('parcels', first!.id, { status: 'PACKED' });
  await page.getByTestId('order-details-cancel-modal-reason-0').tap();
  await page.getByTestId('order-details-cancel-modal-cancel-btn').tap();
  await expect(page.getByText('Hindi nakansela ang order mo')).toBeVisible();
  await expect(page.getByText('Pak na Packed!')).toBeVisible();
  await expect(page.getByTestId('order-details-cancel-order')).toBeHidden();
  // The owner comes back from another app.
  await sandbox.update('parcels', first!.id, { status: 'DISPATCHED' });
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(page.getByText('The wait is almost over')).toBeVisible();
});

test('if no answer tells whether a parcel was cancelled, the owner learns it as soon as the order loads again', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox, 'gina.ginto');
  const [order] = await sandbox.orders('gina.ginto');
  await open(page, { orderUuid: order!.id, merchantOrderId: order!.parcels[1]!.id });
  await sandbox.trouble('cancel_parcel', 'answerLost');
  await sandbox.trouble('getOrder', 'serverError');
  await cancel(page);
  await expect(page.getByTestId('order-details')).toContainText('Kinansela');
  await expect(page.getByText('Hindi pa sigurado kung nakansela')).toBeHidden();
});

test('an owner can report an issue from an order, and finds it among the reported ones', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  const [order] = await sandbox.orders();
  const addresses: string[] = [];
  page.on('request', (request) => addresses.push(request.url()));
  const openPage = async (button: string) => {
    await open(page, { orderUuid: order!.id });
    await page.getByTestId('order-details-need-help-btn').tap();
    await page.getByTestId(`order-details-bottomsheet-${button}`).tap();
    return page.frameLocator('iframe');
  };
  const form = await openPage('report-an-issue-btn');
  await expect(form.getByText(`Tungkol sa ${order!.id}`)).toBeVisible();
  await form.getByRole('textbox').fill('Kulang ng dalawa');
  await form.getByRole('button', { name: 'Ipadala' }).tap();
  await expect(form.getByText('Natanggap ang report mo')).toBeVisible();
  const list = await openPage('status-of-issue');
  await expect(list.getByText('Kulang ng dalawa')).toBeVisible();
  const token = await page.evaluate((key) => sessionStorage.getItem(key), `storeline:${sessionKeys.ACCCESS_TOKEN}`);
  expect(addresses.filter((address) => address.includes(token!.slice(1)))).toEqual([]);
});
