import type { Browser, Route } from '@playwright/test';
import { openScreen } from '../../e2e/support/openScreen';
import { categoryId } from '../../sandbox/world/catalog/categories';
import { tapPlus } from './inPage';
import { type Memory, openPhone, told } from './phone';
import { scrollTo } from './scroll';

/** So many products stand in one category. */
const length = 500;

/** Answers for one category with as many products as no supplier of the sandbox has. */
export const fill = async (route: Route) => {
  if (!route.request().postData()?.includes('getProductsV2')) return route.continue();
  const answer = await route.fetch();
  const body = await answer.json();
  const { collection } = body.data.response;
  if (!collection.length) return route.fulfill({ response: answer });
  body.data.response = {
    cursor: '',
    collection: Array.from({ length }, (_, index) => {
      const one = collection[index % collection.length];
      return { ...one, id: `${one.id}-${index}`, display_name: `${one.display_name} ${index}` };
    }),
  };
  await route.fulfill({ response: answer, json: body });
};

const cards = '[data-testid*="product-card"]';
const plusButton = '[data-testid="quick-add-plus-0"]';

export interface Shelf {
  /** Milliseconds of the longest task while the list scrolls from end to end. */
  scroll: number;
  /** Milliseconds from a tap on plus until the new quantity shows. */
  plus: number;
}

/** Scrolls through a long shelf, and then changes a quantity there. */
export const visitShelf = async (browser: Browser, url: string, memory: Memory): Promise<Shelf> => {
  const { context, page } = await openPhone(browser, url, memory);
  await page.route('**/graphql*', fill);
  const shelf = {
    source: 'list_of_category',
    categoryDetails: { id: categoryId('1', 'Noodles'), merchant_id: '1', name: 'Noodles' },
  };
  await openScreen(page, 'ProductShelfUI', shelf);
  await page.waitForSelector(cards);
  const scroll = await scrollTo(page, { selector: cards, text: ` ${length - 1}` });
  await page.locator('[data-testid$="-add"]').last().click();
  await page.waitForSelector(plusButton);
  await page.waitForTimeout(1000);
  await page.evaluate(tapPlus, plusButton);
  const plus = await told<number>(page, 'plus');
  await context.close();
  return { scroll, plus };
};
