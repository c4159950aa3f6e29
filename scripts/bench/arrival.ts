import { openScreen } from '../../e2e/support/openScreen';
import { asks, fill, isDrawn, type LongList, longLists, numbered } from './lists';
import { Phone, type Setting } from './phone';
import { record } from './recording';

export const longAnswers = {
  suppliers: longLists.suppliers,
  activities: longLists.activities,
  results: {
    length: 500,
    open: (page) => openScreen(page, 'Search', { searchText: 'noodles' }),
    rows: '[data-testid^="product-"]',
    isAnswer: asks('searchProducts'),
    entriesOf: ({ data }) => data.response.collection,
    own: (index) => ({ id: `many-${index}`, display_name: numbered(index) }),
  },
} satisfies Record<string, LongList>;

/** The app needs this many milliseconds to load everything except the answer that the test holds back. */
const rest = 5000;

/** Returns how many milliseconds the app's longest task takes while a long answer arrives. */
export const visitAnswer = async (setting: Setting, list: LongList) => {
  const phone = await Phone.open(setting);
  const { page } = phone;
  await page.route('**/*', fill(list));
  let letCome = () => {};
  const isComing = new Promise<void>((resolve) => {
    letCome = resolve;
  });
  await page.route('**/*', async (route) => {
    if (list.isAnswer(route)) await isComing;
    return route.fallback();
  });
  await list.open(page);
  await page.waitForTimeout(rest);
  const recording = await record(page, async () => {
    await page.evaluate(() => performance.mark('coming'));
    letCome();
    await page.waitForFunction(isDrawn, { rows: list.rows, text: numbered(0) });
    await page.waitForTimeout(1000);
  });
  await phone.close();
  return recording.longestTaskSince('coming');
};
