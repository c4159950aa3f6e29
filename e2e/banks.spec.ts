import { startSignedIn } from './support/startSignedIn';
import { expect, test } from './support/test';

test('an owner links a first bank account, and unlinks it', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox, 'puring.walangpin');
  await page.goto('/?open=LinkBankAccount&with={}');
  await page.getByTestId('wallet-tanglaw-bank-bank').tap();

  // The bank that links accounts doesn't know the store yet.
  await page.getByTestId('xendit-link-bank').tap();
  await page.getByTestId('confirm-name-continue').tap();
  await expect(page.getByText('Ilagay ang pangalan.')).toBeVisible();
  await page.getByTestId('confirm-name-firstname').fill('Puring');
  await page.getByTestId('confirm-name-lastname').fill('Velasco');
  await page.getByTestId('confirm-name-continue').tap();

  await page.frameLocator('iframe').getByText('Mag-log in at i-link').tap();
  await expect(page.getByText('Naka-link na ang Tanglaw Bank mo')).toBeVisible();
  await page.getByTestId('xendit-linkedbank-confirmation').tap();
  await expect(page.getByTestId('wallet-active-bank2')).toContainText('Tanglaw Bank Savings');

  await page.getByTestId('wallet-unlink-link').tap();
  await page.getByTestId('wallet-unlink-bank1').tap();
  await page.getByTestId('wallet-unlink-confirm').tap();
  await expect(page.getByText('Wala ka pang naka-link na account')).toBeVisible();
  await page.getByTestId('empty-list-btn').tap();
  await expect(page.getByTestId('wallet-tanglaw-bank-bank')).toBeVisible();
  await expect(page.getByTestId('wallet-active-bank2')).toBeHidden();
});
