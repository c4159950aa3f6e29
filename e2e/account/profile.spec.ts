import type { Page } from '@playwright/test';
import { featureFlagKeys } from '../../src/contract/names/featureFlagKeys';
import { sessionKeys } from '../../src/contract/settings';
import { giveCamera } from '../support/camera';
import { fillCart } from '../support/fillCart';
import { enterNumber, enterSentCode } from '../support/signIn';
import { signOut } from '../support/signOut';
import { rememberSignIn, startSignedIn } from '../support/startSignedIn';
import { bookPart, history, openBook } from '../support/storeTools';
import { expect, test } from '../support/test';

const username = 'puring.walangpin';
const [noodles, rice] = ['1100001', '3128000'];

test.use({ geolocation: { latitude: 14.7581, longitude: 120.9482 }, permissions: ['geolocation'] });

const step = (page: Page, route: string) => page.getByTestId(`profile-step-${route}`);
const confirm = (page: Page) => page.getByTestId('profile-confirm-btn');

const choosePlaces = async (page: Page, ...names: string[]) => {
  for (const name of names) await page.getByRole('button', { name, exact: true }).tap();
  await expect(page.getByTestId('delivery-address-list')).toBeHidden();
  await page.getByTestId('delivery-address-continue-btn').tap();
};

const takePhoto = async (page: Page) => {
  await page.getByTestId('store-photo-open-camera-btn').tap();
  const use = page.getByTestId('camera-btn-check');
  const capture = page.getByTestId('camera-btn-camera');
  // Tries again until the photo is taken, because the camera needs a moment to start.
  const take = () =>
    expect(async () => {
      await capture.tap();
      await expect(use).toBeEnabled({ timeout: 1000 });
    }).toPass();
  await take();
  await capture.tap();
  await expect(use).toBeDisabled();
  await take();
  await use.tap();
};

test('a store adds its address, photo and pin, and then its order from two suppliers goes on', async ({
  page,
  sandbox,
}) => {
  await sandbox.changeStore(username, { flags: { [featureFlagKeys.SIMPLIFY_ORDERING]: true } });
  await giveCamera(page);
  await rememberSignIn(page, sandbox, username);
  await fillCart(page, sandbox, { [noodles]: 20, [rice]: 20 });
  await page.goto('/?open=OrderHome');
  await page.getByTestId('tick-1-check-box').tap();
  await page.getByTestId('tick-3-check-box').tap();
  await page.getByTestId('cart-checkout-btn').tap();
  await expect(confirm(page)).toBeDisabled();

  await step(page, 'storeaddress2').tap();
  await page.getByLabel('Bahay o gusali').fill('9');
  await page.getByLabel('Kalye').fill('Luna');
  await page.getByLabel('Kalye').press('Enter');
  await choosePlaces(page, 'Quezon', 'Infanta', 'Comon');

  await step(page, 'capturestoreimageconfirmationscreen').tap();
  await takePhoto(page);
  await page.getByTestId('capture-image-btn').tap();

  await step(page, 'locationconfirmation').tap();
  await page.getByTestId('location-find-btn').tap();
  await page.getByTestId('location-allow-btn').tap();
  await page.getByTestId('map-pin-save-btn').tap();

  // This check of the address fails. So the app must not say that no supplier delivers there.
  await sandbox.trouble('locality', 'serverError');
  await confirm(page).tap();
  await expect(page.getByTestId('toast')).toContainText('Subukan ulit');
  await confirm(page).tap();
  await expect(page.getByText('Hindi pa kami umaabot diyan')).toBeVisible();
  await page.getByTestId('sign-up-modal-close-btn').tap();
  await step(page, 'storeaddress2').tap();
  await page.getByRole('button', { name: 'Probinsya, Quezon' }).tap();
  await choosePlaces(page, 'Bulacan', 'Marilao', 'Ibayo');
  await confirm(page).tap();
  await expect(page.getByTestId('confirm-order-btn')).toBeVisible();
  await expect(page.getByText('Luntian Farms').filter({ visible: true }).first()).toBeVisible();
  expect((await sandbox.store(username)).address).toMatchObject({ locality: 'Ibayo', cluster_id: '12' });
  await page.goBack();
  await expect(page.getByTestId('cart-checkout-btn')).toBeVisible();
});

