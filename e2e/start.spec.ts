import { expect, test } from './support/test';

test('the app opens and shows its first screen', async ({ page }) => {
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.message));
  await page.goto('/');
  await expect(page.getByText('Storeline')).toBeVisible();
  expect(errors).toEqual([]);
});
