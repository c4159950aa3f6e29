import type { Page } from '@playwright/test';
import { fillCart } from '../support/fillCart';
import { choosePayment, confirmId } from '../support/orderPayment';
import type { Sandbox } from '../support/sandbox';
import { rememberSignIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

/**
 * Opens a cart of 120 × ₱9.80, less 6%, which is ₱1,105.44. The app offers ₱40 off for a checkout within two minutes.
 */
const openWithOffer = async (page: Page, sandbox: Sandbox, address: string) => {
  // Mark Gina's profile as complete. Otherwise, the app asks her to complete it.
  await page.addInitScript(() => sessionStorage.setItem('storeline:IS_DONE_COMPLETE_STORE_PROFILE', 'btrue'));
  await rememberSignIn(page, sandbox, 'gina.ginto');
  await fillCart(page, sandbox, { 1100000: 120 });
  await page.goto(address);
  await expect(page.getByTestId('checkout-offer').filter({ visible: true })).toBeVisible();
};

const shown = (page: Page, total: string) => page.getByText(total).filter({ visible: true }).first();

/** The screens that show the total of an order that is paid in cash. `goOn` opens the next screen. */
const road: [screen: string, goOn: (page: Page) => Promise<unknown>][] = [
  [
    'the look at the order',
    async (page) => {
      await page.getByTestId('confirm-order-btn').tap();
      await page.getByTestId('delivery-date-1').tap();
      await page.getByTestId('confirm-delivery-date-btn').tap();
    },
  ],
  ['the ways to pay', (page) => choosePayment(page, 1)],
  ['the last screen', (page) => page.getByTestId(confirmId).tap()],
];

test('a cart that is checked out in time costs less, as its offer says', async ({ page, sandbox }) => {
  await openWithOffer(page, sandbox, '/?open=OrderHome');
  await page.reload();
  // Gina's open order is for another day. So this order has its own delivery fee.
  await expect(page.getByText('₱49.00').filter({ visible: true })).toBeVisible();
  await page.getByTestId('checkout-1').tap();
  await expect(shown(page, '-₱40.00')).toBeVisible();
  // ₱1,105.44 for the goods and ₱49 for the delivery, less ₱40 by the offer.
  for (const [, goOn] of road) {
    await expect(shown(page, '₱1,114.44')).toBeVisible();
    await goOn(page);
  }
  await expect(page.getByTestId('order-success-track-btn')).toBeVisible();
  await expect(shown(page, '₱1,114.44')).toBeVisible();
  expect((await sandbox.orders('gina.ginto'))[0]?.parcels[0]?.payment.amount).toBe(1065.44);
});

for (const [endsOn] of road) {
  test(`an offer that ends on ${endsOn} no longer lowers the sum there, nor what is charged`, async ({
    page,
    sandbox,
  }) => {
    await page.clock.install();
    await openWithOffer(page, sandbox, '/?open=OrderHome');
    await page.getByTestId('checkout-1').tap();
    let total = '₱1,114.44';
    for (const [screen, goOn] of road) {
      await expect(shown(page, total)).toBeVisible();
      if (screen === endsOn) {
        await page.clock.runFor('02:05');
        total = '₱1,154.44';
        await expect(shown(page, total)).toBeVisible();
        await expect(page.getByText('₱1,114.44').filter({ visible: true })).toHaveCount(0);
      }
      await goOn(page);
    }
    await expect(page.getByTestId('order-success-track-btn')).toBeVisible();
    expect((await sandbox.orders('gina.ginto'))[0]?.parcels[0]?.payment.amount).toBe(1105.44);
  });
}

test('an owner who leaves a shelf is reminded of the offer once, and can go on', async ({ page, sandbox }) => {
  const shelf = `/?open=ProductShelfUI&with=${encodeURIComponent(JSON.stringify({ id: '1', merchantId: '1' }))}`;
  await openWithOffer(page, sandbox, shelf);
  await page.keyboard.press('Escape');
  await page.getByTestId('offer-checkout-btn').tap();
  await expect(page.getByTestId('checkout-1')).toBeVisible();
  await expect(page.getByTestId('offer-checkout-btn')).toHaveCount(0);
});
