import type { Page } from '@playwright/test';
import { giveCamera, hold } from '../support/camera';
import { day, hour } from '../support/clocks';
import { fillCart } from '../support/fillCart';
import { comeToRest } from '../support/lookFirst';
import { goodsInCart } from '../support/orderPayment';
import type { Sandbox } from '../support/sandbox';
import { openLoadPayment } from '../support/sellLoad';
import { enterNumber, enterSentCode, pressDigits } from '../support/signIn';
import { signOut } from '../support/signOut';
import { startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const tab = (page: Page, name = 'home') => page.getByTestId(`bottom-nav-bar-${name}`);
/** A button of the sign-in screen. The tests look for it to find out whether this screen is open. */
const login = (page: Page) => page.getByTestId('otp-button');
const mpin = (page: Page) => page.getByTestId('mpin-0');

/** Sends the app a message of the host app, a push message and a link. Each of these normally opens a screen. */
const knock = (page: Page) =>
  page.evaluate(() => {
    const send = (name: string, detail: unknown) => dispatchEvent(new CustomEvent(`storeline:${name}`, { detail }));
    send('host', { code: 3, data: { title: 'Account' } });
    send('push', { data: { title: 'Deals', message: 'Now', url: 'https://any.host/account' } });
    send('link', 'storeline://open/messages');
  });

/** Checks that this screen stays open after a link, after messages and after a reload of the app. */
const expectHeld = async (page: Page, screen: ReturnType<typeof mpin>) => {
  for (const isReloaded of [false, true]) {
    if (isReloaded) await page.reload();
    await expect(screen).toBeVisible();
    await knock(page);
    await comeToRest(page);
    await expect(screen).toBeVisible();
  }
  await expect(tab(page)).toBeHidden();
};

/** Makes the app load the store's profile again. */
const askForProfile = (page: Page) =>
  page.evaluate(() => dispatchEvent(new CustomEvent('storeline:host', { detail: { code: 2 } })));

/**
 * Lets the sign-in expire. Then makes the app send a request, because the app notices this only when a request is
 * refused.
 */
const endSignIn = async (page: Page, sandbox: Sandbox) => {
  await sandbox.forward(31 * day);
  await askForProfile(page);
};

/** Presses back on the first screen. This leaves the page, and the browser then loads the app again. */
const leaveAndReturn = (page: Page) => Promise.all([page.waitForEvent('load'), page.goBack()]);

test.beforeEach(({ sandbox }) => sandbox.change({ settings: { DEFAULT_LANGUAGE: 'eng' } }));

test('an ended sign-in keeps strangers out, and keeps the cart until its owner has signed in again', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  await fillCart(page, sandbox, { '1101000': 60 });
  // The sign-in is now too old. So the services refuse to renew it when the app starts.
  await sandbox.forward(31 * day);
  await page.reload();
  await expect(page.getByText('please log in again')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Back', exact: true })).toBeHidden();
  await expectHeld(page, login(page));
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
  await page.goto('/');

  // The sign-in fails after the right MPIN, and again after the right code. The owner presses "Cancel" both times.
  await sandbox.trouble('getBigProfile', 'serverError', { times: 2 });
  await page.getByTestId('mpin-button').tap();
  await expect(mpin(page)).toBeVisible();
  await pressDigits(page, '2580');
  await page.getByRole('button', { name: 'Cancel' }).tap();
  await page.goBack();
  await enterSentCode(page, sandbox);
  await page.getByRole('button', { name: 'Cancel' }).tap();
  await page.reload();
  await expect(login(page)).toBeVisible();

  await enterSentCode(page, sandbox);
  await expect(tab(page)).toBeVisible();
  expect(await goodsInCart(page)).toEqual(['1101000']);
});

test('after a new sign-in the app loads all that it loads at a start, and asks for the MPIN if the service wants it', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  await expect(tab(page)).toBeVisible();
  await endSignIn(page, sandbox);
  await expect(login(page)).toBeVisible();
  await knock(page);
  await sandbox.changeStore('rosa.sarisari', { mpinStatus: 'DEVICE_VERIFICATION_PENDING' });
  const loads = ['get_categories', 'get_merchants', 'store_get_tier', 'get_feature_flags', 'get_wallets'];
  const counts = async () => Promise.all(loads.map(async (name) => (await sandbox.requests(name)).length));
  const before = await counts();
  await enterSentCode(page, sandbox);
  await expectHeld(page, mpin(page));
  await pressDigits(page, '2580');
  await expect(tab(page)).toBeVisible();
  await expect.poll(async () => (await counts()).every((count, index) => count > before[index]!)).toBe(true);
});

