import type { Page } from '@playwright/test';
import { findOnShelf } from '../support/findOnShelf';
import { openScreen } from '../support/openScreen';
import { choosePayment, confirmId } from '../support/orderPayment';
import type { Sandbox } from '../support/sandbox';
import { rememberSignIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const trigger = '1101210';
const supplier = { merchantId: '1', merchantName: 'Storeline Direct' };

/** Puts boxes of a product into the cart. Then accepts the bundle that the app proposes for this product. */
const acceptBundle = async (page: Page, sandbox: Sandbox, boxes: number) => {
  await sandbox.change({ flags: { is_atc_uptrade_enabled: true } });
  const { display_name, product_template_id } = await sandbox.update('products', trigger, {});
  await rememberSignIn(page, sandbox);
  await openScreen(page, 'ProductShelfUI', { merchantId: '1' });
  await (await findOnShelf(page, display_name)).tap();
  for (let box = 0; box < boxes; box++) await page.getByTestId('quick-add-plus-1').tap();
  await page.getByTestId('quick-add').tap();
  await page.getByTestId('bundle-add').tap();
  await expect(page.getByTestId('bundle-add')).toBeHidden();
  return { display_name, product_template_id };
};

test('goods that are offered with a product come as one bundle, whose cashback goes with that product', async ({
  page,
  sandbox,
}) => {
  await acceptBundle(page, sandbox, 1);
  await openScreen(page, 'OrderPerMerchant', supplier);
  await expect(page.getByTestId('bundle-remove')).toBeVisible();
  await expect(page.getByText('+₱40.00')).toBeVisible();
  await page.getByTestId('remove-item-1').tap();
  await page.getByText('Tanggalin ang item').tap();
  await expect(page.getByText('+₱40.00')).toBeHidden();
  await page.getByTestId('bundle-remove').tap();
  await page.getByTestId('bundle-remove-confirm').tap();
  await expect(page.getByTestId('bundle-remove')).toBeHidden();
});

test('the cashback of a bundle comes with its order, though the product was looked at again', async ({
  page,
  sandbox,
}) => {
  const { display_name, product_template_id } = await acceptBundle(page, sandbox, 3);
  const link = { productTemplateId: product_template_id, products: [], isFromDeeplink: true };
  await openScreen(page, 'Product', link);
  await expect(page.getByText(display_name).last()).toBeVisible();
  await openScreen(page, 'OrderConfirm', supplier);
  await page.getByTestId('confirm-order-btn').tap();
  await page.getByTestId('delivery-date-3').tap();
  await page.getByTestId('confirm-delivery-date-btn').tap();
  await choosePayment(page, 1);
  await expect(page.getByText('+₱40.00').filter({ visible: true })).toBeVisible();
  await page.getByTestId(confirmId).tap();
  await expect(page.getByTestId('order-success-track-btn')).toBeVisible();
  const [order] = await sandbox.orders();
  const { rebate, ows_cashback_bundles } = JSON.parse(order?.meta ?? '{}');
  expect(rebate).toBe(40);
  const companions: { id: string }[] = ows_cashback_bundles[0].bundleProducts;
  expect(companions.map(({ id }) => id[0])).toEqual(['1', '1', '1']);
});
