import type { Locator, Page } from '@playwright/test';

/** Presses twice before anything is drawn, as happens on a slow phone. */
export const pressTwice = (button: Locator) =>
  button.evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });

export const payTwice = (page: Page) => pressTwice(page.getByTestId('payment-details-pay-btn'));
