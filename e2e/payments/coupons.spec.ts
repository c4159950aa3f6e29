import { fillBill } from '../support/fillBill';
import { payTwice } from '../support/pressTwice';
import { startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const rosa = 'rosa.sarisari';

test('if a coupon gets no answer, it can be tried again, and the bill costs what is shown after that', async ({
  page,
  sandbox,
}) => {
  await sandbox.changeStore(rosa, { coins: 1000 });
  await startSignedIn(page, sandbox);
  await fillBill(page, '450.50');
  await sandbox.trouble('applyCoupon', 'nullAnswer');
  await page.getByText('Tama, magpatuloy').tap();
  const coupon = page.getByTestId('coupon-bills10');
  await coupon.tap();
  await expect(page.getByTestId('toast')).toContainText('Subukan ulit');
  await coupon.tap();
  // ₱450.50 for the bill, ₱10 for the biller and ₱1 for the message, less ₱10 by the coupon
  await expect(page.getByText('₱451.50').filter({ visible: true }).first()).toBeVisible();
  await payTwice(page);
  await expect(page.getByText('Bayad na ang bill!')).toBeVisible();
  expect((await sandbox.store(rosa)).coins).toBe(548.5);
});
