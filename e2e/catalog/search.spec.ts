import type { Page } from '@playwright/test';
import { comeToRest } from '../support/lookFirst';
import { openScreen } from '../support/openScreen';
import type { Sandbox } from '../support/sandbox';
import { scrollTo } from '../support/scrollTo';
import { rememberSignIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const openSearch = async (page: Page, sandbox: Sandbox, params = {}) => {
  await rememberSignIn(page, sandbox);
  await openScreen(page, 'Search', params);
};
const field = (page: Page) => page.getByTestId('search-search-bar-search-input');
const card = (page: Page, index = 0) => page.getByTestId(`product-${index}`);
const asked = async (sandbox: Sandbox) => (await sandbox.requests('searchProducts')).map(({ fields }) => fields);

test('late answers do not change the results for the chosen order and shop, and a failed page is loaded again', async ({
  page,
  sandbox,
}) => {
  await openSearch(page, sandbox);
  await sandbox.trouble('searchProducts', 'slow', { wait: 60_000 });
  await field(page).fill('kape');
  await page.getByText('Kapehan', { exact: true }).tap();
  await page.getByTestId('lowest_price_tab').tap();
  await expect(card(page)).toContainText('Kapehan');
  await page.getByTestId('search-in').tap();
  await page.getByTestId('search-in-2').tap();
  await expect(page.getByTestId('search-in')).toContainText('Kanto Supply');
  const cheapest = await card(page).textContent();
  await sandbox.endTrouble();
  await comeToRest(page);
  await expect(card(page)).toHaveText(cheapest ?? '');
  expect(await asked(sandbox)).toMatchObject([
    { brandId: 'brand-2', sponsoredMerchant: expect.any(String) },
    { brandId: 'brand-2' },
    { brandId: 'brand-2', merchantId: '2' },
  ]);
  await page.getByTestId('search-in').tap();
  await page.getByTestId('search-in-universal').tap();
  await expect(page.getByTestId('search-in')).toContainText('Lahat ng supplier');

  await expect(card(page)).toBeVisible();
  await sandbox.trouble('searchProducts', 'serverError');
  const again = page.getByTestId('load-again-btn');
  await scrollTo(page, again, 1500);
  await expect(page.locator('[data-testid^="product-"]').last()).toBeAttached();
  await again.tap();
  await expect(again).toBeHidden();
  expect((await asked(sandbox)).slice(-2)).toMatchObject([{ page: 2 }, { page: 2 }]);
});

test('a failed search says so, and a search that finds nothing at one supplier goes on in all shops', async ({
  page,
  sandbox,
}) => {
  // No supplier has this id, so the search can't show the supplier's name.
  await openSearch(page, sandbox, { merchantId: '99' });
  await expect(page.getByTestId('search-in')).toHaveText('Maghanap sa supplier na ito');
  await sandbox.trouble('searchProducts', 'serverError');
  await field(page).fill('sabawan');
  await field(page).press('Enter');
  await page.getByTestId('load-again-btn').tap();
  await page.getByText('Maghanap sa lahat ng supplier', { exact: true }).tap();
  await expect(card(page)).toContainText('Sabawan');

  await page.getByTestId('search-search-bar-clear-btn').tap();
  await page.getByTestId('search-recent').getByText('sabawan').tap();
  await expect(card(page)).toContainText('Sabawan');
});

test('a search from the shop of a supplier looks there first, and leads back to it', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox);
  await openScreen(page, 'ProductShelfUI', { isFromDeeplink: true, merchantId: '2' });
  await page.getByText('Hanapin sa Kanto Supply').tap();
  await field(page).fill('kape');
  await field(page).press('Enter');
  await expect(card(page)).toBeVisible();
  expect(await asked(sandbox)).toMatchObject([{ keyword: 'kape', merchantId: '2' }]);
  await page
    .getByTestId('search-back-btn')
    .or(page.getByRole('button', { name: 'Bumalik' }))
    .last()
    .tap();
  await expect(page.getByText('Hanapin sa Kanto Supply')).toBeVisible();
});
