import type { Page } from '@playwright/test';
import { setClocks, tomorrowAt } from '../support/clocks';
import { openOver } from '../support/everyScreen';
import { comeToRest } from '../support/lookFirst';
import { openScreen } from '../support/openScreen';
import type { Sandbox } from '../support/sandbox';
import { rememberSignIn, startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const openShelf = async (page: Page, sandbox: Sandbox, link: object) => {
  await rememberSignIn(page, sandbox);
  await openScreen(page, 'ProductShelfUI', { isFromDeeplink: true, ...link });
};
const category = (page: Page, name: string) => page.getByTestId(`shelf-category-${name}`);
const firstCard = (page: Page, list: string) => page.locator(`[data-testid^="${list}-product-card"]`).first();

test('the bar of a supplier’s shelf counts what is added there, and leads to the cart', async ({ page, sandbox }) => {
  await openShelf(page, sandbox, { merchantId: '1' });
  await category(page, 'gatas').tap();
  await page.getByTestId('gatas-product-card-1-add').tap();
  await page.getByTestId('quick-add-plus-0').tap();
  await page.getByTestId('quick-add').tap();
  await expect(page.getByTestId('quick-checkout')).toContainText('1 item');
  await page.getByTestId('shelf-checkout-btn').tap();
  await expect(page.getByTestId('quick-checkout')).toBeHidden();
  await expect.poll(() => sandbox.cart()).toHaveLength(1);
});

test('a category shows only its own goods, even if those of the last one come late, and after a failure', async ({
  page,
  sandbox,
}) => {
  await openShelf(page, sandbox, { merchantId: '1' });
  await expect(firstCard(page, 'noodles')).toBeVisible();
  await sandbox.trouble('getProductsV2', 'slow', { wait: 60_000 });
  await category(page, 'chichirya').tap();
  await category(page, 'gatas').tap();
  await expect(firstCard(page, 'gatas')).toContainText('Gatasa');
  await sandbox.endTrouble();
  await comeToRest(page);
  await expect(firstCard(page, 'gatas')).toContainText('Gatasa');

  await sandbox.trouble('getProductsV2', 'serverError');
  await category(page, 'kape').tap();
  await page.getByTestId('load-again-btn').tap();
  await expect(firstCard(page, 'kape')).toContainText(/Kapehan|Almusal/);
});

test('a link to a category opens it beside the supplier’s others, and a link to an empty shop says so', async ({
  page,
  sandbox,
}) => {
  await openShelf(page, sandbox, { categoryId: '2-sauces' });
  await expect(category(page, 'sawsawan')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText('Hanapin sa Kanto Supply')).toBeVisible();
  await expect(category(page, 'biskwit')).toBeHidden();
  await openScreen(page, 'ProductShelfUI', { isFromDeeplink: true, merchantId: '5' });
  await expect(page.getByText('Wala pang binebenta ang supplier na ito.')).toBeVisible();
  await expect(page.getByText('Hanapin sa Gulayan ni Ka Nene')).toBeVisible();
});

test('back from a supplier that was opened as a category leads to the shop, and then out', async ({
  page,
  sandbox,
}) => {
  const categoryDetails = { __typename: 'Category', id: '2', merchant_id: '2', name: 'Kanto Supply' };
  await openShelf(page, sandbox, { isFromDeeplink: false, categoryDetails });
  const back = page.getByRole('button', { name: 'Bumalik' }).filter({ visible: true });
  await expect(category(page, 'noodles')).toHaveAttribute('aria-selected', 'false');
  await back.tap();
  await expect(category(page, 'noodles')).toHaveAttribute('aria-selected', 'true');
  await back.tap();
  await expect(category(page, 'noodles')).toBeHidden();
});

test('the open category stays in sight when lists come before it, and back leaves the daily deals', async ({
  page,
  sandbox,
}) => {
  await openShelf(page, sandbox, { merchantId: '1' });
  await expect(category(page, 'daily-deals')).toBeAttached();
  await expect(category(page, 'noodles')).toBeInViewport();
  await category(page, 'daily-deals').tap();
  await page.goBack();
  await page.getByRole('button', { name: 'Mamaya na lang' }).tap();
  await expect(category(page, 'noodles')).toBeHidden();
});

for (const [place, route, params, button, price] of [
  ['a shelf', 'ProductShelfUI', { merchantId: '1' }, 'noodles-product-card-2-add', '₱9.21'],
  ['a shelf without a goal', 'ProductShelfUI', { merchantId: '2' }, 'noodles-product-card-2-add', '₱9.58'],
  ['a search', 'Search', { searchText: 'sabawan' }, 'product-2-add', '₱9.21'],
  ['the usual goods', 'MyTopItems', { merchantId: '1' }, 'add-qnty-6', '₱9.12'],
] as const) {
  test(`deals that come late move no button of ${place}`, async ({ page, sandbox }) => {
    await startSignedIn(page, sandbox);
    await sandbox.trouble('getSuggestionBlock', 'slow', { wait: 60_000 });
    await openScreen(page, route, { isFromDeeplink: true, ...params });
    await expect(page.getByTestId(button)).toBeVisible();
    const onEachPhone = async () => {
      const places: Record<number, unknown> = {};
      for (const width of [320, 360, 375, 390, 393, 412]) {
        await page.setViewportSize({ width, height: 844 });
        // The list draws its cards again for the new width, and the button is gone for a moment.
        await expect(async () => {
          places[width] = await page.getByTestId(button).boundingBox();
          expect(places[width]).not.toBeNull();
        }).toPass();
      }
      return places;
    };
    const before = await onEachPhone();
    await sandbox.endTrouble();
    await expect(page.getByText(price).first()).toBeVisible();
    expect(await onEachPhone()).toEqual(before);
  });
}

test('the lists of a supplier are there before the deals', async ({ page, sandbox }) => {
  // Between 7 and 9 the app shows other deals here. So the test runs at ten.
  await setClocks(page, sandbox, tomorrowAt('10:00'));
  await startSignedIn(page, sandbox);
  await sandbox.trouble('getSuggestionBlock', 'slow', { wait: 60_000 });
  await openScreen(page, 'ProductCategories', {});
  await expect(page.getByText('Para sa iyo', { exact: true })).toBeVisible();
  await expect(page.getByText('Super deals para sa iyo')).toBeHidden();
  await sandbox.endTrouble();
  await expect(page.getByText('Super deals para sa iyo')).toBeVisible();
});

test('all goods that the store has ordered before open from a supplier’s categories', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=ProductCategories');
  await page.getByTestId('order-again-more').tap();
  await expect(page.getByTestId(/^product-\d+$/).first()).toBeVisible();
});

test('late answers move no category of a supplier, even if the last supplier had more to show', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  const openCategories = async (merchantId: string) => {
    await openScreen(page, 'ProductShelfUI', { isFromDeeplink: true, merchantId });
    await openOver(page, 'ProductCategories');
    await expect(page.getByTestId('category-noodles')).toBeVisible();
    await comeToRest(page);
  };
  const top = async () => (await page.getByTestId('category-noodles').boundingBox())?.y;
  await openCategories('2');
  await openCategories('1');
  await sandbox.trouble('getSuggestionBlock', 'slow', { wait: 60_000 });
  await sandbox.trouble('getRecentOrderedItems', 'slow', { wait: 60_000 });
  await openCategories('2');
  const before = await top();
  await sandbox.endTrouble();
  await comeToRest(page);
  expect(await top()).toBe(before);
});
