import { ACTIVITIES_PATHS, ACTIVITY_CATEGORY_CAMELCASE_NAMES as kinds } from '@/contract/activities';
import { ORDER_STATUSES } from '@/contract/orders';
import type { ActivityCategoryRecord, ActivityTemplate } from '@/contract/records/activity';
import type { Service } from '../service';
import { inLanguage, type Words } from '../settings';
import { activitiesOf } from '../world/activities';
import type { World } from '../world/world';

const categories: (Omit<ActivityCategoryRecord, 'label'> & { label: Words })[] = [
  { category: kinds.myOrders, label: ['Mga order ko', 'My orders'] },
  { category: kinds.myDUridu, label: ['Mga serbisyo', 'Services'] },
  { category: kinds.myTokara, label: ['Tokara', 'Tokara'] },
  { category: kinds.myLedra, label: ['Ledra', 'Ledra'] },
  { category: kinds.supplierPayments, label: ['Bayad sa suppliers', 'Supplier payments'] },
  { category: kinds.myDUridu, subcategory: 'TELCO', label: ['Load', 'Load'] },
  { category: kinds.myDUridu, subcategory: 'BILLS', label: ['Bills', 'Bills'] },
];

type Look = readonly [words: Words, color: string, background: string];
const done: Look = [['Tapos na', 'Done'], '#04796A', '#CFF1EC'];
const placed: Look = [['Natanggap ang order', 'Placed'], '#8A5600', '#FFF4DC'];
const packed: Look = [['Inihahanda', 'Being packed'], '#8A5600', '#FFF4DC'];
const onItsWay: Look = [['Papunta na', 'On its way'], '#8A5600', '#FFF4DC'];
const cancelled: Look = [['Kinansela', 'Cancelled'], '#D0103C', '#FFF3F5'];

/** The other steps of a parcel are all parts of its packing. */
const orderLooks: Partial<Record<keyof typeof ORDER_STATUSES, Look>> = {
  PAYMENT_PENDING: placed,
  PENDING: placed,
  IN_ZENTARO_FMCG_SYSTEM: placed,
  APPROVED: placed,
  DISPATCHED: onItsWay,
  REDELIVER: onItsWay,
  READY_TO_REDISPATCH: onItsWay,
  DELIVERED: [['Na-deliver na', 'Delivered'], '#04796A', '#CFF1EC'],
  CANCELLED: cancelled,
  CANCEL_CONFIRMED: cancelled,
  REJECTED: cancelled,
};

const looks: Record<string, Look> = {
  Successful: done,
  Pending: [['Pinoproseso', 'In progress'], '#8A5600', '#FFF4DC'],
  Failed: [['Hindi natuloy', 'Failed'], '#D0103C', '#FFF3F5'],
  ...Object.fromEntries(Object.keys(ORDER_STATUSES).map((key) => [key, packed])),
  ...orderLooks,
};

const templateIn = (world: World): ActivityTemplate => ({
  template: {
    summary: { header: '$provider_name', sub_header: '$txn_date_time_ph', additional_info: ['$txn_amount'] },
  },
  mappings: {
    status: Object.fromEntries(
      Object.entries(looks).map(([status, [words, color, background_color]]) => [
        status,
        { text_value: inLanguage(world, words), color, background_color },
      ]),
    ),
    activity: {
      TELCO: { text: 'Load', title: 'Load' },
      BILLS: { text: 'Bill', title: 'Bill' },
      ORDER: { text: 'Order', title: '$provider_name' },
    },
  },
});

export default {
  rest: {
    TRANSACTION_HISTORY_API_BASE_URL: {
      [`GET ${ACTIVITIES_PATHS.categories}`]: ({ world }) => ({
        data: categories.map(({ label, ...category }, index) => ({
          ...category,
          id: String(index + 1),
          label: inLanguage(world, label),
          rank: index + 1,
          icon: '',
          filter_default_text: '',
          filters: [],
        })),
      }),
      [`GET ${ACTIVITIES_PATHS.activities}`]: ({ world, store, query }) => {
        const limit = Number(query.limit ?? 10);
        const start = (Number(query.page ?? 1) - 1) * limit;
        const found = activitiesOf(world, store).filter(
          ({ category }) => !query.category || category === query.category,
        );
        // The asked category stands first: the app reads there whether it has any.
        const names = Object.values(kinds).sort((a, b) => Number(b === query.category) - Number(a === query.category));
        return {
          data: found.slice(start, start + limit),
          templates: names.map((kind) => ({ [kind]: templateIn(world) })),
        };
      },
    },
  },
} satisfies Service;
