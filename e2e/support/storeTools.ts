import type { Page } from '@playwright/test';
import { servicePaths } from '../../src/contract/paths/services';
import type { SukiTransaction } from '../../src/contract/records/customer';
import { day, hour, setClocks, toDate } from './clocks';
import type { Sandbox } from './sandbox';
import { startSignedIn } from './startSignedIn';

const rosa = 'rosa.sarisari';

const shown = (page: Page, id: string) => page.getByTestId(id).filter({ visible: true });

/**
 * Opens the app on a Monday at nine, for a store that hasn't entered its cash or any expenses yet. In the sandbox,
 * these are the stores without orders.
 */
export const startOnMonday = async (page: Page, sandbox: Sandbox) => {
  const monday = (Math.ceil((Date.now() / day + 3) / 7) * 7 - 3) * day + hour;
  await sandbox.changeStore(rosa, { orderCount: 0 });
  await setClocks(page, sandbox, monday);
  await startSignedIn(page, sandbox);
  return monday;
};

const signIn = async (sandbox: Sandbox) => {
  const { access_token } = await sandbox.openSession(rosa);
  return { authorization: `Bearer ${access_token}` };
};

/** Sells load for 50 pesos to a customer. */
export const sellLoad = async (page: Page, sandbox: Sandbox, order_id: string) => {
  const { accountId: account_id } = await sandbox.store(rosa);
  await page.request.post(`${servicePaths.TELCO_API_BASE_URL}load`, {
    headers: await signIn(sandbox),
    data: {
      order_id,
      account_id,
      provider: 'HUNI',
      sku_id: 100,
      phone_number: '09181234567',
      amount: 50,
      payment_mode: 'PMORA',
    },
  });
};

/** Acts as another phone of the same store. Returns functions that change the cash, the customers and the ledger. */
export const onOtherPhone = async (page: Page, sandbox: Sandbox) => {
  const headers = await signIn(sandbox);
  const change = (mutation: string) =>
    page.request.post(servicePaths.API_URI, { headers, data: { query: `mutation { ${mutation} { id } }` } });
  const entriesPath = `${servicePaths.DOCUMENTS_BASE_URL}transactions`;
  return {
    saveCash: (cash: string) => change(`update_store_cash(cash: "${cash}")`),
    addCustomer: (number: string, name: string) =>
      change(`add_to_suki_book(mobile_number: "${number}", first_name: "${name}")`),
    write: (id: string, entry: Partial<SukiTransaction>) =>
      page.request.post(`${entriesPath}/${id}`, { headers, data: entry }),
    correct: async (remarks: string, changes: Partial<SukiTransaction>) => {
      const answer = await page.request.get(entriesPath, { headers });
      const { data } = (await answer.json()) as { data: SukiTransaction[] };
      const entry = data.find((one) => one.remarks === remarks);
      await page.request.patch(`${entriesPath}/${entry?.documentId}`, { headers, data: changes });
    },
  };
};

export const cashPart = (page: Page, id: string) => shown(page, `cash-manager-${id}`);
export const expenses = (page: Page) => cashPart(page, 'home-expense-amount-txt');

/** The sum of the amounts on screen, in centavos. */
export const centavosOf = (amounts: string[]) =>
  amounts.reduce((sum, text) => sum + Math.round(Number(text.replace(/[^\d.-]/g, '')) * 100), 0);

interface Expense {
  amount: string;
  /** A future day, such as "2027-01-05". Without it, the expense is for today. */
  plannedFor?: string;
  category: string;
  details?: string;
}

export const fillExpense = async (page: Page, { amount, plannedFor, category, details }: Expense) => {
  await cashPart(page, 'home-add-expense-btn').or(page.getByTestId('empty-list-btn')).filter({ visible: true }).tap();
  await cashPart(page, 'add-expense-amount-input-field').fill(amount);
  await cashPart(page, `add-expense-${plannedFor ? 'future-expense' : 'date-today'}`).tap();
  if (plannedFor) {
    await cashPart(page, 'add-expense-date-picker-select-input').getByRole('button').tap();
    await page.locator('input[type=date]').fill(plannedFor);
  }
  await cashPart(page, 'add-expense-category-picker-select-input').getByRole('button').tap();
  await page.getByRole('radio', { name: category, exact: true }).tap();
  if (details) await cashPart(page, 'add-expense-details').fill(details);
};
export const saveExpense = (page: Page) => cashPart(page, 'add-expense-save-expense-btn').tap();

export const bookPart = shown;
/** Finds an element on a customer's page, which shows the history of the customer's debts and payments. */
export const history = (page: Page, id: string) => shown(page, `suki-utang-transaction-${id}`);
export const entries = (page: Page) => history(page, 'row');
export const openBook = (page: Page, book: 'suki_book' | 'suki_credit') => page.goto(`/?link=storeline://open/${book}`);

export const fillCredit = async (page: Page, amount: string, due = toDate(Date.now() + 7 * day)) => {
  await history(page, 'lend-btn').tap();
  await shown(page, 'suki-utang-credit-amount-input-field').fill(amount);
  await shown(page, 'suki-utang-credit-due-date-input-field-select-input').tap();
  await page.getByTestId('dateTimePicker-date').fill(due);
  await shown(page, 'suki-utang-credit-details-input-field').fill('Bigas');
};
export const saveCredit = (page: Page) => shown(page, 'suki-utang-credit-save-btn');

export const takePayment = async (page: Page, amount: string) => {
  await history(page, 'payment-btn').tap();
  await shown(page, 'suki-utang-pay-amount-input-field').fill(amount);
  await shown(page, 'suki-utang-pay-save-btn').tap();
};