test('if a sign-in is cut off before the profile has come, the next start completes it', async ({ page, sandbox }) => {
  await enterNumber(page);
  await sandbox.trouble('getBigProfile', 'slow', { wait: 60_000 });
  await enterSentCode(page, sandbox);
  await expect.poll(async () => (await sandbox.requests('getBigProfile')).length).toBe(1);
  await page.reload();
  await expect(tab(page)).toBeVisible();
  await tab(page, 'account').tap();
  await expect(page.getByText('Rosa').filter({ visible: true }).first()).toBeVisible();
});

test('an owner who has to enter the MPIN gets in only with it, not by a call, a full phone or a failure', async ({
  page,
  sandbox,
}) => {
  await sandbox.changeStore('rosa.sarisari', { mpinStatus: 'DEVICE_VERIFICATION_PENDING' });
  await page.addInitScript(() => {
    const { setItem } = Storage.prototype;
    Storage.prototype.setItem = function (key, value) {
      if (key === 'storeline:MPIN_STATUS') throw new DOMException('full', 'QuotaExceededError');
      setItem.call(this, key, value);
    };
  });
  await startSignedIn(page, sandbox);
  await expectHeld(page, mpin(page));

  await page.getByTestId('mpin-forgot-btn').tap();
  await page.getByTestId('forgot-password-confirm-btn').tap();
  await expect(page.getByTestId('reset-code-0')).toBeVisible();
  await pressDigits(page, await sandbox.lastCode('09171234567'));
  const enterNew = async () => {
    for (const screen of ['new-mpin-0', 'confirm-mpin-0']) {
      await expect(page.getByTestId(screen)).toBeVisible();
      await pressDigits(page, '1357');
    }
  };
  await sandbox.trouble('reSetMpin', 'serverError');
  await enterNew();
  await expect(page.getByTestId('mpin-try-again-btn')).toBeVisible();
  await expect(page.getByTestId('mpin-skip-btn')).toBeHidden();
  // The sign-in expires before the owner tries again. So the app can't save the new MPIN.
  await sandbox.forward(31 * day);
  await page.getByTestId('mpin-try-again-btn').tap();
  await enterNew();
  await enterSentCode(page, sandbox);
  await expect(mpin(page)).toBeVisible();

  // On a phone that the services don't know, an owner who forgot the MPIN can only ask for a call. While the owner
  // waits for the call, the app still asks for the MPIN.
  const device = { blocked: false, message: '', blockedTime: 0, blockedUntil: '', existing: false, whitelisted: false };
  await sandbox.change({ device });
  await page.clock.setFixedTime(Date.now() + 16 * 60_000);
  await page.reload();
  await page.getByTestId('mpin-forgot-btn').tap();
  await page.getByTestId('forgot-password-confirm-btn').tap();
  await expect(page.getByText('We will call you')).toBeVisible();
  await sandbox.changeStore('rosa.sarisari', { mpinStatus: 'RESET_REQUEST_PENDING' });
  await page.clock.setFixedTime(Date.now() + 32 * 60_000);
  await page.reload();
  await expect(mpin(page)).toBeVisible();
});

test('a phone that has to be checked opens without a connection, but only until the connection is back', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  await expect(tab(page)).toBeVisible();
  await sandbox.changeStore('rosa.sarisari', { mpinStatus: 'DEVICE_VERIFICATION_PENDING' });
  await page.clock.setFixedTime(Date.now() + 16 * 60_000);
  await page.route('**/graphql', (route) => route.abort());
  await page.reload();
  await expect(tab(page)).toBeVisible();
  await comeToRest(page);
  await page.context().setOffline(true);
  await page.unroute('**/graphql');
  await page.context().setOffline(false);
  await expectHeld(page, mpin(page));
});

