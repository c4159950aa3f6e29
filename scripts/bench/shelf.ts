import { longLists, openList } from './lists';
import type { Setting } from './phone';

const quantity = '[data-testid="quick-add-plus-0"]';

/** Milliseconds from a tap on plus, on a long shelf, until the new quantity shows. */
export const visitShelf = async (setting: Setting) => {
  const phone = await openList(setting, longLists.products);
  await phone.page.locator('[data-testid$="-add"]').first().click();
  await phone.page.waitForSelector(quantity);
  await phone.page.waitForTimeout(1000);
  const { shown } = await phone.tap(quantity, { shown: `:has(> ${quantity}) input` });
  await phone.close();
  return shown;
};
