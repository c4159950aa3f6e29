import type { LedraBillRecord } from '@/contract/records/credit';

/** The ids of a bill's transactions as a list. Some services send them as a text with commas. */
export const transactionIds = (ids: LedraBillRecord['credit_transaction_ids'] = []): readonly string[] =>
  (typeof ids === 'string' ? ids.split(',') : ids).map((id) => String(id).trim()).filter(Boolean);
