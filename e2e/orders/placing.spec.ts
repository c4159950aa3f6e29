import type { Page } from '@playwright/test';
import type { Product } from '../../sandbox/world/catalog/products';
import { day, setClocks, tomorrowAt, wait } from '../support/clocks';
import {
  choosePayment,
  confirmId,
  goodsInCart,
  openWaysToPay,
  orderGoods,
  tapRepeatedly,
  tryAgainId,
} from '../support/orderPayment';
import type { Sandbox } from '../support/sandbox';
import { enterSentCode } from '../support/signIn';
import { expect, test } from '../support/test';
import { tryAgain } from '../support/tryAgain';

/** ₱11.50 each, and no promotion for them. */
const noodles = '1101000';
/** ₱9.50 each, with 4 % off by the promotion 502. */
const powder = '1112000';

const confirm = (page: Page) => page.getByTestId(confirmId);

/** Goes from a filled cart to the last screen before the order. Returns how many orders the store has. */
const openPayment = async (page: Page, sandbox: Sandbox, goods: Record<string, number> = { [noodles]: 60 }) => {
  await openWaysToPay(page, sandbox, goods);
  await choosePayment(page, 1);
  await expect(confirm(page)).toBeVisible();
  return (await sandbox.orders()).length;
};

const sendOrder = async (page: Page, sandbox: Sandbox, goods: Record<string, number>, day = 1) => {
  await page.goto('/');
  await orderGoods(page, sandbox, goods, day);
  await choosePayment(page, 1);
  await confirm(page).tap();
};

const expectPlaced = async (page: Page, sandbox: Sandbox, before: number) => {
  await expect(confirm(page)).toBeHidden({ timeout: 20_000 });
  await expect.poll(() => goodsInCart(page)).toEqual([]);
  expect(await sandbox.orders()).toHaveLength(before + 1);
};

test('an order that is tapped three times is placed once, for the sum shown, and no screen of it stays open', async ({
  page,
  sandbox,
}) => {
  const before = await openPayment(page, sandbox);
  await expect(page.getByText('₱739.00').last()).toBeVisible();
  await sandbox.trouble('orderCreate', 'slow', { wait: 1500 });
  await tapRepeatedly(page, confirmId);
  await expectPlaced(page, sandbox, before);
  const [parcel] = (await sandbox.orders())[0]!.parcels;
  expect(Number(parcel?.total) + Number(parcel?.delivery_charges)).toBe(739);
  await page.goBack();
  await expect(page.getByTestId('payment-details-pay-btn')).toBeHidden();
  await expect(confirm(page)).toBeHidden();
});

test('if an order was placed after all, the app finds it before it checks its promotions again', async ({
  page,
  sandbox,
}) => {
  const before = await openPayment(page, sandbox, { [powder]: 60 });
  await sandbox.trouble('orderCreate', 'answerLost');
  await sandbox.trouble('getOrders', 'serverError');
  await confirm(page).tap();
  await expect(page.getByTestId(tryAgainId)).toBeVisible();
  await sandbox.update('promotions', '502', { display_end_time: '2020-01-01 00:00:00' });
  // A tap within a second would count as the second half of a double tap.
  await page.waitForTimeout(1000);
  await page.getByTestId(tryAgainId).tap();
  await expect(page.getByText('Natuloy ang huli mong order.')).toBeVisible();
  await expectPlaced(page, sandbox, before);
  expect(await sandbox.requests('orderCreate')).toHaveLength(1);
});

test('if a promotion has ended, the order is sent only after its owner has agreed to the new sum', async ({
  page,
  sandbox,
}) => {
  const before = await openPayment(page, sandbox, { [powder]: 60 });
  await expect(page.getByText('₱596.20').last()).toBeVisible();
  await sandbox.update('promotions', '502', { display_end_time: '2020-01-01 00:00:00' });
  await confirm(page).tap();
  await expect(page.getByText('₱619.00 na ang kabuuan')).toBeVisible();
  expect(await sandbox.orders()).toHaveLength(before);
  await tapRepeatedly(page, 'order-without-promos-btn');
  await expectPlaced(page, sandbox, before);
  expect((await sandbox.orders())[0]?.parcels[0]?.total).toBe(570);
});

