import type { Locator, Page } from '@playwright/test';
import { startSignedIn } from './support/startSignedIn';
import { cashPart, fillCredit, openBook } from './support/storeTools';
import { expect, test } from './support/test';

const shown = (page: Page, id: string) => page.getByTestId(id).filter({ visible: true });

/** What a message leads to, and what shows there: a screen that covers the others, and tabs. */
const places = {
  loyalty: (page: Page) => page.getByText('Loyalty status').filter({ visible: true }),
  messages: (page: Page) => shown(page, 'inbox-message-0'),
  services: (page: Page) => shown(page, 'services-home'),
  account: (page: Page) => shown(page, 'account-header'),
};

/** A push message comes over a form. Its owner reads what it leads to, and has been in another app, too. */
const readMessageOver = async (page: Page, field: Locator, place: keyof typeof places) => {
  await page.evaluate((data) => dispatchEvent(new CustomEvent('storeline:push', { detail: { data } })), {
    title: 'Balita',
    message: 'Tingnan ito',
    url: `https://push.example/${place}`,
  });
  await page.getByTestId('notification').getByText('Tingnan ito').tap();
  await expect(places[place](page)).toBeVisible();
  await expect(field).toBeHidden();
  await page.goBack();
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
};

test.use({ actionTimeout: 15_000 });
test('a debt, an expense, a remittance and a top-up half typed are there again after a push message was read', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);

  await openBook(page, 'suki_credit');
  await shown(page, 'suki-utang-row').first().tap();
  await fillCredit(page, '120.50');
  const debt = shown(page, 'suki-utang-credit-amount-input-field');
  await readMessageOver(page, debt, 'messages');
  await expect(debt).toHaveValue('120.50');

  await page.goto('/?open=CashManagerExpenseForm');
  const expense = cashPart(page, 'add-expense-amount-input-field');
  await expense.fill('350');
  await readMessageOver(page, expense, 'services');
  await expect(expense).toHaveValue(/^350/);

  await page.goto('/?open=EServicesHome');
  await page.getByTestId('services-home').getByText('Vuri Rovori', { exact: true }).tap();
  await shown(page, 'remittance-send').tap();
  await page.getByText('Padala Agad', { exact: true }).filter({ visible: true }).tap();
  await shown(page, 'remittance-group-sender').tap();
  const sender = shown(page, 'remittance-text-buong-pangalan');
  await sender.fill('Maximina Cruz');
  await readMessageOver(page, sender, 'loyalty');
  await expect(sender).toHaveValue('Maximina Cruz');

  await page.goto('/?open=BrivoWalletTopupMethods');
  await shown(page, 'wallet-pitaka-submenu').tap();
  const amount = shown(page, 'topup-inputfield');
  await amount.tap();
  await page.getByTestId('topup-amount-1000').tap();
  await readMessageOver(page, amount, 'account');
  await expect(amount).toContainText('1,000');
});