test('turning back the clock does not get anybody past the MPIN', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await expect(tab(page)).toBeVisible();
  await sandbox.changeStore('rosa.sarisari', { mpinStatus: 'DEVICE_VERIFICATION_PENDING' });
  await page.clock.setFixedTime(Date.now() - day);
  await page.reload();
  await expectHeld(page, mpin(page));
});

test('a thief who has only the SIM gets only a call, even on a phone that another store has used', async ({
  page,
  sandbox,
}) => {
  await enterNumber(page, '09171234515');
  await page.getByTestId('mpin-button').tap();
  await expect(mpin(page)).toBeVisible();
  await pressDigits(page, '2580');
  await expect(tab(page)).toBeVisible();
  await signOut(page);
  await page.getByTestId('get-started-log-in-btn').tap();
  await page.getByTestId('login-number-input').pressSequentially('09171234567');
  await page.getByTestId('login-btn').tap();
  const callOffer = page.getByText('We’ll call you to reset your password');
  await page.getByTestId('mpin-button').tap();
  await page.getByTestId('mpin-forgot-btn').tap();
  await expect(callOffer).toBeVisible();
  await page.getByTestId('forgot-password-cancel-btn').tap();
  await page.goBack();

  const device = { blocked: false, message: '', blockedTime: 0, blockedUntil: '', existing: false, whitelisted: false };
  await sandbox.change({ device });
  await sandbox.changeStore('rosa.sarisari', { mpinStatus: 'DEVICE_VERIFICATION_PENDING' });
  await enterSentCode(page, sandbox);
  await expect(mpin(page)).toBeVisible();
  await page.getByTestId('mpin-forgot-btn').tap();
  // The request for a call counts as sent, even if the service answers with null.
  await sandbox.trouble('request_mpin_reset', 'nullAnswer');
  await page.getByTestId('forgot-password-confirm-btn').tap();
  await expect(page.getByText('We will call you')).toBeVisible();
});

const newNumber = '09185550177';

test('an owner who has changed her number on another phone gets in with the MPIN, or with a code to the new number', async ({
  page,
  sandbox,
}) => {
  const held = { mpinStatus: 'DEVICE_VERIFICATION_PENDING' } as const;
  await startSignedIn(page, sandbox);
  await expect(tab(page)).toBeVisible();
  await sandbox.changeStore('rosa.sarisari', { ...held, mobile: newNumber });
  await page.clock.setFixedTime(Date.now() + 16 * 60_000);
  await page.reload();
  await expect(mpin(page)).toBeVisible();
  await pressDigits(page, '2580');
  await expect(tab(page)).toBeVisible();

  await sandbox.changeStore('rosa.sarisari', held);
  await page.clock.setFixedTime(Date.now() + 32 * 60_000);
  await page.reload();
  await expect(mpin(page)).toBeVisible();
  // She changes the number once more, while this phone shows the MPIN screen.
  await sandbox.changeStore('rosa.sarisari', { mobile: '09185550188' });
  await page.getByTestId('mpin-forgot-btn').tap();
  await page.getByTestId('forgot-password-confirm-btn').tap();
  await expect(page.getByTestId('reset-code-0')).toBeVisible();
  // And again, before she asks for another code.
  await sandbox.changeStore('rosa.sarisari', { mobile: '09185550199' });
  await page.getByTestId('reset-code-resend-btn').tap();
  await expect(page.getByText('We sent you a new code')).toBeVisible();
  await pressDigits(page, await sandbox.lastCode('09185550199'));
  for (const screen of ['new-mpin-0', 'confirm-mpin-0']) {
    await expect(page.getByTestId(screen)).toBeVisible();
    await pressDigits(page, '1357');
  }
  await expect(tab(page)).toBeVisible();
});

