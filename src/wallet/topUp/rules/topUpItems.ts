import type { AccountInfo, LinkedBankAccount, ProviderBank } from '@/contract/records/bank';
import { parseJSONObjectString } from '@/core/values/json';
import { getProviderBank, isLinkActive } from '@/wallet/rules/bankAccounts';
import type { TopUpItem } from '@/wallet/rules/topUpOptions';
import { topUpTexts as texts } from '@/wallet/topUpTexts';

export type ListedItem = TopUpItem | LinkedBankAccount;

interface Row {
  heading: string;
  subheading: string;
  image: string;
  isExpired: boolean;
  /** The bank of a linked account. A way to top up has none. */
  bank?: Partial<ProviderBank>;
}

/** True for a linked account, because only linked accounts have the id of a bank. */
export const isAccount = (item: ListedItem): item is LinkedBankAccount => 'xendit_source_id' in item;

/** The content of a row, for a way to top up or for a linked account. */
export const unifyTopUpOptionsData = (item: ListedItem, providerBanks: readonly ProviderBank[]): Row => {
  if (!isAccount(item)) {
    const { heading = '', subheading = '', image_source, imageSource } = item;
    return { heading, subheading, image: image_source || imageSource || '', isExpired: false };
  }
  const bank = getProviderBank(providerBanks, item.xendit_source_id);
  const { account_details = '' } = parseJSONObjectString<AccountInfo>(item.account_info);
  const isExpired = !isLinkActive(item.status);
  return {
    heading: `${bank.source?.name ?? ''} ${String(account_details).slice(-4)}`,
    subheading: isExpired ? texts.LINKING_EXPIRED : '',
    image: bank.source?.image_source ?? '',
    isExpired,
    bank,
  };
};
