import type { FrameLocator, Page } from '@playwright/test';
import { cardCheckPath } from '../../src/contract/paths/cardChecks';
import { chooseCoins, choosePayment, confirmId, goodsInCart, openWaysToPay } from '../support/orderPayment';
import type { Sandbox } from '../support/sandbox';
import { expect, test } from '../support/test';

/** Chooses to pay an order by card. By default the order is for ₱690. Returns how many orders the store had before. */
const chooseCard = async (page: Page, sandbox: Sandbox, goods?: Record<string, number>) => {
  await openWaysToPay(page, sandbox, goods);
  await choosePayment(page, 7);
  return (await sandbox.orders()).length;
};

/** Enters a card in the open iframe. Returns this iframe, because the bank later asks the owner for a code there. */
const acceptCard = async (page: Page) => {
  const form = page.frameLocator('iframe');
  await form.getByLabel(/Numero ng card|Card number/).fill('4242424242424242');
  await form.getByLabel(/MM\/YY/).fill('1239');
  await form.getByLabel('CVV').fill('123');
  await form.getByRole('button', { name: /Gamitin|Use this card/ }).tap();
  return form;
};

const enterCard = async (page: Page) => {
  const form = await acceptCard(page);
  // A tap within a second would count as the second half of a double tap. A real owner needs more time to type a card.
  await page.waitForTimeout(1000);
  await page.getByTestId(confirmId).tap();
  return form;
};

const agree = async (bank: FrameLocator) => {
  await bank.getByLabel('Code').fill('123456');
  await bank.getByRole('button', { name: /Kumpirmahin|Confirm/ }).tap();
};

test('an earlier choice does not decide how the next order is paid', async ({ page, sandbox }) => {
  await openWaysToPay(page, sandbox);
  await choosePayment(page, 5);
  await expect(page.getByTestId('use-installment-btn')).toBeVisible();
  await page.goBack();
  await choosePayment(page, 7);
  await acceptCard(page);
  await expect(page.getByTestId(confirmId)).toBeVisible();
  await page.goBack();
  await chooseCoins(page, 500);
  await expect(page.getByText('₱500.00')).toBeVisible();
  await page.goBack();
  await page.goBack();
  await choosePayment(page, 1);
  await expect(page.getByTestId(confirmId)).toBeVisible();
  await expect(page.getByText('₱500.00')).toBeHidden();
});

test('if coins bring a promotion, fewer coins are taken than were typed, and only the fees are left to pay', async ({
  page,
  sandbox,
}) => {
  await sandbox.update('products', '1101000', { price: 10 });
  await openWaysToPay(page, sandbox, { '1101000': 100 });
  await chooseCoins(page, 1000);
  const { coins } = await sandbox.store();
  await page.getByTestId(confirmId).tap();
  const success = page.getByTestId('order-success-track-btn');
  await expect(success).toBeVisible();
  // The goods cost ₱1,000 and the delivery ₱49. A promotion takes ₱50 off.
  for (const sum of ['₱999.00', '₱950.00', '₱49.00']) await expect(page.getByText(sum).last()).toBeVisible();
  expect(coins - (await sandbox.store()).coins).toBe(950);
});

test('a card that was refused and corrected pays for one order after its bank has agreed, and is not stored', async ({
  page,
  sandbox,
}) => {
  // Some services accept a card with the status 201, and put the reason for a refusal into `error`.
  await page.route('**/cards', async (route) => {
    const answer = await route.fetch();
    const { message, data } = await answer.json();
    await route.fulfill({ status: answer.ok() ? 201 : answer.status(), json: { error: { message }, data } });
  });
  const before = await chooseCard(page, sandbox);
  const form = page.frameLocator('iframe');
  await form.getByLabel(/Numero ng card|Card number/).fill('4111111111111111');
  await form.getByLabel(/MM\/YY/).fill('1239');
  await form.getByLabel('CVV').fill('123');
  const use = form.getByRole('button', { name: /Gamitin|Use this card/ });
  await sandbox.trouble('INITIATE_PAYMENT_SESSION', 'nullAnswer');
  await use.tap();
  await expect(page.getByText('May nangyaring hindi inaasahan. Subukan ulit.')).toBeVisible();
  await use.tap();
  await expect(page.getByText(/Check Card Details: Hindi tinanggap/)).toBeVisible();
  await form.getByLabel(/Numero ng card|Card number/).fill('4242424242424242');
  await use.tap();
  await page.getByTestId(confirmId).tap();
  await agree(form);
  await expect(page.getByTestId(confirmId)).toBeHidden({ timeout: 20_000 });
  expect(await sandbox.orders()).toHaveLength(before + 1);
  const kept = await page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }]));
  const logged = await sandbox.requests('cards');
  expect(logged).toHaveLength(2);
  expect(kept + JSON.stringify(logged)).not.toMatch(/4242 ?4242|4111 ?1111/);
});

test('a card costs the current fee, even if it has changed while the card was typed', async ({ page, sandbox }) => {
  await chooseCard(page, sandbox);
  await sandbox.changePrice('card', { value: 5 });
  const bank = await acceptCard(page);
  await expect(page.getByText(/₱34\.50/)).toBeVisible();
  await page.waitForTimeout(1000);
  await page.getByTestId(confirmId).tap();
  await agree(bank);
  await expect(page.getByTestId(confirmId)).toBeHidden({ timeout: 20_000 });
  expect((await sandbox.orders())[0]?.parcels[0]?.payment.fee?.amount).toBe(34.5);
});

