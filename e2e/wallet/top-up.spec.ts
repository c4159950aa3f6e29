import type { Page } from '@playwright/test';
import { giveCamera, hold } from '../support/camera';
import { comeToRest } from '../support/lookFirst';
import { openScreen } from '../support/openScreen';
import { choosePayment, openWaysToPay } from '../support/orderPayment';
import { putOnOtherSite } from '../support/otherSite';
import { pressTwice } from '../support/pressTwice';
import type { Sandbox } from '../support/sandbox';
import { rememberSignIn, startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const openMethods = async (page: Page, sandbox: Sandbox) => {
  await startSignedIn(page, sandbox);
  await page.getByText('Mag-top up').first().tap();
  await page.getByTestId('onboarding-brivo-wallet-open-brivo-wallet').tap();
  // The first time, the linked accounts move the ways below them.
  await comeToRest(page);
};

/** Starts the app, and opens the GCash page on which the owner can pay for a top-up of ₱1,000. */
const openPage = async (page: Page, sandbox: Sandbox) => {
  await openMethods(page, sandbox);
  return openForm(page);
};

const openForm = async (page: Page) => {
  await page.getByTestId('wallet-gcash-submenu').tap();
  // The store has a QR code, so the app first says that a top-up by this QR code is cheaper.
  await expect(page.getByText('Mas mura sa QR Ph')).toBeVisible();
  await page.getByText('Ituloy sa GCash').tap();
  await page.getByTestId('topup-inputfield').tap();
  await page.getByTestId('topup-amount-1000').tap();
  await expect(page.getByTestId('topup-totalamount').last()).toHaveText('₱ 1,015.00');
  await page.getByTestId('topup-confirmbutton').last().tap();
  return page.frameLocator('iframe');
};

/**
 * While a payment page is open, the app asks how the top-up has ended. This delays the answer until `endTrouble`, so that
 * the page stays open.
 */
const delayStatus = (sandbox: Sandbox) => sandbox.trouble('v1/get_pimora_request_status', 'slow', { wait: 60_000 });

test('a top-up by GCash is paid on its page, and comes to the wallet once', async ({ page, sandbox }) => {
  const { coins } = await sandbox.store();
  // The app asks for the top-up options. Its first request fails. The second is answered after the form has opened.
  await sandbox.trouble('v1/topup_options', 'serverError');
  await sandbox.trouble('v1/topup_options', 'slow', { wait: 5000 });
  await delayStatus(sandbox);
  const wallet = await openPage(page, sandbox);
  // The phone doesn't have the GCash app, but the owner can still pay on the page.
  await wallet.getByText('Buksan ang GCash app').tap();
  await expect(page.getByText(/Wala ang app na ito/)).toBeVisible();
  await wallet.getByText(/Bayaran ang/).tap();
  await wallet.getByText('Bumalik sa tindahan').tap();
  await sandbox.endTrouble();
  await expect(page.getByText('Nakapag-top up ka na!')).toBeVisible();
  await expect(page.getByText('₱4,250.75.')).toBeVisible();
  expect((await sandbox.store()).coins).toBe(coins + 1000);
  await page.getByTestId('xendit-topupsuccessful-backtowallet').tap();
  await expect(page.getByText('Nakapag-top up ka na!')).toBeHidden();
  await expect(page.getByTestId('brivo-wallet-card-amount')).toHaveText('₱4,250.75');
  await expect(page.getByTestId('recent-wallet-transactions-list-item-0')).toContainText('₱1,000.00');
  await page.goto('/?open=ActivitiesDashboard');
  await expect(page.getByRole('button', { name: /^Wallet Top up/ }).first()).toContainText('₱1,000.00');
});

test('the app learns how a top-up has ended, even if it cannot read the address of the page', async ({
  page,
  sandbox,
}) => {
  await putOnOtherSite(page, '**/pages/**');
  const wallet = await openPage(page, sandbox);
  await wallet.getByText(/Bayaran ang/).tap();
  await expect(page.getByText('Nakapag-top up ka na!')).toBeVisible();
  await expect(page.getByText('₱4,250.75.')).toBeVisible();

  await page.goto('/?open=LinkBankAccount');
  await page.getByTestId('wallet-online-bdo-online-bank').tap();
  await page.getByTestId('topup-inputfield').tap();
  await page.getByTestId('topup-amount-1000').tap();
  await page.getByTestId('topup-confirmbutton').last().tap();
  await wallet.getByText(/Bayaran ang/).tap();
  await expect(page.getByText('Nakapag-top up ka na!')).toBeVisible();

  await page.goto('/?open=LinkBankAccount');
  await page.getByTestId('wallet-active-bank1').tap();
  await page.getByTestId('xendit-bank-inputfield').tap();
  await page.getByText('500', { exact: true }).tap();
  await page.getByTestId('xendit-bank-confirmbutton').last().tap();
  await page.getByTestId('xendit-confirmpayment-details-ituloy-ang-top-up').tap();
  await wallet.getByText('Huwag ituloy').tap();
  await expect(page.getByText('Hindi natuloy ang top-up')).toBeVisible();
});

test('a payment page that was left asks if it was paid, so nobody pays twice', async ({ page, sandbox }) => {
  const { coins } = await sandbox.store();
  const first = await openPage(page, sandbox);
  await expect(first.getByText(/Bayaran ang/)).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Hindi natuloy ang top-up')).toBeVisible();
  expect((await sandbox.store()).coins).toBe(coins);

  // Wait, because the app sends only one of two requests within a second, in case of a double tap.
  await page.waitForTimeout(1000);
  await page.getByTestId('bank-states-primary').tap();
  await delayStatus(sandbox);
  const wallet = await openForm(page);
  await expect(wallet.getByText(/Bayaran ang/)).toBeVisible();
  const [topUp] = await sandbox.topUps();
  await sandbox.update('topUps', topUp?.id ?? '', { status: 'COMPLETED_SUCCESS' });
  await page.goBack();
  await expect(page.getByText('Nakapag-top up ka na!')).toBeVisible();
});

test('a top-up reads “not sure yet” until its result is known', async ({ page, sandbox }) => {
  const wallet = await openPage(page, sandbox);
  await sandbox.trouble('v1/payment_left', 'serverError');
  await sandbox.trouble('v1/get_pimora_request_status', 'answerLost');
  await expect(wallet.getByText(/Bayaran ang/)).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Hindi pa sigurado')).toBeVisible();

  const [topUp] = await sandbox.topUps();
  await sandbox.update('topUps', topUp?.id ?? '', { status: 'COMPLETED_SUCCESS' });
  await page.goto('/?open=PayLanding');
  await expect(page.getByTestId('brivo-wallet-card-amount')).toHaveText('₱4,250.75');
});

test('an owner who leaves a bank’s page after paying there sees the new balance', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=LinkBankAccount');
  await page.getByTestId('wallet-online-bdo-online-bank').tap();
  await page.getByTestId('topup-inputfield').tap();
  await page.getByTestId('topup-amount-1000').tap();
  await page.getByTestId('topup-confirmbutton').last().tap();
  const bank = page.frameLocator('iframe');
  await bank.getByText(/Bayaran ang/).tap();
  await expect(bank.getByText('Nabayaran na')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('₱4,250.75').filter({ visible: true })).toBeVisible();
});

