import type { Locator, Page } from '@playwright/test';
import { giveCamera } from './support/camera';
import { day, toDate } from './support/clocks';
import { rememberSignIn } from './support/startSignedIn';
import { bookPart, history, openBook, saveCredit } from './support/storeTools';
import { expect, test } from './support/test';

/** An iPhone with iOS 15 can't open a date picker by a command, and can't say what the page may use. */
test.beforeEach(({ page }) =>
  page.addInitScript(() => {
    Object.defineProperty(navigator, 'vendor', { value: 'Apple Computer, Inc.' });
    Reflect.deleteProperty(HTMLInputElement.prototype, 'showPicker');
    Reflect.deleteProperty(Navigator.prototype, 'permissions');
  }),
);

const keyboardTop = 420;
/** An iPhone lays its keyboard over the page, and tells the page only how much of it can still be seen. */
const openKeyboard = (page: Page) =>
  page.evaluate((height) => {
    Object.defineProperty(visualViewport, 'height', { value: height });
    visualViewport?.dispatchEvent(new Event('resize'));
  }, keyboardTop);
const endOf = async (part: Locator) => {
  const { y = 0, height = 0 } = (await part.boundingBox()) ?? {};
  return y + height;
};

test('a debt is written above the keyboard, and its day counts once the picker has closed', async ({
  page,
  sandbox,
}) => {
  await rememberSignIn(page, sandbox);
  await openBook(page, 'suki_credit');
  await bookPart(page, 'suki-utang-row').first().tap();
  await history(page, 'lend-btn').tap();
  const due = bookPart(page, 'suki-utang-credit-due-date-input-field-select-input');
  const picker = page.getByTestId('dateTimePicker-date');
  const inDays = (days: number) =>
    new Date(Date.now() + days * day).toLocaleDateString('en-US', { dateStyle: 'medium', timeZone: 'Asia/Manila' });

  await due.tap();
  await picker.blur();
  await expect(due).toContainText(inDays(0));

  // The picker tells each day that its wheel passes, and also offers days that are too late.
  await due.tap();
  for (const days of [3, 40]) await picker.fill(toDate(Date.now() + days * day));
  await picker.blur();
  await expect(due).toContainText(inDays(30));

  const details = bookPart(page, 'suki-utang-credit-details-input-field');
  await details.tap();
  await openKeyboard(page);
  for (const part of [details, saveCredit(page)]) await expect.poll(() => endOf(part)).toBeLessThanOrEqual(keyboardTop);
});

test('the scanner opens the camera', async ({ page, sandbox }) => {
  await giveCamera(page);
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=ScanQRCode');
  await expect(page.locator('video')).toBeVisible();
});
