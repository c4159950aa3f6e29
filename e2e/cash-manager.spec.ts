import type { Page, Request } from '@playwright/test';
import { servicePaths } from '../src/contract/services';
import type { Sandbox } from './support/sandbox';
import { enterNumber, enterSentCode } from './support/signIn';
import { signOut } from './support/signOut';
import { startSignedIn } from './support/startSignedIn';
import { expect, test } from './support/test';

const rosa = 'rosa.sarisari';
const hour = 3_600_000;
const day = 24 * hour;

const seen = (page: Page, id: string) => page.getByTestId(`cash-manager-${id}`).filter({ visible: true });
const cash = (page: Page) => seen(page, 'home-cash-amount-txt');
const rows = (page: Page) => seen(page, 'home-expense-amount-txt');

const pesos = (text: string) => Number(text.replace(/[^\d.-]/g, ''));
/** What the amounts on screen come to, in centavos. */
const centavosOf = (amounts: string[]) => amounts.reduce((sum, text) => sum + Math.round(pesos(text) * 100), 0);

/** Opens the app of a store that begins to write things down, on a Monday at nine. */
const startOnMonday = async (page: Page, sandbox: Sandbox) => {
  const monday = (Math.ceil((Date.now() / day + 3) / 7) * 7 - 3) * day + hour;
  await sandbox.changeStore(rosa, { orderCount: 0 });
  await sandbox.forward(monday - Date.now());
  await page.clock.install({ time: monday });
  await startSignedIn(page, sandbox);
  return monday;
};

interface Expense {
  amount: string;
  /** A day to come, as "2027-01-05"; else it is of today. */
  plannedFor?: string;
  category: string;
  details?: string;
}

const fillExpense = async (page: Page, { amount, plannedFor, category, details }: Expense) => {
  await seen(page, 'home-add-expense-btn').or(page.getByTestId('empty-list-btn')).filter({ visible: true }).tap();
  await seen(page, 'add-expense-amount-input-field').fill(amount);
  await seen(page, `add-expense-${plannedFor ? 'future-expense' : 'date-today'}`).tap();
  if (plannedFor) {
    await seen(page, 'add-expense-date-picker-select-input').getByRole('button').tap();
    await page.locator('input[type=date]').fill(plannedFor);
  }
  await seen(page, 'add-expense-category-picker-select-input').getByRole('button').tap();
  await page.getByRole('radio', { name: category, exact: true }).tap();
  if (details) await seen(page, 'add-expense-details').fill(details);
};
const save = (page: Page) => seen(page, 'add-expense-save-expense-btn').tap();

test('the first visit leads to the home; a late answer, or saving the cash as it stands, changes nothing', async ({
  page,
  sandbox,
}) => {
  await startOnMonday(page, sandbox);
  await page.getByTestId('bottom-nav-bar-account').tap();
  const row = page.getByText('Cash manager', { exact: true });
  const isCashAsked = (request: Request) => /GetStoreCash/.test(request.postData() ?? '');
  let answer = () => {};
  const isLate = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route('**/graphql', async (route) => {
    if (!isCashAsked(route.request())) return route.continue();
    const response = await route.fetch();
    await isLate;
    await route.fulfill({ response });
  });
  await row.tap();
  await seen(page, 'educ-continue-btn').tap();
  await page.getByRole('checkbox').first().tap();
  await seen(page, 'survey-continue-btn').tap();
  await seen(page, 'guide-continue-btn').tap();
  await seen(page, 'cash-on-hand-cash-input-field').fill('1,250.505');
  await seen(page, 'cash-on-hand-continue-btn').tap();
  await expect(cash(page)).toHaveText('₱1,250.50');
  const lateAnswer = page.waitForResponse((response) => isCashAsked(response.request()));
  answer();
  await lateAnswer;
  await seen(page, 'home-update-cash-btn').tap();
  await seen(page, 'cash-on-hand-continue-btn').tap();
  await expect(cash(page)).toHaveText('₱1,250.50');
  expect(await sandbox.requests('update_store_cash')).toHaveLength(2);

  // Whoever comes back later finds the home, also after signing out.
  await signOut(page);
  await page.getByTestId('get-started-log-in-btn').waitFor();
  await enterNumber(page);
  await enterSentCode(page, sandbox);
  await page.getByTestId('bottom-nav-bar-account').tap();
  await row.tap();
  await expect(cash(page)).toHaveText('₱1,250.50');
});

