import type { Page } from '@playwright/test';
import { enterNumber, enterSentCode, pressDigits } from '../support/signIn';
import { startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const firstScreen = (page: Page) => page.getByTestId('get-started-screen');
/** The bar with the tabs. The app shows it only after the sign-in. */
const tabs = (page: Page) => page.getByTestId('bottom-nav-bar-home');

test('an owner signs in at the second try, stays signed in, and starts over after signing out', async ({
  page,
  sandbox,
}) => {
  await enterNumber(page);
  await page.getByTestId('otp-button').tap();
  await expect(page.getByTestId('verify-otp-0')).toBeVisible();
  await pressDigits(page, '000000');
  await page.getByTestId('verify-otp-try-again-btn').tap();
  await pressDigits(page, await sandbox.lastCode('09171234567'));
  await expect(tabs(page)).toBeVisible();
  await page.reload();
  await expect(tabs(page)).toBeVisible();

  // If the phone has lost the profile, the owner has to sign in again.
  await page.evaluate(() => sessionStorage.removeItem('storeline:PROFILE'));
  await page.reload();
  await expect(firstScreen(page)).toBeVisible();
});

test('neither button leads on before the terms are accepted', async ({ page }) => {
  await page.goto('/');
  const agree = page.getByTestId('terms-data-privacy-modal-agree-btn');
  await page.getByTestId('terms-data-privacy-modal-cancel-btn').tap();
  await expect(agree).toBeHidden();
  for (const button of ['get-started-log-in-btn', 'get-started-create-account-btn']) {
    await page.getByTestId(button).tap();
    await expect(agree).toBeVisible();
    await page.getByTestId('terms-data-privacy-modal-cancel-btn').tap();
    await expect(agree).toBeHidden();
  }
  await expect(firstScreen(page)).toBeVisible();
});

test('numbers can be typed in every form, and are sent in one', async ({ page, sandbox }) => {
  await enterNumber(page, '0917123');
  await expect(page.getByText('Ilagay ang 10 numero')).toBeVisible();
  expect(await sandbox.requests('verify_mobile_number')).toHaveLength(0);
  const field = page.getByTestId('login-number-input');
  for (const written of ['917 123 4567', '+63 917-123-4567', '639171234567', '09171234567']) {
    await field.fill(written);
    await expect(field).toHaveValue('(917) 123 4567');
  }
  await page.getByTestId('login-btn').tap();
  await expect(page.getByTestId('otp-button')).toBeVisible();
  const [sent] = await sandbox.requests('verify_mobile_number');
  expect(sent).toMatchObject({ fields: { mobile: '09171234567' } });
});

test('an owner who goes back while the number is checked stays there', async ({ page, sandbox }) => {
  await sandbox.trouble('verify_mobile_number', 'slow', { wait: 1000 });
  const checked = page.waitForResponse((answer) => /verify_mobile_number/.test(answer.request().postData() ?? ''));
  await enterNumber(page);
  await page.goBack();
  await checked;
  await page.getByTestId('get-started-log-in-btn').tap();
  await expect(page.getByTestId('login-number-input')).toBeFocused();
});

test('the ways to sign in can be loaded again', async ({ page, sandbox }) => {
  await sandbox.trouble('get_auth_methods', 'serverError');
  await enterNumber(page);
  await page.getByRole('button', { name: 'Subukan ulit' }).tap();
  await expect(page.getByTestId('otp-button')).toBeVisible();
});

test('a wrong code costs a try, and the last one leads to the other ways', async ({ page, sandbox }) => {
  await sandbox.change({ settings: { DEFAULT_LANGUAGE: 'eng' } });
  await enterNumber(page);
  await page.getByTestId('otp-button').tap();
  await expect(page.getByTestId('verify-otp-0')).toBeVisible();
  for (const left of ['2 tries left', '1 try left']) {
    await pressDigits(page, '000000');
    await expect(page.getByRole('alert')).toContainText(left);
    await page.getByTestId('verify-otp-try-again-btn').tap();
    await expect(page.getByTestId('verify-otp-0')).toHaveText('');
  }
  await pressDigits(page, '000000');
  await page.getByTestId('verify-otp-try-other-methods-btn').tap();
  await expect(page.getByTestId('otp-button')).toContainText('Try again at');
  await expect(page.getByTestId('viber-button')).toBeEnabled();
});

test('a code that is too old is replaced by a new one', async ({ page, sandbox }) => {
  await enterNumber(page);
  await page.getByTestId('otp-button').tap();
  await expect(page.getByTestId('verify-otp-0')).toBeVisible();
  await sandbox.forward(6 * 60_000);
  const old = await sandbox.lastCode('09171234567');
  await page.getByLabel('OTP').pressSequentially(old);
  await expect(page.getByText('Luma na ang OTP. Pindutin ang Ipadala ulit.')).toBeVisible();
  await page.getByTestId('verify-otp-resend-btn').tap();
  await expect.poll(() => sandbox.lastCode('09171234567')).not.toBe(old);
  await expect(page.getByTestId('verify-otp-0')).toHaveText('');
  await pressDigits(page, await sandbox.lastCode('09171234567'));
  await expect(tabs(page)).toBeVisible();
});

test('owners whose numbers can’t sign in are told why', async ({ page, sandbox }) => {
  await sandbox.change({ settings: { DEFAULT_LANGUAGE: 'eng' } });
  await enterNumber(page, '09171234503');
  await expect(page.getByText('4 hours')).toBeVisible();
  const refused = {
    '09171234512': 'This phone is linked to another account',
    '09170000000': 'There’s no account with this number',
    '09171234511': 'There’s no account with this number',
  };
  for (const [number, reason] of Object.entries(refused)) {
    await page.goto('/');
    await page.getByTestId('get-started-log-in-btn').tap();
    await page.getByTestId('login-number-input').fill(number);
    await page.getByTestId('login-btn').tap();
    await expect(page.getByText(reason)).toBeVisible();
  }
  await page.getByTestId('no-account-sheet-cancel-btn').tap();
  await expect(page.getByTestId('no-account-sheet')).toBeHidden();
  await sandbox.trouble('verify_mobile_number', 'serverError');
  await page.getByTestId('login-btn').tap();
  await expect(page.getByTestId('toast')).toBeVisible();
  await expect(page.getByTestId('login-number-input')).toHaveValue('(917) 123 4511');
});

test('an expired session signs in again and goes on where it was', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await expect(tabs(page)).toBeVisible();
  await sandbox.forward(31 * 24 * 60 * 60_000);
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  // Some services refuse a wrong code in this way.
  await sandbox.trouble('verify_otp', 'unauthenticated');
  await enterSentCode(page, sandbox);
  await expect(page.getByText('Mag-log in ulit.', { exact: true })).toBeVisible();
  await pressDigits(page, await sandbox.lastCode('09171234567'));
  await expect(tabs(page)).toBeVisible();
  await expect(page.getByTestId('verify-otp-0')).toBeHidden();
});

test('an owner who has lost the number of an expired session can sign in with another', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await expect(tabs(page)).toBeVisible();
  await sandbox.forward(31 * 24 * 60 * 60_000);
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  await page.getByTestId('login-other-account-btn').click();
  await expect(firstScreen(page)).toBeVisible();
});

test('a blocked phone cannot get in until the next check has freed it', async ({ page, sandbox }) => {
  const device = { message: 'Blocked', blockedTime: 4, blockedUntil: '', existing: true, whitelisted: false };
  await sandbox.change({ device: { ...device, blocked: true } });
  await page.goto('/');
  await expect.poll(async () => (await sandbox.requests('get_device_status')).length).toBe(1);
  await expect(page.locator('#root')).toHaveText(/\w/);
  await expect(firstScreen(page)).toBeHidden();

  await sandbox.change({ device: { ...device, blocked: false } });
  await page.reload();
  await expect(page.locator('#root')).toHaveText(/\w/);
  await expect(firstScreen(page)).toBeHidden();
  await page.clock.setFixedTime(Date.now() + 16 * 60_000);
  await page.reload();
  await expect(firstScreen(page)).toBeVisible();
});
