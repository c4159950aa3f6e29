import type { Page } from '@playwright/test';
import { storageKeys } from '../../src/contract/names/storageKeys';
import { openOver } from '../support/everyScreen';
import { fillCart } from '../support/fillCart';
import { openScreen } from '../support/openScreen';
import { pressKeys } from '../support/pressKeys';
import { payTwice } from '../support/pressTwice';
import type { Sandbox } from '../support/sandbox';
import { chooseLoadProduct, enterLoadNumber, openLoadPayment } from '../support/sellLoad';
import { enterNumber, enterSentCode } from '../support/signIn';
import { signOut } from '../support/signOut';
import { rememberSignIn, startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const rosa = 'rosa.sarisari';

const openNetworks = (page: Page, category = 'TELCO', eServiceType = 'telco') =>
  openScreen(page, 'LoadStack', { serviceData: { eServiceType, category } });

const openProducts = async (page: Page, network: string) => {
  await page.getByTestId(new RegExp(`-service-\\d-${network}$`)).tap({ timeout: 20_000 });
  await enterLoadNumber(page, '+63 917 123 4567');
};

const references = async (sandbox: Sandbox) =>
  new Set((await sandbox.requests('load')).map(({ fields }) => fields.order_id)).size;

test('a load is sold once, though its button is pressed twice and its answer is lost, and has its receipt', async ({
  page,
  sandbox,
}) => {
  await sandbox.changeStore(rosa, { coins: 1000 });
  await startSignedIn(page, sandbox);
  await openLoadPayment(page);
  await sandbox.trouble('load', 'answerLost');
  await payTwice(page);
  await expect(page.getByText('Naipadala na ang load!')).toBeVisible();
  // The load costs ₱50, and the store gets ₱1.50 back.
  expect((await sandbox.store(rosa)).coins).toBe(951.5);
  expect(await sandbox.requests('load')).toHaveLength(1);

  await page.getByTestId('save-suki-open-btn').tap();
  await page.getByTestId('save-suki-name').fill('Aling Nena');
  await page.getByTestId('save-suki-btn').tap();
  await page.getByText('Tingnan ang resibo').tap();
  await expect(page.frameLocator('iframe').getByText('Regular 50')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Naipadala na ang load!')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('payment-details-pay-btn')).toBeHidden();

  // The app now offers the stored customer, and doesn't ask for her name again. A promo lowers the price that the store
  // pays.
  await page.getByText('Load', { exact: true }).filter({ visible: true }).last().tap();
  await page.getByTestId('telco-service-0-huni').tap();
  await page.getByText('Aling Nena').tap();
  await page.getByTestId('load-number-continue-btn').tap();
  await page.getByTestId('load-product-0').tap();
  await page.getByText('10% off sa load').tap();
  await page.getByText('Tama, magpatuloy').tap();
  await payTwice(page);
  // It is the same load as a moment ago, so the app asks first.
  await page.getByText('Magbayad ulit').tap();
  await expect(page.getByText('Naipadala na ang load!')).toBeVisible();
  expect((await sandbox.store(rosa)).coins).toBe(908);
  await expect(page.getByTestId('save-suki-open-btn')).toBeHidden();
  // The receipt shows the price that the customer pays, without the promo.
  await page.getByText('Tingnan ang resibo').tap();
  await expect(page.frameLocator('iframe').getByText('₱50.00')).toBeVisible();
});

test('a load is sold in six presses; a refused one is tried again, and sold once after approval', async ({
  page,
  sandbox,
}) => {
  await sandbox.changeStore(rosa, { coins: 1000, verifyPaymentsFrom: 50 });
  await startSignedIn(page, sandbox);
  const reason = { code: 400, message: 'Abala ang Huni ngayon.', retry: 1 };
  const refusal = { success: false, code: 'NOT_PAID', error: { error: reason } };
  await page.route(/load\/load$/, (route) => route.fulfill({ status: 400, json: refusal }), { times: 1 });
  await page.getByTestId('quick-load-HUNI').tap();
  await enterLoadNumber(page);
  await chooseLoadProduct(page);
  await page.getByTestId('payment-details-pay-btn').tap();
  await expect(page.getByText('Abala ang Huni ngayon.')).toBeVisible();
  expect((await sandbox.store(rosa)).coins).toBe(1000);

  await page.getByText('Subukan ulit').tap();
  await page.getByTestId('mpin-button').tap();
  await pressKeys(page, 'transaction-mpin-key-', '2580');
  await expect(page.getByText('Nakumpirma mo na ang bayad.')).toBeVisible();
  await expect.poll(async () => (await sandbox.store(rosa)).coins).toBe(951.5);
  expect(await sandbox.requests('load')).toHaveLength(1);
  await page.goBack();
  await expect(page.getByTestId('payment-details-pay-btn')).toBeHidden();
});

test('if the coins were too few for a load, coins that have come since then pay for it', async ({ page, sandbox }) => {
  await sandbox.changeStore(rosa, { coins: 20 });
  await startSignedIn(page, sandbox);
  await openLoadPayment(page);
  // Meanwhile, a customer has paid the store ₱1,000 in coins.
  await sandbox.changeStore(rosa, { coins: 1020 });
  await sandbox.trouble('getWallets', 'slow', { wait: 60_000 });
  await page.getByTestId('payment-details-pay-btn').tap();
  await expect(page.getByText('Kulang ang Brivo Wallet mo')).toBeVisible();
  await sandbox.endTrouble();
  await expect(page.getByText('Balance mo: ₱1,020.00')).toBeVisible();
  await expect(page.getByText('Kulang ang Brivo Wallet mo')).toBeHidden();
  await page.getByTestId('payment-details-pay-btn').tap();
  await expect(page.getByText('Naipadala na ang load!')).toBeVisible();
  expect((await sandbox.store(rosa)).coins).toBe(971.5);
});

test('a load that never got there is sent again with the same reference; an unclear one is not sold again', async ({
  page,
  sandbox,
}) => {
  await sandbox.changeStore(rosa, { coins: 1000 });
  await startSignedIn(page, sandbox);
  await openLoadPayment(page);
  await sandbox.trouble('load', 'serverError');
  await payTwice(page);
  await page.getByText('Subukan ulit').tap();
  await expect(page.getByText('Naipadala na ang load!')).toBeVisible();
  expect((await sandbox.store(rosa)).coins).toBe(951.5);
  expect(await references(sandbox)).toBe(1);

  // The service has sold the load. But the app asks for the result too early, so the service answers that there is no
  // such sale.
  await page.goto('/');
  await openLoadPayment(page);
  await sandbox.trouble('load', 'answerLost');
  const nothing = { json: { success: true, data: null } };
  await page.route(/orders\/status\?/, (route) => route.fulfill(nothing), { times: 1 });
  await payTwice(page);
  await page.getByText('Magbayad ulit').tap();
  // The app can't get the current price, so the owner has to confirm the load again.
  await sandbox.trouble('GET providers/products', 'serverError');
  await page.getByText('Subukan ulit').tap();
  await payTwice(page);
  await expect(page.getByText('Naipadala na ang load!')).toBeVisible();
  expect((await sandbox.store(rosa)).coins).toBe(903);

  await page.goto('/');
  await openLoadPayment(page);
  await sandbox.trouble('load', 'answerLost');
  await sandbox.trouble('GET orders/status', 'serverError');
  await payTwice(page);
  await page.getByText('Magbayad ulit').tap();
  await expect(page.getByText('Hindi pa sigurado', { exact: true })).toBeVisible();
  const sent = (await sandbox.requests('load')).length;
  // The next screen asks the service again for the result of the load. This request has to fail, too.
  await sandbox.trouble('GET orders/status', 'serverError');
  await page.getByRole('button', { name: 'Isara' }).tap();
  await sandbox.trouble('GET orders/statuses', 'serverError');
  await sandbox.changePrice('load-100', { face_value: 52 });
  await openLoadPayment(page);
  await expect(page.getByTestId('payment-details-pay-btn')).toContainText('₱52.00');
  await payTwice(page);
  await expect(page.getByText('Ito ang hiningi mo kanina')).toBeVisible();
  await expect(page.getByText('₱50.00', { exact: true }).filter({ visible: true })).toBeVisible();
  expect((await sandbox.store(rosa)).coins).toBe(854.5);
  expect(await sandbox.requests('load')).toHaveLength(sent);
});

test('a promo is for the load that was tapped last; once it is used up, the full price is shown and taken', async ({
  page,
  sandbox,
}) => {
  await sandbox.changeStore(rosa, { coins: 1000 });
  await startSignedIn(page, sandbox);
  await openNetworks(page);
  await openProducts(page, 'huni');
  await sandbox.trouble('listCoupons', 'slow', { wait: 2000 });
  await page.getByTestId('load-product-0').tap();
  await page.getByTestId('load-product-5').tap();
  await page.getByText('10% off sa load').tap();
  await expect(page.getByText('Load Regular 100')).toBeVisible();
  await page.getByText('Tama, magpatuloy').tap();
  const refuseOnce = (message: string) => {
    const reason = { code: 400, message, retry: 1 };
    const refusal = { success: false, code: 'NOT_PAID', error: { error: reason } };
    return page.route(/load\/load$/, (route) => route.fulfill({ status: 400, json: refusal }), { times: 1 });
  };
  await refuseOnce('Abala ang Huni ngayon.');
  await page.getByTestId('payment-details-pay-btn').tap();
  await expect(page.getByText('Abala ang Huni ngayon.')).toBeVisible();
  await refuseOnce('INVALID_VOUCHER');
  await page.getByText('Subukan ulit').tap();
  await page.getByText('Magpatuloy', { exact: true }).filter({ visible: true }).tap();
  await expect(page.getByText('₱100.00').filter({ visible: true }).first()).toBeVisible();
  // Each refused try has opened a screen that says "Connecting". All these screens must be closed again.
  await expect(page.getByText('Kumokonekta')).toHaveCount(0);
  await page.getByTestId('payment-details-pay-btn').tap();
  await expect(page.getByText('Naipadala na ang load!')).toBeVisible();
  // The store gets ₱3 of the price back.
  expect((await sandbox.store(rosa)).coins).toBe(903);
});

test('an unclear load is not sold again, even if an order was placed after it', async ({ page, sandbox }) => {
  const oliva = 'oliva.sabaysabay';
  await sandbox.changeStore(oliva, { coins: 1000 });
  await rememberSignIn(page, sandbox, oliva);
  await fillCart(page, sandbox, { '1101000': 60 });
  await page.goto('/');
  await openLoadPayment(page);
  await sandbox.trouble('load', 'answerLost');
  for (const lookUp of ['GET orders/status', 'GET orders/statuses']) {
    await sandbox.trouble(lookUp, 'serverError', { times: 9 });
  }
  await page.getByTestId('payment-details-pay-btn').tap();
  await expect(page.getByText('Hindi pa sigurado', { exact: true })).toBeVisible();

  await openOver(page, 'OrderHome');
  await page.getByTestId('cart-checkout-btn').tap();
  await page.getByTestId('confirm-order-btn').tap();
  await expect(page.getByTestId('order-success-track-btn')).toBeVisible();

  await openOver(page, 'EServicesHome');
  await page.getByTestId('tooltip-background').tap();
  await openLoadPayment(page);
  await sandbox.endTrouble();
  await page.getByTestId('payment-details-pay-btn').tap();
  await expect(page.getByText('Ito ang hiningi mo kanina')).toBeVisible();
  expect(await sandbox.requests('load')).toHaveLength(1);
});

for (const [way, option] of [
  ['coins', 0],
  ['credit', 2],
] as const) {
  test(`an owner whose sign-in has ended has to log in after "pay", and then reads that nothing was sent: ${way}`, async ({
    page,
    sandbox,
  }) => {
    const credit = { limit: 15_000, used: 0, overdue: 0 };
    await sandbox.changeStore(rosa, { coins: 1000, credit, creditLines: ['services'] });
    await startSignedIn(page, sandbox);
    await openLoadPayment(page);
    if (option) await page.getByTestId(`payment-option-${option}`).tap();
    await expect(page.getByTestId('payment-details-pay-btn')).toContainText(option ? '₱51.00' : '₱50.00');
    await sandbox.forward(31 * 24 * 60 * 60_000);
    await page.getByTestId('payment-details-pay-btn').tap();
    await enterSentCode(page, sandbox);
    await expect(page.getByText('Hindi pa naipadala ang order o bayad mo.')).toBeVisible();
    expect(await sandbox.store(rosa)).toMatchObject({ coins: 1000, credit: { used: 0 } });
  });
}

test('an unclear load is shown as unclear until its result is known, and a push message waits for a payment to end', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  await openNetworks(page);
  // By default, this network is down in the sandbox. This test needs it to work.
  await sandbox.update('providers', 'HINTO', { status: '1' });
  await openProducts(page, 'hinto-mobile');
  await sandbox.trouble('listCoupons', 'serverError');
  await page.getByTestId('load-product-0').tap();
  await page.getByText('Tama, magpatuloy').tap();
  await sandbox.trouble('load', 'answerLost');
  await sandbox.trouble('GET orders/status', 'serverError');
  await page.getByTestId('payment-details-pay-btn').tap();
  await expect(page.getByText('Hindi pa sigurado', { exact: true })).toBeVisible();
  await page.reload();
  // When the app starts again, two parts of it ask how the payment ended. Each part shows a different text, so either
  // text may appear.
  await expect(page.getByText(/^(Natuloy ang Regular 50|Pumasok na ang load)/).first()).toBeVisible();

  // This account looks like the beginning of a mobile number, but it must keep its 0.
  await sandbox.update('providers', 'LAROLA', { number_pattern: '9999999999' });
  await openNetworks(page, 'GAMING');
  await page.getByTestId(/-service-\d-larola-games$/).tap({ timeout: 20_000 });
  await page.getByPlaceholder('1234567890').fill('0912345678');
  await page.getByTestId('load-number-continue-btn').tap();
  await page.getByTestId('load-product-0').tap();
  await page.getByText('Tama, magpatuloy').tap();
  await sandbox.trouble('load', 'slow', { wait: 60_000 });
  await page.getByTestId('payment-details-pay-btn').tap();
  await expect
    .poll(async () => (await sandbox.requests('load')).map(({ fields }) => fields.phone_number))
    .toEqual(['09171234567', '0912345678']);
  await page.evaluate(() => {
    const data = { title: 'Updates', message: 'Tingnan ito', url: 'https://push.example/messages' };
    dispatchEvent(new CustomEvent('storeline:push', { detail: { data } }));
  });
  await page.getByTestId('notification').getByText('Tingnan ito').tap();
  await sandbox.endTrouble();
  await expect(page.getByText('Naipadala na!')).toBeVisible();
  await page.getByRole('button', { name: 'Isara' }).tap();
  await expect(page.getByRole('heading', { name: 'Updates' })).toBeVisible();
});

test('services that could not be loaded at the start open with the next tap, also from a banner of the maker', async ({
  page,
  sandbox,
}) => {
  await sandbox.update('tools', '361', { location: ['EServicesHome'] });
  await sandbox.trouble('GET providers/status', 'serverError', { times: 99 });
  await startSignedIn(page, sandbox);
  await page.getByText('Serbisyo', { exact: true }).tap();
  await expect(page.getByTestId('services-home').locator('[data-testid*="banner"]').first()).toBeVisible();
  await expect(page.getByTestId('sell-load-banner')).toBeHidden();
  const load = page.getByTestId('services-service-0');
  await load.tap();
  await expect(page.getByText('Hindi makuha ang listahan. Subukan ulit.')).toBeVisible();
  await sandbox.endTrouble();
  await load.tap();
  await expect(page.getByTestId('telco-service-0-huni')).toBeVisible();

  // Wait until the phone has stored the lists. After that, the services fail, so the app shows the stored lists.
  const kept = () => page.evaluate((key) => sessionStorage.getItem(key), `storeline:${storageKeys.E_SERVICES_STATUS}`);
  await expect.poll(kept).toContain('Tubig Central');
  for (const path of ['providers/status', 'billers', 'billers/categories', 'wallets', 'partners', 'merchants']) {
    await sandbox.trouble(`GET ${path}`, 'serverError', { times: 99 });
  }
  await page.goto('/?link=storeline://open/services-bill-payments?query=102');
  const water = page.getByText('Tubig Central').filter({ visible: true });
  const power = page.getByText('Liwanag Electric').filter({ visible: true });
  await expect(water).toBeVisible();
  await expect(power).toBeHidden();
  const back = page.getByRole('button', { name: 'Bumalik' }).filter({ visible: true });
  await back.tap();
  await expect(power).toBeVisible();
  await back.tap();
  await expect(page.getByTestId('services-home').getByText('E-Wallet')).toBeVisible();
});

test('if the phone has ended the app in the background, the next start says that a load has arrived', async ({
  page,
  sandbox,
}) => {
  await sandbox.changeStore(rosa, { coins: 1000 });
  await startSignedIn(page, sandbox);
  await openLoadPayment(page);
  await sandbox.trouble('load', 'slow', { wait: 60_000 });
  const answered = page.waitForResponse(/load\/load$/);
  await page.getByTestId('payment-details-pay-btn').tap();
  await expect.poll(async () => (await sandbox.requests('load')).length).toBe(1);
  await page.evaluate(() => {
    Object.defineProperty(document, 'visibilityState', { value: 'hidden' });
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await sandbox.endTrouble();
  await (await answered).finished();
  await page.waitForTimeout(500);
  await page.reload();
  await expect(page.getByText('Natuloy ang Regular 50 para sa 0917 123 4567')).toBeVisible();
  expect(await sandbox.requests('load')).toHaveLength(1);
});

test('a network that was down opens from the home once it is back, but not while its state cannot be loaded', async ({
  page,
  sandbox,
}) => {
  await sandbox.update('providers', 'HUNI', { status: '0' });
  await startSignedIn(page, sandbox);
  const network = page.getByTestId('quick-load-HUNI');
  await network.waitFor();
  await sandbox.trouble('GET providers/status', 'serverError');
  await network.tap();
  await expect(page.getByText('Hindi muna magagamit ang Huni')).toBeVisible();
  await page.getByText('OK', { exact: true }).tap();
  await sandbox.update('providers', 'HUNI', { status: '1' });
  await network.tap();
  await expect(page.getByPlaceholder('917 123 4567')).toBeVisible();
});

for (const way of ['at the next start', 'after a new sign-in']) {
  test(`an unclear load that is found ${way}, only after "pay" was pressed again, is not sold again`, async ({
    page,
    sandbox,
  }) => {
    await startSignedIn(page, sandbox);
    await openLoadPayment(page);
    await sandbox.trouble('load', 'answerLost');
    await sandbox.trouble('GET orders/status', 'serverError');
    await page.getByTestId('payment-details-pay-btn').tap();
    await expect(page.getByText('Hindi pa sigurado', { exact: true })).toBeVisible();

    await sandbox.trouble('GET orders/status', 'slow', { wait: 60_000 });
    await sandbox.trouble('GET orders/statuses', 'serverError');
    if (way === 'at the next start') await page.goto('/');
    else {
      await signOut(page);
      await enterNumber(page);
      await enterSentCode(page, sandbox);
    }
    await openLoadPayment(page);
    await page.getByTestId('payment-option-2').tap();
    const payButton = page.getByTestId('payment-details-pay-btn');
    await expect(payButton).toBeEnabled();
    // After the press, the app asks for the price again.
    let sendPrice = () => {};
    const isPriceSent = new Promise<void>((resolve) => {
      sendPrice = resolve;
    });
    await page.route(/providers\/products/, async (route) => {
      await isPriceSent;
      return route.continue();
    });
    await payButton.tap();
    await sandbox.endTrouble();
    // After a sign-out, the app no longer knows the name of the product.
    await expect(page.getByText(/^Natuloy ang (Regular 50|bayad mo)/)).toBeVisible();
    // The app forgets the first load a second after it has told the owner about it.
    await page.waitForTimeout(1500);
    sendPrice();
    await expect(page.getByText('Nabayaran mo na ito kanina')).toBeVisible();
    await page.getByText('Huwag na').tap();
    await expect(payButton).toBeVisible();
    expect(await sandbox.requests('load')).toHaveLength(1);
  });
}

test('a load on credit is sold once, and not at all if the owner goes back at once', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await openLoadPayment(page);
  await sandbox.trouble('v2/transaction/get-expected-billing-date-options', 'slow', { wait: 1500 });
  await page.getByTestId('payment-option-2').tap();
  // The button appears only after the app has received the due date of the credit.
  await expect(page.getByTestId('payment-details-pay-btn')).toBeHidden();
  await payTwice(page);
  await page.goBack();
  await page.waitForTimeout(1500);
  expect(await sandbox.requests('load')).toHaveLength(0);

  await chooseLoadProduct(page);
  await page.getByTestId('payment-option-2').tap();
  await payTwice(page);
  await expect(page.getByText('Naipadala na ang load!')).toBeVisible();
  expect(await sandbox.requests('load')).toHaveLength(1);
});

test('if the answer with a WiFi code is lost, the owner finds the code in the history', async ({ page, sandbox }) => {
  await sandbox.changeStore(rosa, { coins: 1000 });
  await rememberSignIn(page, sandbox);
  await openNetworks(page, '', 'digital');
  await page.getByText('Konekta WiFi').tap();
  await enterLoadNumber(page);
  await page.getByTestId('load-product-0').tap();
  await page.getByText('Tama, magpatuloy').tap();
  await sandbox.trouble('POST transactions/', 'answerLost');
  await payTwice(page);
  await expect(page.getByText('Nasa history ang code')).toBeVisible();
  await page.getByText('Tingnan sa history').tap();
  await expect(page.getByText('24 hours: PIN-')).toBeVisible();
});
