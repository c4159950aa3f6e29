import { findOnShelf } from '../support/findOnShelf';
import { openScreen } from '../support/openScreen';
import { scrollTo } from '../support/scrollTo';
import { rememberSignIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const shelf = '/?open=ProductShelfUI&with={"merchantId":"1"}';

test('an owner adds a box of a product from its card, and the card says so', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox);
  await page.goto(shelf);
  await (await findOnShelf(page, 'Sabawan Beef Noodles 80 g')).tap();
  await page.getByTestId('quick-add-plus-1').tap();
  await page.getByTestId('quick-add').tap();
  await expect(page.getByText('1 box sa cart')).toBeVisible();
  await expect(page.getByText('1 item sa cart')).toBeVisible();
});

test('for a product that is out of stock, the owner is offered others, or a message once it is back', async ({
  page,
  sandbox,
}) => {
  await rememberSignIn(page, sandbox);
  await page.goto(shelf);
  const button = page.getByText('I-message ako').first();
  await scrollTo(page, button);
  await button.locator('xpath=preceding::*[contains(@data-testid, "product-card")][1]').tap();
  const others = page.getByRole('dialog');
  await expect(others.getByText('Sabawan Chicken Noodles').first()).toBeVisible();
  await others.getByText('Isara').tap();
  // The first tap only shows an explanation.
  await button.tap();
  await page.getByText('OK', { exact: true }).tap();
  expect(await sandbox.requests('backInStock')).toHaveLength(0);
  await sandbox.trouble('backInStock', 'serverError');
  await button.tap();
  await expect(page.getByText('May nangyaring hindi inaasahan. Subukan ulit.')).toBeVisible();
  await button.tap();
  await expect(page.getByText('Makakatanggap ka ng message pag meron na.')).toBeVisible();

  const [asked] = await sandbox.requests('backInStock');
  const { display_name } = await sandbox.update('products', String(asked?.fields.productId), { stock: 50 });
  await page.goto('/?open=Messages');
  await page.getByTestId('inbox-message-0').tap();
  await page.getByTestId('message-media').tap();
  await expect(page.getByTestId('add-to-cart')).toBeVisible();
  await expect(page.getByText(display_name.replace(/ (?=\S+$)/, '\u00a0')).last()).toBeVisible();
});

test('an owner who compares offers buys the product from the chosen supplier', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox);
  await openScreen(page, 'Search', { searchText: 'Gatasa' });
  await page.getByText('Tingnan sa ibang supplier').first().tap();
  const sheet = page.getByRole('dialog').last();
  const offer = sheet.getByText('Kanto Supply').locator('xpath=ancestor::*[@role="button"][1]/..');
  await offer.getByText('Idagdag', { exact: true }).tap();
  await page.getByTestId('quick-add-plus-0').tap();
  await page.getByTestId('quick-add').tap();
  await expect(offer.getByText('1 can sa cart')).toBeVisible();
});

test('an owner who compares offers can ask for a message when a sold-out one is back', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox);
  for (const id of ['2107000', '2107001', '2107010', '2107011']) await sandbox.update('products', id, { stock: 0 });
  await openScreen(page, 'Search', { searchText: 'Gatasa Evaporated' });
  await page.getByText('Tingnan sa ibang supplier').first().tap();
  const sheet = page.getByRole('dialog').filter({ hasText: 'Ikumpara ang presyo' });
  await sheet.getByText('Kanto Supply').first().tap();
  const notice = page.getByRole('dialog').filter({ hasText: 'Ubos na muna ito' }).last();
  await notice.getByText('I-message ako').tap();
  await expect(sheet.getByText('Makakatanggap ka ng message pag meron na.')).toBeVisible();
});
