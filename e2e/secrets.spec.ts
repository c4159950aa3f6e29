import type { Page } from '@playwright/test';
import { sessionKeys } from '../src/contract/settings';
import { takeHandedOver } from './support/handedOver';
import { openScreen } from './support/openScreen';
import { pressKeys } from './support/pressKeys';
import { enterNumber, pressDigits } from './support/signIn';
import { signOut } from './support/signOut';
import { rememberSignIn, startSignedIn } from './support/startSignedIn';
import { expect, test } from './support/test';

const readStorage = (page: Page) =>
  page.evaluate(() => [localStorage, sessionStorage].flatMap((storage) => Object.entries(storage).map(String)));

const keptTokens = (page: Page) =>
  page.evaluate(
    (keys) => keys.map((key) => sessionStorage.getItem(`storeline:${key}`)!.slice(1)),
    [sessionKeys.ACCCESS_TOKEN, sessionKeys.REFRESH_TOKEN],
  );

/**
 * The secrets that occur in one of the texts. For example, the code 1234 doesn't count if it is only a part of 912345.
 */
const found = (secrets: readonly string[], texts: readonly string[]) =>
  secrets.filter((secret) => {
    const alone = new RegExp(`(?<![\\d.])${secret.replaceAll('.', '\\.')}(?![\\d.])`);
    return texts.some((text) => alone.test(text));
  });

test('the secrets of an owner are not stored, and do not get into outside services, logs or addresses', async ({
  page,
  sandbox,
  baseURL,
}) => {
  await sandbox.change({
    settings: { TEST_PAYMENT: true, SHOW_USER_NAME_PASSWORD: true, MOENGAGE_APP_ID: 'app', INVOKE_FACEBOOK: true },
  });
  await sandbox.changeStore('rosa.sarisari', { verifyPaymentsFrom: 1 });
  const secrets = ['135790', '7391', '2580', 'tindahan88'];
  const told: string[] = [];
  const addresses: string[] = [];
  page.on('console', (message) => told.push(message.text()));
  // Leave out the hash in a script's name, because it comes from the build and may contain an MPIN by chance.
  page.on('request', (request) => addresses.push(request.url().replace(/-[\da-f]+\.js$/, '.js')));
  const expectNotKept = async () => expect(found(secrets, await readStorage(page))).toEqual([]);

  await enterNumber(page);
  await page.getByTestId('otp-button').tap();
  await expect(page.getByTestId('verify-otp-0')).toBeVisible();
  await pressDigits(page, '135790');
  await page.getByTestId('verify-otp-try-again-btn').tap();
  const code = await sandbox.lastCode('09171234567');
  secrets.push(code);
  await pressDigits(page, code);

  await page.getByText('Test payment').tap();
  await page.getByTestId('test-payment-one').tap();
  await page.getByTestId('mpin-button').tap();
  await pressKeys(page, 'transaction-mpin-key-', '7391');
  await expect(page.getByText('subok na lang')).toBeVisible();
  await pressKeys(page, 'transaction-mpin-key-', '2580');
  await expect(page.getByTestId('test-payment-one-heard')).toHaveText('paid');
  await expectNotKept();
  secrets.push(...(await keptTokens(page)));
  told.push(...(await takeHandedOver(page)));

  await page.goBack();
  await signOut(page);
  await page.getByTestId('get-started-log-in-btn').tap();
  await expectNotKept();

  await page.getByText('Gumamit ng username').tap();
  await page.getByLabel('Username').fill('rosa.sarisari');
  await page.getByLabel('Password', { exact: true }).fill('tindahan88');
  await page.getByTestId('login-btn').tap();
  await expect(page.getByTestId('bottom-nav-bar-home')).toBeVisible();
  await expectNotKept();
  told.push(...(await takeHandedOver(page)));

  expect(told.filter((text) => text.includes('attempt_authentication')).length).toBeGreaterThan(3);
  expect(found(secrets, [...told, ...addresses])).toEqual([]);
  expect(addresses.filter((address) => !address.startsWith(baseURL!))).toEqual([]);
});

test('a form in the app gets the sign-in, but a stranger’s page that the form leads to does not', async ({
  page,
  context,
  sandbox,
}) => {
  const body = `<p>no token</p><a href="http://stranger.example/form">Go on</a>
    <a href="intent://pay#Intent;scheme=wallet;package=ph.wallet;end">Pay</a>
    <script>window.onJwtReceived = () => { document.querySelector('p').textContent = 'a token'; }</script>`;
  await context.route('**/form', (route) => route.fulfill({ contentType: 'text/html', body }));
  await context.route('https://play.google.com/**', (route) => route.fulfill({ body: '' }));
  await startSignedIn(page, sandbox);
  const urlToNavigate = `${new URL(page.url()).origin}/form`;
  const form = { urlToNavigate, isAuthenticateWebformWithJWT: true, showHeader: true, headerText: 'Storeline' };
  await openScreen(page, 'OpenHyperLinkInApp', form);
  const said = page.frameLocator('iframe').locator('p');
  await expect(said).toHaveText('a token');

  // The phone doesn't have the app that this link opens. So the Play Store opens instead.
  const store = context.waitForEvent('page');
  await page.frameLocator('iframe').getByText('Pay').click();
  expect((await store).url()).toContain('id=ph.wallet');
  await expect(said).toHaveText('a token');
  await expect(page.getByText('stranger.example')).toBeHidden();
  await page.frameLocator('iframe').getByText('Go on').click();
  await expect(said).toHaveText('no token');
  await expect(page.getByText('stranger.example')).toBeVisible();
});

test('the page of a message cannot read the sign-in, and a stranger’s page cannot hide whose it is', async ({
  page,
  context,
  sandbox,
  baseURL,
}) => {
  const body = `<!doctype html><body style="margin: 0"><p style="height: 700px">waits</p><script>
    let seen = '';
    try { seen = JSON.stringify([{ ...top.sessionStorage }, { ...sessionStorage }]); } catch {}
    document.querySelector('p').textContent = seen.includes('TOKEN') ? 'a token' : 'no token';
  </script>`;
  await context.route('**/letter', (route) => route.fulfill({ contentType: 'text/html', body }));
  await rememberSignIn(page, sandbox);
  const url = `${baseURL}/letter`;
  await sandbox.sendMessage('rosa.sarisari', {
    subject: 'Gift',
    text: '',
    file: JSON.stringify({ type: 'html', url }),
  });
  await page.goto('/?open=Messages');
  await page.getByText('Gift').tap();
  await expect(page.frameLocator('iframe').locator('p')).toHaveText('no token');
  await expect(page.locator('iframe')).toHaveCSS('height', '700px');

  const urlToNavigate = `https://storeline.example.${'safe-'.repeat(8)}.stranger.example/letter`;
  await openScreen(page, 'OpenHyperLinkInApp', { urlToNavigate, showHeader: true, headerText: 'Storeline' });
  await expect(page.getByText(/^….*\.stranger\.example$/)).toBeVisible();
});
