import type { TokaraHistoryPage, TokaraLedgerEntry } from '@/contract/records/coins';
import { answered } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';
import { useLoad } from '@/services/requests/useLoad';
import { usePages } from '@/services/requests/usePages';

export const GET_TK_TRANSACTION_HISTORY = `
  query getLumoTokaraHistory($page: Int, $perPage: Int) {
    getLumoTokaraHistory: get_lumo_tokara_history(page: $page, per_page: $perPage) {
      current_page
      data {
        id accountId: account_id order_id loan_id telco_transaction_id coinsph_payment_request_id merchant_order_id
        store_refer_id tag_id debit credit is_blocked is_expiring is_grant expiring_time ref_loyality_point_id type
        remarks added_by modified_note modified_by action_type action_id additional_info added_merchant_id
        logged_in_user_id promotion_id uiGrouping: ui_grouping uiHeader: ui_header uiDetails: ui_details is_hidden
        createdAt: created_at updated_at ticketId: ticket_id
      }
    }
  }
`;

export const perPage = 10;

const loadEntries = async (variables: { page: number; perPage: number }) => {
  const { getLumoTokaraHistory } = await runOperation<{ getLumoTokaraHistory?: TokaraHistoryPage | null }>({
    query: GET_TK_TRANSACTION_HISTORY,
    location: 'GET_TK_TRANSACTION_HISTORY',
    variables,
  });
  return answered(getLumoTokaraHistory).data ?? [];
};

/** The three latest entries of the coin history. */
export const useLatestCoins = () => useLoad(() => loadEntries({ page: 1, perPage: 3 }));

/** The coin history in pages, the newest entries first. If `key` changes, it starts again from the first page. */
export const useGetTKTransactionHistory = (key?: string) =>
  usePages<TokaraLedgerEntry, number>(async (page = 1) => {
    const items = await loadEntries({ page, perPage });
    return { items, next: items.length ? page + 1 : undefined };
  }, key);
