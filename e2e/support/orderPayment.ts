import type { Page } from '@playwright/test';
import { fillCart } from './fillCart';
import { openScreen } from './openScreen';
import { pressKeys } from './pressKeys';
import type { Sandbox } from './sandbox';
import { rememberSignIn } from './startSignedIn';

type Goods = Readonly<Record<string, number>>;

/**
 * Starts an order of these goods from the first supplier, and opens the screen with the ways to pay. `day` is the row
 * of the chosen day in the list of delivery days.
 */
export const orderGoods = async (page: Page, sandbox: Sandbox, goods: Goods, day: number) => {
  await fillCart(page, sandbox, goods);
  const supplier = { merchantId: '1', merchantName: 'Storeline Direct' };
  await openScreen(page, 'OrderConfirm', supplier);
  await page.getByTestId('confirm-order-btn').tap();
  await page.getByTestId(`delivery-date-${day}`).tap();
  await page.getByTestId('confirm-delivery-date-btn').tap();
};

/** Opens the app, starts an order, and opens the screen with the ways to pay. By default the order is for ₱690. */
export const openWaysToPay = async (
  page: Page,
  sandbox: Sandbox,
  goods: Goods = { '1101000': 60 },
  { username, day = 3 }: { username?: string; day?: number } = {},
) => {
  await rememberSignIn(page, sandbox, username);
  await orderGoods(page, sandbox, goods, day);
};

export const choosePayment = async (page: Page, option: number) => {
  await page.getByTestId(`payment-option-${option}`).tap();
  await page.getByTestId('payment-details-pay-btn').tap();
};

export const chooseCoins = async (page: Page, amount: number) => {
  await choosePayment(page, 3);
  await pressKeys(page, 'enter-amount-', String(amount));
  await page.getByTestId('enter-amount-proceed-btn').last().tap();
};

/** The button that places the order. */
export const confirmId = 'order-payment-confirm-btn';
/** The button that the owner presses after a lost answer. It checks whether the order was placed. */
export const tryAgainId = 'connection-issue-try-again-btn';

export const goodsInCart = (page: Page) =>
  page.evaluate(() => {
    const saved = sessionStorage.getItem('storeline:root.myCart')?.slice(1) ?? '{}';
    return Object.keys(JSON.parse(saved).objProductList ?? {});
  });

/** Taps a button several times. `pauses` are the milliseconds from now to each tap. */
export const tapRepeatedly = (page: Page, testId: string, pauses = [0, 50, 400]) =>
  page.getByTestId(testId).evaluate((button: HTMLElement, all) => {
    for (const pause of all) setTimeout(() => button.click(), pause);
  }, pauses);
