import type { Locator, Page } from '@playwright/test';
import { setClocks, tomorrowAt, wait } from './support/clocks';
import { comeToRest } from './support/lookFirst';
import { rememberSignIn, startSignedIn } from './support/startSignedIn';
import { expect, test } from './support/test';

const goods = (page: Page) => page.locator('[data-testid^="home-product-"]');
const suppliers = (page: Page) => page.locator('[data-testid^="home-merchant-"]');
const balance = '₱3,250.75';

test('a known owner sees balance, suppliers and goods at once, also without any answer', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await expect(goods(page)).not.toHaveCount(0, { timeout: 20_000 });
  await expect(suppliers(page)).not.toHaveCount(0);
  await expect(page.getByText(balance)).toBeVisible();

  for (const query of ['get_merchants', 'get_products_v2', 'get_wallets', 'get_profile', 'get_feature_flags']) {
    await sandbox.trouble(query, 'noAnswer', { times: 20 });
  }
  await page.reload();
  await expect(goods(page)).not.toHaveCount(0);
  await expect(suppliers(page)).not.toHaveCount(0);
  await expect(page.getByText(balance)).toBeVisible();
});

test('recommended goods go into the cart from the home, and then others take their place', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  // The app shows new recommended goods only from its next start on. So reload the page until they appear.
  await expect(async () => {
    await page.reload();
    await expect(goods(page).first()).toContainText('Dagatin', { timeout: 3000 });
  }).toPass();
  await goods(page).first().tap();
  await page.getByTestId('quick-add-plus-0').tap();
  await page.getByTestId('quick-add').tap();
  await expect(page.getByRole('button', { name: 'Cart ko, ₱21.50' })).toBeVisible();
  await expect(goods(page).first()).toContainText('₱21.50');
  await page.reload();
  await expect(goods(page).first()).toContainText('₱52.00');
});

test('what cannot be loaded at the first start says so, and loads by a tap', async ({ page, sandbox }) => {
  const troubled = ['get_merchants', 'get_products_v2', 'get_wallets', 'get_profile'];
  for (const query of troubled) await sandbox.trouble(query, 'serverError', { times: 20 });
  await startSignedIn(page, sandbox);
  await expect(page.getByText('Hindi makuha ang mga supplier.')).toBeVisible();
  await expect(page.getByText('Hindi makuha ang balanse. Subukan ulit')).toBeVisible();
  await sandbox.endTrouble();
  // The app also tries again by itself, so a button may be gone before the press.
  const press = (button: Locator) => button.tap({ timeout: 2000 }).catch(() => {});
  await press(page.getByText('Hindi makuha ang balanse. Subukan ulit'));
  await expect(page.getByText(balance)).toBeVisible();
  await press(page.getByRole('button', { name: 'Subukan ulit', exact: true }).last());
  await expect(suppliers(page)).not.toHaveCount(0);
  await expect(goods(page)).not.toHaveCount(0);
});

test('stories of the maker lead into the app, and those that have ended are not shown', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  const stories = page.locator('[data-testid^="home-story-"]');
  await expect(stories).toHaveCount(4);
  // The requests for news don't count, because the app sends them only when the owner scrolls near the news.
  const atStart = async () =>
    (await sandbox.requests('get_marketing_tools_by_type')).filter(
      ({ fields }) => !JSON.stringify(fields).includes('WHATS_NEW'),
    );
  await expect.poll(async () => (await atStart()).length).toBe(3);
  await stories.filter({ hasText: 'Merienda' }).tap();
  await expect(page.getByTestId('home-search')).toBeHidden();
});

test('pictures that the browser still has are there at once', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await page.reload();
  await comeToRest(page);
  await expect(page.getByTestId('banner-361').first()).toBeAttached();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
});

test('suppliers are shown even if the code for the parts above them cannot be loaded', async ({ page, sandbox }) => {
  await page.route(/\/Services-/, (route) => route.abort());
  await startSignedIn(page, sandbox);
  await expect(suppliers(page)).not.toHaveCount(0);
  await page.unroute(/\/Services-/);
  await expect(page.getByText(balance)).toBeVisible();
});

test('a store that only sells services gets a home without suppliers and search', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox, 'tessie.load');
  await page.goto('/?open=ProductHome');
  await expect(page.getByText('Magandang').first()).toBeVisible();
  await expect(page.getByTestId('home-search')).toBeHidden();
  await expect(suppliers(page)).toHaveCount(0);
});

test('the classic home has the services over its suppliers, and suggests products', async ({ page, sandbox }) => {
  await sandbox.change({ settings: { IS_NEW_HOME_SCREEN: false } });
  await startSignedIn(page, sandbox);
  await expect(suppliers(page)).not.toHaveCount(0);
  await expect(goods(page)).toHaveCount(0);
  await expect(page.getByText('Load', { exact: true }).first()).toBeVisible();
  // The app sends only two requests: the first one for the promotions, and the second one for the block of products.
  await expect.poll(async () => (await sandbox.requests('get_suggestion_block')).length).toBe(2);
  await expect(page.getByText('Mga alok para sa iyo')).toBeVisible();

  // The home shows only some of the products, and mixes them each time.
  const product = page
    .locator('[data-testid^="suggested-"]')
    .filter({ hasText: /Linisa|Putix/ })
    .first();
  const name = (await product.innerText()).split('\n')[0] ?? '';
  await product.tap();
  await expect(page.getByTestId('home-search')).toBeHidden();
  await expect(page.getByText(name).last()).toBeInViewport();
});

