import type { Page, Route } from '@playwright/test';
import { wait } from './support/clocks';
import { openOver } from './support/everyScreen';
import { comeToRest } from './support/lookFirst';
import { choosePayment, confirmId, goodsInCart, openWaysToPay } from './support/orderPayment';
import { pressKeys } from './support/pressKeys';
import { openLoadPayment } from './support/sellLoad';
import { amountField, choosePartner, fill, shown, tap } from './support/sendMoney';
import { rememberSignIn, startSignedIn } from './support/startSignedIn';
import { expect, test } from './support/test';

/**
 * Replaces the app on the server while the page is open. The server then lacks the scripts in `gone`, until the page is
 * loaded again. If `isStuck` is set, the server goes on sending the old page. If `sendsPage` is set, it sends a page in
 * place of a missing script. Returns a list with one entry for each time that the page is loaded again.
 */
const updateApp = async (page: Page, gone: RegExp, { isStuck = false, sendsPage = false } = {}) => {
  const loads: string[] = [];
  await page.route(
    ({ pathname }) => pathname === '/',
    async (route) => {
      if (route.request().isNavigationRequest()) {
        loads.push(route.request().url());
        return route.continue();
      }
      const response = await route.fetch();
      await route.fulfill({ response, body: (await response.text()).replace(/-\w+\.js"/g, '-new.js"') });
    },
  );
  const missing = sendsPage ? { contentType: 'text/html', body: '<!DOCTYPE html>' } : { status: 404 };
  await page.route(gone, (route) => (loads.length && !isStuck ? route.continue() : route.fulfill(missing)));
  return loads;
};

const openBook = (page: Page) => openOver(page, 'TransactionHistory');
const book = /SukiTransactionHistory-/;

test('an order that is placed after an update of the app is told, although the code for its result is gone', async ({
  page,
  sandbox,
}) => {
  await openWaysToPay(page, sandbox);
  const before = (await sandbox.orders()).length;
  const loads = await updateApp(page, /OrderSuccess-/);
  await choosePayment(page, 1);
  await page.getByTestId(confirmId).tap();
  await expect(page.getByTestId('order-success-track-btn')).toBeVisible();
  await expect(page.getByText('Natuloy ang huli mong order.')).toBeVisible();
  expect(await goodsInCart(page)).toEqual([]);
  expect(await sandbox.orders()).toHaveLength(before + 1);
  expect(loads).toHaveLength(1);
});

test('after an update, a pressed screen opens for the same customer, and a half-typed entry is kept', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  await openOver(page, 'AddTransaction');
  const amount = page.getByPlaceholder('0.00').filter({ visible: true });
  await amount.fill('300');
  const loads = await updateApp(page, book);
  await openBook(page);
  await expect(page.getByText('Wala pang nakalista.')).toBeVisible();
  await expect(page.getByText('Nena Cruz').filter({ visible: true })).toBeVisible();
  await openOver(page, 'AddTransaction');
  await expect(amount).toHaveValue('300');
  expect(loads).toHaveLength(1);
});

test('after an update, a payment that lacks its code can be made again, even if the server sends a page for the code', async ({
  page,
  sandbox,
}) => {
  await sandbox.changeStore('rosa.sarisari', { coins: 1000, verifyPaymentsFrom: 50 });
  await startSignedIn(page, sandbox);
  await openLoadPayment(page);
  const loads = await updateApp(page, /PaymentProof-/, { sendsPage: true });
  const pay = page.getByTestId('payment-details-pay-btn');
  await pay.tap();
  await expect(page.getByText('Hindi natuloy ang load')).toBeVisible();
  await expect.poll(() => loads).toHaveLength(1);
  await page.getByText('Bumalik sa mga serbisyo').tap();
  await expect(page.getByText('Mga serbisyo', { exact: true }).filter({ visible: true })).toBeVisible();
  await openLoadPayment(page);
  await pay.tap();
  await page.getByTestId('mpin-button').tap();
  await pressKeys(page, 'transaction-mpin-key-', '2580');
  await expect(page.getByText('Nakumpirma mo na ang bayad.')).toBeVisible();
  await expect.poll(async () => (await sandbox.store('rosa.sarisari')).coins).toBe(951.5);
});

test('without a connection, an outdated page stays open, and loads again on a tab when the connection is back', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  const loads = await updateApp(page, book);
  // While this screen is open, the app loads the code of the next screens.
  const tried = page.waitForResponse(book);
  await openOver(page, 'SukiCredit');
  await tried;
  await comeToRest(page);

  const isPage = ({ pathname }: URL) => pathname === '/';
  const cut = (route: Route) => route.abort();
  await page.route(isPage, cut);
  await openOver(page, 'App');
  await comeToRest(page);
  await page.unroute(isPage, cut);
  expect(loads).toEqual([]);
  await page.getByTestId('bottom-nav-bar-account').tap();
  await expect.poll(() => loads).toHaveLength(1);
});

test('after an update, a registration continues from its first step, because the later ones need its answers', async ({
  page,
  sandbox,
}) => {
  await rememberSignIn(page, sandbox, 'gina.ginto');
  await page.goto('/?open=MyInsurance');
  await page.getByText('Kumuha ng insurance').tap();
  await page.getByTestId('insurance-register-btn').tap();
  const birthday = page.getByTestId('insurance-dob-select-input');
  await birthday.tap();
  await page.getByTestId('dateTimePicker').fill('1980-03-01');
  const goOn = async () => {
    await page.getByRole('checkbox').last().tap();
    await page.getByTestId('insurance-continue-btn').last().tap();
  };
  await goOn();
  for (const name of ['firstname', 'middlename', 'familyname'])
    await page.getByTestId(`insurance-${name}`).fill('Gina');
  const loads = await updateApp(page, /InsuranceRegistrationDetails-/);
  await goOn();
  await expect(page.getByTestId('bottom-nav-bar-home')).toBeVisible();
  await openOver(page, 'insuranceHome');
  await expect(birthday).toContainText('1980/03/01');
  expect(loads).toHaveLength(1);
});

test('if a reload brings no new app, the page does not load again for some minutes', async ({ page, sandbox }) => {
  await page.clock.install();
  await startSignedIn(page, sandbox);
  const loads = await updateApp(page, book, { isStuck: true });
  await openBook(page);
  const tryAgain = page.getByRole('button', { name: 'Subukan ulit' });
  await expect(tryAgain).toBeVisible();
  await tryAgain.tap();
  await expect(tryAgain).toBeVisible();
  expect(loads).toHaveLength(1);
  await wait(page, sandbox, 0.2);
  await tryAgain.tap();
  await expect.poll(() => loads).toHaveLength(2);
});

test('the page stays if the server answers with an error page, or if the browser’s storage is full', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  const errorPage = { status: 503, contentType: 'text/html', body: '<script src="/error.js"></script>' };
  await page.route(
    ({ pathname }) => pathname === '/',
    (route) => route.fulfill(errorPage),
  );
  await page.route(book, (route) => route.fulfill({ status: 503 }));
  await openBook(page);
  const tryAgain = page.getByRole('button', { name: 'Subukan ulit' });
  await expect(tryAgain).toBeVisible();

  const loads = await updateApp(page, book);
  await page.evaluate(() => {
    for (let size = 2 ** 22; size >= 1; ) {
      try {
        sessionStorage.setItem(`filler ${size}`, (sessionStorage.getItem(`filler ${size}`) ?? '') + 'x'.repeat(size));
      } catch {
        size /= 2;
      }
    }
  });
  await tryAgain.tap();
  await expect(tryAgain).toBeVisible();
  expect(loads).toEqual([]);
});

