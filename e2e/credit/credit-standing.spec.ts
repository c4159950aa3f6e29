import type { Page } from '@playwright/test';
import { setClocks, toDate, tomorrowAt, wait } from '../support/clocks';
import { openScreen } from '../support/openScreen';
import { orderGoods } from '../support/orderPayment';
import type { Sandbox } from '../support/sandbox';
import { rememberSignIn, startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const rosa = 'rosa.sarisari';

const openPayment = async (page: Page, sandbox: Sandbox) => {
  await orderGoods(page, sandbox, { '1101000': 90 }, 1);
  await expect(page.getByTestId('payment-option-1')).toBeVisible();
};

test('credit that was taken back is shown as that at the next start, and pays nothing', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await openPayment(page, sandbox);
  await expect(page.getByTestId('payment-option-4')).toBeVisible();
  const { services } = await sandbox.store();
  await sandbox.changeStore(rosa, { services: { ...services, LEDRA: 'INACTIVE' } });
  await page.goto('/');
  await expect(page.getByTestId('bottom-nav-bar-home')).toBeVisible();
  await openPayment(page, sandbox);
  await expect(page.getByTestId('payment-option-4')).toBeHidden();
  await page.goto('/?open=MyLedraDashBoard');
  await expect(page.getByTestId('ledra-dashboard-locked-state')).toContainText('Hindi na magagamit');
});

test('an owner who applies for credit sees what is missing, what is being checked, and what is done', async ({
  page,
  sandbox,
}) => {
  const puring = 'puring.walangpin';
  await rememberSignIn(page, sandbox, puring);
  const apply = async (status: 'NOT STARTED' | 'PROCESSING' | 'COMPLETED') => {
    await sandbox.changeStore(puring, { requirements: { kyc: status, gps: status, photo: status } });
    await openScreen(page, 'LedraOnboarding', { ledraOnBoardingSource: 'BORROW' });
    await page
      .getByTestId(/^onboarding-ledra-not-enabled-/)
      .last()
      .tap();
  };
  await sandbox.trouble('get_store_other_info', 'nullAnswer');
  await apply('COMPLETED');
  await expect(page.getByText('May nangyaring hindi inaasahan')).toBeVisible();
  await apply('NOT STARTED');
  await expect(page.getByTestId('ledra-complete-requirements-btn')).toBeVisible();
  await apply('PROCESSING');
  await expect(page.getByText('Natanggap na namin ang lahat')).toBeVisible();
  await apply('COMPLETED');
  await expect(page.getByTestId('ledra-dashboard-locked-state')).toBeVisible();
});

test('the classic home has the limits once the connection is back', async ({ page, context, sandbox }) => {
  await sandbox.change({ settings: { IS_NEW_HOME_SCREEN: false } });
  await sandbox.trouble('v2/credit-service-option/get-list', 'serverError');
  await startSignedIn(page, sandbox);
  await expect(page.getByTestId('bottom-nav-bar-home')).toBeVisible();
  await context.setOffline(true);
  await page.waitForTimeout(500);
  await context.setOffline(false);
  await page.getByTestId('bottom-nav-bar-pay').tap();
  await expect(page.getByTestId('ledra-wallet-card-container')).toContainText('₱10,819.50');
  await page.getByTestId('ledra-wallet-card-container').tap();
  await page.getByTestId('loan-card-1').tap();
  await expect(page.getByTestId('onboarding-ledra-enabled-activate-ledra')).toBeVisible();
});

test('a store with credit is not offered any while the credit service is too busy', async ({ page, sandbox }) => {
  await page.route('**/v2/get-store-unified-details*', (route) => route.fulfill({ status: 429, json: {} }));
  await startSignedIn(page, sandbox);
  await page.getByTestId('bottom-nav-bar-pay').tap();
  await expect(page.getByTestId('ledra-wallet-card-title')).toHaveText('Ledra');
});

test('no cash is lent to a store that has bills to pay, or has used all that it may borrow', async ({
  page,
  sandbox,
}) => {
  await sandbox.changeStore(rosa, { credit: { limit: 15_000, used: 600, overdue: 600 } });
  await startSignedIn(page, sandbox);
  const getCash = () => openScreen(page, 'PaySuppliersHome', { showBottomSheet: true });
  await getCash();
  await page.getByRole('dialog').getByRole('button').first().tap();
  await expect(page.getByTestId('ledra-dashboard-vudarur-bar')).toBeVisible();

  await sandbox.changeStore(rosa, { credit: { limit: 15_000, used: 15_000, overdue: 0 } });
  await page.goto('/?open=PaySuppliersHome');
  await page.getByTestId('pay-suppliers-home-search').fill('Mang Berto');
  await expect(page.getByText('Walang')).toBeVisible();
  await expect(page.getByTestId('pay-suppliers-home-get-cash')).toBeHidden();
  // The owner can still open the form for the loan directly, but can't borrow anything there.
  await getCash();
  await page.getByTestId('pay-suppliers-home-cash-supplier').fill('Mang Berto Eggs');
  await page.getByTestId('pay-suppliers-home-cash-continue').tap();
  await expect(page.getByTestId('enter-amount-proceed-btn').last()).toBeDisabled();
});

test('bills are due by the owner’s own day, from midnight to midnight', async ({ page, sandbox }) => {
  const noon = tomorrowAt('12:00');
  await sandbox.forward(noon - Date.now());
  for (const time of ['00:30', '23:30']) {
    await page.clock.setFixedTime(`${toDate(noon)}T${time}:00+08:00`);
    if (time === '00:30') await startSignedIn(page, sandbox);
    await page.goto('/?open=MyBills');
    await expect(page.getByText(/^Bayaran (ngayon|bukas)/)).toHaveText([/^Bayaran ngayon, /, /^Bayaran bukas, /]);
    // The list may leave out later installments, and the date of the current bill.
    await expect(page.getByText(/^Bayaran sa /).first()).toBeVisible();
  }
});

test('on a phone that was left open overnight, a bill that has become overdue locks the credit', async ({
  page,
  sandbox,
}) => {
  await setClocks(page, sandbox, tomorrowAt('20:30'));
  await startSignedIn(page, sandbox);
  await page.getByTestId('bottom-nav-bar-services').tap();
  const locked = page.getByText('Bayaran muna ang utang');
  await expect(page.getByTestId('services-home')).toContainText('₱7,200');
  await expect(locked).toBeHidden();
  await wait(page, sandbox, 12);
  // The owner comes back to the app.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(locked).toBeVisible();
});
