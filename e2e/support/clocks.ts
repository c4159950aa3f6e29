import type { Page } from '@playwright/test';
import type { Sandbox } from './sandbox';

export const hour = 3_600_000;
export const day = 24 * hour;
/** The date in universal time, such as "2027-01-05". */
export const toDate = (moment: number) => new Date(moment).toISOString().slice(0, 10);

/**
 * A time such as "07:30" on the next day in the Philippines. Today wouldn't work, because the time may have passed
 * already.
 */
export const tomorrowAt = (time: string) => Date.parse(`${toDate(Date.now() + day + 8 * hour)}T${time}:00+08:00`);

/** Sets the clocks of the services and of the phone. Call it before the app opens. */
export const setClocks = async (page: Page, sandbox: Sandbox, moment: number) => {
  await sandbox.forward(moment - Date.now());
  await page.clock.install({ time: moment });
};

/** Lets time pass for the services and for the phone. */
export const wait = async (page: Page, sandbox: Sandbox, hours: number) => {
  await sandbox.forward(hours * hour);
  await page.clock.fastForward(hours * hour);
};
