import type { Browser } from '@playwright/test';
import { longLists, openList } from './lists';
import type { Memory } from './phone';

const quantity = '[data-testid="quick-add-plus-0"]';

/** Milliseconds from a tap on plus, on a long shelf, until the new quantity shows. */
export const visitShelf = async (browser: Browser, url: string, memory: Memory) => {
  const phone = await openList(browser, url, memory, longLists.products);
  await phone.page.locator('[data-testid$="-add"]').first().click();
  await phone.page.waitForSelector(quantity);
  await phone.page.waitForTimeout(1000);
  const { shown } = await phone.tap(quantity, { shown: `:has(> ${quantity}) input` });
  await phone.close();
  return shown;
};
