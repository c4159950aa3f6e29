import type { Page } from '@playwright/test';
import { openOver } from '../support/everyScreen';
import type { Sandbox } from '../support/sandbox';
import { enterNumber, enterSentCode, pressDigits } from '../support/signIn';
import { signOut } from '../support/signOut';
import { register } from '../support/signUp';
import { startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const pending = { mpinStatus: 'DEVICE_VERIFICATION_PENDING' } as const;

/** True if the services have their own words for a wrong MPIN. Then the app shows these words, but no dialog. */
const hasOwnWords = Number(process.env.STORELINE_UNTIDY ?? 0) !== 0;

/** The bar with the tabs. The app shows it only after the sign-in. */
const tabs = (page: Page) => page.getByTestId('bottom-nav-bar-home');
const enterMpin = async (page: Page, mpin: string) => {
  await expect(page.getByTestId('mpin-0')).toBeVisible();
  await pressDigits(page, mpin);
};

const enterResetCode = async (page: Page, sandbox: Sandbox) => {
  await expect(page.getByTestId('reset-code-0')).toBeVisible();
  await pressDigits(page, await sandbox.lastCode('09171234567'));
};
const setMpin = async (page: Page, mpin: string) => {
  for (const screen of ['new-mpin-0', 'confirm-mpin-0']) {
    await expect(page.getByTestId(screen)).toBeVisible();
    await pressDigits(page, mpin);
  }
};

/** Sets a new MPIN after a press on "Forgot your password?". */
const replaceMpin = async (page: Page, sandbox: Sandbox, mpin: string) => {
  await page.getByTestId('mpin-forgot-btn').tap();
  await page.getByTestId('forgot-password-confirm-btn').tap();
  await enterResetCode(page, sandbox);
  await setMpin(page, mpin);
};

/** Signs the owner out and starts a new sign-in, up to the screen that asks for the MPIN. */
const comeBack = async (page: Page, sandbox: Sandbox) => {
  await startSignedIn(page, sandbox);
  await expect(tabs(page)).toBeVisible();
  await signOut(page);
  await enterNumber(page);
  await page.getByTestId('mpin-button').tap();
};

test.beforeEach(({ sandbox }) => sandbox.change({ settings: { DEFAULT_LANGUAGE: 'eng' } }));

test('a wrong MPIN costs a try, the right one signs in', async ({ page, sandbox }) => {
  await enterNumber(page);
  await page.getByTestId('mpin-button').tap();
  await enterMpin(page, '1111');
  await expect(page.getByText('2 tries left').last()).toBeVisible();
  if (!hasOwnWords) await page.getByTestId('mpin-error-try-again-btn').tap();
  await pressDigits(page, '2580');
  await expect(tabs(page)).toBeVisible();
  await page.reload();
  await expect(tabs(page)).toBeVisible();
  expect(await sandbox.requests('verify_mpin')).toHaveLength(2);
});

test('when no try is left, a code still signs in', async ({ page, sandbox }) => {
  await enterNumber(page);
  await page.getByTestId('mpin-button').tap();
  for (const left of ['2 tries left', /1 tr(y|ies) left/]) {
    await enterMpin(page, '1111');
    await expect(page.getByText(left).last()).toBeVisible();
    if (hasOwnWords) continue;
    await page.getByRole('dialog').waitFor();
    // The Escape key must only close the dialog, and not send a request.
    await page.keyboard.press('Escape');
  }
  await enterMpin(page, '1111');
  await page.getByTestId('mpin-error-other-btn').tap();
  await expect(page.getByText('Password not available yet')).toBeVisible();
  await enterSentCode(page, sandbox);
  await expect(tabs(page)).toBeVisible();
});

test('after a lost connection the digits are still there, and a press sends them', async ({ page, sandbox }) => {
  await enterNumber(page);
  await page.getByTestId('mpin-button').tap();
  await sandbox.trouble('verify_mpin', 'serverError');
  await enterMpin(page, '2580');
  await page.getByTestId('mpin-submit-btn').tap();
  await expect(tabs(page)).toBeVisible();
});

test('a device that the server blocks stays blocked until the server frees it', async ({ page, sandbox }) => {
  const device = {
    message: 'Too many tries.',
    blockedTime: 4,
    blockedUntil: '',
    existing: true,
    whitelisted: false,
  };
  const notice = page.getByText('This phone is blocked for now');
  await enterNumber(page);
  await page.getByTestId('mpin-button').tap();
  await sandbox.change({ device: { ...device, blocked: true } });
  await enterMpin(page, '2580');
  await expect(notice).toBeVisible();
  await expect(page.getByText('4 hours')).toBeVisible();

  await page.reload();
  await expect(notice).toBeVisible();
  // The phone stays blocked if the services don't answer.
  await sandbox.trouble('get_device_status', 'serverError');
  await page.clock.setFixedTime(Date.now() + 16 * 60_000);
  await page.reload();
  await expect(notice).toBeVisible();

  await sandbox.change({ device: { ...device, blocked: false } });
  await page.reload();
  await expect(page.getByTestId('get-started-screen')).toBeVisible();
});

test('an owner who has forgotten the MPIN sets a new one and signs in with it', async ({ page, sandbox }) => {
  await comeBack(page, sandbox);
  await replaceMpin(page, sandbox, '1357');
  await page.getByTestId('mpin-button').tap();
  await enterMpin(page, '1357');
  await expect(tabs(page)).toBeVisible();
});

test('a key counts once, however long the finger rests on it', async ({ page, sandbox }) => {
  await comeBack(page, sandbox);
  await page.getByTestId('mpin-forgot-btn').tap();
  await page.getByTestId('forgot-password-confirm-btn').tap();
  await enterResetCode(page, sandbox);
  await expect(page.getByTestId('new-mpin-0')).toBeVisible();
  await pressDigits(page, '135');
  const key = await page.getByTestId('new-mpin-key-7').boundingBox();
  const browser = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchEnd', touchPoints: { x: number; y: number }[]) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', [{ x: key!.x + 20, y: key!.y + 20 }]);
  // The next screen opens while the finger is still on the phone.
  await expect(page.getByTestId('confirm-mpin-0')).toBeVisible();
  await touch('touchEnd', []);
  await pressDigits(page, '1357');
  await expect(page.getByTestId('mpin-button')).toBeVisible();
});

