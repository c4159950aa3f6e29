import { findOnShelf } from './support/findOnShelf';
import { startSignedIn } from './support/startSignedIn';
import { expect, test } from './support/test';

const trigger = '1101210';

test('goods that are offered with a product come as one bundle, whose cashback goes with that product', async ({
  page,
  sandbox,
}) => {
  await sandbox.change({ flags: { is_atc_uptrade_enabled: true } });
  const { display_name } = await sandbox.update('products', trigger, {});
  await startSignedIn(page, sandbox);
  await page.goto('/?open=ProductShelfUI&with={"merchantId":"1"}');
  await (await findOnShelf(page, display_name)).tap();
  // Its box alone
  await page.getByTestId('quick-add-plus-1').tap();
  await page.getByTestId('quick-add').tap();
  await page.getByTestId('bundle-add').tap();
  await expect(page.getByTestId('bundle-add')).toBeHidden();
  await page.goto('/?open=OrderPerMerchant&with={"merchantId":"1","merchantName":"Storeline Direct"}');
  await expect(page.getByTestId('bundle-remove')).toBeVisible();
  await expect(page.getByText('+₱40.00')).toBeVisible();
  await page.getByTestId('remove-item-0').tap();
  await page.getByText('Tanggalin ang item').tap();
  await expect(page.getByText('+₱40.00')).toBeHidden();
  await page.getByTestId('bundle-remove').tap();
  await page.getByTestId('bundle-remove-confirm').tap();
  await expect(page.getByTestId('bundle-remove')).toBeHidden();
});
