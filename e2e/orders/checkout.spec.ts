/*
 * Takes orders from the cart to the success screen and checks the steps where the choice of a date
 * or a payment can go wrong. Each test fills a cart through `fillCart`, walks through the screens
 * by their test ids, and, where an order is placed, compares it with what `sandbox` has recorded.
 * Failures, flags and clocks are set before the screen that depends on them opens, because the app
 * could otherwise load its data too early.
 */
import type { Locator } from '@playwright/test';
import { day, setClocks, toDate, tomorrowAt, wait } from '../support/clocks';
import { fillCart } from '../support/fillCart';
import { openScreen } from '../support/openScreen';
import { pressKeys } from '../support/pressKeys';
import { rememberSignIn, startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

/** This store orders from several suppliers at once. */
const oliva = 'oliva.sabaysabay';
/** Changes a date such as "2027-01-05" to the text that the app shows: "Tue, Jan 5". */
const dayOf = (date = '') =>
  new Date(`${date}T00:00`).toLocaleDateString('en', { weekday: 'short', month: 'short', day: 'numeric' });
/**
 * With these parameters, a test can open the order screen directly, without going through the list
 * of carts.
 */
const supplierOrder = { merchantId: '1', merchantName: 'Storeline Direct' };

test('delivery dates that could not be loaded come at the next try, and the order keeps the chosen date', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  await fillCart(page, sandbox, { '1101000': 60 });
  // The delivery dates fail to load two times: when the screen opens, and at the first press of the button.
  await sandbox.trouble('getDeliveryDate', 'serverError', { times: 2 });
  await openScreen(page, 'OrderConfirm', supplierOrder);
  await page.getByTestId('confirm-order-btn').tap();
  // Both failures are used up by now, so this third request gets the dates.
  await page.getByTestId('network-error-retry-btn').tap();
  // No date is chosen yet. The press must bring up the message and not go on to the payment.
  await page.getByTestId('confirm-delivery-date-btn').tap();
  await expect(page.getByText(/Choose a delivery date first|Pumili muna ng petsa/)).toBeVisible();
  await page.getByTestId('delivery-date-1').tap();
  await expect(page.getByTestId('delivery-date-1')).toBeChecked();
  await page.getByTestId('confirm-delivery-date-btn').tap();
  await page.getByTestId('payment-option-1').tap();
  await page.getByTestId('payment-details-pay-btn').tap();
  await expect(page.getByTestId('order-payment-confirm-btn')).toBeVisible();
});

test('a store whose tier could not be read at the start is not told to complete its details', async ({
  page,
  sandbox,
}) => {
  // The number is high so that repeated requests fail as well. The trouble lasts until
  // `endTrouble` further down.
  await sandbox.trouble('store_get_tier', 'serverError', { times: 9 });
  await startSignedIn(page, sandbox);
  await fillCart(page, sandbox, { '1101000': 60 });
  // Start to listen before the screen opens, and await the answer later. If the listening began
  // after `openScreen`, the answer could already have passed. The name of the call is in the body
  // of the request, and requests without a body don't match.
  const refused = page.waitForResponse((answer) => answer.request().postData()?.includes('store_get_tier') ?? false);
  await openScreen(page, 'OrderConfirm', supplierOrder);
  await refused;
  // The tier is still unknown here, so the app must ask for another try. After the trouble has
  // ended, the same button leads to the dates.
  await page.getByTestId('confirm-order-btn').tap();
  await expect(page.getByText(/Subukan ulit|Please try again/)).toBeVisible();
  await sandbox.endTrouble();
  await page.getByTestId('confirm-order-btn').tap();
  await expect(page.getByTestId('delivery-date-1')).toBeVisible();
});

