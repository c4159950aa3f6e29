import type { Page } from '@playwright/test';
import { fillCart } from '../support/fillCart';
import { openScreen } from '../support/openScreen';
import { pressKeys } from '../support/pressKeys';
import { rememberSignIn, startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const noodles = '1100001';
const soap = '1114000';
const rice = '3128000';
const crackers = '1110000';

test('a line keeps to the limits of its product, and its owner can remove it', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  // An order must have 6 to 10 pieces of the soap.
  await fillCart(page, sandbox, { [noodles]: 4, [soap]: 6 });
  await page.goto('/?open=OrderHome');
  await page.getByTestId('edit-cart-1').tap();
  // The cart shows the newest product at the top, so this is the soap.
  const quantity = page.getByRole('textbox').first();
  await quantity.fill('99');
  await expect(quantity).toHaveValue('10');
  // While the keyboard is open, the button at the bottom is hidden, so that the products have more room.
  const foot = page.getByTestId('cart-checkout-btn');
  await page.setViewportSize({ width: 390, height: 500 });
  await expect(foot).toBeHidden();
  await page.setViewportSize({ width: 390, height: 844 });
  await expect(foot).toBeVisible();
  await quantity.fill('');
  await quantity.blur();
  await page.getByText(/^(Cancel|Kanselahin)$/).tap();
  await expect(quantity).toHaveValue('6');
  await page.getByTestId('remove-item-0').tap();
  await page.getByText(/^(Remove item|Tanggalin ang item)$/).tap();
  await expect(page.getByTestId('remove-item-1')).toBeHidden();
  await foot.tap();
  await expect(page.getByTestId('confirm-order-btn')).toBeVisible();
  await expect(page.getByText(/Linisa/).filter({ visible: true })).toHaveCount(0);
});

test('a ticked supplier stays ticked only while its cart can be ordered', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox, 'oliva.sabaysabay');
  await fillCart(page, sandbox, { [noodles]: 4, [rice]: 8 });
  await page.goto('/?open=OrderHome');
  const checkout = page.getByTestId('cart-checkout-btn');
  await expect(checkout).toBeDisabled();
  await page.getByTestId('tick-3-check-box').tap();
  await expect(checkout).toBeEnabled();
  await page.getByTestId('edit-cart-3').tap();
  await page.getByRole('textbox').first().fill('2');
  await page.goBack();
  await expect(page.getByTestId('tick-3-check-box')).not.toBeChecked();
  await expect(checkout).toBeDisabled();
  await page.getByTestId('tick-1-check-box').tap();
  await checkout.tap();
  await expect(page.getByTestId('confirm-order-btn')).toBeVisible();
  await expect(page.getByText('Luntian Farms').filter({ visible: true })).toHaveCount(0);
});

test('an order that comes along with an earlier one has no fee on any screen', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox, 'oliva.sabaysabay');
  await fillCart(page, sandbox, { '1101000': 60 });
  await page.goto('/?open=OrderHome');
  await page.getByTestId('cart-checkout-btn').tap();
  await page.getByTestId('confirm-order-btn').tap();
  await expect(page.getByTestId('order-success-track-btn')).toBeVisible();
  await page.goto('/');
  await fillCart(page, sandbox, { '1101000': 8 });
  await page.goto('/?open=OrderHome');
  await expect(page.getByTestId('tick-1-check-box')).toBeChecked();
  const fee = page.getByText('₱49.00').filter({ visible: true });
  await expect(fee).toHaveCount(0);
  await page.getByTestId('edit-cart-1').tap();
  await expect(page.getByText('Subtotal ng order').filter({ visible: true })).toBeVisible();
  await expect(fee).toHaveCount(0);
});

test('goods whose supplier has gone are shown in the cart, and can be taken out', async ({ page, sandbox }) => {
  await sandbox.update('products', rice, { merchant_id: '99' });
  await rememberSignIn(page, sandbox);
  await fillCart(page, sandbox, { [rice]: 8 });
  await openScreen(page, 'OrderPerMerchant', { merchantId: '99', merchantName: '' });
  await expect(page.getByText('Hindi nagde-deliver sa iyo ngayon')).toBeVisible();
  await page.goto('/?open=OrderHome');
  await expect(page.getByText('8 x Bigasin')).toBeVisible();
  await page.getByTestId('remove-undelivered-btn').tap();
  await expect(page.getByRole('button', { name: 'Umorder na' })).toBeVisible();
});

