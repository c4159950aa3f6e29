import { startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

test('an outside shop opens by its tile and by what it sells; one that is closed to the store says so', async ({
  page,
  context,
  sandbox,
}) => {
  await context.route('https://shops.storeline.example/**', (route) => route.fulfill({ body: 'The shop' }));
  await sandbox.trouble('GET products', 'serverError');
  await startSignedIn(page, sandbox);
  await page.getByText('Serbisyo', { exact: true }).tap();
  await page.getByText('Online Shopping').tap();
  await page.getByTestId('load-again-btn').tap({ timeout: 20_000 });
  const opened = () => context.waitForEvent('page');

  await page.getByTestId('online-shop-2-bilihan').tap();
  await page.getByText('OK', { exact: true }).tap();
  const [shop] = await Promise.all([opened(), page.getByTestId('online-shop-0-lazada').tap()]);
  await expect(shop.getByText('The shop')).toBeVisible();
  await shop.close();

  await page.getByTestId('shop-home_and_living-more').tap();
  await page.getByTestId('shop-home_and_living-6').tap();
  const [product] = await Promise.all([opened(), page.getByTestId('shop-product-open').tap()]);
  expect(product.url()).toContain('/products/106');
  await expect(page.getByTestId('shop-home_and_living-more')).toBeHidden();
});
