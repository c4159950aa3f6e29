import { spawn } from 'node:child_process';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { openScreen } from '../../e2e/support/openScreen';
import { Sandbox } from '../../e2e/support/sandbox';
import { startSignedIn } from '../../e2e/support/startSignedIn';
import { chromiumArguments, chromiumPath, ensureChromium } from '../chromium';
import { watchMoves } from './inPage';

/** In milliseconds. */
const lateness = 1000;
/** In points: less, and a finger still hits what it was meant for. */
const limit = 8;
const atOnce = 3;

/** What screens need to know to show something; the others open by their name alone. */
const parameters: Readonly<Record<string, object>> = {
  ProductShelfUI: { merchantId: '1' },
  Search: { searchText: 'Gatasa' },
  LinkBankAccount: { fromTopUpOptions: true },
  LedraOnboarding: { ledraOnBoardingSource: 'BORROW' },
};

const screensOfFeatures = () =>
  readdirSync('src')
    // Its screens belong to owners who haven't signed in.
    .filter((folder) => folder !== 'auth')
    .map((folder) => `src/${folder}/feature.ts`)
    .filter(existsSync)
    .flatMap((file) =>
      [...readFileSync(file, 'utf8').matchAll(/^ {4}([A-Z]\w+): \(\) => import\(/gm)].map(([, name]) => name!),
    );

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
  const screens = process.argv.length > 2 ? process.argv.slice(2) : screensOfFeatures();
  const unsteady: string[] = [];
  const unopened: string[] = [];

  const measure = async (screen: string) => {
    const context = await browser.newContext({
      baseURL: url,
      viewport: { width: 390, height: 844 },
      isMobile: true,
      hasTouch: true,
      timezoneId: 'Asia/Manila',
    });
    const page = await context.newPage();
    const sandbox = new Sandbox(context.request);
    await sandbox.reset({ name: `steady ${screen}` });
    await startSignedIn(page, sandbox);
    const open = () => openScreen(page, screen, parameters[screen] ?? {});
    // What an owner has opened before knows how much room it takes.
    await open();
    await page.waitForLoadState('networkidle');
    await page.waitForTimeout(3 * lateness);
    await sandbox.trouble('*', 'slow', { times: 1000, wait: lateness });
    // The compiler that runs this file marks functions by a helper which the page lacks.
    await page.addInitScript('globalThis.__name = (value) => value');
    await page.addInitScript(watchMoves);
    await open();
    const hasOpened = await page
      .waitForFunction(() => Object.keys((window as unknown as { moves: object }).moves).length > 0)
      .catch(() => false);
    if (!hasOpened) process.stdout.write(`${screen} has nothing to press.\n`);
    // Some questions follow from the answer to another.
    await page.waitForTimeout(12 * lateness);
    const home = page.locator('[data-testid="bottom-nav-bar-home"][aria-selected="true"]');
    if (screen !== 'ProductHome' && (await home.isVisible())) {
      unopened.push(screen);
      process.stdout.write(`${screen} can't be opened by its name: the home shows in its place.\n`);
      return context.close();
    }
    const moves = await page.evaluate(() => (window as unknown as { moves: Record<string, number> }).moves);
    const far = Object.entries(moves).filter(([, points]) => points > limit);
    if (far.length) unsteady.push(screen);
    process.stdout.write(`${screen}: ${Object.keys(moves).length} seen\n`);
    for (const [name, points] of far.slice(0, 4)) process.stdout.write(`    ${Math.round(points)} points: ${name}\n`);
    await context.close();
  };
  const waiting = [...screens];
  const work = async () => {
    for (let screen = waiting.shift(); screen; screen = waiting.shift()) await measure(screen);
  };
  await Promise.all(Array.from({ length: atOnce }, work));
  await browser.close();
  server.kill();
  const measured = screens.length - unopened.length;
  process.stdout.write(`\n${unsteady.length} of ${measured} screens move under the finger.\n`);
  if (unopened.length) process.stdout.write(`Not measured: ${unopened.join(', ')}\n`);
  process.exit(unsteady.length ? 1 : 0);
};

run();
