import { featureFlagKeys } from '../../src/contract/names/featureFlagKeys';
import { day, setClocks, toDate, tomorrowAt } from '../support/clocks';
import { enterNumber, enterSentCode, pressDigits } from '../support/signIn';
import { signOut } from '../support/signOut';
import { startSignedIn } from '../support/startSignedIn';
import {
  entries,
  fillCredit,
  history,
  onOtherPhone,
  openBook,
  bookPart as part,
  saveCredit as save,
  takePayment,
} from '../support/storeTools';
import { expect, test } from '../support/test';

test('a contact becomes a customer after the right code, and only once if the answer is lost', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  await openBook(page, 'suki_book');
  const register = async (contact: string) => {
    await part(page, 'suki-book-add-suki-btn').tap();
    await part(page, 'select-customer-row').filter({ hasText: contact }).tap();
    await part(page, 'add-new-suki-save-details-btn').tap();
    await expect(part(page, 'verify-suki-otp')).toBeVisible();
  };
  await register('09175550111');
  await pressDigits(page, '111111');
  await part(page, 'verify-suki-continue-btn').tap();
  await expect(page.getByText('Mali ang code. Tingnan ulit ang text.')).toBeVisible();
  await pressDigits(page, await sandbox.lastCode('09175550111'));
  await part(page, 'verify-suki-continue-btn').tap();
  await expect(page.getByText('May bago ka nang suki')).toBeVisible();
  await expect(part(page, 'suki-book-row').filter({ hasText: '09175550111' })).toBeVisible();

  // This number already belongs to the customer Ben.
  await part(page, 'suki-book-add-suki-btn').tap();
  await part(page, 'select-customer-create-new-customer-btn').tap();
  await part(page, 'add-new-suki-first-name-txt-input').fill('Benjie');
  await part(page, 'add-new-suki-mobile-number-txt-input').fill('+639185550100');
  await part(page, 'add-new-suki-save-details-btn').tap();
  await expect(page.getByText('May suki ka na sa number na ito.')).toBeVisible();
  await expect(part(page, 'add-new-suki-mobile-number-txt-input')).toBeFocused();
  await page.goBack();
  await page.goBack();

  await register('09175550133');
  await sandbox.trouble('verify_suki_registration', 'answerLost');
  await pressDigits(page, await sandbox.lastCode('09175550133'));
  await part(page, 'verify-suki-continue-btn').tap();
  await expect(page.getByText('Walang sagot. Pindutin ulit ang Magpatuloy.')).toBeVisible();
  await part(page, 'verify-suki-continue-btn').tap();
  await expect(part(page, 'suki-book-row').filter({ hasText: '09175550133' })).toHaveCount(1);
});

test('a credit is saved once, even if its owner saves it again, and every sum fits the entries', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  await openBook(page, 'suki_credit');
  await part(page, 'suki-utang-row').filter({ hasText: 'Jun' }).tap();
  await expect(page.getByText('Wala pang nakalista.')).toBeVisible();

  await fillCredit(page, '250');
  await sandbox.trouble('transactions/:id', 'answerLost');
  await save(page).dblclick();
  await expect(part(page, 'suki-utang-credit-failure-txt')).toContainText('isang beses lang');
  await save(page).tap();
  await expect(page.getByText('Nailista na ang utang')).toBeVisible();
  await expect(entries(page)).toHaveCount(1);

  // This time, the owner goes back after the lost answer, and the entries can't be loaded. The app must then show no
  // total.
  await fillCredit(page, '30.25');
  await sandbox.trouble('transactions/:id', 'answerLost');
  await save(page).tap();
  await expect(part(page, 'suki-utang-credit-failure-txt')).toBeVisible();
  await sandbox.trouble('transactions', 'serverError');
  await page.goBack();
  await part(page, 'load-again-btn').waitFor();
  await expect(history(page, 'total-txt')).toBeHidden();
  await part(page, 'load-again-btn').tap();
  await expect(entries(page)).toHaveCount(2);

  await takePayment(page, '100');
  await expect(history(page, 'total-txt')).toHaveText('₱180.25');
  await page.goBack();
  await expect(part(page, 'suki-utang-row').filter({ hasText: 'Jun' })).toContainText('₱180.25');
  await expect(part(page, 'suki-utang-total-credit-txt')).toHaveText('₱755.25');
});

test('a correction in the early morning keeps all dates, and the app asks before changes are lost', async ({
  page,
  sandbox,
}) => {
  await setClocks(page, sandbox, tomorrowAt('07:30'));
  await startSignedIn(page, sandbox);
  await openBook(page, 'suki_credit');
  await part(page, 'suki-utang-row').filter({ hasText: 'Ambo' }).tap();
  const credit = entries(page).filter({ hasText: 'Umutang' });
  const due = await credit.getByText('Bayaran sa').textContent();
  await credit.tap();
  await part(page, 'suki-transaction-details-edit-btn').tap();
  await part(page, 'suki-transaction-details-amount-input-field').fill('300');
  await page.goBack();
  await page.getByText('Umalis nang hindi sine-save?').waitFor();
  await part(page, 'suki-transaction-details-cancel-btn').tap();
  await part(page, 'suki-transaction-details-edit-btn').tap();
  await expect(page.getByText('Naitama na ang listahan')).toBeVisible();
  await expect(history(page, 'total-txt')).toHaveText('₱200.00');
  await expect(credit.getByText('Bayaran sa')).toHaveText(due ?? '');
});

