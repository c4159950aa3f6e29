import type { Locator, Page } from '@playwright/test';
import { expect } from './test';

/** Scrolls the shelf that is open until this can be seen: sections fill as one comes to them. */
export const scrollShelfTo = async (page: Page, target: Locator) => {
  await page.getByTestId('shelf-checkout-btn').waitFor();
  await page.mouse.move(280, 600);
  await expect(async () => {
    if (!(await target.isVisible())) await page.mouse.wheel(0, 500);
    await expect(target).toBeVisible({ timeout: 700 });
  }).toPass({ timeout: 60_000 });
};

/** The add button of a product on the shelf that is open, however far down its card stands. */
export const findOnShelf = async (page: Page, name: string) => {
  const card = page.getByText(name.replace(/ (?=\S+$)/, '\u00a0')).first();
  await scrollShelfTo(page, card);
  return card.locator('xpath=ancestor::*[.//*[text()="Idagdag"]][1]').getByText('Idagdag', { exact: true });
};
