import { fillCart } from '../../e2e/support/fillCart';
import { Sandbox } from '../../e2e/support/sandbox';
import { packsOf, productsOf } from '../../sandbox/world/catalog/products';
import { World } from '../../sandbox/world/world';
import { Phone, type Setting } from './phone';

const goods = productsOf(new World('cart')).flatMap(packsOf);
const inStock = goods.filter(({ merchant_id, stock }) => merchant_id === '1' && stock > 10);
const lines = Object.fromEntries(inStock.slice(0, 100).map(({ id }) => [id, 2]));

const cartButton = '[aria-label^="Cart ko, "]';
const editButton = '[data-testid="edit-cart-1"]';
const firstLine = '[data-testid="remove-item-0"]';
const plusButton = '[data-testid="add-qnty-1"]';
/** The lower part of the cart, with its sums, its deals and the button to order. */
const foot = ':has(> [data-testid="cart-checkout-btn"])';

/** Measures a cart of 100 lines. Returns the milliseconds until the carts, the lines and a new quantity can be seen. */
export const visitCart = async (setting: Setting) => {
  const phone = await Phone.open(setting);
  const { page } = phone;
  await page.goto(setting.url);
  await fillCart(page, new Sandbox(page.request), lines);
  // On a phone, the app's code is compiled before it runs. A browser keeps the compiled code only from the third start
  // on, so the app starts twice more here.
  for (let opening = 0; opening < 2; opening++) {
    await page.reload();
    await page.waitForSelector(cartButton);
    await page.waitForLoadState('networkidle');
  }
  const { carts } = await phone.tap(cartButton, { carts: editButton });
  const opened = await phone.tap(editButton, { lines: firstLine });
  await page.waitForSelector(foot);
  const { line, sums } = await phone.tap(plusButton, { line: `:has(> ${plusButton}) input`, sums: foot });
  await phone.close();
  return { carts, lines: opened.lines, plus: Math.max(line, sums) };
};
