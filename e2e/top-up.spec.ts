import type { Page } from '@playwright/test';
import { storageKeys } from '../src/contract/storageKeys';
import type { Sandbox } from './support/sandbox';
import { startSignedIn } from './support/startSignedIn';
import { expect, test } from './support/test';

/** The page of GCash for ₱1,000, from the home's own button on. */
const openPage = async (page: Page, sandbox: Sandbox) => {
  await startSignedIn(page, sandbox);
  await page.getByText('Mag-top up').first().tap();
  await page.getByTestId('onboarding-brivo-wallet-open-brivo-wallet').tap();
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
