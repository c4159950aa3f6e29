import type { Page } from '@playwright/test';
import { fillCart } from '../support/fillCart';
import { findOnShelf } from '../support/findOnShelf';
import { openScreen } from '../support/openScreen';
import { pressDigits } from '../support/signIn';
import { enterAddress, newNumber } from '../support/signUp';
import { rememberSignIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

/** Three boxes of 24 with 6 % off, and ₱49 for the delivery. */
const total = '₱918.86';

/** Looks only at the top screen, because the screens below it stay in the page. */
const expectTotal = (page: Page) => expect(page.getByText(total).filter({ visible: true }).first()).toBeVisible();

test('goods from a shelf become one order, with the same day and total on all screens', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox);
  const before = await sandbox.orders();
  await openScreen(page, 'ProductShelfUI', { merchantId: '1' });
  await (await findOnShelf(page, 'Sabawan Beef Noodles 80 g')).tap();
  for (let box = 0; box < 3; box++) await page.getByTestId('quick-add-plus-1').tap();
  await page.getByTestId('quick-add').tap();
  await page.getByTestId('shelf-checkout-btn').tap();
  await page.getByTestId('checkout-1').tap();
  await expectTotal(page);
  await page.getByTestId('confirm-order-btn').tap();
  await page.getByTestId('delivery-date-3').tap();
  expect(await sandbox.requests('getDeliveryDate'), 'the days are asked for once').toHaveLength(1);
  await page.getByTestId('confirm-delivery-date-btn').tap();
  await page.getByTestId('payment-option-1').tap();
  await expectTotal(page);
  await page.getByTestId('payment-details-pay-btn').tap();
  await expectTotal(page);
  await page.getByTestId('order-payment-confirm-btn').tap();

  await expect(page.getByTestId('order-success-track-btn')).toBeVisible();
  await expectTotal(page);
  const [order, ...others] = await sandbox.orders();
  expect(others).toEqual(before);
  const day = new Date(`${order?.parcels[0]?.requested_delivery_date}T00:00`);
  await expect(
    page.getByText(day.toLocaleDateString('en', { weekday: 'short', month: 'short', day: 'numeric' })),
  ).toBeVisible();

  await page.goBack();
  await expect(page.getByTestId('home-merchant-1')).toBeVisible();
  await expect.poll(() => sandbox.cart()).toEqual([]);

  // The app shows once where the owner can find the order.
  const hint = page.getByText('Makikita mo rito ang mga order mo.');
  await expect(hint).toBeVisible();
  await hint.tap();
  await expect(hint).toBeHidden();
  await page.getByTestId('bottom-nav-bar-products').tap();
  await expect(page.getByTestId('bottom-nav-bar-products')).toHaveAttribute('aria-selected', 'true');
  await expect(hint).toBeHidden();
});

test('a new owner without a camera signs up, and chooses a photo of the store for the first order', async ({
  page,
  context,
  sandbox,
}) => {
  await enterAddress(page, context, { latitude: 14.7581, longitude: 120.9482 });
  await page.getByTestId('otp-button').tap();
  await pressDigits(page, await sandbox.lastCode(newNumber));
  await page.getByTestId('education-1-next-btn').tap();
  await page.getByTestId('education-2-start-shopping-btn').tap();
  await expect(page.getByText('Bago ang unang order mo, idagdag ang litrato ng tindahan.')).toBeVisible();
  await page.getByTestId('account-created-btn').tap();
  await page.getByTestId('requirements-leave-btn').tap();

  await fillCart(page, sandbox, { 1100001: 5 });
  await page.goto('/?open=OrderHome');
  const later = page.getByTestId('mpin-setup-later-btn');
  await later.tap();
  await expect(later).toBeHidden();
  await page.getByText('Mag-checkout').tap();
  await page.getByTestId('confirm-order-btn').tap();
  await page.getByTestId('complete-requirements-btn').tap();
  await page.getByTestId('profile-step-capturestoreimageconfirmationscreen').tap();
  await page.getByTestId('store-photo-open-camera-btn').tap();
  const chooser = page.waitForEvent('filechooser');
  await page.getByTestId('choose-photo-btn').tap();
  await (await chooser).setFiles({ name: 'store.png', mimeType: 'image/png', buffer: await page.screenshot() });
  await page.getByTestId('camera-btn-check').tap();
  await page.getByTestId('capture-image-btn').tap();
  await page.getByTestId('profile-confirm-btn').tap();

  await page.getByTestId('confirm-order-btn').tap();
  await page.getByTestId('delivery-date-1').tap();
  await page.getByTestId('confirm-delivery-date-btn').tap();
  await page.getByTestId('payment-option-1').tap();
  await page.getByTestId('payment-details-pay-btn').tap();
  await page.getByTestId('order-payment-confirm-btn').tap();
  await expect(page.getByTestId('order-success-track-btn')).toBeVisible();
  expect(await sandbox.orders('store.5550100')).toHaveLength(1);
});
