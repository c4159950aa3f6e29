import { spawn } from 'node:child_process';
import { chromium } from '@playwright/test';
import { chromiumArguments, chromiumPath, ensureChromium } from '../chromium';
import { longAnswers, visitAnswer } from './arrival';
import { visitCart } from './cart';
import { type LongList, longLists, visitList } from './lists';
import { lowerQuartile } from './lowerQuartile';
import { timeMerge } from './merge';
import { tabs } from './opening';
import { Pace } from './pace';
import { rememberPhone } from './phone';
import { visitSearch } from './search';
import { visitShelf } from './shelf';
import { visit } from './visit';
import { visitOnWeakLine } from './weakLine';

const photo = 'src/ui/theme/images/default_banner.png';
const runs = Number(process.env.BENCH_RUNS ?? 7);
/** How many milliseconds the app shows its splash screen. The almost empty app for comparison has no splash screen. */
const splash = 300;

/** Starts a sandbox on a free port. It serves the app that is in `folder`. */
const serve = (folder?: string) =>
  new Promise<{ url: string; stop: () => void }>((resolve) => {
    const server = spawn(process.execPath, ['--import', 'tsx', 'sandbox/server.ts'], {
      stdio: ['ignore', 'ignore', 'inherit', 'ipc'],
      env: { ...process.env, PORT: '0', STORELINE_PHOTO: photo, ...(folder && { STORELINE_WEB: folder }) },
    });
    server.once('message', (message) => resolve({ ...(message as { url: string }), stop: () => server.kill() }));
  });

/** Runs `timeMerge` nine times, because the first runs are slower. */
const mergeTime = () => lowerQuartile(Array.from({ length: 9 }, timeMerge));

const lowerQuartiles = <Name extends string>(visits: readonly Record<Name, number>[]) =>
  Object.fromEntries(
    (Object.keys(visits[0]!) as Name[]).map((name) => [name, lowerQuartile(visits.map((one) => one[name]))]),
  ) as Record<Name, number>;

const visitEach = async <Name extends string>(
  lists: Record<Name, LongList>,
  visitOne: (list: LongList) => Promise<number>,
) => {
  const tasks: [string, number][] = [];
  for (const [name, list] of Object.entries<LongList>(lists)) tasks.push([name, await visitOne(list)]);
  return Object.fromEntries(tasks) as Record<Name, number>;
};