test('a thief does not get in with his own MPIN after he has taken over the old number of a store', async ({
  page,
  sandbox,
}) => {
  await sandbox.changeStore('rosa.sarisari', { mpinStatus: 'DEVICE_VERIFICATION_PENDING' });
  await startSignedIn(page, sandbox);
  await expect(mpin(page)).toBeVisible();
  await sandbox.changeStore('rosa.sarisari', { mobile: newNumber });
  await sandbox.changeStore('gina.ginto', { mobile: '09171234567', mpin: '1357' });
  await pressDigits(page, '1357');
  await expect(page.getByText('2 tries left')).toBeVisible();
  await expectHeld(page, mpin(page));
  expect((await sandbox.store()).mpinTriesLeft).toBe(2);
});

test('as long as the services do not tell the number of the store, nobody can send an MPIN or ask for a code', async ({
  page,
  sandbox,
}) => {
  await sandbox.changeStore('rosa.sarisari', { mpinStatus: 'DEVICE_VERIFICATION_PENDING' });
  await startSignedIn(page, sandbox);
  await expect(mpin(page)).toBeVisible();
  await sandbox.changeStore('rosa.sarisari', { mobile: newNumber });
  await sandbox.changeStore('gina.ginto', { mobile: '09171234567', mpin: '1357' });
  // The access token has expired. So the services can't tell for which store the MPIN is sent.
  await sandbox.forward(2 * hour);
  await sandbox.trouble('getBigProfile', 'serverError', { times: 99 });
  const refusal = page.getByText('Check your internet and try again');
  await pressDigits(page, '1357');
  await expect(refusal).toHaveCount(1);
  await page.getByTestId('mpin-forgot-btn').tap();
  await page.getByTestId('forgot-password-confirm-btn').tap();
  await expect(refusal).toHaveCount(2);
  for (const name of ['verifyMpin', 'generateOtp']) expect(await sandbox.requests(name)).toEqual([]);

  await sandbox.endTrouble();
  await page.getByRole('button', { name: 'Verify' }).tap();
  await expect(page.getByText('2 tries left')).toBeVisible();
  await pressDigits(page, '2580');
  await expect(tab(page)).toBeVisible();
});

test.describe('after the sign-in has ended, an owner can log in with another number', () => {
  const waitTooLong = async (_: Page, sandbox: Sandbox) => sandbox.forward(31 * day);
  /** The services end the sign-in. Its access token would still be good. */
  const endByServices = async (page: Page, sandbox: Sandbox) => {
    for (const name of ['get_profile', 'refresh_token']) await sandbox.trouble(name, 'unauthenticated', { times: 99 });
    await askForProfile(page);
    await expect(login(page)).toBeVisible();
    await sandbox.endTrouble();
  };
  for (const [username, goods, end] of [
    ['rosa.sarisari', ['1101000'], waitTooLong],
    ['gina.ginto', [], endByServices],
  ] as const) {
    test(`as ${username}, who then finds ${goods.length} products in the cart`, async ({ page, sandbox }) => {
      await startSignedIn(page, sandbox);
      await fillCart(page, sandbox, { '1101000': 60 });
      await end(page, sandbox);
      await page.reload();
      await page.getByTestId('login-new-number-btn').tap();
      await page.getByTestId('login-new-number-input').pressSequentially('9185550177');
      // The services don't know the new number yet. So the owner can still log in with the old one.
      await page.getByTestId('login-new-number-continue-btn').tap();
      await expect(page.getByText('There is no account with this number')).toBeVisible();
      await expect(page.getByTestId('mpin-button')).toBeVisible();
      await sandbox.changeStore(username, { mobile: newNumber });
      // If the owner closes the sheet before the services answer, the old number stays.
      await sandbox.trouble('verifyMobileNumber', 'slow', { wait: 60_000 });
      await page.getByTestId('login-new-number-continue-btn').tap();
      await page.goBack();
      await sandbox.endTrouble();
      await comeToRest(page);
      await expect(page.getByText('0917 123 4567')).toBeVisible();
      await page.getByTestId('login-new-number-btn').tap();
      await page.getByTestId('login-new-number-continue-btn').tap();
      await enterSentCode(page, sandbox, newNumber);
      await expect(tab(page)).toBeVisible();
      expect(await goodsInCart(page)).toEqual(goods);
      const kept = await page.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage }));
      expect(kept.includes('Rosa')).toBe(username === 'rosa.sarisari');
    });
  }
});