test('a week of a store adds up, with a plan that is spent once and load that customers have paid', async ({
  page,
  sandbox,
}) => {
  const monday = await startOnMonday(page, sandbox);
  const dateOf = (ahead: number) => new Date(monday + ahead * day).toISOString().slice(0, 10);
  const { accountId: account_id } = await sandbox.store(rosa);
  const sellLoad = async (order_id: string) => {
    const { access_token } = await sandbox.openSession(rosa);
    await page.request.post(`${servicePaths.TELCO_API_BASE_URL}load`, {
      headers: { authorization: `Bearer ${access_token}` },
      data: {
        ...{ order_id, account_id, provider: 'HUNI', sku_id: 100, phone_number: '09181234567' },
        ...{ amount: 50, payment_mode: 'PMORA' },
      },
    });
  };
  await sellLoad('a');
  await page.goto('/?open=CashManagerHome');
  await fillExpense(page, { amount: '60.10', category: 'Other', details: 'Tricycle' });
  await save(page);
  await expect(rows(page)).toHaveText(['₱60.10']);
  await fillExpense(page, { amount: '1486.75', plannedFor: dateOf(2), category: 'Upcoming bills' });
  await save(page);
  await fillExpense(page, { amount: '300', plannedFor: dateOf(2), category: 'Storeline' });
  await save(page);
  await seen(page, 'home-future-btn').tap();
  await expect(rows(page)).toHaveText(['₱300.00', '₱1,486.75']);

  // Half past seven on Wednesday: to the services it is still Tuesday, and nothing is due.
  const moveTo = async (hours: number) => {
    await sandbox.forward(hours * hour);
    await page.clock.fastForward(hours * hour);
    await page.goto('/?open=CashManagerHome');
  };
  await moveTo(46.5);
  await sellLoad('b');
  await sellLoad('c');
  await fillExpense(page, { amount: '.20', category: 'Household needs' });
  await save(page);
  await expect(rows(page)).toHaveText(['₱0.20', '₱60.10']);
  await expect(seen(page, 'future-expense-title')).toBeHidden();

  await moveTo(1.5);
  await sandbox.trouble('update_future_expense', 'answerLost');
  await seen(page, 'future-expense-no-btn').first().tap();
  const yes = seen(page, 'future-expense-yes-btn');
  await yes.tap();
  await expect(page.getByText('Update future expense:')).toBeVisible();
  await yes.tap();
  await expect(page.getByText('Nasa mga gastos mo na')).toBeVisible();
  await seen(page, 'future-expense-close-icon-btn').tap();
  await expect(rows(page)).toHaveText(['₱0.20', '₱1,486.75', '₱60.10']);
  expect(centavosOf(await rows(page).allInnerTexts())).toBe(154_705);

  await seen(page, 'home-my-sales-report-btn').tap();
  const report = page.getByTestId('cash-manager-sales-report-total-amount-txt');
  await expect(report).toHaveText('₱150.00');
  const days = await page
    .getByText(/^(Mon|Tue|Wed), /)
    .locator('xpath=following-sibling::*')
    .allInnerTexts();
  expect(days).toEqual(['₱50.00', '-', '₱100.00']);

  // What wasn't spent on its day is still planned on the next.
  await moveTo(24);
  await seen(page, 'home-future-btn').tap();
  await expect(rows(page)).toHaveText(['₱300.00']);
});

test('a sign-in that is lost while cash is saved leaves nothing in the way of the next one', async ({
  page,
  sandbox,
}) => {
  await startOnMonday(page, sandbox);
  await page.goto('/?open=CashManagerHome');
  await seen(page, 'home-update-cash-btn').tap();
  await seen(page, 'cash-on-hand-cash-input-field').fill('500');
  await sandbox.trouble('update_store_cash', 'unauthenticated', { times: 3 });
  await seen(page, 'cash-on-hand-continue-btn').tap();
  await enterSentCode(page, sandbox);
  await expect(page.getByTestId('bottom-nav-bar-home')).toBeVisible();
});

test('an expense whose answer was lost is in the list, and tabs never mix', async ({ page, sandbox }) => {
  const monday = await startOnMonday(page, sandbox);
  const nextWeek = new Date(monday + 8 * day).toISOString().slice(0, 10);
  await page.goto('/?open=CashManagerHome');
  await fillExpense(page, { amount: '350', category: 'Household needs' });
  await sandbox.trouble('add_store_expense', 'answerLost');
  await save(page);
  await expect(page.getByText('tingnan muna ang listahan')).toBeVisible();
  await page.getByRole('button', { name: 'Bumalik' }).filter({ visible: true }).tap();
  await expect(rows(page)).toHaveText(['₱350.00']);

  await fillExpense(page, { amount: '99', plannedFor: nextWeek, category: 'Storeline' });
  await save(page);
  // Nothing is due today, but something is next week; what was asked for before comes later than that.
  await sandbox.trouble('get_expenses_by_date', 'slow', { wait: 3000 });
  await page.goto('/?open=CashManagerHome');
  await seen(page, 'home-future-btn').tap();
  await expect(rows(page)).toHaveText(['₱99.00']);
  await page.clock.runFor(4000);
  await expect(rows(page)).toHaveText(['₱99.00']);
  await rows(page).tap();
  await page.getByTestId('delete-expense').tap();
  await page.getByTestId('delete-expense-yes').tap();
  await expect(page.getByTestId('empty-list-btn')).toBeVisible();
});
