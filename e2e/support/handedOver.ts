import type { Page } from '@playwright/test';

interface Analytics {
  storelineAnalytics: { takeHandedOver: () => { operation: string; values: unknown[] }[] };
}

/** The events that the app has sent to outside services, such as analytics, since the last call. */
export const takeHandedOver = (page: Page) =>
  page.evaluate(() => {
    const withReports = (_: string, value: unknown) => (value instanceof Error ? String(value) : value);
    return (globalThis as unknown as Analytics).storelineAnalytics
      .takeHandedOver()
      .map(({ operation, values }) => JSON.stringify([operation, ...values], withReports));
  });
