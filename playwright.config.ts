import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';
import { chromiumArguments, chromiumPath } from './scripts/chromium';

/** Optimizing the app's code takes a sixth of a flow's time, and the pages of a flow close before it pays off. */
const withoutOptimizer = '--js-flags=--no-turbofan,--no-maglev';

export default defineConfig({
  testDir: 'e2e',
  outputDir: process.env.STORELINE_RESULTS ?? 'test-results',
  globalSetup: './e2e/support/startSandbox.ts',
  fullyParallel: true,
  // A flow is a test in the browser. It keeps a core busy, so with more flows at once, all would take longer.
  workers: Number(process.env.FLOW_WORKERS ?? availableParallelism()),
  // A flow that fails runs once more and records its trace. If it passes then, the report calls it flaky.
  retries: 1,
  forbidOnly: Boolean(process.env.CI),
  // This limit only ends a flow that hangs. The other limits are long, because a page can take half a minute to open on a
  // busy machine.
  timeout: 300_000,
  expect: { timeout: 30_000 },
  reporter: [['list'], ['json', { outputFile: `${process.env.STORELINE_RESULTS ?? 'test-results'}/flows.json` }]],
  use: {
    // A tap or another action that can't succeed fails after this time, before the time limit of the whole flow.
    actionTimeout: 30_000,
    baseURL: process.env.STORELINE_URL,
    browserName: 'chromium',
    launchOptions: { executablePath: chromiumPath(), args: [...chromiumArguments(), withoutOptimizer] },
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    locale: 'en-PH',
    timezoneId: 'Asia/Manila',
    screenshot: 'only-on-failure',
    // The trace shows the page at each step even without screenshots, which would take a third of a flow's time.
    trace: { mode: 'on-first-retry', screenshots: false },
  },
});
