import { openScreen } from '../support/openScreen';
import { rememberSignIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

test('a delivery is rated once, its answers are kept after a failure, and from then on the app shows thanks', async ({
  page,
  sandbox,
}) => {
  await rememberSignIn(page, sandbox);
  const order = (await sandbox.orders()).find(({ parcels }) => parcels[0]?.status === 'DELIVERED');
  await openScreen(page, 'AccountOrderDetails', { orderUuid: order!.id });
  const rate = page.getByTestId('order-details-rate-my-order-btn');
  await rate.tap();
  await page.getByTestId('order-feedback-star-2').tap();
  await page.getByText('May sirang item').tap();
  await page.getByText('Ibang dahilan').tap();
  const reason = page.getByPlaceholder('Magsulat dito');
  await reason.fill('Basa ang kahon');
  await sandbox.trouble('post_feedback', 'serverError');
  const submit = page.getByTestId('order-feedback-submit-btn');
  await submit.tap();
  await expect.poll(async () => (await sandbox.requests('post_feedback')).length).toBe(1);
  await expect(reason).toHaveValue('Basa ang kahon');
  await submit.tap();
  await expect(page.getByText('Nauunawaan namin ang iyong hinaing')).toBeVisible();
  expect((await sandbox.orders()).find(({ id }) => id === order!.id)).toMatchObject({
    isAnswered: true,
    isPositive: false,
  });

  await page.getByTestId('order-feedback-close').tap();
  await rate.tap();
  await expect(page.getByText('Nauunawaan namin ang iyong hinaing')).toBeVisible();
});