test('if an owner changes one detail of the store, it changes everywhere, and all others stay as they were', async ({
  page,
  sandbox,
}) => {
  const answers = {
    anu_ano_ang_binebenta_mo: ['Oil, Flour, Asukal', 'Bigas'],
    paano_niyo_nalaman_ang_zentaro: 'YouTube',
  };
  await sandbox.changeStore('rosa.sarisari', { additionalInfo: JSON.stringify(answers) });
  const before = await sandbox.store();
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=CompleteStoreProfile');

  await step(page, 'businessnameinputscreen').tap();
  await expect(page.getByTestId('business-name')).toHaveValue(before.name);
  await page.getByTestId('business-name').fill('Bagong Rosa');
  await page.getByTestId('business-name-btn').tap();
  await expect(step(page, 'businessnameinputscreen')).toContainText('Bagong Rosa');

  await step(page, 'storeaddress2').tap();
  await page.getByLabel('Palatandaan').fill('tapat ng palengke');
  await page.getByTestId('delivery-address-continue-btn').tap();
  await expect(step(page, 'storeaddress2')).toContainText('(tapat ng palengke)');
  await step(page, 'storeaddress2').tap();
  await expect(page.getByLabel('Kalye')).toHaveValue('Mabini');

  await page.goto('/?open=OtherInformationScreen');
  await page.getByTestId('answer-online_shop_link').fill('https://rosa.example');
  await page.getByTestId('other-information-btn').tap();
  await expect(page.getByText('Naipadala na ang mga sagot mo')).toBeVisible();

  await openBook(page, 'suki_credit');
  await bookPart(page, 'suki-utang-row').filter({ hasText: 'Gemma' }).tap();
  await history(page, 'send-text-btn').tap();
  await expect(page.getByText(/sa Bagong Rosa/)).toBeVisible();

  const after = await sandbox.store();
  expect(JSON.parse(after.additionalInfo)).toEqual({ ...answers, online_store_link: 'https://rosa.example' });
  expect(after).toEqual({
    ...before,
    additionalInfo: after.additionalInfo,
    name: 'Bagong Rosa',
    address: {
      ...before.address,
      address: before.address.address.replace('beside the chapel', 'tapat ng palengke'),
      landmark: 'tapat ng palengke',
      // The street is now a part of `address`, so the field `street` is empty.
      street: '',
    },
  });
});

test('a place that is not in the lists has to be chosen again', async ({ page, sandbox }) => {
  const { address } = await sandbox.store();
  await sandbox.changeStore('rosa.sarisari', { address: { ...address, city: 'Bayan ng Marilao' } });
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=CompleteStoreProfile');
  await step(page, 'storeaddress2').tap();
  await page.getByRole('button', { name: 'Barangay, San Roque' }).tap();
  await choosePlaces(page, 'Marilao', 'Ibayo');
  await expect(step(page, 'storeaddress2')).toContainText('Ibayo, Marilao');
});

test('a new store is greeted, sends its photo, and isn’t asked again', async ({ page, sandbox }) => {
  await giveCamera(page);
  await startSignedIn(page, sandbox, 'nena.bagong', { [sessionKeys.IS_NEW_SELF_SIGNUP]: 'TRUE' });
  await page.getByTestId('education-1-next-btn').tap();
  await page.getByTestId('education-2-start-shopping-btn').tap();
  await page.getByTestId('account-created-btn').tap();
  await page.getByTestId('requirement-capturestoreimageconfirmationscreen').tap();
  await takePhoto(page);
  await expect(page.getByText('Naipadala na ang litrato')).toBeVisible();
  await expect(page.getByText('Tinitingnan namin')).toBeVisible();
  await page.getByTestId('requirements-leave-btn').tap();
  await expect(page.getByTestId('bottom-nav-bar-home')).toBeVisible();
  await page.reload();
  await expect(page.getByTestId('bottom-nav-bar-home')).toBeVisible();
  await expect(page.getByTestId('requirements-leave-btn')).toBeHidden();
});

