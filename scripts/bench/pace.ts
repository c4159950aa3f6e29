import type { Page } from '@playwright/test';
import { median } from './median';
import { record } from './recording';

/** Milliseconds that a cheap phone needs for the work below: whatever the machine, the bench measures this phone. */
const onPhone = 120;

/** A fixed piece of what apps do: it makes records, sorts them, and draws some. */
const work = () => {
  performance.mark('work');
  const records = Array.from({ length: 20_000 }, (_, index) => ({
    id: String((index * 7919) % 20_011),
    size: index % 9,
  }));
  records.sort((one, other) => (one.id < other.id ? -1 : 1));
  const list = document.createElement('div');
  for (const { id, size } of records.slice(0, 1500)) {
    const row = document.createElement('p');
    row.style.cssText = `display:flex;padding:${size}px`;
    row.append(id, document.createElement('b'));
    list.append(row);
  }
  document.body.append(list);
  list.getBoundingClientRect();
  list.remove();
  performance.mark('done');
};

const timeWork = async (page: Page, rounds: number) => {
  const recording = await record(page, async () => {
    for (let round = 0; round < rounds; round++) await page.evaluate(work);
  });
  return median(recording.workBetween('work', 'done'));
};

/** One look at the machine's pace is a tenth off, up or down. */
const rates: number[] = [];

/** Makes a page as slow as on the phone, and corrects that by what it then needs for the work. */
export const slowDown = async (page: Page) => {
  const devtools = await page.context().newCDPSession(page);
  let rate = 1;
  for (const rounds of [15, 7]) {
    rate = Math.max(1, (rate * onPhone) / (await timeWork(page, rounds)));
    await devtools.send('Emulation.setCPUThrottlingRate', { rate });
  }
  rates.push(rate);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: median(rates.slice(-7)) });
};
