import type { Page } from '@playwright/test';
import { expect } from './test';

/** The add button of a product on the shelf that is open, however far down its card stands. */
export const findOnShelf = async (page: Page, name: string) => {
  const card = page.getByText(name.replace(/ (?=\S+$)/, '\u00a0')).first();
  await page.getByTestId('shelf-checkout-btn').waitFor();
  await page.mouse.move(280, 600);
  await expect(async () => {
    if (!(await card.isVisible())) await page.mouse.wheel(0, 500);
    await expect(card).toBeVisible({ timeout: 700 });
  }).toPass({ timeout: 60_000 });
  return card.locator('xpath=ancestor::*[.//*[text()="Idagdag"]][1]').getByText('Idagdag', { exact: true });
};