test('an owner who changes the cart instead comes back to the same order, with its deal', async ({ page, sandbox }) => {
  // 200 × ₱9.50 and 4 × ₱64 are enough for the deal of ₱100 off.
  await openPayment(page, sandbox, { [powder]: 200, '1112010': 4 });
  await sandbox.update('promotions', '502', { display_end_time: '2020-01-01 00:00:00' });
  await confirm(page).tap();
  await page.getByTestId('order-payment-edit-cart-btn').tap();
  await expect(page.getByTestId('confirm-order-btn')).toBeVisible();
  await expect(page.getByText('Putix Sun Fresh Laundry Powder').last()).toBeVisible();
  await expect(page.getByText('CART100').filter({ visible: true })).toBeVisible();
});

const changes: [what: string, change: Partial<Product>, says: RegExp, amount: number][] = [
  ['a higher price', { price: 12 }, /₱720\.00 na ngayon/, 720],
  ['fewer goods', { stock: 55 }, /55 na lang/, 632.5],
];
for (const [what, change, says, amount] of changes) {
  test(`an order is refused for ${what}, and the next try works`, async ({ page, sandbox }) => {
    const before = await openPayment(page, sandbox);
    await sandbox.update('products', noodles, change);
    await confirm(page).tap();
    await expect(page.getByText(says).first()).toBeVisible();
    expect(await sandbox.orders()).toHaveLength(before);
    await page.getByTestId('order-status-order-again-btn').tap();
    await choosePayment(page, 1);
    await page.waitForTimeout(1000);
    await confirm(page).tap();
    await expectPlaced(page, sandbox, before);
    expect((await sandbox.orders())[0]?.parcels).toMatchObject([{ payment: { amount } }]);
  });
}

test('an order that is refused because the deals are missing says so, and can be placed once they load', async ({
  page,
  sandbox,
}) => {
  await sandbox.trouble('getSuggestionBlock', 'serverError', { times: 99 });
  const before = await openPayment(page, sandbox, { [powder]: 60 });
  await expect(page.getByText('₱619.00').last()).toBeVisible();
  await confirm(page).tap();
  await expect(page.getByText(/₱547\.20 na ngayon/).first()).toBeVisible();
  const missing = page.getByText('Hindi makuha ang mga deal mo.').filter({ visible: true });
  await expect(missing).toBeVisible();
  await tryAgain(page, sandbox);
  await expect(missing).toBeHidden();
  await page.getByTestId('order-status-order-again-btn').tap();
  await choosePayment(page, 1);
  await expect(page.getByText('₱596.20').last()).toBeVisible();
  await confirm(page).tap();
  await expectPlaced(page, sandbox, before);
});

test('an order for a day that has filled up is refused, and leads to the days that are left', async ({
  page,
  sandbox,
}) => {
  const before = await openPayment(page, sandbox);
  // A day later, the chosen day is the fourth in the list. The sandbox always shows the fourth day as full.
  await sandbox.forward(24 * 3_600_000);
  await confirm(page).tap();
  await page.waitForTimeout(1000);
  await page.getByTestId(tryAgainId).tap();
  await expect(page.getByText(/Pumili ng ibang petsa/).first()).toBeVisible();
  await page.getByText('Pumili ng bagong petsa').tap();
  await expect(page.getByRole('radio', { checked: true }).filter({ visible: true })).toHaveCount(0);
  await page.getByTestId('delivery-date-1').tap();
  await page.getByTestId('confirm-delivery-date-btn').tap();
  await choosePayment(page, 1);
  await confirm(page).tap();
  await expectPlaced(page, sandbox, before);
});

test('an order for a day that costs more since midnight is refused once, and leads to the days', async ({
  page,
  sandbox,
}) => {
  await setClocks(page, sandbox, tomorrowAt('23:50'));
  await openWaysToPay(page, sandbox, undefined, { day: 1 });
  await choosePayment(page, 1);
  await expect(confirm(page)).toBeVisible();
  await wait(page, sandbox, 0.5);
  await confirm(page).tap();
  await page.getByText('Pumili ng bagong petsa').tap();
  await expect(page.getByTestId('delivery-date-0')).toContainText('+₱49.00');
});

