import type { Page, Request, Route } from '@playwright/test';
import { day, setClocks, toDate, tomorrowAt, wait } from '../support/clocks';
import { comeToRest } from '../support/lookFirst';
import { enterNumber, enterSentCode } from '../support/signIn';
import { signOut } from '../support/signOut';
import { rememberSignIn, startSignedIn } from '../support/startSignedIn';
import {
  expenses,
  fillExpense,
  onOtherPhone,
  cashPart as part,
  saveExpense,
  startOnMonday,
} from '../support/storeTools';
import { expect, test } from '../support/test';

const isCashAsked = (request: Request) => /GetStoreCash/.test(request.postData() ?? '');
const cash = (page: Page) => part(page, 'home-cash-amount-txt');

test('the first visit leads to the home; a late answer, or saving the same cash again, changes nothing', async ({
  page,
  sandbox,
}) => {
  await startOnMonday(page, sandbox);
  await page.getByTestId('bottom-nav-bar-account').tap();
  const row = page.getByText('Cash manager', { exact: true });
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
  await part(page, 'educ-continue-btn').tap();
  await page.getByRole('checkbox').first().tap();
  await part(page, 'survey-continue-btn').tap();
  await part(page, 'guide-continue-btn').tap();
  await part(page, 'cash-on-hand-cash-input-field').fill('1,250.505');
  await part(page, 'cash-on-hand-continue-btn').tap();
  await expect(cash(page)).toHaveText('₱1,250.50');
  const lateAnswer = page.waitForResponse((response) => isCashAsked(response.request()));
  answer();
  await lateAnswer;
  await part(page, 'home-update-cash-btn').tap();
  await part(page, 'cash-on-hand-continue-btn').tap();
  await expect(cash(page)).toHaveText('₱1,250.50');
  expect(await sandbox.requests('update_store_cash')).toHaveLength(2);

  // From the second visit on, the cash manager opens its home. A new sign-in doesn't change that.
  await signOut(page);
  await page.getByTestId('get-started-log-in-btn').waitFor();
  await enterNumber(page);
  await enterSentCode(page, sandbox);
  await page.getByTestId('bottom-nav-bar-account').tap();
  await row.tap();
  await expect(cash(page)).toHaveText('₱1,250.50');
});

test('saving unchanged cash keeps what another phone has saved', async ({ page, sandbox }) => {
  // The test runs in the morning, because in the evening the home of the cash manager asks the owner to enter the cash.
  await setClocks(page, sandbox, tomorrowAt('10:00'));
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=CashManagerHome');
  await part(page, 'home-update-cash-btn').tap();
  const field = part(page, 'cash-on-hand-cash-input-field');
  await expect(field).toHaveValue('12480.50');
  const other = await onOtherPhone(page, sandbox);
  await other.saveCash('800');
  const save = part(page, 'cash-on-hand-continue-btn');
  await save.tap();
  await expect(page.getByText('Binago ito sa ibang phone')).toBeVisible();
  await expect(field).toHaveValue(/^800/);
  await save.tap();
  await expect(cash(page)).toHaveText('₱800.00');
});

test('if cash and expenses cannot be loaded, the app does not show that there are none', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await sandbox.trouble('get_store_cash', 'nullAnswer');
  await sandbox.trouble('get_store_cash', 'serverError');
  // Two requests for expenses have to fail, because the home also asks for the planned expenses of today.
  await sandbox.trouble('get_expenses_by_date', 'nullAnswer', { times: 2 });
  await page.goto('/?open=CashManagerHome');
  const noCash = page.getByText('Hindi makuha ang cash mo.');
  const noExpenses = page.getByText('Hindi makuha ang mga gastos mo.');
  const tryAgain = page.getByTestId('load-again-btn');
  await expect(noCash.or(noExpenses)).toHaveCount(2);
  await tryAgain.last().tap();
  await expect(expenses(page).first()).toBeVisible();
  await tryAgain.tap();
  await expect(page.getByText('Fetch cash on hand:')).toBeVisible();
  await expect(noCash).toBeVisible();
  await tryAgain.tap();
  await expect(cash(page)).toHaveText('₱12,480.50');
  await expect(noCash.or(noExpenses)).toHaveCount(0);
});

test('if the cash cannot be loaded, only its own screen says so', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  const asked: Route[] = [];
  await page.route('**/graphql', (route) => (isCashAsked(route.request()) ? void asked.push(route) : route.continue()));
  await page.getByTestId('bottom-nav-bar-account').tap();
  await page.getByText('Cash manager', { exact: true }).tap();
  await expect.poll(() => asked.length).toBe(1);
  await page.getByRole('button', { name: 'Bumalik' }).filter({ visible: true }).tap();
  await asked[0]?.fulfill({ status: 500 });
  await comeToRest(page);
  // `toHaveCount(0)` would wait until the message disappears by itself. So this counts the messages at once.
  expect(await page.getByText('Fetch cash on hand:').count()).toBe(0);
});

