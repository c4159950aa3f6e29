import type { Page } from '@playwright/test';
import { fillCart } from './support/fillCart';
import { comeToRest } from './support/lookFirst';
import { openScreen } from './support/openScreen';
import type { Sandbox } from './support/sandbox';
import { rememberSignIn, startSignedIn } from './support/startSignedIn';
import { expect, test } from './support/test';

const inbox = (page: Page) => page.getByTestId('inbox-message-0');
const openInbox = async (page: Page) => {
  await page.evaluate(() => dispatchEvent(new CustomEvent('storeline:link', { detail: 'storeline://open/messages' })));
  await inbox(page).waitFor();
};

const answerOf = (page: Page, operation: string) =>
  page.waitForResponse((response) => response.request().postData()?.includes(operation) ?? false);

/** Presses a button, and delays the answer until the test calls `endTrouble`. */
const holdBack = async (sandbox: Sandbox, operation: string, press: () => Promise<unknown>) => {
  await sandbox.trouble(operation, 'slow', { wait: 60_000 });
  await press();
  await expect.poll(async () => (await sandbox.requests(operation)).length).toBeGreaterThan(0);
};

test('back ends the wait for the delivery dates, and their late answer opens nothing', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await fillCart(page, sandbox, { '1101000': 60 });
  const supplier = { merchantId: '1', merchantName: 'Storeline Direct' };
  await holdBack(sandbox, 'getDeliveryDate', () => openScreen(page, 'OrderConfirm', supplier));
  const chooseDate = page.getByTestId('confirm-order-btn');
  const wait = page.getByRole('dialog').getByText('Kinukuha ang mga petsa');
  await chooseDate.tap();
  await expect(wait).toBeVisible();
  await page.goBack();
  await expect(wait).toBeHidden();
  const answer = answerOf(page, 'getDeliveryDate');
  await sandbox.endTrouble();
  await answer;
  await chooseDate.tap();
  await expect(page.getByTestId('delivery-date-1')).toBeVisible();
  // The list of dates must be open only once, so that one press of the back button closes it.
  await page.goBack();
  await expect(chooseDate).toBeVisible();
});

test('after a pin was saved, the app goes on once its owner is back from the inbox', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox, 'puring.walangpin');
  await openScreen(page, 'EditMapPin', { isIncompleteStoreProfile: true, latitude: 14.7581, longitude: 120.9482 });
  await holdBack(sandbox, 'updateStoreByUsername', () => page.getByTestId('map-pin-save-btn').tap());
  await openInbox(page);
  const answer = answerOf(page, 'updateStoreByUsername');
  await sandbox.endTrouble();
  await answer;
  await comeToRest(page);
  await expect(inbox(page)).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('profile-confirm-btn')).toBeVisible();
});

test('a kind of business that was saved during another visit can be pressed again', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox);
  await openScreen(page, 'StoreFormatDisplay', { isCompleteStoreProfile: true });
  const tile = page.getByRole('button', { name: 'Bakery' });
  await holdBack(sandbox, 'updateStoreByUsername', () => tile.tap());
  await openInbox(page);
  const answer = answerOf(page, 'updateStoreByUsername');
  await sandbox.endTrouble();
  await answer;
  await comeToRest(page);
  await page.goBack();
  await expect(tile).not.toHaveAttribute('aria-busy', 'true');
  await tile.tap();
  await expect(tile).toBeHidden();
});

test('an owner who goes back while answers are being saved is told when they are, and sees it in the list', async ({
  page,
  sandbox,
}) => {
  await rememberSignIn(page, sandbox);
  await openScreen(page, 'UpgradeProfile', {});
  const questions = page.getByRole('button', { name: 'Magkuwento tungkol sa tindahan mo' });
  await questions.tap();
  await page.getByRole('textbox').first().fill('facebook.com/rosa');
  await page.getByRole('checkbox').first().tap();
  await page.getByRole('button', { name: 'Pumili' }).tap();
  await page.getByRole('button', { name: 'Facebook' }).tap();
  await holdBack(sandbox, 'updateStoreByUsername', () => page.getByRole('button', { name: 'Magpatuloy' }).tap());
  await page.goBack();
  await expect(questions).toBeEnabled();
  await sandbox.endTrouble();
  await expect(page.getByText('Na-save na')).toBeVisible();
  await expect(questions).toBeDisabled();
});
