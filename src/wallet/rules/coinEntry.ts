import type { TokaraLedgerEntry } from '@/contract/records/coins';
import { toNumber } from '@/core/values/numbers';

type Entry = Partial<TokaraLedgerEntry>;

export const isDebit = ({ debit }: Entry) => toNumber(debit) !== 0;

export const titleOf = ({ uiHeader, uiDetails, remarks }: Entry) => uiHeader || uiDetails || remarks || '';
