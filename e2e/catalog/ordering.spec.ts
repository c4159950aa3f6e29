import type { Locator } from '@playwright/test';
import { featureFlagKeys } from '../../src/contract/names/featureFlagKeys';
import { day, setClocks, tomorrowAt, wait } from '../support/clocks';
import { fillCart } from '../support/fillCart';
import { findOnShelf } from '../support/findOnShelf';
import { openScreen } from '../support/openScreen';
import { rememberSignIn, startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';
import { tryAgain } from '../support/tryAgain';

const { IS_OWS_ENABLED, SIMPLIFY_BROWSING, SIMPLIFY_ORDERING } = featureFlagKeys;

/** For each screen, the id of an element that no other screen has. */
const marks = {
  landing: 'landing-supplier-1',
  suppliers: 'suppliers-header',
  categories: 'categories-header',
  shelf: 'shelf-checkout-btn',
} as const;
type Place = keyof typeof marks;

test.describe('the Order tab, the first tile, another one, and a supplier in the list lead', () => {
  const ways: [store: string, flags: Record<string, boolean>, ...places: [Place, Place, Place, Place]][] = [
    ['most stores', {}, 'landing', 'landing', 'suppliers', 'shelf'],
    ['those that browse simply', { [SIMPLIFY_BROWSING]: true }, 'categories', 'suppliers', 'categories', 'categories'],
    ['those that order simply', { [SIMPLIFY_ORDERING]: true }, 'suppliers', 'suppliers', 'categories', 'categories'],
  ];
  for (const [store, flags, tab, first, other, supplier] of ways) {
    test(`${store} to ${[tab, first, other, supplier].join(', ')}`, async ({ page, sandbox }) => {
      await sandbox.change({ flags });
      await startSignedIn(page, sandbox);
      const home = page.getByTestId('bottom-nav-bar-home');
      const leads = async (from: Locator, place: Place) => {
        await from.tap();
        await expect(page.getByTestId(marks[place]).filter({ visible: true })).toBeVisible();
      };
      await expect(page.getByTestId('home-merchant-2')).toBeAttached();
      await leads(page.getByTestId('bottom-nav-bar-products'), tab);
      await home.tap();
      await leads(page.getByTestId('home-merchant-1'), first);
      await home.tap();
      await leads(page.getByTestId('home-merchant-2'), other);
      await page.goto('/?open=MerchantListingPage');
      await leads(page.getByTestId('supplier-1').getByText('Kanto Supply'), supplier);
    });
  }
});

test('what cannot be loaded on the way to the goods says so, and loads at the next try', async ({ page, sandbox }) => {
  const troubled = ['get_merchants', 'get_categories', 'get_products_v2', 'get_all_featured_list'];
  await startSignedIn(page, sandbox);
  await fillCart(page, sandbox, { '1101000': 60 });
  for (const [route, mark] of [
    ['MerchantListingPage', 'supplier-0'],
    ['BuyLandingPage', 'landing-supplier-1'],
    ['ProductCategories', 'category-noodles'],
    ['ProductShelfUI', 'noodles-product-card-0'],
    ['OrderPerMerchant', 'cart-checkout-btn'],
  ] as const) {
    for (const query of troubled) await sandbox.trouble(query, 'serverError', { times: 20 });
    await openScreen(page, route, { merchantId: '1', isFromDeeplink: true });
    await expect(page.getByTestId('load-again-btn').filter({ visible: true })).toBeVisible();
    await expect(page.getByTestId(mark)).toHaveCount(0);
    await tryAgain(page, sandbox);
    await expect(page.getByTestId(mark)).toBeAttached();
  }
});

test('the shop of a supplier waits for its categories', async ({ page, sandbox }) => {
  await sandbox.trouble('get_categories', 'serverError', { times: 20 });
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=MerchantListingPage');
  await page.getByTestId('supplier-1').getByText('Kanto Supply').tap();
  await tryAgain(page, sandbox);
  await expect(page.getByTestId(marks.shelf)).toBeVisible();
  await expect(page.getByText('Kanto Supply').filter({ visible: true }).first()).toBeVisible();
});

test('the home and the maker’s lists sell the maker’s goods, whichever shop the owner comes from', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  const onHome = page.locator('[data-testid^="home-product-"]').filter({ hasText: 'Sabawan Chicken' });
  await expect(onHome).toContainText('₱9.21');
  await page.getByTestId('home-merchant-2').tap();
  await page.getByTestId('supplier-1').getByText('Kanto Supply').tap();
  await expect(page.getByText('Hanapin sa Kanto Supply')).toBeVisible();
  await page.evaluate(() =>
    dispatchEvent(new CustomEvent('storeline:link', { detail: 'storeline://open/pinakamabenta?id=33' })),
  );
  const listed = page.getByTestId(/^product-\d+$/).filter({ hasText: 'Sabawan Chicken', visible: true });
  await expect(listed.first()).toContainText('₱9.21');
  await expect(listed.first()).not.toContainText('Kanto Supply');
  await page.getByTestId('bottom-nav-bar-home').tap();
  await expect(onHome).toContainText('₱9.21');
});

