import type { Page } from '@playwright/test';
import { fillCart } from './fillCart';
import { openScreen } from './openScreen';
import { pressKeys } from './pressKeys';
import type { Sandbox } from './sandbox';
import { startSignedIn } from './startSignedIn';

type Goods = Readonly<Record<string, number>>;

/**
 * Goes from the home to the ways to pay for these goods of the first supplier. `day` is a row in the list of delivery
 * days.
 */
export const orderGoods = async (page: Page, sandbox: Sandbox, goods: Goods, day: number) => {
  await fillCart(page, sandbox, goods);
  const supplier = { merchantId: '1', merchantName: 'Storeline Direct' };
  await openScreen(page, 'OrderConfirm', supplier);
  await page.getByTestId('confirm-order-btn').tap();
  await page.getByTestId(`delivery-date-${day}`).tap();
  await page.getByTestId('confirm-delivery-date-btn').tap();
};

/** Opens the app and goes on to the ways to pay, by default for an order of ₱690. */
export const openWaysToPay = async (
  page: Page,
  sandbox: Sandbox,
  goods: Goods = { '1101000': 60 },
  { username, day = 3 }: { username?: string; day?: number } = {},
) => {
  await startSignedIn(page, sandbox, username);
  await orderGoods(page, sandbox, goods, day);
};

/** Chooses a way to pay by its id. */
export const choosePayment = async (page: Page, option: number) => {
  await page.getByTestId(`payment-option-${option}`).tap();
  await page.getByTestId('payment-details-pay-btn').tap();
};

/** Chooses coins, and types how many. */
export const chooseCoins = async (page: Page, amount: number) => {
  await choosePayment(page, 3);
  await pressKeys(page, 'enter-amount-', String(amount));
  await page.getByTestId('enter-amount-proceed-btn').last().tap();
};

/** The button that places the order. */
export const confirmId = 'order-payment-confirm-btn';
/** The button that asks again if the result of an order isn't known. */
export const tryAgainId = 'connection-issue-try-again-btn';

export const goodsInCart = (page: Page) =>
  page.evaluate(() => {
    const saved = sessionStorage.getItem('storeline:root.myCart')?.slice(1) ?? '{}';
    return Object.keys(JSON.parse(saved).objProductList ?? {});
  });

/** Taps a button after each of these pauses (in milliseconds), faster than a finger could. */
export const tapRepeatedly = (page: Page, testId: string, pauses = [0, 50, 400]) =>
  page.getByTestId(testId).evaluate((button: HTMLElement, all) => {
    for (const pause of all) setTimeout(() => button.click(), pause);
  }, pauses);
