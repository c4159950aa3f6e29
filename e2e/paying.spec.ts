import type { Page } from '@playwright/test';
import { chooseCoins, choosePayment, confirmId, openWaysToPay } from './support/orderPayment';
import type { Sandbox } from './support/sandbox';
import { expect, test } from './support/test';

/** An order for which its owner chooses how to pay, by default one of ₱690. */
const openPayment = (page: Page, sandbox: Sandbox, goods: Record<string, number> = { '1101000': 60 }) =>
  openWaysToPay(page, sandbox, goods);

/** Gives the view in which the page of the card, then that of its bank, are open. */
const enterCard = async (page: Page) => {
  const form = page.frameLocator('iframe');
  await form.getByLabel(/Numero ng card|Card number/).fill('4242424242424242');
  await form.getByLabel(/MM\/YY/).fill('1239');
  await form.getByLabel('CVV').fill('123');
  await form.getByRole('button', { name: /Gamitin|Use this card/ }).tap();
  await page.getByTestId(confirmId).tap();
  return form;
};

test('what was chosen before does not decide how an order is paid', async ({ page, sandbox }) => {
  await openPayment(page, sandbox);
  await chooseCoins(page, 500);
  await expect(page.getByText('₱500.00')).toBeVisible();
  await page.goBack();
  await page.goBack();
  await choosePayment(page, 1);
  await expect(page.getByTestId(confirmId)).toBeVisible();
  await expect(page.getByText('₱500.00')).toBeHidden();
});

test('a card that was refused, corrected and agreed to by its bank pays for one order, and is kept nowhere', async ({
  page,
  sandbox,
}) => {
  await openPayment(page, sandbox);
  const before = (await sandbox.orders()).length;
  await choosePayment(page, 7);
  const form = page.frameLocator('iframe');
  await form.getByLabel(/Numero ng card|Card number/).fill('4111111111111111');
  await form.getByLabel(/MM\/YY/).fill('1239');
  await form.getByLabel('CVV').fill('123');
  await form.getByRole('button', { name: /Gamitin|Use this card/ }).tap();
  await expect(page.getByText(/Check Card Details: Hindi tinanggap/)).toBeVisible();
  await form.getByLabel(/Numero ng card|Card number/).fill('4242424242424242');
  await form.getByRole('button', { name: /Gamitin|Use this card/ }).tap();
  await page.getByTestId(confirmId).tap();
  await form.getByLabel('Code').fill('123456');
  await form.getByRole('button', { name: /Kumpirmahin|Confirm/ }).tap();
  await expect(page.getByTestId(confirmId)).toBeHidden({ timeout: 20_000 });
  expect(await sandbox.orders()).toHaveLength(before + 1);
  const kept = await page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }]));
  const logged = await sandbox.requests('cards');
  expect(logged).toHaveLength(2);
  expect(kept + JSON.stringify(logged)).not.toMatch(/4242 ?4242|4111 ?1111/);
});

test('a card of which nothing is known after its bank was left is not told as refused, and pays once', async ({
  page,
  sandbox,
}) => {
  await openPayment(page, sandbox);
  const before = (await sandbox.orders()).length;
  await choosePayment(page, 7);
  const bank = await enterCard(page);
  await expect(bank.getByLabel('Code')).toBeVisible();
  await sandbox.trouble('getOrder', 'nullAnswer');
  await page.goBack();
  await page.getByTestId('connection-issue-try-again-btn').tap();
  await bank.getByLabel('Code').fill('123456');
  await bank.getByRole('button', { name: /Kumpirmahin|Confirm/ }).tap();
  await expect(page.getByTestId(confirmId)).toBeHidden({ timeout: 20_000 });
  expect(await sandbox.orders()).toHaveLength(before + 1);
});

test('an order whose card the bank refuses is told as not paid, stays in the cart, and can be paid in cash', async ({
  page,
  sandbox,
}) => {
  await openPayment(page, sandbox);
  await choosePayment(page, 7);
  const bank = await enterCard(page);
  await bank.getByRole('button', { name: /Huwag ituloy|Don't pay/ }).tap();
  await expect(page.getByText(/Hindi natuloy ang bayad|The payment didn't go through/)).toBeVisible();
  await expect(page.getByText(/Hindi tinanggap ng bangko|Your bank didn't accept/)).toBeVisible();
  const [refused] = await sandbox.orders();
  expect(refused?.parcels).toMatchObject([{ status: 'CANCELLED', payment: { amount: 0 } }]);
  await page.getByTestId('order-status-other-way-btn').tap();
  await choosePayment(page, 1);
  await expect(page.getByText('₱690.00').last()).toBeVisible();
  await page.waitForTimeout(1000);
  await page.getByTestId(confirmId).tap();
  await expect(page.getByTestId(confirmId)).toBeHidden({ timeout: 20_000 });
  const [paid, before] = await sandbox.orders();
  expect(before?.id).toBe(refused?.id);
  expect(paid?.parcels).toMatchObject([{ status: 'PENDING', payment: { method: 'COD', amount: 690 } }]);
});

test('a card is entered anew for an order that has come to another sum since', async ({ page, sandbox }) => {
  // ₱9.50 each, with 4 % off by the promotion 502
  await openPayment(page, sandbox, { '1112000': 60 });
  await choosePayment(page, 7);
  await sandbox.update('promotions', '502', { display_end_time: '2020-01-01 00:00:00' });
  await enterCard(page);
  await page.getByTestId('order-without-promos-btn').tap();
  await expect(page.getByText(/Ilagay ulit ang card mo|enter your card again/)).toBeVisible();
  const bank = await enterCard(page);
  await bank.getByLabel('Code').fill('123456');
  await bank.getByRole('button', { name: /Kumpirmahin|Confirm/ }).tap();
  await expect(page.getByTestId(confirmId)).toBeHidden({ timeout: 20_000 });
  expect((await sandbox.orders())[0]?.parcels).toMatchObject([{ payment: { method: 'card', amount: 570 } }]);
});
