import type { Page } from '@playwright/test';
import type { Sandbox } from './sandbox';
import { expect } from './test';

/**
 * Lets requests succeed again, and presses "try again". The app also tries again by itself, so the button may be gone
 * before the press.
 */
export const tryAgain = async (page: Page, sandbox: Sandbox) => {
  const again = page.getByTestId('load-again-btn').filter({ visible: true });
  await expect(again).toBeVisible();
  await sandbox.endTrouble();
  await again.tap({ timeout: 2000 }).catch(() => {});
  await expect(again).toHaveCount(0);
};
