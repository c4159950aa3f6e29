import type { LedraBillRecord } from '@/contract/records/credit';

/** The services name the transactions of a bill by a list, or by a text with commas. */
export const transactionIds = (ids: LedraBillRecord['credit_transaction_ids'] = []): readonly string[] =>
  (typeof ids === 'string' ? ids.split(',') : ids).map((id) => String(id).trim()).filter(Boolean);
