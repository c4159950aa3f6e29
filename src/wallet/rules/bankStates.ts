import { nameTable } from '@/contract/names/nameTable';

/** The results of linking a bank account, or of a top-up through the bank's page. */
export const BANK_STATES = nameTable([
  'LINKING_SUCCESS',
  'LINKING_FAILURE',
  'LINKING_UNAVAILABLE',
  'SERVICE_UNAVAILABLE',
  'TOPUP_FALIURE',
  'CANCELLED',
  'UNLINK_FAILURE',
]);
export type BankState = keyof typeof BANK_STATES;

export const BANK_ACCOUNT_ICON_NAMES = nameTable([
  'BANK',
  'LINK_ICON',
  'STEP',
  'STEP_LINE',
  'PLUS_ICON',
  'ERROR',
  'SUCCESS',
  'PENDING',
  'PROCESSING',
]);
