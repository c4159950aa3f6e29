import { ACTIVITIES_PATHS, ACTIVITY_CATEGORY_CAMELCASE_NAMES as kinds } from '@/contract/activities';
import type { ActivityCategoryRecord, ActivityRecord, ActivityTemplate } from '@/contract/records/activity';
import type { Service } from '../service';
import type { Store } from '../world/stores';
import { day, localTime } from '../world/time';
import { perWorld, type World } from '../world/world';

const categories: ActivityCategoryRecord[] = [
  { category: kinds.myOrders, label: 'My orders', rank: 1 },
  { category: kinds.myDUridu, label: 'Services', rank: 2 },
  { category: kinds.myTokara, label: 'Tokara', rank: 3 },
  { category: kinds.myLedra, label: 'Store credit', rank: 4 },
  { category: kinds.supplierPayments, label: 'Supplier payments', rank: 5 },
  { category: kinds.myDUridu, subcategory: 'TELCO', label: 'Load', rank: 6 },
  { category: kinds.myDUridu, subcategory: 'BILLS', label: 'Bills', rank: 7 },
].map((category, index) => ({ ...category, id: String(index + 1), icon: '', filter_default_text: '', filters: [] }));

const status = (text_value: string, color: string, background_color: string) => ({
  text_value,
  color,
  background_color,
});

const template: ActivityTemplate = {
  template: {
    summary: { header: '$provider_name', sub_header: '$txn_date_time_ph', additional_info: ['$txn_amount'] },
  },
  mappings: {
    status: {
      Successful: status('Done', '#04796A', '#CFF1EC'),
      Pending: status('On its way', '#8A5600', '#FFF4DC'),
      Failed: status('Failed', '#D0103C', '#FFF3F5'),
    },
    activity: { TELCO: { text: 'Load', title: 'Load' }, BILLS: { text: 'Bill', title: 'Bill' } },
  },
};

/** What each store has done, the newest first. Services add what they do: `activitiesOf(world, store).unshift(…)`. */
const perStore = perWorld(() => new Map<string, ActivityRecord[]>());

const earlier = (world: World, store: Store): ActivityRecord[] =>
  [
    { subcategory: 'TELCO', provider_name: 'Huni', product_offering: 'Regular 50', txn_amount: '50.00' },
    { subcategory: 'BILLS', provider_name: 'Liwanag Electric', product_offering: 'Bill', txn_amount: '1240.00' },
    { subcategory: 'TELCO', provider_name: 'Sagap', product_offering: 'Data 99', txn_amount: '99.00' },
  ].map((activity, index) => ({
    ...activity,
    id: Number(store.storeId) * 100 + index,
    category: kinds.myDUridu,
    app_status: 'SUCCESSFUL',
    user_reference_no: `SL${store.storeId}${index}`,
    txn_date_time_ph: localTime(world.now() - (index + 1) * day),
    total_amount_paid: activity.txn_amount,
    payment_method: 'Tokara',
    account_id: Number(store.accountId),
    additional_data: '{}',
  }));

export const activitiesOf = (world: World, store: Store) => {
  const known = perStore(world).get(store.username) ?? (store.orderCount ? earlier(world, store) : []);
  perStore(world).set(store.username, known);
  return known;
};

export default {
  rest: {
    TRANSACTION_HISTORY_API_BASE_URL: {
      [`GET ${ACTIVITIES_PATHS.categories}`]: () => ({ data: categories }),
      [`GET ${ACTIVITIES_PATHS.activities}`]: ({ world, store, query }) => {
        const limit = Number(query.limit ?? 10);
        const start = (Number(query.page ?? 1) - 1) * limit;
        const found = activitiesOf(world, store).filter(
          ({ category }) => !query.category || category === query.category,
        );
        return {
          data: found.slice(start, start + limit),
          templates: Object.values(kinds).map((kind) => ({ [kind]: template })),
        };
      },
    },
  },
} satisfies Service;
