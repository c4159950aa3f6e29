/*
 * Places orders while answers are lost, slow or unclear, or while prices and promotions change,
 * and checks that one order comes of it at a sum the owner has seen. openPayment leads from a
 * filled cart to the confirm button and gives the number of orders before the tap. expectPlaced
 * then wants exactly one more order and an empty cart. Several sums include ₱49 for delivery.
 */
import type { Page } from '@playwright/test';
import type { Trouble } from '../sandbox/trouble';
import { fillCart } from './support/fillCart';
import type { Sandbox } from './support/sandbox';
import { startSignedIn } from './support/startSignedIn';
import { expect, test } from './support/test';

/** ₱11.50 each, and no promotion for them. */
const noodles = '1101000';
/** ₱9.50 each, with 4 % off by the promotion 502. */
const powder = '1112000';

const confirm = (page: Page) => page.getByTestId('order-payment-confirm-btn');

/** From a filled cart to the last look at the order. Gives how many orders the store has. */
const openPayment = async (page: Page, sandbox: Sandbox, lines: Record<string, number> = { [noodles]: 60 }) => {
  await startSignedIn(page, sandbox);
  await fillCart(page, sandbox, lines);
  // The screen takes its parameters as JSON in the address, so they have to be encoded.
  const order = encodeURIComponent(JSON.stringify({ merchantId: '1', merchantName: 'Storeline Direct' }));
  await page.goto(`/?open=OrderConfirm&with=${order}`);
  await page.getByTestId('confirm-order-btn').tap();
  await page.getByTestId('delivery-date-3').tap();
  await page.getByTestId('confirm-delivery-date-btn').tap();
  await page.getByTestId('payment-option-1').tap();
  await page.getByTestId('payment-details-pay-btn').tap();
  await expect(confirm(page)).toBeVisible();
  return (await sandbox.orders()).length;
};

/** Taps faster than a finger could. */
const tapThrice = (page: Page, testId: string) =>
  page.getByTestId(testId).evaluate((button: HTMLElement) => {
    // The clicks come 0, 50 and 400 ms after the call and run inside the page. They skip
    // Playwright's wait for a button that is ready, which would spread them out.
    for (const pause of [0, 50, 400]) setTimeout(() => button.click(), pause);
  });

/** From the screen that tells that the end isn't known. What is tapped within a second would count as a double tap. */
const tryAgain = async (page: Page) => {
  await page.waitForTimeout(1000);
  await page.getByTestId('connection-issue-try-again-btn').tap();
};

const goodsInCart = (page: Page) =>
  page.evaluate(() => {
    // The first character of the saved value isn't part of the JSON and is cut off. A cart that
    // was never saved counts as empty.
    const saved = sessionStorage.getItem('storeline:root.myCart')?.slice(1) ?? '{}';
    return Object.keys(JSON.parse(saved).objProductList ?? {});
  });

const expectPlaced = async (page: Page, sandbox: Sandbox, before: number) => {
  // The button goes away once the app has finished with the order. Counting the orders earlier
  // could miss one that is still on its way.
  await expect(confirm(page)).toBeHidden({ timeout: 20_000 });
  await expect.poll(() => goodsInCart(page)).toEqual([]);
  expect(await sandbox.orders()).toHaveLength(before + 1);
};

test('an order that is tapped thrice is placed once, for the sum shown, and nothing of it stays open', async ({
  page,
  sandbox,
}) => {
  const before = await openPayment(page, sandbox);
  // 60 pieces at ₱11.50 make ₱690.00, and ₱49.00 for delivery makes ₱739.00.
  await expect(page.getByText('₱739.00').last()).toBeVisible();
  // The answer takes longer than the 400 ms of the last click, so all three clicks fall within the
  // first request.
  await sandbox.trouble('orderCreate', 'slow', { wait: 1500 });
  await tapThrice(page, 'order-payment-confirm-btn');
  await expectPlaced(page, sandbox, before);
  const [parcel] = (await sandbox.orders())[0]!.parcels;
  expect(Number(parcel?.total) + Number(parcel?.delivery_charges)).toBe(739);
  await page.goBack();
  await expect(page.getByTestId('payment-details-pay-btn')).toBeHidden();
  await expect(confirm(page)).toBeHidden();
});

