import type { Locator, Page } from '@playwright/test';
import { comeToRest } from './lookFirst';
import { expect } from './test';

/** Scrolls the open list until the element can be seen. After each step, it waits for the rows that the list loads. */
export const scrollTo = async (page: Page, target: Locator, step = 500) => {
  await page.mouse.move(280, 600);
  await expect(async () => {
    if (!(await target.isVisible())) await page.mouse.wheel(0, step);
    await comeToRest(page);
    await expect(target).toBeVisible({ timeout: 500 });
  }).toPass({ timeout: 60_000 });
};
