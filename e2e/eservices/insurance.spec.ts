import type { Page } from '@playwright/test';
import { rememberSignIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const gina = 'gina.ginto';

const fill = (page: Page, field: string, text: string) => page.getByTestId(`insurance-${field}`).fill(text);
const choose = async (page: Page, field: string, option: string) => {
  await page.getByTestId(`insurance-${field}-select-input`).tap();
  await page.getByRole('button', { name: option, exact: true }).tap();
};
const pickDay = async (page: Page, field: string, day: string) => {
  await page.getByTestId(`insurance-${field}-select-input`).tap();
  await page.getByTestId('dateTimePicker').fill(day);
};
const goOn = async (page: Page) => {
  await page.getByRole('checkbox').last().tap();
  await page.getByTestId('insurance-continue-btn').last().tap();
};

test('a gold store registers once though the answer is lost, and corrects its number', async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 390, height: 1400 });
  await rememberSignIn(page, sandbox, gina);
  await page.goto('/?open=MyInsurance');
  await page.getByText('Kumuha ng insurance').tap();
  await page.getByTestId('insurance-register-btn').tap();

  await pickDay(page, 'dob', '2015-03-01');
  await expect(page.getByText('Hindi pasok ang edad')).toBeVisible();
  await page.getByTestId('insurance-age-btn').tap();
  await expect(page.getByText('Hindi pasok ang edad')).toBeHidden();
  await pickDay(page, 'dob', '1980-03-01');
  await goOn(page);

  await fill(page, 'firstname', 'Gina');
  await fill(page, 'middlename', 'Reyes');
  await fill(page, 'familyname', 'Evangelista');
  await goOn(page);

  await page.getByTestId('insurance-contact').pressSequentially('09171234515');
  await expect(page.getByTestId('insurance-contact')).toHaveValue('(917) 123 4515');
  await fill(page, 'citizenship', 'Filipino');
  await fill(page, 'placeofbirth', 'Marilao, Bulacan');
  // The app opens the next list of choices by itself.
  await choose(page, 'gender', 'Babae');
  await page.getByRole('button', { name: 'Kasal', exact: true }).tap();
  await goOn(page);

  await fill(page, 'beneficiaryfirstname', 'Noel');
  await fill(page, 'beneficiaryfamilyname', 'Evangelista');
  await choose(page, 'beneficiaryrelation', 'Asawa');
  await pickDay(page, 'beneficiarydob', '1979-01-05');
  await fill(page, 'beneficiarycontact', '+63 918 555 0142');
  await goOn(page);

  // The service registers the owner, but its answer is lost.
  await sandbox.trouble('POST registration', 'answerLost');
  await page.getByTestId('insurance-submit-btn').tap();
  await expect(page.getByText('Naka-register ka na!')).toBeVisible({ timeout: 20_000 });
  expect(await sandbox.requests('POST registration')).toHaveLength(1);
  await page.getByTestId('insurance-status-back-btn').tap();

  await page.goto('/?open=MyInsurance');
  await page.getByText('I-check ang detalye ko').tap();
  await expect(page.getByTestId('insurance-beneficiarydob-select-input')).toContainText('1979/01/05');
  await fill(page, 'contact', '0917 555 0199');
  await goOn(page);
  await expect(page.getByText('Naka-register ka na!')).toBeVisible();
  const { registration } = (await sandbox.store(gina)).insurance;
  expect(registration).toMatchObject({
    mobile: '+639175550199',
    birthdate: '1980-03-01',
    beneficiaries: [{ mobile: '+639185550142', birthdate: '1979-1-5' }],
  });
});
