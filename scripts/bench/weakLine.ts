import type { Page } from '@playwright/test';
import { fillCart } from '../../e2e/support/fillCart';
import { Sandbox } from '../../e2e/support/sandbox';
import { startSignedIn } from '../../e2e/support/startSignedIn';
import { newPage } from './opening';
import type { Setting } from './phone';

/** A weak mobile connection: 480 kbit/s, and 0.4 seconds before each answer. */
const weakLine = { offline: false, latency: 400, downloadThroughput: 60_000, uploadThroughput: 18_750 };

const goods = '[data-testid^="home-product-"]';

/** The buttons that lead from the cart to the placed order. */
const presses = [
  'edit-cart-1',
  'cart-checkout-btn',
  'confirm-order-btn',
  'delivery-date-3',
  'confirm-delivery-date-btn',
  'payment-option-3',
  'payment-details-pay-btn',
  'enter-amount-5',
  'enter-amount-0',
  'enter-amount-0',
  'enter-amount-proceed-btn',
  'order-payment-confirm-btn',
];

/** Waits until an element can be seen. Playwright's own `waitFor` can notice it half a second late. */
const see = (page: Page, selector: string) =>
  page.waitForFunction((wanted) => document.querySelector(wanted)?.checkVisibility(), selector);

/** Taps a button as soon as nothing covers it. Playwright's own tap can be half a second late. */
const press = async (page: Page, selector: string) => {
  const isFelt = (element: Element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(left + width / 2, top + height / 2));
  };
  const button = page.locator(selector).filter({ visible: true }).last();
  while (!(await button.evaluate(isFelt))) await page.waitForTimeout(20);
  await button.tap({ force: true });
};

const placeOrder = async (page: Page) => {
  await press(page, '[aria-label^="Cart ko, "]');
  for (const button of presses) await press(page, `[data-testid="${button}"]`);
  await see(page, '[data-testid="order-success-track-btn"]');
};

interface Way {
  go: () => Promise<unknown>;
  /** Matches the names of the scripts that `go` needs. Scripts that the browser already has don't count. */
  scripts: RegExp;
  /** The number of requests that run one after the other, because each needs the answer to the previous one. */
  turns: number;
}

/**
 * Measures how many milliseconds `go` takes, and returns them as `value`. The returned `floor` is the time that the
 * downloads and answers need in any case.
 */
const time = async (page: Page, { go, scripts, turns }: Way) => {
  await page.evaluate(() => performance.clearResourceTimings());
  const start = Date.now();
  await go();
  const value = Date.now() - start;
  const bytes = await page.evaluate((pattern) => {
    const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    const needed = files.filter(({ name, transferSize }) => transferSize && new RegExp(pattern).test(name));
    return needed.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0);
  }, scripts.source);
  return { floor: (bytes / weakLine.downloadThroughput) * 1000 + turns * weakLine.latency, value };
};

/** Opens the app for a signed-in owner, on a phone that has never loaded it. */
const openFirst = async ({ browser, url }: Pick<Setting, 'browser' | 'url'>) => {
  const look = { baseURL: url, viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true };
  const page = await newPage(browser, look);
  // Let the browser keep the sizes of 1000 loaded files, because the default of 250 can be too few.
  await page.addInitScript(() => performance.setResourceTimingBufferSize(1000));
  const sandbox = new Sandbox(page.request);
  await sandbox.reset({ name: `weak-line-${Date.now()}` });
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Network.enable');
  await devtools.send('Network.emulateNetworkConditions', weakLine);
  const first = await time(page, {
    go: () => Promise.all([startSignedIn(page, sandbox), see(page, goods)]),
    scripts: /web\/(__|start\d|index|ProductHome)/,
    turns: 4,
  });
  return { page, sandbox, first };
};

/**
 * Measures four things: the first visit, a tap on a tab right after the first goods appear, the second visit, and the
 * steps from the cart to a placed order.
 */
export const visitOnWeakLine = async (setting: Pick<Setting, 'browser' | 'url'>) => {
  const hasty = await openFirst(setting);
  const tab = await time(hasty.page, {
    go: async () => {
      await hasty.page.getByTestId('bottom-nav-bar-products').tap();
      await see(hasty.page, '[data-testid="-search-bar"]');
    },
    scripts: /sharedBySeveral|BuyLandingPage/,
    turns: 1,
  });
  await hasty.page.context().close();

  const { page, sandbox, first } = await openFirst(setting);
  await fillCart(page, sandbox, { '1101000': 60 });
  await page.waitForLoadState('networkidle');
  const again = await time(page, {
    go: async () => {
      await page.reload({ waitUntil: 'commit' });
      await see(page, goods);
    },
    scripts: /^$/,
    turns: 1,
  });
  // The home screen downloads the scripts of other screens in advance. The script `OrderConfirm` comes last, so wait
  // for it.
  const isReady = () => performance.getEntriesByType('resource').some(({ name }) => name.includes('/OrderConfirm'));
  await page.waitForFunction(isReady, undefined, { timeout: 60_000 });
  await page.waitForTimeout(5000);
  const order = await time(page, { go: () => placeOrder(page), scripts: /Order|Payment/, turns: 4 });
  await page.context().close();
  return { first, tab, again, order };
};
