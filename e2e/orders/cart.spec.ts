/*
 * Checks what happens to a stored cart between visits: prices change, products are withdrawn,
 * another owner signs in, storage fills up or the connection goes. The tests act as the shopper
 * through `page`, and use `sandbox` both to change the catalog and to read the cart that the app
 * has sent. The app sends its cart on its own schedule, so the tests poll for the first result
 * before they compare details.
 */
import { productsOf } from '../../sandbox/world/catalog/products';
import { World } from '../../sandbox/world/world';
import { fillCart } from '../support/fillCart';
import { comeToRest } from '../support/lookFirst';
import { openScreen } from '../support/openScreen';
import { enterSentCode } from '../support/signIn';
import { signOut } from '../support/signOut';
import { rememberSignIn, startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

/** A cart as it was stored at the last visit. */
const savedCart = (lines: Record<string, number>) => {
  // At a price of 1, the amount equals the quantity. A line of 3 pieces gets the quantity 3 and
  // the amount 3.
  const entry = ([id, quantity]: [string, number]) => {
    const productInfo = { id, merchant_id: '1', price: 1, quantity };
    return [id, { quantity, amount: quantity, productInfo, merchant_id: '1', addedAt: '0', cart_item_birth: '0' }];
  };
  // The cart is keyed by product id and stored as JSON text under one key.
  const objProductList = Object.fromEntries(Object.entries(lines).map(entry));
  return { 'root.myCart': JSON.stringify({ objProductList }) };
};

test('at the next visit, cart and shelf have the prices of today, and no products that were withdrawn', async ({
  page,
  sandbox,
}) => {
  // The third product doesn't change, so it shows that the update leaves other lines alone.
  const [dearer, withdrawn, same] = ['1100000', '1100010', '1101000'];
  const shelf = '/?open=ProductShelfUI&with={"merchantId":"1"}';
  const card = (name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) });
  await rememberSignIn(page, sandbox);
  await page.goto(shelf);
  // See the card once before the product is withdrawn. Otherwise, the count of 0 at the end would
  // also pass with a wrong name.
  await expect(card('Sabawan Chicken Noodles 80').first()).toBeVisible();
  await fillCart(page, sandbox, { [dearer]: 3, [withdrawn]: 2, [same]: 1 });
  await sandbox.update('products', dearer, { price: 12.5 });
  // Only the first of these three is in the cart. The other two are withdrawn as well, because no
  // card of that name may stay on the shelf.
  for (const pack of [withdrawn, '1100011', '1100012']) await sandbox.update('products', pack, { is_disabled: true });
  await page.goto(shelf);
  // The first product now costs ₱12.50, less 6%, which is ₱11.75.
  const prices = async () => (await sandbox.cart()).map(({ quantity, price }) => [quantity, price]);
  // The line with 2 pieces is gone, and the other two keep their order and quantities.
  await expect.poll(prices).toEqual([
    [3, 11.75],
    [1, 11.5],
  ]);
  await expect(card('Sabawan Chicken Noodles 55').first()).toContainText('₱11.75');
  await expect(card('Sabawan Chicken Noodles 80')).toHaveCount(0);
});

