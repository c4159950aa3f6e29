import type { Page } from '@playwright/test';

/**
 * Makes the browser treat these pages like those of another site, as the pages of real banks are. The app can't read
 * their addresses then.
 */
export const putOnOtherSite = (page: Page, pages: string) =>
  page.route(pages, async (route) => {
    const response = await route.fetch();
    const headers = { ...response.headers(), 'content-security-policy': 'sandbox allow-forms' };
    await route.fulfill({ response, headers });
  });
