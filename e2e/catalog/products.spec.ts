import { openScreen } from '../support/openScreen';
import { rememberSignIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const link = { productTemplateId: '00000000-0000-4000-8000-000000100000' };

test('packs have the numbers of the cart until the owner changes them, and only whole numbers count', async ({
  page,
  sandbox,
}) => {
  await sandbox.update('products', '1100001', { min_qty: 6 });
  await rememberSignIn(page, sandbox);
  await openScreen(page, 'Product', link);
  const pieces = page.getByRole('textbox').filter({ visible: true }).first();
  await page.getByTestId('pack-plus-0').tap();
  await pieces.fill('2.5');
  await expect(pieces).toHaveValue('1');
  await page.getByTestId('add-to-cart').tap();
  const added = page.getByText('Nasa order mo na');
  await expect(added).toBeVisible();
  // The cart has this quantity already, so a second press adds nothing.
  await page.getByTestId('add-to-cart').tap();
  await expect(page.getByText('Nasa cart mo na ito.')).toBeVisible();
  await expect(added).toBeHidden();

  await page.getByTestId('product-details-my-cart').tap();
  await page.getByTestId(/^edit-cart-/).tap();
  await page.getByRole('textbox').filter({ visible: true }).first().fill('10');
  await page.goBack();
  await page.goBack();
  await expect(pieces).toHaveValue('10');
  await page.getByTestId('pack-plus-1').tap();
  await page.getByTestId('add-to-cart').tap();
  await page.getByTestId('product-details-my-cart').tap();
  await expect.poll(async () => (await sandbox.cart()).map(({ quantity }) => quantity)).toEqual([10, 6]);
});

test('if the cart refuses goods, the owner is told so, and the goods stay chosen', async ({ page, sandbox }) => {
  // The cart refuses a product without a supplier, because nobody could ever order it.
  await sandbox.update('products', '1100001', { merchant_id: '' });
  await rememberSignIn(page, sandbox);
  await openScreen(page, 'Product', link);
  const pieces = page.getByRole('textbox').filter({ visible: true }).first();
  await page.getByTestId('pack-plus-0').tap();
  await page.getByTestId('pack-plus-1').tap();
  await page.getByTestId('add-to-cart').tap();
  await expect(page.getByText('Hindi ito mailagay sa cart ngayon.')).toBeVisible();
  await expect(pieces).toHaveValue('1');
  await expect(page.getByRole('button', { name: 'Cart ko', exact: true })).toBeVisible();
});
