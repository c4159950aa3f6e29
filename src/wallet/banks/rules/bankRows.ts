import type { LinkedBankAccount, ProviderBank } from '@/contract/records/bank';
import type { TopUpOption } from '@/contract/records/topUp';
import { bankTexts as texts } from '@/wallet/banks/texts';

/** A row in the list of linked accounts and banks. */
export type BankRow =
  | { kind: 'linkedHeader' }
  | { kind: 'title'; title: string }
  | { kind: 'linked'; account: LinkedBankAccount }
  | { kind: 'bank'; bank: ProviderBank }
  | { kind: 'online' | 'within24Hours'; option: TopUpOption };

interface Lists {
  accounts: readonly LinkedBankAccount[];
  banks: readonly ProviderBank[];
  online: readonly TopUpOption[];
  within24Hours: readonly TopUpOption[];
}

/** Adds a title above the rows, unless there are no rows. */
const titled = (title: string, rows: readonly BankRow[]): BankRow[] =>
  rows.length ? [{ kind: 'title', title }, ...rows] : [];

export const getBankRows = ({ accounts, banks, online, within24Hours }: Lists): BankRow[] => [
  ...(accounts.length ? [{ kind: 'linkedHeader' } as const] : []),
  ...accounts.map((account) => ({ kind: 'linked', account }) as const),
  ...titled(
    texts.LINK_A_BANK_ACCOUNT,
    banks.map((bank) => ({ kind: 'bank', bank })),
  ),
  ...titled(
    texts.ONLINE_BANKS,
    online.map((option) => ({ kind: 'online', option })),
  ),
  ...titled(
    texts.WITHIN_24_HOURS,
    within24Hours.map((option) => ({ kind: 'within24Hours', option })),
  ),
];
