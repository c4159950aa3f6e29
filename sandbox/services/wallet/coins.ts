import { PIMORAS_DISPUTES } from '@/contract/coins';
import { restPaths } from '@/contract/paths/restPaths';
import { numberedPage } from '../../paging';
import { type Call, Refusal, type RestCall, type Service } from '../../service';
import { money } from '../../world/money';
import { utcTime } from '../../world/time';
import { coinEntriesOf } from '../../world/wallet/coins';

const schema = `
  type TokaraLedgerEntry {
    id: String account_id: String order_id: String loan_id: String telco_transaction_id: String
    coinsph_payment_request_id: String merchant_order_id: String store_refer_id: String tag_id: String
    debit: String credit: String is_blocked: Int is_expiring: Int is_grant: Int expiring_time: String
    ref_loyality_point_id: String type: String remarks: String added_by: String modified_note: String
    modified_by: String action_type: String action_id: String additional_info: String added_merchant_id: String
    logged_in_user_id: String promotion_id: String ui_grouping: String ui_header: String ui_details: String
    is_hidden: Int created_at: String updated_at: String ticket_id: String
  }
  type TokaraHistory { current_page: Int data: [TokaraLedgerEntry] }
  extend type Query { get_lumo_tokara_history(page: Int, per_page: Int): TokaraHistory }
`;

/** Opens a support ticket when the owner reports a wrong entry in the history of coins. Each entry gets only one. */
const dispute = ({ world, store, body }: RestCall) => {
  const { loyalty_point_id, message } = JSON.parse(String(body.data ?? '{}'));
  const entry = coinEntriesOf(world, store).find(({ id }) => id === String(loyalty_point_id));
  if (body.type !== PIMORAS_DISPUTES || !entry || !message) {
    throw new Refusal(['Hindi namin makita ang transaksyong ito.', "We can't find this transaction."], { status: 404 });
  }
  entry.ticketId ??= world.newId('T');
  return { ticket_id: entry.ticketId };
};

export default {
  schema,
  graphql: {
    get_lumo_tokara_history: (asked: { page?: number; per_page?: number }, { world, store }: Call) => {
      const { entries, pagination } = numberedPage(coinEntriesOf(world, store), asked);
      return {
        current_page: pagination.current_page,
        data: entries.map(({ id, at, amount, group, title, details, ticketId }) => ({
          id,
          account_id: store.accountId,
          debit: money(Math.max(-amount, 0)),
          credit: money(Math.max(amount, 0)),
          ui_grouping: group,
          ui_header: title,
          ui_details: details,
          created_at: utcTime(at),
          updated_at: utcTime(at),
          ticket_id: ticketId,
        })),
      };
    },
  },
  rest: { TELCO_API_BASE_URL: { [`POST ${restPaths.TOKARA_WALLET.DISPUTE_TRANSACTION}`]: dispute } },
} satisfies Service;
