import type { Page } from '@playwright/test';
import { enterSentCode, pressDigits } from '../support/signIn';
import { expect, test } from '../support/test';

const old = '09171234567';
const fresh = '09187654321';

/**
 * Opens the app and asks to change the phone number of this account. Stops at the first screen that checks who the
 * owner is.
 */
const beginChange = async (page: Page, number = old) => {
  await page.goto('/');
  await page.getByTestId('terms-data-privacy-modal-agree-btn').tap();
  await page.getByTestId('get-started-log-in-btn').tap();
  await page.getByTestId('login-recover-account-btn').tap();
  await page.getByTestId('recovery-account-number-input').fill(number);
  await page.getByTestId('recovery-account-btn').tap();
};

const submit = (page: Page) => page.getByTestId('security-answers-submit-btn');

const answer = async (page: Page, pet = 'bantay') => {
  await page.getByLabel('alaga').fill(pet);
  await page.getByLabel('prutas').fill('santol');
  await submit(page).tap();
};

test('an account moves to a new number by MPIN, questions and a code, and the old number is refused', async ({
  page,
  sandbox,
}) => {
  await beginChange(page);
  await expect(page.getByTestId('mpin-0')).toBeVisible();
  await pressDigits(page, '2580');
  await answer(page, 'muning');
  await expect(page.getByText('2 subok na lang').last()).toBeVisible();
  await page.getByTestId('wrong-answer-try-again-btn').tap();
  await answer(page);

  const field = page.getByTestId('new-number-input');
  for (const taken of [old, '09171234502']) {
    await field.fill(taken);
    await page.getByTestId('new-number-confirm-btn').tap();
    await expect(page.getByText('May account na ang number na ito.')).toBeVisible();
  }
  await field.fill(fresh);
  await page.getByTestId('new-number-confirm-btn').tap();
  await expect(page.getByTestId('new-number-code-0')).toBeVisible();
  await pressDigits(page, '000000');
  await expect(page.getByText('Mali ang OTP. Subukan ulit.').first()).toBeVisible();
  expect((await sandbox.store()).mobile).toBe(old);
  // The service changes the number, but its answer is lost.
  await sandbox.trouble('otp/verify-otp-by-contact-num', 'answerLost');
  await pressDigits(page, await sandbox.lastCode(fresh));
  await page.getByTestId('new-number-code-submit-btn').tap();
  await page.getByTestId('number-changed-log-in-btn').tap();

  await page.getByTestId('login-number-input').fill(old);
  await page.getByTestId('login-btn').tap();
  await page.getByTestId('no-account-sheet-cancel-btn').tap();
  await page.getByTestId('login-number-input').fill(fresh);
  await page.getByTestId('login-btn').tap();
  await enterSentCode(page, sandbox, fresh);
  await expect(page.getByTestId('bottom-nav-bar-home')).toBeVisible();
});

test('nobody gets through while the questions cannot be loaded or checked', async ({ page, sandbox }) => {
  await sandbox.trouble('store/security-questions', 'serverError');
  // This owner has no MPIN, so the app asks the security questions at once.
  await beginChange(page, '09171234505');
  await expect(page.getByTestId('load-again-btn')).toBeVisible();
  await expect(submit(page)).toBeDisabled();

  await page.context().setOffline(true);
  await page.context().setOffline(false);
  await expect(page.getByLabel('alaga')).toBeVisible();
  await expect(submit(page)).toBeDisabled();

  await sandbox.trouble('store-app-faq/verify-security-answer', 'notJson');
  await answer(page);
  await expect(page.getByText('Hindi na-check ang mga sagot. Subukan ulit.')).toBeVisible();
  await expect(page.getByLabel('alaga')).toHaveValue('bantay');
  await submit(page).tap();
  await expect(page.getByTestId('new-number-input')).toBeVisible();
});

test('after the last wrong answer, the number cannot be changed', async ({ page }) => {
  await beginChange(page, '09171234505');
  for (const _ of [1, 2]) {
    await answer(page, 'muning');
    await page.getByTestId('wrong-answer-try-again-btn').tap();
  }
  await answer(page, 'muning');
  await expect(page.getByText('Naubos na ang mga subok. Tumawag sa hotline.')).toBeVisible();
  await expect(page.getByTestId('new-number-input')).toBeHidden();
  // The owner may no longer have the old number, so the app doesn't offer a call to it.
  await expect(page.getByText('Tawagan ako')).toBeHidden();
  await expect(page.getByTestId('call-hotline-btn')).toBeVisible();
});

test('an owner who has no way to prove the account is told why, and whom to call', async ({ page }) => {
  await beginChange(page, '09171234502');
  await expect(page.getByText('Hindi ito mapapalitan dito sa app.')).toBeVisible();
  await expect(page.getByTestId('call-hotline-btn')).toBeVisible();
});