test('each step that store credit asks for leads back to the list of steps', async ({ page, sandbox }) => {
  await giveCamera(page);
  await startSignedIn(page, sandbox, username);
  await sandbox.trouble('is_ledra_profile_complete', 'serverError');
  await page.goto('/?open=LedraUpgradeProfile');
  await page.getByTestId('load-again-btn').tap();
  await page.getByTestId('requirement-capturestoreimageconfirmationscreen').tap();
  await takePhoto(page);
  await expect(page.getByText('Mag-apply para sa Ledra')).toBeVisible();
  await page.getByTestId('requirement-locationconfirmation').tap();
  await page.getByTestId('location-find-btn').tap();
  await page.getByTestId('location-allow-btn').tap();
  await page.getByTestId('map-pin-save-btn').tap();
  await expect(page.getByText('Tinitingnan namin')).toHaveCount(2);
});

test('an order of one supplier that waits for the profile goes on where it was', async ({ page, sandbox }) => {
  await sandbox.changeStore('rosa.sarisari', { tier: 'BRONZE' });
  await rememberSignIn(page, sandbox);
  await fillCart(page, sandbox, { [noodles]: 20 });
  await page.goto('/?open=OrderHome');
  // The next screen offers deals only if the app has already received them, so wait for them here.
  await expect(page.getByText('Super Deals x 1')).toBeVisible();
  await page.getByText('Mag-checkout').tap();
  await page.getByText('Gamitin sa order').tap();
  await page.getByTestId('confirm-order-btn').tap();
  await page.getByTestId('complete-requirements-btn').tap();
  await confirm(page).tap();
  await expect(page.getByText('CART100').filter({ visible: true })).toBeVisible();
  await page.getByTestId('confirm-order-btn').tap();
  await expect(page.getByTestId('confirm-delivery-date-btn')).toBeVisible();
});

test('the pin decides who delivers, and is not saved where nobody delivers', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox);
  const known = async () => [
    (await sandbox.store()).address.cluster_id,
    await page.evaluate(() => JSON.parse(sessionStorage.getItem('storeline:STORE_PROFILE')!.slice(1)).cluster_id),
  ];
  const pinAt = async (latitude: number, longitude: number) => {
    await page.context().setGeolocation({ latitude, longitude });
    await page.goto('/?open=CompleteStoreProfile');
    await step(page, 'editmappin').tap();
    await page.getByTestId('map-pin-my-location-btn').tap();
    await page.getByTestId('map-pin-save-btn').tap();
  };
  await pinAt(14.7425, 121.6494);
  await expect(page.getByText('Hindi pa kami umaabot diyan')).toBeVisible();
  expect(await known()).toEqual(['12', '12']);
  await pinAt(14.5995, 120.9842);
  await expect.poll(known).toEqual(['14', '14']);
  await expect(confirm(page)).toBeEnabled();
});

test('the app asks for a tax number until the owner declines, and keeps a number after a new sign-in', async ({
  page,
  sandbox,
}) => {
  await sandbox.change({ settings: { edition: 'nuro' } });
  await startSignedIn(page, sandbox);
  const open = () => page.goto('/?open=CompleteStoreProfile');
  await open();
  await confirm(page).tap();
  await page.getByText('Don’t ask me again').tap();
  await page.getByTestId('gstin-skip-btn').tap();
  await expect(confirm(page)).toBeHidden();
  await open();
  await confirm(page).tap();
  await expect(confirm(page)).toBeHidden();

  await open();
  await step(page, 'addgstin').tap();
  const number = page.getByTestId('gstin');
  const save = page.getByTestId('gstin-continue-btn');
  await number.fill('22abcde1234f1z5');
  await save.tap();
  await expect(page.getByText('This is no valid GSTIN')).toBeVisible();
  await number.fill('22ABCDE1234F1Z5');
  await save.tap();
  await expect(step(page, 'addgstin')).toContainText('22ABCDE1234F1Z5');

  await signOut(page);
  await enterNumber(page);
  await enterSentCode(page, sandbox);
  await expect(page.getByTestId('bottom-nav-bar-account')).toBeVisible();
  await page.goto('/?open=MyAccountDetails');
  await expect(page.getByText('22ABCDE1234F1Z5')).toBeVisible();
});
