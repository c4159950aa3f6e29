import { pressTwice } from '../support/pressTwice';
import { scrollTo } from '../support/scrollTo';
import { rememberSignIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const ador = 'ador.utang';
const billsPath = 'v3/get-credit-info-list';

test('a store in debt sees the same sum everywhere, and never reads that it owes nothing', async ({
  page,
  sandbox,
}) => {
  await sandbox.changeStore(ador, { coins: 3000 });
  await sandbox.trouble(billsPath, 'serverError', { times: 20 });
  await rememberSignIn(page, sandbox, ador);
  await page.goto('/?open=LoanCenter');
  await expect(page.getByTestId('load-again-btn')).toBeVisible();
  await expect(page.getByTestId('credit-bill')).toBeHidden();
  await sandbox.endTrouble();
  await page.goto('/?open=LoanCenter');

  const owed = page.getByTestId('credit-bill-amount').filter({ hasText: '₱2,340.25' });
  await expect(owed).toBeVisible();
  // The store's credit is locked. A press on a credit line opens a screen that says so.
  await page.getByTestId('loan-card-1').tap();
  await expect(page.getByTestId('ledra-dashboard-locked-state')).toBeVisible();
  await page.goBack();

  await page.getByTestId('credit-bill').tap();
  await expect(owed.last()).toBeVisible();
  await page.getByTestId('-bayaran-na').first().tap();
  await expect(page.getByTestId('ledra-bill-due-date')).toContainText('Lampas na mula');

  // Once the overdue bill is paid, the credit can be used again.
  await page.getByText('Bayaran na').last().tap();
  await page.getByTestId('payment-option-3').tap();
  await page.getByTestId('payment-details-pay-btn').tap();
  await page.getByText('Bumalik sa Ledra').tap();
  await expect(page.getByTestId('ledra-dashboard-vudarur-bar')).toBeVisible();
  await expect(page.getByTestId('ledra-dashboard-locked-state')).toBeHidden();
});

test('after a bill was paid on another phone, the credit that is left is shown as it is now', async ({
  page,
  sandbox,
}) => {
  await sandbox.changeStore('rosa.sarisari', { credit: { limit: 8000, used: 1600, overdue: 1600 } });
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=MyLedraDashBoard');
  const left = page.getByTestId('ledra-dashboard-vudarur-bar');
  await expect(left).toContainText('₱6,400');
  await page.getByTestId('ledra-dashboard-outstanding-bills-body').tap();
  await expect(page.getByTestId('ledra-bill-due-date')).toBeVisible();
  await sandbox.changeStore('rosa.sarisari', { credit: { limit: 8000, used: 0, overdue: 0 } });
  await page.goBack();
  await expect(left).toContainText('₱8,000.00');
});

test('while nothing is known of the credit, it is not shown as locked', async ({ page, sandbox }) => {
  await sandbox.trouble('v2/get-store-unified-details', 'serverError', { times: 20 });
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=MyLedraDashBoard');
  await expect(page.getByText('Hindi makuha ang Ledra mo.')).toBeVisible();
  await expect(page.getByTestId('ledra-dashboard-locked-state')).toBeHidden();
  await page.goto('/?open=LedraOnboarding');
  await expect(page.getByText('Hindi makuha ang Ledra mo.')).toBeVisible();
  await sandbox.endTrouble();
  await page.goto('/?open=MyLedraDashBoard');
  await expect(page.getByTestId('ledra-dashboard-vudarur-bar')).toBeVisible();
});

test('a report about two purchases is sent once, though it fails first and its button is tapped twice', async ({
  page,
  sandbox,
}) => {
  await rememberSignIn(page, sandbox, ador);
  await page.goto('/?open=MyLedraDashBoard');
  await page.getByTestId('ledra-dashboard-outstanding-bills-body').filter({ hasText: 'Lampas na' }).tap();
  await page.getByText('I-report').tap();
  await page.getByTestId('ledra-report-issue-option-transactions').tap();
  await page.getByText('Magpatuloy').tap();
  const purchases = page.getByRole('checkbox');
  await purchases.first().tap();
  await purchases.last().tap();

  const path = 'v1/issue/add';
  await sandbox.trouble(path, 'serverError');
  await page.getByText('Ipasa').tap();
  await pressTwice(page.getByTestId('ledra-report-issue-first-btn'));
  await expect(page.getByText('Natanggap ang report mo')).toBeVisible();
  expect(await sandbox.requests(path)).toHaveLength(2);
  // The result screen has replaced the form. So the button on the result screen leads back to the bill.
  await page.getByTestId('ledra-report-issue-first-btn').tap();
  await expect(page.getByTestId('ledra-bill-due-date')).toBeVisible();
});

test('the history of store credit grows page by page, and a page that failed is asked for again', async ({
  page,
  sandbox,
}) => {
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=LedraTransactionHistory');
  await page.getByTestId('ledra-transaction-content').first().waitFor();
  await sandbox.trouble('v2/transaction/get-list', 'serverError');
  const again = page.getByTestId('load-again-btn');
  await scrollTo(page, again, 6000);
  await again.tap();
  // The oldest entry of the history.
  const last = page.getByText('-₱545.00');
  await scrollTo(page, last, 6000);
  await expect(last).toHaveCount(1);
});
