import { restPaths } from '@/contract/paths/restPaths';
import type { ServiceSale } from '@/contract/records/eServicePayment';
import { envConfig } from '@/core/settings/envConfig';
import { sendSignedIn } from '@/services/requests/sendSignedIn';
import { usePages } from '@/services/requests/usePages';

const getTransactionHistory =
  (search: string) =>
  async (page = 1) => {
    const { data } = await sendSignedIn<readonly ServiceSale[] | null>({
      baseURL: envConfig.TRANSACTION_HISTORY_API_BASE_URL,
      path: restPaths.TRANSACTION_HISTORY.GET_HISTORY,
      requestType: 'GET',
      params: { page, search },
    });
    const items = data ?? [];
    // An empty page means that there are no more sales.
    return { items, next: items.length ? page + 1 : undefined };
  };

/** Loads all sales, or those that match a search. The full list stays loaded during a search. */
export const useSales = (search: string) => {
  const all = usePages<ServiceSale, number>(getTransactionHistory(''), 'all');
  const found = usePages<ServiceSale, number>(getTransactionHistory(search), search || false);
  return search ? found : all;
};