const run = async () => {
  ensureChromium();
  const [app, floor] = [await serve(), await serve(process.env.STORELINE_FLOOR)];
  const browser = await chromium.launch({ executablePath: chromiumPath(), args: chromiumArguments() });
  const anybody = { browser, pace: await Pace.measure(browser, floor.url) };
  const owner = { ...anybody, url: app.url, memory: await rememberPhone(browser, app.url) };
  const apps = {
    floor: { ...anybody, url: floor.url, firstElement: tabs },
    known: { ...owner, firstElement: tabs },
    new: { ...anybody, url: app.url, firstElement: '[data-testid="get-started-log-in-btn"]' },
  };

  // The three entries of `apps` take turns. So if the machine is busy for a while, this slows all of them.
  const visits = { floor: [], known: [], new: [] } as Record<keyof typeof apps, Awaited<ReturnType<typeof visit>>[]>;
  for (let index = 0; index < runs; index++) {
    for (const name of ['floor', 'known', 'new'] as const) visits[name].push(await visit(apps[name]));
  }
  const carts = [];
  for (let index = 0; index < runs; index++) carts.push(await visitCart(owner));
  const rounds = [];
  const arrivals: Record<keyof typeof longAnswers, number>[] = [];
  const onWeakLine: Awaited<ReturnType<typeof visitOnWeakLine>>[] = [];
  for (let index = 0; index < 3; index++) {
    rounds.push({
      ...(await visitEach(longLists, (list) => visitList(owner, list))),
      ...(await visitSearch(owner)),
      shelf: await visitShelf(owner),
    });
    arrivals.push(await visitEach(longAnswers, (list) => visitAnswer(owner, list)));
    onWeakLine.push(await visitOnWeakLine(owner));
  }
  await browser.close();
  for (const server of [app, floor]) server.stop();

  const base = lowerQuartiles(visits.floor);
  const known = lowerQuartiles(visits.known);
  const fresh = lowerQuartiles(visits.new);
  const seen = { ...lowerQuartiles(rounds), ...lowerQuartiles(carts) };
  const arrived = lowerQuartiles(arrivals);
  const again = Math.max(base.again, splash);
  // `floor` is the time that the downloads and answers need in any case. The limit is `aim`, or 4/3 of `floor` if that
  // is more.
  const weakLine = (label: string, way: keyof (typeof onWeakLine)[0], aim: number) => {
    const [floor, value] = (['floor', 'value'] as const).map((kind) =>
      lowerQuartile(onWeakLine.map((one) => one[way][kind])),
    );
    return [`Weak line, ${label}`, floor!, value!, Math.max(aim, (floor! * 4) / 3), 'ms'] as const;
  };
  const lines = [
    ['First opening, new owner', base.firstScreen, fresh.firstScreen, base.firstScreen * 1.2, 'ms'],
    ['First opening, known owner', base.firstScreen, known.firstScreen, base.firstScreen * 1.2, 'ms'],
    ['Repeated, new owner', again, fresh.again, again * 1.2, 'ms'],
    ['Repeated, known owner', again, known.again, again * 1.2, 'ms'],
    // These limits are a second higher, because on a slow line the app waits up to a second for newer settings.
    ['Slow line, new owner', base.slowly, fresh.slowly, base.slowly * 1.2 + 1000, 'ms'],
    ['Slow line, known owner', base.slowly, known.slowly, base.slowly * 1.2 + 1000, 'ms'],
    weakLine('goods at first', 'first', 8000),
    weakLine('first tap on a tab', 'tab', 3000),
    weakLine('goods again', 'again', 1500),
    weakLine('cart to order', 'order', 7000),
    ['Script, new owner', base.script, fresh.script, 360, 'KB'],
    ['Script, known owner', base.script, known.script, 360, 'KB'],
    ['Tap to answer', base.answer, known.answer, 50, 'ms'],
    ['Tap to screen', base.screen, known.screen, 80, 'ms'],
    // While the app draws a list, it must never be busy for so long that a tap would have to wait.
    ...Object.entries(longLists).map(
      ([name, { length }]) =>
        [`Longest task, ${length} ${name}`, 0, seen[name as keyof typeof longLists], 50, 'ms'] as const,
    ),
    ['300 suppliers come in', 0, arrived.suppliers, 80, 'ms'],
    ['500 activities come in', 0, arrived.activities, 80, 'ms'],
    ['500 results come in', 0, arrived.results, 150, 'ms'],
    ['Plus to quantity', 0, seen.shelf, 50, 'ms'],
    ['Tap to carts, 100 lines', 0, seen.carts, 100, 'ms'],
    ['Tap to their lines', 0, seen.lines, 100, 'ms'],
    ['Plus to line, sums, deals', 0, seen.plus, 40, 'ms'],
    ['Letter in the search', 0, seen.later, 100, 'ms'],
    ['Letter during the start', 0, seen.atStart, 100, 'ms'],
    ['Merging 5,000 products', 0, mergeTime(), 50, 'ms'],
  ] as const;

  const row = (label: string, cells: readonly (string | number)[], end = '') =>
    `${label.padEnd(30)}${cells.map((cell) => String(cell).padStart(8)).join('')} ${end}`;
  const text = lines.map(([label, floor, value, limit, unit]) =>
    row(label, [floor, value, limit].map(Math.round), `${unit}${value > limit ? '  over the limit' : ''}`),
  );
  process.stdout.write(
    `\nLower quartiles of ${runs} runs on the phone that pace.ts describes, ${anybody.pace.rate.toFixed(1)} times slower than this machine:\n\n${[row('', ['floor', 'app', 'limit']), ...text].join('\n')}\n\n`,
  );
  process.exit(lines.some(([, , value, limit]) => value > limit) ? 1 : 0);
};

run();
