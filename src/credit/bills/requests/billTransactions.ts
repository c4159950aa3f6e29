import { storageKeys } from '@/contract/names/storageKeys';
import { restPaths } from '@/contract/paths/restPaths';
import type { CreditTransactionRecord, LedraBillRecord } from '@/contract/records/credit';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { toNumber } from '@/core/values/numbers';
import { transactionIds } from '@/credit/rules/transactionIds';
import { answered } from '@/services/requests/requestFailure';
import { sendSignedIn } from '@/services/requests/sendSignedIn';

const service = { baseURL: envConfig.VELORA_API_BASE_URL, path: restPaths.MY_LEDRA.GET_TRANSACTIONS };
const accountIds = () => `[${keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID)}]`;

/**
 * The filter that finds the purchases on a bill. It usually contains the bill's number. The current bill has no number
 * yet, so its filter contains the ids of the purchases.
 */
export const billFilter = ({ id, credit_transaction_ids }: LedraBillRecord) => {
  const number = toNumber(id);
  const isKnown = number !== 0;
  return {
    account_ids: accountIds(),
    credit_info_id: number,
    credit_transaction_ids: number < 0 ? `[${transactionIds(credit_transaction_ids).join()}]` : '',
    is_confirmed: isKnown ? 1 : '',
    status: isKnown ? '["SUCCESS"]' : [],
  };
};

export const billTransactionsRequest = (bill: LedraBillRecord) => ({ ...service, params: billFilter(bill) });

/** Loads one page of all store-credit transactions. */
export const loadTransactions = async (page = 1) => {
  const { data } = await sendSignedIn<{ data?: readonly CreditTransactionRecord[] } | null>({
    ...service,
    params: { account_ids: accountIds(), page },
  });
  const items = answered(data).data ?? [];
  return { items, next: items.length ? page + 1 : undefined };
};