test('a late answer does not free a phone that was blocked after the question was sent', async ({ page, sandbox }) => {
  await sandbox.trouble('get_device_status', 'serverError');
  await enterNumber(page);
  await page.getByTestId('mpin-button').tap();
  await expect(mpin(page)).toBeVisible();
  let isAsked = false;
  let answer = () => {};
  const isLate = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route('**/graphql', async (route) => {
    if (!route.request().postData()?.includes('getDeviceStatus')) return route.fallback();
    const response = await route.fetch();
    isAsked = true;
    await isLate;
    await route.fulfill({ response });
  });
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  await expect.poll(() => isAsked).toBe(true);
  const device = { message: 'Too many tries.', blockedTime: 4, blockedUntil: '', existing: true, whitelisted: false };
  await sandbox.change({ device: { ...device, blocked: true } });
  await pressDigits(page, '1111');
  const notice = page.getByText('This phone is blocked for now');
  await expect(notice).toBeVisible();
  answer();
  await comeToRest(page);
  await expect(notice).toBeVisible();
});

test('a phone that is blocked during a new sign-in stays blocked', async ({ page, sandbox }) => {
  const notice = page.getByText('This phone is blocked for now');
  await startSignedIn(page, sandbox);
  await expect(tab(page)).toBeVisible();
  await endSignIn(page, sandbox);
  await page.getByTestId('mpin-button').tap();
  await expect(mpin(page)).toBeVisible();
  const device = { message: 'Too many tries.', blockedTime: 4, blockedUntil: '', existing: true, whitelisted: false };
  await sandbox.change({ device: { ...device, blocked: true } });
  await pressDigits(page, '1111');
  await expectHeld(page, notice);
  await leaveAndReturn(page);
  await expectHeld(page, notice);
});

test('after an agent has signed a store in, nobody gets past its open questions, not even by another sign-in', async ({
  page,
  sandbox,
}) => {
  await giveCamera(page);
  await startSignedIn(page, sandbox, 'nena.bagong');
  await expect(tab(page)).toBeVisible();
  await endSignIn(page, sandbox);
  await page.getByTestId('agent-qr-btn').tap();
  await hold(page, '{"code":"AGENT-2024","username":"agent.tomas"}');
  await expect(page.getByTestId('education-1-next-btn')).toBeVisible();
  await page.reload();
  await page.getByTestId('education-1-next-btn').tap();
  await page.getByTestId('education-2-start-shopping-btn').tap();
  const questions = page.getByTestId('security-questions-continue-btn');
  await expectHeld(page, questions);
  await leaveAndReturn(page);
  await expect(questions).toBeVisible();
  await endSignIn(page, sandbox);
  await enterSentCode(page, sandbox, '09171234502');
  await expect(questions).toBeVisible();
  await knock(page);
  const answers = page.getByRole('textbox');
  await expect(answers.first()).toBeVisible();
  for (const answer of await answers.all()) await answer.fill('bantay');
  await questions.tap();
  await expect(page.getByRole('heading', { name: 'Updates' })).toBeVisible();
});

test('an owner sees how a payment has ended before the app asks to sign in again', async ({ page, sandbox }) => {
  await sandbox.change({ settings: { DEFAULT_LANGUAGE: 'fil' } });
  await startSignedIn(page, sandbox);
  await openLoadPayment(page);
  await sandbox.trouble('load', 'slow', { wait: 6000 });
  await page.getByTestId('payment-details-pay-btn').tap();
  await expect.poll(async () => (await sandbox.requests('load')).length).toBe(1);
  for (const name of ['get_profile', 'refresh_token']) await sandbox.trouble(name, 'unauthenticated', { times: 99 });
  const asked = async () => (await sandbox.requests('get_profile')).length;
  const before = await asked();
  await askForProfile(page);
  await expect.poll(asked).toBeGreaterThan(before + 2);
  await expect(login(page)).toBeHidden();
  await expect(page.getByText('Naipadala na ang load!')).toBeVisible();
  // A sheet may cover the result of the payment. Then the first press of the back button only closes the sheet, so the
  // test presses the button again.
  await expect(async () => {
    await page.goBack();
    await expect(login(page)).toBeVisible({ timeout: 8000 });
  }).toPass();
});