test('entries from another phone of the store count here, too, and are kept after a correction', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  await openBook(page, 'suki_credit');
  const total = part(page, 'suki-utang-total-credit-txt');
  await expect(total).toHaveText('₱575.00');

  const other = await onOtherPhone(page, sandbox);
  await other.addCustomer('09175550999', 'Pining');
  const due_date = toDate(Date.now() + day);
  await other.write('lent-there', { phone_number: '09175550999', debit: 60, credit: 0, due_date, remarks: 'Asukal' });
  // The owner comes back to the app.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(total).toHaveText('₱635.00');
  await part(page, 'suki-utang-row').filter({ hasText: 'Pining' }).tap();
  await entries(page).tap();
  await part(page, 'suki-transaction-details-edit-btn').tap();
  await other.correct('Asukal', { debit: 45 });
  await part(page, 'suki-transaction-details-details-input-field').fill('Asukal at kape');
  await part(page, 'suki-transaction-details-edit-btn').tap();
  await expect(page.getByText('Naitama na ang listahan')).toBeVisible();
  await expect(history(page, 'total-txt')).toHaveText('₱45.00');
  await expect(entries(page)).toContainText('Asukal at kape');
});

test('customers who owe something can get a reminder, and a refused one says so', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await openBook(page, 'suki_credit');
  await part(page, 'suki-utang-row').filter({ hasText: 'Mylene' }).tap();
  await expect(history(page, 'total-txt')).toHaveText('₱0.00');
  await expect(history(page, 'send-text-btn')).toBeHidden();
  await page.goBack();

  await part(page, 'suki-utang-row').filter({ hasText: 'Gemma' }).tap();
  await history(page, 'send-text-btn').tap();
  await sandbox.trouble('send_reminder', 'serverError');
  await history(page, 'send-btn').tap();
  await page.getByRole('button', { name: 'OK' }).tap();
  await history(page, 'send-btn').tap();
  await expect(page.getByText('Naipadala na ang paalala.')).toBeVisible();
  await page.getByTestId('bottom-sheet-backdrop').tap();
  await expect(page.getByText('Naipadala na ang paalala.')).toBeHidden();
  await history(page, 'send-text-btn').tap();
  await expect(history(page, 'send-btn')).toBeVisible();
});

test('if the ledger cannot be loaded, the app never says that nobody owes anything', async ({ page, sandbox }) => {
  await sandbox.trouble('transactions', 'serverError', { times: 9 });
  await startSignedIn(page, sandbox);
  await openBook(page, 'suki_credit');
  await expect(page.getByText('Hindi makuha ang listahan ng utang.')).toBeVisible();
  await expect(part(page, 'suki-utang-row').first()).toBeVisible();
  await expect(page.getByText('₱').filter({ visible: true })).toHaveCount(0);
  await sandbox.endTrouble();
  await part(page, 'load-again-btn').tap();
  const total = part(page, 'suki-utang-total-credit-txt');
  await expect(total).toHaveText('₱575.00');

  // If the owner has only looked at a customer and the list can't be loaded again, the app keeps the old list.
  await part(page, 'suki-utang-row').first().tap();
  await history(page, 'total-txt').waitFor();
  await sandbox.trouble('transactions', 'serverError');
  const failure = page.waitForResponse((response) => response.status() >= 500);
  await page.goBack();
  await (await failure).finished();
  await expect(part(page, 'load-again-btn')).toBeHidden();
  await expect(total).toHaveText('₱575.00');
});

test('300 customers scroll and are found by name', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox, 'luming.maraming');
  await openBook(page, 'suki_credit');
  const rows = part(page, 'suki-utang-row');
  await expect(rows.first()).toContainText('Amelia');
  expect(await rows.count()).toBeLessThan(60);
  await part(page, 'suki-utang-search-field').fill('toto');
  await expect(rows.first()).toContainText('Totoy');
  await part(page, 'suki-utang-search-field').clear();
  await part(page, 'suki-utang-search-field').pressSequentially('xyz');
  await expect(part(page, 'suki-utang-search-field')).toHaveValue('xyz');
  await expect(page.getByText('Walang ganitong pangalan.')).toBeVisible();
  await part(page, 'suki-utang-search-field').fill('');
  await expect(rows.first()).toContainText('Amelia');
});

test('a store that may not use the books cannot open them', async ({ page, sandbox }) => {
  await sandbox.change({ flags: { [featureFlagKeys.MANAGE_STORE]: false } });
  await startSignedIn(page, sandbox);
  await openBook(page, 'suki_credit');
  await expect(page.getByTestId('bottom-nav-bar-home')).toHaveAttribute('aria-selected', 'true');
  await page.waitForTimeout(1500);
  await expect(page.getByText('Zoda Lista').filter({ visible: true })).toHaveCount(0);
});

test('the next store on the phone has its own customers, and none of the old entries', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await openBook(page, 'suki_credit');
  await part(page, 'suki-utang-row').filter({ hasText: 'Ben' }).tap();
  await takePayment(page, '20');
  await expect(history(page, 'total-txt')).toHaveText('₱100.00');
  await signOut(page);
  await page.getByTestId('get-started-log-in-btn').waitFor();
  const { mobile } = await sandbox.store('luming.maraming');
  await enterNumber(page, mobile);
  await enterSentCode(page, sandbox, mobile);
  await page.getByTestId('bottom-nav-bar-home').waitFor();
  await openBook(page, 'suki_credit');
  await expect(part(page, 'suki-utang-row').first()).toContainText('Amelia');
  await expect(part(page, 'suki-utang-total-credit-txt')).toHaveText('₱575.00');
});
