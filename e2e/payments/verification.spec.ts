/*
 * Drives the test payments from the press of a button to the coins in the store. The tests up to
 * the last two start with openPayments, hold a payment with pay, and approve it on a keypad
 * through enter. They compare two sides: expectHeard reads what the app has told the screen, and
 * expectPaid reads what the sandbox has taken from the store. Faults and jumps in time are set
 * just before the step that has to meet them, so the order of the lines matters. The last two
 * tests sign in another store, which has no MPIN yet.
 */
import type { Page } from '@playwright/test';
import { openOver } from '../support/everyScreen';
import { comeToRest } from '../support/lookFirst';
import { pressKeys } from '../support/pressKeys';
import type { Sandbox } from '../support/sandbox';
import { startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const rosa = 'rosa.sarisari';
const mobile = '09171234567';

/** Opens the screen with two test payments. The service makes each payment only after the owner has approved it. */
const openPayments = async (page: Page, sandbox: Sandbox) => {
  await sandbox.change({ settings: { TEST_PAYMENT: true } });
  // The 1000 coins are the starting sum that expectPaid counts from, so the two numbers have to
  // change together.
  await sandbox.changeStore(rosa, { verifyPaymentsFrom: 1, coins: 1000 });
  await startSignedIn(page, sandbox);
  await page.getByText('Test payment').click();
};

/**
 * Returns as soon as the button is pressed, without waiting for a result, so a test can act while
 * the payment is held.
 */
const pay = (page: Page, name = 'one') => page.getByTestId(`test-payment-${name}`).click();
/** Checks the list of results that the screen has got from a payment so far. */
const expectHeard = (page: Page, outcomes: string, name = 'one') =>
  expect(page.getByTestId(`test-payment-${name}-heard`)).toHaveText(outcomes);
/**
 * A payment costs 100 coins, so two payments must leave 1000 - 200 = 800. The store is read once,
 * without a retry. Call this after a check that waits for the outcome, or it may read the coins
 * too early.
 */
const expectPaid = async (sandbox: Sandbox, times: number) =>
  expect((await sandbox.store(rosa)).coins).toBe(1000 - times * 100);

/**
 * The keypad's name becomes the start of the test ids of its keys: 'transaction-otp' gives
 * 'transaction-otp-key-'. A name that doesn't fit the keypad on the screen finds no keys.
 */
const enter = (page: Page, keypad: string, digits: string) => pressKeys(page, `${keypad}-key-`, digits);
const options = (page: Page) => page.getByTestId('verification-options');

test('a held payment is made once, after its owner has entered the code', async ({ page, sandbox }) => {
  await openPayments(page, sandbox);
  await pay(page);
  await page.getByTestId('otp-button').click();
  await enter(page, 'transaction-otp', '000000');
  // Waiting for this text makes the next check count: the service has judged the wrong code by
  // then, and still no coins may be gone.
  await expect(page.getByText('Mali ang OTP. 2 subok na lang')).toBeVisible();
  await expectPaid(sandbox, 0);

  // The owner opens another app to read the code.
  const browser = await page.context().newCDPSession(page);
  // A frozen page runs no timers or other tasks. The keypad and the held payment have to survive
  // that, and the page must be active again before the code is typed.
  await browser.send('Page.setWebLifecycleState', { state: 'frozen' });
  const code = await sandbox.lastCode(mobile);
  await browser.send('Page.setWebLifecycleState', { state: 'active' });
  await enter(page, 'transaction-otp', code);
  await expectHeard(page, 'paid');
  await expect(page.getByTestId('transaction-otp')).toBeHidden();
  await expectPaid(sandbox, 1);
  // Although two codes were entered, the payment itself was requested once. The code releases the
  // held request and doesn't start another one.
  expect(await sandbox.requests('test/pay')).toHaveLength(1);
});

test('the MPIN approves a payment, too, and nothing is paid twice after a lost answer', async ({ page, sandbox }) => {
  await openPayments(page, sandbox);
  await pay(page);
  await page.getByTestId('mpin-button').click();
  await enter(page, 'transaction-mpin', '1111');
  await expect(page.getByText(/^Mali ang password\. .*2 subok na lang$/)).toBeVisible();

  // Set after the wrong try, so that it meets the right MPIN: the service handles the request, but
  // the app doesn't hear the answer.
  await sandbox.trouble('VerifyMpin', 'answerLost');
  await enter(page, 'transaction-mpin', '2580');
  await expect(page.getByText('I-check ang internet mo at subukan ulit.')).toBeVisible();
  // The digits are still in the keypad, so the button sends them again without any typing. The
  // coins must then stand at 900, not at 800.
  await page.getByTestId('transaction-mpin-submit-btn').click();
  await expectHeard(page, 'paid');
  await expectPaid(sandbox, 1);

  // The answer was lost, so the payment may have been made. If the owner leaves the screen now, the app asks the
  // service for the result of the payment.
  await sandbox.trouble('VerifyMpin', 'answerLost');
  await pay(page, 'two');
  await page.getByTestId('mpin-button').click();
  await enter(page, 'transaction-mpin', '2580');
  await expect(page.getByText('I-check ang internet mo at subukan ulit.')).toBeVisible();
  // The keypad lies over the options, so it takes two presses to leave. After them the screen must
  // hear 'paid', because a plain 'rejected' would be untrue for a payment that was made.
  await page.getByTestId('transaction-mpin-close-btn').click();
  await page.getByTestId('verification-options-close-btn').click();
  await expectHeard(page, 'paid', 'two');
  await expectPaid(sandbox, 2);
});

test('if several payments are held at the same time, the app asks for one after the other', async ({
  page,
  sandbox,
}) => {
  await openPayments(page, sandbox);
  await pay(page);
  await pay(page, 'two');
  await expect(options(page)).toBeVisible();
  // Closing the options turns down the first payment alone. The second stays 'under way', and its
  // own options come up next.
  await page.getByTestId('verification-options-close-btn').click();
  await expectHeard(page, 'rejected');
  await expectHeard(page, 'under way', 'two');

  // This button now belongs to the second payment, as the first one is already settled.
  await page.getByTestId('mpin-button').click();
  await enter(page, 'transaction-mpin', '2580');
  await expectHeard(page, 'paid', 'two');
  // Checked again because the approval of the second payment must not add a result to the first
  // one.
  await expectHeard(page, 'rejected');
  await expectPaid(sandbox, 1);
});

test('if a way to approve is used up or fails, there is always another way', async ({ page, sandbox }) => {
  await openPayments(page, sandbox);
  // If the ways to approve can't be loaded, the owner has no means to approve, so the payment ends
  // as 'rejected'. That result stays in the list and is the first word of 'rejected, paid' below.
  await sandbox.trouble('TransactionGetAuthMethods', 'serverError');
  await pay(page);
  await expectHeard(page, 'rejected');

  await pay(page);
  // The first request for a code gets no answer and brings up the toast. The second press opens
  // the keypad with all three tries left.
  await sandbox.trouble('TransactionGenerateOtp', 'answerLost');
  await page.getByTestId('otp-button').click();
  await expect(page.getByTestId('toast')).toBeVisible();
  await page.getByTestId('otp-button').click();
  // Three wrong codes count down from two tries left to none. Waiting for each text keeps the
  // digits of the next code from being typed while the last one is still being judged.
  for (const left of ['2 subok', '1 subok', 'Naubos na ang subok']) {
    await enter(page, 'transaction-otp', '000000');
    await expect(page.getByTestId('transaction-otp')).toContainText(left);
  }
  await page.getByTestId('transaction-otp-close-btn').click();
  // Using up the tries blocks this one way. The payment is still held, and the Viber button below
  // can still approve it.
  await expect(page.getByTestId('otp-button')).toBeDisabled();

  await page.getByTestId('viber-button').click();
  // Six minutes are more than a code lasts here. The code entered next is the right one and is
  // refused for its age alone.
  await sandbox.forward(6 * 60_000);
  await enter(page, 'transaction-otp', await sandbox.lastCode(mobile));
  await expect(page.getByText('Luma na ang OTP.')).toBeVisible();
  await page.getByTestId('transaction-otp-resend-btn').click();
  await expect(page.getByTestId('toast')).toHaveText('Naipadala na ang OTP');
  // The code is read anew, after the toast has told that it was sent. One that was read before the
  // resend would be the outdated one.
  await enter(page, 'transaction-otp', await sandbox.lastCode(mobile));
  await expectHeard(page, 'rejected, paid');
  await expectPaid(sandbox, 1);
});

test('an owner whose session ends before the approval signs in again, and can pay', async ({ page, sandbox }) => {
  await openPayments(page, sandbox);
  await pay(page);
  await page.getByTestId('mpin-button').click();
  // Forty days pass while the keypad is open, which ends the session. The service notices it only
  // with the MPIN entered next.
  await sandbox.forward(40 * 24 * 3_600_000);
  await enter(page, 'transaction-mpin', '2580');
  await expect(page.getByTestId('transaction-mpin')).toBeHidden();
  // The same test id now stands on the screen for signing in. That is why the next keypad is
  // 'mpin' and no longer 'transaction-mpin'.
  await page.getByTestId('mpin-button').click();
  await enter(page, 'mpin', '2580');
  // Signing in doesn't bring back the held payment, so the owner opens the screen again and starts
  // a new one. The list then holds 'paid' alone.
  await page.getByRole('button', { name: 'Test payment' }).click();
  await pay(page);
  await page.getByTestId('mpin-button').click();
  await enter(page, 'transaction-mpin', '2580');
  await expectHeard(page, 'paid');
  await expectPaid(sandbox, 1);
});

test('an owner who has forgotten the MPIN sets a new one, and approves the same payment with it', async ({
  page,
  sandbox,
}) => {
  await openPayments(page, sandbox);
  await pay(page);
  await page.getByTestId('verification-options-forgot-btn').click();
  await expect(page.getByTestId('reset-code')).toBeVisible();
  // Leads back to the options of the payment that is still held, so that the second way to the
  // reset, from the MPIN keypad, can be tried as well.
  await page.goBack();

  await page.getByTestId('mpin-button').click();
  await page.getByTestId('transaction-mpin-forgot-btn').click();
  await expect(page.getByTestId('reset-code')).toBeVisible();
  await enter(page, 'reset-code', await sandbox.lastCode(mobile));
  for (const screen of ['new-mpin', 'confirm-mpin']) await enter(page, screen, '7391');

  await page.getByTestId('mpin-button').click();
  await enter(page, 'transaction-mpin', '7391');
  await expectHeard(page, 'paid');
  await expectPaid(sandbox, 1);
  // The payment was held during the whole reset: one request, approved with the MPIN that was set
  // in between.
  expect(await sandbox.requests('test/pay')).toHaveLength(1);
});

test('on an unknown phone, an owner who has forgotten the MPIN gets a call, and can pay with a code', async ({
  page,
  sandbox,
}) => {
  const device = { blocked: false, message: '', blockedTime: 0, blockedUntil: '', existing: false, whitelisted: false };
  // Comes before openPayments, because the app has to meet this device from the sign-in on.
  await sandbox.change({ device });
  await openPayments(page, sandbox);
  await pay(page);
  // The fault meets the first press only. The toast tells of it, and the second press gets
  // through.
  await sandbox.trouble('request_mpin_reset', 'serverError');
  await page.getByTestId('verification-options-forgot-btn').click();
  await expect(page.getByTestId('toast')).toHaveText('I-check ang internet mo at subukan ulit.');
  await page.getByTestId('verification-options-forgot-btn').click();
  await expect(page.getByText('Tatawagan ka namin')).toHaveCount(2);
  await page.goBack();

  // The call hasn't given the owner a new MPIN, but a code needs none, so the same held payment
  // can still be approved.
  await page.getByTestId('otp-button').click();
  await enter(page, 'transaction-otp', await sandbox.lastCode(mobile));
  await expectHeard(page, 'paid');
  await expectPaid(sandbox, 1);
});

const dante = 'dante.walangpin';

test('an owner without a 4-digit password can create one later, and is asked only once', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox, dante);
  const later = page.getByTestId('mpin-setup-later-btn');
  await later.click();
  await expect(later).toBeHidden();
  expect(await sandbox.requests('skip_mpin_setup_reminder')).toHaveLength(1);
  // The owner has already pressed "later". So the app must not ask the owner again to create a password, even after a
  // visit to another screen.
  await openOver(page, 'UpgradeProfile');
  await page.getByTestId('requirements-leave-btn').click();
  // A check for something hidden passes at once if the question hasn't come up yet. Only after the
  // app has come to rest does it prove that the question stays away.
  await comeToRest(page);
  await expect(later).toBeHidden();
});

test('an owner who creates a 4-digit password first has to enter a code, and then goes on as before', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox, dante);
  await page.getByTestId('mpin-setup-create-btn').click();
  await page.getByTestId('otp-voice-button').click();
  await enter(page, 'transaction-otp', await sandbox.lastCode('09171234505'));
  // Unlike the reset above, this way has no second keypad. The new password is confirmed with a
  // button instead.
  await enter(page, 'new-mpin', '7391');
  // The code is only for the password. It doesn't approve a payment.
  const [check] = await sandbox.requests('TransactionVerifyOtp');
  expect(check?.fields).toMatchObject({ transactionType: 'mpin', assessmentId: null });

  await page.getByTestId('verify-password-confirm-btn').click();
  await page.getByTestId('mpin-result-btn').click();
  expect((await sandbox.store(dante)).mpin).toBe('7391');
  // The event hands the link to the running app without a new page load, so what the app knows
  // since the change is kept. The link must lead to the services and not back to the question
  // about the password.
  await page.evaluate(() => dispatchEvent(new CustomEvent('storeline:link', { detail: 'storeline://open/services' })));
  await expect(page.getByTestId('bottom-nav-bar-services')).toHaveAttribute('aria-selected', 'true');
});
