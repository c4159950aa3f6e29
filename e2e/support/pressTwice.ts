import type { Locator, Page } from '@playwright/test';

/** As on a slow phone: the second press comes before anything is drawn. */
export const pressTwice = (button: Locator) =>
  button.evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });

export const payTwice = (page: Page) => pressTwice(page.getByTestId('payment-details-pay-btn'));
