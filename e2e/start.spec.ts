import { startSignedIn } from './support/startSignedIn';
import { expect, test } from './support/test';

test('the app opens and shows its first screen', async ({ page }) => {
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.message));
  await page.goto('/');
  await expect(page.locator('#root')).toHaveText(/\w/);
  expect(errors).toEqual([]);
});

test('an owner who has signed in comes back to the store', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await expect.poll(async () => (await sandbox.requests('get_feature_flags')).length).toBe(1);
  await expect(page.locator('#root')).toHaveText(/\w/);
});
