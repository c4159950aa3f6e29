/*
 * Asks for the return of a delivered item and checks that a store can't ask twice. openDelivered
 * prepares the store, signs in and opens the order, and each test goes on from the banner there to
 * the list of items. One test lets the request fail first, the other holds it back until the list
 * has been left.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from './support/sandbox';
import { startSignedIn } from './support/startSignedIn';
import { expect, test } from './support/test';

/** Opens an order that was delivered to a store that is offered returns. */
const openDelivered = async (page: Page, sandbox: Sandbox) => {
  await sandbox.changeStore('rosa.sarisari', { warehouseId: '1' });
  await startSignedIn(page, sandbox);
  // Only the first parcel of an order is looked at. The tests rely on the sandbox having at least
  // one order like this.
  const order = (await sandbox.orders()).find(({ parcels }) => parcels[0]?.status === 'DELIVERED');
  await page.goto(`/?open=AccountOrderDetails&with=${encodeURIComponent(JSON.stringify({ orderUuid: order!.id }))}`);
  return order!.parcels[0]!;
};

test('what was delivered goes back at the price that was paid, and is asked for once', async ({ page, sandbox }) => {
  const [item] = (await openDelivered(page, sandbox)).items;
  const banner = page.getByTestId('return-banner');
  await expect(banner).toContainText('11 araw na lang');
  await banner.tap();
  await page.getByTestId('start-return-btn').tap();
  const confirm = page.getByTestId('confirm-return-btn');
  const quantity = page.getByRole('textbox').first();
  await quantity.fill('2');
  // Leaving the field ends the input before the button is tapped.
  await quantity.blur();
  await sandbox.trouble('requests', 'serverError');
  await confirm.tap();
  await expect(page.getByText('Hindi nakumpirma ang request mo')).toBeVisible();
  // The failed request must not cost the owner what was typed, as the next tap sends it again.
  await expect(quantity).toHaveValue('2');
  await confirm.tap();
  await expect(page.getByText('Natanggap na namin ang request mo')).toBeVisible();
  // The refund goes by the amount paid for the line, not by a list price. If 4 pieces had cost
  // 100, 2 of them would give 50.00.
  const refund = ((Number(item!.amount!.value) / item!.quantity!) * 2).toFixed(2);
  await expect(page.getByText(`₱${refund}`)).toBeVisible();

  // Nothing leads back to the list.
  await page.goBack();
  await banner.tap();
  await expect(page.getByText('Pinoproseso na namin ang return request mo')).toBeVisible();
  await page.getByTestId('return-orders-btn').tap();
  await expect(page.getByText('Order SL').first()).toBeVisible();
});

test('a request that is received after its list was left is not asked for again', async ({ page, sandbox }) => {
  await openDelivered(page, sandbox);
  await page.getByTestId('return-banner').tap();
  await page.getByTestId('start-return-btn').tap();
  const quantity = page.getByRole('textbox').first();
  await quantity.fill('1');
  await quantity.blur();
  let answer = () => {};
  const isLeft = new Promise<void>((resolve) => {
    answer = resolve;
  });
  // The request waits here until the test calls answer, which it does only after going back. That
  // fixes an order of events that would otherwise depend on speed.
  await page.route(/\/requests$/, async (route) => {
    await isLeft;
    await route.continue();
  });
  await page.getByTestId('confirm-return-btn').tap();
  await page.goBack();
  answer();
  await expect(page.getByText('Natanggap na namin ang request mo')).toBeVisible();
  // Starting again must lead to the notice about the running request and not to a fresh list.
  await page.getByTestId('start-return-btn').tap();
  await expect(page.getByText('Pinoproseso na namin ang return request mo')).toBeVisible();
});
