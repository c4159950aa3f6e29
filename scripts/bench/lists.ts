import type { Page, Route } from '@playwright/test';
import { openScreen } from '../../e2e/support/openScreen';
import { categoryId } from '../../sandbox/world/catalog/categories';
import { RuleType } from '../../src/contract/promotions';
import { Phone, type Setting } from './phone';
import { record } from './recording';

type Entry = Record<string, unknown>;

/** An answer has its list in one of these fields. */
interface Body {
  data: Entry[] & {
    data: Entry[];
    merchants: Entry[];
    response: { collection: Entry[]; promotions: Entry[] };
  };
}

export interface LongList {
  length: number;
  open: (page: Page) => Promise<unknown>;
  rows: string;
  /** True for the request whose answer has the list. `fill` makes the list in this answer longer. */
  isAnswer: (route: Route) => boolean;
  /** Finds the list in the answer. */
  entriesOf: (body: Body) => Entry[];
  /** Finds the entry that `fill` copies. Without `isPattern`, `fill` copies all entries. */
  isPattern?: (entry: Entry) => boolean;
  /** The fields that are different in each copy, such as the id. Each row shows the number of its copy. */
  own: (index: number) => Entry;
  /** The selector of the field that searches the list. */
  search?: string;
}

export const numbered = (index: number) => `No. ${String(index).padStart(3, '0')}`;
export const asks = (operation: string) => (route: Route) => Boolean(route.request().postData()?.includes(operation));
const isFrom = (path: string) => (route: Route) => new URL(route.request().url()).pathname.endsWith(path);
const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString().slice(0, 19).replace('T', ' ');
const customer = { id: '1', first_name: 'Aling', last_name: 'Nena', phone_number: '09185550100' };

export const longLists = {
  products: {
    length: 500,
    open: (page) =>
      openScreen(page, 'ProductShelfUI', {
        source: 'list_of_category',
        categoryDetails: { id: categoryId('1', 'Noodles'), merchant_id: '1', name: 'Noodles' },
      }),
    rows: '[data-testid*="product-card"]',
    isAnswer: asks('getProductsV2'),
    entriesOf: ({ data }) => data.response.collection,
    own: (index) => ({ id: `many-${index}`, display_name: numbered(index) }),
  },
  entries: {
    length: 500,
    open: (page) => openScreen(page, 'TransactionHistory', { contact: customer }),
    rows: '[data-testid$="-row"]',
    isAnswer: isFrom('/transactions'),
    entriesOf: ({ data }) => data,
    own: (index) => ({
      documentId: `entry-${index}`,
      phone_number: customer.phone_number,
      created_at: daysAgo(index),
      remarks: numbered(index),
    }),
  },
  activities: {
    length: 500,
    open: (page) => page.goto('/?open=ActivitiesList'),
    rows: '[data-testid^="activitieslist-"]',
    isAnswer: isFrom('/activities'),
    entriesOf: ({ data }) => data.data,
    own: (index) => ({ id: 1_000_000 + index, provider_name: numbered(index), txn_date_time_ph: daysAgo(index / 4) }),
  },
  billers: {
    length: 300,
    open: (page) =>
      openScreen(page, 'LoadStack', {
        screen: 'DisplayAvailableMerchants',
        params: { serviceData: { eServiceType: 'billers' }, showBillerCategories: true },
      }),
    rows: '[data-testid*="-service-"]',
    isAnswer: isFrom('/billers'),
    entriesOf: ({ data }) => data,
    own: (index) => ({ id: 10_000 + index, name: numbered(index), short_name: numbered(index) }),
    search: 'input',
  },
  suppliers: {
    length: 300,
    open: (page) => openScreen(page, 'PaySuppliersHome', {}),
    rows: '[data-testid^="pay-suppliers-home-supplier-item"]',
    isAnswer: isFrom('/get_all_merchants'),
    entriesOf: ({ data }) => data.merchants,
    own: (index) => ({ merchant_name: numbered(index), display_name: numbered(index), is_enabled: true }),
    search: 'input',
  },
  promotions: {
    length: 200,
    open: (page) => openScreen(page, 'AllVouchers', {}),
    rows: '[data-testid*="promo"]',
    isAnswer: asks('getSuggestionBlock'),
    entriesOf: ({ data }) => data.response.promotions,
    isPattern: ({ rules }) => JSON.stringify(rules).includes(RuleType.TOTAL_ORDER_CART),
    own: (index) => ({ id: `many-${index}`, promotion_id: `many-${index}`, name: numbered(index) }),
  },
} satisfies Record<string, LongList>;

/**
 * Returns a handler for requests. It fills the list in the answer with copies of its entries, up to the wanted length.
 */
export const fill = ({ length, isAnswer, entriesOf, isPattern, own }: LongList) => {
  let known: Entry[] | undefined;
  return async (route: Route) => {
    if (!isAnswer(route)) return route.fallback();
    const response = await route.fetch();
    const json = await response.json();
    const entries = entriesOf(json);
    known ??= entries.length ? (isPattern ? entries.filter(isPattern).slice(0, 1) : [...entries]) : undefined;
    const { searchParams } = new URL(route.request().url());
    const limit = Number(searchParams.get('limit') ?? length);
    const start = (Number(searchParams.get('page') ?? 1) - 1) * limit;
    const filled = Array.from({ length: Math.min(limit, length - start) }, (_, place) => ({
      ...known?.[place % known.length],
      ...own(start + place),
    }));
    if (known) entries.splice(0, entries.length, ...filled);
    await route.fulfill({ response, json });
  };
};

/**
 * True if one of the rows shows this text. It runs in the page, because Playwright's own search takes long in a large
 * page.
 */
export const isDrawn = ({ rows, text }: { rows: string; text: string }) =>
  [...document.querySelectorAll(rows)].some((row) => row.textContent?.includes(text));

export const openList = async (setting: Setting, list: LongList) => {
  const phone = await Phone.open(setting);
  await phone.page.route('**/*', fill(list));
  await list.open(phone.page);
  await phone.page.waitForSelector(list.rows);
  await phone.page.waitForLoadState('networkidle');
  return phone;
};

/** Scrolls through a long list and searches it. Returns the length of the app's longest task, in milliseconds. */
export const visitList = async (setting: Setting, list: LongList) => {
  const { length, rows, search } = list;
  const phone = await openList(setting, list);
  const { page } = phone;
  await page.mouse.move(250, 600);
  const recording = await record(page, async () => {
    await page.evaluate(() => performance.mark('scroll'));
    while (!(await page.evaluate(isDrawn, { rows, text: numbered(length - 1) }))) {
      await page.mouse.wheel(0, 600);
      await page.waitForTimeout(60);
    }
    if (!search) return;
    await page.locator(search).last().pressSequentially(numbered(50), { delay: 120 });
    await page.waitForFunction(isDrawn, { rows, text: numbered(50) });
    await page.waitForTimeout(300);
  });
  await phone.close();
  return recording.longestTaskSince('scroll');
};
