import { AVAILABLE_PROVIDERS } from '@/contract/banks';
import type { BankPaymentOption, BankSource, LinkedBankAccounts, ProviderBank } from '@/contract/records/bank';
import { restPaths } from '@/contract/restPaths';
import { envConfig } from '@/core/settings/envConfig';
import { judgeAnswer } from '@/services/requests/onRestAPICompleted';
import { sendSignedIn } from '@/services/requests/sendSignedIn';
import { mergeProviderBanks } from '@/wallet/rules/providerBanks';

// For `useLoad`: each throws when it fails.

const { GET_LINKED_BANK_ACCOUNTS, GET_PAYMENT_OPTIONS, GET_XENDIT_SOURCES } = restPaths.TOKARA_WALLET;
const get = async <Data>(path: string) =>
  judgeAnswer(await sendSignedIn<Data | null>({ baseURL: envConfig.PAYMENTS_API_BASE_URL, path })).data.data;

/** The accounts that the store has linked, whatever their state, and the store at the service that links them. */
export const getLinkedBanks = async (): Promise<LinkedBankAccounts> =>
  (await get<LinkedBankAccounts>(GET_LINKED_BANK_ACCOUNTS)) ?? { accounts: [] };

/** The banks that can be linked. */
export const getProviderBanks = async (): Promise<ProviderBank[]> => {
  const [options, sources] = await Promise.all([
    get<BankPaymentOption[]>(GET_PAYMENT_OPTIONS),
    get<BankSource[]>(GET_XENDIT_SOURCES),
  ]);
  const ofXendit = (options ?? []).filter(({ provider }) => provider.id === AVAILABLE_PROVIDERS.XENDIT);
  return ofXendit.length ? mergeProviderBanks(sources ?? [], ofXendit) : [];
};
