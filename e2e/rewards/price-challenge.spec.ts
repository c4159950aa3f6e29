import type { Page } from '@playwright/test';
import { startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const rosa = 'rosa.sarisari';

const namePrice = async (page: Page, form: string, price: string) => {
  await page.getByTestId(`${form}-price-field`).fill(price);
  await page.getByTestId(`${form}-submit-btn`).tap();
};

test('a store enters its first price, and gets coins once for the prices of a week', async ({ page, sandbox }) => {
  const { coins } = await sandbox.store(rosa);
  await startSignedIn(page, sandbox, rosa);
  await sandbox.trouble('getStoreSkus', 'slow', { wait: 1500 });
  const opening = page.goto('/?link=storeline://open/valurohome');
  await expect(page.getByText('Sandali lang…')).toBeVisible();
  await opening;
  await page.getByTestId('valuro-start-btn').tap();
  await namePrice(page, 'valuro', '0');
  await expect(page.getByText('Ilagay ang presyo na gaya ng 12 o 12.50.')).toBeVisible();
  await namePrice(page, 'valuro', '11.50');
  await page.getByText('Tingnan ang iba pang produkto').tap();
  await expect(page.getByTestId('valuro-my-price-amount-txt')).toHaveText('₱11.50');

  await page.getByTestId('valuro-play-btn').tap();
  for (const next of ['next-item', 'next-item', 'next-item', 'next-item', 'view-my-reward']) {
    await namePrice(page, 'weekly-challenge', '12');
    if (next === 'view-my-reward') await sandbox.trouble('claimReward', 'answerLost');
    await page.getByTestId(`weekly-challenge-bottom-sheet-${next}-btn`).tap();
  }
  // The answer is lost, but the store has got the reward of the week.
  await page.getByTestId('weekly-challenge-view-my-reward-btn').tap({ timeout: 30_000 });
  await expect(page.getByText('Nanalo ka ng 20 piso sa Wallet mo!')).toBeVisible();
  expect((await sandbox.store(rosa)).coins).toBeCloseTo(coins + 20);

  // After the owner closes the reward, the app shows the home of the challenge with the new prices.
  await page.getByTestId('weekly-challenge-reward-bottom-sheet-close-btn').tap();
  await expect(page.getByTestId('valuro-my-price-amount-txt')).toHaveCount(6);
});
