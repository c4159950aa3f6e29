import { spawn } from 'node:child_process';
import { type Browser, type BrowserContextOptions, chromium, type Page } from '@playwright/test';
import { Sandbox } from '../../e2e/support/sandbox';
import { startSignedIn } from '../../e2e/support/startSignedIn';
import { chromiumArguments, chromiumPath, ensureChromium } from '../chromium';

const slowdown = 4;
const runs = 9;

const tabs = '[aria-selected]';
const loginButton = '[data-testid="get-started-log-in-btn"]';

interface Start {
  /** Milliseconds from opening the page to the first screen that an owner can use. */
  firstScreen: number;
  /** Compressed kilobytes of script until then. */
  script: number;
}

interface Tap {
  /** Milliseconds from a tap on a tab until it is marked as the chosen one. */
  answer: number;
  /** Milliseconds until its screen shows, too. */
  screen: number;
}

/** Serves an app with a sandbox behind it, on a free port. */
const serve = (folder?: string) =>
  new Promise<{ url: string; stop: () => void }>((resolve) => {
    const server = spawn(process.execPath, ['--import', 'tsx', 'sandbox/server.ts'], {
      stdio: ['ignore', 'ignore', 'inherit', 'ipc'],
      env: { ...process.env, PORT: '0', ...(folder && { STORELINE_WEB: folder }) },
    });
    server.once('message', (message) => resolve({ ...(message as { url: string }), stop: () => server.kill() }));
  });

/** In the page: tells when an element has been painted, and what had been loaded by then. */
const watchFor = (element: string) => {
  const look = () => {
    if (!document.querySelector(element)) return requestAnimationFrame(look);
    requestAnimationFrame(() => {
      const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
      const scripts = files.filter(({ name }) => /\.js(\?|$)/.test(name));
      const bytes = scripts.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0);
      const start: Start = { firstScreen: performance.now(), script: bytes / 1024 };
      Object.assign(window, { start });
    });
  };
  look();
};

/** In the page: taps the second tab, and tells of the frames that mark it and draw its screen. */
const tapSecondTab = () => {
  const tab = document.querySelectorAll('[aria-selected]')[1] as HTMLElement;
  const words = document.body.textContent;
  const start = performance.now();
  let answer = 0;
  const look = () => {
    const now = performance.now() - start;
    if (tab.getAttribute('aria-selected') === 'true') answer ||= now;
    if (!answer || document.body.textContent === words) return requestAnimationFrame(look);
    const tap: Tap = { answer, screen: now };
    Object.assign(window, { tap });
  };
  requestAnimationFrame(look);
  tab.click();
};

/** What the page tells under a name, or a failure when it doesn't. */
const told = async <T>(page: Page, name: 'start' | 'tap') => {
  const read = (key: string) => (window as unknown as Record<string, T | undefined>)[key];
  return (await page.waitForFunction(read, name, { polling: 100 })).jsonValue() as Promise<T>;
};

/** What a phone holds on which an owner has used the app before. */
interface Memory {
  storageState: BrowserContextOptions['storageState'];
  session: Record<string, string>;
}

const rememberPhone = async (browser: Browser, baseURL: string): Promise<Memory> => {
  const context = await browser.newContext({ baseURL });
  const page = await context.newPage();
  await startSignedIn(page, new Sandbox(page.request));
  await page.waitForSelector(tabs);
  await page.waitForLoadState('networkidle');
  const session = await page.evaluate(() => ({ ...sessionStorage }));
  const storageState = await context.storageState();
  await context.close();
  return { storageState, session };
};

/** Opens an app as if its scripts had never been loaded, and measures on its first screen what `measure` tells. */
const open = async <T>(
  browser: Browser,
  baseURL: string,
  firstElement: string,
  memory?: Memory,
  measure?: (page: Page) => Promise<T>,
) => {
  const phone = { baseURL, viewport: { width: 390, height: 844 }, isMobile: true };
  const context = await browser.newContext({ ...phone, storageState: memory?.storageState });
  const page = await context.newPage();
  await (await context.newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  // The compiler that runs this file marks functions by a helper which the page lacks.
  await page.addInitScript('globalThis.__name = (value) => value');
  await page.addInitScript((session) => Object.assign(sessionStorage, session), memory?.session ?? {});
  await page.addInitScript(watchFor, firstElement);
  await page.goto('/');
  const start = await told<Start>(page, 'start');
  await page.waitForLoadState('networkidle');
  const more = await measure?.(page);
  await context.close();
  return { ...start, ...more } as Start & T;
};

const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]!;

const medians = <T extends object>(results: T[]) =>
  Object.fromEntries(
    Object.keys(results[0]!).map((name) => [name, median(results.map((result) => result[name as keyof T] as number))]),
  ) as { [K in keyof T]: number };

const run = async () => {
  ensureChromium();
  const [app, floor] = [await serve(), await serve(process.env.STORELINE_FLOOR)];
  const browser = await chromium.launch({ executablePath: chromiumPath(), args: chromiumArguments() });
  const memory = await rememberPhone(browser, app.url);
  const tap = async (page: Page) => {
    await page.evaluate(tapSecondTab);
    return told<Tap>(page, 'tap');
  };

  // In turns, so that whatever else the machine does slows all of them alike.
  const results = { floor: [] as (Start & Tap)[], signedIn: [] as (Start & Tap)[], signedOut: [] as Start[] };
  for (let index = 0; index < runs; index++) {
    results.floor.push(await open(browser, floor.url, tabs, undefined, tap));
    results.signedIn.push(await open(browser, app.url, tabs, memory, tap));
    results.signedOut.push(await open(browser, app.url, loginButton));
  }
  await browser.close();
  for (const server of [app, floor]) server.stop();

  const base = medians(results.floor);
  const signedIn = medians(results.signedIn);
  const signedOut = medians(results.signedOut);
  const lines = [
    ['First screen, new owner', base.firstScreen, signedOut.firstScreen, base.firstScreen * 1.5, 'ms'],
    ['First screen, known owner', base.firstScreen, signedIn.firstScreen, base.firstScreen * 1.5, 'ms'],
    ['Script, new owner', base.script, signedOut.script, 450, 'KB'],
    ['Script, known owner', base.script, signedIn.script, 450, 'KB'],
    // Where the machine is too busy for the empty app, more can't be asked of this one.
    ['Tap to answer', base.answer, signedIn.answer, Math.max(100, base.answer), 'ms'],
    ['Tap to screen', base.screen, signedIn.screen, Math.max(100, base.screen * 1.5), 'ms'],
  ] as const;

  const row = (label: string, cells: readonly (string | number)[], end = '') =>
    `${label.padEnd(28)}${cells.map((cell) => String(cell).padStart(8)).join('')} ${end}`;
  const text = lines.map(([label, floor, value, limit, unit]) =>
    row(label, [floor, value, limit].map(Math.round), `${unit}${value > limit ? '  over the limit' : ''}`),
  );
  process.stdout.write(
    `\nMedians of ${runs} runs in a browser slowed ${slowdown} times:\n\n${[row('', ['floor', 'app', 'limit']), ...text].join('\n')}\n\n`,
  );
  process.exit(lines.some(([, , value, limit]) => value > limit) ? 1 : 0);
};

run();
