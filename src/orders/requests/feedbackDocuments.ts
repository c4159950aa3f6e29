const record = `
  id
  form { field_name type title body required include_other_option options }
  answers { no_of_stars textarea_option_checked }
  updated_at
  created_at
`;

/** The questions for all kinds of ratings. */
export const GET_FEEDBACK_FORMS = `
  query getFeedbackForms($after: String!, $first: Int!) {
    get_feedback_forms(after: $after, first: $first) {
      collection {
        id
        form {
          field_name title required options type
          display_condition { type rule { field condition value } }
        }
        meta { formLabel: form_label }
        updated_at
        created_at
      }
      cursor
    }
  }
`;

/** The questions about one order, and the owner's answers. */
export const GET_FEEDBACK = `
  query getFeedback($feedback_type: FeedbackType!, $reference_id: String!) {
    get_feedback(feedback_type: $feedback_type, reference_id: $reference_id) {
      ${record}
      meta { is_completed store_id form_label }
    }
  }
`;

export const POST_FEEDBACK = `
  mutation postFeedback($reference_id: String!, $form_id: String!, $answers: FormAnswerInput!) {
    post_feedback(reference_id: $reference_id, answers: $answers, form_id: $form_id) {
      ${record}
      meta { form_label }
    }
  }
`;
