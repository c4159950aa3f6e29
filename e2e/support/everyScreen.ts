import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from '@playwright/test';

const contact = { id: '1', first_name: 'Nena', last_name: 'Cruz', phone_number: '09171234567' };
const transaction = { debit: 50, credit: 0, created_at: '2026-01-15 08:00:00' };
const mobile = contact.phone_number;

/** What these can't be opened without: the screens before them give it. */
const parameters: Readonly<Record<string, object>> = {
  AddSukiCustomer: { contact },
  InputAmountScreen: { option: { credit_limit_id: 1, type: 'overall', type_id: 1, max_limit: '5000' } },
  LedraBillSummary: { bill: { id: 1 } },
  LoginMethod: { mobile },
  MessageDetails: { item: { id: '1' } },
  MiraboConfirmRedemption: { voucher: {} },
  MiraboExternalRedemptionStatus: { status: 'FAILED', voucher: {} },
  MissionDetails: { mission: { id: '1' } },
  OrderPerMerchant: { merchantId: '1', merchantName: 'Storeline Direct' },
  PrivateVerifyOTPForMPIN: { mobile, source: 'create' },
  RemittancePartner: { data: [], flow: 'send', eServiceType: 'remittance' },
  ReportIssueStates: { refId: '7' },
  ReturnsList: { orderDetails: {} },
  TopUpInstructions: { topUpOption: { category_id: 1, heading: 'Bank' } },
  TransactionDetails: { transaction, contact },
  TransactionHistory: { contact },
  VerifyOtp: { mobile },
  VerifySukiCustomer: { contact },
};

const src = join(__dirname, '../../src');
const tables = readdirSync(src)
  .filter((folder) => !['app', 'core'].includes(folder) && readdirSync(join(src, folder)).includes('routes.ts'))
  .flatMap((folder) => Object.entries<object>(require(join(src, folder, 'routes.ts'))))
  .filter(([name]) => name !== 'publicStack');

/** The routes of a signed-in owner's app. */
export const everyScreen = [...new Set(tables.flatMap(([, table]) => Object.keys(table)))];

/** Opens one of them over the others, without loading the page anew. */
export const openOver = (page: Page, name: string) =>
  page.evaluate((detail) => dispatchEvent(new CustomEvent('storeline:open', { detail })), {
    name,
    params: parameters[name] ?? {},
  });
