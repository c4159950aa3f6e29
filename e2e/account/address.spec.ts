import type { Page } from '@playwright/test';
import { comeToRest } from '../support/lookFirst';
import type { Sandbox } from '../support/sandbox';
import { pressDigits } from '../support/signIn';
import { createAccount, newNumber, register } from '../support/signUp';
import { expect, test } from '../support/test';

const marilao = { latitude: 14.7581, longitude: 120.9482 };
/** No supplier delivers to this place. */
const infanta = { latitude: 14.7425, longitude: 121.6494 };

const proceed = (page: Page) => page.getByTestId('delivery-address-continue-btn');
const unreached = (page: Page) => page.getByText('Hindi pa kami umaabot diyan');
const codeChoice = (page: Page) => page.getByTestId('otp-button');

/** Starts a sign-up, up to the screen for the store's address. */
const openAddress = async (page: Page, place?: typeof marilao) => {
  if (place) {
    await page.context().setGeolocation(place);
    await page.context().grantPermissions(['geolocation']);
  }
  await register(page);
  await page.getByText('Sari sari store').tap();
  if (!place) await page.getByTestId('location-skip-btn').tap();
  await page.getByLabel('Bahay o gusali').fill('14');
  await page.getByLabel('Kalye').fill('Mabini');
  if (place) await expect(page.getByRole('button', { name: 'Probinsya, Pumili' })).toBeHidden();
};

const choosePlaces = async (page: Page, ...names: string[]) => {
  await page.getByLabel('Kalye').press('Enter');
  for (const name of names) await page.getByRole('button', { name, exact: true }).tap();
  await expect(page.getByTestId('delivery-address-list')).toBeHidden();
};

const savedAddresses = async (sandbox: Sandbox) =>
  (await sandbox.requests('update_survey_by_mobile'))
    .map(({ fields }) => JSON.parse(String(fields.formData)))
    .filter(({ address }) => address);

test('the phone finds a new store’s place, and the owner moves the pin', async ({ page, sandbox }) => {
  await openAddress(page, marilao);
  await expect(page.getByRole('button', { name: 'Barangay, Abangan Norte' })).toBeVisible();
  await page.getByTestId('delivery-address-edit-pin-btn').tap();
  await expect(page.getByTestId('map-pin-my-location-btn')).toBeVisible();
  await page.mouse.move(200, 300);
  await page.mouse.down();
  await page.mouse.move(200, 400, { steps: 5 });
  await page.mouse.up();
  await page.getByTestId('map-pin-save-btn').tap();
  await expect(page.getByLabel('Kalye')).toHaveValue('Mabini');
  await proceed(page).tap();
  await expect(codeChoice(page)).toBeVisible();
  const [saved] = await savedAddresses(sandbox);
  expect(saved).toMatchObject({
    address: '14, Mabini St. ,Abangan Norte, Marilao, Bulacan',
    locality: 'Abangan Norte',
    cluster_id: '12',
  });
  expect(saved.point_x).toBeCloseTo(marilao.longitude);
  expect(saved.point_y).toBeGreaterThan(marilao.latitude);

  await codeChoice(page).tap();
  await expect(page.getByTestId('sign-up-otp-0')).toBeVisible();
  await pressDigits(page, await sandbox.lastCode(newNumber));
  await expect(page.getByTestId('sign-up-otp-0')).toBeHidden();
  const [enrolled] = await sandbox.requests('enroll_store');
  const { cluster_id, ...place } = JSON.parse(String(enrolled?.fields.formData));
  expect(place).toMatchObject({ point_y: saved.point_y, locality: 'Abangan Norte' });
  // The service may have sent the id back as a number.
  expect(String(cluster_id)).toBe('12');
});