test('if the sign-in ends during an order, its owner reads after the next sign-in that nothing was sent', async ({
  page,
  sandbox,
}) => {
  const before = await openPayment(page, sandbox, { [powder]: 80 });
  await sandbox.forward(31 * day);
  await confirm(page).tap();
  await enterSentCode(page, sandbox);
  await expect(page.getByText('Hindi pa naipadala ang order')).toBeVisible();
  expect(await goodsInCart(page)).toEqual([powder]);
  expect(await sandbox.orders()).toHaveLength(before);
});

test('a product that was just ordered can be ordered again, and opens with its packs', async ({ page, sandbox }) => {
  const before = await openPayment(page, sandbox, { [powder]: 80 });
  await confirm(page).tap();
  await expectPlaced(page, sandbox, before);
  await page.goto('/?open=MerchantListingPage');
  await page
    .getByTestId(/^order-again-product-/)
    .filter({ hasText: 'Putix Sun' })
    .first()
    .tap();
  await expect(page.getByTestId('quick-add-plus-0')).toBeVisible();
  await expect(page.getByText('Putix Sun').last()).toBeInViewport();
});

test('the same goods are ordered again only after a yes or a cancellation, and other goods at once', async ({
  page,
  sandbox,
}) => {
  const before = await openPayment(page, sandbox);
  await confirm(page).tap();
  await expectPlaced(page, sandbox, before);
  await sendOrder(page, sandbox, { [noodles]: 60 });
  await expect(page.getByText('Na-order mo na ito kanina')).toBeVisible();
  await page.getByText('Huwag na').tap();
  await expect(confirm(page)).toBeVisible();
  expect(await sandbox.orders()).toHaveLength(before + 1);
  await page.waitForTimeout(1000);
  await confirm(page).tap();
  await page.getByText('Mag-order ulit').tap();
  await expectPlaced(page, sandbox, before + 1);
  await sendOrder(page, sandbox, { [noodles]: 70 });
  await expectPlaced(page, sandbox, before + 2);

  // Once all three orders are cancelled, the owner needs new ones.
  for (const { parcels } of (await sandbox.orders()).slice(0, 3)) {
    await sandbox.update('parcels', parcels[0]!.id, { status: 'CANCELLED' });
  }
  await sendOrder(page, sandbox, { [noodles]: 60 });
  await expectPlaced(page, sandbox, before + 3);
});

/** Sends two orders. Both are still on their way to the service, which then places only the first one. */
const sendTwo = async (page: Page, sandbox: Sandbox, first: Record<string, number>, second: Record<string, number>) => {
  const before = await openPayment(page, sandbox, first);
  await sandbox.trouble('orderCreate', 'slow', { wait: 600_000, times: 2 });
  await confirm(page).tap();
  await expect.poll(async () => (await sandbox.requests('orderCreate')).length).toBe(1);
  await page.goto('about:blank');
  await sendOrder(page, sandbox, second, 3);
  await expect.poll(async () => (await sandbox.requests('orderCreate')).length).toBe(2);
  return before;
};

test('if an earlier order arrives in place of a smaller one, its owner sees the earlier one', async ({
  page,
  sandbox,
}) => {
  const before = await sendTwo(page, sandbox, { [noodles]: 90 }, { [noodles]: 60 });
  await sandbox.endTrouble();
  await expect(page.getByText('Natuloy ang huli mong order.')).toBeVisible();
  // 90 × ₱11.50, and ₱49 for the delivery.
  await expect(page.getByText('₱1,084.00').filter({ visible: true }).first()).toBeVisible();
  await expectPlaced(page, sandbox, before);
});

test('if the app is closed while an earlier order arrives in place of a later one, only the ordered goods count', async ({
  page,
  sandbox,
}) => {
  await sendTwo(page, sandbox, { [noodles]: 60 }, { [powder]: 60 });
  await page.goto('about:blank');
  await sandbox.endTrouble();
  // On a busy machine, the message can be gone before the page counts as open.
  const told = page.getByText('Natuloy ang huli mong order.').waitFor();
  await page.goto('/');
  await told;
  expect(await goodsInCart(page)).toEqual([powder]);
  // If the message was shown for less than a second, the next start of the app tells it again, and clears the cart again.
  await page.waitForTimeout(1000);
  await sendOrder(page, sandbox, { [noodles]: 60 });
  // The app knows only the sum of the goods that were not ordered, so the question names none.
  const question = page.getByRole('dialog').filter({ hasText: 'Na-order mo na ito kanina' });
  await expect(question).toBeVisible();
  await expect(question).not.toContainText('₱');
});
