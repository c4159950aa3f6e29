import type { Page } from '@playwright/test';

export const chooseLoadProduct = async (page: Page) => {
  await page.getByTestId('load-product-0').tap();
  await page.getByText('Magpatuloy nang walang promo').tap();
  await page.getByText('Tama, magpatuloy').tap();
};

export const enterLoadNumber = async (page: Page, number = '0917 123 4567') => {
  await page.getByPlaceholder('917 123 4567').fill(number);
  await page.getByTestId('load-number-continue-btn').tap();
};

/** Presses "Load" on the open screen, and goes on until the app asks how to pay for the load. */
export const openLoadPayment = async (page: Page) => {
  await page.getByText('Load', { exact: true }).filter({ visible: true }).last().tap();
  await page.getByTestId('telco-service-0-huni').tap();
  await enterLoadNumber(page);
  await chooseLoadProduct(page);
};
