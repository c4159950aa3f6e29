import { FEEDBACK_TYPES } from './orders';

export type FeedbackType = keyof typeof FEEDBACK_TYPES;

/** The service's label for the feedback form that follows each event. */
export const feedbackLabels: Readonly<Record<FeedbackType, string>> = {
  [FEEDBACK_TYPES.ORDER_PLACED]: 'new-order-feedback',
  [FEEDBACK_TYPES.ORDER_DELIVERED]: 'delivered-order-feedback',
};

/** The option that lets owners write their own reason, in Filipino and in English. */
export const otherReason = ['Ibang dahilan', 'Another reason'] as const;

/** The names of the questions. Answers and conditions refer to them. */
export const feedbackFields = {
  RATING: 'rating',
  POSITIVE_RATING_DETAIL: 'positiveRatingDetail',
  NEGATIVE_RATING_DETAIL: 'negativeRatingDetail',
} as const;

export const QUESTION_TYPES = { CHECK_BOX: 'checkbox', TEXT_BOX: 'textarea' } as const;

/** A question can have a condition: the rating must have at least, or at most, a given number of stars. */
export const ratingConditions = { AT_LEAST: 'gte', AT_MOST: 'lte' } as const;

/** A rating with at least this many stars is good. */
export const GOOD_RATING = 3;
export const MOST_STARS = 4;