test('the classic home leads to the tools of the store, and to its deals', async ({ page, sandbox }) => {
  await sandbox.change({ settings: { IS_NEW_HOME_SCREEN: false } });
  await sandbox.update('blocks', '41', { type: 'promo_block', name: 'Bagsak-presyo' });
  await startSignedIn(page, sandbox);
  await page.locator('[data-testid$="flash-sale-sku-1"]').tap({ timeout: 20_000 });
  await expect(page.getByTestId('home-search')).toBeHidden();
  await page.goBack();
  await page.getByTestId('store-tool-is_cash_manager_enabled').tap();
  await expect(page.getByTestId('home-search')).toBeHidden();
});

test('goods keep their place when the stories come', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await expect(page.locator('[data-testid^="home-story-"]')).toHaveCount(4);
  await expect(goods(page)).not.toHaveCount(0);
  await sandbox.trouble('get_marketing_tools_by_type', 'slow', { times: 5, wait: 100_000 });
  await page.reload();
  const top = async () => (await goods(page).first().boundingBox())?.y;
  // The goods are already drawn behind the splash screen.
  await expect(goods(page).first()).toBeVisible();
  await expect(page.locator('[data-testid^="home-story-"]')).toHaveCount(0);
  const before = await top();
  await sandbox.endTrouble();
  await expect(page.locator('[data-testid^="home-story-"]')).toHaveCount(4);
  expect(await top()).toBe(before);
});

test('the banners of the classic home keep their place when products are suggested', async ({ page, sandbox }) => {
  await sandbox.change({ settings: { IS_NEW_HOME_SCREEN: false } });
  await startSignedIn(page, sandbox);
  const suggested = page.locator('[data-testid^="suggested-"]');
  await expect(suggested).not.toHaveCount(0);
  // The first answer comes at once. The second answer has the products, and comes late.
  await sandbox.trouble('get_suggestion_block', 'slow', { wait: 0 });
  await sandbox.trouble('get_suggestion_block', 'slow', { times: 5, wait: 100_000 });
  await page.reload();
  const top = async () => (await page.locator('[data-testid^="banner-"]').first().boundingBox())?.y;
  await expect(page.getByText('Umorder dito')).toBeVisible();
  await expect(suggested).toHaveCount(0);
  const before = await top();
  await sandbox.endTrouble();
  await expect(suggested).not.toHaveCount(0);
  expect(await top()).toBe(before);
});

test('the current banners and news lead into the app', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await page
    .getByTestId('banner-361')
    .first()
    .evaluate((banner) => banner.scrollIntoView());
  const news = page.locator('[data-testid^="whats-new-"]');
  await expect(news).toHaveCount(6, { timeout: 20_000 });
  await news.filter({ hasText: '7 AM deals' }).tap();
  await expect(page.getByTestId('home-search')).toBeHidden();
});

test('the last transactions load at the next try, can be opened, and are loaded again at each return', async ({
  page,
  sandbox,
}) => {
  await sandbox.trouble('GET activities', 'serverError', { times: 9 });
  await startSignedIn(page, sandbox);
  await page
    .getByTestId('banner-361')
    .first()
    .evaluate((banner) => banner.scrollIntoView());
  await expect(page.getByText('Hindi makuha ang mga transaksyon mo.')).toBeVisible();
  await sandbox.endTrouble();
  await page.getByTestId('load-again-btn').tap();
  const rows = page.getByTestId('home-recent-transactions-outstanding-bills-body');
  await expect(rows).toHaveCount(3);
  await rows.filter({ hasText: 'Huni' }).tap();
  await expect(page.getByTestId('home-search')).toBeHidden();
  await comeToRest(page);
  // The start asks the same service for other entries, too.
  const timesAsked = async () =>
    (await sandbox.requests('GET activities')).filter(({ fields }) => Number(fields.limit) === 3).length;
  const before = await timesAsked();
  await page.goBack();
  await expect.poll(timesAsked).toBe(before + 1);
  await expect(rows).toHaveCount(3);
});

test('an app that stays open for three nights loads suppliers, missions and coupons each day', async ({
  page,
  sandbox,
}) => {
  await setClocks(page, sandbox, tomorrowAt('21:00'));
  await startSignedIn(page, sandbox);
  const countRequests = (operation: string) => sandbox.requests(operation).then(({ length }) => length);
  for (const night of [1, 2, 3]) {
    const operations = ['getMerchantsEcommerce', 'getMissions', 'listCoupons'];
    const before = await Promise.all(operations.map(countRequests));
    await wait(page, sandbox, 12);
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    for (const [index, operation] of operations.entries()) {
      await expect
        .poll(() => countRequests(operation), `${operation} after night ${night}`)
        .toBeGreaterThan(before[index]!);
    }
    await wait(page, sandbox, 12);
    await comeToRest(page);
  }
});
