import { longLists, openList } from './lists';
import type { Setting } from './phone';

const quantity = '[data-testid="quick-add-plus-0"]';

/**
 * Measures a tap on the plus button in a long list of products. Returns the milliseconds until the new quantity shows.
 */
export const visitShelf = async (setting: Setting) => {
  const phone = await openList(setting, longLists.products);
  await phone.page.locator('[data-testid$="-add"]').first().click();
  await phone.page.waitForSelector(quantity);
  await phone.page.waitForTimeout(1000);
  const { shown } = await phone.tap(quantity, { shown: `:has(> ${quantity}) input` });
  await phone.close();
  return shown;
};