test('two suppliers get one order, each for its own day, and share the coins of their owner', async ({
  page,
  sandbox,
}) => {
  await sandbox.changeStore(oliva, { coins: 2500 });
  await rememberSignIn(page, sandbox, oliva);
  // The goods belong to three suppliers, one line each.
  await fillCart(page, sandbox, { '1101000': 60, '2104002': 1, '3128000': 8 });
  await page.goto('/?open=OrderHome');
  await page.getByTestId('tick-1-check-box').tap();
  await page.getByTestId('tick-2-check-box').tap();
  // Only supplier 2 gets another day. Supplier 1 keeps the day that the app has proposed, so the
  // two parcels can be told apart.
  await page.getByTestId('delivery-of-2').tap();
  await page.getByTestId('delivery-date-2').tap();
  await page.getByTestId('delivery-dates-sheet-btn').tap();
  // Types the amount but doesn't confirm it. So the caller can either use the coins or check that
  // the button refuses them.
  const typeCoins = async (supplier: string, amount: string) => {
    await page.getByTestId(`payment-of-${supplier}`).tap();
    await page.getByTestId('payment-option-3').tap();
    await page.getByTestId('order-payments-btn').tap();
    await pressKeys(page, 'enter-amount-', amount);
  };
  const useCoins = page.getByTestId('enter-amount-proceed-btn').last();
  // Together, 1,500 and 690 are 2,190 coins, which is within the 2,500 of the store.
  await typeCoins('2', '1500');
  await useCoins.tap();
  await typeCoins('1', '690');
  await useCoins.tap();
  // Coins pay only for the goods. The rider gets the delivery fee in cash.
  await expect(page.getByTestId('payment-of-1')).toContainText(/₱690\.00.*₱49\.00/s);
  // The store has 2,500 coins, and the first order uses 690. So the second order can use at most 1,810.
  await typeCoins('2', '1811');
  // 1,811 and 690 would be 2,501 coins, one more than the store has.
  await expect(useCoins).toBeDisabled();
  // The first press of the back button closes only the app's keypad.
  await page.goBack();
  await page.getByRole('button', { name: 'Isara' }).last().tap();
  // Read the days that the owner sees before the order is placed. Their sequence, supplier 1 and
  // then 2, must match that of the parcels below.
  const days = await Promise.all(['1', '2'].map((id) => page.getByTestId(`delivery-of-${id}`).innerText()));
  const before = (await sandbox.orders(oliva)).length;
  await page.getByTestId('cart-checkout-btn').tap();
  // Two quick presses must still place a single order. The count of earlier orders below proves
  // it.
  await page.getByTestId('confirm-order-btn').dblclick();
  await expect(page.getByTestId('order-success-track-btn')).toBeVisible();
  // The newest order comes first in this list.
  const [order, ...earlier] = await sandbox.orders(oliva);
  expect(earlier).toHaveLength(before);
  for (const [index, parcel] of order!.parcels.entries()) {
    expect(days[index]).toContain(dayOf(parcel.requested_delivery_date));
  }
  // The refused 1,811 has not replaced the earlier 1,500, so 2,500 less 1,500 and 690 leaves 310.
  expect((await sandbox.store(oliva)).coins).toBe(310);
  // The owner hasn't ticked supplier 3, so its goods stay in the cart.
  await expect.poll(() => sandbox.cart(oliva)).toMatchObject([{ merchant_id: '3', quantity: 8 }]);
  await page.goBack();
  await expect(page.getByTestId('ordering-wallet-coins')).toBeVisible();
});

test('a cart that was left open over night has the delivery dates of the new day', async ({ page, sandbox }) => {
  const evening = tomorrowAt('21:00');
  await setClocks(page, sandbox, evening);
  await rememberSignIn(page, sandbox, oliva);
  await fillCart(page, sandbox, { '1101000': 60 });
  await page.goto('/?open=OrderHome');
  const delivery = page.getByTestId('delivery-of-1');
  // This also makes sure that the app has loaded the old dates before the night passes.
  await expect(delivery).toContainText(dayOf(toDate(evening + day)));
  // Twelve hours after 21:00 it is 09:00 on the next day. If the evening is that of January 4, the
  // first date moves from January 5 to January 6.
  await wait(page, sandbox, 12);
  // The owner comes back to the app.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(delivery).toContainText(dayOf(toDate(evening + 2 * day)));
});

test('an owner who does not want to pay extra for tomorrow gets the other dates for the same order', async ({
  page,
  sandbox,
}) => {
  // Set the flag before the app starts, so that it is there when the app reads its flags.
  await sandbox.change({ flags: { is_next_day_delivery_enabled: true } });
  // Before 16:00, the owner can still choose tomorrow for the delivery.
  await setClocks(page, sandbox, tomorrowAt('09:30'));
  await startSignedIn(page, sandbox);
  // 200 × ₱9.80 and 50 × ₱13.25, less 6% and a deal of ₱100, are ₱2,365.15.
  await fillCart(page, sandbox, { 1100000: 200, 1100010: 50 });
  await page.goto('/?open=OrderHome');
  await page.getByTestId('checkout-1').tap();
  await page.getByTestId('super-deals-apply-btn').tap();
  await page.getByTestId('confirm-order-btn').tap();
  // The names of weekdays end in "day", so this finds the dates and leaves out the radio buttons
  // for payments.
  const dates = page.getByRole('radio', { name: /day/ }).filter({ visible: true });
  const tomorrow = dates.filter({ hasText: 'Bukas' });
  // Goes from a date to the last confirmation. It runs twice, because a new date leads through the
  // payment again.
  const payOn = async (date: Locator) => {
    await date.tap();
    await page.getByTestId('confirm-delivery-date-btn').tap();
    await page.getByTestId('payment-option-1').tap();
    await page.getByTestId('payment-details-pay-btn').tap();
    await page.getByTestId('order-payment-confirm-btn').tap();
  };
  await payOn(tomorrow);
  await page.getByTestId('order-payment-other-date-btn').tap();
  // Wait until the dates are back. On a screen that is still opening, the count of 0 for tomorrow
  // would pass too early.
  await expect(dates.first()).toBeVisible();
  await expect(tomorrow).toHaveCount(0);
  await payOn(dates.first());
  await expect(page.getByTestId('order-success-track-btn')).toBeVisible();
  // The list must have exactly one parcel. The deal chosen before the first date must survive the
  // change to another one.
  expect((await sandbox.orders())[0]?.parcels).toMatchObject([{ deals: ['514'], payment: { amount: 2365.15 } }]);
});
