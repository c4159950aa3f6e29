import type { Page } from '@playwright/test';
import { fillCart } from '../support/fillCart';
import { openScreen } from '../support/openScreen';
import { confirmId, goodsInCart } from '../support/orderPayment';
import { rememberSignIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

test.use({ isMobile: false, hasTouch: false });

/** Presses Tab until the focus is at the button, and then presses the button by this key. */
const pressBy = async (page: Page, key: 'Enter' | 'Space', testId: string) => {
  const button = page.getByTestId(testId).filter({ visible: true }).last();
  await expect(button).toBeEnabled();
  await expect(async () => {
    await page.keyboard.press('Tab');
    await expect(button).toBeFocused({ timeout: 100 });
  }).toPass({ intervals: [0] });
  await page.keyboard.press(key);
};

test('an owner who only has a keyboard orders and pays with coins, and a screen reader tells the sum', async ({
  page,
  sandbox,
}) => {
  await rememberSignIn(page, sandbox);
  await fillCart(page, sandbox, { '1101000': 60 });
  await openScreen(page, 'OrderConfirm', { merchantId: '1', merchantName: 'Storeline Direct' });
  await pressBy(page, 'Enter', 'confirm-order-btn');
  await pressBy(page, 'Space', 'delivery-date-3');
  await pressBy(page, 'Enter', 'confirm-delivery-date-btn');
  await pressBy(page, 'Enter', 'payment-option-3');
  await pressBy(page, 'Enter', 'payment-details-pay-btn');

  const field = page.getByRole('button', { name: /^Magkano.*, 500$/ });
  const keys = page.getByRole('dialog');
  await expect(keys).toBeVisible();
  await page.keyboard.type('501');
  await page.keyboard.press('Backspace');
  await page.keyboard.type('0');
  await expect(keys.locator('[aria-live]')).toHaveText('500');
  await expect(field).toBeHidden();
  await page.keyboard.press('Enter');
  await expect(keys).toBeHidden();
  await expect(field).toBeVisible();

  await pressBy(page, 'Enter', 'enter-amount-proceed-btn');
  await pressBy(page, 'Enter', confirmId);
  await expect(page.getByText('Na-order na!')).toBeVisible();
  await expect.poll(() => goodsInCart(page)).toEqual([]);
  expect((await sandbox.orders())[0]?.parcels[0]?.total).toBe(690);
});

test('a sum that is typed on a computer has all its digits', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox);
  await openScreen(page, 'BrivoWalletTopupMethods', {});
  await page.getByTestId('wallet-pitaka-submenu').click();
  const sum = page.getByTestId('topup-inputfield');
  await sum.click();
  await page.keyboard.type('1500');
  await expect(sum).toContainText('1,500');
});
