import type { Page } from '@playwright/test';
import { choosePayment, confirmId, openWaysToPay } from './support/orderPayment';
import type { Sandbox } from './support/sandbox';
import { startSignedIn } from './support/startSignedIn';
import { expect, test } from './support/test';

/** Orders goods from one supplier, to be paid in cash, up to the screen that says so. */
const placeOrder = async (page: Page, sandbox: Sandbox) => {
  await openWaysToPay(page, sandbox, { '1101000': 60 });
  await choosePayment(page, 1);
  await page.getByTestId(confirmId).tap();
};

const hour = 3_600_000;

const open = (page: Page, order: object) =>
  page.goto(`/?open=AccountOrderDetails&with=${encodeURIComponent(JSON.stringify(order))}`);

const cancel = async (page: Page) => {
  await page.getByTestId('order-details-cancel-order').tap();
  await page.getByTestId('order-details-cancel-modal-reason-0').tap();
  await page.getByTestId('order-details-cancel-modal-cancel-btn').tap();
};

test('an order shows the sums at which it was placed, and can be cancelled until it is packed', async ({
  page,
  sandbox,
}) => {
  await placeOrder(page, sandbox);
  await page.getByTestId('order-success-track-btn').tap();
  // The first order is shown around.
  await page.getByTestId('order-stages-skip-btn').tap();
  await page.getByTestId('order-tour-background').tap();
  await expect(page.getByText('May problema sa order?')).toBeVisible();
  await page.getByTestId('order-tour-background').tap();
  const [order] = await sandbox.orders();
  const [parcel] = order!.parcels;
  const total = Number(parcel!.total) + Number(parcel!.delivery_charges);
  const pesos = `₱${total.toLocaleString('en', { minimumFractionDigits: 2 })}`;
  await expect(page.getByTestId('order-details')).toContainText(pesos);
  await expect(page.getByTestId('order-details-payment-breakdown-container')).toContainText(pesos);
  // Until the supplier has it, nobody could cancel it.
  await expect(page.getByTestId('order-details-cancel-order')).toBeHidden();

  await sandbox.forward(hour / 30);
  await open(page, { orderUuid: order!.id });
  await expect(page.getByTestId('order-details')).toContainText(`Order #SL${parcel!.id}`);
  await page.getByTestId('order-tour-background').tap();
  await sandbox.trouble('cancel_parcel', 'slow', { wait: 1000 });
  await cancel(page);
  await expect.poll(async () => (await sandbox.orders())[0]?.parcels[0]?.status).toBe('CANCELLED');
  expect(await sandbox.requests('cancel_parcel')).toHaveLength(1);
});

test('one supplier is cancelled of two, though the answer is lost; what is packed meanwhile stays', async ({
  page,
  sandbox,
}) => {
  const username = 'gina.ginto';
  await startSignedIn(page, sandbox, username);
  const [order] = await sandbox.orders(username);
  const [first, second] = order!.parcels;
  const { coins } = await sandbox.store(username);
  await open(page, { orderUuid: order!.id, merchantOrderId: second!.id });
  await sandbox.trouble('cancel_parcel', 'answerLost');
  await cancel(page);
  await expect.poll(async () => (await sandbox.store(username)).coins).toBeCloseTo(coins + Number(second!.total), 2);

  await open(page, { orderUuid: order!.id, merchantOrderId: second!.id });
  await expect(page.getByTestId('order-details')).toContainText('Kinansela');
  await page.getByRole('tab', { name: 'Storeline Direct' }).tap();
  await expect(page.getByTestId('order-details')).not.toContainText('Kinansela');
  await page.getByTestId('order-details-cancel-order').tap();
  await sandbox.update('parcels', first!.id, { status: 'PACKED' });
  await page.getByTestId('order-details-cancel-modal-reason-0').tap();
  await page.getByTestId('order-details-cancel-modal-cancel-btn').tap();
  await expect(page.getByText('Hindi nakansela ang order mo')).toBeVisible();
  await expect(page.getByTestId('order-details-cancel-order')).toBeHidden();
});

test('an issue with an order is reported from it, and stands among the reported ones', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  const [order] = await sandbox.orders();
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
});