test('after an update, a customer signs again, because the page has lost the signature, and the other entries are kept', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  await choosePartner(page, 'Sulong Remittance Center');
  await fill(page, 'group-transfer', { [amountField]: '1000' });
  await tap(page, 'remittance-group-signature');
  await tap(page, 'remittance-part-signature');
  await tap(page, 'remittance-signature-box');
  await page.getByTestId('signature-pad').tap();
  await tap(page, 'signature-continue-btn');
  await expect(shown(page, 'remittance-signature-box').locator('img')).toBeVisible();
  await tap(page, 'remittance-signature-save-btn');
  await tap(page, 'remittance-parts-continue-btn');

  await updateApp(page, /UserIDScreen-/);
  await tap(page, 'remittance-group-user_id');
  await tap(page, 'remittance-part-user_id');
  await expect(page.getByTestId('bottom-nav-bar-home')).toBeVisible();
  await openOver(page, 'EServicesHome');
  await page.getByTestId('services-home').getByText('Vuri Rovori', { exact: true }).tap();
  await tap(page, 'remittance-send');
  await page.getByText('Sulong Remittance Center', { exact: true }).filter({ visible: true }).tap();
  await tap(page, 'remittance-group-transfer');
  await expect(shown(page, amountField)).toHaveValue('1000');
  await page.goBack();
  await tap(page, 'remittance-group-signature');
  await tap(page, 'remittance-part-signature');
  await expect(shown(page, 'remittance-signature-box')).toBeVisible();
  await expect(shown(page, 'remittance-signature-box').locator('img')).toBeHidden();
});
