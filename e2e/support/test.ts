import { randomUUID } from 'node:crypto';
import { test as base } from '@playwright/test';
import { lookFirst } from './lookFirst';
import { Sandbox } from './sandbox';

export { expect } from '@playwright/test';

/** A test with a world of its own, so that tests run side by side and in any order. */
export const test = base.extend<{ sandbox: Sandbox }>({
  page: async ({ page }, use) => {
    lookFirst(page);
    await use(page);
  },
  sandbox: [
    async ({ context }, use) => {
      const sandbox = new Sandbox(context.request);
      await sandbox.reset({ name: randomUUID().slice(0, 8) });
      await use(sandbox);
    },
    { auto: true },
  ],
});
