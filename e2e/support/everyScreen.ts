import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { openScreen } from './openScreen';

const contact = { id: '1', first_name: 'Nena', last_name: 'Cruz', phone_number: '09171234567' };
const transaction = { debit: 50, credit: 0, created_at: '2026-01-15 08:00:00' };
const supplier = { merchantId: '1', merchantName: 'Storeline Direct' };
const mobile = contact.phone_number;

/**
 * Parameters that these screens normally get from the screen before. Without parameters, these screens are empty or
 * can't open.
 */
const parameters: Readonly<Record<string, object>> = {
  AddSukiCustomer: { contact },
  AddTransaction: { contact: { ...contact, transactions: [] } },
  InputAmountScreen: { option: { credit_limit_id: 1, type: 'overall', type_id: 1, max_limit: '5000' } },
  LedraBillSummary: { bill: { id: 1 } },
  LedraOnboarding: { ledraOnBoardingSource: 'BORROW' },
  LinkBankAccount: { fromTopUpOptions: true },
  LoginMethod: { mobile },
  MessageDetails: { item: { id: '1' } },
  MiraboConfirmRedemption: { voucher: {} },
  MiraboExternalRedemptionStatus: { status: 'FAILED', voucher: {} },
  MissionDetails: { mission: { id: '1' } },
  OrderConfirm: supplier,
  OrderPerMerchant: supplier,
  Product: { productTemplateId: '00000000-0000-4000-8000-000000100000' },
  ProductShelfUI: { merchantId: '1' },
  PrivateVerifyOTPForMPIN: { mobile, source: 'create' },
  RemittancePartner: { data: [], flow: 'send', eServiceType: 'remittance' },
  ReportIssueStates: { refId: '7' },
  ReturnsList: { orderDetails: {} },
  Search: { searchText: 'Gatasa' },
  TopUpInstructions: { topUpOption: { category_id: 1, heading: 'Bank' } },
  TransactionDetails: { transaction, contact },
  TransactionHistory: { contact },
  VerifyOtp: { mobile },
  VerifySukiCustomer: { contact },
};

const src = join(__dirname, '../../src');
const tables = readdirSync(src)
  .filter((folder) => !['app', 'core'].includes(folder) && readdirSync(join(src, folder)).includes('routes.ts'))
  .flatMap((folder) => Object.entries<Readonly<Record<string, string>>>(require(join(src, folder, 'routes.ts'))))
  // A signed-in owner can't open the screens in `publicStack`, and the screens in `tabs` are also in other tables. So
  // leave out both.
  .filter(([name]) => !['publicStack', 'tabs'].includes(name));

/**
 * The first route to each screen that a signed-in owner can open. Routes to a stack are left out, because the screens
 * of the stack have routes of their own.
 */
const routes = tables
  .flatMap(([, table]) => Object.entries(table))
  .filter(([, screen]) => !screen.endsWith('Stack'))
  .map(([route, screen]) => [screen, route] as const);
export const everyScreen = [...new Set(new Map(routes.reverse()).values())];

/** Opens the screen as the first page of the app. */
export const openFirst = (page: Page, name: string) => openScreen(page, name, parameters[name] ?? {});

/** Opens the screen over the current screen, without loading the page again. */
export const openOver = (page: Page, name: string) =>
  page.evaluate((detail) => dispatchEvent(new CustomEvent('storeline:open', { detail })), {
    name,
    params: parameters[name] ?? {},
  });

/**
 * Closes the screens that were opened over the tabs. A screen doesn't close while its payment is in progress. In that
 * case, this loads the app again.
 */
export const closeOver = async (page: Page) => {
  await openOver(page, 'App');
  const home = page.getByTestId('bottom-nav-bar-home');
  await home.waitFor({ timeout: 2000 }).catch(() => page.goto('/'));
};
