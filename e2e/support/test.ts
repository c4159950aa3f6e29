import { randomUUID } from 'node:crypto';
import { cpus } from 'node:os';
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

/** What all cores have been idle for since the machine began, in milliseconds. */
const idleTime = () => cpus().reduce((sum, { times }) => sum + times.idle, 0);

/** Flows begin one after the other while the machine is busy: each waits for an idle core, but not for long. */
const waitForRoom = async (info: TestInfo) => {
  const [sample, patience] = [100, 3000];
  const start = Date.now();
  for (let idle = 0; info.parallelIndex > 0 && idle < sample && Date.now() < start + patience; ) {
    const before = idleTime();
    await sleep(sample);
    idle = idleTime() - before;
  }
  // The flow has its whole time left.
  info.setTimeout(info.timeout + Date.now() - start);
};

/** A test with a world of its own, so that tests run side by side and in any order. */
export const test = base.extend<{ sandbox: Sandbox }>({
  page: async ({ page }, use) => {
    lookFirst(page);
    await use(page);
  },
  sandbox: [
    async ({ context }, use, info) => {
      await waitForRoom(info);
      await waitForMidnight(info);
      const sandbox = new Sandbox(context.request);
      await sandbox.reset({ name: randomUUID().slice(0, 8) });
      await use(sandbox);
    },
    { auto: true },
  ],
});