test('a plan becomes an expense once, on its day by the clock of the services, and another one stays planned', async ({
  page,
  sandbox,
}) => {
  const monday = await startOnMonday(page, sandbox);
  const wednesday = toDate(monday + 2 * day);
  await page.goto('/?open=CashManagerHome');
  await fillExpense(page, { amount: '60.10', category: 'Iba pa', details: 'Tricycle' });
  await saveExpense(page);
  await expect(expenses(page)).toHaveText(['₱60.10']);
  await fillExpense(page, { amount: '1486.75', plannedFor: wednesday, category: 'Mga darating na bill' });
  await saveExpense(page);
  await fillExpense(page, { amount: '300', plannedFor: wednesday, category: 'Storeline' });
  await saveExpense(page);
  await part(page, 'home-future-btn').tap();
  await expect(expenses(page)).toHaveText(['₱300.00', '₱1,486.75']);

  const openAfter = async (hours: number) => {
    await wait(page, sandbox, hours);
    await page.goto('/?open=CashManagerHome');
  };
  // For the owner it is already Wednesday, but the services still have Tuesday's date. So the app doesn't ask about the
  // expenses planned for Wednesday yet.
  await openAfter(46.5);
  await fillExpense(page, { amount: '.20', category: 'Gamit sa bahay' });
  await saveExpense(page);
  await expect(expenses(page)).toHaveText(['₱0.20', '₱60.10']);
  await expect(part(page, 'future-expense-title')).toBeHidden();

  await openAfter(1.5);
  await sandbox.trouble('update_future_expense', 'answerLost');
  await part(page, 'future-expense-no-btn').first().tap();
  const yes = part(page, 'future-expense-yes-btn');
  await yes.tap();
  await expect(page.getByText('Update future expense:')).toBeVisible();
  await yes.tap();
  await expect(page.getByText('Nasa mga gastos mo na')).toBeVisible();
  await part(page, 'future-expense-close-icon-btn').tap();
  await expect(expenses(page)).toHaveText(['₱0.20', '₱1,486.75', '₱60.10']);

  // The owner hasn't spent the planned money on that day. So the plan is still in the list on the next day.
  await openAfter(24);
  await part(page, 'home-future-btn').tap();
  await expect(expenses(page)).toHaveText(['₱300.00']);
});

test('if the sign-in ends while cash is being saved, the next sign-in works as usual', async ({ page, sandbox }) => {
  await startOnMonday(page, sandbox);
  await page.goto('/?open=CashManagerHome');
  await part(page, 'home-update-cash-btn').tap();
  await part(page, 'cash-on-hand-cash-input-field').fill('500');
  for (const name of ['update_store_cash', 'get_auth_me']) await sandbox.trouble(name, 'unauthenticated', { times: 3 });
  await part(page, 'cash-on-hand-continue-btn').tap();
  await enterSentCode(page, sandbox);
  await expect(page.getByTestId('bottom-nav-bar-home')).toBeVisible();
});

test('an expense whose answer was lost is in the list, and tabs never mix', async ({ page, sandbox }) => {
  const monday = await startOnMonday(page, sandbox);
  const nextWeek = toDate(monday + 8 * day);
  await page.goto('/?open=CashManagerHome');
  await fillExpense(page, { amount: '350', category: 'Gamit sa bahay' });
  await sandbox.trouble('add_store_expense', 'answerLost');
  await saveExpense(page);
  await expect(page.getByText('tingnan muna ang listahan')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).tap();
  await page.getByRole('button', { name: 'Bumalik' }).filter({ visible: true }).tap();
  await expect(expenses(page)).toHaveText(['₱350.00']);

  await fillExpense(page, { amount: '99', plannedFor: nextWeek, category: 'Storeline' });
  await saveExpense(page);
  // The answer with today's expenses comes late. It must not replace the planned expenses on the screen.
  await sandbox.trouble('get_expenses_by_date', 'slow', { wait: 3000 });
  await page.goto('/?open=CashManagerHome');
  await part(page, 'home-future-btn').tap();
  await expect(expenses(page)).toHaveText(['₱99.00']);
  await page.clock.runFor(4000);
  await expect(expenses(page)).toHaveText(['₱99.00']);
  await expenses(page).tap();
  await page.getByTestId('delete-expense').tap();
  await page.getByTestId('delete-expense-yes').tap();
  await expect(page.getByTestId('empty-list-btn')).toBeVisible();
});

test('a link to the cash manager keeps a half-typed expense, and a plan opened from there shows its own sum', async ({
  page,
  sandbox,
}) => {
  const monday = await startOnMonday(page, sandbox);
  const follow = (time: number) =>
    page.evaluate(
      (detail) => dispatchEvent(new CustomEvent('storeline:link', { detail })),
      `storeline://open/cash_manager?time=${time}`,
    );
  await follow(1);
  await part(page, 'educ-continue-btn').tap();
  await page.getByRole('checkbox').first().tap();
  await part(page, 'survey-continue-btn').tap();
  await part(page, 'guide-continue-btn').tap();
  await part(page, 'cash-on-hand-cash-input-field').fill('500');
  await part(page, 'cash-on-hand-continue-btn').tap();
  await fillExpense(page, { amount: '80', plannedFor: toDate(monday + 8 * day), category: 'Storeline' });
  await saveExpense(page);
  const amount = part(page, 'add-expense-amount-input-field');
  await part(page, 'home-add-expense-btn').or(page.getByTestId('empty-list-btn')).filter({ visible: true }).tap();
  await amount.fill('123');
  await follow(2);
  await expect(cash(page)).toBeVisible();
  await page.goBack();
  await expect(amount).toHaveValue('123');
  await follow(3);
  await part(page, 'home-future-btn').tap();
  await expenses(page).tap();
  await expect(amount).toHaveValue(/^80/);

  // The plan is saved only after another link has covered its form.
  await sandbox.trouble('update_future_expense', 'slow', { wait: 60_000 });
  await saveExpense(page);
  await follow(4);
  await expect(cash(page)).toBeVisible();
  await sandbox.endTrouble();
  await comeToRest(page);
  await page.goBack();
  await comeToRest(page);
  await expect(cash(page)).toBeVisible();
});
