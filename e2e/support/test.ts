import { randomUUID } from 'node:crypto';
import { cpus } from 'node:os';
import { setTimeout as sleep } from 'node:timers/promises';
import { test as base, type TestInfo } from '@playwright/test';
import { day, hour } from './clocks';
import { lookFirst } from './lookFirst';
import { Sandbox } from './sandbox';

export { expect } from '@playwright/test';

/** If midnight is less than three minutes away, waits until then, because dates and fees change at midnight. */
const waitForMidnight = async (info: TestInfo) => {
  const left = day - ((Date.now() + 8 * hour) % day);
  if (left > hour / 20) return;
  info.setTimeout(info.timeout + left);
  await sleep(left);
};

/** The idle time of all cores together since the machine started, in milliseconds. */
const idleTime = () => cpus().reduce((sum, { times }) => sum + times.idle, 0);

/** Waits until a core is idle, but for three seconds at most. So flows don't all start at once on a busy machine. */
const waitForRoom = async (info: TestInfo) => {
  const [sample, patience] = [100, 3000];
  const start = Date.now();
  for (let idle = 0; info.parallelIndex > 0 && idle < sample && Date.now() < start + patience; ) {
    const before = idleTime();
    await sleep(sample);
    idle = idleTime() - before;
  }
  // The wait doesn't count towards the flow's time limit.
  info.setTimeout(info.timeout + Date.now() - start);
};

/** A test with its own data in the sandbox. So tests can run side by side and in any order. */
export const test = base.extend<{ sandbox: Sandbox }>({
  page: async ({ page }, use) => {
    lookFirst(page);
    await use(page);
    // The app may still ask for something while the flow ends.
    await page.unrouteAll({ behavior: 'ignoreErrors' });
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
