import { storageKeys } from '../../src/contract/names/storageKeys';
import { giveCamera, hold } from '../support/camera';
import { rememberSignIn, startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const rosa = 'rosa.sarisari';

test('a store asks for its free code, and has it once it is made', async ({ page, sandbox }) => {
  await sandbox.changeStore(rosa, { qrPh: null });
  await rememberSignIn(page, sandbox, rosa, { [storageKeys.IS_TELCO_ENABLED]: '1' });
  await page.goto('/?open=QRPHCodeActivity');
  // The store has no code yet, but it can ask for one on this screen.
  await page.getByTestId('qrph-no-code-btn').tap();
  await page.getByTestId('qrph-onboarding-get-free-qrph-btn').tap();
  await expect(page.getByText('Ginagawa na ang QR mo')).toBeVisible();

  await sandbox.forward(3_600_000);
  await page.reload();
  await page.goto('/?open=QRPaymentsOnboarding');
  await expect(page.getByTestId('qrph-code-activity-store-qr-image')).toBeVisible();
  await expect(page.getByText('Ginagawa na ang standee mo')).toBeVisible();
  const saved = page.waitForEvent('download');
  await page.getByTestId('qrph-code-activity-download-qr-btn').tap();
  expect((await saved).suggestedFilename()).toBe('qrph-qr-standee70011.png');
  await expect(page.getByText('Na-save na ang QR sa phone mo.')).toBeVisible();
  const shared = page.waitForEvent('download');
  await page.getByText('I-share', { exact: true }).tap();
  expect((await shared).suggestedFilename()).toBe('qrph-qr-standee70011.png');
});

test('if the status of a store’s code is missing, the store is not offered a new code', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await sandbox.trouble('optin_api/get_status', 'serverError', { times: 9 });
  const failure = page.getByText('Hindi makuha ang status ng QR mo.');
  await page.goto('/?open=QRPaymentsOnboarding');
  await expect(failure).toBeVisible();
  await page.goto('/?open=PayLanding');
  await page.getByText('QR Ph', { exact: true }).first().tap();
  await expect(failure).toBeVisible();
  await expect(page.getByText('Kunin ang libreng QR')).toBeHidden();
  await sandbox.endTrouble();
  await page.getByTestId('load-again-btn').tap();
  await expect(page.getByTestId('qrph-code-activity-store-qr-image')).toBeVisible();
});

test('a store that has a status but no code can ask for one', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox, rosa, { [storageKeys.IS_TELCO_ENABLED]: '1' });
  await sandbox.trouble('v2/get_digital_qr_urls', 'nullAnswer');
  await page.goto('/?open=QRPHCodeActivity');
  await page.getByTestId('qrph-no-code-btn').tap();
  await page.getByText('Kunin ang libreng QR').tap();
  await expect(page.getByTestId('qrph-code-activity-store-qr-image')).toBeVisible();
  expect(await sandbox.requests('v2/get_free_qr_code')).toHaveLength(1);
});

test('a code that the owner gets while she reads how to top up can be saved, even if it has no standee', async ({
  page,
  sandbox,
}) => {
  const save = async (id: string) => {
    const saved = page.waitForEvent('download');
    await page.getByTestId(id).tap();
    expect((await saved).suggestedFilename()).toBe('qrph-qr-code70011.png');
  };
  await rememberSignIn(page, sandbox);
  await sandbox.trouble('v2/get_digital_qr_urls', 'nullAnswer');
  await page.goto('/?open=TopUpInstructionsViaQR');
  await page.getByTestId('save-qr-btn').tap();
  await page.route('**/v2/get_digital_qr_urls', async (route) => {
    const answer = await (await route.fetch()).text();
    await route.fulfill({ body: answer.replace('standee_url', 'other') });
  });
  await page.getByText('Kunin ang libreng QR').tap();
  await save('qrph-code-activity-download-qr-btn');
  await page.goBack();
  await save('save-qr-btn');
});

test('an owner who has just got a code is not told that she has none, if it can’t be loaded', async ({
  page,
  sandbox,
}) => {
  await rememberSignIn(page, sandbox);
  await sandbox.trouble('v2/get_digital_qr_urls', 'nullAnswer');
  await page.goto('/?open=TopUpInstructionsViaQR');
  await page.getByTestId('save-qr-btn').tap();
  await page.getByText('Kunin ang libreng QR').tap();
  await expect(page.getByTestId('qrph-code-activity-store-qr-image')).toBeVisible();
  await sandbox.trouble('v2/get_digital_qr_urls', 'serverError', { times: 9 });
  await page.goBack();
  await page.getByTestId('save-qr-btn').tap();
  await expect(page.getByText('Hindi makuha ang QR mo.')).toBeVisible();
});

test('the standee is scanned once there is a connection, and its name is confirmed once', async ({
  page,
  context,
  sandbox,
}) => {
  await giveCamera(page);
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=QRPHCodeActivity');
  await page.getByTestId('qrph-code-activity-view-status-btn').tap();
  await hold(page, 'QRPH-70012');
  await expect(page.getByText('Hindi ito ang QR mo')).toBeVisible();

  // Without a connection, the app can't check the code. So it must not say that the code is wrong.
  await context.setOffline(true);
  await hold(page, 'QRPH-70011');
  await page.getByText('I-scan ulit').tap();
  await page.waitForTimeout(3000);
  await expect(page.getByText('I-activate ang standee')).toBeVisible();
  await context.setOffline(false);

  await sandbox.trouble('optin_api/store_update_status', 'answerLost');
  await page.getByText('Tama ang pangalan', { exact: true }).tap();
  await expect(page.getByText('Handa na ang QR mo!')).toBeVisible();
  expect((await sandbox.store(rosa)).qrPh).toBe('ACTIVATED');
});
