import { startSignedIn } from './support/startSignedIn';
import { expect, test } from './support/test';

test('what was delivered goes back at the price that was paid, and is asked for once', async ({ page, sandbox }) => {
  await sandbox.changeStore('rosa.sarisari', { warehouseId: '1' });
  await startSignedIn(page, sandbox);
  const order = (await sandbox.orders()).find(({ parcels }) => parcels[0]?.status === 'DELIVERED');
  const [item] = order!.parcels[0]!.items;
  await page.goto(`/?open=AccountOrderDetails&with=${encodeURIComponent(JSON.stringify({ orderUuid: order!.id }))}`);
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

  // Nothing leads back to the list.
  await page.goBack();
  await banner.tap();
  await expect(page.getByText('Pinoproseso na namin ang return request mo')).toBeVisible();
  await page.getByTestId('return-orders-btn').tap();
  await expect(page.getByText('Order SL').first()).toBeVisible();
});
