import type { Page } from '@playwright/test';
import { fillCart } from './support/fillCart';
import type { Sandbox } from './support/sandbox';
import { startSignedIn } from './support/startSignedIn';
import { expect, test } from './support/test';

const supplierOrder = encodeURIComponent(JSON.stringify({ merchantId: '1', merchantName: 'Storeline Direct' }));

/** An order of ₱690, for which its owner chooses how to pay. */
const openPayment = async (page: Page, sandbox: Sandbox) => {
  await startSignedIn(page, sandbox);
  await fillCart(page, sandbox, { '1101000': 60 });
  await page.goto(`/?open=OrderConfirm&with=${supplierOrder}`);
  await page.getByTestId('confirm-order-btn').tap();
  await page.getByTestId('delivery-date-1').tap();
  await page.getByTestId('confirm-delivery-date-btn').tap();
};

/** Gives the view in which the page of the card, then that of its bank, are open. */
const enterCard = async (page: Page) => {
  const form = page.frameLocator('iframe');
  await form.getByLabel(/Numero ng card|Card number/).fill('4242424242424242');
  await form.getByLabel(/MM\/YY/).fill('1239');
  await form.getByLabel('CVV').fill('123');
  await form.getByRole('button', { name: /Gamitin|Use this card/ }).tap();
  await page.getByTestId('order-payment-confirm-btn').tap();
  return form;
};

const choose = async (page: Page, option: number) => {
  await page.getByTestId(`payment-option-${option}`).tap();
  await page.getByTestId('payment-details-pay-btn').tap();
};

test('what was chosen before does not decide how an order is paid', async ({ page, sandbox }) => {
  await openPayment(page, sandbox);
  await choose(page, 3);
  for (const digit of '500') await page.getByTestId(`enter-amount-${digit}`).tap();
  await page.getByTestId('enter-amount-proceed-btn').last().tap();
  await expect(page.getByText('₱500.00')).toBeVisible();
  await page.goBack();
  await page.goBack();
  await choose(page, 1);
  await expect(page.getByTestId('order-payment-confirm-btn')).toBeVisible();
  await expect(page.getByText('₱500.00')).toBeHidden();
});

test('a card that was refused, corrected and agreed to by its bank pays for one order, and is kept nowhere', async ({
  page,
  sandbox,
}) => {
  await openPayment(page, sandbox);
  const before = (await sandbox.orders()).length;
  await choose(page, 7);
  const form = page.frameLocator('iframe');
  await form.getByLabel(/Numero ng card|Card number/).fill('4111111111111111');
  await form.getByLabel(/MM\/YY/).fill('1239');
  await form.getByLabel('CVV').fill('123');
  await form.getByRole('button', { name: /Gamitin|Use this card/ }).tap();
  await expect(page.getByText(/Check Card Details: Hindi tinanggap/)).toBeVisible();
  await form.getByLabel(/Numero ng card|Card number/).fill('4242424242424242');
  await form.getByRole('button', { name: /Gamitin|Use this card/ }).tap();
  await page.getByTestId('order-payment-confirm-btn').tap();
  await form.getByLabel('Code').fill('123456');
  await form.getByRole('button', { name: /Kumpirmahin|Confirm/ }).tap();
  await expect(page.getByTestId('order-payment-confirm-btn')).toBeHidden({ timeout: 20_000 });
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
  await choose(page, 7);
  const bank = await enterCard(page);
  await expect(bank.getByLabel('Code')).toBeVisible();
  await sandbox.trouble('getOrder', 'nullAnswer');
  await page.goBack();
  await page.getByTestId('connection-issue-try-again-btn').tap();
  await bank.getByLabel('Code').fill('123456');
  await bank.getByRole('button', { name: /Kumpirmahin|Confirm/ }).tap();
  await expect(page.getByTestId('order-payment-confirm-btn')).toBeHidden({ timeout: 20_000 });
  expect(await sandbox.orders()).toHaveLength(before + 1);
});