test('a long cart is sent with the prices of its total, and the next owner on the phone gets a new cart', async ({
  page,
  sandbox,
}) => {
  const goods = productsOf(new World('')).filter(({ merchant_id }) => merchant_id === '1');
  // One piece each of up to 80 products.
  const lines = Object.fromEntries(goods.slice(0, 80).map(({ id }) => [id, 1]));
  await startSignedIn(page, sandbox, undefined, savedCart(lines));
  // This is a lower bound, not the exact number of lines. It keeps the test from reading the cart
  // before the app has sent it.
  await expect.poll(async () => (await sandbox.cart()).length).toBeGreaterThan(60);
  const cart = await sandbox.cart();
  const total = cart.reduce((sum, { quantity, price }) => sum + quantity * price, 0);
  // In the saved cart, each piece costs ₱1. The app must replace this old price with the current price.
  expect(cart.every(({ price }) => price > 1)).toBe(true);
  const told = await page.getByRole('button', { name: 'Cart ko, ₱' }).getAttribute('aria-label');
  // Only digits and dots are kept, so a label with "₱1,234.50" gives 1234.5. The comparison allows
  // for rounding in the sum, but for less than five centavos.
  expect(Number(told?.replace(/[^\d.]/g, ''))).toBeCloseTo(total, 1);
  await signOut(page);
  await page.getByTestId('terms-data-privacy-modal-agree-btn').tap();
  await page.getByTestId('get-started-log-in-btn').tap();
  await page.getByTestId('login-number-input').pressSequentially('09171234508');
  await page.getByTestId('login-btn').tap();
  await enterSentCode(page, sandbox, '09171234508');
  // Wait for the second request. Before it, the new owner's cart could be empty merely because
  // nothing had been sent yet.
  await expect.poll(async () => (await sandbox.requests('upsert_cart')).length).toBe(2);
  expect(await sandbox.cart('pilar.textlang')).toEqual([]);
  await page.locator('[data-testid^="home-product-"]').first().tap();
  await page.getByTestId('quick-add-plus-0').tap();
  await page.getByTestId('quick-add').tap();
  await expect(page.getByRole('button', { name: 'Cart ko, ₱' })).toBeVisible();
  await page.reload();
  await expect.poll(() => sandbox.cart('pilar.textlang')).toHaveLength(1);
  // The first owner's cart must equal the copy taken before the sign-out, although the second
  // owner has added goods since.
  expect(await sandbox.cart()).toEqual(cart);
});

test('a cart is still there after a visit to all shops on a phone that is nearly full', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await expect(page.getByTestId('home-merchant-1')).toBeVisible();
  // Fill the phone's storage. Then the cart fits only if the app deletes the products that it has stored.
  await page.evaluate(() => {
    const piece = 'x'.repeat(150_000);
    // The loop has no end condition. It stops when the storage refuses a piece.
    for (let index = 0; ; index++) {
      try {
        sessionStorage.setItem(`other ${index}`, piece);
      } catch {
        // Less than one piece was free, so removing one leaves room for one to two pieces, about
        // 150,000 to 300,000 characters.
        return sessionStorage.removeItem('other 0');
      }
    }
  });
  const add = async (merchantId: string) => {
    await openScreen(page, 'ProductShelfUI', { merchantId });
    await page.locator('[data-testid$="-add"]').first().tap();
    await page.getByTestId('quick-add-plus-0').tap();
    await page.getByTestId('quick-add').tap();
    await comeToRest(page);
  };
  await add('1');
  for (const merchantId of ['2', '3', '4']) await add(merchantId);
  // This loads the app anew, so the four carts can't come from the memory of the page.
  await page.goto('/?open=OrderHome');
  await expect(page.getByTestId(/^edit-cart-/)).toHaveCount(4);
});

test('goods can be removed from the cart without a connection', async ({ page, context, sandbox }) => {
  await rememberSignIn(page, sandbox);
  await fillCart(page, sandbox, { '1101000': 5, '1112000': 2 });
  await page.goto('/');
  const cart = page.getByLabel(/^Cart ko/).first();
  // The page must have loaded before the connection goes, because from then on the test moves only
  // inside the app.
  await expect(cart).toBeVisible();
  await context.setOffline(true);
  await cart.tap();
  await page.getByTestId('edit-cart-1').tap();
  await page.getByTestId('remove-item-1').tap();
  await page.getByRole('dialog').getByRole('button').first().tap();
  // Rows count from 0. When one of two is removed, the remaining one has the index 0, and no row
  // has the index 1.
  await expect(page.getByTestId('remove-item-1')).toBeHidden();
  await expect(page.getByTestId('remove-item-0')).toBeVisible();
});
