import { restPaths } from '@/contract/paths/restPaths';
import type { Numeric } from '@/contract/records/values';
import { envConfig } from '@/core/settings/envConfig';
import type { RestFailure } from '@/services/requests/onRestAPICompleted';
import { useRestAPIs } from '@/services/requests/useRestAPIs';

const { BILL_PAYMENTS_API_BASE_URL, WALLETS_API_BASE_URL, TRANSACTION_HISTORY_API_BASE_URL } = envConfig;
const { GET_RECEIPT, GET_WALLET_RECEIPT, GET_HISTORY_RECEIPT } = restPaths.TRANSACTION_RECEIPT;

/** The services that send receipts, with their URLs. `history` has the receipts of all e-services. */
const receipts = {
  bills: { baseURL: BILL_PAYMENTS_API_BASE_URL, path: GET_RECEIPT, id: 'order_id' },
  wallets: { baseURL: WALLETS_API_BASE_URL, path: GET_WALLET_RECEIPT, id: 'wallet_order_id' },
  history: { baseURL: TRANSACTION_HISTORY_API_BASE_URL, path: GET_HISTORY_RECEIPT, id: 'order_id' },
} as const;

interface Receipt {
  orderId?: Numeric;
  onCompleted?: (address: string) => void;
  /** Runs if the request fails, or if there is no receipt. Without a receipt, `failure` is undefined. */
  onFailed?: (failure?: RestFailure) => void;
}

/** Asks the service for the URL of a sale's receipt. */
export const useGetDuriduReceipt = ({ orderId, onCompleted, onFailed }: Receipt) => {
  const { getData } = useRestAPIs<{ image?: string; receipt?: string } | null>({
    onCompleted: ({ data }) => {
      const address = data?.image || data?.receipt;
      if (address) onCompleted?.(address);
      else onFailed?.();
    },
    onFailed,
  });
  return {
    runGetReceipt: (source: keyof typeof receipts = 'history') => {
      const { id, ...service } = receipts[source];
      return getData({ ...service, params: { [id]: orderId } });
    },
  };
};
