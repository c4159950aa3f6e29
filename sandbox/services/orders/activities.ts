import {
  ACTIVITIES_PATHS,
  ACTIVITY_FILTER_FIELDS,
  ACTIVITY_CATEGORY_CAMELCASE_NAMES as kinds,
} from '@/contract/activities';
import { coinGroups } from '@/contract/coins';
import { ORDER_STATUSES } from '@/contract/orders';
import type { ActivityTemplate } from '@/contract/records/activity';
import { Refusal, type Service } from '../../service';
import { inLanguage, type Words } from '../../settings';
import { servicePaymentsOf } from '../../world/eservices/servicePayments';
import { activitiesOf } from '../../world/orders/activities';
import { categoriesIn, isAsked } from '../../world/orders/activityCategories';
import { detailsTemplate } from '../../world/orders/activityDetails';
import type { Store } from '../../world/store';
import type { World } from '../../world/world';

const { searchText, filterType } = ACTIVITY_FILTER_FIELDS;

type Look = readonly [words: Words, background: string];
const good = '#04796A';
const open = '#8A5600';
const bad = '#C30E3A';
const done: Look = [['Tapos na', 'Done'], good];
const placed: Look = [['Natanggap ang order', 'Placed'], open];
const packed: Look = [['Inihahanda', 'Being packed'], open];
const onItsWay: Look = [['Papunta na', 'On its way'], open];
const cancelled: Look = [['Kinansela', 'Cancelled'], bad];

/** How the history shows an order, by the order's status. If a status is missing here, the order is being packed. */
const orderLooks: Partial<Record<keyof typeof ORDER_STATUSES, Look>> = {
  PAYMENT_PENDING: placed,
  PENDING: placed,
  IN_ZENTARO_FMCG_SYSTEM: placed,
  APPROVED: placed,
  DISPATCHED: onItsWay,
  REDELIVER: onItsWay,
  READY_TO_REDISPATCH: onItsWay,
  DELIVERED: [['Na-deliver na', 'Delivered'], good],
  CANCELLED: cancelled,
  CANCEL_CONFIRMED: cancelled,
  REJECTED: cancelled,
};

const looks: Record<string, Look> = {
  Successful: done,
  Success: done,
  Pending: [['Pinoproseso', 'In progress'], open],
  Failed: [['Hindi natuloy', 'Failed'], bad],
  ...Object.fromEntries(Object.keys(ORDER_STATUSES).map((key) => [key, packed])),
  ...orderLooks,
};

const textsOf = (subcategories: readonly string[], title: string, text: string) =>
  Object.fromEntries(subcategories.map((name) => [name, { title, text }]));

const templateIn = (world: World): ActivityTemplate => ({
  template: {
    summary: { header: '$provider_name', sub_header: '$txn_date_time_ph', additional_info: ['$txn_amount'] },
  },
  mappings: {
    status: Object.fromEntries(
      Object.entries(looks).map(([status, [words, background_color]]) => [
        status,
        { text_value: inLanguage(world, words), color: '#FFFFFF', background_color },
      ]),
    ),
    activity: {
      // These texts show the customer's number or account. So the owner can find the sale if the customer asks about
      // it.
      ...textsOf(['TELCO', 'BILLS', 'WALLETS'], '$provider_name', '$product_offering\n$account_number'),
      ...textsOf(['REMITTANCE', 'SUPPLIERS'], '$provider_name', '$product_offering'),
      ...textsOf(Object.values(coinGroups), 'Wallet', '$provider_name $product_offering'),
      ...textsOf(['CREDIT'], 'Ledra', '$provider_name'),
      ORDER: { text: `${inLanguage(world, ['Order', 'Stock order'])} $user_reference_no`, title: '$provider_name' },
    },
  },
});

/**
 * All entries of the store's history. Calls `servicePaymentsOf` first, because that function updates the status of
 * payments that have had enough time to succeed.
 */
const settledActivities = (world: World, store: Store) => {
  servicePaymentsOf(world, store);
  return activitiesOf(world, store);
};

export default {
  rest: {
    TRANSACTION_HISTORY_API_BASE_URL: {
      [`GET ${ACTIVITIES_PATHS.categories}`]: ({ world }) => ({ data: categoriesIn(world) }),
      [`GET ${ACTIVITIES_PATHS.activity}`]: ({ world, store, query }) => {
        const { id, merchant_order_id, provider_name, user_reference_no } = query;
        if (!id && !(merchant_order_id && provider_name) && !user_reference_no) {
          throw new Refusal('The activity needs an id.', { status: 400 });
        }
        const data = settledActivities(world, store).find((activity) => {
          if (id) return activity.id === Number(id);
          if (!merchant_order_id) return activity.user_reference_no === user_reference_no;
          return activity.merchant_order_id === merchant_order_id && activity.provider_name === provider_name;
        });
        return { data, meta: data && query.include_meta ? detailsTemplate(world, data) : undefined };
      },
      [`GET ${ACTIVITIES_PATHS.activities}`]: ({ world, store, query }) => {
        const limit = Number(query.limit ?? 10);
        const start = (Number(query.page ?? 1) - 1) * limit;
        const found = settledActivities(world, store).filter(
          (activity) =>
            (!query.category || activity.category === query.category) &&
            isAsked(activity, query[searchText], query[filterType]),
        );
        // If the app has asked for one category, the template of this category must come first. The app looks at the
        // first template to check that the answer is for this category.
        const names = Object.values(kinds).sort((a, b) => Number(b === query.category) - Number(a === query.category));
        return {
          data: found.slice(start, start + limit),
          templates: names.map((kind) => ({ [kind]: templateIn(world) })),
        };
      },
    },
  },
} satisfies Service;
