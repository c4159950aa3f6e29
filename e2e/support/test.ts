import { randomUUID } from 'node:crypto';
import { setTimeout as sleep } from 'node:timers/promises';
import { test as base, type TestInfo } from '@playwright/test';
import { day, hour } from './clocks';
import { lookFirst } from './lookFirst';
import { Sandbox } from './sandbox';

export { expect } from '@playwright/test';

/** Midnight changes dates and fees: in the last three minutes before it, no flow begins. */
const waitForMidnight = async (info: TestInfo) => {
  const left = day - ((Date.now() + 8 * hour) % day);
  if (left > hour / 20) return;
  info.setTimeout(info.timeout + left);
  await sleep(left);
};

/** A test with a world of its own, so that tests run side by side and in any order. */
export const test = base.extend<{ sandbox: Sandbox }>({
  page: async ({ page }, use) => {
    lookFirst(page);
    await use(page);
  },
  sandbox: [
    async ({ context }, use, info) => {
      await waitForMidnight(info);
      const sandbox = new Sandbox(context.request);
      await sandbox.reset({ name: randomUUID().slice(0, 8) });
      await use(sandbox);
    },
    { auto: true },
  ],
});
