import { spawn } from 'node:child_process';
import { type Browser, chromium, type Page } from '@playwright/test';
import { Sandbox } from '../../e2e/support/sandbox';
import { startSignedIn } from '../../e2e/support/startSignedIn';
import { chromiumArguments, chromiumPath } from '../chromium';

const slowdown = 4;
const runs = 5;

interface Measures {
  /** Milliseconds from opening the page to its first screen with tabs. */
  firstScreen: number;
  /** Compressed kilobytes of script until then. */
  script: number;
  /** Milliseconds from a tap on a tab to its screen. */
  tap: number;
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

/** In the page: the moment at which the tabs have been painted, and what had been loaded by then. */
const watchFirstScreen = () => {
  const seen = new Promise((resolve) => {
    const look = () => {
      if (!document.querySelector('[aria-selected]')) return requestAnimationFrame(look);
      requestAnimationFrame(() => {
        const scripts = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
        const bytes = scripts
          .filter(({ name }) => /\.js(\?|$)/.test(name))
          .reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0);
        resolve({ firstScreen: performance.now(), script: bytes / 1024 });
      });
    };
    look();
  });
  Object.assign(window, { firstScreenSeen: seen });
};

/** In the page: taps the second tab and waits until it has been painted as the chosen one. */
const tapSecondTab = () =>
  new Promise<number>((resolve) => {
    const tab = document.querySelectorAll<HTMLElement>('[aria-selected]')[1];
    const start = performance.now();
    const look = () =>
      tab?.getAttribute('aria-selected') === 'true'
        ? requestAnimationFrame(() => resolve(performance.now() - start))
        : requestAnimationFrame(look);
    tab?.click();
    look();
  });

const measure = async (
  browser: Browser,
  baseURL: string,
  open: (page: Page) => Promise<unknown>,
): Promise<Measures> => {
  const context = await browser.newContext({ baseURL, viewport: { width: 390, height: 844 }, isMobile: true });
  const page = await context.newPage();
  await (await context.newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  // The compiler that runs this file marks functions by a helper which the page lacks.
  await page.addInitScript('globalThis.__name = (value) => value');
  await page.addInitScript(watchFirstScreen);
  await open(page);
  const first = await page.evaluate(
    () => (window as unknown as { firstScreenSeen: Promise<Measures> }).firstScreenSeen,
  );
  await page.waitForLoadState('networkidle');
  const tap = await page.evaluate(tapSecondTab);
  await context.close();
  return { ...first, tap };
};

const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

const run = async () => {
  const [app, floor] = [await serve(), await serve(process.env.STORELINE_FLOOR)];
  const browser = await chromium.launch({ executablePath: chromiumPath(), args: chromiumArguments() });
  const results: Record<'app' | 'floor', Measures[]> = { app: [], floor: [] };
  for (let index = 0; index < runs; index++) {
    results.floor.push(await measure(browser, floor.url, (page) => page.goto('/')));
    results.app.push(await measure(browser, app.url, (page) => startSignedIn(page, new Sandbox(page.request))));
  }
  await browser.close();
  for (const server of [app, floor]) server.stop();

  const of = (which: 'app' | 'floor', name: keyof Measures) => median(results[which].map((result) => result[name]));
  const rows: [label: string, name: keyof Measures, unit: string, limit: number][] = [
    ['First screen', 'firstScreen', 'ms', of('floor', 'firstScreen') * 1.5],
    ['Script until then', 'script', 'KB', 450],
    ['Tap to screen', 'tap', 'ms', 100],
  ];
  const lines = rows.map(([label, name, unit, limit]) => {
    const value = of('app', name);
    const cells = [
      label.padEnd(18),
      ...[of('floor', name), value, limit].map((cell) => `${Math.round(cell)}`.padStart(8)),
    ];
    return { text: `${cells.join('')} ${unit}  ${value <= limit ? '' : 'over the limit'}`, isOver: value > limit };
  });
  const head = `${''.padEnd(18)}${['floor', 'app', 'limit'].map((word) => word.padStart(8)).join('')}`;
  process.stdout.write(
    `\nIn a browser slowed ${slowdown} times:\n\n${[head, ...lines.map(({ text }) => text)].join('\n')}\n\n`,
  );
  process.exit(lines.some(({ isOver }) => isOver) ? 1 : 0);
};

run();
