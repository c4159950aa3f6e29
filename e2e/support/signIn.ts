import { expect, type Page } from '@playwright/test';
import type { Sandbox } from './sandbox';

/** Opens the app and enters a phone number. The app then shows the ways to sign in. */
export const enterNumber = async (page: Page, number = '09171234567') => {
  await page.goto('/');
  await page.getByTestId('terms-data-privacy-modal-agree-btn').tap();
  await page.getByTestId('get-started-log-in-btn').tap();
  await page.getByTestId('login-number-input').pressSequentially(number);
  await page.getByTestId('login-btn').tap();
};

/** Types the digits on the keyboard that the app itself shows. */
export const pressDigits = async (page: Page, digits: string) => {
  for (const digit of digits) await page.getByRole('button', { name: digit, exact: true }).tap();
};

/** Asks for a sign-in code by text message, and types this code. */
export const enterSentCode = async (page: Page, sandbox: Sandbox, mobile = '09171234567') => {
  await page.getByTestId('otp-button').tap();
  await expect(page.getByTestId('verify-otp-0')).toBeVisible();
  await pressDigits(page, await sandbox.lastCode(mobile));
};
