import type { Page } from '@playwright/test';
import { day, setClocks, toDate, tomorrowAt, wait } from '../support/clocks';
import { fillBill } from '../support/fillBill';
import { findOnShelf } from '../support/findOnShelf';
import { openScreen } from '../support/openScreen';
import { chooseCoins, choosePayment, confirmId } from '../support/orderPayment';
import { openLoadPayment } from '../support/sellLoad';
import { signOut } from '../support/signOut';
import { startSignedIn } from '../support/startSignedIn';
import { bookPart, fillCredit, openBook, saveCredit, takePayment } from '../support/storeTools';
import { expect, test } from '../support/test';

const rosa = 'rosa.sarisari';

/** Puts this quantity of a product's first pack into the cart. */
const add = async (page: Page, quantity: number) => {
  const plus = page.getByTestId('quick-add-plus-0');
  await plus.tap();
  await plus.locator('xpath=..').locator('input').fill(String(quantity));
  await page.getByTestId('quick-add').tap();
};

/** Goes from the carts to the ways to pay this supplier. Accepts the deal that the app proposes on the way. */
const checkOut = async (page: Page, supplier: number) => {
  await page.goto('/?open=OrderHome');
  await page.getByTestId(`checkout-${supplier}`).tap();
  const apply = page.getByTestId('super-deals-apply-btn');
  const confirm = page.getByTestId('confirm-order-btn');
  await expect(apply.or(confirm).first()).toBeVisible();
  if (await apply.isVisible()) await apply.tap();
  await confirm.tap();
  await page.getByTestId('delivery-date-1').tap();
  await page.getByTestId('confirm-delivery-date-btn').tap();
};

const place = async (page: Page) => {
  await page.getByTestId(confirmId).tap();
  await expect(page.getByTestId('order-success-track-btn')).toBeVisible();
};

/** Pays for a service, and waits for the result. */
const sell = async (page: Page, result: string) => {
  await page.getByTestId('payment-details-pay-btn').tap();
  await expect(page.getByText(result)).toBeVisible();
};

test('all sums of a store’s day are those that its owner has worked out by hand', async ({ page, sandbox }) => {
  test.slow();
  const morning = tomorrowAt('07:30');
  await setClocks(page, sandbox, morning);
  await sandbox.changeStore(rosa, { coins: 3000 });
  await startSignedIn(page, sandbox);

  // The owner orders goods from the morning deals, and other goods that are running out.
  await page.goto('/?link=storeline://open/seven_am_deals');
  await page.getByRole('button', { name: 'Idagdag' }).filter({ visible: true }).nth(1).tap();
  await add(page, 48);
  await page.getByTestId('morning-question').getByText('Malakas').tap();
  await expect(page.getByText('48 can sa cart').filter({ visible: true })).toHaveCount(1);
  await openScreen(page, 'ProductShelfUI', { merchantId: '1' });
  await (await findOnShelf(page, 'Sabawan Beef Noodles 80 g')).tap();
  await add(page, 120);
  await openScreen(page, 'ProductShelfUI', { merchantId: '4' });
  await (await findOnShelf(page, 'Sodali Cola Soda 1.5 L')).tap();
  await add(page, 20);

  // The first order is paid in cash: 48 × 16.575 + 120 × 12.455 - 100 (voucher). The second order is paid with coins:
  // 20 × 62 - 5% - 50 (promotion for payments with coins).
  await checkOut(page, 1);
  await choosePayment(page, 1);
  await expect(page.getByText('₱2,190.20').filter({ visible: true }).first()).toBeVisible();
  await place(page);
  await checkOut(page, 4);
  await chooseCoins(page, 1178);
  await place(page);

  // The store sells load to one customer, and pays a bill for another one. The fees for the bill are 11.
  await page.goto('/');
  await openLoadPayment(page);
  await sell(page, 'Naipadala na ang load!');
  await fillBill(page, '300');
  await page.getByText('Tama, magpatuloy').tap();
  await page.getByText('Magpatuloy nang walang promo').tap();
  await sell(page, 'Bayad na ang bill!');
  await page.goto('/?open=CashManagerSalesReport');
  // It is Monday, so the sum of the week is still the sum of the day.
  await expect(page.getByText('₱361.00').last()).toBeVisible();

  // A neighbour buys on credit, and pays a part of it.
  await openBook(page, 'suki_credit');
  await bookPart(page, 'suki-utang-row').filter({ hasText: 'Jun' }).tap();
  await fillCredit(page, '250', toDate(morning + 7 * day));
  await saveCredit(page).tap();
  await takePayment(page, '100');
  await expect(page.getByText('₱150.00').filter({ visible: true })).toBeVisible();

  // A rider will come for cash, and the store gets coins for it.
  await page.goto('/?open=BrivoWalletTopupMethods');
  await page.getByTestId('wallet-cash-sa-rider-submenu').tap();
  await page.getByTestId('topup-requestbutton').tap();
  await page.getByTestId('shipper-bottomsheet-typebdate1').tap();
  await page.getByTestId('shipper-bottomsheet-confirmbutton').tap();
  await page.getByTestId('shipper-typeb-inputfield').tap();
  await page.getByTestId('shipper-typeb-amount-500').tap();
  await page.getByTestId('shipper-typeb-submitbutton').last().tap();
  await expect(page.getByText('Iabot ang cash sa rider pagdating niya.')).toBeVisible();
  const [topUp] = await sandbox.topUps();
  await sandbox.update('topUps', topUp!.id, { status: 'COMPLETED_SUCCESS' });

  // Everything has been delivered. The owner rates the order, and orders the same goods again.
  await wait(page, sandbox, 4 * 24);
  const [, food] = await sandbox.orders();
  await openScreen(page, 'AccountOrderDetails', { orderUuid: food!.id });
  await page.getByTestId('order-stages-skip-btn').tap();
  for (let tip = 0; tip < 2; tip++) await page.getByTestId('order-tour-background').tap();
  await expect(page.getByTestId('order-details')).toContainText('₱2,190.20');
  await page.getByTestId('order-details-rate-my-order-btn').tap();
  await page.getByTestId('order-feedback-star-4').tap();
  await page.getByTestId('order-feedback-submit-btn').tap();
  await page.getByTestId('order-feedback-close').tap();
  await page.getByTestId('order-details-order-again-btn').tap();
  await page.getByTestId('add-qnty-1').tap();
  await page.getByTestId('previously-ordered-add-btn').tap();
  await expect(page.getByText('1 item ang nasa cart mo na.')).toBeVisible();

  // 3000 - 1128 (goods) - 50 + 1.50 (load) - 311 (bill) + 500 (rider) + 37.84 (reward for the orders)
  await page.goto('/?open=BrivoWalletDashboard');
  await expect(page.getByText('₱2,050.34').filter({ visible: true }).first()).toBeVisible();
  expect((await sandbox.store(rosa)).coins).toBe(2050.34);
  await signOut(page);
  await expect(page.getByTestId('get-started-log-in-btn')).toBeVisible();
});
