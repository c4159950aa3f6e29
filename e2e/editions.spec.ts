import { choosePayment, confirmId, openWaysToPay } from './support/orderPayment';
import { startSignedIn } from './support/startSignedIn';
import { expect, test } from './support/test';

/** The editions of the app, each with the tab that opens first. */
const editions = { zentaro: 'home', brivo: 'home', crumbo: 'products', nuro: 'products' };

for (const [edition, tab] of Object.entries(editions)) {
  test(`the edition ${edition} starts for new owners and for those who come back`, async ({ page, sandbox }) => {
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.message));
    await sandbox.change({ settings: { edition } });
    await page.goto('/');
    await expect(page.getByTestId('get-started-screen')).toBeVisible();
    await startSignedIn(page, sandbox);
    await expect(page.getByTestId(`bottom-nav-bar-${tab}`)).toHaveAttribute('aria-selected', 'true');
    expect(errors).toEqual([]);
  });
}

test("a partner's edition orders at the sum that it shows, without cart rules and fees for an early date", async ({
  page,
  sandbox,
}) => {
  await sandbox.change({ settings: { edition: 'nuro' } });
  // The goods of the brand Bakita in this cart would cost 3% less, but a partner's edition doesn't give this discount.
  await openWaysToPay(page, sandbox, { 1102010: 60, 2107001: 1, 1108010: 20 }, { day: 1 });
  await choosePayment(page, 1);
  await expect(page.getByText('₹1,714.00').filter({ visible: true }).first()).toBeVisible();
  await page.getByTestId(confirmId).tap();
  await expect(page.getByTestId('order-success-track-btn')).toBeVisible();
  expect((await sandbox.orders())[0]?.parcels[0]).toMatchObject({ priority_fee: 0, payment: { amount: 1714 } });
});

test('each theme starts in its own colours', async ({ page, sandbox }) => {
  test.slow();
  const themes = ['defaultDark', 'lightTheme', 'ztHalvo', 'mesavo', 'brivo', 'yumbraLight', 'yumbraDark', 'nuro'];
  await startSignedIn(page, sandbox);
  const openTab = page.locator('[aria-selected=true]');
  const colors = new Set<string>();
  for (const theme of themes) {
    await page.evaluate((id) => localStorage.setItem('storeline:USER_THEME', `s${id}`), theme);
    await page.reload();
    colors.add(await openTab.evaluate((tab) => getComputedStyle(tab).borderTopColor));
  }
  expect(colors.size).toBe(themes.length);
});
