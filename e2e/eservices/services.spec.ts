import { rememberSignIn, startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

test('an outside shop opens by its tile and by its products; a shop that is closed to the store says so', async ({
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

test('if one service does not answer, the others can still be used, at first and on the way back', async ({
  page,
  sandbox,
}) => {
  await sandbox.trouble('partners', 'slow', { times: 9, wait: 600_000 });
  await startSignedIn(page, sandbox);
  await page.getByText('Serbisyo', { exact: true }).tap();
  const bills = page.getByTestId('services-service-1');
  await expect(bills).toBeVisible();
  await bills.tap();
  await expect(bills).toBeHidden();
  await page.goBack();
  await expect(bills).toBeVisible({ timeout: 2000 });
});

test('a store that is offered no networks is told so, and not that its services could not be loaded', async ({
  page,
  sandbox,
}) => {
  const empty = { success: true, data: { telcoProviderDetails: { list: [] } } };
  await page.route(/providers\/status/, (route) => route.fulfill({ json: empty }));
  await page.route(/billers\/categories/, (route) => route.fulfill({ json: { success: true, data: [] } }));
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=EServicesHome');
  await expect(page.getByTestId('services-service-1')).toBeVisible();
  await expect(page.getByTestId('load-again-btn')).toBeHidden();
  await page.getByTestId('services-service-0').tap();
  await expect(page.getByText('Wala pang mapipili rito')).toBeVisible();
});

test('the second half of a double tap presses nothing on the screen that the first half has opened', async ({
  page,
  sandbox,
}) => {
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=EServicesHome');
  await page.getByTestId('sell-load-banner').evaluate((banner: HTMLElement) => {
    const { x, y, width, height } = banner.getBoundingClientRect();
    const [pageX, pageY] = [x + width / 2, y + height / 2];
    const tap = () => {
      const target = document.elementFromPoint(pageX, pageY) as HTMLElement;
      const changedTouches = [new Touch({ identifier: 0, target, pageX, pageY })];
      for (const type of ['touchstart', 'touchend']) {
        target.dispatchEvent(new TouchEvent(type, { bubbles: true, changedTouches }));
      }
      target.click();
    };
    tap();
    return new Promise<void>((resolve) => setTimeout(() => resolve(tap()), 100));
  });
  // The first half of the double tap has opened this list of networks. The second half must not have chosen a network.
  await page.getByTestId('telco-service-0-huni').tap();
  await expect(page.getByPlaceholder('917 123 4567')).toBeVisible();
});

test('a link to remittances says at once if the store may not sell them', async ({ page, sandbox }) => {
  const { services } = await sandbox.store();
  await sandbox.changeStore('rosa.sarisari', { services: { ...services, WALLETS: 'INACTIVE' } });
  await rememberSignIn(page, sandbox);
  await page.goto('/?link=storeline://open/remittance');
  await expect(page.getByText('Buksan ang serbisyong ito')).toBeVisible();
  await expect(page.getByTestId('remittance-send')).toHaveCount(0);

  // From now on, the store may sell remittances. So the app has to ask the service again, and must not use the earlier
  // answer.
  await page.getByText('Isara', { exact: true }).tap();
  await sandbox.changeStore('rosa.sarisari', { services });
  await page.evaluate(() =>
    dispatchEvent(new CustomEvent('storeline:link', { detail: 'storeline://open/remittance?id=' })),
  );
  await expect(page.getByTestId('remittance-send')).toBeVisible();
});
