import { openScreen } from '../../e2e/support/openScreen';
import { watchKeys } from './inPage';
import { Phone, type Setting } from './phone';
import { record } from './recording';

/**
 * Types into the search field twice: right after the app has started, and again later. For each time, returns how many
 * milliseconds the page worked until the slowest letter appeared.
 */
export const visitSearch = async (setting: Setting) => {
  const phone = await Phone.open(setting);
  const { page } = phone;
  await page.addInitScript(watchKeys);
  const field = page.locator('input').last();
  const type = async (text: string) => {
    const recording = await record(page, async () => {
      await field.pressSequentially(text, { delay: 120 });
      await page.waitForTimeout(300);
    });
    return Math.max(...recording.workBetween('key', 'letter'));
  };
  await openScreen(page, 'Search', {});
  await field.waitFor();
  const atStart = await type('noodles ');
  await page.waitForLoadState('networkidle');
  const later = await type('chicken');
  await phone.close();
  return { atStart, later };
};