test('if the result of a card is unknown after its bank was left, it is not shown as refused, and pays once', async ({
  page,
  sandbox,
}) => {
  const before = await chooseCard(page, sandbox);
  const bank = await enterCard(page);
  await expect(bank.getByLabel('Code')).toBeVisible();
  await sandbox.trouble('getOrder', 'nullAnswer');
  await page.goBack();
  // A tap within a second would count as the second half of a double tap.
  await page.waitForTimeout(1000);
  await page.getByTestId('connection-issue-try-again-btn').tap();
  await agree(bank);
  await expect(page.getByTestId(confirmId)).toBeHidden({ timeout: 20_000 });
  expect(await sandbox.orders()).toHaveLength(before + 1);
});

test('an owner who leaves the page of the bank can go back to it, and sees the order as soon as the card is approved', async ({
  page,
  sandbox,
}) => {
  const before = await chooseCard(page, sandbox);
  const bank = await enterCard(page);
  await expect(bank.getByLabel('Code')).toBeVisible();
  const address = await page.locator('iframe').getAttribute('src');
  await page.goBack();
  await page.getByTestId('order-status-order-again-btn').tap();
  // A tap within a second would count as the second half of a double tap.
  await page.waitForTimeout(1000);
  await page.getByTestId(confirmId).tap();
  await expect(bank.getByLabel('Code')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Hindi pa sigurado ang bayad sa card mo')).toBeVisible();
  await page.request.get(`${address}?code=123456`);
  await expect(page.getByTestId('order-success-track-btn')).toBeVisible();
  expect(await sandbox.orders()).toHaveLength(before + 1);
  expect(await goodsInCart(page)).toEqual([]);
});

test('if the bank refuses a card, its order is not paid, and the goods stay until they are paid otherwise', async ({
  page,
  sandbox,
}) => {
  const before = await chooseCard(page, sandbox);
  const refuse = async () => {
    const bank = await enterCard(page);
    await bank.getByRole('button', { name: /Huwag ituloy|Don't pay/ }).tap();
    await expect(page.getByText(/Hindi tinanggap ng bangko|Your bank didn't accept/)).toBeVisible();
    expect((await sandbox.orders())[0]?.parcels).toMatchObject([{ status: 'CANCELLED', payment: { amount: 0 } }]);
    expect(await goodsInCart(page)).toHaveLength(1);
  };
  await refuse();
  await page.getByTestId('order-status-order-again-btn').tap();
  await refuse();
  await page.getByTestId('order-status-other-way-btn').tap();
  await choosePayment(page, 1);
  await expect(page.getByText('₱690.00').last()).toBeVisible();
  await page.waitForTimeout(1000);
  await page.getByTestId(confirmId).tap();
  await expect(page.getByTestId('order-success-track-btn')).toBeVisible();
  const orders = await sandbox.orders();
  expect(orders).toHaveLength(before + 3);
  expect(orders[0]?.parcels).toMatchObject([{ status: 'PENDING', payment: { method: 'COD', amount: 690 } }]);
});

test('a card that its bank has refused pays at the second try, which is shown as being checked until the result comes', async ({
  page,
  sandbox,
}) => {
  await chooseCard(page, sandbox);
  const refused = await enterCard(page);
  await refused.getByRole('button', { name: /Huwag ituloy|Don't pay/ }).tap();
  await page.getByTestId('order-status-order-again-btn').tap();
  const bank = await enterCard(page);
  await expect(bank.getByLabel('Code')).toBeVisible();
  // On a slow machine, the app may also ask for the order while the bank's page is still open.
  await sandbox.trouble('getOrder', 'serverError', { times: 2 });
  await agree(bank);
  await expect(page.getByText('Na-order na. Chine-check pa ang bayad mo sa card.')).toBeVisible();
  await expect(page.getByTestId('order-success-track-btn')).toBeVisible();
  expect(await goodsInCart(page)).toEqual([]);
  const [paid, unpaid] = await sandbox.orders();
  expect(paid?.parcels).toMatchObject([{ payment: { method: 'card', amount: 690 } }]);
  expect(unpaid?.parcels).toMatchObject([{ status: 'CANCELLED', payment: { amount: 0 } }]);
});

test('the app learns what a bank has decided even if it cannot read the address of the page', async ({
  page,
  sandbox,
}) => {
  // With this header, the browser treats the page like one of another site.
  await page.route(`**${cardCheckPath}**`, async (route) => {
    const response = await route.fetch();
    const headers = { ...response.headers(), 'content-security-policy': 'sandbox allow-forms' };
    await route.fulfill({ response, headers });
  });
  await chooseCard(page, sandbox);
  const refused = await enterCard(page);
  await refused.getByRole('button', { name: /Huwag ituloy|Don't pay/ }).tap();
  await page.getByTestId('order-status-order-again-btn').tap();
  await agree(await enterCard(page));
  await expect(page.getByTestId('order-success-track-btn')).toBeVisible();
});

test('if the sum of an order has changed, its card has to be entered again', async ({ page, sandbox }) => {
  // Promotion 502 takes 4% off these goods, until the test ends the promotion.
  await chooseCard(page, sandbox, { '1112000': 60 });
  await sandbox.update('promotions', '502', { display_end_time: '2020-01-01 00:00:00' });
  await enterCard(page);
  await page.getByTestId('order-without-promos-btn').tap();
  await expect(page.getByText(/Ilagay ulit ang card mo|enter your card again/)).toBeVisible();
  const bank = await enterCard(page);
  await agree(bank);
  await expect(page.getByTestId(confirmId)).toBeHidden({ timeout: 20_000 });
  expect((await sandbox.orders())[0]?.parcels).toMatchObject([{ payment: { method: 'card', amount: 570 } }]);
});
