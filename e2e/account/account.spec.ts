import { scrollTo } from '../support/scrollTo';
import { startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const username = 'puring.walangpin';
const day = 24 * 60 * 60 * 1000;

test.use({ geolocation: { latitude: 14.7581, longitude: 120.9482 }, permissions: ['geolocation'] });

test('a bronze store applies for silver with the place that the app gives the form, and gets it a day later', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox, username);
  await page.getByTestId('bottom-nav-bar-account').tap();
  await page.getByText('Bronze account').tap();
  await page.getByText('Mag-upgrade sa Silver', { exact: true }).tap();
  const form = page.frameLocator('iframe');
  await form.getByLabel('Pangalan ng tindahan').fill('Puring Sari-Sari');
  await form.getByLabel('Address').fill('9, Luna St., Marilao');
  await form.getByText('I-share ang lugar').tap();
  await expect(form.getByText('Nakuha na ang lugar ng tindahan mo.')).toBeVisible();
  await form.getByText('Ipadala').tap();

  await expect(page.getByText('I-upgrade ang account mo sa Silver')).toBeHidden();
  await expect(page.getByTestId('bottom-nav-bar-home')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Puring Sari-Sari' }).first()).toBeVisible();
  const kept = () =>
    page.evaluate(() => JSON.parse((sessionStorage.getItem('storeline:STORE_PROFILE') ?? 's{}').slice(1)));
  await expect.poll(kept).toMatchObject({ name: 'Puring Sari-Sari', cluster_id: '12' });

  await sandbox.forward(day);
  await page.reload();
  await page.getByTestId('bottom-nav-bar-account').tap();
  await expect(page.getByText('Silver account')).toBeVisible();
});

test('an owner who wants to delete the account is told whom to call, each time', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await page.getByTestId('bottom-nav-bar-account').tap();
  const option = page.getByText('Burahin ang account ko');
  await expect(page.getByText('Silver account')).toBeVisible();
  await scrollTo(page, option);
  await option.tap();
  await page.getByText('Oo', { exact: true }).tap();
  await expect(page.getByText(/walang magbabago/)).toBeVisible();
  await page.getByText('OK', { exact: true }).tap();
  await expect(page.getByText(/walang magbabago/)).toBeHidden();
  await option.tap();
  await expect(page.getByText(/walang magbabago/)).toBeVisible();
});
