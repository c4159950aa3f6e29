import { comeToRest } from '../support/lookFirst';
import { openScreen } from '../support/openScreen';
import { putOnOtherSite } from '../support/otherSite';
import { payTwice } from '../support/pressTwice';
import { rememberSignIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const rosa = 'rosa.sarisari';
const bill = { id: 901, due_date: '2026-12-17', total_loan_amount: '600' };

test('a bill of store credit is paid once, though its button is tapped twice and the answers are lost', async ({
  page,
  sandbox,
}) => {
  await sandbox.changeStore(rosa, { coins: 1000, credit: { limit: 8000, used: 600, overdue: 600 } });
  await rememberSignIn(page, sandbox);
  await openScreen(page, 'LedraBillSummary', { bill });
  await page.getByText('Bayaran na').tap();

  const path = 'v1/clear-credit';
  const payWithCoins = async () => {
    await page.getByTestId('payment-option-3').tap();
    await payTwice(page);
  };
  // The payment never gets to the service, so the bill is still unpaid and can be paid again.
  await sandbox.trouble(path, 'serverError');
  await payWithCoins();
  await expect(page.getByText('Hindi pa sigurado', { exact: true })).toBeVisible();
  expect((await sandbox.store(rosa)).coins).toBe(1000);

  await sandbox.trouble(path, 'answerLost');
  await page.getByTestId('service-result-first-btn').tap();
  await payWithCoins();
  await expect(page.getByText('Tapos na ang bayad!')).toBeVisible();
  expect(await sandbox.store(rosa)).toMatchObject({ coins: 400, credit: { used: 0 } });
  expect(await sandbox.requests(path)).toHaveLength(2);

  // The bill is paid. The back button must not open a screen of the payment again.
  await page.getByText('Bumalik sa Ledra').tap();
  await expect(page.getByText('Walang babayaran')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('bottom-nav-bar-home')).toBeVisible();
  await expect(page.getByTestId('payment-details-pay-btn')).toBeHidden();
});

test('a bill that was left on the page of its bank can be paid there later, and in no other way until then', async ({
  page,
  sandbox,
}) => {
  await sandbox.changeStore(rosa, { coins: 1000, credit: { limit: 8000, used: 600, overdue: 600 } });
  await rememberSignIn(page, sandbox);
  await openScreen(page, 'LedraBillSummary', { bill });
  await page.getByText('Bayaran na').tap();
  await page.getByTestId('payment-option-8').tap();
  await page.getByTestId('payment-details-pay-btn').tap();
  await page.getByTestId('linked-banks-bottom-sheet-1').tap();
  await page.getByTestId('linked-banks-bottom-sheet-pay').tap();
  const bank = page.frameLocator('iframe');
  const payAtBank = async () => {
    await bank.getByRole('textbox').fill('123456');
    await bank.getByText('Magbayad', { exact: true }).tap();
  };
  await expect(bank.getByRole('textbox')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Hindi pa kumpirmado ang bayad.')).toBeVisible();
  await expect(page.getByTestId('bottom-nav-bar-home')).toBeVisible();

  // The owner now tops up from the same bank. The app must not mistake the top-up for the payment of the bill.
  await page.goto('/?open=LinkBankAccount');
  await page.getByTestId('wallet-active-bank1').tap();
  await page.getByTestId('xendit-bank-inputfield').tap();
  await page.getByText('500', { exact: true }).tap();
  await page.getByTestId('xendit-bank-confirmbutton').last().tap();
  await page.getByTestId('xendit-confirmpayment-details-ituloy-ang-top-up').tap();
  await payAtBank();
  await expect(page.getByText('Nakapag-top up ka na!')).toBeVisible();

  await page.goto('/?open=MyBills');
  await page.getByTestId('-bayaran-na').tap();
  await page.getByText('Ituloy sa bangko').tap();
  await payAtBank();
  await expect(page.getByTestId('service-result-first-btn')).toBeVisible();
  expect(await sandbox.store(rosa)).toMatchObject({ coins: 1500, credit: { used: 0 } });
  expect(await sandbox.requests('v1/payment-service/initiate-payment')).toHaveLength(1);
});

test('the app learns how a bill was paid at a bank, even if it cannot read the address of the page', async ({
  page,
  sandbox,
}) => {
  await putOnOtherSite(page, '**/pages/bank-*/**');
  await sandbox.changeStore(rosa, { credit: { limit: 8000, used: 600, overdue: 600 } });
  await rememberSignIn(page, sandbox);
  await openScreen(page, 'LedraBillSummary', { bill });
  await page.getByText('Bayaran na').tap();
  const bank = page.frameLocator('iframe');
  const pay = async () => {
    await page.getByTestId('payment-option-8').tap();
    await page.getByTestId('payment-details-pay-btn').tap();
    await page.getByTestId('linked-banks-bottom-sheet-1').tap();
    await page.getByTestId('linked-banks-bottom-sheet-pay').tap();
  };
  await pay();
  await bank.getByText('Huwag ituloy').tap();
  await expect(page.getByText('Hindi natuloy ang bayad')).toBeVisible();
  await page.getByTestId('service-result-first-btn').tap();
  await pay();
  await bank.getByRole('textbox').fill('123456');
  await bank.getByText('Magbayad', { exact: true }).tap();
  await expect(page.getByText('Tapos na ang bayad!')).toBeVisible();
  expect((await sandbox.store(rosa)).credit?.used).toBe(0);
});

test('a later installment that was not paid is not shown as paid', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=MyBills');
  const view = page.getByText('Tingnan', { exact: true }).filter({ visible: true });
  // The first installment is paid, the second one is in the list, and the last one may be only in its plan.
  await view.nth(1).tap();
  await expect(page.getByText('Hulugang bill').filter({ visible: true })).toHaveCount(4);
  await view.last().tap();
  await page.getByText('Bayaran na').filter({ visible: true }).tap();
  await page.getByTestId('payment-option-8').tap();
  await sandbox.trouble('v1/payment-service/initiate-payment', 'serverError');
  await page.getByTestId('payment-details-pay-btn').tap();
  await page.getByTestId('linked-banks-bottom-sheet-1').tap();
  await page.getByTestId('linked-banks-bottom-sheet-pay').tap();
  await expect(page.getByText('Hindi pa sigurado', { exact: true })).toBeVisible();
});

test('a bill that was paid on another phone is refused once, and leads to those that are left', async ({
  page,
  sandbox,
}) => {
  const credit = { limit: 8000, used: 600, overdue: 600 };
  await sandbox.changeStore(rosa, { coins: 1000, credit });
  await rememberSignIn(page, sandbox);
  await openScreen(page, 'LedraBillSummary', { bill });
  await page.getByText('Bayaran na').tap();
  await page.getByTestId('payment-option-3').tap();
  await sandbox.changeStore(rosa, { credit: { ...credit, used: 0, overdue: 0 } });
  await page.getByTestId('payment-details-pay-btn').tap();
  await expect(page.getByText('Nagbago na ang bill na ito.')).toBeVisible();
  await comeToRest(page);
  await page.getByTestId('service-result-first-btn').tap();
  await expect(page.getByText('Walang babayaran')).toBeVisible();
  expect((await sandbox.store(rosa)).coins).toBe(1000);
});

test('an installment that was paid on another phone is refused once, and leads to the bills that are left', async ({
  page,
  sandbox,
}) => {
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=MyBills');
  const view = page.getByText('Tingnan', { exact: true }).filter({ visible: true });
  await view.nth(1).tap();
  await expect(page.getByText('Hulugang bill').filter({ visible: true })).toHaveCount(4);
  await view.last().tap();
  await page.getByText('Bayaran na').filter({ visible: true }).tap();
  await page.getByTestId('payment-option-3').tap();
  // The other phone's payment arrives just before this one. The store has paid in another way, so it keeps its coins.
  const { coins } = await sandbox.store(rosa);
  await page.route('**/v1/clear-credit', async (route) => {
    const request = route.request();
    const data = { ...request.postDataJSON(), client_order_id: 'another phone' };
    await page.request.post(request.url(), { headers: request.headers(), data });
    await sandbox.changeStore(rosa, { coins });
    await route.continue();
  });
  await page.getByTestId('payment-details-pay-btn').tap();
  await expect(page.getByText('Nagbago na ang bill na ito.')).toBeVisible();
  await comeToRest(page);
  await page.getByTestId('service-result-first-btn').tap();
  await expect(page.getByText('Mga bill na babayaran').filter({ visible: true })).toBeVisible();
});

test('if only a part of a bill is cleared, the owner pays the rest, even if the first answer was lost', async ({
  page,
  sandbox,
}) => {
  await sandbox.changeStore(rosa, { clearsBillsInPart: true });
  await rememberSignIn(page, sandbox);
  // The first bill has no number yet.
  for (const [overdue, told, trouble] of [
    [0, 'Bahagi pa lang ang bayad'],
    [1600, 'Bahagi pa lang ang bayad'],
    [1600, 'Pinoproseso pa', 'answerLost'],
  ] as const) {
    await sandbox.changeStore(rosa, { coins: 2000, credit: { limit: 8000, used: 1600, overdue } });
    await page.goto('/?open=MyLedraDashBoard');
    if (trouble) {
      await sandbox.trouble('v1/clear-credit', trouble);
      // Only now the app asks whether to pay once more, and the owner agrees.
      await page.addLocatorHandler(page.getByRole('button', { name: 'Magbayad ulit' }), (again) => again.click());
    }
    for (const title of [told, 'Tapos na ang bayad!']) {
      await page.getByTestId('ledra-dashboard-outstanding-bills-body').tap();
      await page.getByTestId(/^ledra-bill-summary-(bayaran-na|magbayad-nang-maaga)$/).tap();
      await page.getByTestId('payment-option-3').tap();
      await page.getByTestId('payment-details-pay-btn').tap();
      await expect(page.getByText(title, { exact: true })).toBeVisible();
      await page.getByText('Bumalik sa Ledra').tap();
    }
    expect(await sandbox.store(rosa)).toMatchObject({ coins: 400, credit: { used: 0 } });
  }
});