test('an owner who shares no location chooses the place from lists', async ({ page, sandbox }) => {
  await register(page);
  await page.getByText('Sari sari store').tap();
  await page.getByTestId('location-find-btn').tap();
  await page.getByTestId('location-allow-btn').tap();
  await expect(page.getByTestId('toast')).toContainText('Ilagay na lang ang address.');
  await comeToRest(page);
  await page.getByLabel('Bahay o gusali').fill('14');
  await page.getByLabel('Kalye').fill('Mabini');
  await choosePlaces(page, 'Bulacan', 'Marilao', 'Ibayo');

  // The owner sees only cities of the chosen province, and finds "Santa Rosa" by typing "santar".
  await page.getByRole('button', { name: 'Probinsya, Bulacan' }).tap();
  await page.getByRole('button', { name: 'Laguna', exact: true }).tap();
  await page.getByTestId('delivery-address-search-input').fill('santar');
  await page.getByRole('button', { name: 'Santa Rosa', exact: true }).tap();
  await page.getByTestId('delivery-address-search-input').fill('marilao');
  await expect(page.getByText('Walang ganitong barangay dito.')).toBeVisible();
  await page.getByRole('button', { name: 'Isara' }).tap();
  // The list of barangays opens, because only the barangay is missing.
  await proceed(page).tap();
  await page.getByRole('button', { name: 'Dila', exact: true }).tap();

  await proceed(page).tap();
  await expect(codeChoice(page)).toBeVisible();
  expect(await savedAddresses(sandbox)).toMatchObject([{ city: 'Santa Rosa', locality: 'Dila', point_x: 0 }]);
  expect(await sandbox.requests('locality/get-gcu-details')).toHaveLength(0);
});

test('an owner is told that nobody delivers to a barangay, and can choose another', async ({ page }) => {
  await openAddress(page);
  await choosePlaces(page, 'Quezon', 'Infanta', 'Comon');
  await proceed(page).tap();
  await expect(unreached(page)).toBeVisible();
  await page.getByTestId('sign-up-modal-close-btn').tap();
  await page.getByRole('button', { name: 'Probinsya, Quezon' }).tap();
  for (const name of ['Bulacan', 'Marilao', 'Ibayo']) await page.getByRole('button', { name, exact: true }).tap();
  await proceed(page).tap();
  await expect(codeChoice(page)).toBeVisible();
});

test('an address that was being typed is still there after the app was closed', async ({ page }) => {
  await openAddress(page);
  await page.reload();
  await createAccount(page);
  await page.getByTestId('sign-up-continue-btn').tap();
  await page.getByText('Sari sari store').tap();
  await page.getByTestId('location-skip-btn').tap();
  await expect(page.getByLabel('Kalye')).toHaveValue('Mabini');
});

for (const hasWaitlist of [true, false]) {
  test(`a point that no delivery reaches leads to ${hasWaitlist ? 'the waiting list' : 'a notice'}`, async ({
    page,
    sandbox,
  }) => {
    await sandbox.change({ settings: { SHOW_NEW_UNSERVICEABLE_WAITLIST: hasWaitlist } });
    await openAddress(page, infanta);
    await proceed(page).tap();
    await expect(hasWaitlist ? page.getByTestId('waitlist-join-btn') : unreached(page)).toBeVisible();
    await expect(codeChoice(page)).toBeHidden();
  });
}

test('nothing is saved until the app knows whether somebody delivers to the store', async ({ page, sandbox }) => {
  await openAddress(page, marilao);
  await sandbox.trouble('locality/get-gcu-details', 'serverError');
  await proceed(page).tap();
  await expect(page.getByTestId('toast')).toContainText('hindi inaasahan');
  expect(await savedAddresses(sandbox)).toEqual([]);

  await sandbox.trouble('update_survey_by_mobile', 'serverError');
  await proceed(page).tap();
  await expect(page.getByTestId('toast')).toContainText('Hindi na-save');
  await proceed(page).tap();
  await expect(codeChoice(page)).toBeVisible();
});

test('a short sign-up never stops at the pin, and tells the delivery area if it is known', async ({
  page,
  sandbox,
}) => {
  await sandbox.change({ settings: { IS_MINIMAL_SIGNUP: true } });
  await page.context().setGeolocation(marilao);
  await page.context().grantPermissions(['geolocation']);
  await register(page);
  await page.getByText('Sari sari store').tap();
  await expect(page.getByRole('button', { name: 'Barangay, Abangan Norte' })).toBeVisible();
  await sandbox.trouble('locality/get-gcu-details', 'serverError', { times: 1 });
  for (const _ of ['without an answer', 'with one']) {
    await proceed(page).tap();
    await expect(codeChoice(page)).toBeVisible();
    await expect(page.getByTestId('toast')).toBeHidden();
    await page.goBack();
  }
  expect(await savedAddresses(sandbox)).toMatchObject([{ cluster_id: '' }, { cluster_id: '12' }]);
});
