import type { Page } from '@playwright/test';
import { watchTasks } from './inPage';

export interface Row {
  /** Of what lies on the list. */
  selector: string;
  /** A text that this one alone has. */
  text: string;
}

/** Asks the page itself: Playwright reads every text of it to find one, which takes longer than the tasks to measure. */
const isDrawn = ({ selector, text }: Row) =>
  [...document.querySelectorAll(selector)].some((row) => row.textContent?.includes(text));

/** Scrolls a list until its last row is drawn. Gives the milliseconds of the longest task meanwhile. */
export const scrollTo = async (page: Page, last: Row) => {
  await page.waitForLoadState('networkidle');
  await page.evaluate(watchTasks);
  await page.mouse.move(250, 500);
  while (!(await page.evaluate(isDrawn, last))) {
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(60);
  }
  return page.evaluate(() => (window as unknown as { longestTask: number }).longestTask);
};
