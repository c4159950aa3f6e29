import type { Page } from '@playwright/test';
import { giveCamera, hold } from '../support/camera';
import { comeToRest } from '../support/lookFirst';
import { openScreen } from '../support/openScreen';
import { chooseCoins, confirmId, openWaysToPay } from '../support/orderPayment';
import { pressKeys } from '../support/pressKeys';
import type { Sandbox } from '../support/sandbox';
import { rememberSignIn, startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

/** Opens the home of an owner who has this many coins. The phone has a camera. */
const startWithCamera = async (page: Page, sandbox: Sandbox, coins = 1000) => {
  await giveCamera(page);
  await sandbox.changeStore('rosa.sarisari', { coins });
  await startSignedIn(page, sandbox);
};

const openScanner = async (page: Page, qrUseCase?: string) => {
  await openScreen(page, 'ScanQRCode', { qrUseCase });
};

/**
 * Opens the list of suppliers by a link, because a reload would also ask for the results of earlier payments. `time`
 * makes each link different, because the app ignores the same link if it comes again.
 */
const openSuppliers = (page: Page, time: string) =>
  page.evaluate(
    (detail) => dispatchEvent(new CustomEvent('storeline:link', { detail })),
    `storeline://open/pay_suppliers?time=${time}`,
  );

/** Goes from the amount to the last screen before the payment. */
const payWithCoins = async (page: Page, amount: string) => {
  await pressKeys(page, 'enter-amount-', amount);
  await page.getByTestId('enter-amount-proceed-btn').last().click();
  await page.getByTestId('payment-option-3').click();
  await page.getByTestId('payment-details-pay-btn').click();
};

test('a supplier is paid by a typed code, once, with the coins that were chosen', async ({ page, sandbox }) => {
  await sandbox.changeStore('rosa.sarisari', { coins: 1000 });
  await startSignedIn(page, sandbox);
  await openScanner(page, 'SCAN_TO_PAY');
  await page.getByText('Ilagay ang supplier code').click();

  const type = async (code: string) => {
    await page.getByTestId('-enter-code-field').click();
    await pressKeys(page, '-enter-code-key-', code);
    await page.getByTestId('-enter-promo-code-redeem-promo-btn').click();
  };
  // No supplier has this code. So the sheet stays open, and the owner types the rest of the right code.
  await type('2010000');
  await expect(page.getByTestId('-enter-code-field')).toHaveText('2010000');
  await type('1');

  await expect(page.getByText('Scan to Pay: Kanto Supply')).toBeVisible();
  await payWithCoins(page, '250');
  await expect(page.getByTestId('order-payment-confirm-btn')).toBeVisible();
  await sandbox.trouble('create_payment', 'answerLost');
  await page.getByTestId('order-payment-confirm-btn').dblclick();
  await expect(page.getByText('Bayad na!')).toBeVisible();
  expect((await sandbox.store()).coins).toBe(750);

  await page.getByText('Tingnan ang resibo').click();
  await expect(page.getByText('Bayad na!')).toBeHidden();
  await page.goBack();
  await expect(page.getByText('Bayad na!')).toBeVisible();

  await page.goBack();
  await expect(page.getByText('Bayad na!')).toBeHidden();
  await expect(page.getByTestId('order-payment-confirm-btn')).toHaveCount(0);
});

test('a large payment to a supplier is made once, after its owner has approved it', async ({ page, sandbox }) => {
  await startWithCamera(page, sandbox, 6000);
  await openScanner(page, 'LEDRA_OUTBOUND');
  await hold(page, '20100001');
  await payWithCoins(page, '5000');
  await page.getByTestId('order-payment-confirm-btn').dblclick();
  await page.getByTestId('mpin-button').tap();
  expect((await sandbox.store()).coins).toBe(6000);
  await pressKeys(page, 'transaction-mpin-key-', '2580');
  await expect(page.getByText('Bayad na!')).toBeVisible();
  expect((await sandbox.store()).coins).toBe(1000);
});

test('after a code that was refused or could not be checked, the app reads the next one', async ({ page, sandbox }) => {
  await startWithCamera(page, sandbox);
  await openScanner(page, 'LEDRA_OUTBOUND');
  await hold(page, 'nobody');
  await expect(page.getByText('Hindi tinanggap ang code')).toBeVisible();
  await hold(page, '');
  await page.getByText('Subukan ulit', { exact: true }).click();
  await sandbox.trouble('get_merchant_details', 'serverError');
  await hold(page, '20100002');
  await expect(page.getByTestId('toast')).toBeVisible();
  // The QR code is still in front of the camera, so the app reads it again. The QR code also contains the sum.
  await expect(page.getByText('₱1,250').first()).toBeVisible();
});

test('a second payment to a supplier is not shown as paid if only the first one was sent', async ({
  page,
  sandbox,
}) => {
  await startWithCamera(page, sandbox);
  const pay = async (time: string) => {
    await openSuppliers(page, time);
    await page.getByTestId('pay-suppliers-home-popular-supplier-1').tap();
    await hold(page, '20100001');
    await payWithCoins(page, '300');
    await page.getByTestId('order-payment-confirm-btn').click();
  };
  await sandbox.trouble('create_payment', 'answerLost');
  await sandbox.trouble('get_payment_details', 'serverError', { times: 100 });
  await pay('first');
  await expect(page.getByText('Hindi pa sigurado', { exact: true })).toBeVisible({ timeout: 40_000 });
  await sandbox.endTrouble();
  await page.getByText('Bumalik sa home').tap();
  await hold(page, '');
  await expect(page.getByTestId('home-search')).toBeVisible();
  await pay('second');
  await expect(page.getByText('Walang bagong ipinadala')).toBeVisible();
  await expect(page.getByText('Natanggap na ng Kanto Supply ang nauna mong bayad.')).toBeVisible();
  await expect(page.getByText('Bayad na!')).toHaveCount(0);
  expect((await sandbox.store()).coins).toBe(700);
  expect(await sandbox.requests('create_payment')).toHaveLength(1);
});

test('a supplier who refuses the payment gets nothing, and the next payment is new', async ({ page, sandbox }) => {
  await startWithCamera(page, sandbox);
  await openScanner(page, 'LEDRA_OUTBOUND');
  await hold(page, '20300001');
  await payWithCoins(page, '99');
  await page.getByTestId('order-payment-confirm-btn').click();
  await expect(page.getByText('Hindi tinanggap ng Sarado Trading ang bayad')).toBeVisible();
  expect((await sandbox.store()).coins).toBe(1000);

  // If the owner reads the refusal for less than a second, the next start of the app tells it again, over "Back".
  await page.waitForTimeout(1000);
  await page.getByTestId('scan2pay-payment-error-button').click();
  await expect(page.getByTestId('order-payment-confirm-btn')).toHaveCount(0);
  await expect(page.getByTestId('enter-amount-field')).toHaveCount(0);

  // If the answer comes after the owner has left the scanner, it doesn't open anything.
  await sandbox.trouble('get_merchant_details', 'slow', { wait: 60_000 });
  await openScanner(page, 'LEDRA_OUTBOUND');
  await hold(page, '20100001');
  await expect(page.getByText('Chine-check ang code…')).toBeVisible();
  await page.getByText('Bumalik').first().click();
  await sandbox.endTrouble();
  await comeToRest(page);
  await expect(page.getByTestId('enter-amount-field')).toHaveCount(0);
});

/** Goes through the pictures that show how to pay a supplier. */
const takeTour = async (page: Page) => {
  for (const id of [
    'scan2-pay-onbaording-view-list-of-suppliers-btn',
    'select-favourite-supplier-list-item-checkbox-0',
    'select-favourite-supplier-save-supplier-btn',
    'select-favourite-supplier-unlock-scan-to-pay-supplier-btn',
    'go-to-suppliers-open-the-door-btn',
    'look-for-qr-find-qr-btn',
    'start-shopping-grocery-cart-btn',
    'start-shopping-continue-btn',
    'store-dialogue-continue-btn',
    'store-dialogue-option-selected-btn',
    'open-scanner-continue-btn',
    'open-scanner-scan-qr-btn',
    'enter-amount-num-pad-btn',
    'enter-amount-num-continue-btn',
    'select-payment-ledra-btn',
    'select-payment-continue-btn',
    'payment-confirmation--continue-btn',
  ]) {
    await page.getByTestId(id).first().tap();
  }
  await page.getByText('Ngayong linggo').tap();
  await page.getByTestId('schedule-visit-continue-btn').tap();
};

test('the first supplier is paid after the tour, and nothing leads back into tour or payment', async ({
  page,
  sandbox,
}) => {
  await startWithCamera(page, sandbox);
  await page.goto('/?open=LD2AwarenessStack');
  await takeTour(page);
  await page.getByTestId('feature-un-locked-go-to-supplier-btn').tap();
  await page.getByTestId('pay-suppliers-home-popular-supplier-1').tap();
  await hold(page, '20500001');
  await payWithCoins(page, '250');
  await page.getByTestId('order-payment-confirm-btn').click();
  await expect(page.getByText('Natanggap na ng Dagat Grocers ang bayad mo.')).toBeVisible();
  expect((await sandbox.store()).coins).toBe(750);
  await page.goBack();
  await expect(page.getByText('Bayad na!')).toBeHidden();
  await expect(page.getByTestId('home-search')).toBeVisible();
  for (const shown of [
    'pay-suppliers-home-search',
    'order-payment-confirm-btn',
    'feature-un-locked-go-to-supplier-btn',
  ]) {
    await expect(page.getByTestId(shown)).toHaveCount(0);
  }
});

test('a failed payment leads back to the suppliers, and a slow one leads home and is not made twice', async ({
  page,
  sandbox,
}) => {
  await startWithCamera(page, sandbox);
  await page.goto('/?open=PaySuppliersHome');
  const pay = async (code: string) => {
    await page.getByTestId('pay-suppliers-home-popular-supplier-1').tap();
    await hold(page, code);
    await payWithCoins(page, '100');
    await page.getByTestId('order-payment-confirm-btn').click();
  };
  await pay('20300001');
  await page.getByTestId('scan2pay-payment-error-button').click();
  await expect(page.getByTestId('pay-suppliers-home-search')).toBeVisible();
  await expect(page.getByTestId('order-payment-confirm-btn')).toHaveCount(0);
  expect(await sandbox.orders()).toHaveLength(3);

  await hold(page, '');
  await pay('20400001');
  await expect(page.getByText('Ang bayad mo sa Mabagal Supply ay pinoproseso pa.')).toBeVisible({ timeout: 60_000 });
  // After a while the screen closes by itself, and the app goes back to the home.
  await expect(page.getByTestId('home-search')).toBeVisible({ timeout: 40_000 });
  await expect(page.getByText('Ang bayad mo sa Mabagal Supply ay pinoproseso pa.')).toHaveCount(0);
  expect((await sandbox.store()).coins).toBe(900);
  await page.goto('/?open=PaySuppliersHome');
  await pay('20400001');
  await expect(page.getByText('Pinoproseso pa ang bayad mo rito kanina')).toBeVisible({ timeout: 60_000 });
  await page.getByText('Huwag na').tap();
  expect((await sandbox.store()).coins).toBe(900);
});

test('the suppliers that are there stay while the others are loaded again', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await sandbox.trouble('get_all_merchants', 'serverError');
  await page.goto('/?open=PaySuppliersHome');
  const biller = page.getByRole('button', { name: 'Kanto Supply' });
  await expect(biller).toBeVisible();
  await sandbox.trouble('get_all_merchants', 'slow', { wait: 600_000 });
  const again = page.getByTestId('load-again-btn');
  await again.tap();
  await expect(again).toBeHidden();
  await expect(biller).toBeVisible();
  await sandbox.endTrouble();
  await expect(page.getByTestId('pay-suppliers-home-popular-supplier-1')).toBeVisible();
});

