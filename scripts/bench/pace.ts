import type { Browser, Page } from '@playwright/test';
import { median } from './median';
import { newPage, openingOf, tabs } from './opening';
import { record } from './recording';

/**
 * The bench compares Storeline with an almost empty app. A cheap phone needs this many milliseconds of work to open
 * that empty app again.
 */
const onPhone = 200;

/** Returns a function that slows a page down. At a `rate` of 3, the page takes three times as long. */
const brakeOf = async (page: Page) => {
  const devtools = await page.context().newCDPSession(page);
  return (rate: number) => devtools.send('Emulation.setCPUThrottlingRate', { rate });
};

/** Finds out how many times slower this machine has to be to work like a cheap phone. */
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
    // A browser keeps the compiled scripts only from the third opening on, so open the app three times first.
    for (let opening = 0; opening < 3; opening++) await open();
    const pace = new Pace(yardstick, await brakeOf(yardstick), open);
    await pace.look(15);
    return pace;
  }

  get rate() {
    return median(this.rates.slice(-15));
  }

  /**
   * Opens the empty app several times and measures each opening. One measurement can be wrong by 10%, so `rate` is the
   * median of the latest 15.
   */
  private async look(times: number) {
    for (let time = 0; time < times; time++) {
      const { yardstick, slow, open, rate } = this;
      await slow(rate);
      const recording = await record(yardstick, open);
      // End the slowdown, because a slowed page keeps the processor busy, even if it does nothing.
      await slow(1);
      this.rates.push(Math.max(1, (rate * onPhone) / recording.workBetween('opened', 'firstScreen')[0]!));
    }
  }

  async slowDown(page: Page) {
    await this.look(3);
    await (await brakeOf(page))(this.rate);
  }
}
