import type { Browser, Page } from '@playwright/test';
import { median } from './median';
import { newPage, openingOf, tabs } from './opening';
import { record } from './recording';

/**
 * For so many milliseconds a cheap phone works to open the empty app again. Machines differ in how fast they run code
 * for the first time, as any opening does: the pace of a loop tells little of that.
 */
const onPhone = 200;

/** Gives what makes a page so many times slower. */
const brakeOf = async (page: Page) => {
  const devtools = await page.context().newCDPSession(page);
  return (rate: number) => devtools.send('Emulation.setCPUThrottlingRate', { rate });
};

/** How far this machine has to be slowed to be that phone. */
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
    // From the third opening on a browser keeps the scripts in the form that it runs.
    for (let opening = 0; opening < 3; opening++) await open();
    const pace = new Pace(yardstick, await brakeOf(yardstick), open);
    await pace.look(15);
    return pace;
  }

  get rate() {
    return median(this.rates.slice(-15));
  }

  /** One look is a tenth off, up or down. */
  private async look(times: number) {
    for (let time = 0; time < times; time++) {
      const { yardstick, slow, open, rate } = this;
      await slow(rate);
      const recording = await record(yardstick, open);
      // Also a page at rest keeps the processor busy while it is slowed.
      await slow(1);
      this.rates.push(Math.max(1, (rate * onPhone) / recording.workBetween('opened', 'firstScreen')[0]!));
    }
  }

  async slowDown(page: Page) {
    await this.look(3);
    await (await brakeOf(page))(this.rate);
  }
}
