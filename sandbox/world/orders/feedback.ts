import {
  type FeedbackType,
  feedbackFields,
  feedbackLabels,
  GOOD_RATING,
  otherReason,
  QUESTION_TYPES,
  ratingConditions,
} from '@/contract/feedback';
import { FEEDBACK_TYPES, ORDER_STATUSES } from '@/contract/orders';
import { inLanguage, type Words } from '../../settings';
import type { Store } from '../store';
import { localTime } from '../time';
import { perStore, type World } from '../world';
import type { Order, Parcel } from './newOrder';
import { ordersOf } from './orders';

export interface FeedbackAnswers {
  no_of_stars: number;
  textarea_option_checked: boolean;
  feedback_entity: { question_field_name: string; answer: string }[];
}

interface FeedbackRecord {
  id: string;
  parcel: Parcel;
  kind: FeedbackType;
  answers?: FeedbackAnswers;
  createdAt: string;
  updatedAt: string;
}

const { ORDER_PLACED, ORDER_DELIVERED } = FEEDBACK_TYPES;

/** What an owner can praise or criticise after the order and after the delivery. */
const reasons: Readonly<Record<FeedbackType, { good: Words[]; bad: Words[] }>> = {
  [ORDER_PLACED]: {
    good: [
      ['Madaling umorder', 'Ordering was easy'],
      ['Maganda ang presyo', 'Good prices'],
      ['Kumpleto ang paninda', 'Everything I need is there'],
    ],
    bad: [
      ['Mahirap hanapin ang paninda', 'Products are hard to find'],
      ['Mataas ang presyo', 'Prices are high'],
      ['Mabagal ang app', 'The app is slow'],
    ],
  },
  [ORDER_DELIVERED]: {
    good: [
      ['Dumating sa oras', 'It came on time'],
      ['Kumpleto ang order', 'Nothing was missing'],
      ['Magalang ang rider', 'The rider was polite'],
    ],
    bad: [
      ['Late ang delivery', 'It came late'],
      ['May kulang sa order', 'Something was missing'],
      ['May sirang item', 'An item was damaged'],
    ],
  },
};

const questionsOf = (world: World, kind: FeedbackType) => {
  const question = (field_name: string, title: Words, options: Words[], condition: string, value: number) => ({
    field_name,
    title: inLanguage(world, title),
    type: QUESTION_TYPES.CHECK_BOX,
    required: false,
    include_other_option: true,
    options: [...options, otherReason].map((words) => inLanguage(world, words)),
    display_condition: { type: 'rule', rule: { field: feedbackFields.RATING, condition, value: String(value) } },
  });
  const { good, bad } = reasons[kind];
  const { POSITIVE_RATING_DETAIL, NEGATIVE_RATING_DETAIL } = feedbackFields;
  const { AT_LEAST, AT_MOST } = ratingConditions;
  return [
    question(POSITIVE_RATING_DETAIL, ['Ano ang nagustuhan mo?', 'What did you like?'], good, AT_LEAST, GOOD_RATING),
    question(NEGATIVE_RATING_DETAIL, ['Ano ang puwedeng ayusin?', 'What went wrong?'], bad, AT_MOST, GOOD_RATING - 1),
  ];
};

export const feedbackForms = (world: World) =>
  [ORDER_PLACED, ORDER_DELIVERED].map((kind) => ({
    id: `form-${kind}`,
    form: questionsOf(world, kind),
    meta: { form_label: feedbackLabels[kind] },
    created_at: localTime(world.startedAt),
    updated_at: localTime(world.startedAt),
  }));

const recordsOf = perStore((): FeedbackRecord[] => []);

/** The store's feedback on a parcel. Feedback on the delivery is undefined until the parcel is delivered. */
export const feedbackOn = (world: World, store: Store, number: string, kind: FeedbackType) => {
  const parcel = ordersOf(world, store)
    .flatMap(({ parcels }) => parcels)
    .find(({ reference_id }) => number && reference_id === number);
  if (!parcel || (kind === ORDER_DELIVERED && parcel.status !== ORDER_STATUSES.DELIVERED)) return undefined;
  const records = recordsOf(world, store);
  const known = records.find((one) => one.parcel === parcel && one.kind === kind);
  if (known) return known;
  const now = localTime(world.now());
  const made: FeedbackRecord = { id: world.newId('feedback-'), parcel, kind, createdAt: now, updatedAt: now };
  records.push(made);
  return made;
};

export const feedbackById = (world: World, store: Store, id: string, number: string) =>
  recordsOf(world, store).find((one) => one.id === id && one.parcel.reference_id === number);

/**
 * Saves the feedback, unless there is one already. When every delivery of an order has its feedback, the order counts
 * as rated.
 */
export const answerFeedback = (world: World, store: Store, record: FeedbackRecord, answers: FeedbackAnswers) => {
  if (record.answers) return;
  Object.assign(record, { answers, updatedAt: localTime(world.now()) });
  const order = ordersOf(world, store).find(({ parcels }) => parcels.includes(record.parcel)) as Order;
  const stars = order.parcels.map(
    (parcel) =>
      recordsOf(world, store).find((one) => one.parcel === parcel && one.kind === ORDER_DELIVERED)?.answers
        ?.no_of_stars,
  );
  order.isAnswered = stars.every((count) => count !== undefined);
  order.isPositive = order.isAnswered && stars.every((count = 0) => count >= GOOD_RATING);
};

export const shownFeedback = (world: World, store: Store, record: FeedbackRecord) => ({
  id: record.id,
  form: questionsOf(world, record.kind),
  answers: record.answers,
  meta: {
    is_completed: Boolean(record.answers),
    store_id: store.storeId,
    form_label: feedbackLabels[record.kind],
  },
  created_at: record.createdAt,
  updated_at: record.updatedAt,
});
