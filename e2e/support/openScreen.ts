import type { Page } from '@playwright/test';

/** Opens a screen of the signed-in app by its route, with these parameters. */
export const openScreen = (page: Page, route: string, params: object) =>
  page.goto(`/?${new URLSearchParams({ open: route, with: JSON.stringify(params) })}`);
