import type { Page } from '@playwright/test';

/** Fills in a customer's water bill, up to the screen that asks if everything is right. The fees are 11 pesos. */
export const fillBill = async (page: Page, amount: string) => {
  await page.goto('/?open=EServicesHome');
  await page.getByTestId('services-home').getByText('Bills', { exact: true }).tap();
  await page.getByText('Tubig Central').tap();
  await page.getByText('Tinatanggap ko').tap();
  await page.getByTestId('bill-text-account-number').fill('204011');
  await page.getByTestId('bill-number-halaga').fill(amount);
  await page.getByTestId('bill-continue-btn').tap();
  await page.getByTestId('bill-receipt-phone-sms').fill('0918 555 0100');
  await page.getByTestId('bill-receipt-continue-btn').tap();
};