test('a payment page that is left without a connection leads to the state of the top-up', async ({ page, sandbox }) => {
  const wallet = await openPage(page, sandbox);
  await expect(wallet.getByText(/Bayaran ang/)).toBeVisible();
  // Wait until the app has loaded the script of the next screen. Without a connection, the app couldn't load this
  // script.
  await page.waitForTimeout(1000);
  await page.context().setOffline(true);
  await page.goBack();
  await expect(page.getByText('Hindi pa sigurado')).toBeVisible();
});

test('a request whose answer was lost is sent again without any change', async ({ page, sandbox }) => {
  await sandbox.trouble('top-up-requests', 'answerLost');
  await sandbox.trouble('top-up-requests', 'nullAnswer');
  await openPage(page, sandbox);
  await expect(page.getByText(/Hindi namin alam/)).toBeVisible();
  await expect(async () => {
    await page.getByTestId('topup-confirmbutton').first().tap({ timeout: 1000 });
    await expect(page.frameLocator('iframe').getByText(/Bayaran ang/)).toBeVisible({ timeout: 2000 });
  }).toPass();
  const sent = await sandbox.requests('top-up-requests');
  expect(sent).toHaveLength(3);
  expect(new Set(sent.map(({ fields }) => fields.c_order_id)).size).toBe(1);
});

test('a rider is asked for once, then the sum changes, then the request is cancelled', async ({ page, sandbox }) => {
  const pending = async () =>
    (await sandbox.topUps())
      .filter(({ by, status }) => by === 'rider' && status === 'PENDING')
      .map(({ amount }) => amount);
  await openMethods(page, sandbox);
  const openDates = async (day: string) => {
    await page.getByTestId('wallet-cash-sa-rider-submenu').tap();
    await page.getByTestId('topup-requestbutton').tap();
    await page.getByTestId(`shipper-bottomsheet-${day}`).tap();
    await page.getByTestId('shipper-bottomsheet-confirmbutton').tap();
  };
  const askFor = async (amount: number, prefix: string) => {
    await page.getByTestId(`${prefix}-inputfield`).tap();
    await page.getByTestId(`${prefix}-amount-${amount}`).tap();
    await pressTwice(page.getByTestId(`${prefix}-submitbutton`).last());
    await expect(page.getByText('Iabot ang cash sa rider pagdating niya.')).toBeVisible();
  };
  const before = await pending();
  await openDates('typebdate1');
  await sandbox.trouble('top-up-requests', 'slow');
  await askFor(500, 'shipper-typeb');
  await expect(page.getByTestId('shipper-typebsuccess-totalamount')).toHaveText('₱ 520.00');
  expect(await pending()).toEqual([500, ...before]);

  // The back button doesn't lead to the form with the amount, where the owner could send the request again.
  await page.goBack();
  await expect(page.getByTestId('shipper-typeb-submitbutton')).toBeHidden();
  await openDates('typebdate1');
  await page.getByTestId('show-recent-topup-modal-primary-button').tap();
  await askFor(3000, 'shipper-typeb');
  expect(await pending()).toEqual([3000, ...before]);

  await page.getByTestId('shipper-typebsuccess-okbutton').tap();
  await openDates('typebdate1');
  await page.getByTestId('show-recent-topup-modal-secondary-button').tap();
  await page.getByTestId('show-cancel-topup-modal-primary-button').tap();
  await expect(page.getByText('Kanselado na ang top-up')).toBeVisible();
  await expect(page.getByText('₱3,000.00 para sa')).toBeVisible();
  expect(await pending()).toEqual(before);
});

