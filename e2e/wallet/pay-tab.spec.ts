import { openScreen } from '../support/openScreen';
import { enterNumber, enterSentCode } from '../support/signIn';
import { signOut } from '../support/signOut';
import { rememberSignIn, startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

test('the pay tab leads to the wallet, and a tap loads the balance again', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  // While the app is open, a customer pays the store in coins.
  await sandbox.changeStore('rosa.sarisari', { coins: 3300 });
  await page.getByTestId('bottom-nav-bar-pay').tap();
  const balance = page.getByTestId('brivo-wallet-card-amount');
  await expect(balance).toHaveText('₱3,300.00');
  // Some services leave the later installments out of the open bills.
  await expect(page.getByTestId('ledra-wallet-card-container')).toContainText(/₱(4,180|3,665)\.50/);

  await page.getByTestId('brivo-wallet-card-title').tap();
  const refresh = page.getByTestId('brivo-wallet-card-refresh-option');
  await expect(refresh).toBeVisible();
  await sandbox.changeStore('rosa.sarisari', { coins: 4000 });
  await refresh.tap();
  await expect(balance.last()).toHaveText('₱4,000.00');
  await sandbox.trouble('getWallets', 'serverError', { times: 9 });
  await refresh.tap();
  await expect(page.getByText('Hindi makuha ang balanse. Subukan ulit')).toBeVisible();
  await sandbox.endTrouble();
  await page.getByRole('button', { name: 'Bumalik' }).tap();
  // The sandbox has added an entry for the changed balance. The app shows the newest entry first.
  await expect(page.getByTestId('recent-wallet-transactions-list-item-0')).toContainText('Inayos na balanse');
  await expect(balance).toHaveText('₱4,000.00');
});

test('an owner who has to sign in again is not told to load the balance again', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=BrivoWalletDashboard');
  await expect(page.getByTestId('brivo-wallet-card-amount')).toBeVisible();
  for (const name of ['getWallets', 'refresh_token']) await sandbox.trouble(name, 'unauthenticated', { times: 99 });
  await page.getByTestId('brivo-wallet-card-refresh-option').tap();
  await expect(page.getByTestId('login-new-number-btn')).toBeVisible();
  await page.waitForTimeout(300);
  expect(await page.getByTestId('toast').count()).toBe(0);
});

test('if the latest entries could not be loaded, they load at the next try', async ({ page, sandbox }) => {
  await sandbox.trouble('getLumoTokaraHistory', 'serverError', { times: 9 });
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=PayLanding');
  const tryAgain = page.getByTestId('load-again-btn');
  await tryAgain.waitFor();
  await expect(page.getByText('Wala ka pang transaksyon.')).toBeHidden();
  await sandbox.endTrouble();
  await tryAgain.tap();
  await expect(page.getByTestId('recent-wallet-transactions-list-item-0')).toContainText('Load');
});

test('a wrong entry on the fourth page is reported once, though the answer is lost', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=TokaraHistory');
  await page.getByText('Lahat ng transaksyon').tap();
  await page.getByText('QR Ph', { exact: true }).tap();
  const entry = page.getByRole('button', { name: /Mang Tomas/ });
  await entry.tap();
  await page.getByRole('radio', { name: 'Mali ang halaga' }).tap();
  const submit = page.getByTestId('coin-report-submit');
  await sandbox.trouble('POST util/notify-team', 'answerLost');
  await submit.dblclick();
  await page.getByText('Hindi pa tiyak kung dumating ang report mo').waitFor();
  await page.getByTestId('coin-report-leave').tap();
  await submit.tap();
  const ticket = page.getByText(/^Ticket #/);
  const number = await ticket.textContent();
  expect(await sandbox.requests('POST util/notify-team')).toHaveLength(2);

  await page.getByTestId('coin-report-leave').tap();
  await openScreen(page, 'TokaraHistory', { previousScreenName: 'again' });
  await page.getByText('Lahat ng transaksyon').tap();
  await page.getByText('QR Ph', { exact: true }).tap();
  await entry.tap();
  await expect(ticket).toHaveText(number!);
});

test('an edition without wallets has no pay tab', async ({ page, sandbox }) => {
  await sandbox.change({ settings: { edition: 'nuro' } });
  await startSignedIn(page, sandbox);
  await expect(page.getByTestId('bottom-nav-bar-products')).toBeVisible();
  await expect(page.getByTestId('bottom-nav-bar-pay')).toBeHidden();
});

test('the next owner who signs in on the same phone sees no account, code or entry of the one before', async ({
  page,
  sandbox,
}) => {
  // Gina has no linked accounts, QR code or coins. If she sees any after Rosa has signed out, they are Rosa's.
  const { mobile } = await sandbox.changeStore('gina.ginto', { orderCount: 0, coins: 0, qrPh: null });
  await startSignedIn(page, sandbox, 'rosa.sarisari');
  await page.goto('/?open=LinkBankAccount');
  await expect(page.getByTestId('wallet-active-bank1')).toBeVisible();
  await page.goto('/?open=QRPHCodeActivity');
  await expect(page.getByTestId('qrph-code-activity-store-qr-image')).toBeVisible();

  await signOut(page);
  await page.getByTestId('get-started-screen').waitFor();
  await enterNumber(page, mobile);
  await enterSentCode(page, sandbox, mobile);
  await expect(page.getByTestId('bottom-nav-bar-home')).toBeVisible();
  await page.goto('/?open=LinkBankAccount');
  await expect(page.getByTestId('wallet-tanglaw-bank-bank')).toBeVisible();
  await expect(page.getByTestId('wallet-active-bank1')).toBeHidden();
  await page.goto('/?open=QRPHCodeActivity');
  await expect(page.getByTestId('qrph-no-code-btn')).toBeVisible();
  await page.goto('/?open=PayLanding');
  await expect(page.getByTestId('recent-wallet-transactions-list-item-0')).toContainText('Inayos na balanse');
  await expect(page.getByTestId('brivo-wallet-card-amount')).toHaveText('₱0.00');
});
