import type { Page } from '@playwright/test';

const elsewhere = 'https://services.example';

/** Gives the services a host of their own, as `EXPO_PUBLIC_SERVICES_URL` does. Call it before the page opens. */
export const putServicesElsewhere = async (page: Page, home = process.env.STORELINE_URL ?? '') => {
  const { origin } = new URL(home);
  await page.addInitScript(
    ([from, to]) => {
      let settings: { SERVICES_URL: string };
      Object.defineProperty(window, 'storelineSettings', {
        get: () => settings,
        set: (given) => {
          settings = { ...given, SERVICES_URL: given.SERVICES_URL.replace(from, to) };
        },
      });
    },
    [origin, elsewhere] as const,
  );
  await page.route(`${elsewhere}/**`, async (route) => {
    const response = await route.fetch({ url: route.request().url().replace(elsewhere, origin) });
    await route.fulfill({ response, headers: { ...response.headers(), 'access-control-allow-origin': '*' } });
  });
};
