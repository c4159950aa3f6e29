import type { Page } from '@playwright/test';
import { comeToRest } from '../support/lookFirst';
import { openScreen } from '../support/openScreen';
import type { Sandbox } from '../support/sandbox';
import { rememberSignIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const openSales = async (page: Page, sandbox: Sandbox) => {
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=DUriduHistory');
  await expect(page.getByTestId(/^sale-/).first()).toBeVisible();
};

test('an owner looks for a sale, reads its details and its receipt', async ({ page, sandbox }) => {
  await openSales(page, sandbox);

  // The answer to the first search comes after the answer to the second.
  const search = page.getByTestId('sales-search-input');
  await sandbox.trouble('history', 'slow', { wait: 60_000 });
  await search.fill('Huni');
  await search.press('Enter');
  await search.fill('Sagap');
  await search.press('Enter');
  await expect(page.getByText('Data 99').first()).toBeVisible();
  await sandbox.endTrouble();
  await comeToRest(page);
  await expect(page.getByText('Regular 50')).toHaveCount(0);
  await page.getByTestId('sales-clear-btn').tap();
  await expect(page.getByText('Regular 50').first()).toBeVisible();

  await sandbox.trouble('order_details', 'serverError');
  await page
    .getByTestId(/^sale-/)
    .first()
    .tap();
  await page.getByTestId('load-again-btn').tap();
  await page.getByText('Tingnan ang resibo').tap();
  await expect(page.frameLocator('iframe').getByText('Regular 50')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Mag-report ng problema')).toBeVisible();
});

test('the list of sales grows page by page, and a page that failed is asked for again', async ({ page, sandbox }) => {
  await openSales(page, sandbox);
  await sandbox.trouble('history', 'serverError');
  await page.getByTestId('sales-load-more').tap();
  await page.getByTestId('load-again-btn').tap();
  await expect(page.getByText('SL7001111')).toBeVisible();
  await expect(page.getByText('SL700119', { exact: true })).toHaveCount(1);
});

test('a link to the sale of another store says so, and leads on to the services', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox);
  await openScreen(page, 'DUriduTransactionDetail', { client_id: 'nobody' });
  await expect(page.getByText('Wala sa listahan mo ang transaksyong ito.')).toBeVisible();
  await page.getByTestId('empty-list-btn').tap();
  await expect(page.getByText('Serbisyo').first()).toBeVisible();
});
