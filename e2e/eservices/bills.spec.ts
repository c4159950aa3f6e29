import type { Page } from '@playwright/test';
import { giveCamera, hold } from '../support/camera';
import { comeToRest } from '../support/lookFirst';
import { payTwice } from '../support/pressTwice';
import { startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const rosa = 'rosa.sarisari';

const openService = async (page: Page, name: string) => {
  await page.goto('/?open=EServicesHome');
  await page.getByTestId('services-home').getByText(name, { exact: true }).tap();
};

test('a bill is read from its code, checked by its biller, and paid once with its fees', async ({ page, sandbox }) => {
  await sandbox.changeStore(rosa, { coins: 1000 });
  await giveCamera(page);
  await startSignedIn(page, sandbox);
  await openService(page, 'Bills');
  await page.getByText('Tubig Central').tap();
  await page.getByText('Tinatanggap ko').tap();

  // The printed code has the account 000123, but the biller has no such account.
  const account = page.getByTestId('bill-text-account-number');
  await hold(page, 'BILL|3|000123|450.50');
  await sandbox.trouble('payments/scan', 'slow', { wait: 20_000 });
  await page.getByTestId('bill-text-account-number-scan-btn').tap();
  await expect(page.getByText('Chine-check ang code…')).toBeVisible();
  // Before the answer comes, a link opens another screen.
  await page.evaluate(() =>
    dispatchEvent(new CustomEvent('storeline:link', { detail: 'storeline://open/pay_suppliers' })),
  );
  await expect(page.getByTestId('pay-suppliers-home-search')).toBeVisible();
  await sandbox.endTrouble();
  await page.waitForTimeout(500);
  await page.goBack();
  await expect(account).toHaveValue('000123');
  await expect(page.getByTestId('bill-number-halaga')).toHaveValue('450.50');
  await page.getByTestId('bill-continue-btn').tap();
  await expect(page.getByText('Walang account na 000123')).toBeVisible();
  await page.getByTestId('bill-error-btn').tap();
  await account.fill('204011');
  await page.getByTestId('bill-continue-btn').tap();

  await page.getByTestId('bill-receipt-phone-sms').fill('0918 555 0100');
  await page.getByTestId('bill-receipt-continue-btn').tap();
  await page.getByText('Tama, magpatuloy').tap();
  await page.getByText('Magpatuloy nang walang promo').tap();
  await payTwice(page);
  await expect(page.getByText('Bayad na ang bill!')).toBeVisible();
  // The fees are 10 for the biller and 1 for the message.
  expect((await sandbox.store(rosa)).coins).toBe(538.5);
  // A service may accept the payment of a checked bill only under the id of the check.
  const lastId = async (path: string) => (await sandbox.requests(path)).at(-1)?.fields.client_id;
  expect(await lastId('POST payments')).toBe(await lastId('payments/validate'));

  await page.getByText('Tingnan sa history').tap();
  await expect(page.getByText('Tubig Central').filter({ visible: true })).toHaveCount(1);

  // At the next bill, this biller is at the top of the list. The app doesn't show the terms again, and offers the
  // account of the last customer.
  await openService(page, 'Bills');
  await page.getByText('Tubig', { exact: true }).first().tap();
  await page.getByText('204011').tap();
  await expect(account).toHaveValue('204011');

  // A biller may accept a bill without sending a token for it.
  await sandbox.trouble('payments/validate', 'nullAnswer');
  await page.getByTestId('bill-number-halaga').fill('100');
  await page.getByTestId('bill-continue-btn').tap();
  await expect(page.getByTestId('bill-receipt-phone-sms')).toBeVisible();
});

test('if a biller changes its fee at the last moment, the bill is paid at the next try', async ({ page, sandbox }) => {
  await sandbox.changeStore(rosa, { coins: 1000 });
  await startSignedIn(page, sandbox);
  const button = page.getByTestId('payment-details-pay-btn');
  const openPayment = async () => {
    await page.getByTestId('bill-text-account-number').fill('204011');
    await page.getByTestId('bill-number-halaga').fill('500');
    await page.getByTestId('bill-continue-btn').tap();
    await page.getByTestId('bill-receipt-phone-sms').fill('0918 555 0100');
    await page.getByTestId('bill-receipt-continue-btn').tap();
    await page.getByText('Tama, magpatuloy').tap();
    await page.getByText('Magpatuloy nang walang promo').tap();
  };
  await openService(page, 'Bills');
  await page.getByText('Tubig Central').tap();
  await page.getByText('Tinatanggap ko').tap();
  await openPayment();
  await expect(button).toHaveText('Magbayad ng ₱511.00');
  await page.evaluate(() =>
    dispatchEvent(new CustomEvent('storeline:link', { detail: 'storeline://open/pay_suppliers' })),
  );
  await expect(page.getByTestId('pay-suppliers-home-search')).toBeVisible();
  await page.goBack();
  // The app now asks the services again what the bill costs.
  await comeToRest(page);
  await expect(button).toHaveText('Magbayad ng ₱511.00');
  await sandbox.changePrice('biller-3', { pass_on_cost: '15.00' });
  await button.tap();
  await expect(page.getByText('Nagbago ang babayaran.')).toBeVisible();

  await page.getByText('Bumalik sa mga serbisyo').tap();
  await page.getByTestId('services-home').getByText('Bills', { exact: true }).tap();
  await page.getByText('Tubig Central').tap();
  // The form must be empty for the next customer, even if a link has interrupted the last payment.
  await expect(page.getByTestId('bill-text-account-number')).toHaveValue('');
  await openPayment();
  await expect(button).toHaveText('Magbayad ng ₱516.00');
  await button.tap();
  await expect(page.getByText('Bayad na ang bill!')).toBeVisible();
  expect((await sandbox.store(rosa)).coins).toBe(484);
});

test('cash goes into a wallet within its limits, never to the store’s number, and store credit pays it once', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  await openService(page, 'E-Wallet');
  await page.getByText('Kaban').tap();
  await page.getByText('Tinatanggap ko').tap();

  const number = page.getByTestId('cash-in-phone-mobile-number-ng-customer');
  const amount = page.getByTestId('cash-in-number-halaga');
  await number.fill('0917 123 4567');
  await amount.fill('20');
  await expect(page.getByText('Hindi puwede ang sarili mong number.')).toBeVisible();
  await expect(page.getByText('₱50 hanggang ₱10,000 ang puwede.')).toBeVisible();
  await number.fill('0918 555 0100');
  await amount.fill('500');
  await page.getByTestId('cash-in-continue-btn').tap();
  await page.getByText('Tama, magpatuloy').tap();
  await page.getByText('Magpatuloy nang walang promo').tap();
  await page.getByText('Ledra', { exact: true }).tap();
  await sandbox.trouble('cash-in', 'answerLost');
  await payTwice(page);
  await expect(page.getByText('Pumasok na ang cash-in!')).toBeVisible();
  // ₱500 for the cash-in, and a fee of 2% for the credit.
  expect((await sandbox.store(rosa)).credit?.used).toBe(4180.5 + 510);

  // Each wallet has its own terms, which are shown once.
  await openService(page, 'E-Wallet');
  await page.getByTestId('wallets-service-1-kaban').tap();
  await expect(number).toBeVisible();
});
