import { FEEDBACK_TYPES } from './orders';

export type FeedbackType = keyof typeof FEEDBACK_TYPES;

/** Under which label the service keeps the questions of each kind. */
export const feedbackLabels: Readonly<Record<FeedbackType, string>> = {
  [FEEDBACK_TYPES.ORDER_PLACED]: 'new-order-feedback',
  [FEEDBACK_TYPES.ORDER_DELIVERED]: 'delivered-order-feedback',
};

/** The option that asks for the owner's own words, in Filipino and in English. */
export const otherReason = ['Ibang dahilan', 'Another reason'] as const;

/** The names of the questions, by which answers and conditions point to them. */
export const feedbackFields = {
  RATING: 'rating',
  POSITIVE_RATING_DETAIL: 'positiveRatingDetail',
  NEGATIVE_RATING_DETAIL: 'negativeRatingDetail',
} as const;

export const QUESTION_TYPES = { CHECK_BOX: 'checkbox', TEXT_BOX: 'textarea' } as const;

/** How a question's condition holds the answer to another one against its value. */
export const ratingConditions = { AT_LEAST: 'gte', AT_MOST: 'lte' } as const;

/** Stars from which on a rating is a good one. */
export const GOOD_RATING = 3;
export const MOST_STARS = 4;
