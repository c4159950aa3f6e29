import { pressKeys } from '../support/pressKeys';
import { rememberSignIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

test('after an explanation, cash is sent once to a supplier whom the owner names', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=PaySuppliersHome');
  const search = page.getByTestId('pay-suppliers-home-search');
  await search.pressSequentially('Mang Berto');
  await expect(search).toHaveValue('Mang Berto');
  await page.getByTestId('pay-suppliers-home-get-cash').tap();
  // The app explains the loan only to owners who have never had one.
  const explained = page.getByTestId('cash-loan-education-continue-button');
  const name = page.getByTestId('pay-suppliers-home-cash-supplier');
  await expect(explained.or(name).first()).toBeVisible();
  if (await explained.isVisible()) await explained.tap();
  await name.fill('Mang Berto Eggs');
  await page.getByTestId('pay-suppliers-home-cash-continue').tap();
  await pressKeys(page, 'enter-amount-', '600');
  await page.getByTestId('enter-amount-proceed-btn').last().click();
  const confirm = page.getByTestId('order-payment-confirm-btn');
  await expect(confirm).toContainText('₱618.00');
  // The owner can go back and change the amount.
  await page.goBack();
  await page.getByTestId('enter-amount-field').click();
  await page.getByTestId('enter-amount-backspace').click();
  await page.getByTestId('enter-amount-5').click();
  await page.getByTestId('enter-amount-proceed-btn').last().click();
  await expect(confirm).toContainText('₱623.15');
  // This is the number of the GCash account that gets the cash.
  await expect(page.getByText(/^09\d\d \d{3} \d{4}$/)).toBeVisible();
  await expect(page.getByTestId('order-payment-merchant-name')).toHaveText('Mang Berto Eggs');
  const before = (await sandbox.store()).credit?.used ?? 0;
  await page.getByTestId('order-payment-confirm-btn').dblclick();
  await expect(page.getByTestId('order-payment-confirm-btn')).toHaveCount(0);
  await expect(page.getByText('GCash')).toBeVisible();
  const sent = await sandbox.requests('create_payment');
  expect(sent).toHaveLength(1);
  expect(sent[0]!.status).toBe(200);
  expect((await sandbox.store()).credit?.used).toBeGreaterThan(before);
});

test('a higher limit is asked for once, and the owner reads when to ask again', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=ChooseCreditLine');
  await page.getByTestId('credit-limit-1').tap();
  await page.getByTestId('input-amount-field').tap();
  for (const digit of '20000') await page.getByTestId(`input-amount-${digit}`).click();
  await page.getByText('Ipadala ang request').last().click();
  await page.getByText('Oo, ipadala').dblclick();
  await expect(page.getByText('Natanggap ang request mo')).toBeVisible();
  expect(await sandbox.requests('v1/credit-line/increase-req')).toHaveLength(1);

  await page.goto('/?open=ChooseCreditLine');
  await page.getByTestId('credit-limit-1').tap();
  await expect(page.getByText('Humiling ka na kamakailan')).toBeVisible();
  expect(await sandbox.requests('v1/credit-line/increase-req')).toHaveLength(1);
});
