import type { Browser } from '@playwright/test';
import { openScreen } from '../../e2e/support/openScreen';
import { watchTasks } from './inPage';
import { openPhone, rememberPhone } from './phone';

const list = {
  screen: 'DisplayAvailableMerchants',
  params: { serviceData: { eServiceType: 'billers' }, showBillerCategories: true },
};
const rows = '[data-testid*="-service-"]';

/** Milliseconds of the longest task while an owner scrolls through 300 billers, and looks for one by its name. */
export const visitBillers = async (browser: Browser, url: string): Promise<number> => {
  const { context, page } = await openPhone(browser, url, await rememberPhone(browser, url, 'luming.maraming'));
  await openScreen(page, 'LoadStack', list);
  await page.waitForSelector(rows);
  await page.waitForLoadState('networkidle');
  await page.evaluate(watchTasks);
  await page.mouse.move(250, 600);
  for (let step = 0; step < 60; step++) {
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(60);
  }
  await page.locator('input').last().pressSequentially('kooperatiba 250', { delay: 120 });
  await page.waitForSelector(`${rows}[data-testid$="-250"]`);
  await page.waitForTimeout(300);
  const longest = await page.evaluate(() => (window as unknown as { longestTask: number }).longestTask);
  await context.close();
  return longest;
};
