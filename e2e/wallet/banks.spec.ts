import { openScreen } from '../support/openScreen';
import { putOnOtherSite } from '../support/otherSite';
import { rememberSignIn, startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const rosa = 'rosa.sarisari';

test('an owner links a first bank account, tops up from it, and unlinks it', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox, 'puring.walangpin');
  await page.goto('/?open=LinkBankAccount');
  await page.getByTestId('wallet-tanglaw-bank-bank').tap();

  // The service that links bank accounts doesn't know the owner's name yet, so the app asks for it.
  await page.getByTestId('xendit-link-bank').tap();
  await page.getByTestId('confirm-name-continue').tap();
  await expect(page.getByText('Ilagay ang pangalan.')).toBeVisible();
  await page.getByTestId('confirm-name-firstname').fill('Puring');
  await page.getByTestId('confirm-name-lastname').fill('Velasco');
  await page.getByTestId('confirm-name-continue').tap();

  await page.frameLocator('iframe').getByText('Mag-log in at i-link').tap();
  await expect(page.getByText('Naka-link na ang Tanglaw Bank mo')).toBeVisible();
  await page.getByTestId('xendit-linkedbank-confirmation').tap();
  await expect(page.getByTestId('wallet-active-bank1')).toContainText('Tanglaw Bank Savings');

  await page.getByTestId('wallet-active-bank1').tap();
  await page.getByTestId('xendit-bank-inputfield').tap();
  await page.getByText('500', { exact: true }).tap();
  await page.getByTestId('xendit-bank-confirmbutton').last().tap();
  await page.getByTestId('xendit-confirmpayment-details-ituloy-ang-top-up').tap();
  const bank = page.frameLocator('iframe');
  await bank.getByRole('textbox').fill('123456');
  await bank.getByText('Magbayad', { exact: true }).tap();
  await expect(page.getByText('Nakapag-top up ka na!')).toBeVisible();
  expect((await sandbox.store('puring.walangpin')).coins).toBe(500);

  await page.goto('/?open=LinkBankAccount');
  await page.getByTestId('wallet-unlink-link').tap();
  await page.getByTestId('wallet-unlink-bank1').tap();
  await page.getByTestId('wallet-unlink-confirm').tap();
  await expect(page.getByText('Wala ka pang naka-link na account')).toBeVisible();
  await page.getByTestId('empty-list-btn').tap();
  await expect(page.getByTestId('wallet-tanglaw-bank-bank')).toBeVisible();
  await expect(page.getByTestId('wallet-active-bank1')).toBeHidden();
});

test('the app learns that an account is linked, even if it cannot read the address of the page', async ({
  page,
  sandbox,
}) => {
  await putOnOtherSite(page, '**/pages/**');
  await rememberSignIn(page, sandbox);
  for (const account of ['wallet-tanglaw-bank-bank', 'wallet-relink-bank4']) {
    await page.goto('/?open=LinkBankAccount');
    await page.getByTestId(account).tap();
    if (account.includes('relink')) await page.getByText('I-link ulit', { exact: true }).last().tap();
    await page.getByTestId('xendit-link-bank').tap();
    await page.frameLocator('iframe').getByText('Mag-log in at i-link').tap();
    await expect(page.getByTestId('xendit-linkedbank-confirmation')).toBeVisible();
  }
});

