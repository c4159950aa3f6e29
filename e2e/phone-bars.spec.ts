/*
 * Checks that buttons and titles stay clear of the phone's own bars. The hook sets the insets
 * before each test opens a page, and expectBetweenBars then measures one element against them.
 */
import type { Locator, Page } from '@playwright/test';
import { register } from './support/signUp';
import { startSignedIn } from './support/startSignedIn';
import { expect, test } from './support/test';

/** The heights of the phone's own bars. On a phone, the app draws behind them. */
const bars = { top: 24, bottom: 48 };
test.beforeEach(async ({ page }) => {
  const browser = await page.context().newCDPSession(page);
  await browser.send('Emulation.setSafeAreaInsetsOverride', { insets: bars });
});

/** Waits until an element lies between the phone's bars. */
const expectBetweenBars = (page: Page, element: Locator) =>
  expect(async () => {
    // An element that isn't shown has no box, so this line throws, and toPass tries again until
    // the element is there and has stopped moving into place.
    const { y, height } = (await element.boundingBox())!;
    expect(y).toBeGreaterThanOrEqual(bars.top);
    // In a window 380 high, the lower edge may lie at 380 - 48 = 332 at most.
    expect(y + height).toBeLessThanOrEqual(page.viewportSize()!.height - bars.bottom);
  }).toPass();

test('the button below the pictures of the introduction', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('terms-data-privacy-modal-agree-btn').tap();
  await page.getByTestId('get-started-create-account-btn').tap();
  await expectBetweenBars(page, page.getByTestId('get-started-continue-btn'));
});

test('the title of a high sheet, while the keyboard takes half of the window', async ({ page }) => {
  await register(page);
  await page.getByText('Sari sari store').tap();
  await page.getByTestId('location-skip-btn').tap();
  await page.getByRole('button', { name: 'Probinsya, Pumili' }).tap();
  // The window shrinks while the sheet is already open, as it does when a keyboard comes up.
  await page.setViewportSize({ width: 360, height: 380 });
  await expectBetweenBars(page, page.getByRole('dialog').getByText('Pumili ng probinsya'));
});

test('the button of a sheet over a tab', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await page.locator('[data-testid^="home-product-"]').first().tap();
  await expectBetweenBars(page, page.getByTestId('quick-add'));
});
