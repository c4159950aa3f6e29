import type { Page } from '@playwright/test';

/** Signs out from the account's tab. */
export const signOut = async (page: Page) => {
  await page.getByTestId('bottom-nav-bar-account').tap();
  await page.getByTestId('placeholder-sign-out-btn').last().tap();
};