test('a bill of store credit can be paid from a bank account, also after the bank has refused it once', async ({
  page,
  sandbox,
}) => {
  await sandbox.changeStore(rosa, { coins: 0, credit: { limit: 8000, used: 600, overdue: 600 } });
  await rememberSignIn(page, sandbox);
  const bill = { id: 901, due_date: '2026-12-17', total_loan_amount: '600' };
  await openScreen(page, 'LedraBillSummary', { bill });
  await page.getByText('Bayaran na').tap();
  const pay = async () => {
    await page.getByTestId('payment-option-8').tap();
    await page.getByTestId('payment-details-pay-btn').tap();
  };
  await pay();
  // There are two accounts, so the owner first has to choose one.
  await expect(page.getByTestId('linked-banks-bottom-sheet-pay')).toBeDisabled();
  await page.getByTestId('linked-banks-bottom-sheet-1').tap();
  await page.getByTestId('linked-banks-bottom-sheet-pay').tap();

  const bank = page.frameLocator('iframe');
  await bank.getByText('Huwag ituloy').tap();
  await expect(page.getByText('Hindi natuloy ang bayad')).toBeVisible();
  expect((await sandbox.store(rosa)).credit?.used).toBe(600);

  await page.getByTestId('service-result-first-btn').tap();
  await pay();
  await page.getByTestId('linked-banks-bottom-sheet-1').tap();
  await page.getByTestId('linked-banks-bottom-sheet-pay').tap();
  await bank.getByRole('textbox').fill('123456');
  await bank.getByText('Magbayad', { exact: true }).tap();
  await expect(page.getByTestId('service-result-first-btn')).toBeVisible();
  await expect(page.getByText('Hindi natuloy ang bayad')).toBeHidden();
  expect(await sandbox.store(rosa)).toMatchObject({ coins: 0, credit: { used: 0 } });
  await page.goto('/?open=Messages');
  await expect(page.getByText('Natanggap namin ang ₱600.00.')).toHaveCount(1);
  await page.goto('/?open=ActivitiesList');
  await page.getByText('Bayad sa Ledra').tap();
  await expect(page.getByText('Bangko', { exact: true })).toBeVisible();
});

test('an account stays linked while a payment is open at its bank, and its owner reads why', async ({
  page,
  sandbox,
}) => {
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=LinkBankAccount');
  await page.getByTestId('wallet-active-bank1').tap();
  await page.getByTestId('xendit-bank-inputfield').tap();
  await page.getByText('500', { exact: true }).tap();
  await page.getByTestId('xendit-bank-confirmbutton').last().tap();
  await page.getByTestId('xendit-confirmpayment-details-ituloy-ang-top-up').tap();
  await expect(page.frameLocator('iframe').getByRole('textbox')).toBeVisible();
  await page.goto('/?open=UnlinkBankAccount');
  await page.getByTestId('wallet-unlink-bank1').tap();
  await page.getByTestId('wallet-unlink-confirm').tap();
  await expect(page.getByText('May bayad pa na kinukuha rito.')).toBeVisible();
});

test('an owner whose accounts can’t be loaded can still top up through a bank once', async ({ page, sandbox }) => {
  await sandbox.trouble('store/xendit/v1/linked_accounts', 'serverError');
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=LinkBankAccount');
  await expect(page.getByTestId('wallet-online-bdo-online-bank')).toBeVisible();
  await sandbox.trouble('topup/ot/v1/provider_banks', 'serverError');
  await openScreen(page, 'LinkBankAccount', { fromTopUpOptions: true });
  await page.getByTestId('wallet-active-bank1').tap();
  // The first request for the bank's limits has failed. The form needs these limits, so the app asks for them again.
  await expect(page.getByTestId('xendit-bank-text')).toContainText('₱100');
});

test('an expired link can be renewed from the ways to top up, and a bill can be paid from an account linked for it', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  const link = async () => {
    await page.getByTestId('xendit-link-bank').tap();
    await page.frameLocator('iframe').getByText('Mag-log in at i-link').tap();
    await page.getByTestId('xendit-linkedbank-confirmation').tap();
  };
  await page.goto('/?open=BrivoWalletTopupMethods');
  await page.getByTestId('wallet-relink-bank4').tap();
  await page.getByText('I-link ulit', { exact: true }).last().tap();
  await link();
  await expect(page.getByTestId('wallet-active-bank4')).toBeVisible();

  const bill = { id: 901, due_date: '2026-12-17', total_loan_amount: '600' };
  await openScreen(page, 'LedraBillSummary', { bill });
  await page.getByText('Bayaran na').tap();
  await page.getByTestId('payment-option-8').tap();
  await page.getByTestId('payment-details-pay-btn').tap();
  await expect(page.getByTestId('linked-banks-bottom-sheet-3')).toBeVisible();
  await page.getByText('Mag-link ng iba').tap();
  await page.getByTestId('link-banks-bottom-sheet-tanglaw-bank').tap();
  await link();
  await page.getByTestId('payment-details-pay-btn').tap();
  await expect(page.getByTestId('linked-banks-bottom-sheet-4')).toBeVisible();
});
