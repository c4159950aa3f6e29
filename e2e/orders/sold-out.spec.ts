import { fillCart } from '../support/fillCart';
import { choosePayment, confirmId, openWaysToPay } from '../support/orderPayment';
import { rememberSignIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const noodles = '1101000';
const soap = '1114000';
const others = ['1104000', '1105000', '1106000', '1107000', '1108000', '1109000', '1110000'];

test('the owner hears what is sold out before the checkout, and can order the rest', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox);
  const soldOut = [...others, soap];
  await fillCart(page, sandbox, { [noodles]: 60, ...Object.fromEntries(soldOut.map((id) => [id, 6])) });
  await page.goto('/?open=OrderHome');
  const checkout = page.getByTestId('checkout-1');
  await expect(checkout).toBeVisible();
  // Wait until the app has sent the cart, and let the goods sell out only then. Otherwise the app itself would remove
  // them from the cart.
  await expect.poll(async () => (await sandbox.cart()).length).toBe(9);
  for (const id of soldOut) await sandbox.update('products', id, { stock: 0 });
  const notChecked = page.getByText('Hindi matingnan kung may stock pa ang order mo. Subukan ulit.');
  for (const trouble of ['serverError', 'nullAnswer'] as const) {
    await sandbox.trouble('getLumoOosChecker', trouble);
    await checkout.tap();
    await expect(notChecked).toBeVisible();
    await expect(notChecked).toBeHidden();
  }
  await checkout.tap();
  // The sold-out goods are a list of their own, in a sheet that another list has opened.
  await page.getByTestId(`notify-${others[0]}`).hover();
  await page.mouse.wheel(0, 2000);
  await expect(page.getByTestId(`notify-${soap}`)).toBeInViewport({ ratio: 1 });
  await expect(page.getByTestId(`notify-${noodles}`)).toBeHidden();
  await page.getByTestId('oos-proceed').tap();
  await expect(page.getByTestId('confirm-order-btn')).toBeVisible();
  await expect(page.getByText(/Linisa/).filter({ visible: true })).toHaveCount(0);
});

test('a supplier is not ticked if the rest of its goods is less than the smallest order', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox, 'oliva.sabaysabay');
  await fillCart(page, sandbox, { [noodles]: 60, [soap]: 6, '3128000': 8 });
  await page.goto('/?open=OrderHome');
  const tick = page.getByTestId('tick-1-check-box');
  await expect(tick).toBeVisible();
  await expect.poll(async () => (await sandbox.cart('oliva.sabaysabay')).length).toBe(3);
  await sandbox.update('products', noodles, { stock: 0 });
  await tick.tap();
  await page.getByTestId('oos-proceed').tap();
  await expect(page.getByTestId('add-items-1')).toBeVisible();
  await expect(tick).not.toBeChecked();
});

test('if goods ran short and the rest is less than the smallest order, the order leads back to the cart', async ({
  page,
  sandbox,
}) => {
  await openWaysToPay(page, sandbox, { [noodles]: 60 });
  await sandbox.update('products', noodles, { stock: 10 });
  await choosePayment(page, 1);
  // The app asks how many noodles are left, and the answer comes late. The app must wait for this answer, because the
  // 10 pieces that are left cost less than the smallest order.
  await sandbox.trouble('getProductsV2', 'slow', { wait: 2000 });
  await page.getByTestId(confirmId).tap();
  await page.getByTestId('order-status-order-again-btn').tap();
  await expect(page.getByText('mula sa supplier na ito para maka-checkout')).toBeVisible();
  await page.getByTestId('confirm-order-btn').tap();
  await expect(page.getByTestId('cart-add-items-btn')).toBeVisible();
});

test('an order with more pieces and packs than the stock leads back to the cart', async ({ page, sandbox }) => {
  await openWaysToPay(page, sandbox, { [noodles]: 60, '1101001': 2 });
  // 100 pieces are enough for the single pieces or for the packs, but not for both.
  await sandbox.update('products', noodles, { stock: 100 });
  await choosePayment(page, 1);
  await page.getByTestId(confirmId).tap();
  await expect(page.getByText('100 na lang, kasama ang nasa mga pack').first()).toBeVisible();
  await page.getByTestId('order-status-order-again-btn').tap();
  await expect(page.getByTestId('confirm-order-btn')).toBeVisible();
});
