import { feedbackFields, QUESTION_TYPES, ratingConditions } from '@/contract/feedback';
import { feedbackTexts as texts } from '@/orders/feedbackTexts';
import { isGoodRating } from './orderFeedbackConstants';

export interface FeedbackQuestion {
  field_name: string;
  title?: string;
  type?: string;
  options?: readonly string[] | null;
  display_condition?: { rule?: { field?: string; condition?: string; value?: string } | null } | null;
}

export interface FeedbackEntry {
  /** Missing until the owner presses a star. */
  stars?: number;
  checked: readonly string[];
  text: string;
}

/** The number of stars after a press. A press on a star that is already lit removes it and the stars after it. */
export const pressStar = (stars: number, star: number) => (star <= stars ? star - 1 : star);

export const toggleOption = (checked: readonly string[], option: string) =>
  checked.includes(option) ? checked.filter((one) => one !== option) : [...checked, option];

const isDue = ({ display_condition }: FeedbackQuestion, stars: number) => {
  const { field, condition, value } = display_condition?.rule ?? {};
  if (field !== feedbackFields.RATING) return true;
  if (condition === ratingConditions.AT_LEAST) return stars >= Number(value);
  if (condition === ratingConditions.AT_MOST) return stars <= Number(value);
  return true;
};

/** The question that follows a rating. */
export const questionAfter = (questions: readonly FeedbackQuestion[], stars?: number) => {
  if (stars === undefined) return undefined;
  const { POSITIVE_RATING_DETAIL, NEGATIVE_RATING_DETAIL } = feedbackFields;
  const name = isGoodRating(stars) ? POSITIVE_RATING_DETAIL : NEGATIVE_RATING_DETAIL;
  return questions.find((question) => question.field_name === name && isDue(question, stars));
};

/** The answer for the service. It contains only the entries that belong to the shown question. */
export const feedbackAnswer = ({ stars = 0, checked, text }: FeedbackEntry, question?: FeedbackQuestion) => {
  const options = checked.filter((option) => question?.options?.includes(option));
  const textarea_option_checked = options.includes(texts.IBANG_DAHILAN);
  const hasText = textarea_option_checked || question?.type === QUESTION_TYPES.TEXT_BOX;
  const reason = hasText ? text : '';
  return {
    no_of_stars: stars,
    textarea_option_checked,
    feedback_entity: [
      {
        question_field_name: `${isGoodRating(stars) ? 'positive' : 'negative'}Rating${reason.trim() ? 'Other' : 'Detail'}`,
        answer: [...options, reason].join(','),
      },
    ],
  };
};
export type FeedbackAnswer = ReturnType<typeof feedbackAnswer>;
