import { LedraServiceTypes } from '@/contract/credit';
import type { Service } from '../service';
import { billsOf, creditOptions, usedOfLine } from '../world/credit';
import { money } from '../world/money';
import type { Store } from '../world/stores';
import { localDate } from '../world/time';
import type { World } from '../world/world';

const storeInfo = (store: Store) => {
  const { limit, used, overdue } = store.credit ?? { limit: 0, used: 0, overdue: 0 };
  return {
    id: Number(store.storeId),
    account_id: Number(store.accountId),
    username: store.username,
    is_kyc_done: store.requirements.kyc === 'COMPLETED' ? 1 : 0,
    max_credit_limit: money(limit),
    available_credit_limit: money(limit - used),
    unpaid_credit_info_balance: money(overdue),
    account_category_id: 1,
    is_velora_blocked: store.services.LEDRA === 'BLOCKED' ? 1 : 0,
    allow_cli_inc_request: true,
    collection_day: 'Friday',
  };
};

const limits = (world: World, store: Store) => {
  if (!store.credit) return [];
  const { limit, used } = store.credit;
  const entry = { max_limit: money(limit), available_limit: money(limit - used), is_enabled: 1 };
  return [
    { ...entry, type: LedraServiceTypes.OVERALL, type_id: 0, total_balance: money(used) },
    ...[1, 2].map((line) => ({
      ...entry,
      type: LedraServiceTypes.SERVICE_GROUP,
      type_id: line,
      total_balance: money(usedOfLine(world, store, line)),
    })),
  ];
};

const bills = (store: Store, world: World) =>
  billsOf(world, store).map(({ id, dueAt, amount, uses }) => ({
    id,
    due_date: localDate(dueAt),
    total_loan_amount: money(amount),
    credit_type_id: 1,
    credit_transaction_ids: uses.map((use) => Number(use.id)),
  }));

export default {
  rest: {
    VELORA_API_BASE_URL: {
      'GET v2/get-store-unified-details': ({ store, world }) => ({
        store_info: storeInfo(store),
        cso_info: store.credit ? creditOptions : [],
        credit_limits_info: limits(world, store),
      }),
      'GET v1/get-stores-list': ({ store }) => [storeInfo(store)],
      'GET v2/credit-service-option/get-list': ({ store }) => (store.credit ? creditOptions : []),
      'GET v2/credit/get-limits': ({ store, world }) => limits(world, store),
      'GET v3/get-credit-info-list': ({ store, world }) => bills(store, world),
    },
  },
} satisfies Service;