const unclear: Trouble['kind'][] = ['answerLost', 'nullAnswer', 'unknownError', 'serverError'];
for (const kind of unclear) {
  test(`an order with an unclear answer is placed once, however often it is asked for (${kind})`, async ({
    page,
    sandbox,
  }) => {
    const before = await openPayment(page, sandbox);
    await sandbox.trouble('orderCreate', kind);
    await confirm(page).tap();
    // After a server error the app leaves the next step to the owner and keeps the goods in the
    // cart. With the other kinds it finds out by itself what became of the order.
    if (kind === 'serverError') {
      await expect(confirm(page)).toBeHidden();
      expect(await goodsInCart(page)).toEqual([noodles]);
      await tryAgain(page);
    }
    await expectPlaced(page, sandbox, before);
    const sent = await sandbox.requests('orderCreate');
    // However many requests went out, they must share one reference. A new one for each try would
    // make them look like different orders.
    expect(new Set(sent.map(({ fields }) => JSON.parse(String(fields.meta)).reference)).size).toBe(1);
  });
}

test('an order that was placed after all is found before its promotions are judged again', async ({
  page,
  sandbox,
}) => {
  const before = await openPayment(page, sandbox, { [powder]: 60 });
  await sandbox.trouble('orderCreate', 'answerLost');
  // With this lookup failing too, the app can't learn that the order exists, and has to offer
  // another try.
  await sandbox.trouble('getOrders', 'serverError');
  await confirm(page).tap();
  await expect(page.getByTestId('connection-issue-try-again-btn')).toBeVisible();
  // The promotion ends after the order was placed. If the app judged the promotions first, it
  // would ask about a new sum for goods that are already ordered.
  await sandbox.update('promotions', '502', { display_end_time: '2020-01-01 00:00:00' });
  await tryAgain(page);
  await expect(page.getByText('Natuloy ang huli mong order.')).toBeVisible();
  await expectPlaced(page, sandbox, before);
  expect(await sandbox.requests('orderCreate')).toHaveLength(1);
});

test('an order that was placed while the app was closed takes its goods out of the cart at the next start', async ({
  page,
  sandbox,
}) => {
  const before = await openPayment(page, sandbox);
  await sandbox.trouble('orderCreate', 'slow', { wait: 1500 });
  await confirm(page).tap();
  // The page may be left only after the request has reached the service, or leaving could cancel
  // it.
  await expect.poll(async () => (await sandbox.requests('orderCreate')).length).toBe(1);
  await page.goto('about:blank');
  await expect.poll(async () => (await sandbox.orders()).length).toBe(before + 1);
  // The same tab keeps its session storage, so the app starts with the old cart and has to clear
  // it.
  await page.goto('/');
  await expect(page.getByText('Natuloy ang huli mong order.')).toBeVisible();
  expect(await goodsInCart(page)).toEqual([]);
});

test('an order goes out without a promotion that has ended only at the sum that its owner agrees to', async ({
  page,
  sandbox,
}) => {
  const before = await openPayment(page, sandbox, { [powder]: 60 });
  // 60 pieces at ₱9.50 make ₱570.00. Less 4 % (₱22.80) and plus ₱49.00, that is ₱596.20. Without
  // the promotion it is ₱619.00.
  await expect(page.getByText('₱596.20').last()).toBeVisible();
  await sandbox.update('promotions', '502', { display_end_time: '2020-01-01 00:00:00' });
  await confirm(page).tap();
  await expect(page.getByText('₱619.00 na ang kabuuan')).toBeVisible();
  expect(await sandbox.orders()).toHaveLength(before);
  await tapThrice(page, 'order-without-promos-btn');
  await expectPlaced(page, sandbox, before);
  // The parcel's total leaves out the delivery, so it is 570 and not 619.
  expect((await sandbox.orders())[0]?.parcels[0]?.total).toBe(570);
});

test('an owner who changes the cart instead comes back to the same order', async ({ page, sandbox }) => {
  await openPayment(page, sandbox, { [powder]: 60 });
  await sandbox.update('promotions', '502', { display_end_time: '2020-01-01 00:00:00' });
  await confirm(page).tap();
  await page.getByTestId('order-payment-edit-cart-btn').tap();
  await expect(page.getByTestId('confirm-order-btn')).toBeVisible();
  await expect(page.getByText('Putix Sun Fresh Laundry Powder').last()).toBeVisible();
});

test('a price that has risen is told, and the next try goes by it', async ({ page, sandbox }) => {
  const before = await openPayment(page, sandbox);
  // 60 pieces at ₱12 make the ₱720.00 that the message names, without the delivery.
  await sandbox.update('products', noodles, { price: 12 });
  await confirm(page).tap();
  await expect(page.getByText(/₱720\.00 na ngayon/).first()).toBeVisible();
  expect(await sandbox.orders()).toHaveLength(before);
  await page.getByTestId('order-status-order-again-btn').tap();
  await page.getByTestId('payment-option-1').tap();
  await page.getByTestId('payment-details-pay-btn').tap();
  // Keeps the next tap from counting as a double tap, as in tryAgain.
  await page.waitForTimeout(1000);
  await confirm(page).tap();
  await expectPlaced(page, sandbox, before);
});
