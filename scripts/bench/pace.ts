import type { Browser, Page } from '@playwright/test';
import { median } from './median';
import { newPage, openingOf, tabs } from './opening';
import { record } from './recording';

/**
 * A cheap phone works this many milliseconds to open the empty app again. A loop wouldn't be a good measure, because
 * machines differ in how fast they run code for the first time.
 */
const onPhone = 200;

/** Returns a function that makes a page slower by a factor. */
const brakeOf = async (page: Page) => {
  const devtools = await page.context().newCDPSession(page);
  return (rate: number) => devtools.send('Emulation.setCPUThrottlingRate', { rate });
};

/** Finds out how much this machine must be slowed down to be like that phone. */
export class Pace {
  private readonly rates = [3];

  private constructor(
    private readonly yardstick: Page,
    private readonly slow: (rate: number) => Promise<unknown>,
    private readonly open: () => Promise<void>,
  ) {}

  static async measure(browser: Browser, emptyApp: string) {
    const yardstick = await newPage(browser);
    const open = await openingOf(yardstick, emptyApp, tabs);
    // From the third opening on, the browser uses compiled scripts.
    for (let opening = 0; opening < 3; opening++) await open();
    const pace = new Pace(yardstick, await brakeOf(yardstick), open);
    await pace.look(15);
    return pace;
  }

  get rate() {
    return median(this.rates.slice(-15));
  }

  /** One measurement can be wrong by a tenth, so `rate` is the median of several. */
  private async look(times: number) {
    for (let time = 0; time < times; time++) {
      const { yardstick, slow, open, rate } = this;
      await slow(rate);
      const recording = await record(yardstick, open);
      // A slowed page keeps the processor busy, even if it does nothing.
      await slow(1);
      this.rates.push(Math.max(1, (rate * onPhone) / recording.workBetween('opened', 'firstScreen')[0]!));
    }
  }

  async slowDown(page: Page) {
    await this.look(3);
    await (await brakeOf(page))(this.rate);
  }
}
