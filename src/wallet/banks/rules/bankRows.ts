import type { LinkedBankAccount, ProviderBank } from '@/contract/records/bank';
import type { StoredTopUpCategory, TopUpOption } from '@/contract/records/topUp';
import { TOPUP_CATEGORIES } from '@/contract/topUps';
import { bankTexts as texts } from '@/wallet/banks/texts';
import { getTopUpOptions, getVisibleTopUpOptions } from '@/wallet/rules/topUpOptions';

/** A row of the list of all that a store can do with banks. */
export type BankRow =
  | { kind: 'linkedHeader' }
  | { kind: 'title'; title: string }
  | { kind: 'linked'; account: LinkedBankAccount }
  | { kind: 'bank'; bank: ProviderBank }
  | { kind: 'online' | 'within24Hours'; option: TopUpOption };

interface Lists {
  accounts: readonly LinkedBankAccount[];
  banks: readonly ProviderBank[];
  categories: readonly StoredTopUpCategory[];
}

const { ONE_TIME_PAYMENT, BANK_ACCOUNT_ONLINE } = TOPUP_CATEGORIES;

/** A title stands only above rows. */
const titled = (title: string, rows: readonly BankRow[]): BankRow[] =>
  rows.length ? [{ kind: 'title', title }, ...rows] : [];

export const getBankRows = ({ accounts, banks, categories }: Lists): BankRow[] => {
  const online = getTopUpOptions(categories, ONE_TIME_PAYMENT);
  const within24Hours = getTopUpOptions(getVisibleTopUpOptions(categories, 'isVisible'), BANK_ACCOUNT_ONLINE);
  return [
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
};
