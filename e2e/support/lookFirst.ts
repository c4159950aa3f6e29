import { setTimeout as pause } from 'node:timers/promises';
import { expect, type Locator, type Page, type Request } from '@playwright/test';

const quiet = 250;

interface Traffic {
  out: Set<Request>;
  last: number;
}
const trafficOf = new WeakMap<Page, Traffic>();

const heldBack = async (page: Page) => {
  const answer = await page.request.get('/sandbox/trouble');
  return ((await answer.json()) as { heldBack: number }).heldBack;
};

/**
 * Waits until the app is idle and has all its answers. With `isPatient`, it also waits for answers that the test delays
 * on purpose.
 */
export const comeToRest = async (page: Page, { isPatient = false } = {}) => {
  const traffic = trafficOf.get(page)!;
  await expect(async () => {
    const { last, out } = traffic;
    await pause(Math.max(0, last + quiet - Date.now()));
    await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve, { timeout: 1000 })));
    if (out.size > 0 && (isPatient || out.size > (await heldBack(page)))) {
      throw new Error(`No answer yet: ${[...out].map((request) => request.postData() ?? request.url()).join('\n')}`);
    }
    expect(traffic.last, 'when the last request or answer came').toBe(last);
  }).toPass({ intervals: [50], timeout: 60_000 });
};

/** Waits until the page is drawn and no sheet rises or sinks any more. A tap on a rising sheet hits the row below. */
const painted = (page: Page) =>
  page
    .evaluate(
      () =>
        new Promise<void>((resolve) => {
          const isAtRest = (panel: Element) => new DOMMatrix(getComputedStyle(panel).transform).m42 === 0;
          const look = () => {
            const panels = document.querySelectorAll('[data-testid="bottom-sheet-backdrop"] + *');
            if ([...panels].every(isAtRest)) setTimeout(resolve);
            else requestAnimationFrame(look);
          };
          requestAnimationFrame(look);
        }),
    )
    .catch(() => {});

/**
 * Waits before each tap until the page shows what the last tap did, because the app ignores a tap that comes earlier.
 */
const waitBeforeEachTap = (locators: Pick<Locator, 'tap' | 'page'> & { sees?: true }) => {
  if (locators.sees) return;
  locators.sees = true;
  const { tap } = locators;
  locators.tap = async function (this: Locator, ...options) {
    // If a test has stopped the page's clock, the page draws nothing. So the wait ends after a second.
    await Promise.race([painted(this.page()), pause(1000)]);
    return tap.apply(this, options);
  };
};

/**
 * Makes each test wait for the page before its first tap, as an owner does. Otherwise late answers could move a button
 * away from the tap.
 */
export const lookFirst = (page: Page) => {
  const traffic: Traffic = { out: new Set(), last: 0 };
  trafficOf.set(page, traffic);
  waitBeforeEachTap(Object.getPrototypeOf(page.locator('html')));
  const end = (request: Request) => {
    traffic.out.delete(request);
    traffic.last = Date.now();
  };
  page.on('request', (request) => {
    // A new page loads, so the requests of the last page don't count any more.
    if (request.isNavigationRequest() && request.frame() === page.mainFrame()) traffic.out.clear();
    traffic.out.add(request);
    traffic.last = Date.now();
  });
  page.on('requestfinished', end);
  page.on('requestfailed', end);

  const open = page.goto.bind(page);
  page.goto = async (...address) => {
    const answer = await open(...address);
    await comeToRest(page);
    return answer;
  };
};
