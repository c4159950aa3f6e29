import { BANK_ACCOUNT_STATES, type FIELDS } from '@/contract/banks';
import type { AccountInfo, LinkedBankAccount, ProviderBank, SelectedBankAccount } from '@/contract/records/bank';
import { parseJSONObjectString } from '@/core/values/json';

/** Finds the bank of a linked account by the account's source id. */
export const getProviderBank = (
  providerBanks: readonly ProviderBank[] = [],
  sourceId?: string | number,
): Partial<ProviderBank> => providerBanks.find(({ id }) => String(id) === String(sourceId)) ?? {};

/**
 * Returns an id of the account's bank at the payment service. Each bank has two ids there, and `field` selects one.
 * @public
 */
export const getTypeId = (
  sourceId: string | number | undefined,
  field: typeof FIELDS.PROVIDER_ID | typeof FIELDS.SOURCE_ID,
  providerBanks?: readonly ProviderBank[],
) => getProviderBank(providerBanks, sourceId)[field];

const words = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(' ');

/** Shows only the last four characters of the account number, because this text is also sent in events. */
export const getBankAccountNumberWithAstericks = ({ account_details = '' }: AccountInfo) =>
  String(account_details)
    .replace(/\W/g, '')
    .replace(/\w(?=\w{4})/g, '*');

export const getBankNameWithAccountType = (name: string | undefined, { account_type }: AccountInfo) =>
  words(name, account_type);
export const getBankNameWithAccountNumber = (name: string | undefined, account: AccountInfo) =>
  words(name, getBankAccountNumberWithAstericks(account));

/** The texts for an account's row, and the bank of the account. */
export const describeAccount = (account: LinkedBankAccount, providerBanks?: readonly ProviderBank[]) => {
  const bank = getProviderBank(providerBanks, account.xendit_source_id);
  const info = parseJSONObjectString<AccountInfo>(account.account_info);
  return {
    bank,
    heading: getBankNameWithAccountType(bank.source?.name, info),
    subHeading: getBankAccountNumberWithAstericks(info),
    imageSource: bank.source?.image_source,
  };
};

/** The linked account that will pay, with the names to show for it. Without a known bank, the names are missing. */
export const selectAccount = (
  account: LinkedBankAccount,
  providerBanks?: readonly ProviderBank[],
): SelectedBankAccount => {
  const { bank, heading, imageSource } = describeAccount(account, providerBanks);
  if (!bank.id) return account;
  const info = parseJSONObjectString<AccountInfo>(account.account_info);
  return {
    ...account,
    name: getBankNameWithAccountNumber(bank.source?.name, info),
    nameWithAccountType: getBankNameWithAccountNumber(heading, info),
    image: imageSource,
  };
};

export const isLinkActive = (status?: string) => status === BANK_ACCOUNT_STATES.ACTIVE;
