import type { Page } from '@playwright/test';
import { enterNumber, enterSentCode } from './support/signIn';
import { rememberSignIn, startSignedIn } from './support/startSignedIn';
import { expect, test } from './support/test';

const tab = (page: Page, name: string) => page.getByTestId(`bottom-nav-bar-${name}`);
const isOpen = (page: Page, name: string) => expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');

/** Sends the app an event, as a phone or the host app would do. */
const tell = (page: Page, event: 'storeline:link' | 'storeline:host', detail: unknown) =>
  page.evaluate(([name, said]) => dispatchEvent(new CustomEvent(name, { detail: said })), [event, detail] as const);

test('a link that starts the app opens its place once', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox);
  await page.goto('/?link=storeline://open/services-telco');
  await page.getByTestId('telco-service-0-huni').waitFor();
  await page.getByText('Bumalik').filter({ visible: true }).tap();
  await isOpen(page, 'services');
  await tab(page, 'home').tap();
  await isOpen(page, 'home');
  await page.reload();
  await isOpen(page, 'home');
});

test('links to goods that start the app open them, or say that they are gone', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  for (const [place, seen] of [
    ['product?id=00000000-0000-4000-8000-000000102100', /^Kapehan 3-in-1 Brown Coffee/],
    ['product?id=00000000-0000-4000-8000-000000000001', /^Hindi na ibinebenta ang produktong ito/],
    ['category?id=2-sauces', /^Toyola/],
    ['merchant?id=4', /^Sodali/],
    ['custom_list?id=331', /^Krispoy/],
    ['custom_list?id=341', 'Wala pang laman dito'],
  ] as const) {
    // The notice disappears before the page has finished loading. So look for the notice while the page loads.
    const opening = page.goto(`/?link=${encodeURIComponent(`storeline://open/${place}`)}`);
    await expect(page.getByText(seen).filter({ visible: true }).first()).toBeVisible();
    await opening;
  }
});

test('a link puts goods into the cart that the phone has never loaded, or says why it cannot', async ({
  page,
  sandbox,
}) => {
  const add = (id: string) => tell(page, 'storeline:link', `storeline://open/add_to_cart?id=${id}&merchant_id=2`);
  await startSignedIn(page, sandbox);
  await isOpen(page, 'home');
  await add('11702');
  await expect(page.getByRole('button', { name: 'Cart ko, ₱52.00' })).toBeVisible();
  await sandbox.trouble('getProductsV2', 'serverError', { times: 9 });
  await add('11701');
  await expect(page.getByText('May nangyaring hindi inaasahan. Subukan ulit.')).toBeVisible();
});

test('if a link comes before the sign-in, it is followed after the sign-in', async ({ page, sandbox }) => {
  await enterNumber(page);
  await tell(page, 'storeline:link', 'storeline://open/services');
  await enterSentCode(page, sandbox);
  await isOpen(page, 'services');
});

test('a shared link, and one that the host app hands over, open their places once', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await isOpen(page, 'home');
  await tell(page, 'storeline:link', 'https://go.storeline.example/account');
  await isOpen(page, 'account');
  await tell(page, 'storeline:host', { code: 4, data: { title: 'services', query: '' } });
  await isOpen(page, 'services');
  await tell(page, 'storeline:host', { code: 4, data: { title: 'no_such_place' } });
  await isOpen(page, 'services');
  await tab(page, 'home').tap();
  await isOpen(page, 'home');
});

test('a dialog stays with its screen while a link opens another', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await isOpen(page, 'home');
  await tell(page, 'storeline:link', 'storeline://open/mirabo');
  const dialog = page.getByText('May bago sa Mirabo');
  await dialog.waitFor();
  await tell(page, 'storeline:link', 'storeline://open/contact_us');
  await expect(dialog).toBeHidden();
  await page.getByText('Bumalik').filter({ visible: true }).tap();
  await expect(dialog).toBeVisible();
});

test('a link to verify the account asks the identity service once', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox);
  await page.goto('/?link=storeline://open/verify_account');
  await expect.poll(async () => (await sandbox.requests('get_access_kyc')).length).toBe(1);
  await expect(tab(page, 'home')).toBeHidden();
  expect(await sandbox.requests('get_access_kyc')).toHaveLength(1);
  // The service's page knows the owner by this cookie.
  expect((await page.context().cookies()).map(({ name }) => name)).toContain('identity');
});
