import type { Page } from '@playwright/test';
import type { Sandbox } from './support/sandbox';
import { startSignedIn } from './support/startSignedIn';
import { expect, test } from './support/test';

const rosa = 'rosa.sarisari';

/** From a home to the payment: tile, network, number, product, no promo, and that all of it is right. */
const openPayment = async (page: Page) => {
  await page.getByText('Load', { exact: true }).filter({ visible: true }).last().tap();
  await page.getByTestId('telco-service-0-huni').tap();
  await page.getByPlaceholder('917 123 4567').fill('0917 123 4567');
  await page.getByTestId('load-number-continue-btn').tap();
  await page.getByTestId('load-product-0').tap();
  await page.getByText('Magpatuloy nang walang promo').tap();
  await page.getByText('Tama, magpatuloy').tap();
};

/** Two presses in a row, as on a slow phone. */
const payTwice = (page: Page) =>
  page.getByTestId('payment-details-pay-btn').evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });

const references = async (sandbox: Sandbox) =>
  new Set((await sandbox.requests('load')).map(({ fields }) => fields.order_id)).size;

test('a load is sold once, though its button is pressed twice and its answer is lost, and has its receipt', async ({
  page,
  sandbox,
}) => {
  await sandbox.changeStore(rosa, { coins: 1000 });
  await startSignedIn(page, sandbox);
  await openPayment(page);
  await sandbox.trouble('load', 'answerLost');
  await payTwice(page);
  await expect(page.getByText('Naipadala na ang load!')).toBeVisible();
  // 50 for the load; 1.50 comes back.
  expect((await sandbox.store(rosa)).coins).toBe(951.5);
  expect(await sandbox.requests('load')).toHaveLength(1);

  await page.getByTestId('save-suki-name').fill('Aling Nena');
  await page.getByTestId('save-suki-btn').tap();
  await page.getByText('Tingnan ang resibo').tap();
  await expect(page.frameLocator('iframe').getByText('Regular 50')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Naipadala na ang load!')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('payment-details-pay-btn')).toBeHidden();

  // The customer is known by now, and nobody asks for her again.
  await openPayment(page);
  await payTwice(page);
  await expect(page.getByText('Naipadala na ang load!')).toBeVisible();
  await page.waitForTimeout(1500);
  await expect(page.getByTestId('save-suki-name')).toBeHidden();
});

test('a load that never got there is tried again under the same name', async ({ page, sandbox }) => {
  await sandbox.changeStore(rosa, { coins: 1000 });
  await startSignedIn(page, sandbox);
  await openPayment(page);
  await sandbox.trouble('load', 'serverError');
  await payTwice(page);
  await page.getByText('Subukan ulit').tap();
  await expect(page.getByText('Naipadala na ang load!')).toBeVisible();
  expect((await sandbox.store(rosa)).coins).toBe(951.5);
  expect(await references(sandbox)).toBe(1);
});
