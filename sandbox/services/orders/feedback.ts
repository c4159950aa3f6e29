import { type FeedbackType, MOST_STARS } from '@/contract/feedback';
import { pageAfter } from '../../paging';
import { type Call, Refusal, type Service, signedInOnly } from '../../service';
import {
  answerFeedback,
  type FeedbackAnswers,
  feedbackById,
  feedbackForms,
  feedbackOn,
  shownFeedback,
} from '../../world/orders/feedback';

const schema = `
  enum FeedbackType { ORDER_PLACED ORDER_DELIVERED }
  type FeedbackRule { field: String condition: String value: String }
  type FeedbackCondition { type: String rule: FeedbackRule }
  type FeedbackQuestion {
    field_name: String title: String body: String type: String required: Boolean include_other_option: Boolean
    options: [String] display_condition: FeedbackCondition
  }
  type FeedbackMeta { is_completed: Boolean store_id: String form_label: String }
  type FeedbackAnswers { no_of_stars: Int textarea_option_checked: Boolean }
  type Feedback {
    id: String form: [FeedbackQuestion] answers: FeedbackAnswers meta: FeedbackMeta updated_at: String
    created_at: String
  }
  type FeedbackForms { collection: [Feedback] cursor: String }
  input FeedbackEntityInput { question_field_name: String! answer: String! }
  input FormAnswerInput {
    no_of_stars: Int! textarea_option_checked: Boolean! feedback_entity: [FeedbackEntityInput!]!
  }
  extend type Query {
    get_feedback_forms(after: String!, first: Int!): FeedbackForms
    get_feedback(feedback_type: FeedbackType!, reference_id: String!): Feedback
  }
  extend type Mutation {
    post_feedback(reference_id: String!, answers: FormAnswerInput!, form_id: String!): Feedback
  }
`;

interface Answer {
  reference_id: string;
  form_id: string;
  answers: FeedbackAnswers;
}

export default {
  schema,
  graphql: signedInOnly({
    get_feedback_forms: ({ after, first }: { after: string; first: number }, { world }: Call) =>
      pageAfter(feedbackForms(world), first, after),
    get_feedback: (
      { feedback_type, reference_id }: { feedback_type: FeedbackType; reference_id: string },
      { world, store }: Call,
    ) => {
      const record = feedbackOn(world, store, reference_id, feedback_type);
      return record ? shownFeedback(world, store, record) : null;
    },
    post_feedback: ({ reference_id, form_id, answers }: Answer, { world, store }: Call) => {
      const record = feedbackById(world, store, form_id, reference_id);
      if (!record) throw new Refusal(['Wala ang order na ito.', 'There is no such order.']);
      if (answers.no_of_stars < 0 || answers.no_of_stars > MOST_STARS) {
        throw new Refusal(['Hanggang 4 na star lang.', 'There are only 4 stars.']);
      }
      answerFeedback(world, store, record, answers);
      return shownFeedback(world, store, record);
    },
  }),
} satisfies Service;
