import { choosePayment, confirmId, openWaysToPay } from '../support/orderPayment';
import { putServicesElsewhere } from '../support/servicesElsewhere';
import { startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

test.beforeEach(({ page }) => putServicesElsewhere(page));

test('the terms of bills can be accepted if the services have a host of their own', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await page.goto('/?open=EServicesHome');
  await page.getByTestId('services-home').getByText('Bills', { exact: true }).tap();
  await page.getByText('Tubig Central').tap();
  await page.getByText('Tinatanggap ko').tap();
  await expect(page.getByTestId('bill-text-account-number')).toBeVisible();
});

test('a card is accepted if the services have a host of their own', async ({ page, sandbox }) => {
  await openWaysToPay(page, sandbox);
  await choosePayment(page, 7);
  const form = page.frameLocator('iframe');
  await form.getByLabel('Numero ng card').fill('4242424242424242');
  await form.getByLabel(/MM\/YY/).fill('1239');
  await form.getByLabel('CVV').fill('123');
  await form.getByRole('button', { name: 'Gamitin' }).tap();
  await expect(page.getByTestId(confirmId)).toBeVisible();
});
