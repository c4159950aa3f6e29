import { spawn } from 'node:child_process';
import { setTimeout as pause } from 'node:timers/promises';
import { type BrowserContext, chromium, type Page } from '@playwright/test';
import { everyScreen, openFirst } from '../../e2e/support/everyScreen';
import { fillCart } from '../../e2e/support/fillCart';
import { comeToRest, lookFirst } from '../../e2e/support/lookFirst';
import { Sandbox } from '../../e2e/support/sandbox';
import { startSignedIn } from '../../e2e/support/startSignedIn';
import { chromiumArguments, chromiumPath, ensureChromium } from '../chromium';
import { watchMoves } from './inPage';
import { ways } from './ways';

/** Each answer of the services comes this many milliseconds late. */
const lateness = 1000;
/**
 * Code arrives at this many bytes per millisecond, as on a weak connection. So a small file can arrive before a large
 * one that was requested earlier.
 */
const paceOfCode = 50;
/** If a button moves by this many points or fewer, a finger that is on its way still hits it. */
const limit = 8;
const atOnce = 3;

const press = (page: Page, what: string) => {
  const [name = '', words] = what.split('=');
  const part = page
    .getByTestId(name)
    .or(page.getByText(name, { exact: true }))
    .filter({ visible: true })
    .last();
  return words ? part.fill(words) : part.tap();
};

const run = async () => {
  ensureChromium();
  const server = spawn(process.execPath, ['--import', 'tsx', 'sandbox/server.ts'], {
    stdio: ['ignore', 'ignore', 'inherit', 'ipc'],
    env: { ...process.env, PORT: '0' },
  });
  const { url } = await new Promise<{ url: string }>((resolve) =>
    server.once('message', (message) => resolve(message as { url: string })),
  );
  const browser = await chromium.launch({ executablePath: chromiumPath(), args: chromiumArguments() });

  const openPhone = () =>
    browser.newContext({
      baseURL: url,
      viewport: { width: 390, height: 844 },
      isMobile: true,
      hasTouch: true,
      timezoneId: 'Asia/Manila',
    });

  /**
   * Opens a screen while answers and code come late. Returns how far each button or field has moved, the largest move
   * first.
   */
  const measure = async (name: string, context: BrowserContext) => {
    // Opening a page can take long here, because its code is delayed and the machine may be busy.
    context.setDefaultNavigationTimeout(120_000);
    const page = await context.newPage();
    lookFirst(page);
    const sandbox = new Sandbox(context.request);
    await sandbox.reset({ name: `steady-${name}` });
    await startSignedIn(page, sandbox, undefined, { IS_BILLS_TERMS_ACCEPTED: 'true' });
    const [first = name, ...presses] = ways[name] ?? [];
    const steps = [() => openFirst(page, first), ...presses.map((one) => () => press(page, one))];
    const last = steps.pop()!;
    const goThere = async () => {
      await fillCart(page, sandbox, { '1101000': 60, '1101001': 2 });
      for (const step of steps) await step();
    };
    // Open the screen once before the measurement, because the app then stores how much space the parts of the screen
    // need.
    await goThere();
    await last();
    await comeToRest(page);
    await page.waitForTimeout(lateness);

    await goThere();
    // Delay the promotions longer than all other answers, so that prices change while the owner is looking at them.
    await sandbox.trouble('getSuggestionBlock', 'slow', { times: 1000, wait: 4 * lateness });
    await sandbox.trouble('*', 'slow', { times: 1000, wait: lateness });
    await context.route('**/*.js', async (route) => {
      const response = await route.fetch();
      await pause((await response.body()).length / paceOfCode);
      await route.fulfill({ response });
    });
    // The compiler adds calls of a function `__name` to `watchMoves`. The page has no such function, so this script
    // adds one.
    const watch = `globalThis.__name = (value) => value; (${watchMoves})()`;
    await page.addInitScript(watch);
    if (presses.length) await page.evaluate(watch);
    await last();
    await comeToRest(page, { isPatient: true });
    await page.waitForTimeout(lateness);
    const home = page.locator('[data-testid="bottom-nav-bar-home"][aria-selected="true"]');
    if (name !== 'ProductHome' && (await home.isVisible())) throw new Error('it shows the home in its place');
    const moves = await page.evaluate(() => (window as unknown as { moves: Record<string, number> }).moves);
    return Object.entries(moves).sort(([, a], [, b]) => b - a);
  };

  const waiting =
    process.argv.length > 2 ? process.argv.slice(2) : [...new Set([...everyScreen, ...Object.keys(ways)])];
  const counts = { steady: 0, moving: 0 };
  const unmeasured: string[] = [];
  const work = async () => {
    for (let name = waiting.shift(); name; name = waiting.shift()) {
      const phone = await openPhone();
      const moves = await measure(name, phone).catch((error: Error) => {
        process.stdout.write(`${name}: ${error.message}\n`);
        unmeasured.push(name);
      });
      // Close this phone now, because it would slow down the measurements of other screens.
      await phone.unrouteAll({ behavior: 'ignoreErrors' });
      await phone.close();
      if (!moves) continue;
      const far = moves.filter(([, points]) => points > limit);
      counts[far.length ? 'moving' : 'steady']++;
      process.stdout.write(
        `${name}: ${moves.length ? `${moves.length} seen, ${far.length} moved` : 'nothing to press'}\n`,
      );
      for (const [what, points] of far.slice(0, 4)) process.stdout.write(`    ${Math.round(points)} points: ${what}\n`);
    }
  };
  await Promise.all(Array.from({ length: atOnce }, work));
  await browser.close();
  server.kill();
  process.stdout.write(`\n${counts.moving} of ${counts.moving + counts.steady} screens move under the finger.\n`);
  if (unmeasured.length) process.stdout.write(`Not measured: ${unmeasured.join(', ')}\n`);
  process.exit(counts.moving ? 1 : 0);
};

run();