test('a forgotten MPIN is replaced after the session has expired, too', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await expect(tabs(page)).toBeVisible();
  await sandbox.forward(31 * 24 * 60 * 60_000);
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  await page.getByTestId('mpin-button').tap();
  await expect(page.getByText('Hello, Rosa Dimalanta')).toBeVisible();
  await replaceMpin(page, sandbox, '1357');
  await page.getByTestId('mpin-button').tap();
  await enterMpin(page, '1357');
  await expect(tabs(page)).toBeVisible();
  await expect(page.getByTestId('mpin-0')).toBeHidden();
});

test('on a phone that has to be checked, each account has to enter the MPIN', async ({ page, sandbox }) => {
  await sandbox.changeStore('rosa.sarisari', pending);
  await startSignedIn(page, sandbox, 'lita.aparato');
  await expect(page.getByText('Hello, Lita Carpio')).toBeVisible();
  // If the services can't check the MPIN, the app must not open.
  await sandbox.trouble('get_mpin_status', 'serverError');
  await page.evaluate(() => sessionStorage.removeItem('storeline:MPIN_TIMESTAMP'));
  await page.reload();
  await expect(page.getByTestId('mpin-0')).toBeVisible();

  await page.getByTestId('mpin-other-account-btn').tap();
  await enterNumber(page);
  await enterSentCode(page, sandbox);
  await enterMpin(page, '1111');
  await expect(page.getByText('2 tries left')).toBeVisible();
  // The app has cleared the wrong digits, so the next digit starts a new try.
  await pressDigits(page, '2580');
  await expect(tabs(page)).toBeVisible();
  await page.reload();
  await expect(tabs(page)).toBeVisible();
});

test('an owner who has used up all tries for the MPIN gets in with a new one', async ({ page, sandbox }) => {
  await sandbox.changeStore('rosa.sarisari', pending);
  await startSignedIn(page, sandbox);
  for (const left of ['2 tries left', /1 tr(y|ies) left/, 'Your password is blocked until']) {
    await enterMpin(page, '1111');
    await expect(page.getByText(left).last()).toBeVisible();
  }
  await page.getByTestId('mpin-error-reset-btn').tap();
  await enterResetCode(page, sandbox);
  await setMpin(page, '1357');
  await expect(tabs(page)).toBeVisible();
  expect((await sandbox.store()).mpin).toBe('1357');
});

test('an owner who gets no more codes by text is told until when, and whom to call', async ({ page, sandbox }) => {
  const blocked = { status: 'ACTIVE', blockedUntil: Date.now() + 3_600_000 } as const;
  const open = { status: 'ACTIVE', blockedUntil: 0 } as const;
  await sandbox.changeStore('rosa.sarisari', { channels: { sms: blocked, viber: open, call: open } });
  await comeBack(page, sandbox);
  await page.getByTestId('mpin-forgot-btn').tap();
  await page.getByTestId('forgot-password-confirm-btn').tap();
  await expect(page.getByText(/Try again after \w+ \d+, \d+:\d\d [AP]M, or call \(02\).8555.0100/)).toBeVisible();
});

test('a phone that the account does not know gets a call in place of a code', async ({ page, sandbox }) => {
  const device = { blocked: false, message: '', blockedTime: 0, blockedUntil: '', whitelisted: false };
  await sandbox.change({ device: { ...device, existing: false } });
  // This time the owner signs up with a number that has an account already. The app then offers to sign in.
  await register(page, '0917 123 4567');
  await page.getByTestId('account-exists-sheet-primary-btn').tap();
  await page.getByTestId('mpin-button').tap();
  await page.getByTestId('mpin-forgot-btn').tap();
  await page.getByTestId('forgot-password-confirm-btn').tap();
  await expect(page.getByText('We will call you')).toBeVisible();
  expect((await sandbox.store()).mpinStatus).toBe('RESET_REQUEST_PENDING');
});

test('an owner who changes the MPIN on an unknown phone gets a call, too, and still gets in', async ({
  page,
  sandbox,
}) => {
  const device = { blocked: false, message: '', blockedTime: 0, blockedUntil: '', whitelisted: false };
  await sandbox.change({ device: { ...device, existing: false } });
  await startSignedIn(page, sandbox);
  await openOver(page, 'MyAccountDetails');
  await page.getByText('Change 4-digit password').tap();
  const askForCall = async () => {
    await page.getByTestId('mpin-forgot-btn').tap();
    await page.getByTestId('forgot-password-confirm-btn').tap();
  };
  await sandbox.trouble('request_mpin_reset', 'serverError');
  await askForCall();
  await expect(page.getByTestId('toast')).toContainText('Check your internet');
  await askForCall();
  await expect(page.getByText('We will call you')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('We will call you to change it')).toBeVisible();

  // The app can't reach the services at the next start, so it uses the data that the phone has stored.
  await page.route('**/graphql', (route) => route.abort());
  await page.reload();
  await expect(tabs(page)).toBeVisible();
});
