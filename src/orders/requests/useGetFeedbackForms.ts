import { type FeedbackType, feedbackLabels } from '@/contract/feedback';
import type { FeedbackQuestion } from '@/orders/rules/feedbackAnswer';
import { useLoaded } from '@/services/requests/useLoaded';
import { GET_FEEDBACK_FORMS } from './feedbackDocuments';

interface FormsAnswer {
  get_feedback_forms?: {
    collection?: readonly { form?: readonly FeedbackQuestion[]; meta?: { formLabel?: string } }[];
  } | null;
}

const none: readonly FeedbackQuestion[] = [];

export const useGetFeedbackForms = (kind: FeedbackType) => {
  const { status, data, reload } = useLoaded<FormsAnswer>(
    { query: GET_FEEDBACK_FORMS, location: 'GET_FEEDBACK_FORMS' },
    { after: '', first: 2 },
  );
  const form = data?.get_feedback_forms?.collection?.find(({ meta }) => meta?.formLabel === feedbackLabels[kind]);
  return { questionsList: form?.form ?? none, status, reload };
};