test('if no suppliers could be loaded at all, the next try shows all of them together', async ({ page, sandbox }) => {
  for (const list of ['get_all_merchants', 'billers']) await sandbox.trouble(list, 'serverError', { times: 99 });
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=PaySuppliersHome');
  const again = page.getByTestId('load-again-btn');
  await expect(again).toBeVisible();
  await sandbox.endTrouble();
  await sandbox.trouble('get_all_merchants', 'slow', { wait: 600_000 });
  await again.tap();
  await page.waitForTimeout(2500);
  const biller = page.getByRole('button', { name: 'Kanto Supply' });
  await expect(biller).toHaveCount(0);
  await sandbox.endTrouble();
  await expect(page.getByTestId('pay-suppliers-home-popular-supplier-1')).toBeVisible();
  await expect(biller).toBeVisible();
});

test('a slow supplier gets the same sum again only if the owner agrees to pay once more', async ({ page, sandbox }) => {
  await page.clock.install();
  await startWithCamera(page, sandbox);
  // The app needs some time to get each result, so move its clock forward until the text appears.
  const waitFor = (text: string) =>
    expect(async () => {
      await page.clock.fastForward(3000);
      await expect(page.getByText(text, { exact: true })).toBeVisible({ timeout: 500 });
    }).toPass();
  const pay = async (time: string) => {
    await openSuppliers(page, time);
    await page.getByTestId('pay-suppliers-home-popular-supplier-1').tap();
    await hold(page, '20400001');
    await payWithCoins(page, '300');
    await page.getByTestId('order-payment-confirm-btn').click();
  };
  await pay('first');
  await waitFor('Pinoproseso pa ang bayad');
  await page.getByText('Bumalik sa home').tap();
  await hold(page, '');
  await expect(page.getByTestId('home-search')).toBeVisible();
  await pay('second');
  await waitFor('Pinoproseso pa ang bayad mo rito kanina');
  await page.getByText('Huwag na').tap();
  expect((await sandbox.store()).coins).toBe(700);
  await page.clock.fastForward(1000);
  await page.getByTestId('order-payment-confirm-btn').click();
  await waitFor('Pinoproseso pa ang bayad mo rito kanina');
  await page.getByText('Magbayad ulit').tap();
  await waitFor('Pinoproseso pa ang bayad');
  expect((await sandbox.store()).coins).toBe(400);
});

