import { fillCart } from './support/fillCart';
import { startSignedIn } from './support/startSignedIn';
import { expect, test } from './support/test';

const supplierOrder = encodeURIComponent(JSON.stringify({ merchantId: '1', merchantName: 'Storeline Direct' }));

test('dates that could not be fetched come with the next try, and the chosen one goes on to the payment', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  await fillCart(page, sandbox, { '1100001': 2, '1102001': 1 });
  await page.goto(`/?open=OrderConfirm&with=${supplierOrder}`);
  await sandbox.trouble('getDeliveryDate', 'serverError');
  await page.getByTestId('confirm-order-btn').tap();
  await page.getByTestId('network-error-retry-btn').tap();
  await page.getByTestId('confirm-delivery-date-btn').tap();
  await expect(page.getByText(/Choose a delivery date first|Pumili muna ng petsa/)).toBeVisible();
  await page.getByTestId('delivery-date-1').tap();
  await expect(page.getByTestId('delivery-date-1')).toBeChecked();
  await page.getByTestId('confirm-delivery-date-btn').tap();
  await page.getByTestId('payment-option-1').tap();
  await page.getByTestId('payment-details-pay-btn').tap();
  await expect(page.getByTestId('order-payment-confirm-btn')).toBeVisible();
});