test('a request for a day that has passed leads back to the choice of a day', async ({ page, sandbox }) => {
  await openMethods(page, sandbox);
  await page.getByTestId('wallet-cash-sa-rider-submenu').tap();
  const choose = page.getByTestId('topup-requestbutton');
  await choose.tap();
  await page.getByTestId('shipper-bottomsheet-typebdate1').tap();
  await page.getByTestId('shipper-bottomsheet-confirmbutton').tap();
  await page.getByTestId('shipper-typeb-inputfield').tap();
  await page.getByTestId('shipper-typeb-amount-500').tap();
  await sandbox.forward(3 * 24 * 3_600_000);
  await page.getByTestId('shipper-typeb-submitbutton').last().tap();
  await page.getByRole('button', { name: 'Subukan ulit' }).tap();
  await expect(page.getByText('Wala nang rider sa araw na iyon.')).toBeVisible();
  await expect(choose).toBeVisible();
});

test('if a rider’s code names another store and sum, this store still gets the sum that its owner has typed', async ({
  page,
  sandbox,
}) => {
  await giveCamera(page);
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=TopUpQRScanner');
  const code = { rider_id: 'RIDER-7', processing_fee: 10, store_username: 'ben.tindahan', amount: 9 };
  await hold(page, JSON.stringify(code));
  await page.getByTestId('shipper-typea-inputfield').tap();
  await page.getByTestId('shipper-typea-amount-500').tap();
  await expect(page.getByTestId('shipper-typea-totalamount').last()).toHaveText('₱ 510.00');
  await page.getByTestId('shipper-typea-submitbutton').last().tap();
  await expect(page.getByText('Iabot ang cash sa rider pagdating niya.')).toBeVisible();
  expect((await sandbox.topUps())[0]).toMatchObject({ by: 'rider', amount: 500, fee: 10 });
});

test('an owner with too few coins for an order tops up, and then goes on to pay it', async ({ page, sandbox }) => {
  await sandbox.changeStore('rosa.sarisari', { coins: 0 });
  await openWaysToPay(page, sandbox);
  await choosePayment(page, 3);
  await page.getByRole('button', { name: 'Mag-top up' }).tap();
  await page.getByTestId('onboarding-brivo-wallet-open-brivo-wallet').tap();
  await page.getByRole('button', { name: 'Mag-top up', exact: true }).last().tap();
  await delayStatus(sandbox);
  const wallet = await openForm(page);
  await wallet.getByText(/Bayaran ang/).tap();
  await wallet.getByText('Bumalik sa tindahan').tap();
  await sandbox.endTrouble();
  await page.getByTestId('xendit-topupsuccessful-backtowallet').tap();
  await expect(page.getByText('Nakapag-top up ka na!')).toBeHidden();
  await page.getByRole('button', { name: 'Bumalik' }).last().tap();
  await choosePayment(page, 3);
  await expect(page.getByTestId('enter-amount-proceed-btn').last()).toBeVisible();
});

test('the coins for a deposit come once, after its receipt was sent', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox);
  const { coins, mobile } = await sandbox.store();
  await openScreen(page, 'TopUpTokara', { selectedTopUp: { heading: 'BDO' } });
  // Many real pages forbid scripts of others, also those of the app.
  await page.route('**/pages/**', async (route) => {
    const response = await route.fetch();
    await route.fulfill({
      response,
      headers: { ...response.headers(), 'content-security-policy': "script-src 'self'" },
    });
  });
  await page.getByTestId('topup-proof-btn').tap();
  const form = page.frameLocator('iframe');
  await form.getByLabel('Mobile number ng tindahan').fill(mobile);
  await form.getByLabel('Halaga').fill('700');
  await form
    .getByLabel('Litrato ng resibo')
    .setInputFiles({ name: 'receipt.png', mimeType: 'image/png', buffer: Buffer.from('receipt') });
  await form.getByRole('button', { name: 'Ipadala' }).tap();
  await expect(form.getByText('Papasok ang top-up sa loob ng 24 oras.')).toBeVisible();
  expect((await sandbox.store()).coins).toBe(coins);
  await sandbox.forward(24 * 3_600_000);
  await page.goto('/');
  await expect(page.getByTestId('bottom-nav-bar-home')).toBeVisible();
  expect((await sandbox.store()).coins).toBe(coins + 700);
});