test('the notice of added goods does not cover the checkout, and goes when these goods are removed', async ({
  page,
  sandbox,
}) => {
  await rememberSignIn(page, sandbox, 'oliva.sabaysabay');
  await fillCart(page, sandbox, { [noodles]: 6 });
  await page.goto('/?open=MyTopItems');
  await page.getByTestId('add-qnty-1').tap();
  await page.getByTestId('shelf-checkout-btn').tap();
  const added = page.getByText('1 item ang nasa cart na');
  await expect(added).toBeVisible();
  await page.getByTestId('cart-checkout-btn').tap();
  await expect(page.getByTestId('confirm-order-btn')).toBeVisible();
  await page.goBack();
  await expect(added).toBeVisible();
  await page.getByTestId('edit-cart-1').tap();
  await page.getByTestId('remove-item-0').tap();
  await page.getByText('Tanggalin ang item').tap();
  await expect(added.filter({ visible: true })).toHaveCount(0);
});

/** Chooses how many coins the owner pays for the order from supplier 1. Returns the row that shows this payment. */
const useCoins = async (page: Page, amount: number) => {
  const payment = page.getByTestId('payment-of-1');
  await payment.tap();
  await page.getByTestId('payment-option-3').tap();
  await page.getByTestId('order-payments-btn').tap();
  await pressKeys(page, 'enter-amount-', String(amount));
  const proceed = page.getByTestId('enter-amount-proceed-btn').last();
  // The keypad must not cover the sum.
  const sum = await page.getByTestId('enter-amount-field').boundingBox();
  expect(sum!.y + sum!.height).toBeLessThan((await proceed.boundingBox())!.y);
  await proceed.tap();
  await expect(payment).toContainText(`₱${amount}.00`);
  return payment;
};

test('an order that becomes cheaper than its chosen coins is paid in cash again', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox, 'oliva.sabaysabay');
  await fillCart(page, sandbox, { [noodles]: 4 });
  await page.goto('/?open=OrderHome');
  // If there is only one supplier, it is ticked from the start.
  await expect(page.getByTestId('tick-1-check-box')).toBeChecked();
  const payment = await useCoins(page, 800);
  await page.getByTestId('edit-cart-1').tap();
  await page.getByRole('textbox').first().fill('3');
  await page.goBack();
  await expect(payment).not.toContainText('₱');
  await expect(page.getByTestId('cart-checkout-btn')).toBeEnabled();
});

test('an order whose coins were spent on another phone is refused, and then paid in cash', async ({
  page,
  sandbox,
}) => {
  const oliva = 'oliva.sabaysabay';
  await page.setViewportSize({ width: 360, height: 640 });
  await rememberSignIn(page, sandbox, oliva);
  await fillCart(page, sandbox, { '1101000': 60 });
  await page.goto('/?open=OrderHome');
  const payment = await useCoins(page, 600);
  await page.getByTestId('cart-checkout-btn').tap();
  const confirm = page.getByTestId('confirm-order-btn');
  await expect(confirm).toBeVisible();
  await sandbox.changeStore(oliva, { coins: 5 });
  await confirm.tap();
  await expect(page.getByText('Kulang ang Wallet mo.')).toBeVisible();
  await expect(payment).not.toContainText('₱');
  await page.getByTestId('cart-checkout-btn').tap();
  await page.waitForTimeout(1000);
  await confirm.tap();
  await expect(page.getByTestId('order-success-track-btn')).toBeVisible();
  expect((await sandbox.orders(oliva))[0]?.parcels).toMatchObject([{ payment: { method: 'COD', amount: 690 } }]);
});

test('one tap adds a product that is suggested among the carts, in the smallest possible quantity', async ({
  page,
  sandbox,
}) => {
  await sandbox.update('products', crackers, { min_qty: 6 });
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=OrderHome');
  // Takes as much of the width as a scrollbar on a computer. There must still be room for two columns.
  await page.addStyleTag({ content: '#root { padding-right: 16px }' });
  const buttons = page.getByText('Idagdag sa cart');
  await buttons.first().scrollIntoViewIfNeeded();
  const [place, nextPlace] = [await buttons.first().boundingBox(), await buttons.nth(1).boundingBox()];
  expect(nextPlace!.y).toBe(place!.y);
  await expect(page.getByText(/Min\. 6/)).toBeVisible();
  await buttons.first().tap();
  await expect(page.getByRole('alert')).toContainText('Biskota Plain Crackers 30 g');
  await expect(page.getByText('1 item · ₱42.00')).toBeVisible();
  // The product keeps its place until the owner leaves the screen. Otherwise, a second tap would add the next product.
  await expect(page.getByText('6 pack sa cart')).toBeVisible();
  expect((await buttons.first().boundingBox())!.x).toBe(nextPlace!.x);
  await page.getByTestId('edit-cart-1').tap();
  await page.goBack();
  await expect(page.getByText(/Min\. 6/)).toBeHidden();
});
