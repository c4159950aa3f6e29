import { type BrowserContext, expect, type Geolocation, type Page } from '@playwright/test';

export const newNumber = '09185550100';
export const field = (page: Page, key: 'fullname' | 'mobilenumber' | 'storename') =>
  page.getByTestId(`sign-up-${key}-field`);

/** Goes from the first screen, past the introduction, to the first step of a sign-up. */
export const createAccount = async (page: Page) => {
  await page.getByTestId('get-started-create-account-btn').tap();
  await expect(async () => {
    const next = page.getByTestId('get-started-continue-btn');
    if (await next.isVisible()) await next.tap({ timeout: 500 });
    await expect(field(page, 'fullname')).toBeVisible({ timeout: 500 });
  }).toPass();
};

/** Fills in the first step of a sign-up. The next step asks for the kind of business. */
export const register = async (page: Page, number = newNumber) => {
  await page.goto('/');
  await page.getByTestId('terms-data-privacy-modal-agree-btn').tap();
  await createAccount(page);
  // The Enter key leads to the next field.
  await field(page, 'fullname').fill('Luz Dela Cruz');
  await page.keyboard.press('Enter');
  await page.keyboard.type(number);
  await page.keyboard.press('Enter');
  await page.keyboard.type('Tindahan ni Luz');
  await page.getByTestId('sign-up-continue-btn').tap();
};

/** Starts a sign-up on a phone whose location is `place`, and enters the store's address. */
export const enterAddress = async (page: Page, context: BrowserContext, place: Geolocation) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation(place);
  await register(page);
  await page.getByText('Sari sari store').tap();
  await page.getByLabel('Bahay o gusali').fill('12');
  await page.getByLabel('Kalye').fill('Mabini');
  await expect(page.getByRole('button', { name: 'Probinsya, Pumili' })).toBeHidden();
  await page.getByTestId('delivery-address-continue-btn').tap();
};
