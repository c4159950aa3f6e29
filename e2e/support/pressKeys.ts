import type { Page } from '@playwright/test';

export const pressKeys = async (page: Page, prefix: string, digits: string) => {
  for (const digit of digits) await page.getByTestId(`${prefix}${digit}`).tap();
};
