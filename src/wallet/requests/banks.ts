import { AVAILABLE_PROVIDERS, BANK_ACCOUNT_STATES } from '@/contract/banks';
import { restPaths } from '@/contract/paths/restPaths';
import type {
  BankLogin,
  BankPaymentOption,
  BankSource,
  LinkedBankAccount,
  LinkedBankAccounts,
  ProviderBank,
} from '@/contract/records/bank';
import { envConfig } from '@/core/settings/envConfig';
import { askUntilKnown } from '@/services/payments/askUntilKnown';
import { answered, noneIfRefused, refusalOf } from '@/services/requests/requestFailure';
import { sendSignedIn } from '@/services/requests/sendSignedIn';
import { isLinkActive } from '@/wallet/rules/bankAccounts';
import { mergeProviderBanks } from '@/wallet/rules/providerBanks';

// If loading fails, the functions in this file throw, because `useLoad` needs the error.

const {
  GET_LINKED_BANK_ACCOUNTS,
  GET_PAYMENT_OPTIONS,
  GET_XENDIT_SOURCES,
  LINK_ACCOUNT,
  RELINK_ACCOUNT,
  UNLINK_ACCOUNT,
} = restPaths.TOKARA_WALLET;
const baseURL = envConfig.PAYMENTS_API_BASE_URL;
const get = async <Data>(path: string) => (await sendSignedIn<Data | null>({ baseURL, path })).data;

const askLinkedBanks = async (): Promise<LinkedBankAccounts> => ({
  accounts: [],
  ...(await get<Partial<LinkedBankAccounts>>(GET_LINKED_BANK_ACCOUNTS)),
});

/**
 * Loads the store's linked accounts, in any state, and the store's record at the service that links accounts. If the
 * service refuses, the store has none yet.
 */
export const getLinkedBanks = async () =>
  (await askLinkedBanks().catch(noneIfRefused)) ?? ({ accounts: [] } as LinkedBankAccounts);

/**
 * Unlinks an account. If the request fails, the service may still have unlinked the account. So this function then
 * checks whether the account is gone.
 */
export const unlinkBank = async ({ id }: LinkedBankAccount) => {
  const request = { requestType: 'POST', baseURL, path: UNLINK_ACCOUNT, params: { xendit_account_id: id } } as const;
  try {
    await sendSignedIn(request);
    return { isUnlinked: true };
  } catch (failure) {
    const { accounts } = await askLinkedBanks();
    return { isUnlinked: !accounts.some((account) => account.id === id), reason: refusalOf(failure) };
  }
};

/** The banks that can be linked. */
export const getProviderBanks = async (): Promise<ProviderBank[]> => {
  const [options, sources] = await Promise.all([
    get<BankPaymentOption[]>(GET_PAYMENT_OPTIONS),
    get<BankSource[]>(GET_XENDIT_SOURCES),
  ]);
  const ofXendit = answered(options).filter(({ provider }) => Number(provider.id) === AVAILABLE_PROVIDERS.XENDIT);
  return ofXendit.length ? mergeProviderBanks(sources ?? [], ofXendit) : [];
};

/** The bank's page where the owner agrees to link an account. Each call gives a new page. */
export const getBankLogin = async (bank: Partial<ProviderBank> = {}, account?: Partial<LinkedBankAccount>) => {
  const isExpired = account?.status === BANK_ACCOUNT_STATES.EXPIRED;
  const { data: login } = await sendSignedIn<BankLogin | null>({
    requestType: 'POST',
    baseURL,
    path: isExpired ? RELINK_ACCOUNT : LINK_ACCOUNT,
    params: { xendit_source_id: bank.id, ...(isExpired && { xendit_account_id: account.id }) },
  });
  if (!login?.authorizer_url) throw new Error('The bank has no page to log in');
  return login;
};

const countAccounts = async ({ id }: Partial<ProviderBank>) => {
  const { accounts } = await getLinkedBanks();
  return accounts.filter((one) => isLinkActive(one.status) && String(one.xendit_source_id) === String(id)).length;
};

/**
 * Asks for the store's accounts again and again while the page of a bank is open. Calls `onLinked` once there is one more
 * at this bank. The returned function ends this earlier.
 */
export const followLink = (bank: Partial<ProviderBank>, onLinked: () => void) => {
  const before = countAccounts(bank).catch(() => Number.POSITIVE_INFINITY);
  return askUntilKnown(async () => (await countAccounts(bank)) > (await before) || undefined, onLinked);
};
