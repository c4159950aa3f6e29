import type { Page } from '@playwright/test';
import { openScreen } from '../support/openScreen';
import type { Sandbox } from '../support/sandbox';
import { rememberSignIn, startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

/** Opens the store's newest order, and presses the button that orders the same goods again. */
const orderAgain = async (page: Page, sandbox: Sandbox) => {
  await rememberSignIn(page, sandbox);
  const [order] = await sandbox.orders();
  await openScreen(page, 'AccountOrderDetails', { orderUuid: order!.id });
  await page.getByTestId('order-details-order-again-btn').tap();
};

test('only the chosen products of an earlier order go into the cart', async ({ page, sandbox }) => {
  await orderAgain(page, sandbox);
  const add = page.getByTestId('previously-ordered-add-btn');
  await expect(page.getByTestId('add-qnty-2')).toBeVisible();
  await expect(add).toBeDisabled();
  for (let presses = 0; presses < 3; presses++) await page.getByTestId('add-qnty-1').tap();
  // Before the owner leaves the screen, the app asks for a confirmation.
  await page.goBack();
  await page.getByTestId('repeat-order-redirect-modal').getByText('Bumalik').tap();
  await add.tap();
  await expect(page.getByText('1 item ang nasa cart mo na.')).toBeVisible();
  await expect(page.getByText('1 item · ₱22.05')).toBeVisible();
});

test('a product that is in an order twice, once in a bundle, is offered once', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox);
  await openScreen(page, 'PreviouslyOrderedItems', { productIds: ['1101000', '1112000', '1101000'], merchantId: '1' });
  await expect(page.getByTestId('add-qnty-1')).toBeVisible();
  await expect(page.getByTestId('add-qnty-2')).toBeHidden();
});

test('an owner who is led away by a link can use the tabs', async ({ page, sandbox }) => {
  await orderAgain(page, sandbox);
  await expect(page.getByTestId('previously-ordered-add-btn')).toBeVisible();
  await page.evaluate(() => dispatchEvent(new CustomEvent('storeline:link', { detail: 'storeline://open/services' })));
  await page.getByTestId('bottom-nav-bar-home').tap();
  await expect(page.getByTestId('bottom-nav-bar-home')).toHaveAttribute('aria-selected', 'true');
});

test('the list of orders loads at the next try, and leads to each order and back', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  const [delivered, cancelled] = await sandbox.orders();
  await sandbox.trouble('getOrders', 'serverError');
  await page.goto('/?open=Orders');
  await page.getByTestId('load-again-btn').tap();
  await expect(page.getByTestId(`order-${cancelled!.id}`)).toBeVisible();
  await page.getByRole('tab', { name: 'Na-deliver' }).tap();
  await expect(page.getByTestId(`order-${cancelled!.id}`)).toBeHidden();
  await page.getByTestId(`order-${delivered!.id}`).getByText('Order sa').tap();
  await expect(page.getByTestId('order-details')).toContainText(`#${delivered!.parcels[0]!.reference_id}`);
  await page.goBack();
  await expect(page.getByTestId(`order-${delivered!.id}`)).toBeVisible();
});

test('a tab looks for its orders on later pages before it says that there are none', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  const [first, , last] = await sandbox.orders();
  await sandbox.update('parcels', first!.parcels[0]!.id, { status: 'CANCELLED' });
  await page.route(/\/graphql$/, (route) =>
    route.continue({ postData: route.request().postData()?.replace('"first":20', '"first":1') }),
  );
  await page.goto('/?open=Orders');
  await page.getByRole('tab', { name: 'Na-deliver' }).tap();
  await expect(page.getByTestId(`order-${last!.id}`)).toBeVisible();
});
