import type { Sandbox } from './support/sandbox';
import { createAccount, field, newNumber, register } from './support/signUp';
import { expect, test } from './support/test';

/** The forms that the services were given by one operation, in their order. */
const forms = async (sandbox: Sandbox, operation: string) =>
  (await sandbox.requests(operation)).map(({ fields }) => JSON.parse(String(fields.formData)));

test('a number that has a store is told so, and leads to its login', async ({ page, sandbox }) => {
  await register(page, '0917 123 4567');
  await page.getByTestId('account-exists-sheet-primary-btn').tap();
  await expect(page.getByText('0917 123 4567')).toBeVisible();
  await expect(page.getByTestId('otp-button')).toBeVisible();
  expect([...(await forms(sandbox, 'insert_survey')), ...(await forms(sandbox, 'update_survey_by_mobile'))]).toEqual(
    [],
  );
});

test('a sign-up that was cut off goes on with what it knew', async ({ page, sandbox }) => {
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
