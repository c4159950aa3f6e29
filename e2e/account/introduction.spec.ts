import { sessionKeys } from '../../src/contract/settings';
import { startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const newStore = { [sessionKeys.IS_NEW_SELF_SIGNUP]: 'TRUE' };

test('the back end hears what an owner wants to do first', async ({ page, sandbox }) => {
  await sandbox.change({ settings: { edition: 'brivo' } });
  await startSignedIn(page, sandbox, 'nena.bagong', newStore);
  await page.getByTestId('intent-getloan').tap();
  await expect(page.getByTestId('bottom-nav-bar-home')).toBeAttached();
  await expect(page.getByTestId('intent-getloan')).toBeHidden();
  await expect.poll(async () => (await sandbox.store('nena.bagong')).intent).toBe('LEDRA');
});

test('the pages of the introduction lead there and back', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox, 'nena.bagong', newStore);
  await page.getByTestId('education-1-next-btn').tap();
  await expect(page.getByTestId('education-2-start-shopping-btn')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('education-2-start-shopping-btn')).toBeHidden();
  await expect(page.getByTestId('education-1-next-btn')).toBeVisible();
});

test('an edition that is only for ordering has one page', async ({ page, sandbox }) => {
  await sandbox.change({ settings: { edition: 'crumbo' } });
  await startSignedIn(page, sandbox, 'nena.bagong', newStore);
  await page.getByTestId('education-1-next-btn').tap();
  await expect(page.getByTestId('bottom-nav-bar-products')).toBeVisible();
});

test('some new owners say which brands they sell before the app opens', async ({ page, sandbox }) => {
  await sandbox.change({ settings: { END_DATE_OF_RECOMMENDED_PRODUCTS: '2999-12-31' } });
  await page.addInitScript(() => {
    Math.random = () => 0.3;
  });
  await startSignedIn(page, sandbox, 'nena.bagong', newStore);
  await page.getByTestId('education-1-next-btn').tap();
  await page.getByTestId('education-2-start-shopping-btn').tap();
  for (const brand of ['kapehan', 'dagatin', 'kapehan']) await page.getByTestId(`survey-brand-${brand}`).tap();
  await page.getByTestId('survey-continue-btn').tap();
  await expect(page.getByTestId('account-created-btn')).toBeVisible();
  const answer = await page.evaluate(() => ({ ...localStorage, ...sessionStorage })['storeline:RECOMMENDED_PRODUCTS']);
  expect(answer).toContain('"productIds":["10400"]');
});

test('a new store that only sells services can read its first steps, and is greeted once', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox, 'tessie.load', newStore);
  await page.getByTestId('education-1-next-btn').tap();
  await page.getByTestId('education-2-start-shopping-btn').tap();
  await page.getByTestId('account-created-btn').tap();
  await page.getByTestId('requirements-leave-btn').tap();
  await expect(page.getByTestId('bottom-nav-bar-services')).toBeVisible();
  await page.reload();
  await expect(page.getByTestId('bottom-nav-bar-services')).toBeVisible();
  await expect(page.getByTestId('education-1-next-btn')).toBeHidden();
});
