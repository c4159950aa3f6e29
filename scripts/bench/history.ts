import type { Browser, Route } from '@playwright/test';
import { type Memory, openPhone } from './phone';
import { scrollTo } from './scroll';

/** So much has a store ordered, paid and received. */
const length = 500;
const aDay = 4;
const day = 86_400_000;

/** Answers with pages of a history that no store of the sandbox has. */
const fill = async (route: Route) => {
  const address = new URL(route.request().url());
  const [page, limit] = ['page', 'limit'].map((name) => Number(address.searchParams.get(name)));
  address.searchParams.set('page', '1');
  const answer = await route.fetch({ url: address.href });
  const body = await answer.json();
  const known = body.data.data;
  const start = (page! - 1) * limit!;
  body.data.data = Array.from({ length: Math.min(limit!, length - start) }, (_, place) => {
    const index = start + place;
    const moment = new Date(Date.now() - Math.floor(index / aDay) * day).toISOString();
    return {
      ...known[index % known.length],
      id: 1_000_000 + index,
      provider_name: `Huni ${index}`,
      txn_date_time_ph: moment.slice(0, 19).replace('T', ' '),
    };
  });
  await route.fulfill({ response: answer, json: body });
};

/** Scrolls through a long history, page by page. Gives the milliseconds of the longest task. */
export const visitHistory = async (browser: Browser, url: string, memory: Memory) => {
  const { context, page } = await openPhone(browser, url, memory);
  await page.route(/\/activities\?/, fill);
  await page.goto('/?open=ActivitiesList');
  const selector = '[data-testid^="activitieslist-"]';
  await page.waitForSelector(selector);
  const longest = await scrollTo(page, { selector, text: `Huni ${length - 1}` });
  await context.close();
  return longest;
};
