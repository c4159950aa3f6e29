import type { Browser } from '@playwright/test';
import { fillCart } from '../../e2e/support/fillCart';
import { Sandbox } from '../../e2e/support/sandbox';
import { packsOf, productsOf } from '../../sandbox/world/catalog/products';
import { World } from '../../sandbox/world/world';
import { tapPlus, tapTo } from './inPage';
import { type Memory, openPhone, told } from './phone';

const goods = productsOf(new World('cart')).flatMap(packsOf);
const inStock = goods.filter(({ merchant_id, stock }) => merchant_id === '1' && stock > 10);
const lines = Object.fromEntries(inStock.slice(0, 100).map(({ id }) => [id, 2]));

const cartButton = '[aria-label^="Cart ko, "]';
const editButton = '[data-testid="edit-cart-1"]';
const firstLine = '[data-testid="remove-item-0"]';
const plusButton = '[data-testid="add-qnty-1"]';

/** Milliseconds from a tap until a cart of 100 lines shows, and then a new quantity in it. */
export interface Cart {
  carts: number;
  lines: number;
  plus: number;
}

export const visitCart = async (browser: Browser, url: string, memory: Memory): Promise<Cart> => {
  const { context, page } = await openPhone(browser, url, memory);
  await page.goto(url);
  await fillCart(page, new Sandbox(page.request), lines);
  await page.reload();
  await page.waitForSelector(cartButton);
  await page.waitForLoadState('networkidle');

  const open = async (button: string, shown: string) => {
    await page.evaluate(tapTo, { button, shown });
    const time = await told<number>(page, 'opened');
    // An owner looks before the next tap; meanwhile the app fetches what that may open.
    await page.waitForTimeout(1000);
    return time;
  };
  const times = { carts: await open(cartButton, editButton), lines: await open(editButton, firstLine) };
  await page.evaluate(tapPlus, plusButton);
  const plus = await told<number>(page, 'plus');
  await context.close();
  return { ...times, plus };
};
