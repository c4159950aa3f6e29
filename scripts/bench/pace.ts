import type { Browser, Page } from '@playwright/test';
import { lowerQuartile } from './lowerQuartile';
import { newPage, openingOf, tabs } from './opening';
import { record } from './recording';

/** A cheap phone needs this many milliseconds of work to open an almost empty app that it has opened before. */
const onPhone = 200;

/** Returns a function that slows a page down. At a `rate` of 3, the page takes three times as long. */
const brakeOf = async (page: Page) => {
  const devtools = await page.context().newCDPSession(page);
  return (rate: number) => devtools.send('Emulation.setCPUThrottlingRate', { rate });
};

/** Finds out how many times slower this machine has to be to work like a cheap phone. */
export class Pace {
  /** How many milliseconds the empty app needed in each measurement, without the slowdown. */
  private readonly works: number[] = [];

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

  /** Depends on the latest 15 measurements, because a single measurement can be wrong. */
  get rate() {
    return this.works.length ? Math.max(1, onPhone / lowerQuartile(this.works.slice(-15))) : 3;
  }

  /** Opens an almost empty app several times, and measures each time how much this machine must be slowed down. */
  private async look(times: number) {
    for (let time = 0; time < times; time++) {
      const { yardstick, slow, open, rate } = this;
      await slow(rate);
      const recording = await record(yardstick, open);
      // End the slowdown, because a slowed page keeps the processor busy, even if it does nothing.
      await slow(1);
      this.works.push(recording.workBetween('opened', 'firstScreen')[0]! / rate);
    }
  }

  async slowDown(page: Page) {
    await this.look(3);
    await (await brakeOf(page))(this.rate);
  }
}
