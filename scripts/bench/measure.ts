import { spawn } from 'node:child_process';
import { chromium } from '@playwright/test';
import { chromiumArguments, chromiumPath, ensureChromium } from '../chromium';
import { visitBillers } from './billers';
import { type Cart, visitCart } from './cart';
import { visitHistory } from './history';
import { timeMerge } from './merge';
import { rememberPhone, slowdown, tabs, type Visit, visit } from './phone';
import { type Shelf, visitShelf } from './shelf';

const runs = Number(process.env.BENCH_RUNS ?? 7);
/** For so many milliseconds an opening shows the splash. The empty app has none: on a fast machine it's there sooner. */
const splash = 300;

/** Serves an app with a sandbox behind it, on a free port. */
const serve = (folder?: string) =>
  new Promise<{ url: string; stop: () => void }>((resolve) => {
    const server = spawn(process.execPath, ['--import', 'tsx', 'sandbox/server.ts'], {
      stdio: ['ignore', 'ignore', 'inherit', 'ipc'],
      env: { ...process.env, PORT: '0', ...(folder && { STORELINE_WEB: folder }) },
    });
    server.once('message', (message) => resolve({ ...(message as { url: string }), stop: () => server.kill() }));
  });

const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]!;

/** The first runs are those of a program that is not warm yet. */
const mergeTime = () => median(Array.from({ length: 9 }, timeMerge));

const medians = (visits: Visit[]) =>
  Object.fromEntries(
    Object.keys(visits[0]!).map((name) => [name, median(visits.map((one) => one[name as keyof Visit]))]),
  ) as unknown as Visit;

const run = async () => {
  ensureChromium();
  const [app, floor] = [await serve(), await serve(process.env.STORELINE_FLOOR)];
  const browser = await chromium.launch({ executablePath: chromiumPath(), args: chromiumArguments() });
  const memory = await rememberPhone(browser, app.url);
  const apps = {
    floor: { url: floor.url, firstElement: tabs },
    known: { url: app.url, firstElement: tabs, memory },
    new: { url: app.url, firstElement: '[data-testid="get-started-log-in-btn"]' },
  };

  // In turns, so that whatever else the machine does slows all of them alike.
  const visits = { floor: [] as Visit[], known: [] as Visit[], new: [] as Visit[] };
  for (let index = 0; index < runs; index++) {
    for (const name of ['floor', 'known', 'new'] as const) visits[name].push(await visit(browser, apps[name]));
  }
  const shelves: Shelf[] = [];
  const billers: number[] = [];
  const histories: number[] = [];
  const carts: Cart[] = [];
  for (let index = 0; index < 3; index++) {
    shelves.push(await visitShelf(browser, app.url, memory));
    billers.push(await visitBillers(browser, app.url));
    histories.push(await visitHistory(browser, app.url, memory));
    carts.push(await visitCart(browser, app.url, memory));
  }
  await browser.close();
  for (const server of [app, floor]) server.stop();

  const base = medians(visits.floor);
  const known = medians(visits.known);
  const fresh = medians(visits.new);
  const again = Math.max(base.again, splash);
  const lines = [
    ['First opening, new owner', base.firstScreen, fresh.firstScreen, base.firstScreen * 1.4, 'ms'],
    ['First opening, known owner', base.firstScreen, known.firstScreen, base.firstScreen * 1.4, 'ms'],
    ['Repeated, new owner', again, fresh.again, again * 1.4, 'ms'],
    ['Repeated, known owner', again, known.again, again * 1.4, 'ms'],
    // There the app may wait a second for newer settings.
    ['Slow line, new owner', base.slowly, fresh.slowly, base.slowly * 1.4 + 1000, 'ms'],
    ['Slow line, known owner', base.slowly, known.slowly, base.slowly * 1.4 + 1000, 'ms'],
    ['Script, new owner', base.script, fresh.script, 400, 'KB'],
    ['Script, known owner', base.script, known.script, 400, 'KB'],
    // Where the machine is too busy for the empty app, more can't be asked of this one.
    ['Tap to answer', base.answer, known.answer, Math.max(100, base.answer), 'ms'],
    ['Tap to screen', base.screen, known.screen, Math.max(100, base.screen * 1.4), 'ms'],
    // No answer of the list may keep a tap waiting.
    ['Longest task, 500 products', 0, median(shelves.map(({ scroll }) => scroll)), 50, 'ms'],
    ['Longest task, 300 billers', 0, median(billers), 50, 'ms'],
    ['Longest task, 500 entries', 0, median(histories), 50, 'ms'],
    ['Plus to quantity', 0, median(shelves.map(({ plus }) => plus)), 50, 'ms'],
    ['Tap to carts, 100 lines', 0, median(carts.map((cart) => cart.carts)), 150, 'ms'],
    ['Tap to their lines', 0, median(carts.map((cart) => cart.lines)), 150, 'ms'],
    ['Plus to line and sums', 0, median(carts.map((cart) => cart.plus)), 50, 'ms'],
    ['Merging 5,000 products', 0, mergeTime(), 50, 'ms'],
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
