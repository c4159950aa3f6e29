import { setTimeout as pause } from 'node:timers/promises';
import type { Page } from '@playwright/test';

const quiet = 250;
/** Some answers are held back on purpose. */
const patience = 2000;

/**
 * An owner looks at a page before the first tap. A flow would tap in the very moment in which the last answers come and
 * move what lies under its finger.
 */
export const lookFirst = (page: Page) => {
  let out = 0;
  let last = 0;
  const count = (change: number) => () => {
    out += change;
    last = Date.now();
  };
  page.on('request', count(1));
  page.on('requestfinished', count(-1));
  page.on('requestfailed', count(-1));

  const open = page.goto.bind(page);
  page.goto = async (...address) => {
    out = 0;
    const answer = await open(...address);
    const start = Date.now();
    last = start;
    while ((out > 0 || Date.now() - last < quiet) && Date.now() - start < patience) await pause(50);
    return answer;
  };
};