test('an earlier order does not decide how a supplier is paid, and a code that names its sum is paid once', async ({
  page,
  sandbox,
}) => {
  await giveCamera(page);
  await sandbox.changeStore('rosa.sarisari', { coins: 3000 });
  await openWaysToPay(page, sandbox);
  await chooseCoins(page, 690);
  await page.getByTestId(confirmId).tap();
  await expect(page.getByTestId('order-success-track-btn')).toBeVisible();
  await page.evaluate(() =>
    dispatchEvent(new CustomEvent('storeline:link', { detail: 'storeline://open/pay_suppliers' })),
  );
  await page.getByTestId('pay-suppliers-home-popular-supplier-1').tap();
  await hold(page, '20100002');
  await page.getByTestId('payment-option-3').tap();
  await page.getByTestId('payment-details-pay-btn').tap();
  await page.getByTestId(confirmId).tap();
  await expect(page.getByText('Bayad na!')).toBeVisible();
  expect((await sandbox.store()).coins).toBe(3000 - 690 - 1250);
  await openScanner(page, 'LEDRA_OUTBOUND');
  await hold(page, '20100002');
  await expect(page.getByText('Hindi tinanggap ang code')).toBeVisible();
});

test('the app shows if visitors and bills are genuine, false or not checked', async ({ page, sandbox }) => {
  await startWithCamera(page, sandbox);
  const scan = async (kind: string, code: string, says: string) => {
    await openScanner(page, kind);
    await hold(page, code);
    await expect(page.getByText(says)).toBeVisible();
  };
  const agent = (code: string) => JSON.stringify({ username: 'agent.tomas', code });
  await scan('PERSONNEL_VERIFICATION', agent('AGENT-2024'), 'Tomas Villar');
  await scan('PERSONNEL_VERIFICATION', agent('AGENT-1'), 'Hindi namin ma-verify ang taong ito');
  await sandbox.trouble('getVerifiedAgent', 'nullAnswer');
  await scan('PERSONNEL_VERIFICATION', agent('AGENT-2024'), 'Hindi namin ma-verify ang taong ito');
  const bill = 'https://bills.example/?query=bill-2027-0105';
  await scan('LEDRA_BILL', bill, 'Carlo Reyes');
  await scan('LEDRA_BILL', `${bill}0`, 'Huwag munang bayaran ang Ledra bill na ito');
  await sandbox.trouble('validate_data', 'serverError');
  await scan('LEDRA_BILL', bill, 'Hindi pa na-check ang bill');
});
