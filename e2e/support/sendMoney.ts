import { expect, type Page } from '@playwright/test';

/** Finds only visible elements, because the screens below the open one stay in the page. */
export const shown = (page: Page, id: string | RegExp) => page.getByTestId(id).filter({ visible: true });
export const tap = (page: Page, id: string | RegExp) => shown(page, id).tap();

export const choosePartner = async (page: Page, name: string, way: 'send' | 'receive' = 'send') => {
  await page.goto('/?open=EServicesHome');
  await page.getByTestId('services-home').getByText('Vuri Rovori', { exact: true }).tap();
  await tap(page, `remittance-${way}`);
  await page.getByText(name, { exact: true }).filter({ visible: true }).tap();
};

export const nameField = 'remittance-text-buong-pangalan';
export const mobileField = 'remittance-phone-mobile-number';
export const amountField = 'remittance-number-halaga';

/** Fills in one form of a remittance. `entries` holds the text for each field. */
export const fill = async (page: Page, place: string, entries: Readonly<Record<string, string>>) => {
  await tap(page, `remittance-${place}`);
  for (const [field, entry] of Object.entries(entries)) await shown(page, field).fill(entry);
  await tap(page, 'remittance-form-save-btn');
  await expect(shown(page, 'remittance-form-save-btn')).toBeHidden();
};

/** Fills in all forms of a remittance, with a partner who doesn't ask for pictures. */
export const fillRemittance = async (page: Page, amount: string, receiver = '0918 555 0177') => {
  await choosePartner(page, 'Padala Agad');
  await fill(page, 'group-sender', { [nameField]: 'Maximina Cruz', [mobileField]: '0917 555 0188' });
  await fill(page, 'group-receiver', { [nameField]: 'Arnelito Macaraeg', [mobileField]: receiver });
  await fill(page, 'group-transfer', { [amountField]: amount });
};

/** Fills in a remittance, and goes on to its payment. */
export const openRemittancePayment = async (page: Page, amount: string, receiver?: string) => {
  await fillRemittance(page, amount, receiver);
  await tap(page, 'remittance-groups-continue-btn');
  await tap(page, 'remittance-confirm-btn');
};
