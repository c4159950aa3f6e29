import type { Sandbox } from '../support/sandbox';
import { pressDigits } from '../support/signIn';
import { createAccount, enterAddress, field, newNumber, register } from '../support/signUp';
import { expect, test } from '../support/test';

/** The forms that the app has sent with this operation, the oldest first. */
const forms = async (sandbox: Sandbox, operation: string) =>
  (await sandbox.requests(operation)).map(({ fields }) => JSON.parse(String(fields.formData)));

test('a new store signs up step by step, and is open', async ({ page, context, sandbox }) => {
  await enterAddress(page, context, { latitude: 14.7581, longitude: 120.9482 });
  await page.getByTestId('otp-button').tap();
  await expect(page.getByTestId('sign-up-otp-0')).toBeVisible();
  await pressDigits(page, '000000');
  await expect(page.getByRole('alert')).toContainText('2 subok na lang');
  await page.getByTestId('verify-otp-try-again-btn').tap();
  await pressDigits(page, await sandbox.lastCode(newNumber));

  await expect(page.getByTestId('sign-up-otp-0')).toBeHidden();
  expect(await sandbox.store('store.5550100')).toMatchObject({
    name: 'Tindahan ni Luz',
    ownerName: 'Luz Dela Cruz',
    mobile: newNumber,
    storeFormat: 'Sari sari store',
    address: { home_details: '12', street: 'Mabini', city: 'Marilao', province: 'Bulacan', point_y: 14.7581 },
  });
  await page.reload();
  await expect(page.getByTestId('education-1-header')).toContainText('Luz Dela Cruz');
  await page.getByTestId('education-1-next-btn').tap();
  await page.getByTestId('education-2-start-shopping-btn').tap();
  await page.getByTestId('account-created-btn').tap();
  await page.getByTestId('requirements-leave-btn').tap();
  await expect(page.getByTestId('bottom-nav-bar-home')).toBeVisible();

  await page.reload();
  await expect(page.getByTestId('bottom-nav-bar-home')).toBeVisible();
  await expect(page.getByTestId('education-1-next-btn')).toBeHidden();
  expect(await sandbox.requests('enroll_store')).toHaveLength(1);
});

test('an owner whose place is not reached yet joins the waitlist', async ({ page, context, sandbox }) => {
  await enterAddress(page, context, { latitude: 14.7425, longitude: 121.6494 });
  await page.getByTestId('waitlist-palengke-check-box').tap();
  await page.getByTestId('waitlist-supplier-input').fill('Aling Puring');
  await page.getByTestId('waitlist-join-btn').tap();
  await page.getByTestId('sign-up-modal-close-btn').tap();
  await expect(page.getByTestId('get-started-create-account-btn')).toBeVisible();
  const joined = (await sandbox.requests('update_survey_by_mobile')).at(-1);
  expect(joined?.fields).toMatchObject({ isWaitlisted: true, suppliers: ['Palengke', 'Aling Puring'] });
  expect(JSON.parse(String(joined?.fields.formData))).toMatchObject({ point_y: 14.7425, point_x: 121.6494 });
});

test('an owner whose number already has a store is told so, and can log in', async ({ page, sandbox }) => {
  await register(page, '0917 123 4567');
  await expect(page.getByRole('dialog', { name: 'May account na ang number na ito' })).toBeVisible();
  await page.getByTestId('account-exists-sheet-primary-btn').tap();
  await expect(page.getByText('0917 123 4567')).toBeVisible();
  await expect(page.getByTestId('otp-button')).toBeVisible();
  expect([...(await forms(sandbox, 'insert_survey')), ...(await forms(sandbox, 'update_survey_by_mobile'))]).toEqual(
    [],
  );
});

test('a sign-up that was cut off goes on with all that was entered', async ({ page, sandbox }) => {
  await register(page);
  await page.getByText('Online Seller').tap();
  await expect(page.getByTestId('informational-submit-btn')).toBeVisible();

  await page.reload();
  await createAccount(page);
  await expect(field(page, 'mobilenumber')).toHaveValue('918 555 0100');
  await expect(field(page, 'storename')).toHaveValue('Tindahan ni Luz');
  await field(page, 'storename').fill('Luz Online');
  await page.getByTestId('sign-up-continue-btn').tap();
  await expect(page.getByText('Online Seller')).toBeVisible();
  const [first] = await forms(sandbox, 'insert_survey');
  expect(first).toMatchObject({ contact_no: newNumber, first_name: 'Luz', last_name: 'Dela Cruz' });
  expect((await forms(sandbox, 'update_survey_by_mobile')).at(-1)).toMatchObject({
    store_name: 'Luz Online',
    store_format: 'Online Seller',
  });
});

test('a business that is not served yet answers its questions and ends at the first screen', async ({
  page,
  sandbox,
}) => {
  await register(page);
  await page.getByText('Wholesaler').tap();
  await page.getByText('Higit sa 50').tap();
  await page.getByText('Inumin').tap();
  await page.getByTestId('informational-submit-btn').tap();
  await page.getByTestId('sign-up-modal-close-btn').tap();
  await expect(page.getByTestId('get-started-create-account-btn')).toBeVisible();
  const saved = (await forms(sandbox, 'update_survey_by_mobile')).at(-1);
  expect(JSON.parse(saved.additional_information)).toEqual({
    'Ilang customer ang bumibili sa iyo sa isang araw?': 'Higit sa 50',
    'Ano ang pinakamabenta mo?': ['Inumin'],
  });
});

test('a step that could not be saved can be taken again', async ({ page, sandbox }) => {
  await sandbox.trouble('is_store_exists_v2', 'serverError');
  await register(page);
  await expect(page.getByTestId('toast')).toBeVisible();
  await page.getByTestId('sign-up-continue-btn').tap();
  await sandbox.trouble('update_survey_by_mobile', 'serverError');
  await page.getByText('Laundromat').tap();
  await expect(page.getByTestId('toast')).toContainText('Hindi na-save');
  await page.getByText('Laundromat').tap();
  await expect(page.getByTestId('informational-submit-btn')).toBeVisible();
});