test('with the cart bonus, a shop opens on the maker’s goods that count for it, and a category on its own goods', async ({
  page,
  sandbox,
}) => {
  await sandbox.change({ flags: { [IS_OWS_ENABLED]: true } });
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=MerchantListingPage');
  await page.getByTestId('supplier-1').getByText('Kanto Supply').tap();
  const cards = page.getByTestId(/-product-card-\d+$/).filter({ visible: true });
  const milk = cards.filter({ hasText: 'Gatasa Evaporated Milk' }).first();
  await expect(milk).toContainText('₱42.00');
  await page.getByTestId('shelf-category-gatas').tap();
  await expect(milk).toContainText('₱43.68');
});

test('without a connection, known goods stay with a notice about their prices, and the others come later', async ({
  page,
  context,
  sandbox,
}) => {
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=MerchantListingPage');
  const known = page.getByTestId('order-again-product-0');
  await expect(known).toBeVisible();
  const supplier = page.getByTestId('supplier-0').getByText('Storeline Direct');
  await expect(supplier).toBeVisible();
  const notice = page.getByText('Offline ka. Mag-online para sa bagong presyo.').filter({ visible: true });
  await context.setOffline(true);
  await expect(notice).toBeVisible();
  await expect(known).toBeVisible();
  await supplier.tap();
  await expect(page.getByText('Hindi makuha ang mga produkto.')).toBeVisible();
  await context.setOffline(false);
  await expect(notice).toBeHidden();
  await expect(page.getByTestId('noodles-product-card-0')).toBeVisible();
});

test('a shop that was left open over night shows the new date of its delivery', async ({ page, sandbox }) => {
  const evening = tomorrowAt('21:00');
  const nameOf = (moment: number) =>
    new Date(moment).toLocaleDateString('en', { month: 'short', day: 'numeric', timeZone: 'Asia/Manila' });
  await setClocks(page, sandbox, evening);
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=BuyLandingPage');
  const delivery = page.getByText('Pinakamaagang delivery');
  await expect(delivery).toContainText(nameOf(evening + day));
  await wait(page, sandbox, 12);
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(delivery).toContainText(nameOf(evening + 2 * day));
});

test('a phone that was left open over night shows the prices and deals of the new day', async ({ page, sandbox }) => {
  await setClocks(page, sandbox, tomorrowAt('21:00'));
  await rememberSignIn(page, sandbox);
  await fillCart(page, sandbox, { 1100010: 50 });
  await openScreen(page, 'ProductShelfUI', { merchantId: '1' });
  await findOnShelf(page, 'Sabawan Chicken Noodles 55 g');
  const card = page
    .getByRole('button', { name: /^Sabawan Chicken Noodles 55/ })
    .filter({ visible: true })
    .first();
  await expect(card).toContainText('₱9.80');
  await sandbox.update('products', '1100000', { price: 11 });
  await sandbox.update('products', '1100010', { price: 20 });
  // During these 27 hours, a promotion of 8% off begins for the noodles.
  await wait(page, sandbox, 27);
  // The owner comes back to the app.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(card).not.toContainText('₱9.80');
  await page.getByTestId('shelf-checkout-btn').tap();
  await expect(page.getByText('₱920.00').filter({ visible: true }).first()).toBeVisible();
});
