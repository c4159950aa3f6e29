import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';
import { chromiumArguments, chromiumPath } from './scripts/chromium';

export default defineConfig({
  testDir: 'e2e',
  outputDir: process.env.STORELINE_RESULTS ?? 'test-results',
  globalSetup: './e2e/support/startSandbox.ts',
  fullyParallel: true,
  // A flow mostly waits for the app, so a core can run more than one.
  workers: Number(process.env.FLOW_WORKERS ?? Math.ceil(availableParallelism() * 1.5)),
  // A flow that fails runs once more and records its trace. If it passes then, the report calls it flaky.
  retries: 1,
  forbidOnly: Boolean(process.env.CI),
  // On a busy machine a page takes half a minute to open; elsewhere nobody waits for it.
  timeout: 120_000,
  expect: { timeout: 30_000 },
  reporter: [['list'], ['json', { outputFile: `${process.env.STORELINE_RESULTS ?? 'test-results'}/flows.json` }]],
  use: {
    // What can't succeed ends early, and doesn't use up the time of its flow.
    actionTimeout: 30_000,
    baseURL: process.env.STORELINE_URL,
    browserName: 'chromium',
    launchOptions: { executablePath: chromiumPath(), args: chromiumArguments() },
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    locale: 'en-PH',
    timezoneId: 'Asia/Manila',
    screenshot: 'only-on-failure',
    // A picture of each moment as well would cost a third of the time. The steps show the page without it.
    trace: { mode: 'on-first-retry', screenshots: false },
  },
});
