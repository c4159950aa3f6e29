import type { Locator, Page } from '@playwright/test';
import { setClocks, tomorrowAt, wait } from './support/clocks';
import { comeToRest } from './support/lookFirst';
import type { Sandbox } from './support/sandbox';
import { enterSentCode } from './support/signIn';
import { rememberSignIn, startSignedIn } from './support/startSignedIn';
import { cashPart, fillCredit, openBook } from './support/storeTools';
import { expect, test } from './support/test';

const shown = (page: Page, id: string) => page.getByTestId(id).filter({ visible: true });

/**
 * Each push message in these tests opens one of these screens. A test finds a screen by an element that no other screen
 * has. Some of the screens open over the current screen, and some are tabs.
 */
const places = {
  loyalty: (page: Page) => page.getByText('Loyalty status').filter({ visible: true }),
  messages: (page: Page) => shown(page, 'inbox-message-0'),
  services: (page: Page) => shown(page, 'services-home'),
  account: (page: Page) => shown(page, 'account-header'),
};

const setVisibility = (page: Page, state: DocumentVisibilityState) =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

/** The owner leaves the app for some hours, for example because of a call, and then comes back. */
const beAway = async (page: Page, sandbox: Sandbox, hours: number) => {
  await setVisibility(page, 'hidden');
  await wait(page, sandbox, hours);
  await setVisibility(page, 'visible');
  await comeToRest(page);
};

const openRemittance = async (page: Page) => {
  await page.getByTestId('services-home').getByText('Vuri Rovori', { exact: true }).tap();
  await shown(page, 'remittance-send').tap();
  await page.getByText('Padala Agad', { exact: true }).filter({ visible: true }).tap();
};

/** A push message comes while a form is open. The owner opens the message, and then goes back to the form. */
const readMessageOver = async (page: Page, field: Locator, place: keyof typeof places) => {
  await page.evaluate((data) => dispatchEvent(new CustomEvent('storeline:push', { detail: { data } })), {
    title: 'Balita',
    message: 'Tingnan ito',
    url: `https://push.example/${place}`,
  });
  await page.getByTestId('notification').getByText('Tingnan ito').tap();
  await expect(places[place](page)).toBeVisible();
  await expect(field).toBeHidden();
  // A message that is still closing would take this press.
  await expect(page.getByTestId('notification')).toBeHidden();
  await page.goBack();
};

test.use({ actionTimeout: 15_000 });
test('a half-typed debt, expense, remittance and top-up are still there after a push message, a call and a night', async ({
  page,
  sandbox,
}) => {
  await setClocks(page, sandbox, tomorrowAt('21:00'));
  await startSignedIn(page, sandbox);

  await openBook(page, 'suki_credit');
  await shown(page, 'suki-utang-row').first().tap();
  await fillCredit(page, '120.50');
  const debt = shown(page, 'suki-utang-credit-amount-input-field');
  await readMessageOver(page, debt, 'messages');
  // A link opens the list of customers over the form. The sum for the first customer must stay in that customer's form,
  // and must not appear in the form of another one.
  await page.evaluate(() =>
    dispatchEvent(new CustomEvent('storeline:link', { detail: 'storeline://open/suki_credit' })),
  );
  const lendTo = async (customer: number) => {
    await shown(page, 'suki-utang-row').nth(customer).tap();
    await shown(page, 'suki-utang-transaction-lend-btn').tap();
  };
  await lendTo(1);
  await expect(debt).toHaveValue('');
  await page.goBack();
  await page.goBack();
  await lendTo(0);
  await expect(debt).toHaveValue('120.50');
  await beAway(page, sandbox, 0.5);
  await expect(debt).toHaveValue('120.50');

  await page.goto('/?open=CashManagerExpenseForm');
  const expense = cashPart(page, 'add-expense-amount-input-field');
  await expense.fill('350');
  await readMessageOver(page, expense, 'services');
  await beAway(page, sandbox, 10);
  await expect(expense).toHaveValue(/^350/);

  await page.goto('/?open=EServicesHome');
  await openRemittance(page);
  await shown(page, 'remittance-group-sender').tap();
  const sender = shown(page, 'remittance-text-buong-pangalan');
  await sender.fill('Maximina Cruz');
  await readMessageOver(page, sender, 'loyalty');
  await beAway(page, sandbox, 0.5);
  await expect(sender).toHaveValue('Maximina Cruz');

  await page.goto('/?open=BrivoWalletTopupMethods');
  await shown(page, 'wallet-pitaka-submenu').tap();
  const amount = shown(page, 'topup-inputfield');
  await amount.tap();
  await page.getByTestId('topup-amount-1000').tap();
  await readMessageOver(page, amount, 'account');
  await beAway(page, sandbox, 0.5);
  await expect(amount).toContainText('1,000');
});

/** Opens a screen without loading the page again. */
const open = (page: Page, name: string) =>
  page.evaluate((detail) => dispatchEvent(new CustomEvent('storeline:open', { detail })), { name, params: {} });

test('a half-typed debt, remittance and expense are kept when the sign-in expires, and only their owner sees them', async ({
  page,
  sandbox,
}) => {
  const expire = async () => {
    await sandbox.forward(31 * 24 * 60 * 60_000);
    await page.context().setOffline(true);
    await page.context().setOffline(false);
  };
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=EServicesHome');
  await openRemittance(page);
  const name = shown(page, 'remittance-text-buong-pangalan');
  await shown(page, 'remittance-group-sender').tap();
  await name.fill('Maximina Cruz');
  await shown(page, 'remittance-phone-mobile-number').fill('0917 555 0188');
  await shown(page, 'remittance-form-save-btn').tap();
  await shown(page, 'remittance-group-receiver').tap();
  await name.fill('Arnelito');
  await open(page, 'SukiCredit');
  await shown(page, 'suki-utang-row').first().tap();
  await fillCredit(page, '120.50');
  await open(page, 'CashManagerExpenseForm');
  const expense = cashPart(page, 'add-expense-amount-input-field');
  await expense.fill('350');
  await expire();
  await enterSentCode(page, sandbox);

  await expect(page.getByTestId('bottom-nav-bar-home')).toBeVisible();
  await open(page, 'SukiCredit');
  await shown(page, 'suki-utang-row').first().tap();
  await shown(page, 'suki-utang-transaction-lend-btn').tap();
  await expect(shown(page, 'suki-utang-credit-amount-input-field')).toHaveValue('120.50');
  await expect(shown(page, 'suki-utang-credit-details-input-field')).toHaveValue('Bigas');

  await open(page, 'EServicesHome');
  await openRemittance(page);
  for (const [group, entry] of Object.entries({ sender: 'Maximina Cruz', receiver: 'Arnelito' })) {
    await shown(page, `remittance-group-${group}`).tap();
    await expect(name).toHaveValue(entry);
    await page.goBack();
  }

  await open(page, 'CashManagerExpenseForm');
  await expect(expense).toHaveValue('350');

  await expire();
  await page.getByTestId('login-other-account-btn').tap();
  await page.getByTestId('leave-account-btn').tap();
  await page.getByTestId('terms-data-privacy-modal-agree-btn').tap();
  await page.getByTestId('get-started-log-in-btn').tap();
  await page.getByTestId('login-number-input').fill('09171234508');
  await page.getByTestId('login-btn').tap();
  await enterSentCode(page, sandbox, '09171234508');
  await expect(page.getByTestId('bottom-nav-bar-home')).toBeVisible();
  await open(page, 'CashManagerExpenseForm');
  await expect(expense).toHaveValue('');
});
