import type { Locator, Page } from '@playwright/test';

/** Presses a button twice before the page can react, as happens on a slow phone. */
export const pressTwice = (button: Locator) =>
  button.evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });

export const payTwice = (page: Page) => pressTwice(page.getByTestId('payment-details-pay-btn'));
